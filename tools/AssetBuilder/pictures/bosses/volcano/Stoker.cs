/*
 * Paints a round-bellied figure with a shovel as a bitmap, either standing in a given pose (Draw)
 * or put down as a cold stove with a small sleeper beside it (Asleep). The heat given to the
 * constructor picks the ramps once and then decides in the helpers which cracks, locks, plates and
 * hat parts appear. Both painters work on a single Sketch whose origin is the point between the
 * feet, so heights are negative. Later layers cover earlier ones, which makes the order of calls
 * the order of depth. Helpers that need several layers get a function that puts the transform back
 * and opens a fresh layer at each call.
 */
using static Materials;

/// <summary>
/// A stoker who has climbed into his own boiler to stoke the sky. Three states of heat, 0 to 2: blue enamel and a beard of soot, scorched with embers
/// in it, burnt black round white fire. Somebody's kettle still stands on his shoulder.
/// </summary>
public sealed class Stoker(int heat)
{
    const int width = 420, height = 350;
    public const int FootX = 200, FootY = 326;
    /// <summary>
    /// Together the bones reach 74; Elbow stretches the arm if a hand is farther away than that.
    /// </summary>
    const float UpperArm = 38, LowerArm = 36;

    static readonly Ramp skin = Ramp.Of("#dc8c68"), glove = Ramp.Of("#8c5840"), trousers = Ramp.Of("#5c5478"), iron = Ramp.Of("#5c5c74"),
        deep = Ramp.Of("#3c2438", 0.6);

    /// <summary>
    /// The switches treat any heat but 0 and 1 as the last state, while the shapes below test for
    /// exactly 2, so keep heat within 0 to 2.
    /// </summary>
    readonly Ramp boiler = heat switch { 0 => Ramp.Of("#4494ac"), 1 => Ramp.Of("#8c3458"), _ => Ramp.Of("#4c4060") };
    readonly Ramp beard = heat switch { 0 => Ramp.Of("#4c4860"), 1 => Ramp.Of("#c84c28"), _ => Ramp.Of("#e8e0d8") };
    readonly Ramp fire = heat == 2 ? Effects.Holy : Effects.Flame;

