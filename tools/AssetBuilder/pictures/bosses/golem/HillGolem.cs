/*
 * Paints the giant in separate pieces, so that each can move, and hands them to the sheet for one
 * phase. AddTo is the way in: it calls the painters and files each picture under its name and
 * phase, together with the joint it turns about. The painters share one canvas size and one origin
 * on the floor between the feet, so pieces fit together without offsets. Phase picks the ramps
 * when the record is made, and the painters ask it again for turf, cracks and shapes. Tree and
 * bench come from Plants and Village and stand outside this canvas.
 */
using static Materials;

/// <summary>
/// The hill that got up with a lantern behind its ribs. Painted in three phases, 0 to 2: turf with an apple tree on it, torn turf
/// over warm cracks, bare dark stone round an open light. Every piece is painted where it stands in the figure and turns about its own joint.
/// </summary>
public sealed record HillGolem(int Phase)
{
    /// <summary>
    /// The foot point is the figure's zero: x runs from -170 to 170, and heights above the floor
    /// are negative, down to -318. Twelve pixels are left below it.
    /// </summary>
    const int width = 340, height = 330, footX = 170, footY = 318;

    public static readonly Ramp Grass = Ramp.Of("#5ca848"), DryGrass = Ramp.Of("#a0a048");
    static readonly Ramp soil = Ramp.Of("#7c5440"), bark = Ramp.Of("#84583c"),
        deep = Ramp.Of("#3c2c50", 0.6);

    /// <summary>
    /// Phase has to be 0, 1 or 2. The last case here takes any other number, but other places test
    /// for 2 exactly, so a 3 would give dark stone with the light of the earlier phases.
    /// </summary>
    readonly Ramp stone = Phase switch { 0 => Ramp.Of("#a09c90"), 1 => Ramp.Of("#84644c"), _ => Ramp.Of("#5c5278") };
    readonly Ramp turf = Phase == 0 ? Grass : DryGrass;
    /// <summary>
    /// Cracks and eyes use this ramp. In phase 2 it is the one that the lantern has in every phase,
    /// so the light inside seems to have spread through the body.
    /// </summary>
    readonly Ramp light = Phase == 2 ? Effects.Holy : Effects.Flame;

    /// <summary>
    /// Painters have to start here: AddTo gives the joints in this canvas's measure, and another
    /// size or origin would shift a piece against the rest.
    /// </summary>
    static Sketch Begin() => new Sketch(width, height, originX: footX, originY: footY).Flat(0.12f);

    /// <summary>The hump of the hill, behind everything else.</summary>
    SKBitmap Back()
    {
        var s = Begin();
        // The blob fills the gaps between the boulders that are laid over it; they leave parts of
        // it open.
        s.Layer().Blob(Phase == 2 ? stone : soil, -104, -104, -104, -146, -78, -186, -30, -206, 24, -204, 74, -182, 102, -142, 104, -104, 66, -84, -66, -84);
        foreach (var (x, y, rx, ry, turn) in new[] { (-82f, -112f, 24f, 26f, -8f), (84f, -110f, 24f, 28f, 6f), (-60f, -160f, 26f, 22f, -20f),
            (62f, -160f, 28f, 22f, 16f), (2f, -182f, 34f, 20f, 0f) })
            s.Layer(true).Boulder(stone, x, y, rx, ry, turn);
        if (Phase > 0)
            s.Crack(light, 2, 30, -200, 40, -184, 34, -172, 48, -158).Crack(light, 1.6f, -70, -176, -60, -164, -66, -150);
        if (Phase > 0) s.Layer().Boulder(stone, 58, -202, 17, 24, 24);
        if (Phase == 2)
            s.Layer().Boulder(stone, -76, -186, 15, 22, -30).Layer().Boulder(stone, 18, -212, 20, 20, 4)
                .Crack(light, 1.6f, 16, -228, 22, -214, 14, -202);
        else
        {
            // The boulders are lit together before turf and flowers are laid on top. Phase 2 skips
            // this, so there each stone keeps its own light.
            s.LightAsOne(0, -150, 118, 74, 0.5f);
            if (Phase == 0) s.Turf(turf, 15, -104, -128, -90, -162, -62, -186, -24, -200, 24, -200, 62, -186, 90, -160, 104, -130)
                .Turf(turf, 13, -70, -192, -30, -206, 30, -206, 70, -190)
                .Flowers("#fff6d8", -84, -168, -12, -204, 78, -174).Flowers("#ffb4c4", -56, -190, 52, -196, 94, -146);
            else s.Turf(turf, 13, -100, -134, -90, -160, -66, -184, -30, -200).Turf(turf, 12, 76, -176, 94, -150);
        }
        return s.Finish();
    }

