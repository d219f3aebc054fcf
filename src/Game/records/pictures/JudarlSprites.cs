namespace app;

/// <summary>
/// Judarl, the winch tower. Each part that acts by itself has a sheet with the clips of its animator states: the tower, its head, its cranes, and the
/// eye that hangs in it later.
/// </summary>
public static class JudarlSprites
{
    public static readonly SheetId tower = EnemySprites.of(EnemyId.Judarl), head = new("judarl_head"), leftArm = new("judarl_arm_left"),
        rightArm = new("judarl_arm_right"), eye = new("judarl_eye");
    static readonly SheetId effects = new("judarl_effects"), place = new("winch");

    /// <summary>The same figures in each of the three phases.</summary>
    public static readonly RigId[] towers = [tower.Rig("tower0"), tower.Rig("tower1"), tower.Rig("tower2")],
        heads = [head.Rig("head0"), head.Rig("head1"), head.Rig("head2")],
        leftArms = [leftArm.Rig("arm0"), leftArm.Rig("arm1"), leftArm.Rig("arm2")],
        rightArms = [rightArm.Rig("arm0"), rightArm.Rig("arm1"), rightArm.Rig("arm2")];

    /// <summary>The pieces of the eye's tail, from thick to thin. Their upper ends look at the piece before.</summary>
    public static readonly SpriteId[] tail = eye.Sprites("tail", 8);

    /// <summary>What the arms throw floats above its shadow; the eye's shot points right; its bomb looks about itself.</summary>
    public static readonly ClipId sphere = effects.Clip("sphere"), shot = effects.Clip("shot"), bomb = effects.Clip("bomb");

    /// <summary>
    /// Beams of any length, to be tiled: those of the head and of the eye begin at their pivot, the arm's ends there, so that it hangs down when it
    /// is turned by a right angle.
    /// </summary>
    public static readonly ClipId headBeam = effects.Clip("headBeam"), armBeam = effects.Clip("armBeam"), eyeBeam = effects.Clip("eyeBeam");

    /// <summary>Where the head's beam ends; a grab that lands; what the lamp sheds between two phases.</summary>
    public static readonly ClipId scorch = effects.Clip("scorch"), smash = effects.Clip("smash"), shed = effects.Clip("shed");

    /// <summary>A piece of rope to be tiled, and what can be seen in the shaft in the second and third phase.</summary>
    public static readonly SpriteId rope = effects.Sprite("rope");
    public static readonly SpriteId[] glints = effects.Sprites("glint", 2);

    /// <summary>What stands in its arena.</summary>
    public static readonly SpriteId redSupper = place.Sprite("supperRed"), blueSupper = place.Sprite("supperBlue"), kettle = place.Sprite("kettle"),
        bollard = place.Sprite("bollard"), fallenLantern = place.Sprite("lantern"), cutLine = place.Sprite("line");
}
