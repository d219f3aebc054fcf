/*
 * Three states; here Setup, not Loop, is what an unset field holds.
 */
namespace app.bullet;

public enum InstallationBulletState { Setup, Loop, Finalize }