    /// <summary>Somebody's apple tree. It loses its leaves, then itself.</summary>
    SKBitmap Tree() => Phase switch
    {
        0 => Plants.Tree(Ramp.Of("#6cb440"), Wood, 0, "#f05848"),
        1 => Plants.Tree(Ramp.Of("#c8a03c"), Wood, 1),
        _ => Plants.DeadTree(Ramp.Of("#6c5058"), 0, Effects.Flame),
    };

    /// <summary>
    /// Side is -1 for the left of the picture and 1 for the right; multiplying by it mirrors the
    /// positions and the turn.
    /// </summary>
    SKBitmap Foot(int side)
    {
        var s = Begin();
        s.Layer().Boulder(stone, side * 46, -36, 30, 30, side * 6);
        // The middle toe comes last and so lies in front. The outer two sit 1.5 pixels higher,
        // which rounds the foot.
        foreach (int toe in new[] { -1, 1, 0 }) s.Layer().Boulder(stone, side * 50 + toe * 20, -11 + Math.Abs(toe) * -1.5f, 13, 11, toe * 8);
        if (Phase == 0) s.LightAsOne(side * 46, -50, 34, 20, 0.4f).Turf(turf, 10, side * 46 - 22, -54, side * 46 + 22, -54);
        return s.Finish();
    }

    /// <summary>The belly, in the shadow of the head.</summary>
    SKBitmap Chest(bool isLit = true)
    {
        var s = Begin();
        s.Layer().Boulder(stone, 0, -84, 82, 60);
        // Shade gets canvas points, not figure points, so the foot is subtracted first. Inside an
        // ellipse of 74 by 34 about (0, -104), under the head, the tone drops by one step.
        s.Layer(true).Boulder(stone, -56, -58, 24, 26, -6).Layer(true).Boulder(stone, 57, -58, 24, 27, 6)
            .Layer(true).Boulder(stone, -52, -100, 28, 22, 8).Layer(true).Boulder(stone, 54, -100, 28, 22, -8)
            .Shade((x, y) => new Vector2((x - footX) / 74f, (y - footY + 104) / 34f).LengthSquared() < 1 ? -1 : 0);
        // Crack widths grow with the phase: the first is 3 wide in phase 1 and 4 in phase 2. The
        // thinner branch starts at (42, -59), a point of the first, so that they join.
        if (Phase > 0)
            s.Crack(light, 2 + Phase, 22, -60, 36, -68, 42, -59, 55, -63, 70, -80).Crack(light, 1.4f, 42, -59, 50, -47, 62, -45)
                .Crack(light, 1 + Phase, -20, -40, -32, -38, -37, -26, -50, -29, -60, -20);
        if (Phase == 2)
            s.Crack(light, 3, -22, -64, -36, -66, -40, -80, -54, -82, -60, -100).Crack(light, 1.4f, -40, -80, -50, -72, -66, -74)
                .Crack(light, 2.4f, 20, -40, 30, -28, 44, -30);
        // Lantern paints about its own zero, so Move puts that 54 above the floor. Asleep, a
        // boulder with turf covers the same place, and no lantern is painted.
        if (isLit) Lantern(s.Move(0, -54));
        else s.Layer(true).Boulder(stone, 0, -60, 27, 25, 8).LightAsOne(0, -72, 60, 22, 0.4f).Turf(turf, 8, -26, -76, -8, -84, 12, -84, 28, -76);
        return s.Finish();
    }

