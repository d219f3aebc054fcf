using static Materials;

/// <summary>
/// How the moth hangs in the air: height, shift, clockwise lean of the body, and how far each wing is turned away from her side (0 hangs down, 90 lies
/// level, 150 stands up). Tail: how far the sting is curled forward. Lantern: how far she holds it up. The eyes on her wings are shut, open or lit.
/// </summary>
public readonly record struct MothPose(float NearWing = 10, float FarWing = 10, float Lean = 0, float Air = 16, float X = 0, float Tail = 0, float Lantern = 0,
    int Gaze = 0, float Head = 0, float Fold = 1, bool Hurt = false, bool Lit = false);

/// <summary>
/// Mashuri, who wraps her wings round the light that she loves. Three states: a shut curtain with a slit of light; half open, and the eyes on her wings
/// look out; wide open and burnt at the edges, with nothing left to hide. At ease she is a moth that sits on a lantern, like any other.
/// </summary>
public sealed class LanternMoth(int phase)
{
    const int width = 300, height = 262;
    public const int FeetX = 150, FeetY = 246, AtEase = 3;
    const float Middle = -60;

    static readonly Ramp fur = Ramp.Of("#e8dcc8", 0.9), honey = Ramp.Of("#e0a03c"), night = Ramp.Of("#3c2c58", 0.7), burnt = Ramp.Of("#2c2030", 0.5);

    readonly Ramp wing = phase switch { 0 => Ramp.Of("#a888a8"), 1 => Ramp.Of("#8c64b8"), AtEase => Ramp.Of("#d0b8b0"), _ => Ramp.Of("#5c3c80") };
    readonly Ramp band = phase switch { 0 => Ramp.Of("#e0c8a8"), 1 => Ramp.Of("#e0a8b8"), AtEase => Ramp.Of("#f0e0c0"), _ => Ramp.Of("#b0506c") };

    public SKBitmap Draw(MothPose p)
    {
        var s = new Sketch(width, height, originX: FeetX, originY: FeetY).Flat(0.15f);
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Turn(p.Lean, 0, Middle).Layer();
        bool farShut = p.FarWing < 34, nearShut = p.NearWing < 34;

        // The hind wings follow the others half way. A wing that hangs down, or is swung forward, covers her.
        Hind(Whole(), 1, p.FarWing * 0.62f + 8, p);
        Hind(Whole(), -1, MathF.Max(0, p.NearWing) * 0.62f + 8, p);
        if (!farShut) Wing(Whole(), 1, p.FarWing, p);
        if (!nearShut) Wing(Whole(), -1, p.NearWing, p);
        Tail(Whole, p);
        Whole().Blob(night, -8, -76, 8, -76, 14, -66, 11, -52, 2, -46, -8, -50, -13, -62);
        bool isRaised = p.Lantern > 14;
        if (!isRaised) Lantern(Whole, p);
        if (farShut) Wing(Whole(), 1, p.FarWing, p);
        // What can be seen of the light.
        if (farShut && nearShut)
            Whole().Patch(Effects.Holy, 1, 3, -72, 10, -44, 8, -8, 2, -10, -2, -44).Patch(Effects.Holy, 3, 4, -66, 7, -40, 5, -14, 2, -40);
        if (nearShut) Wing(Whole(), -1, p.NearWing, p);
        Collar(Whole(), p);
        Head(Whole().Turn(p.Head - p.Lean * 0.5f, 3, -78), p);
        if (isRaised) Lantern(Whole, p);
        return s.Finish();
    }

