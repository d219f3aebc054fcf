/*
 * Draws the furniture and a quarter of the floor of a ruined ballroom, and enters each picture by
 * name in a SheetMaker. AddTo is the one way in; it calls a private method for each picture, and
 * these don't depend on each other's order. The furniture is drawn with a Sketch from back to
 * front, so later calls cover earlier ones and moving a line changes what is hidden. Floor instead
 * works out a colour for each pixel from its distance and angle. The methods share only fixed
 * colours, and Floor reads the table of scratches.
 */
using static Materials;

/// <summary>A hall in the mine where people danced until the light fell. The table is still laid, and part of the ceiling lies on the floor.</summary>
public static class BallroomThings
{
    static readonly Ramp velvet = Ramp.Of("#a83c64"), plaster = Ramp.Of("#e4d8d0", 0.8), lacquer = Ramp.Of("#4c3450"), mirror = Ramp.Of("#8cb4dc");

    public static void AddTo(SheetMaker sheet) => sheet.Add("table", Table(), 100, 78).Add("chair", Chair(false)).Add("chairFallen", Chair(true))
        .Add("rose", Rose(), 74, 62)
        .Add("piano", Piano()).Add("mirror", Mirror()).Add("floor", Floor(), 0.5f, 0.5f);

    /// <summary>Where something heavy was dragged round, in quarters of a turn.</summary>
    static readonly (float Radius, float From, float To)[] scratches = [(304, 0.08f, 0.36f), (322, 0.3f, 0.74f), (341, 0.62f, 0.94f)];

    /// <summary>A quarter of the dance floor, its lower right one as seen from the middle. It is scratched, and some of it has gone.</summary>
    static SKBitmap Floor()
    {
        const int size = 440;
        SKColor light = SKColor.Parse("#9c94b8"), dark = SKColor.Parse("#7c78a4"), gold = SKColor.Parse("#c0a078"), wine = SKColor.Parse("#8c6490"),
            joint = SKColor.Parse("#68648f");
        return Glow.Paint(size, size, (px, py) =>
        {
            // Paint counts from the middle of the picture, so adding half the size moves the
            // hall's middle to the upper left corner. Turn then runs from 0, to the right, to 1,
            // straight down.
            float x = px + size / 2f, y = py + size / 2f, r = MathF.Sqrt(x * x + y * y), turn = MathF.Atan2(y, x) / (MathF.PI / 2);
            // The limit sinks from 1.25 in the middle to about 0.96 at the edge, so holes grow
            // more frequent outwards.
            if (r > 432 || Noise.At(x / 26, y / 26) + Noise.At(x / 9 + 50, y / 9) * 0.5f > 1.25f - r / 1500) return default;
            // The gold rings are settled first and divide the floor into the four bands that are
            // told apart below.
            if (r > 424 || r is > 158 and < 163 || r is > 250 and < 255 || r is > 386 and < 391) return gold;
            // Eight teeth to a quarter, with half being 0 in the middle of a tooth and 1 at its
            // sides. In the outer border this makes wine triangles that point inwards and stand on
            // the last gold ring.
            float share = turn * 8 % 1, half = MathF.Abs(share - 0.5f) * 2;
            SKColor tile;
            if (r < 158)
            {
                // a flower that opens to the four sides
                float ray = turn * 2 % 1, off = MathF.Abs(ray - MathF.Round(ray)) * 2, reach = 150 * (1 - off * 0.78f);
                // Petals reach 150 at turn 0, 0.5 and 1, and shrink to 33 halfway between. Each is
                // gold on one side of its axis and wine on the other.
                tile = r > reach ? dark : Ramp.Mix(ray < 0.5f ? gold : wine, dark, 0.3);
                if (r < 26) tile = r > 21 ? wine : light;
            }
            else if (r < 250) tile = ((int)(turn * 8) + (r > 206 ? 1 : 0)) % 2 == 0 ? light : dark;
            else if (r > 391) tile = (r - 391) / 33 < half ? dark : wine;
            else
            {
                // The band from 255 to 386 is 131 wide, which holds eight rows, 0 to 7, of 16.4
                // each.
                int row = (int)((r - 255) / 16.4f);
                // Whole division gives 6, 7 or 8 boards to a quarter, more in the outer rows, so
                // that boards don't grow much longer with the radius. The 0.37 staggers the joints
                // from row to row.
                float board = (turn * (6 + row / 3) + row * 0.37f) % 1;
                tile = (int)(turn * (6 + row / 3) + row * 0.37f) % 2 == 0 ? light : Ramp.Mix(light, dark, 0.35);
                if ((r - 255) % 16.4f < 1.2f || board < 0.008f) tile = joint;
                // Scratches are arcs 1.8 wide that waver by 3 to either side. They show only in
                // this band, so a radius in the table has to lie between 255 and 386, and they
                // come last to run across the joints.
                if (scratches.Any(s => MathF.Abs(r - s.Radius - 3 * MathF.Sin(turn * 5 + s.Radius)) < 0.9f && turn > s.From && turn < s.To)) tile = joint;
            }
            return tile;
        });
    }

