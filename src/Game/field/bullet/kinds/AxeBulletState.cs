/*
 * Names the axe's single state, at whose end it is killed.
 */
namespace app.bullet;

public enum AxeBulletState { Loop }