    void Wing(Sketch s, float side, float turn, MothPose p)
    {
        float wide = (side > 0 ? 0.86f : 1) * p.Fold;
        s.Turn(-side * turn, side * 6, -72, wide, 1).Move(side * 6, -72);
        float[] At(params float[] points)
        {
            for (int i = 0; i < points.Length; i += 2) points[i] *= side;
            return points;
        }
        float[] edge = phase == 2
            ? At(-2, -6, 12, -8, 28, 10, 39, 36, 46, 58, 39, 62, 43, 76, 34, 72, 32, 88, 22, 78, 14, 86, 8, 70, -2, 62, -8, 32, -8, 8)
            : At(-2, -6, 12, -8, 28, 10, 40, 38, 46, 64, 42, 82, 28, 90, 12, 84, 0, 64, -8, 34, -8, 8);
        s.Blob(wing, edge).Inside();
        // A pale band along the rim, and veins.
        s.Patch(band, 2, At(34, 18, 43, 46, 47, 70, 42, 92, 26, 96, 8, 90, 2, 78, 16, 82, 30, 80, 37, 68, 36, 46))
            .Patch(band, 3, At(36, 30, 42, 50, 44, 68, 41, 72, 40, 52))
            .Patch(wing, 1, At(28, 78, 31, 84, 26, 86, 22, 82)).Patch(wing, 1, At(38, 66, 42, 70, 39, 76, 35, 72))
            .Patch(wing, 1, At(14, 80, 18, 85, 13, 87, 9, 83));
        foreach (var (x, y) in new[] { (30f, 24f), (36f, 52f), (28f, 76f), (8f, 74f) }) s.Stroke(-1, At(0, 0, x * 0.45f, y * 0.4f, x, y));
        s.Patch(night, 2, At(-6, 0, 8, -6, 12, 6, 4, 20, -6, 18));
        Eye(s.Turn(side * turn - p.Lean, side * 19, 44), side * 19, 44, p);
        s.Turn(p.Lean - side * turn, side * 19, 44);
        if (phase == 2) s.Crack(Effects.Flame, 1.8f, At(46, 58, 39, 62, 43, 76, 34, 73, 32, 87, 22, 78, 14, 85, 8, 71));
        else if (phase == 1) s.Crack(Effects.Flame, 1.4f, At(30, 88, 34, 80, 40, 80));
    }

    /// <summary>The eye on a wing. It stays upright and looks to the right, however the wing is turned.</summary>
    void Eye(Sketch s, float x, float y, MothPose p)
    {
        if (p.Gaze == 0)
        {
            s.Patch(night, 2, x - 12, y, x, y - 5, x + 12, y, x, y + 3).Stroke(-1, x - 10, y + 2, x, y + 6, x + 10, y + 2);
            return;
        }
        var iris = p.Gaze == 2 ? Effects.Holy : honey;
        s.Ball(night, x, y, 14, 13).Ball(fur, x, y, 12, 10.5f).Ball(iris, x + 2, y, 8.5f, 8.5f);
        if (p.Gaze == 2) s.Ball(Effects.Flame, x + 2, y, 6, 7);
        s.Ball(burnt, x + 3, y, p.Gaze == 2 ? 2 : 4, 6).Stamp(Effects.Holy, (int)x - 1, (int)y - 5, "44\n44");
    }

    void Hind(Sketch s, float side, float turn, MothPose p)
    {
        s.Turn(-side * turn, side * 4, -58, (side > 0 ? 0.86f : 1) * p.Fold, 1).Move(side * 4, -58);
        s.Blob(wing, 0, -4, side * 16, 2, side * 30, 22, side * 30, 42, side * 20, 52, side * 17, 70, side * 11, 72, side * 8, 54, side * -4, 40, side * -8, 12)
            .Inside().Patch(band, 1, side * 26, 26, side * 32, 44, side * 22, 56, side * 16, 76, side * 8, 76, side * 12, 56, side * 22, 44)
            .Stroke(-1, 0, 0, side * 14, 30, side * 14, 64).Ball(night, side * 13, 30, 6, 6).Ball(band, side * 13, 30, 3.4f, 3.4f);
    }