    /// <summary>Laid for many; somebody pulled at the cloth on the way out.</summary>
    static SKBitmap Table()
    {
        var s = new Sketch(204, 86).Flat(0.3f);
        // The legs start at 50, under the cloth that is drawn next and hangs lower than that.
        foreach (int x in new[] { 20, 98, 176 }) s.Layer().Facet(Wood, 1, x, 50, x + 7, 50, x + 6, 80, x + 1, 80);
        s.Layer().Facet(Linen, 3, 16, 18, 188, 18, 200, 42, 4, 42).Layer()
            .Shape(Linen, 4, 42, 200, 42, 199, 62, 180, 58, 160, 63, 138, 58, 112, 63, 90, 58, 64, 63, 40, 59, 24, 72, 6, 66);
        foreach (int x in new[] { 28, 60, 96, 130, 164 }) s.Stroke(-1, x, 44, x - 3, 60);
        // The runner goes down to 70, past the hem at about 60, and relies on Inside to end with
        // the cloth.
        s.Inside().Facet(Crimson, 2, 80, 42, 124, 42, 126, 70, 80, 70).Facet(Crimson, 3, 80, 42, 124, 42, 124, 44, 80, 44);
        foreach (var (x, y) in new[] { (34f, 30f), (70f, 34f), (134f, 34f), (168f, 30f) }) s.Layer().Ball(Steel, x, y, 11, 4.5f).Inside().Lighten(-1)
            .Ball(Steel, x, y, 7, 2.6f).Lighten(0);
        s.Layer().Shape(Jade, 48, 10, 54, 10, 54, 18, 57, 24, 57, 34, 45, 34, 45, 24, 48, 18).Stroke(2, 47, 24, 47, 32);
        // The fruit comes before its bowl, whose edge at 26 then covers the lower part of it.
        s.Layer().Ball(Crimson, 98, 23, 5, 5).Layer().Ball(Ramp.Of("#e8b04c"), 108, 24, 5, 4.6f).Layer().Ball(Jade, 103, 18, 4.6f, 4.6f).Layer()
            .Shape(Gold, 88, 26, 116, 26, 110, 33, 94, 33)
            .Layer().Facet(Gold, 2, 99, 33, 105, 33, 108, 37, 96, 37);
        s.Layer().Strand(Gold, 1.6f, 1.6f, 152, 34, 152, 18).Layer().Facet(Linen, 3, 150, 10, 154, 10, 154, 18, 150, 18);
        return s.Layer().Shape(Steel, 178, 36, 190, 32, 192, 37, 181, 41).Finish(); // a goblet on its side
    }

    static SKBitmap Chair(bool fallen)
    {
        var s = new Sketch(56, 56).Flat(0.2f);
        // The turn has to precede the drawing, as it holds for what follows. So one set of
        // coordinates serves both chairs.
        if (fallen) s.Turn(-90, 28, 32);
        foreach (int x in new[] { 16, 36 }) s.Layer().Facet(Gold, 1, x, 34, x + 4, 34, x + 4, 52, x, 52);
        s.Layer().Blob(Gold, 14, 30, 14, 10, 28, 3, 42, 10, 42, 30).Inside().Blob(velvet, 18, 28, 18, 12, 28, 7, 38, 12, 38, 28);
        s.Layer().Shape(velvet, 13, 28, 43, 28, 45, 37, 11, 37).Layer().Facet(Gold, 3, 11, 37, 45, 37, 45, 40, 11, 40);
        return s.Finish();
    }

