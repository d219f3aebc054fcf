using static Materials;
using static Winchwork;

/// <summary>
/// How a crane's grab is held: how far its outer claws' joints stand out and how deep below its cap, the same for their tips, and whether there is
/// light in it. A grab on its back holds its claws up.
/// </summary>
public readonly record struct GrabPose(float Out, float Down, float TipOut, float TipDown, bool Lit = false, bool OnBack = false);

/// <summary>
/// One of the tower's cranes, in pieces: two booms, painted anew in each slant, the chain, and the grab that is its hand. Somebody's glove is stuck
/// on a claw of the right one; the left one has kept a bucket. Both are painted as they are seen, so that the light falls alike on both.
/// </summary>
public sealed class WinchArm(bool isRight)
{
    public const int Upper = 104, Lower = 92, Middle = 130, GrabX = 62, GrabY = 76;

    readonly int side = isRight ? 1 : -1;

    /// <summary>So many degrees above the horizon, outwards.</summary>
    public SKBitmap Boom(bool isUpper, int degrees)
    {
        int seen = isRight ? degrees : 180 - degrees;
        var s = new Sketch(2 * Middle, 2 * Middle, originX: Middle, originY: Middle).Flat(0.12f);
        return isUpper ? s.Boom(Paint, 0, 0, seen, Upper, 13, 10).Finish() : s.Boom(Paint, 0, 0, seen, Lower, 10, 7).Finish();
    }

    /// <summary>What hides a joint: the cog at the shoulder, the wheels at elbow and tip.</summary>
    public static SKBitmap Joint(float r, int phase)
    {
        var s = new Sketch(90, 90, originX: 45, originY: 45).Flat(0.1f);
        for (int i = 0; i < 4 && phase > 0; i++) s.Turn(i == 0 ? 38 : 90, 0, 0).Layer().Blade(Iron, r - 4, 0, r + 4 + phase * 7, 0, 3.4f);
        s.ResetTransform().Layer();
        if (r > 12)
            for (int i = 0; i < 10; i++) s.Turn(36, 0, 0).Facet(Iron, i is > 4 ? 3 : 1, r - 3, -3, r + 4, -2, r + 4, 2, r - 3, 3);
        return s.ResetTransform().Pulley(Iron, 0, 0, r).Finish();
    }

    /// <summary>It hangs down from its pivot.</summary>
    public static SKBitmap Chain(int length)
    {
        var s = new Sketch(16, length + 8, originX: 8, originY: 2).Flat(0.2f);
        for (int y = 0, i = 0; y < length; y += 7, i++)
            if (i % 2 == 0) s.Layer(true).Ball(Iron, 0, y + 4, 4.5f, 5.5f).Inside().Ball(Deep, 0, y + 4, 1.6f, 2.6f);
            else s.Layer(true).Ball(Iron, 0, y + 4, 2, 5.5f);
        return s.Finish();
    }

    /// <summary>Where the fist is going to fall, the ground grows dark.</summary>
    public static SKBitmap Mark() => Glow.Paint(120, 64, (x, y) =>
    {
        float off = MathF.Sqrt(x * x / 3600 + y * y / 900);
        return off > 0.95f ? default : SKColor.Parse("#16123c").WithAlpha((byte)(off > 0.82f ? 60 : 120));
    });

    /// <summary>Five claws below a cap. They are longer than the hero.</summary>
    public SKBitmap Grab(GrabPose p)
    {
        var s = new Sketch(2 * GrabX, 170, originX: GrabX, originY: GrabY).Flat(0.1f);
        int down = p.OnBack ? -1 : 1;
        float middle = p.OnBack ? -15 : 12;
        foreach (float at in new[] { -0.55f, 0.55f }) Claw(at, 1);
        if (p.Lit) Light(middle + down * p.Down, p.Out * 0.85f, 17);
        foreach (float at in new[] { -1f, 1f, 0f }) Claw(at, 0);
        float rim = middle + down * 5, dome = middle - down * 9, top = middle - down * 15, band = middle + 2.5f * (down - 1);
        s.Layer().Shape(Paint, -26, rim, -23, dome, -12, top, 12, top, 23, dome, 26, rim).Inside()
            .Facet(Gold, 2, -26, band, 26, band, 26, band + 5, -26, band + 5).Facet(Gold, 3, -26, band, 10, band, 10, band + 2, -26, band + 2);
        s.Pulley(Iron, 0, top, 9);
        if (p.Lit) s.Crack(Effects.Thunder, 2, -14, middle - 8, -8, middle - 3, -12, middle + 2)
            .Crack(Effects.Thunder, 2, 14, middle - 9, 9, middle - 4, 15, middle + 2);
        return s.Finish();

        void Light(float y, float wide, float high)
        {
            s.Layer(true).Ball(Effects.Thunder, 0, y, wide, high).Inside();
            foreach (var (tone, share) in new[] { (2, 1f), (3, 0.85f), (4, 0.55f) })
                s.Patch(Effects.Thunder, tone, -wide * share, y, 0, y - high * share, wide * share, y, 0, y + high * share);
        }

        void Claw(float at, int behind)
        {
            float rootX = at * 20, x = at * p.Out, tipX = at * p.TipOut, lower = at == 0 ? 1.12f : 1 - MathF.Abs(at) * 0.06f;
            Vector2 root = new(rootX, middle + down * 2), joint = new(x, middle + down * p.Down * lower),
                tip = new(tipX, middle + down * p.TipDown * lower);
            Vector2 bow = (joint - root) * 0.5f + new Vector2(at * 5, 0);
            s.Layer().Lighten(-behind).Strand(Iron, 9.5f, 7.5f, root.X, root.Y, root.X + bow.X, root.Y + bow.Y, joint.X, joint.Y);
            s.Layer().Lighten(-behind).Strand(Iron, 7, 1.4f, joint.X, joint.Y, (joint.X + tip.X) / 2 + at * 3, (joint.Y + tip.Y) / 2, tip.X, tip.Y);
            s.Layer(true).Lighten(-behind).Ball(Gold, joint.X, joint.Y, 5, 5).Lighten(0);
            if (at != side) return;
            var held = Vector2.Lerp(joint, tip, 0.55f);
            if (isRight) s.Layer().Ball(Crimson, held.X, held.Y, 6, 7).Layer().Limb(Crimson, held.X - 5, held.Y - 1, 2.4f, held.X - 8, held.Y - 5, 2)
                .Layer(true).Facet(Linen, 3, held.X - 6, held.Y - down * 6 - 2, held.X + 6, held.Y - down * 6 - 2, held.X + 6, held.Y - down * 6 + 2,
                held.X - 6, held.Y - down * 6 + 2);
            else s.Layer().Shape(Wood, held.X - 9, held.Y - 3, held.X + 9, held.Y - 3, held.X + 7, held.Y + 12, held.X - 7, held.Y + 12).Inside()
                .Facet(Steel, 2, held.X - 9, held.Y + 1, held.X + 9, held.Y + 1, held.X + 9, held.Y + 3, held.X - 9, held.Y + 3);
        }
    }
}