    public SKBitmap Draw(StokerPose p)
    {
        var s = new Sketch(width, height, originX: FootX, originY: FootY).Flat(0.12f);
        // The body's frame: shifted by the pose, then leaning about the hip. It resets first
        // because legs, shovel and arms leave their own transform behind.
        Sketch Upper() => s.ResetTransform().Move(p.X, p.Drop).Turn(p.Lean, 0, -StokerPose.Hip).Layer();

        // The arms are painted without the body's transform, so shoulders and hands have to be in
        // the same untilted coordinates.
        Vector2 far = p.At(48, -112), near = p.At(-50, -110), grip = new(p.GripX, p.GripY), hand = new(p.HandX, p.HandY);
        // Elbow bends to one side of the line from shoulder to hand, and that side flips when the
        // hand goes from below the shoulder to above it. Changing the sign at -120 keeps this
        // elbow on the outer, right-hand side both ways.
        var elbow = Elbow(far, grip, p.GripY < -120 ? 1 : -1);
        s.ResetTransform().Layer().Limb(skin, far.X, far.Y, 15, elbow.X, elbow.Y, 12);
        Leg(24 + p.FarFoot, -4 - p.FarUp, 20);
        Leg(-24 + p.NearFoot, -p.NearUp, -20);
        // The plates come before the boiler so that it hides their roots and only the points stick
        // out.
        if (heat == 2) Plates(Upper);
        Boiler(Upper, p);
        Mane(Upper().Turn(p.Head, 10, -130), p.Beard);
        Kettle(Upper());
        // Same pivot as for the mane, so hair and head nod together. The mane was painted earlier
        // and stays behind the head.
        Head(() => Upper().Turn(p.Head, 10, -130), p);
        Shovel();
        // The upper half of this arm went down first, behind the body. The forearm waits until
        // after the shovel, so that the glove closes over the shaft.
        s.ResetTransform().Layer().Limb(skin, elbow.X, elbow.Y, 12, grip.X, grip.Y, 11);
        Glove(elbow, grip);
        elbow = Elbow(near, hand, 1);
        s.Layer().Limb(skin, near.X, near.Y, 17, elbow.X, elbow.Y, 14).Limb(skin, elbow.X, elbow.Y, 14, hand.X, hand.Y, 12);
        // A cap in the boiler's colour hides where the near arm begins.
        s.Layer(true).Ball(boiler, near.X, near.Y - 2, 21, 18).Inside()
            .Stroke(1, near.X - 14, near.Y - 6, near.X, near.Y - 15, near.X + 10, near.Y - 10);
        Glove(elbow, hand);
        return s.Finish();

        // A blade as large as a man, on a shaft that isn't much longer.
        void Shovel()
        {
            // The shovel turns about the far hand's grip, and at 0 degrees the blade points up.
            // The near hand goes to HandX and HandY by itself; nothing here ties it to the shaft.
            s.ResetTransform().Turn(p.Shovel, p.GripX, p.GripY);
            float x = p.GripX, y = p.GripY;
            s.Layer().Limb(Wood, x, y + 76, 4, x, y - 50, 4).Stroke(1, x - 2, y + 70, x - 2, y - 46);
            s.Layer().Limb(Wood, x - 11, y + 78, 3.6f, x + 11, y + 78, 3.6f);
            var blade = p.Hot ? fire : Steel;
            s.Layer().Shape(blade, x - 25, y - 52, x + 25, y - 52, x + 27, y - 90, x + 16, y - 110, x, y - 116, x - 16, y - 110, x - 27, y - 90).Inside()
                .Facet(blade, p.Hot ? 3 : 1, x - 18, y - 56, x + 18, y - 56, x + 19, y - 88, x + 11, y - 103, x, y - 107, x - 11, y - 103, x - 19, y - 88)
                .Facet(blade, p.Hot ? 4 : 2, x - 18, y - 60, x - 2, y - 60, x - 2, y - 104, x - 11, y - 103, x - 19, y - 88);
            s.Layer().Shape(iron, x - 7, y - 40, x + 7, y - 40, x + 5, y - 68, x - 5, y - 68);
        }

        void Glove(Vector2 from, Vector2 to)
        {
            // The cuff starts 15 back from the hand towards the elbow: on a forearm of 36 that is
            // 15 / 36, about 0.42 of the way. The inner Max prevents a division by zero when both
            // points coincide, and the outer Min stops the cuff at the elbow when the forearm is
            // shorter than 15.
            var cuff = Vector2.Lerp(to, from, MathF.Min(1, 15 / MathF.Max(1, Vector2.Distance(from, to))));
            s.Layer(true).Limb(glove, cuff.X, cuff.Y, 15, to.X, to.Y, 14).Layer(true).Ball(glove, to.X, to.Y, 16, 15)
                .Stroke(-2, to.X - 5, to.Y + 13, to.X - 4, to.Y + 3).Stroke(-2, to.X + 3, to.Y + 14, to.X + 4, to.Y + 3);
        }

        void Leg(float foot, float y, float hip)
        {
            // Only the hip follows the body's shift and drop. The foot is given in ground
            // coordinates, so it stays planted while the body moves, and the lean doesn't reach
            // the leg at all.
            var top = new Vector2(hip + p.X, -36 + p.Drop);
            s.ResetTransform().Layer().Limb(trousers, top.X, top.Y, 17, foot, y - 18, 13).Layer()
                .Blob(iron, foot - 16, y - 2, foot - 17, y - 18, foot - 4, y - 24, foot + 10, y - 20, foot + 24, y - 12, foot + 26, y - 2)
                .Stroke(1, foot - 12, y - 17, foot - 2, y - 21).Stroke(-2, foot - 14, y - 5, foot + 24, y - 5);
        }
    }

