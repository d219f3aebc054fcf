using static Materials;

/// <summary>
/// How a slime stands: squashed (1) to stretched (-1), leaning (to the right), off the ground, and in what mood. What bubbles inside it rises with time.
/// </summary>
public readonly record struct SlimePose(float Squash = 0, float Lean = 0, float Air = 0, Mood Mood = Mood.Calm, float Time = 0);

public enum SlimeKind { Sprout, Toadstool, Feelers, Gems, King }

/// <summary>One kind of slime. It looks to the right and stands at (0, 0).</summary>
public sealed record Slime(Ramp Jelly, SlimeKind Kind, float Size = 1)
{
    static readonly Ramp sprout = Ramp.Of("#8ccc3c");

    const int width = 100, height = 96;
    public const int FeetX = width / 2, FeetY = height - 12;

    public SKBitmap Draw(SlimePose p)
    {
        // The volume stays: wide means low.
        var (wide, high) = Kind switch
        {
            SlimeKind.Feelers => (0.86f, 1.3f),
            SlimeKind.Toadstool => (1.04f, 0.94f),
            SlimeKind.Gems => (1.22f, 1.08f),
            _ => (1f, 1f)
        };
        float w = (13 + p.Squash * 3) * Size * wide, h = (10.5f - p.Squash * 3) * Size * high, lean = p.Lean * Size, top = -2 * h;
        var s = new Sketch(width, height, originX: FeetX, originY: FeetY - p.Air);
        float X(float share) => lean * share; // its foot stays where it is

        if (Kind == SlimeKind.Sprout)
        {
            float sway = -p.Lean * 0.4f;
            s.Strand(sprout, 1, 0.6f, X(1), top + 1, X(1) + 1 + sway * 0.3f, top - 3)
                .Strand(sprout, 0.5f, 2.2f, X(1) + 1 + sway * 0.3f, top - 3, X(1) + 4 + sway, top - 5, X(1) + 6 + sway, top - 4 - sway * 0.4f)
                .Strand(sprout, 0.5f, 1.8f, X(1) + 1 + sway * 0.3f, top - 3, X(1) - 2 + sway, top - 5, X(1) - 4 + sway, top - 3 + sway * 0.4f).Layer();
        }
        s.Blob(Jelly, X(1), top, X(0.85f) + w * 0.6f, top + h * 0.3f, X(0.4f) + w * 0.92f, -h * 0.75f, w, -2, w * 0.6f, 0, 0, -0.6f, -w * 0.6f, 0, -w, -2,
            X(0.4f) - w * 0.92f, -h * 0.75f, X(0.85f) - w * 0.6f, top + h * 0.3f);
        s.Inside();
        // Light falls through the jelly and glows on the far side.
        s.Patch(Jelly, 3, w * 0.1f, -2, w * 0.55f, -3.4f, w * 0.82f, -h * 0.7f, w * 0.86f, -2.2f, w * 0.5f, -1);
        DrawFilling(s, w, h, p.Time);
        s.Patch(Jelly, 4, X(0.8f) - w * 0.62f, top + h * 0.75f, X(0.9f) - w * 0.36f, top + h * 0.3f, X(0.9f) - w * 0.12f, top + h * 0.3f, X(0.8f) - w * 0.42f,
            top + h * 0.8f, X(0.6f) - w * 0.6f, top + h * 1.05f);
        if (Kind == SlimeKind.King) Maw(s, X(0.45f) + w * 0.12f, w, h, p.Mood);
        else Face(s, X(0.45f) + w * 0.18f, -h * 0.78f, p.Mood);
        DrawHeadgear(s, X(1), top, w, h, p);
        return s.Finish();
    }

    void DrawFilling(Sketch s, float w, float h, float time)
    {
        for (int i = 0; i < 3; i++)
        {
            float rise = (time + i * 0.37f) % 1, x = (i - 1) * w * 0.42f - w * 0.1f;
            float y = -2 - rise * h * 1.2f;
            if (Kind == SlimeKind.Feelers) s.Ball(Jelly, x, y, 1.7f + i % 2 * 0.6f, 1.7f + i % 2 * 0.6f).Stamp(Jelly, (int)x - 1, (int)y - 1, "4");
            else if (Kind != SlimeKind.Gems) s.Stamp(Jelly, (int)x, (int)y, "3");
        }
        if (Kind == SlimeKind.Toadstool) // the skull of what it ate last
            s.Stamp(Linen, (int)(-w * 0.62f), (int)(-h * 0.62f), ".222.\n22222\n2#2#2\n.222.\n.2.2.");
        if (Kind == SlimeKind.Gems) // what it swallowed glimmers low on both sides of the face
            foreach (var (x, y, color) in new[] { (-0.72f, -0.5f, "#f05078"), (0.78f, -0.45f, "#58d070") })
                s.Facet(Ramp.Of(color), 3, w * x, h * y - 3, w * x + 3, h * y, w * x, h * y + 3)
                    .Facet(Ramp.Of(color), 4, w * x, h * y - 3, w * x - 3, h * y, w * x, h * y + 3);
    }

