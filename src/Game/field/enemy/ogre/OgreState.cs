namespace app;

/// <summary>What an ogre does. Only the master of a place rouses himself.</summary>
public enum OgreState { Wait, Damage, Die, Run, AttackStart, AttackA_00, AttackA_01, Dash, AttackC, Rouse }
