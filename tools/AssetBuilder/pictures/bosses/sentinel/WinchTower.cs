using static Materials;
using static Winchwork;

/// <summary>
/// The frame that stands astride the shaft, with its great wheel, the hut of whoever turned it, and the cut rope that it still holds. Painted in
/// three phases, 0 to 2: looked after, torn open, a black sun. Each storey is a piece, so that the frame can fold in.
/// </summary>
public sealed record WinchTower(int Phase)
{
    public const int Hub = 154, Crown = 162;

    /// <summary>How far its top comes down in the end.</summary>
    public const int Folds = 102;

    const int width = 300, height = 330, footX = 150, footY = 306;

    static readonly int[] floors = [0, 54, 108, Crown];

    readonly Ramp iron = Phase switch { 0 => Iron, 1 => Ramp.Of("#7c7890"), _ => Ramp.Of("#4c4c6c") };
    readonly Ramp trim = Phase switch { 0 => Gold, 1 => Ramp.Of("#b87840"), _ => Ramp.Of("#786c90") };
    readonly Ramp light = Phase switch { 0 => Effects.Holy, 1 => Effects.Flame, _ => Eye };

    static Sketch Begin() => new Sketch(width, height, originX: footX, originY: footY).Flat(0.12f);

    /// <summary>How far from the middle a leg stands at a height.</summary>
    static float Leg(float high) => 88 - high * 0.29f;

    /// <summary>One storey with the beam on which the next one stands.</summary>
    SKBitmap Storey(int floor)
    {
        var s = Begin();
        float low = floors[floor], high = floors[floor + 1], half = 12 - floor * 1.5f;
        foreach (int side in new[] { -1, 1 })
        {
            Vector2 foot = new(side * Leg(low), -low), head = new(side * Leg(high), -high), way = head - foot;
            s.Boom(iron, foot.X, foot.Y, MathF.Atan2(-way.Y, way.X) * 180 / MathF.PI, way.Length() + 3, half, half - 1.5f);
            if (floor > 0) continue;
            s.Layer().Boulder(Stone, foot.X + side * 2, -5, 24, 13, 0, false);
            s.Layer().Facet(trim, 2, foot.X - 15, -22, foot.X + 13, -22, foot.X + 15, -14, foot.X - 17, -14)
                .Facet(trim, 3, foot.X - 15, -22, foot.X + 13, -22, foot.X + 13, -19, foot.X - 15, -19);
        }
        float wide = Leg(high) + 12;
        s.Boom(iron, -wide, -high, 0, wide * 2, 7, 7, false);
        for (float x = -wide + 7; x < wide; x += 15) s.Stamp(trim, (int)x, (int)-high - 2, "43\n31");
        if (Phase > 0) Torn(s, floor, high, wide);
        return s.Finish();
    }

    /// <summary>Beams that have burst: light runs in them, and splinters stick out.</summary>
    void Torn(Sketch s, int floor, float high, float wide)
    {
        int side = floor % 2 == 0 ? 1 : -1;
        s.Crack(light, 1.2f + Phase, side * 8, -high - 5, side * 16, -high + 1, side * 10, -high + 6);
        s.Crack(light, 1 + Phase, side * (Leg(high - 30) + 8), -high + 22, side * (Leg(high - 30) - 2), -high + 32, side * (Leg(high - 30) + 5), -high + 44);
        if (Phase == 2)
            foreach (int end in new[] { -1, 1 })
                s.Layer().Blade(iron, end * (wide - 4), -high, end * (wide + 24), -high - 16 - floor * 3, 6);
    }

    /// <summary>A wheel that wanted four people. First a helm, then a saw, then a broken halo; it looks the same after each eighth of a turn.</summary>
    SKBitmap Wheel()
    {
        const int size = 274, middle = size / 2, spokes = 8;
        float rim = 101 - Phase * 2, thick = 15 - Phase * 2.5f;
        var s = new Sketch(size, size, originX: middle, originY: middle).Flat(0.35f);
        s.Ball(iron, 0, 0, rim, rim).Inside().Ball(trim, 0, 0, rim - thick * 0.3f, rim - thick * 0.3f)
            .Ball(iron, 0, 0, rim - thick * 0.55f, rim - thick * 0.55f);
        s.Hole(0, 0, rim - thick, rim - thick);
        for (int i = 0; i < spokes; i++)
        {
            s.Turn(360f / spokes, 0, 0);
            if (Phase == 2) Gap(s, rim);
            s.Layer().Facet(iron, 2, 10, -4.5f, rim - 4, -3.5f, rim - 4, 3.5f, 10, 4.5f).Facet(iron, 3, 10, -4.5f, rim - 4, -3.5f, rim - 4, -1, 10, -1.5f);
            if (Phase == 0) s.Layer().Limb(trim, rim + 2, 0, 4, rim + 15, 0, 5);
            else s.Layer().Blade(trim, rim - 6, 0, rim + 17 + Phase * 6, 0, 7);
            if (Phase > 0) s.Crack(light, 1 + Phase, rim * 0.3f, 0, rim * 0.5f, 2, rim * 0.66f, -1, rim * 0.85f, 0);
        }
        return s.ResetTransform().Pulley(trim, 0, 0, 22).Finish();
    }