    /// <summary>The stove, gone out, with his hat for its pipe; and the stoker as small as he is, with the lantern that he has put down.</summary>
    public SKBitmap Asleep(float breath)
    {
        var s = new Sketch(width, height, originX: FootX, originY: FootY).Flat(0.12f);
        Sketch Stove() => s.ResetTransform().Move(0, -6).Layer();
        // The middle leg comes last so that it stands in front. The feet splay: 34 at the top
        // becomes 42.5 on the ground.
        foreach (int x in new[] { -34, 34, 0 }) Stove().Limb(iron, x, -34, 8, x * 1.25f, 0, 6);
        // Pipe paints at the height of the head. The shift brings its brim from -167 to -139, onto
        // the collar, and the boiler painted next covers its foot.
        Pipe(Stove().Move(-3, 34));
        // Boiler reads nothing but Door from the pose, and a value below 0 leaves the slits dark.
        Boiler(Stove, new(Door: -1));
        Kettle(Stove().Move(68, 2));

        // He sits with his back to the warm side.
        s.ResetTransform().Layer().Limb(Wood, -84, -4, 2, -70, -62, 2).Layer().Shape(Steel, -78, -60, -62, -64, -60, -78, -68, -84, -78, -76);
        // Breathing lifts the whole sleeper. Points that rest on the ground add breath again, so
        // -2 + breath ends up at -2 whatever the breath is, and only the upper parts rise.
        s.Move(-52, -breath);
        s.Layer().Blob(trousers, -13, -2 + breath, -14, -20, -4, -28, 10, -26, 16, -12, 14, -2 + breath);
        s.Layer().Limb(trousers, 4, -6, 6, -14, -5 + breath, 5).Layer().Blob(iron, -26, -2 + breath, -26, -12, -20, -13, -14, -8, -13, -2 + breath);
        s.Layer().Ball(skin, 0, -36, 10, 10).Stroke(-3, -7, -37, -5, -36, -3, -37).Stroke(-3, 1, -37, 3, -36, 5, -37);
        s.Layer(true).Strand(Linen, 7, 2, -1, -28, -3, -20, -4, -12 + breath).Strand(Linen, 4, 1.4f, -7, -31, -10, -24, -9, -17)
            .Strand(Linen, 4, 1.4f, 6, -31, 6, -24, 4, -16);
        s.Layer().Ball(skin, -2, -33, 3.4f, 2.8f);
        s.Layer().Strand(glove, 9, 2, 0, -45, 8, -51, 16, -44, 19, -35).Stroke(1, -4, -50, 4, -44).Stroke(1, 4, -54, 12, -46).Layer()
            .Ball(Gold, 19, -33, 3, 3);
        // The sleeve has the boiler's colour at heat 0 and keeps it at every heat.
        s.Layer().Limb(Ramp.Of("#4494ac"), 8, -22, 5, 2, -12, 4).Layer().Ball(skin, 0, -11, 4, 3.6f);
        return s.Finish();
    }

