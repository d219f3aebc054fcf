namespace app;

/// <summary>Lustrel, a chandelier that looks for its ceiling: body and ring in three states of wear, what it throws, and the hall that it hung in.</summary>
public static class ChandelierSprites
{
    public static readonly SheetId chandelier = new("lustrel");
    static readonly SheetId effects = new("lustrel_effects"), place = new("lustrel_place");

    /// <summary>Both hang on the crown.</summary>
    public static readonly RigId[] bodies = [chandelier.Rig("chandelier0"), chandelier.Rig("chandelier1"), chandelier.Rig("chandelier2")],
        rings = [chandelier.Rig("ring0"), chandelier.Rig("ring1"), chandelier.Rig("ring2")];
    public static readonly SpriteId[] candles = chandelier.Sprites("candle", 3);

    /// <summary>A flame that has left its candle flies to the right until it is turned.</summary>
    public static readonly ClipId[] flames = [effects.Clip("flameBlue"), effects.Clip("flame"), effects.Clip("flameDark")];

    /// <summary>The floor shines for 42 frames; the glass strikes at 48, and its splinters hurt until 78.</summary>
    public static readonly ClipId lustre = effects.Clip("lustre");
    public static readonly ClipId tinkle = effects.Clip("tinkle");

    public static readonly SpriteId table = place.Sprite("table"), chair = place.Sprite("chair"), fallenChair = place.Sprite("chairFallen"),
        piano = place.Sprite("piano"),
        mirror = place.Sprite("mirror"), ceilingRose = place.Sprite("rose");

    /// <summary>The lower right quarter of the dance floor, to be laid flat four times round its upper left corner.</summary>
    public static readonly SpriteId floorQuarter = place.Sprite("floor");
}
