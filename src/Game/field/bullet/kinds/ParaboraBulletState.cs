/*
 * Kill and Erase are separate values, so a switch must handle both; Loop is the default.
 */
namespace app.bullet;

public enum ParaboraBulletState { Loop, Kill, Erase }
