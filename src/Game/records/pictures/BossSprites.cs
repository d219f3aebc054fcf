namespace app;

/// <summary>
/// The bosses. Each has a sheet named like its kind, and one for every part that acts by itself, with the clips of its animator states. What the hill's
/// hand carries, and the stones of its arm, have their pivot in the middle.
/// </summary>
public static class BossSprites
{
    public static readonly SheetId hill = EnemySprites.of(EnemyId.Glinarz);

    /// <summary>In each of the three phases; all have the same clips.</summary>
    public static readonly SheetId[] leftHands = [new("glinarz_hand_left0"), new("glinarz_hand_left1"), new("glinarz_hand_left2")],
        rightHands = [new("glinarz_hand_right0"), new("glinarz_hand_right1"), new("glinarz_hand_right2")];
    static readonly SheetId effects = new("glinarz_effects");

    /// <summary>The same figure in each of its three phases.</summary>
    public static readonly RigId[] hillFigures = [hill.Rig("golem0"), hill.Rig("golem1"), hill.Rig("golem2")];

    /// <summary>The same without a light in it.</summary>
    public static readonly RigId hillAsleep = hill.Rig("golemAsleep");

    /// <summary>The stone next to the hand, and the one next to the shoulder.</summary>
    public static readonly SpriteId lowerArm = rightHands[0].Sprite("arm0"), upperArm = rightHands[0].Sprite("arm1");

    /// <summary>Drawn on its middle, to be rolled.</summary>
    public static readonly SpriteId rock = effects.Sprite("rock");
    public static readonly ClipId rockBurst = effects.Clip("burst"), fistImpact = effects.Clip("impact");

    /// <summary>Three builds of one thing, for rows that don't look stamped. The ground glows for 9 frames, then it hurts until frame 24.</summary>
    public static readonly ClipId[] eruptions = [effects.Clip("eruption0"), effects.Clip("eruption1"), effects.Clip("eruption2")];
}
