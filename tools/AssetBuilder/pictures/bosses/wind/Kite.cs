/*
 * Draws a kite in one of three states of wear, and the things that belong to it: tail, iron,
 * lantern, and the small kite on its string. One instance stands for one state, which fixes the
 * colours of its sheets, the sheets that are missing and the number of rags; Draw then takes a
 * pose and returns the picture. Within Draw everything is placed by shares of the pose's corners,
 * so the pattern stretches and tilts with the kite. The local functions all draw into the same
 * Sketch, whose light, shade and turning carry over, so each has to put back what it changes.
 */
using static Materials;

/// <summary>
/// A kite sewn from a whole street's bed sheets. Three states, 0 to 2: mended, torn, in rags. Where a sheet is gone one sees the sky that it has
/// kept, the last blue one there was.
/// </summary>
public sealed class Kite(int torn)
{
    const int width = 440, height = 400;
    /// <summary>
    /// The point of the picture that counts as 0, 0 while drawing. Up is negative: there are 360
    /// pixels above it and 40 below.
    /// </summary>
    public const int FootX = 220, FootY = 360;

    public static readonly Ramp Red = Ramp.Of("#e05c4c"), Teal = Ramp.Of("#48a89c"), PinkPaper = Ramp.Of("#f0b0a4"), BluePaper = Ramp.Of("#a8cce8");
    static readonly Ramp deep = Ramp.Of("#4c2c4c", 0.6), sky = new("#2c5cb0", "#3f7cdc", "#4c9cf0", "#68bcfc", "#a0dcff", "#f4fcff");

    /// <summary>What the sheets are like: plain 0, striped 1, dotted 2, checked 3.</summary>
    readonly (Ramp Cloth, Ramp Print, int Kind)[] sheets =
    [
        Sheet(torn, "#f0dcb8", "#e8a888", 0), Sheet(torn, "#e05c4c", "#f8d8b0", 2), Sheet(torn, "#f0e0cc", "#4c84d0", 1),
        Sheet(torn, "#f4c050", "#e07c3c", 3), Sheet(torn, "#48a89c", "#c8ecd0", 2), Sheet(torn, "#5c7cc8", "#e8e4f0", 1),
        Sheet(torn, "#f0a8a0", "#c84c5c", 3),
    ];

    /// <summary>
    /// By quarter, upper left first, and in each the sheet in the middle, towards the tip and towards the wing; and when it comes off.
    /// </summary>
    static readonly (int Sheet, int Until)[] patches =
    [
        (0, 9), (1, 2), (2, 9),
        (0, 9), (3, 9), (4, 1),
        (6, 9), (5, 1), (3, 2),
        (2, 2), (1, 9), (5, 9),
    ];

    /// <summary>
    /// Gives a sheet its colours for the state: as they are, 28 percent faded, or 56 percent
    /// towards a dark violet. Cloth and print fade alike.
    /// </summary>
    static (Ramp, Ramp, int) Sheet(int torn, string cloth, string print, int kind)
    {
        Ramp Worn(string color) => torn switch
        {
            0 => Ramp.Of(color),
            1 => Ramp.Of(color).Toward("#9c7488", 0.28),
            _ => Ramp.Of(color).Toward("#4c3c78", 0.56),
        };
        return (Worn(cloth), Worn(print), kind);
    }