    void Boiler(Func<Sketch> upper, StokerPose p)
    {
        // A collar that he looks out of.
        var s = upper().Shape(boiler, -30, -124, 44, -124, 40, -136, -26, -136).Layer().Limb(Gold, -28, -136, 4, 43, -136, 4);
        s = upper().Ball(boiler, 0, -80, 58, 53).Inside();
        // The two bands sag in the middle to make the belly look round. Each gets a darker copy 3
        // lower as its shadow, and Lighten goes back to 0 before the gold. At these heights the
        // drum is only about 49 wide to each side, so the bands overshoot and are cut at its
        // outline.
        foreach (var (y, sag, wide) in new[] { (-108f, 9f, 56f), (-52f, 10f, 54f) })
            s.Lighten(-2)
                .Strand(boiler, 3.6f, 3.6f, -wide, y + 3, -wide / 2, y + 3 + sag * 0.8f, 0, y + 3 + sag, wide / 2, y + 3 + sag * 0.8f, wide, y + 3)
                .Lighten(0).Strand(Gold, 3.4f, 3.4f, -wide, y, -wide / 2, y + sag * 0.8f, 0, y + sag, wide / 2, y + sag * 0.8f, wide, y);
        foreach (var (x, y) in new[] { (-46, -92), (-48, -78), (-46, -64), (50, -90), (51, -76), (48, -62) })
            s.Stamp(boiler, x, y, "+.\n.-");
        if (heat > 0) s.Crack(fire, 1.6f + heat, -50, -96, -38, -88, -42, -78, -28, -68).Crack(fire, 1 + heat, -38, -88, -24, -90)
            .Crack(fire, 1 + heat, 50, -66, 44, -56, 34, -52);
        if (heat == 2) s.Crack(fire, 3, -36, -44, -28, -54, -34, -62).Crack(fire, 3, 54, -92, 44, -88, 46, -78)
            .Crack(fire, 2.4f, -20, -118, -14, -108, -22, -100);

        const float x0 = 14, y0 = -74;
        s.Layer().Ball(Gold, x0, y0, 30, 29).Layer().Ball(deep, x0, y0, 25, 24);
        // Door has three ranges: above 0.3 it stands open, from 0 to 0.3 it is shut with fire in
        // the slits, and below 0 it is shut and cold.
        if (p.Door > 0.3f)
        {
            // What he keeps in there: the lantern, in the middle of the fire.
            s.Inside().Ball(deep, x0, y0, 25, 24)
                .Patch(fire, 1, x0 - 23, y0 + 10, x0 - 16, y0 - 10, x0 - 8, y0 - 2, x0 - 2, y0 - 22, x0 + 6, y0 - 6, x0 + 14, y0 - 16, x0 + 23,
                    y0 + 8, x0 + 12, y0 + 24, x0 - 12, y0 + 24)
                .Patch(fire, 2, x0 - 16, y0 + 12, x0 - 9, y0 - 2, x0 - 1, y0 - 12, x0 + 10, y0 - 4, x0 + 17, y0 + 12, x0, y0 + 24);
            s.Layer(true).Facet(fire, 4, x0 - 7, y0 - 6, x0 + 7, y0 - 6, x0 + 9, y0 + 12, x0 - 9, y0 + 12)
                .Facet(Gold, 1, x0 - 1, y0 - 6, x0 + 1, y0 - 6, x0 + 1, y0 + 12, x0 - 1, y0 + 12)
                .Facet(Gold, 1, x0 - 10, y0 - 9, x0 + 10, y0 - 9, x0 + 7, y0 - 5, x0 - 7, y0 - 5)
                .Facet(Gold, 1, x0 - 11, y0 + 12, x0 + 11, y0 + 12, x0 + 9, y0 + 16, x0 - 9, y0 + 16);
            // The leaf narrows as it swings towards the viewer: half its width is 16 at Door 0.4
            // and 7 at 1. Its centre shifts with the width, so that the inner edge stays near the
            // left side of the opening.
            float leaf = 22 - 15 * p.Door;
            s.Layer().Ball(iron, x0 - 28 - leaf * 0.7f, y0, leaf, 27).Inside().Ball(boiler, x0 - 29 - leaf * 0.7f, y0, leaf * 0.7f, 22);
        }
        else
        {
            s.Layer(true).Ball(iron, x0, y0, 23, 22);
            // The outer slits are 18 long and the middle one 24, to follow the round door.
            for (int i = -1; i <= 1; i++)
                s.Layer(true).Limb(p.Door < 0 ? deep : fire, x0 - 12 + MathF.Abs(i) * 3, y0 + i * 9, 2.6f, x0 + 12 - MathF.Abs(i) * 3, y0 + i * 9, 2.6f);
            s.Layer().Limb(Gold, x0 + 20, y0 - 5, 2.6f, x0 + 20, y0 + 6, 2.6f);
        }
    }

    /// <summary>It has been on for a while.</summary>
    void Kettle(Sketch s)
    {
        const float x = -34, y = -140;
        s.Strand(iron, 1.6f, 1.6f, x - 9, y - 9, x, y - 22, x + 9, y - 9).Layer().Strand(Crimson, 3.4f, 1.8f, x - 9, y + 2, x - 16, y - 2, x - 18, y - 9)
            .Layer().Ball(Crimson, x, y, 12, 10).Inside().Patch(Crimson, 4, x - 8, y - 4, x - 4, y - 7, x - 3, y - 3, x - 7, y).Layer()
            .Limb(Crimson, x - 5, y - 9, 2, x + 5, y - 9, 2).Layer().Ball(Gold, x, y - 12, 2.4f, 2.4f);
    }

