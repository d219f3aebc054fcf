/*
 * A single state, zero, which an unset field therefore holds already.
 */
namespace app.bullet;

public enum PowerupState { Loop }