    /// <summary>
    /// Corners come from the pose. Tip and End must lie apart, and so must the wings, since
    /// directions are normalized and a length of zero has none.
    /// </summary>
    public SKBitmap Draw(KitePose p)
    {
        var s = new Sketch(width, height, originX: FootX, originY: FootY).Flat(0.35f);
        Vector2 middle = p.Middle;

        // From the middle, so far towards the tip and so far towards the wing of a quarter.
        Vector2 At(int quarter, float tip, float wing) =>
            middle + ((quarter < 2 ? p.Tip : p.End) - middle) * tip + ((quarter % 2 == 0 ? p.LeftWing : p.RightWing) - middle) * wing;
        // Turns pairs of shares into x and y in turn, as the Sketch wants its outlines. The number
        // of shares must be even.
        float[] Line(int quarter, params float[] shares)
        {
            var line = new float[shares.Length];
            for (int i = 0; i < line.Length; i += 2)
            {
                var at = At(quarter, shares[i], shares[i + 1]);
                (line[i], line[i + 1]) = (at.X, at.Y);
            }
            return line;
        }

        // The order matters: rags hang behind, sky fills the holes, the spars cross the sky, and
        // the sheets that are left cover the spars. So the wood shows in the holes and at the
        // ends.
        Rags();
        for (int i = 0; i < patches.Length; i++) if (IsGone(i)) Sky(i / 3, i % 3);
        var wood = Ramp.Of("#a8784c");
        Spar(p.Tip, p.End);
        Spar(p.LeftWing, p.RightWing);
        for (int i = 0; i < patches.Length; i++) if (!IsGone(i)) Patch(i / 3, i % 3, sheets[patches[i].Sheet]);
        Face();
        Pocket();
        // The lower end gets no peg.
        foreach (var corner in new[] { p.Tip, p.LeftWing, p.RightWing }) Peg(corner);
        return s.Finish();

        // State 0 loses nothing, state 1 two sheets and state 2 five. A 9 in the table means that
        // the sheet stays in all three.
        bool IsGone(int patch) => patches[patch].Until <= torn;

        void Spar(Vector2 from, Vector2 to)
        {
            // The wood sticks out by 5, 9 or 13 pixels, more as the kite wears.
            var more = Vector2.Normalize(to - from) * (5 + torn * 4);
            s.Layer().Limb(wood, from.X - more.X, from.Y - more.Y, 3, to.X + more.X, to.Y + more.Y, 3);
        }

        // Outlines in shares of tip and wing, where 0, 0 is the middle of the kite. Neighbours use
        // the same corners, such as 0.3, 0.34, which all three share; move one in every outline or
        // a gap opens. The ragged ones are for holes and keep clear of the far corner. The sheet
        // in the middle has only one outline.
        float[] Rim(int quarter, int part, bool ragged) => part switch
        {
            0 => Line(quarter, 0, 0, 0.52f, 0, 0.3f, 0.34f, 0, 0.46f),
            1 => ragged ? Line(quarter, 0.52f, 0, 0.9f, 0, 0.78f, 0.08f, 0.72f, 0.2f, 0.6f, 0.2f, 0.5f, 0.36f, 0.42f, 0.4f, 0.3f, 0.34f)
                : Line(quarter, 0.52f, 0, 1, 0, 0.72f, 0.24f, 0.44f, 0.52f, 0.3f, 0.34f),
            _ => ragged ? Line(quarter, 0, 0.46f, 0.3f, 0.34f, 0.36f, 0.46f, 0.22f, 0.5f, 0.22f, 0.66f, 0.1f, 0.7f, 0.06f, 0.84f, 0, 0.88f)
                : Line(quarter, 0, 0.46f, 0.3f, 0.34f, 0.44f, 0.52f, 0.22f, 0.74f, 0, 1),
        };

        void Sky(int quarter, int part)
        {
            // Lower quarters are darker, here as on the sheets.
            s.Layer().Lighten(quarter > 1 ? -1 : 0).Facet(sky, quarter > 1 ? 1 : 2, Rim(quarter, part, part > 0)).Inside();
            for (int i = 0; i < 3; i++)
            {
                // Three clouds on a slant, from 0.2, 0.5 to 0.64, 0.18. What goes beyond the hole
                // is cut off by Inside.
                var cloud = At(quarter, 0.2f + i * 0.22f, 0.5f - i * 0.16f);
                s.Lighten(0).Ball(sky, cloud.X, cloud.Y, 12, 5)
                    .Patch(sky, 4, cloud.X - 13, cloud.Y + 3, cloud.X - 5, cloud.Y - 5, cloud.X + 4, cloud.Y - 3, cloud.X + 13, cloud.Y + 3);
            }
        }

        void Patch(int quarter, int part, (Ramp Cloth, Ramp Print, int Kind) sheet)
        {
            // The whole kite is one belly full of wind.
            s.LightAsOne(middle.X, middle.Y + 10, p.Wing * 0.95f + 20, p.Top + 40, 0.75f).Layer().Lighten(quarter == 3 ? -1 : 0)
                .Shape(sheet.Cloth, Rim(quarter, part, false)).Inside();
            // The print is shaded by hand to go with the light: brightest in the upper left
            // quarter, darkest in the lower right.
            int tone = quarter switch { 0 => 3, 3 => 1, _ => 2 };
            // Six stripes, from 0.06 to 0.91, each over the whole quarter and cut to the sheet by
            // Inside. Checks are these stripes and the crossing ones below.
            if (sheet.Kind is 1 or 3)
                for (float at = 0.06f; at < 1; at += 0.17f) s.Facet(sheet.Print, tone, Line(quarter, at, 0, at + 0.06f, 0, at + 0.06f, 1, at, 1));
            if (sheet.Kind == 3)
                for (float at = 0.06f; at < 1; at += 0.17f) s.Facet(sheet.Print, tone, Line(quarter, 0, at, 0, at + 0.06f, 1, at + 0.06f, 1, at));
            if (sheet.Kind == 2)
                for (int i = 0; i < 36; i++)
                {
                    // A grid of six by six: i % 6 counts towards the tip, i / 6 towards the wing,
                    // and odd dots move over by 0.07 to break up the rows.
                    var dot = At(quarter, 0.05f + i % 6 * 0.17f, 0.06f + i / 6 * 0.15f + i % 2 * 0.07f);
                    s.Facet(sheet.Print, tone + 1, dot.X - 2, dot.Y - 2, dot.X + 2, dot.Y - 2, dot.X + 2, dot.Y + 2, dot.X - 2, dot.Y + 2);
                }
            // Big stitches, as of somebody in a hurry.
            var seam = Rim(quarter, part, false);
            // Only the first two edges of the outline are sewn, with four stitches each at 0.15,
            // 0.35, 0.55 and 0.75.
            for (int i = 0; i < 4; i += 2)
                for (float at = 0.15f; at < 0.9f; at += 0.2f)
                {
                    // The edge turned by a right angle and 4 long, so that a stitch crosses the
                    // seam with 4 pixels on either side.
                    Vector2 a = new(seam[i], seam[i + 1]), b = new(seam[i + 2], seam[i + 3]), on = Vector2.Lerp(a, b, at),
                        across = Vector2.Normalize(new(a.Y - b.Y, b.X - a.X)) * 4;
                    s.Stroke(-3, on.X - across.X, on.Y - across.Y, on.X + across.X, on.Y + across.Y);
                }
            // Strength 0 switches the common light off again. Without it, face, pocket and pegs
            // would be shaded as part of the belly.
            s.Lighten(0).LightAsOne(0, 0, 1, 1, 0);
        }

        // Strips that hang on by a thread.
        void Rags()
        {
            if (torn == 0) return;
            (int Quarter, float Tip, float Wing, int Sheet)[] strips =
            [
                (1, 0.2f, 0.72f, 4), (1, 0.06f, 0.92f, 4), (2, 0.74f, 0.2f, 5), (2, 0.9f, 0.04f, 5),
                (0, 0.74f, 0.18f, 1), (2, 0.16f, 0.78f, 3), (0, 0.92f, 0.02f, 1), (2, 0.02f, 0.94f, 3),
            ];
            // The strips are in the order in which sheets go. The first four hang where sheets 4
            // and 5 come off in state 1, the others where 1 and 3 follow in state 2; a change in
            // the table of patches needs one here.
            for (int i = 0; i < (torn == 1 ? 4 : 8); i++)
            {
                var (quarter, tip, wing, sheet) = strips[i];
                // Away from the middle, 20, 27 or 34 long. The strand bends to one side and swings
                // back, and every other one bends the opposite way.
                Vector2 from = At(quarter, tip, wing), way = Vector2.Normalize(from - middle) * (20 + i % 3 * 7);
                float curl = i % 2 == 0 ? 8 : -8;
                s.Layer()
                    .Strand(sheets[sheet].Cloth, 5.5f, 2.4f, from.X, from.Y, from.X + way.X * 0.6f, from.Y + way.Y * 0.6f + curl, from.X + way.X * 1.3f,
                        from.Y + way.Y * 1.3f - curl * 0.4f);
            }
        }

        void Face()
        {
            var light = p.Lit || torn == 2 ? Effects.Holy : Linen;
            // Eyes get flatter when the kite is drawn short. With Top + Low at 100 they have 0.7
            // of their height; from 175 on they are full.
            float high = MathF.Min(1, 0.3f + (p.Top + p.Low) / 250);
            // Sides 0 and 1 are also the two upper quarters, so At mirrors the face by itself.
            foreach (int side in new[] { 0, 1 })
            {
                Vector2 eye = At(side, 0.26f, 0.2f), brow = At(side, 0.5f, 0.2f), inner = At(side, 0.44f, 0.07f), outer = At(side, 0.42f, 0.36f);
                if (p.Shut)
                {
                    var (a, b, c) = (At(side, 0.26f, 0.09f), At(side, 0.18f, 0.2f), At(side, 0.26f, 0.31f));
                    s.Layer(true).Strand(deep, 2, 2, a.X, a.Y, b.X, b.Y, c.X, c.Y);
                    // A shut eye is one hanging line, without brows. The mouth is still drawn.
                    continue;
                }
                s.Layer().Ball(light, eye.X, eye.Y, 15, 17 * high, p.Turn).Inside()
                    .Patch(light, 4, eye.X - 11, eye.Y, eye.X, eye.Y - 13 * high, eye.X + 11, eye.Y, eye.X, eye.Y + 13 * high);
                // It looks at where a hand might come from.
                if (torn < 2) s.Layer(true).Ball(deep, eye.X + 3, eye.Y + 3, 7 - torn * 1.5f, (8 - torn * 1.5f) * high)
                    .Stamp(Linen, (int)eye.X - 1, (int)eye.Y - 2, "44\n44");
                // Frightened brows rise towards the middle, angry ones fall.
                var raised = torn == 0 && !p.Lit ? inner : Vector2.Lerp(inner, eye, 0.45f);
                // When frightened, the inner end is at share 0.44 and the outer one is 4 pixels
                // lower than its mark. Otherwise the inner end comes down to about 0.36 and the
                // outer one goes up by 5.
                s.Layer()
                    .Strand(deep, 3.4f, 2, raised.X, raised.Y, (brow.X + raised.X) / 2, (brow.Y + raised.Y) / 2 + 3, outer.X, outer.Y + (torn == 0 && !p.Lit ? 4 : -5));
            }
            Vector2 l = At(2, 0.1f, 0.26f), r = At(3, 0.1f, 0.26f), down = At(2, 0.3f, 0), up = At(0, 0.02f, 0);
            if (p.Roars)
            {
                // The open mouth is a hole too, with a smaller piece of sky in it.
                s.Layer()
                    .Blob(deep, l.X, l.Y, up.X, up.Y, r.X, r.Y, (r.X + down.X) / 2 + 5, (r.Y + down.Y) / 2 + 5, down.X, down.Y,
                        (l.X + down.X) / 2 - 5, (l.Y + down.Y) / 2 + 5)
                    .Inside().Blob(sky, l.X * 0.5f + up.X * 0.5f, down.Y * 0.4f + l.Y * 0.6f, up.X, up.Y * 0.4f + down.Y * 0.6f, r.X * 0.5f + up.X * 0.5f,
                        down.Y * 0.4f + r.Y * 0.6f, down.X, down.Y);
            }
            else
            {
                // One point lies higher and the other lower than the corners of the mouth, 0.05
                // and 0.16 against 0.1, which makes the line tremble.
                Vector2 quiver = At(2, 0.05f, 0.1f), other = At(3, 0.16f, 0.1f);
                s.Layer(true).Strand(deep, 2.2f, 2.2f, l.X, l.Y, quiver.X, quiver.Y, other.X, other.Y, r.X, r.Y);
            }
        }

        // An apron's pocket, with the lantern in it.
        void Pocket()
        {
            var at = At(2, 0.56f, 0);
            // Lantern first, pocket after it, so that the cloth hides the lower part. Both turn
            // with the kite around the same point on the lower spar.
            s.Turn(p.Turn, at.X, at.Y).Layer().Strand(Gold, 1.5f, 1.5f, at.X - 5, at.Y - 20, at.X, at.Y - 27, at.X + 5, at.Y - 20).Layer()
                .Facet(Gold, 3, at.X - 11, at.Y - 15, at.X + 11, at.Y - 15, at.X + 7, at.Y - 21, at.X - 7, at.Y - 21).Layer()
                .Facet(Effects.Holy, 3, at.X - 9, at.Y - 15, at.X + 9, at.Y - 15, at.X + 10, at.Y + 10, at.X - 10, at.Y + 10)
                .Facet(Effects.Holy, 4, at.X - 6, at.Y - 12, at.X + 6, at.Y - 12, at.X + 6, at.Y + 10, at.X - 6, at.Y + 10)
                .Facet(Gold, 2, at.X - 1, at.Y - 15, at.X + 1, at.Y - 15, at.X + 1, at.Y + 10, at.X - 1, at.Y + 10);
            // The edge sinks as the cloth wears out. At -4 only the top of the lantern looks out;
            // at 8 nearly all of the glass, which ends at 10, is to be seen.
            float rim = torn == 0 ? -4 : torn == 1 ? 0 : 8;
            s.Layer()
                .Shape(sheets[4].Cloth, at.X - 17, at.Y + rim - 2, at.X + 17, at.Y + rim + torn * 2, at.X + 14, at.Y + 20, at.X, at.Y + 24, at.X - 14, at.Y + 20)
                .Stroke(1, at.X - 14, at.Y + rim + 2, at.X + 14, at.Y + rim + 2 + torn * 2).ResetTransform();
        }

        // Turns around its own corner, and so clears the transform first and leaves none behind
        // for the next peg.
        void Peg(Vector2 at) => s.ResetTransform().Turn(p.Turn, at.X, at.Y).Layer().Limb(Wood, at.X - 2.4f, at.Y - 9, 2.6f, at.X - 3.4f, at.Y + 8, 2.2f)
            .Limb(Wood, at.X + 2.4f, at.Y - 9, 2.6f, at.X + 3.4f, at.Y + 8, 2.2f).Stroke(-2, at.X, at.Y - 4, at.X, at.Y + 9).ResetTransform();
    }

