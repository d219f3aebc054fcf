using static Materials;

/// <summary>Hair, drawn in one red that the game turns to any colour, on the coordinates of the head's 40 x 40. Skin stays free above the eyes.</summary>
public static class HairCuts
{
    static readonly Action<Sketch>[] cuts =
    [
        Tousled, Bob, Long, Tail, Spikes, Short, Swept, Twins, Knot, Braid, Curls, Bowl, Straight, Back, Crest, Waves, Bald, Bun,
    ];

    public static int Count => cuts.Length;

    public static Piece Draw(int cut)
    {
        var s = Faces.Canvas().LightAsOne(18, 16, 15, 15);
        cuts[cut](s);
        return Faces.OnNeck(s);
    }

    static void Tousled(Sketch s) => s
        .Blob(Hair, 19, 5, 27, 7, 32, 13, 31, 18, 27, 15, 20, 15, 14, 17, 13, 22, 10, 26, 7, 21, 6, 14, 11, 7)
        .Strand(Hair, 3.5f, 0.4f, 10, 12, 5, 14, 1.5f, 19).Strand(Hair, 3.5f, 0.4f, 9, 18, 6, 23, 3, 26)
        .Strand(Hair, 3, 0.4f, 11, 20, 11, 25, 9, 29).Strand(Hair, 3, 0.4f, 14, 8, 9, 6, 5, 8).Strand(Hair, 2.2f, 0.4f, 20, 8, 20.5f, 4.5f, 25, 4)
        .Layer(true).Strand(Hair, 4f, 0.4f, 18, 8, 15, 14, 12, 19)
        .Layer(true).Strand(Hair, 4f, 0.4f, 22, 8, 21, 13, 18, 16.5f)
        .Layer(true).Strand(Hair, 4.2f, 0.4f, 24, 8, 30, 12, 30, 20);

    static void Bob(Sketch s) => s
        .Blob(Hair, 19, 5, 27, 7, 32, 14, 32, 22, 30, 25, 28.5f, 19, 27, 15, 20, 15, 14, 18, 14, 27, 10, 29, 6, 25, 5, 15, 11, 7)
        .Layer(true).Blob(Hair, 22, 6, 29, 9, 31, 17, 26, 16.5f, 22, 13).Layer(true).Strand(Hair, 4, 0.5f, 19, 8, 17, 14, 13, 19);

    static void Long(Sketch s) => s
        .Blob(Hair, 19, 5, 27, 7, 32, 14, 31, 19, 27, 14, 20, 15, 15, 19, 14, 28, 13, 36, 8, 38, 3, 34, 4, 24, 5, 14, 11, 7)
        .Stroke(-1, 9, 14, 7, 24, 8, 35).Stroke(-1, 13, 16, 11, 26, 11, 36)
        .Layer(true).Strand(Hair, 4f, 0.4f, 21, 8, 18, 14, 14, 20).Layer(true).Strand(Hair, 4.2f, 0.4f, 24, 8, 30, 12, 30, 21);

    static void Tail(Sketch s) => s
        .Strand(Hair, 4, 0.5f, 8, 12, 2, 15, 2, 24, 5, 32).Layer()
        .Blob(Hair, 19, 6, 27, 8, 31, 13, 30, 17, 26, 14, 19, 15, 13, 18, 12, 23, 9, 22, 7, 16, 10, 9)
        .Layer(true).Strand(Hair, 4.4f, 0.4f, 16, 9, 24, 12, 29, 18).Layer(true).Strand(Hair, 3.4f, 0.4f, 16, 10, 14, 15, 12, 21);

    // Stands up in points, like a flame.
    static void Spikes(Sketch s) => s
        .Strand(Hair, 4.5f, 0.4f, 12, 14, 6, 11, 1, 12).Strand(Hair, 4.5f, 0.4f, 13, 11, 8, 5, 4, 4).Strand(Hair, 4.5f, 0.4f, 17, 10, 15, 3, 12, -2)
        .Strand(Hair, 4.5f, 0.4f, 22, 10, 23, 3, 22, -3).Strand(Hair, 4.2f, 0.4f, 26, 11, 30, 5, 31, 1).Strand(Hair, 3.6f, 0.4f, 28, 13, 33, 11, 35, 8)
        .Blob(Hair, 19, 7, 27, 9, 31, 13, 30, 18, 27, 15, 20, 16, 14, 17, 13, 22, 10, 24, 7, 19, 8, 12, 12, 8)
        .Strand(Hair, 3, 0.4f, 9, 18, 6, 21, 3, 22)
        .Layer(true).Strand(Hair, 3.4f, 0.4f, 17, 10, 15, 15, 15, 20).Layer(true).Strand(Hair, 3.4f, 0.4f, 23, 10, 22, 14, 20, 17.5f)
        .Layer(true).Strand(Hair, 3.4f, 0.4f, 27, 11, 29, 14, 29, 18);