    void Head(Func<Sketch> head, StokerPose p)
    {
        var s = head();
        // The hat goes first, so the skull, which reaches up to -174, covers the middle of the
        // brim at -167.
        Pipe(s);
        s = head().Ball(skin, 10, -150, 27, 24);
        s.Layer().Ball(skin, -15, -149, 6, 8);
        Face(s, p);

        // The beard: locks side by side, longest in the middle. White-hot they rise.
        s = head();
        const int locks = 9;
        // Even locks first, then the odd ones over the gaps between them.
        for (int row = 0; row < 2; row++)
            for (int i = row; i < locks; i += 2)
            {
                // side runs from -1 to 1 across the beard, and low from 0 at the edges to 1 in the
                // middle. At heat 0 the outermost lock is 30 long and the middle one 54.
                float t = i / (locks - 1f), side = t * 2 - 1, low = MathF.Sin(t * MathF.PI);
                float x = 11 + side * 25, y = -143 + low * 7, long_ = 30 + low * 24;
                // The middle locks take the full sway and the outer ones 0.6 of it. At heat 2 the
                // tips spread 26 instead of 10 and hang only 0.72 as far down.
                float tx = x + side * (heat == 2 ? 26 : 10) + p.Beard * (0.6f + low * 0.4f), ty = y + (heat == 2 ? long_ * 0.72f : long_);
                float hook = heat == 0 ? 2 : heat == 1 ? 7 : 13;
                s.Layer(true).Strand(beard, 8.5f, 1.6f, x, y, (x + tx) / 2 + side * 4, (y + ty) / 2 + 3, tx, ty, tx + side * hook, ty - hook * 0.8f);
                if (heat == 1) s.Inside().Strand(fire, 2.4f, 1, (x + tx) / 2, (y + ty) / 2 + 8, tx, ty, tx + side * hook, ty - hook * 0.8f).Layer(true);
            }
        // The mouth opens on top of the beard; moustache and nose follow so that they overlap it.
        if (p.Roars) s.Layer().Ball(deep, 15, -129, 13, 10).Inside().Patch(fire, 2, 6, -124, 15, -130, 24, -124, 15, -118)
            .Patch(fire, 4, 11, -122, 15, -126, 20, -122, 15, -119);
        foreach (int side in new[] { -1, 1 })
            s.Layer()
                .Strand(beard, 6.5f, 1.5f, 15 + side * 3, -140, 15 + side * 14, -137, 15 + side * 24, -141 - heat * 2, 15 + side * 29, -148 - heat * 3);
        s.Layer().Ball(skin, 16, -145, 8, 6.5f).Inside().Patch(Crimson, 3, 13, -146, 18, -149, 22, -145, 17, -141);
    }

    void Face(Sketch s, StokerPose p)
    {
        s.Inside();
        // The second eye is narrower because the face is turned a little to that side.
        foreach (var (x, wide) in new[] { (4f, 6.5f), (25f, 5.5f) })
            if (p.Shut) s.Layer(true).Stroke(-3, x - wide, -153, x, -151, x + wide, -153);
            else s.Layer(true).Ball(deep, x, -153, wide + 1.5f, 5.4f).Inside().Ball(fire, x, -153, wide, 4)
                .Patch(fire, 4, x - 3, -153, x, -156, x + 3, -153, x, -150);
        // Brows that have been singed often.
        s.Layer(true).Strand(beard, 4.6f, 2.4f, 13, -158 + (p.Shut ? 2 : 0), 3, -161, -8, -158 + heat * -3).Layer(true)
            .Strand(beard, 4.6f, 2.4f, 19, -158 + (p.Shut ? 2 : 0), 27, -161, 36, -158 + heat * -3);
    }