    /// <summary>One length of the tail, with a letter tied into it. It hangs from its upper end.</summary>
    public static SKBitmap Tail(int kind)
    {
        var paper = kind switch { 0 => Linen, 1 => PinkPaper, _ => BluePaper };
        var s = new Sketch(48, 44, originX: 24, originY: 6).Flat(0.3f);
        // The string goes 2 pixels past TailLength, so lengths hung that far apart overlap and
        // show no gap.
        s.Layer().Limb(Wood, 0, 0, 1.8f, 0, TailLength + 2, 1.8f);
        // Multiplying by -1 and 1 mirrors the paper and its lines of writing; the knot drawn last
        // covers the place where both halves meet.
        foreach (int side in new[] { -1, 1 })
            s.Layer().Shape(paper, 0, 13, side * 17, 3, side * 20, 12, side * 17, 21).Stroke(-2, side * 9, 11, side * 16, 8)
                .Stroke(-2, side * 9, 14, side * 16, 14).Stroke(-2, side * 9, 16, side * 14, 18);
        return s.Layer().Ball(Crimson, 0, 13, 4.4f, 4.4f).Stamp(Crimson, -2, 11, "4.").Finish();
    }

    /// <summary>
    /// From the top of one length to the top of the next, in pixels.
    /// </summary>
    public const float TailLength = 25;

