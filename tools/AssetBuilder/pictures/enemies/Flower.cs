using static Materials;

/// <summary>Rooted plants. Snapping flowers stand on a stalk of loose pieces that the game bends; the gem flower is whole and opens to shoot.</summary>
public static class Flower
{
    static readonly Ramp stem = Ramp.Of("#58a848"), leaf = Ramp.Of("#74c048");

    /// <summary>Leaves, one piece of stalk, and the head, which looks to the left: the game mirrors it.</summary>
    public static void AddTo(SheetMaker sheet, bool poisonous)
    {
        Ramp petal = Ramp.Of(poisonous ? "#a850c8" : "#e05068"), spots = poisonous ? Ramp.Of("#c8e850") : Linen;
        sheet.Add("leaves", Leaves(), 24, 20).Add("stalk", Stalk(), 10, 10);
        float[] mouths = [0, 0.22f, 0.5f, 0.8f, 1.1f];
        for (int i = 0; i < mouths.Length; i++) sheet.Add($"head{i}", Head(petal, spots, mouths[i], poisonous), 30, 38);
        sheet.Add(new Clip("Wait", 50, true, [new("", [new(0) { Sprite = "head1" }, new(36) { Sprite = "head2" }, new(40) { Sprite = "head4" },
            new(48) { Sprite = "head0" }])]));
    }

    static SKBitmap Leaves()
    {
        var s = new Sketch(48, 28);
        foreach (var (x, y) in new[] { (4f, 14f), (44f, 13f), (10f, 22f), (38f, 22f) }) s.Layer(true)
            .Strand(leaf, 4, 0.4f, 24, 20, (24 + x) / 2, Math.Min(y, 14) - 4, x, y).Stroke(-1, 24, 20, (24 + x) / 2, Math.Min(y, 14) - 3, x, y);
        return s.Layer(true).Ball(stem, 24, 19, 6, 4).Finish();
    }

    static SKBitmap Stalk() => new Sketch(20, 20).Ball(stem, 10, 10, 4.6f, 5.2f).Stroke(-1, 6, 12, 10, 13.5f, 14, 12).Layer()
        .Blade(Linen, 13, 10, 18, 6, 1.4f, 4).Finish();

    static SKBitmap Head(Ramp petal, Ramp spots, float open, bool poisonous)
    {
        var s = new Sketch(60, 68, originY: 6);
        float gape = open * 22;
        for (int i = 0; i < 5; i++) s.Layer(true).Strand(leaf, 3.4f, 0.5f, 38, 32, 46, 20 + i * 6, 52 + (i == 2 ? 3 : 0), 12 + i * 10);
        s.Layer().Blob(Ramp.Of("#7c2440"), 16, 31, 30, 24, 44, 28, 44, 38, 30, 42, 16, 34);
        // The lower jaw, then the upper one, each with its teeth.
        s.Layer().Turn(-gape * 0.8f, 44, 34).Facet(Linen, 4, 10, 33, 13, 27, 16, 33).Facet(Linen, 4, 19, 34, 22, 28, 25, 34)
            .Facet(Linen, 4, 28, 34, 31, 29, 34, 34)
            .Layer().Blob(petal, 7, 33, 24, 34, 45, 31, 47, 39, 36, 46, 20, 45, 9, 39).Stroke(1, 12, 37, 24, 38);
        s.ResetTransform().Layer().Turn(gape, 44, 30).Facet(Linen, 4, 8, 30, 11, 37, 14, 30).Facet(Linen, 4, 17, 30, 20, 37, 23, 30)
            .Facet(Linen, 4, 26, 30, 29, 36, 32, 30)
            .Layer().Blob(petal, 5, 31, 9, 20, 22, 11, 38, 13, 48, 23, 46, 33, 24, 32).Layer(true).Ball(spots, 20, 19, 3, 2.6f).Layer(true)
            .Ball(spots, 31, 17, 3.4f, 3).Layer(true).Ball(spots, 39, 25, 2.6f, 2.6f);
        if (poisonous) // a crest, and a sac below the jaw that fills before it spits
        {
            foreach (var (x, y, tx, ty) in new[] { (18f, 14f, 12f, 1f), (27f, 12f, 26f, -4f), (36f, 13f, 42f, -1f) })
                s.Layer(true).Strand(petal, 3.4f, 0.6f, x, y, (x + tx) / 2 + 2, (y + ty) / 2, tx, ty);
            s.ResetTransform().Layer().Ball(spots, 27, 48, 11 + open * 2, 6 + open * 2).Stamp(spots, 19, 44, "44\n4");
        }
        return s.Finish();
    }

    public static void AddGem(SheetMaker sheet) => new FlipBook<float>(sheet, 32, 58, Gem)
        .Add("Wait", true, (0, 16), (0.15f, 10), (0.3f, 16), (0.15f, 10)).Add("Attack", false, (0.5f, 8), (1, 90), (0.5f, 10), (0, 12))
        .Add("Die", false, (0.5f, 10), (0, 20));

    // Crystal petals around a white heart, closed (0) to open (1).
    static SKBitmap Gem(float open)
    {
        Ramp ice = Ramp.Of("#7cc8f0"), rose = Ramp.Of("#f07cc0");
        var s = new Sketch(64, 64);
        foreach (var (x, y) in new[] { (10f, 50f), (54f, 50f), (18f, 58f), (46f, 58f) }) s.Layer(true).Strand(leaf, 4, 0.4f, 32, 56, (32 + x) / 2, 48, x, y);
        s.Layer().Limb(stem, 32, 56, 2.6f, 32, 38, 2.2f).Stamp(stem, 33, 45, "4\n4\n4");
        for (int i = -2; i <= 2; i++)
            if (i != 0) s.ResetTransform().Layer().Turn(i * (14 + open * 26), 32, 36).Blade(i % 2 == 0 ? ice : rose, 32, 34, 32, 10 + Math.Abs(i) * 2, 5);
        s.ResetTransform().Layer().Ball(Effects.Holy, 32, 28 - open * 2, 4 + open * 2.5f, 4 + open * 2.5f);
        for (int i = -1; i <= 1; i += 2) s.ResetTransform().Layer().Turn(i * (8 + open * 62), 32, 37).Blade(i < 0 ? ice : rose, 32, 37, 32, 17, 5.5f);
        return s.ResetTransform().Layer().Blob(leaf, 24, 36, 32, 39, 40, 36, 38, 43, 32, 45, 26, 43).Finish();
    }
}
