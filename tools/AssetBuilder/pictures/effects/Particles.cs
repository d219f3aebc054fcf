using static Materials;

/// <summary>The smallest pictures: what particle systems throw about. White ones take any tint.</summary>
public static class Particles
{
    public static void Fill(SheetMaker sheet)
    {
        (string, string)[] white =
        [
            ("dot1", "4"), ("dot2", "44\n44"), ("dot3", ".4.\n444\n.4."), ("dot4", ".44.\n4444\n4443\n.33."),
            ("twinkle0", ".4.\n444\n.4."), ("twinkle1", "..4..\n..4..\n44444\n..4..\n..4.."),
            ("twinkle2", "...4...\n...4...\n..343..\n4444444\n..343..\n...4...\n...4..."),
            ("plus", ".4.\n444\n.4."),
            ("bird0", "4.....4\n34...43\n.34.43.\n...4..."), ("bird1", "44...44\n.34443.\n...3..."), ("bird2", "..343..\n.34443.\n44...44"),
        ];
        foreach (var (name, map) in white) Add(name, Effects.White, map, edge: 0);

        (string, Ramp, string)[] coloured =
        [
            ("leaf0", Jade, ".44\n443\n33."), ("leaf1", Jade, "44..\n.443\n..32"), ("leaf2", Jade, ".4.\n443\n.32"),
            ("splinter0", Wood, "44..\n.333\n..22"), ("splinter1", Wood, "4433\n3322"), ("splinter2", Wood, ".4\n43\n32\n2."),
            ("pebble0", Stone, ".44.\n4433\n3322\n.22."), ("pebble1", Stone, "443\n332"),
            ("feather", Linen, "...44\n.4443\n4433.\n2...."),
        ];
        foreach (var (name, ramp, map) in coloured) Add(name, ramp, map, edge: 1);

        sheet.Add("smoke", new Sketch(18, 18).Flat(0.3f).Tuft(Effects.White, 9, 9, 7.5f, 7.5f, 5, 0.1f).Finish(false), 9, 9)
            .Add("glow", Lights.Disc(32, "#ffffff", 1), 16, 16);
        sheet.Add("footprint", new Sketch(8, 6).Patch(Dark, 0, 1, 3, 3, 1, 7, 2, 6, 5, 2, 5).Finish(false), 4, 3);

        // The edge is room for an outline.
        void Add(string name, Ramp ramp, string map, int edge)
        {
            string[] rows = map.Split('\n');
            int wide = rows.Max(r => r.Length) + 2 * edge, high = rows.Length + 2 * edge;
            sheet.Add(name, new Sketch(wide, high).Stamp(ramp, edge, edge, map).Finish(edge > 0), wide / 2f, high / 2f);
        }
    }

    static readonly Ramp Dark = Ramp.Of("#3c3458");
}