    /// <summary>The hotter he is, the higher his hair rises under the hat: first like embers, then like white fire.</summary>
    void Mane(Sketch s, float sway)
    {
        // There are heat * 2 locks on each side, so none at heat 0. Counting down paints the lower
        // locks first and the top one over them.
        for (int i = heat * 2 - 1; i >= 0; i--)
            foreach (int side in new[] { -1, 1 })
            {
                // Upper locks rise more: at heat 2, rise falls from 36 through 19 and 2 to -15, so
                // the lowest lock droops. Sway is added to the bend and doubled at the tip, while
                // the root stays put.
                float x = 10 + side * 20, y = -160 + i * 8, far = heat == 1 ? 22 + i * 4 : 40 - i * 3, rise = heat == 1 ? 15 - i * 9 : 36 - i * 17;
                s.Layer()
                    .Strand(beard, heat * 4 + 3, 1, x, y, x + side * far * 0.6f, y + 2 - rise * 0.2f, x + side * far + sway * 0.3f, y - rise * 0.7f,
                        x + side * (far + 5) + sway * 0.6f, y - rise - 7);
                if (heat == 1) s.Inside().Strand(fire, 2, 0.8f, x + side * far * 0.7f, y - rise * 0.3f, x + side * far + sway * 0.3f, y - rise * 0.7f,
                    x + side * (far + 5) + sway * 0.6f, y - rise - 7);
            }
    }

    /// <summary>In the end the boiler's own plates stand off.</summary>
    void Plates(Func<Sketch> upper)
    {
        // A new layer for each plate keeps its highlight inside its own outline.
        foreach (var (x, y, tx, ty) in new[] { (-40f, -52f, -74f, -34f), (-24f, -38f, -48f, -12f), (44f, -50f, 76f, -34f), (28f, -36f, 50f, -12f),
            (-50f, -92f, -82f, -70f) })
            upper().Shape(boiler, x - 12, y + 10, x + 12, y - 12, tx, ty).Inside().Stroke(1, x, y - 6, tx, ty);
    }

    /// <summary>A stovepipe for a hat. It loses its lid, then bursts.</summary>
    void Pipe(Sketch s)
    {
        s.Shape(iron, -5, -168, 25, -168, 25, -206, -5, -206).Stroke(1, -1, -172, -1, -202).Stroke(-1, 20, -172, 20, -204);
        if (heat < 2) s.Layer().Limb(iron, -7, -208, 4.6f, 27, -208, 4.6f);
        // The lid on its two posts exists only at heat 0, and heat 1 keeps just the rim. At heat 2
        // four shards start at -202, a little below the pipe's top edge at -206, so that they grow
        // out of it without a gap.
        if (heat == 0) s.Layer().Limb(iron, 2, -214, 1.6f, 2, -220, 1.6f).Limb(iron, 18, -214, 1.6f, 18, -220, 1.6f).Layer()
            .Shape(iron, -10, -219, 30, -219, 10, -232);
        else if (heat == 2)
            foreach (var (x, tip, top) in new[] { (-2f, -16f, -222f), (6f, 2f, -230f), (15f, 20f, -228f), (22f, 36f, -219f) })
                s.Layer().Shape(iron, x - 6, -202, x + 6, -202, tip, top);
        s.Layer().Limb(Gold, -8, -174, 3.6f, 28, -174, 3.6f).Layer().Limb(iron, -18, -167, 5, 38, -167, 5);
        if (heat > 0) s.Crack(fire, 2, 4, -198, 9, -190, 4, -184, 10, -178);
    }

    /// <summary>Two bones of fixed length, or a stretched arm. It bends outwards.</summary>
    static Vector2 Elbow(Vector2 shoulder, Vector2 hand, float side)
    {
        var way = hand - shoulder;
        // The law of cosines gives how far along the line the elbow lies. For a distance of 50
        // that is (1444 - 1296 + 2500) / 100, about 26.5, and the next line puts it about 27 off
        // to the side. Beyond 74 the root would be negative, so off becomes 0 and the arm is
        // straight. The minimum of 1 avoids dividing by zero when hand and shoulder meet.
        float far = MathF.Max(1, way.Length()), along = Math.Clamp((UpperArm * UpperArm - LowerArm * LowerArm + far * far) / (2 * far), 0, far);
        float off = MathF.Sqrt(MathF.Max(0, UpperArm * UpperArm - along * along));
        return shoulder + way / far * along + new Vector2(-way.Y, way.X) / far * off * side;
    }
}