    /// <summary>What it won't give back. Roots hold it shut, then barely, then no more.</summary>
    void Lantern(Sketch s)
    {
        Ramp glow = Effects.Holy;
        // With each phase the glow's patch gets 3 pixels wider on either side, from 17 to 23, and
        // its tone rises with the phase as well.
        float more = Phase * 3;
        s.Layer().Ball(glow, 0, 0, 25 + Phase * 2, 28 + Phase).Inside().Patch(deep, 0, -26, 0, 0, -31, 26, 0, 0, 30)
            .Patch(glow, Phase, 0, -22 - Phase, 17 + more, 0, 0, 22 + Phase, -17 - more, 0);
        // The gold frame lies under the panes, and the thin bar comes last to divide them. Base,
        // roof and handle follow, over the edges of the frame.
        s.Layer().Facet(Gold, 1, -9, -15, 9, -15, 12, 12, -12, 12).Inside().Facet(glow, 3, -7, -13, 7, -13, 9, 10, -9, 10)
            .Facet(glow, 4, -4, -8, 4, -8, 5, 8, -5, 8).Facet(Gold, 2, -1, -15, 1, -15, 1, 12, -1, 12);
        s.Layer().Facet(Gold, 3, -12, -18, 12, -18, 9, -13, -9, -13).Layer().Facet(Gold, 3, -14, 11, 14, 11, 12, 16, -12, 16)
            .Layer().Strand(Gold, 1.3f, 1.3f, -5, -19, 0, -25, 5, -19);
        // The roots come last, in front of the lantern. In phase 0 each runs from its side right
        // across to the other, so they cross and shut it; in phase 1 they end 13 to 15 pixels from
        // the middle; in phase 2 neither case holds and there are none.
        foreach (int side in new[] { -1, 1 })
            if (Phase == 0) s.Layer().Strand(bark, 5, 3.4f, side * 36, -22, side * 17, -13, side * -4, 4, side * -20, 15, side * -34, 19);
            else if (Phase == 1) s.Layer().Strand(bark, 4.6f, 0.8f, side * 34, -20, side * 22, -16, side * 13, -5)
                .Layer().Strand(bark, 4.2f, 0.8f, side * 34, 18, side * 22, 16, side * 15, 22);
    }

    SKBitmap Shoulder(int side)
    {
        var s = Begin();
        // The boulder's middle is also the joint that AddTo gives, so the shoulder turns on the
        // spot.
        s.Layer().Boulder(stone, side * 98, -128, 36, 36, side * 10);
        if (Phase > 0) s.Crack(light, 1.8f, side * 84, -150, side * 92, -134, side * 86, -122, side * 100, -106)
            .Crack(light, 1.4f, side * 92, -134, side * 110, -132);
        int left = side * 98 - (Phase == 0 ? 30 : side * 28), right = side * 98 + (Phase == 0 ? 32 : 18);
        if (Phase < 2) s.LightAsOne(side * 98, -146, 42, 26, 0.5f).Turf(turf, 12, left, -142, side * 98 - 10, -160, side * 98 + 14, -160, right, -142);
        return s.Finish();
    }

    /// <summary>A face as wide as a door is high. Its eyes lie deep; brow, lids and jaw move by themselves.</summary>
    SKBitmap Head()
    {
        var s = Begin();
        s.Layer().Ball(deep, 0, -98, 38, 14).Layer().Boulder(stone, 0, -134, 60, 40);
        foreach (int side in new[] { -1, 1 }) s.Layer(true).Boulder(stone, side * 41, -115, 20, 16, side * 8);
        s.Layer(true);
        // Both sockets share one layer. The nose comes after them, because they reach to 6 pixels
        // from the middle and it has to cover their inner edges.
        foreach (int side in new[] { -1, 1 }) s.Ball(deep, side * 23, -131, 17, 13, side * 8);
        s.Layer().Boulder(stone, 0, -117, 13, 11);
        if (Phase == 2) s.Crack(light, 2, 26, -170, 20, -160, 30, -154, 22, -146).Crack(light, 1.6f, 50, -124, 40, -116, 46, -106);
        return s.Finish();
    }