    /// <summary>What weighs the tail down: the street's smoothing iron. It is hot when it is about to come down.</summary>
    public static SKBitmap Iron(bool isHot)
    {
        var sole = isHot ? Effects.Flame : Steel;
        // The origin is at the top of the string, as in Tail and Light, so the piece hangs from 0,
        // 0.
        var s = new Sketch(70, 66, originX: 35, originY: 6).Flat(0.15f);
        s.Layer().Limb(Wood, 0, 0, 1.8f, 0, 12, 1.8f);
        s.Layer().Strand(Wood, 4, 4, -14, 26, -12, 12, 0, 9, 12, 12, 14, 26);
        s.Layer().Shape(Ramp.Of("#5c5c74"), -22, 26, 22, 26, 26, 40, -26, 40).Stroke(1, -18, 28, 18, 28);
        // Heat changes both the ramp of the sole and the tone of its upper edge, 4 instead of 3.
        return s.Layer().Shape(sole, -26, 40, 26, 40, 30, 52, -30, 52).Inside().Facet(sole, isHot ? 4 : 3, -25, 41, 25, 41, 26, 44, -26, 44).Finish();
    }

    /// <summary>A paper lantern on a wing's tip.</summary>
    public static SKBitmap Light()
    {
        var s = new Sketch(28, 40, originX: 14, originY: 4).Flat(0.1f);
        // The golden caps lie at 8 and 28, the ends of a ball of radius 10 around 18, and come
        // last to cover them.
        return s.Layer().Limb(Wood, 0, 0, 1, 0, 8, 1).Layer().Ball(Effects.Holy, 0, 18, 9, 10).Inside()
            .Patch(Effects.Holy, 4, -5, 18, 0, 11, 5, 18, 0, 25).Stroke(-1, -8, 14, 0, 16, 8, 14).Stroke(-1, -8, 22, 0, 24, 8, 22).Layer()
            .Limb(Gold, -4, 8, 1.6f, 4, 8, 1.6f).Layer().Limb(Gold, -4, 28, 1.6f, 4, 28, 1.6f).Finish();
    }