    static void Short(Sketch s) => s
        .Blob(Hair, 19, 6, 26, 7.5f, 30.5f, 12, 30, 16, 27, 14, 21, 13.5f, 16, 14.5f, 14, 18, 13, 22, 10, 23, 8, 18, 8, 12, 12, 8)
        .Strand(Hair, 3.2f, 0.5f, 25, 9, 28, 6.5f, 32, 6.5f).Strand(Hair, 2.2f, 0.5f, 20, 7.5f, 23, 5, 26, 4.5f)
        .Layer(true).Strand(Hair, 3.2f, 0.6f, 16, 9, 21, 11.5f, 26, 14.5f).Stroke(-1, 11, 13, 10.5f, 20);

    // One long fringe across the brow.
    static void Swept(Sketch s) => s
        .Blob(Hair, 18, 5, 26, 6, 31, 12, 31, 17, 27, 15, 20, 15, 14, 18, 13, 25, 9, 28, 6, 23, 5, 14, 10, 7)
        .Strand(Hair, 3, 0.4f, 9, 20, 7, 26, 9, 31)
        .Layer(true).Strand(Hair, 4.6f, 0.5f, 25, 8, 17, 11, 12, 17, 12, 26).Layer(true).Strand(Hair, 4.2f, 0.5f, 25, 9, 30, 13, 31, 22)
        .Stroke(1, 22, 8.5f, 16, 11, 13, 15);

    static void Twins(Sketch s) => s
        .Strand(Hair, 4.4f, 0.6f, 29, 11, 35, 13, 37, 21, 34, 30).Layer()
        .Blob(Hair, 19, 5, 27, 7, 31, 13, 31, 19, 28, 15, 20, 15, 14, 18, 13, 22, 9, 22, 6, 15, 11, 7)
        .Layer(true).Strand(Hair, 4, 0.4f, 21, 8, 19, 13, 15, 18).Layer(true).Strand(Hair, 4, 0.4f, 22, 8, 27, 12, 29, 19)
        .Layer().Strand(Hair, 5, 0.6f, 8, 12, 1, 15, -1, 24, 3, 34).Stroke(-1, 4, 15, 1, 23, 4, 32)
        .Layer().Limb(Linen, 7.5f, 10, 1, 9, 13, 1);

    // Tied up high on the crown.
    static void Knot(Sketch s) => s
        .Strand(Hair, 3.2f, 0.5f, 13, 2, 8, 2, 5, 7).Ball(Hair, 15, 2, 5.4f, 4.8f).Stroke(-1, 12, -1, 16, 2, 18, 5).Layer()
        .Blob(Hair, 19, 6, 27, 8, 31, 13, 30, 18, 27, 14, 20, 14, 15, 17, 13, 22, 9, 22, 7, 16, 11, 8)
        .Stroke(-1, 17, 7, 12, 12, 9, 20).Stroke(-1, 20, 7, 26, 10, 29, 14).Stroke(1, 18, 8, 15, 12)
        .Layer(true).Strand(Hair, 2.2f, 0.5f, 13, 17, 12, 22, 13, 27)
        .Layer().Limb(Linen, 13.5f, 7, 0.9f, 18.5f, 6, 0.9f);

    static void Braid(Sketch s)
    {
        s.Blob(Hair, 19, 5, 27, 7, 32, 14, 31, 19, 27, 14, 20, 15, 14, 18, 13, 25, 9, 28, 6, 22, 5, 14, 11, 7)
            .Layer(true).Strand(Hair, 4.2f, 0.4f, 20, 8, 17, 13, 14, 19).Layer(true).Strand(Hair, 4.2f, 0.4f, 22, 8, 29, 12, 30, 20);
        for (int i = 0; i < 4; i++) s.Layer(true).Ball(Hair, 6.5f - i + (i % 2 == 0 ? -0.6f : 0.6f), 25 + 3.4f * i, 3.6f - i * 0.25f, 2.8f);
        s.Layer(true).Strand(Hair, 1.9f, 0.5f, 2.5f, 39, 3, 43).Layer().Ball(Linen, 2.8f, 37.6f, 1.8f, 1.3f);
    }

    static void Curls(Sketch s)
    {
        s.Tuft(Hair, 18, 12, 16, 13, 11, 0.2f).Tuft(Hair, 8, 19, 6.5f, 7.5f, 6).Hole(23, 22.5f, 8.6f, 7.6f);
        foreach (var (x, y) in new[] { (9f, 9f), (17f, 5f), (26f, 8f), (13f, 14f), (21f, 11f), (29f, 14f), (6f, 17f), (9f, 22f) })
            s.Layer(true).Ball(Hair, x, y, 3.8f, 3.6f);
    }