    void Face(Sketch s, float x, float y, Mood mood)
    {
        int left = (int)MathF.Round(x) - 4, top = (int)MathF.Round(y) - 2;
        s.Stamp(Jelly, left, top, mood switch
        {
            Mood.Calm => ".ee...ee.\n.we...we.\n.ee...ee.\n.ee...ee.\nb..mmm..b\n....p....",
            Mood.Blink => ".........\n.........\n.ee...ee.\n.........\nb..mmm..b\n....p....",
            Mood.Angry => "e.......e\nee.....ee\n.we...ew.\n.ee...ee.\nb.......b\n..mmmmm..\n..wm.mw..",
            Mood.Hurt => "ee.....ee\n..e...e..\nee.....ee\n...mmm...\n..mpppm..\n...mmm...",
            _ => ".ee...ee.\n.we...we.\n.ee...ee.\n..mmmmm..\n.mpppppm.\n.mpppppm.\n..mmmmm..",
        }, ('e', "#16304c"), ('w', "#ffffff"), ('m', "#16304c"), ('p', "#ff8a94"), ('b', "#f7a9b0"));
    }

    // Small eyes and a mouth as wide as the whole, for one who is always hungry.
    static void Maw(Sketch s, float x, float w, float h, Mood mood)
    {
        float wide = w * 0.66f, open = h * (mood == Mood.Calm || mood == Mood.Blink ? 0.22f : mood == Mood.Hurt ? 0.3f : 0.5f), y = -h * 0.62f;
        var dark = Ramp.Of("#7c2440");
        s.Patch(dark, 1, x - wide, y - 1.5f, x, y - open * 0.35f, x + wide, y - 1.5f, x + wide * 0.6f, y + open, x, y + open * 1.3f, x - wide * 0.6f, y + open)
            .Patch(Crimson, 3, x - wide * 0.4f, y + open * 0.8f, x, y + open * 0.4f, x + wide * 0.45f, y + open * 0.8f, x, y + open * 1.15f);
        for (int i = -2; i <= 2; i++) s.Facet(Linen, 4, x + i * wide * 0.34f - 2.2f, y - 1.4f - open * 0.12f, x + i * wide * 0.34f + 2.2f,
            y - 1.4f - open * 0.12f, x + i * wide * 0.34f, y + 3);
        foreach (int side in new[] { -1, 1 })
        {
            float ex = x + side * w * 0.3f, ey = y - h * 0.42f;
            if (mood is Mood.Blink or Mood.Hurt) s.Stamp(dark, (int)ex - 3, (int)ey, mood == Mood.Blink ? "######" : side < 0 ? "##....\n..###.\n##...."
                : "....##\n.###..\n....##");
            else s.Patch(Linen, 4, ex - 3, ey, ex, ey - 3.4f, ex + 3, ey, ex, ey + 3.4f).Stamp(dark, (int)ex, (int)ey - 1, "##\n##\n##");
            if (mood == Mood.Angry) s.Stamp(dark, (int)ex - 4, (int)ey - 5, side < 0 ? "###.....\n..####..\n....####" : ".....###\n..####..\n####....");
        }
    }

    void DrawHeadgear(Sketch s, float x, float top, float w, float h, SlimePose p)
    {
        switch (Kind)
        {
            case SlimeKind.Toadstool: // a cap like a toadstool
                var cap = Ramp.Of("#c44c9c");
                s.Layer().Blob(cap, x, top - 6, x + w * 0.7f, top - 3, x + w * 1.2f, top + h * 0.5f, x, top + h * 0.32f, x - w * 1.2f, top + h * 0.5f,
                    x - w * 0.7f, top - 3)
                    .Stamp(Linen, (int)x - 8, (int)top - 1, ".33.\n3333\n.33.").Stamp(Linen, (int)x + 1, (int)top - 4, "333\n333")
                    .Stamp(Linen, (int)x + 9, (int)top + 1, ".33\n333");
                break;
            case SlimeKind.Gems: // a ridge of crystals, highest behind
                float bend = -p.Lean * 0.3f;
                s.Layer().Blade(Ramp.Of("#f07cc0"), x + 5, top + 3, x + 10 + bend, top - 6, 3).Layer()
                    .Blade(Ramp.Of("#f8c83c"), x - 9, top + 7, x - 18 + bend, top - 3, 3.2f).Layer()
                    .Blade(Effects.Frost, x - 3, top + 4, x - 7 + bend, top - 14, 4.2f);
                break;
            case SlimeKind.Feelers: // two feelers
                s.Layer().Strand(Jelly, 1.3f, 0.8f, x - 3, top + 2, x - 5, top - 3, x - 7 - p.Lean * 0.5f, top - 5)
                    .Ball(Jelly, x - 7 - p.Lean * 0.5f, top - 5.5f, 2, 2)
                    .Strand(Jelly, 1.3f, 0.8f, x + 3, top + 2, x + 5, top - 3, x + 7 - p.Lean * 0.5f, top - 5)
                    .Ball(Jelly, x + 7 - p.Lean * 0.5f, top - 5.5f, 2, 2);
                break;
            case SlimeKind.King:
                s.Layer().Blob(Gold, x - 6, top + 4, x - 8, top - 5, x - 3, top, x, top - 7, x + 3, top, x + 8, top - 5, x + 6, top + 4)
                    .Stamp(Crimson, (int)x - 1, (int)top + 1, "43\n32");
                break;
        }
    }
}