    SKBitmap Eyes()
    {
        var s = Begin();
        // The eyes grow from 9 by 7.5 to 12 by 10.5 and so stay within the sockets of 17 by 13.
        // Beyond that they would spill over the face.
        float wide = 9 + Phase * 1.5f, high = 7.5f + Phase * 1.5f;
        foreach (int x in new[] { -22, 22 })
        {
            s.Layer().Ball(light, x, -130, wide, high).Inside();
            foreach (var (tone, share) in new[] { (3, 0.8f), (4, 0.45f) })
                s.Patch(light, tone, x, -130 - high * share, x + wide * share, -130, x, -130 + high * share, x - wide * share, -130);
        }
        return s.Finish();
    }

    /// <summary>Closed eyes, in place of open ones.</summary>
    SKBitmap Lids()
    {
        var s = Begin();
        foreach (int side in new[] { -1, 1 })
            s.Layer().Ball(stone, side * 23, -132, 17, 13).Stroke(-3, side * 23 - 14, -129, side * 23, -123, side * 23 + 14, -129)
                .Stroke(-3, side * 23 - 13, -128, side * 23, -122, side * 23 + 13, -128);
        return s.Finish();
    }

    /// <summary>Sad and drowsy, then angry, then desperate.</summary>
    SKBitmap Brow()
    {
        var s = Begin();
        foreach (int side in new[] { -1, 1 })
        {
            // A positive turn lowers the right end. With 13 the right brow's outer end sinks and
            // it looks sad; with -15 the inner end sinks and it looks angry. Rise is the same turn
            // as a height, about 5 pixels for 13 degrees, so that the turf follows the stone.
            float tilt = side * (Phase == 0 ? 13 : -15), rise = 22 * MathF.Sin(tilt * MathF.PI / 180), y = Phase == 0 ? -146 : -149;
            s.Layer().Boulder(stone, side * 27, y, 29, 10, tilt);
            if (Phase < 2) s.LightAsOne(side * 27, y - 4, 32, 16, 0.4f)
                .Turf(turf, Phase == 0 ? 9 : 6.5f, side * 27 - 23, y - 4 - rise, side * 27 + 23, y - 4 + rise);
        }
        return s.Finish();
    }

    SKBitmap Jaw()
    {
        var s = Begin();
        s.Layer().Boulder(stone, 0, -95, 40, 12);
        // The two teeth are painted after the jaw and stand out above its edge, so they move with
        // it, in front of the head's stone if the jaw is.
        foreach (int side in new[] { -1, 1 }) s.Layer().Shape(Linen, side * 25 - 5, -99, side * 25 - 4, -109, side * 25 + 3, -110, side * 25 + 5, -99);
        if (Phase == 0) s.LightAsOne(0, -88, 44, 16, 0.4f).Turf(turf, 7, -32, -90, -14, -86, 14, -86, 32, -90);
        return s.Finish();
    }

    public void AddTo(SheetMaker sheet)
    {
        // Joints are given from the foot point, like everything painted here; this adds the foot
        // to get the place on the canvas. The name gets the phase, as in head1.
        void Add(string name, SKBitmap painted, float x, float y) => sheet.Add(name + Phase, painted, footX + x, footY + y);
        Add("back", Back(), 0, -50);
        // The tree has its own picture size, so it can't go through Add, which would count its
        // joint from the foot.
        sheet.Add("tree" + Phase, Tree());
        if (Phase == 0) sheet.Add("bench", Village.Bench());
        Add("footL", Foot(-1), -46, 0);
        Add("footR", Foot(1), 46, 0);
        Add("chest", Chest(), 0, -30);
        // The sleeping chest and the bench have no phase in their names, so they are added in
        // phase 0 alone; otherwise the same name would come up again. The joint is that of the
        // open chest, so one can replace the other in place.
        if (Phase == 0) sheet.Add("chestAsleep", Chest(false), footX, footY - 30);
        Add("shoulderL", Shoulder(-1), -98, -128);
        Add("shoulderR", Shoulder(1), 98, -128);
        Add("head", Head(), 0, -110);
        // Eyes and lids share a joint, so that closing them moves nothing.
        Add("eyes", Eyes(), 0, -130);
        Add("lids", Lids(), 0, -130);
        Add("brow", Brow(), 0, -148);
        Add("jaw", Jaw(), 0, -98);
    }
}
