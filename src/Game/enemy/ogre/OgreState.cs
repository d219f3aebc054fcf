/*
 * Numbers the ogre's states; the first four match the default ids of Enemy's state builders.
 */
namespace app;

public enum OgreState { Wait, Damage, Die, Run, AttackStart, AttackA_00, AttackA_01, Dash, AttackC }