    /// <summary>Half way between two spokes the rim has fallen out.</summary>
    static void Gap(Sketch s, float rim)
    {
        var (sin, cos) = MathF.SinCos(MathF.PI / 8);
        s.Hole(cos * (rim - 4), sin * (rim - 4), 10, 10);
    }

    /// <summary>
    /// Somebody's hut, with a light in the window, a stove and a door of the right size. Then without its roof; then without anybody.
    /// </summary>
    SKBitmap Hut()
    {
        var s = Begin();
        Ramp plaster = Phase == 0 ? Linen : Phase == 1 ? Ramp.Of("#c0a084") : Ramp.Of("#6c5c84"), tiles = Phase == 0 ? Paint : Ramp.Of("#84505c");
        var wood = Phase < 2 ? Wood : Ramp.Of("#80607c");
        const int floor = -Crown - 6;
        if (Phase == 0) s.Layer().Facet(Iron, 2, 14, floor - 74, 21, floor - 74, 21, floor - 50, 14, floor - 50).Layer()
            .Facet(Iron, 3, 12, floor - 77, 23, floor - 77, 23, floor - 73, 12, floor - 73);
        s.Layer().Shape(plaster, -30, floor, -30, floor - 46, 30, floor - 46, 30, floor).Inside();
        foreach (int x in new[] { -30, 26 }) s.Facet(wood, 2, x, floor - 46, x + 4, floor - 46, x + 4, floor, x, floor);
        s.Facet(wood, 1, -30, floor - 5, 30, floor - 5, 30, floor, -30, floor);
        // The door has a hatch for passwords.
        s.Layer(true).Facet(wood, 2, -24, floor, -24, floor - 36, -6, floor - 36, -6, floor).Inside()
            .Facet(wood, 3, -23, floor, -23, floor - 35, -18, floor - 35, -18, floor)
            .Facet(Deep, 0, -19, floor - 29, -10, floor - 29, -10, floor - 24, -19, floor - 24).Stamp(Gold, -9, floor - 17, "4\n2");
        if (Phase < 2)
        {
            s.Layer(true).Facet(wood, 1, 1, floor - 35, 23, floor - 35, 23, floor - 14, 1, floor - 14).Inside()
                .Facet(light, 3, 3, floor - 33, 21, floor - 33, 21, floor - 16, 3, floor - 16);
            if (Phase == 0) s.Facet(Crimson, 3, 3, floor - 33, 10, floor - 33, 3, floor - 18)
                .Facet(Crimson, 3, 21, floor - 33, 14, floor - 33, 21, floor - 18)
                .Layer(true).Facet(wood, 3, 0, floor - 15, 24, floor - 15, 22, floor - 9, 2, floor - 9)
                .Flowers("#ffb4c4", 2, floor - 19, 10, floor - 20, 18, floor - 19);
        }
        else s.Crack(light, 3, 22, floor - 44, 8, floor - 34, 16, floor - 20, 4, floor - 6);
        if (Phase == 0) s.Layer().Shape(tiles, -37, floor - 42, -22, floor - 66, 22, floor - 66, 37, floor - 42)
            .Stroke(-1, -32, floor - 50, 32, floor - 50)
            .Stroke(-1, -27, floor - 58, 27, floor - 58).Stroke(1, -22, floor - 65, 20, floor - 65);
        else foreach (var (x, lean) in new[] { (-24, 8), (-4, 3), (18, -6) })
            s.Layer().Blade(wood, x, floor - 44, x + lean, floor - 66 - Phase * 3, 3);
        return s.Finish();
    }

    /// <summary>What is left of the rope that held up all the lanterns: taut, into the deep.</summary>
    SKBitmap Line()
    {
        var s = Begin();
        foreach (int x in new[] { -9, 9 }) s.Cable(4.5f, x, -Hub, x, 16);
        return s.Finish();
    }

    public void AddTo(SheetMaker sheet)
    {
        for (int floor = 0; floor < 3; floor++) sheet.Add($"storey{floor}{Phase}", Storey(floor), footX, footY);
        sheet.Add($"wheel{Phase}", Wheel(), 137, 137).Add($"hut{Phase}", Hut(), footX, footY - Crown);
        if (Phase == 0) sheet.Add("line", Line(), footX, footY);
    }
}