    static void Bowl(Sketch s) => s
        .Blob(Hair, 19, 5, 27, 7, 32, 14, 31.5f, 19, 30, 18.5f, 29, 16, 14, 17, 13, 24, 10, 25, 6, 22, 5.5f, 14, 11, 7)
        .Stroke(-1, 18, 6, 13, 11, 12, 18).Stroke(-1, 20, 6, 19, 17).Stroke(-1, 23, 6, 26, 11, 26, 17).Stroke(1, 17, 8, 13, 13);

    // Straight to the waist, cut blunt over the eyes.
    static void Straight(Sketch s) => s
        .Shape(Hair, 8, 12, 14, 10, 15, 38, 2, 38, 3, 24).Strand(Hair, 2.2f, 0.5f, 4, 37, 4, 41).Strand(Hair, 2.4f, 0.5f, 8, 37, 8, 43)
        .Strand(Hair, 2.4f, 0.5f, 12.5f, 37, 12.5f, 42).Stroke(-1, 7, 16, 5, 40).Stroke(-1, 11, 16, 10, 40).Stroke(1, 8, 18, 7, 30)
        .Blob(Hair, 19, 5, 27, 7, 32, 14, 32, 20, 31, 25, 29.5f, 25, 29, 17, 20, 16.5f, 14, 17.5f, 13, 24, 6, 24, 5, 14, 11, 7)
        .Layer(true).Shape(Hair, 13, 10, 19, 8, 28, 9, 29, 17, 14, 18).Stroke(-1, 18, 11, 18, 17).Stroke(-1, 23, 10, 24, 16)
        .Layer(true).Limb(Hair, 13, 15, 1.6f, 12.5f, 27, 1.4f);

    static void Back(Sketch s) => s
        .Strand(Hair, 3, 0.5f, 8, 19, 3, 22, 1, 28).Layer()
        .Blob(Hair, 19, 6.2f, 26, 7, 29.5f, 11, 27, 13, 21, 12.5f, 16, 14, 14, 18, 12, 23, 8, 22, 6, 15, 11, 8)
        .Stroke(-1, 26, 8, 16, 8, 9, 15).Stroke(-1, 25, 11, 16, 11, 10, 19).Stroke(1, 22, 7, 14, 8, 9, 12);

    static void Crest(Sketch s) => s
        .Blob(Hair, 12, 10, 15, 12, 14, 19, 11, 22, 8, 17, 9, 12).Lighten(-1).Blob(Hair, 12, 10, 15, 12, 14, 19, 11, 22, 8, 17, 9, 12).Lighten(0).Layer()
        .Strand(Hair, 4.5f, 0.5f, 9, 17, 3, 18, -1, 23).Strand(Hair, 4.8f, 0.5f, 10, 12, 3, 10, -2, 12).Strand(Hair, 5, 0.5f, 14, 9, 8, 3, 4, 1)
        .Strand(Hair, 5, 0.5f, 19, 9, 17, 1, 14, -4).Strand(Hair, 4.8f, 0.5f, 23, 10, 26, 3, 26, -2).Strand(Hair, 3.6f, 0.5f, 25, 11, 30, 9, 33, 11)
        .Stroke(-1, 12, 13, 5, 12).Stroke(-1, 16, 11, 11, 5).Stroke(-1, 21, 11, 20, 3);

    static void Waves(Sketch s) => s
        .Blob(Hair, 19, 5, 27, 6, 32, 13, 31, 17, 33, 22, 31, 27, 28.5f, 24, 29, 18, 25, 13, 20, 14, 15, 18, 15, 24, 16, 29, 11, 33, 5, 31, 2, 26, 5, 21, 4,
        15, 10, 7)
        .Stroke(-1, 10, 12, 8, 19, 10, 25, 8, 31).Stroke(-1, 14, 14, 12, 21, 13, 28).Stroke(1, 8, 13, 6, 20, 7, 26)
        .Layer(true).Strand(Hair, 4.4f, 0.5f, 24, 7, 18, 10, 15, 16, 14, 23).Layer(true).Strand(Hair, 3.8f, 0.5f, 25, 8, 30, 12, 30, 20);

    // What is left runs round the back of the head.
    static void Bald(Sketch s) => s
        .Blob(Hair, 9, 14, 13, 15, 14, 20, 13, 25, 9, 26, 6, 22, 6, 17).Strand(Hair, 2, 0.5f, 7, 20, 4, 23, 2, 23).Stroke(-1, 10, 16, 9, 24);

    // Combed back and pinned low in the neck.
    static void Bun(Sketch s) => s
        .Ball(Hair, 5, 21, 5.6f, 5.4f).Stroke(-1, 3, 18, 7, 21, 5, 25).Layer()
        .Blob(Hair, 19, 5.5f, 27, 7.5f, 31, 13, 30, 18, 27, 13, 20, 12.5f, 15, 16, 13, 22, 9, 23, 6, 17, 7, 11, 12, 7)
        .Stroke(-1, 21, 7, 13, 10, 8, 19).Stroke(-1, 23, 8, 28, 11, 30, 15).Stroke(1, 18, 7, 12, 9, 9, 14);
}
