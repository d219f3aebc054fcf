using static Materials;

/// <summary>
/// What each region puts its fires on. All are known by their outlines, and all hold the flame, an effect of its own, 30 above the foot.
/// </summary>
public static class Lamps
{
    const int Width = 40, Foot = 42, Rim = 13;

    /// <summary>Lit from behind.</summary>
    public static readonly Ramp Glass = new("#8a4a2c", "#f0a040", "#ffc860", "#ffe48c", "#fff4c4", "#fffdf0");

    static readonly Ramp ice = Ramp.Of("#9cccf0", 0.9), clay = Ramp.Of("#b8684c"), iron = Ramp.Of("#5c6080"),
        moss = Ramp.Of("#6c9c5c");

    public static SKBitmap Of(Region region)
    {
        var s = new Sketch(Width, 44).Flat(0.2f);
        switch (region.Name)
        {
            case "snow": // a block of ice that has been told not to melt
                s.Shape(ice, 10, 24, 30, 24, 33, Foot, 7, Foot).Stroke(1, 12, 26, 10, 40).Stroke(-1, 26, 26, 29, 40).Stroke(-1, 18, 32, 24, 28);
                return Basket(s, 24).Finish();
            case "cave": // three stones that grew towards each other
                s.Strand(region.Stone, 5, 2.4f, 8, 40, 10, 28, 14, 19).Layer().Strand(region.Stone, 5, 2.4f, 32, 40, 30, 28, 26, 19);
                return Bowl(s.Layer().Strand(region.Stone, 5.5f, 2.8f, 20, 41, 20, 30, 20, 19), region.Stone).Finish();
            case "volcano": // a claw
                s.Ball(Obsidian, 20, 38, 9, 4);
                foreach (float side in new[] { -1f, 1 })
                    s.Layer().Strand(Obsidian, 3.6f, 0.6f, 20 + side * 4, 38, 20 + side * 13, 29, 20 + side * 14, 16, 20 + side * 10, 8);
                return Bowl(s.Layer().Strand(Obsidian, 4, 2.6f, 20, 40, 20, 30, 20, 20), Obsidian).Finish();
            case "wasteland": // poles, a rope and a pot
                s.Limb(Wood, 20, 18, 1.6f, 20, 41, 1.6f).Layer().Limb(Wood, 26, 18, 1.7f, 9, 41, 1.7f).Layer().Limb(Wood, 14, 18, 1.7f, 31, 41, 1.7f);
                s.Layer().Limb(Linen, 16, 28, 1.6f, 24, 28, 1.6f);
                return s.Layer().Blob(clay, 11, 14, 29, 14, 30, 18, 25, 23, 15, 23, 10, 18).Inside().Facet(Linen, 2, 8, 18, 32, 18, 32, 19.5f, 8, 19.5f)
                    .Layer().Ball(Leather, 20, Rim + 0.5f, 8.5f, 2.6f).Inside().Patch(Effects.Flame, 2, 14, 13, 20, 12, 26, 13, 20, 15).Finish();
            case "mystic forest": // a root that holds up its hand
                foreach (var (x, bend) in new[] { (8f, 14f), (32f, 26f) })
                    s.Layer().Strand(region.Leaf.Toward("#50406c", 0.6), 3.4f, 1.2f, x, 41, bend, 32, x + (x < 20 ? 3 : -3), 20, x, 9);
                s.Layer().Strand(region.Leaf.Toward("#50406c", 0.6), 5, 3, 20, 41, 18, 32, 21, 20);
                return Bowl(s, region.Stone).Layer(true).Tuft(region.Leaf, 10, 39, 4.5f, 3, 5).Tuft(region.Leaf, 29, 40, 4, 2.6f, 5).Finish();
            case "fort": // regulation, three legs
                foreach (var (top, foot) in new[] { (20f, 20f), (13f, 6f), (27f, 34f) }) s.Layer().Limb(iron, top, 21, 1.5f, foot, 41, 1.7f);
                s.Layer().Limb(iron, 11, 32, 1.2f, 29, 32, 1.2f);
                return Basket(s, 22).Finish();
            case "battlefield": // a helm that nobody came back for
                s.Limb(Wood, 20, 20, 1.8f, 21, 41, 1.8f).Layer().Tuft(region.Field, 20, 40, 8, 3, 5);
                s.Layer().Blob(Steel, 9, 13, 31, 13, 31, 19, 27, 26, 20, 28, 13, 26, 9, 19).Inside().Facet(Steel, 0, 16, 19, 29, 17, 29, 19, 16, 21)
                    .Stroke(-1, 20, 20, 20, 28);
                return s.Layer().Ball(Leather, 20, Rim + 0.5f, 9.5f, 2.6f).Inside().Patch(Effects.Flame, 2, 13, 13, 20, 12, 27, 13, 20, 15).Finish();
            case "gem mine": // a bucket on a pit prop
                s.Limb(Wood, 11, 41, 2, 11, 26, 2).Layer().Limb(Wood, 29, 41, 2, 29, 26, 2).Layer().Limb(Wood, 7, 26, 2.2f, 33, 26, 2.2f);
                s.Layer().Shape(Wood, 10, 14, 30, 14, 28, 25, 12, 25).Stroke(-1, 16, 15, 17, 24).Stroke(-1, 24, 15, 23, 24).Inside()
                    .Facet(iron, 2, 8, 18, 32, 18, 32, 20, 8, 20);
                return s.Layer().Ball(Leather, 20, Rim + 0.5f, 9, 2.6f).Inside().Patch(Effects.Flame, 2, 13, 13, 20, 12, 27, 13, 20, 15).Finish();
            case "ruin": // half a column is enough
                s.Shape(region.Stone, 8, 37, 32, 37, 34, Foot, 6, Foot).Layer().Shape(region.Stone, 12, 20, 28, 20, 28, 38, 12, 38).Stroke(-1, 17, 21, 17, 37)
                    .Stroke(-1, 23, 21, 23, 37);
                return Bowl(s, region.Stone).Layer(true).Strand(moss, 1.6f, 0.8f, 27, 20, 30, 27, 27, 33, 30, 38).Tuft(moss, 12, 38, 4.5f, 3, 5).Finish();
            case "grassland" or "resting place": return Scenery.Lamp(region.Stone);
            default: throw region.Missing();
        }
    }

    static Sketch Bowl(Sketch s, Ramp stone)
    {
        s.Layer().Shape(stone, 9, 14, 31, 14, 28, 22, 12, 22).Inside().Facet(stone, 4, 8, 14, 32, 14, 32, 15, 8, 15);
        return s.Layer().Ball(Leather, 20, Rim + 0.5f, 8.5f, 2.6f).Inside().Patch(Effects.Flame, 2, 14, 13, 20, 12, 26, 13, 20, 15);
    }

    static Sketch Basket(Sketch s, float bottom)
    {
        s.Layer().Shape(iron.Toward("#000000", 0.4), 11, 13, 29, 13, 26, bottom, 14, bottom).Inside()
            .Patch(Effects.Flame, 1, 14, 14, 26, 14, 24, bottom - 2, 16, bottom - 2);
        foreach (var (top, foot) in new[] { (10f, 14f), (16.5f, 17.5f), (23.5f, 22.5f), (30f, 26f) }) s.Layer(true).Limb(iron, top, 12, 1.1f, foot, bottom, 1.1f);
        return s.Layer(true).Limb(iron, 9, Rim, 1.3f, 31, Rim, 1.3f).Layer(true).Limb(iron, 13, bottom, 1.4f, 27, bottom, 1.4f);
    }
}
