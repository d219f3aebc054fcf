/*
 * None is zero, so a CollisionData that sets no Elem has no element.
 */
namespace app;

public enum AttackElement { None, Fire, Ice, Thunder, Light, Dark, Poison }