    /// <summary>What it was, and is again: somebody's kite, on its string, and the lantern at the peg. Time runs from 0 to 1.</summary>
    public static SKBitmap Tied(float time)
    {
        const float footX = 60, footY = 206;
        // One full turn for the whole time, so the last picture leads back into the first. Sine
        // and cosine together move the kite in a small oval, 6 pixels to each side and 4 up and
        // down.
        var (sin, cos) = MathF.SinCos(time * MathF.Tau);
        var s = new Sketch(150, 212, originX: footX, originY: footY).Flat(0.3f);
        float x = 18 + sin * 6, y = -158 + cos * 4, wing = 25 + cos * 1.5f;
        // The string comes first, so that the kite hides its upper end and the peg its lower one.
        s.Layer().Strand(Linen, 0.9f, 0.9f, 0, -14, 6 + sin * 2, -60, x - 1, y + 6);
        Vector2 at = new(x, y + 30);
        for (int i = 0; i < 4; i++)
        {
            // Each piece lags behind the one above by i, which sends a wave down the tail. A step
            // is 9 down and 2 to 12 to the right.
            Vector2 next = at + new Vector2(7 + 5 * MathF.Sin(time * MathF.Tau - i), 9);
            // The corners of the paper are given crosswise, so the outline crosses itself and
            // makes a bow.
            s.Layer(true).Limb(Wood, at.X, at.Y, 0.9f, next.X, next.Y, 0.9f).Layer()
                .Shape(i % 2 == 0 ? Linen : PinkPaper, next.X - 5, next.Y - 3, next.X + 5, next.Y + 3, next.X + 5, next.Y - 3, next.X - 5, next.Y + 3);
            at = next;
        }
        // Only the kite tilts, by up to 7 degrees around its crossing. The tail is already drawn,
        // and its top lies under the lower corner, which hides the joint.
        s.Turn(sin * 7, x, y).Layer().Shape(Red, x, y - 24, x, y, x - wing, y).Layer(true)
            .Shape(Ramp.Of("#f4c050"), x, y - 24, x + wing, y, x, y).Layer(true).Shape(Ramp.Of("#f0dcb8"), x - wing, y, x, y, x, y + 31).Layer(true)
            .Shape(Teal, x, y, x + wing, y, x, y + 31);
        s.Layer(true)
            .Stamp(deep, (int)x - 9, (int)y - 6, "#...#.......#...#\n.###.........###.\n.................\n......#...#......\n.......###.......")
            .ResetTransform();
        // After ResetTransform, so the peg stands still while the kite sways.
        s.Layer().Limb(Wood, 0, 0, 2.6f, 0, -15, 2.2f).Layer().Limb(Linen, -3, -11, 1.4f, 3, -12, 1.4f).Limb(Linen, -3, -8, 1.4f, 3, -9, 1.4f);
        return s.Finish();
    }
}