    /// <summary>A tail like a wasp's, with the sting at its end. Curled it points to where she looks.</summary>
    void Tail(Func<Sketch> whole, MothPose p)
    {
        float angle = 96, r = 9.5f;
        Vector2 at = new(-3, -50);
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            Vector2 next = at + new Vector2(cos, sin) * r * (0.95f + p.Tail * 0.004f);
            whole().Ball(i % 2 == 0 ? honey : night, next.X, next.Y, r, r * 0.9f);
            (at, r, angle) = (next, r - 1.1f, angle - p.Tail / 5 + 2);
        }
        var (s1, c1) = MathF.SinCos(angle * MathF.PI / 180);
        whole().Blade(p.Lit ? Effects.Holy : Steel, at.X + c1 * 2, at.Y + s1 * 2, at.X + c1 * (p.Tail > 60 ? 36 : 12), at.Y + s1 * (p.Tail > 60 ? 36 : 12),
            p.Tail > 60 ? 5 : 3.4f);
    }

    void Lantern(Func<Sketch> whole, MothPose p)
    {
        float x = 8, y = -46 - p.Lantern;
        if (phase == AtEase) (x, y) = (0, p.Air - 15);
        var light = phase == 0 ? Effects.Flame : Effects.Holy;
        if (phase != AtEase)
            foreach (float side in new[] { -1f, 1f })
                whole().Strand(night, 2.6f, 1.8f, side * 11, -68, x * 0.6f + side * (p.Lantern > 14 ? 25 : 15), (y - 68) / 2 - 4, x + side * 8, y + 2);
        whole().Shape(Gold, x - 7, y - 16, x + 7, y - 16, x + 11, y - 10, x - 11, y - 10);
        whole().Strand(Gold, 1.4f, 1.4f, x - 4, y - 16, x, y - 23, x + 4, y - 16);
        whole().Blob(light, x, y - 12, x + 9, y - 8, x + 10, y + 4, x + 7, y + 10, x - 7, y + 10, x - 10, y + 4, x - 9, y - 8)
            .Inside().Ball(light, x, y + 1, 8, 9).Facet(light, 4, x - 3, y - 6, x + 3, y - 6, x + 4, y + 8, x - 4, y + 8)
            .Facet(Gold, 2, x - 5.4f, y - 12, x - 4, y - 12, x - 4, y + 12, x - 5.4f, y + 12)
            .Facet(Gold, 2, x + 4, y - 12, x + 5.4f, y - 12, x + 5.4f, y + 12, x + 4, y + 12);
        whole().Shape(Gold, x - 9, y + 9, x + 9, y + 9, x + 7, y + 14, x - 7, y + 14);
        if (phase != AtEase) foreach (float side in new[] { -1f, 1f }) whole().Ball(night, x + side * 9, y + 2, 3.2f, 3);
    }

    void Collar(Sketch s, MothPose p)
    {
        foreach (var (x, y, r) in new[] { (-15f, -68f, 8f), (17f, -69f, 8f), (-9f, -63f, 8.5f), (12f, -63f, 8.5f), (1.5f, -60f, 9f), (-7f, -74f, 9f), (10f, -74f, 9f) })
            s.Layer(true).Tuft(phase == 2 ? band : fur, x, y, r, r * 0.94f, 7, 0.24f, x);
    }

    void Head(Sketch s, MothPose p)
    {
        // Feathers to smell the light with.
        foreach (var (x, way) in new[] { (9f, 20f), (-2f, -20f) })
        {
            float droop = p.Hurt ? 16 : 0;
            s.Layer();
            for (int i = 1; i < 7; i++)
            {
                float t = i / 7f, px = x + way * t + way * t * t * 0.4f, py = -94 - 24 * t + (8 + droop) * t * t;
                s.Strand(fur, 1.3f, 0.5f, px, py, px + way * 0.2f, py - 7 * (1.1f - t) - 2)
                    .Strand(fur, 1.3f, 0.5f, px, py, px + way * 0.26f, py + 6 * (1.1f - t) + 1);
            }
            s.Strand(honey, 1.6f, 1, x, -92, x + way * 0.6f, -108 + droop * 0.3f, x + way * 1.4f, -110 + droop);
        }
        s.Layer().Ball(night, 4, -86, 14, 12.5f).Stroke(1, -6, -92, 2, -97, 8, -96);
        foreach (var (x, r) in new[] { (11f, 6.2f), (-2f, 5.6f) })
            if (p.Hurt) s.Layer().Stamp(fur, (int)x - 4, -86, "2.....2\n.22222.");
            else s.Layer().Ball(phase == AtEase ? Gold : Effects.Holy, x, -85, r, r + 1).Inside()
                .Ball(phase == AtEase ? burnt : Effects.Flame, x + 1.5f, -84, r - 2.4f, r - 1)
                .Stamp(Effects.Holy, (int)x - 2, -89, "44\n44");
        s.Layer(true).Tuft(fur, 3, -97, 7, 4.5f, 6, 0.25f);
    }
}
