namespace app;

/// <summary>What a wheel of the river does; it is told to. In all but the attacks with a way of their own somebody else moves it.</summary>
public enum FrostBossBodyState { Idle, Fall, FallReverse, Boomerang, Manual, Attack, Shoot, Trace, Damage, Die }