    /// <summary>The piece of ceiling that it is looking for, hook and all. It lies on the floor behind everybody's back.</summary>
    static SKBitmap Rose()
    {
        var s = new Sketch(150, 84).Flat(0.25f);
        foreach (var (x, y, r) in new[] { (12f, 66f, 8f), (136f, 60f, 9f), (118f, 74f, 6f), (34f, 76f, 5f) })
            s.Layer().Blob(plaster, x - r, y, x, y - r * 0.8f, x + r, y - 1, x + r * 0.4f, y + r * 0.6f);
        // A dark underside and the same disc again 6 higher make the thickness of the plaster.
        s.Layer().Ball(plaster, 74, 48, 62, 27).Lighten(-2).Facet(plaster, 1, 12, 48, 136, 48, 132, 60, 100, 76, 48, 76, 16, 60).Lighten(0).Layer(true)
            .Ball(plaster, 74, 42, 62, 26);
        for (int i = 0; i < 12; i++)
        {
            // Twelve bosses on an ellipse of 46 by 19, about as flat as the disc itself, so that
            // they seem to lie on it.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            s.Layer(true).Ball(plaster, 74 + cos * 46, 42 + sin * 19, 11, 6);
        }
        s.Layer().Ball(Gold, 74, 41, 30, 12).Layer(true).Ball(plaster, 74, 40, 24, 9);
        for (int i = 0; i < 8; i++)
        {
            // The 0.2 radians keep the eight gold beads from lining up with the bosses outside.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.2f);
            s.Layer(true).Ball(Gold, 74 + cos * 16, 40 + sin * 6, 4, 2.6f);
        }
        return s.Layer().Strand(Steel, 2.6f, 2, 74, 40, 74, 24, 66, 18, 66, 8, 76, 4, 84, 12)
            .Crack(Ramp.Of("#6c5878"), 1.4f, 110, 26, 104, 36, 112, 42, 106, 54, 112, 62).Finish();
    }

    static SKBitmap Piano()
    {
        var s = new Sketch(124, 108).Flat(0.25f);
        foreach (int x in new[] { 18, 96 }) s.Layer().Facet(lacquer, 1, x, 74, x + 8, 74, x + 6, 103, x + 2, 103);
        s.Layer().Limb(Gold, 74, 28, 1.4f, 80, 56, 1.4f);
        s.Layer().Shape(lacquer, 22, 52, 30, 14, 62, 4, 100, 16, 112, 50).Stroke(2, 32, 18, 62, 8, 98, 19);
        s.Layer().Shape(lacquer, 10, 54, 114, 50, 116, 76, 10, 80).Facet(Gold, 2, 14, 52, 112, 49, 112, 53, 14, 56).Layer()
            .Facet(Linen, 3, 8, 64, 92, 64, 92, 73, 8, 73);
        // Thirteen dark keys, from 12 to 84, each covering the upper 5 of the 9 that the white
        // strip is high.
        for (int x = 12; x < 90; x += 6) s.Facet(lacquer, 0, x, 64, x + 2, 64, x + 2, 69, x, 69);
        s.Layer().Facet(lacquer, 2, 6, 73, 94, 73, 94, 80, 6, 80).Facet(lacquer, 3, 6, 73, 94, 73, 94, 74, 6, 74);
        return s.Layer().Shape(Linen, 36, 46, 54, 44, 57, 60, 38, 62).Stroke(-1, 40, 50, 52, 49).Stroke(-1, 40, 54, 53, 53).Finish();
    }

    /// <summary>Cracked, and half covered.</summary>
    static SKBitmap Mirror()
    {
        var s = new Sketch(76, 126).Flat(0.2f);
        s.Layer().Facet(Gold, 1, 12, 112, 64, 112, 70, 122, 6, 122);
        s.Layer().Blob(Gold, 8, 114, 8, 40, 18, 12, 38, 3, 58, 12, 68, 40, 68, 114, 38, 117).Inside()
            .Blob(mirror, 14, 110, 14, 42, 22, 18, 38, 10, 54, 18, 62, 42, 62, 110, 38, 112);
        // Two slanting gleams, then three cracks that all meet at 44, 56. Moving that point means
        // changing it in each of them.
        s.Facet(mirror, 4, 16, 60, 48, 16, 56, 20, 16, 78).Facet(mirror, 4, 16, 88, 58, 30, 60, 34, 16, 94).Stroke(-3, 52, 40, 44, 56, 54, 70)
            .Stroke(-3, 44, 56, 30, 52).Stroke(-3, 44, 56, 36, 74);
        s.Layer().Ball(Crimson, 38, 6, 5, 4.6f);
        // The cloth comes last, over the left part of frame and glass.
        return s.Layer().Shape(plaster, 4, 30, 26, 8, 36, 22, 30, 60, 34, 100, 22, 122, 4, 119).Stroke(-1, 14, 28, 14, 116).Stroke(-1, 24, 20, 24, 112)
            .Stroke(1, 10, 32, 10, 116).Finish();
    }
}
