using static Materials;

/// <summary>The smallest pictures: what particle systems throw about. White ones take any tint.</summary>
public static class Particles
{
    public static void Fill(SheetMaker sheet)
    {
        Dot("dot1", "4"); Dot("dot2", "44\n44"); Dot("dot3", ".4.\n444\n.4."); Dot("dot4", ".44.\n4444\n4443\n.33.");
        Dot("twinkle0", ".4.\n444\n.4."); Dot("twinkle1", "..4..\n..4..\n44444\n..4..\n..4.."); Dot("twinkle2",
            "...4...\n...4...\n..343..\n4444444\n..343..\n...4...\n...4...");
        Dot("flake0", "4.4\n.4.\n4.4"); Dot("flake1", "..4..\n4.4.4\n.444.\n4.4.4\n..4.."); Dot("plus", ".4.\n444\n.4."); Dot("streak",
            "4\n4\n4\n3\n3\n2"); Dot("bubble", ".33.\n3..3\n3.43\n.33.");
        Dot("bird0", "4.....4\n34...43\n.34.43.\n...4..."); Dot("bird1", "44...44\n.34443.\n...3..."); Dot("bird2", "..343..\n.34443.\n44...44");
        void Dot(string name, string map)
        {
            string[] rows = map.Split('\n');
            sheet.Add(name, new Sketch(rows.Max(r => r.Length), rows.Length).Stamp(Effects.White, 0, 0, map).Finish(false), rows.Max(r => r.Length) / 2f,
                rows.Length / 2f);
        }

        Piece("leaf0", Jade, ".44\n443\n33."); Piece("leaf1", Jade, "44..\n.443\n..32"); Piece("leaf2", Jade, ".4.\n443\n.32"); Piece("petal",
            Ramp.Of("#f8a8c0"), ".44\n443\n43.");
        Piece("splinter0", Wood, "44..\n.333\n..22"); Piece("splinter1", Wood, "4433\n3322"); Piece("splinter2", Wood, ".4\n43\n32\n2."); Piece("pebble0",
            Stone, ".44.\n4433\n3322\n.22."); Piece("pebble1", Stone, "443\n332");
        Piece("feather", Linen, "...44\n.4443\n4433.\n2...."); Piece("ember", Effects.Flame, "34\n23"); Piece("coin", Gold,
            ".44.\n4433\n4332\n.22."); Piece("note", Effects.White, "..44\n..4.\n.44.\n44..");
        void Piece(string name, Ramp ramp, string map)
        {
            string[] rows = map.Split('\n');
            int wide = rows.Max(r => r.Length) + 2, high = rows.Length + 2;
            sheet.Add(name, new Sketch(wide, high).Stamp(ramp, 1, 1, map).Finish(), wide / 2f, high / 2f);
        }

        sheet.Add("smoke", new Sketch(18, 18).Flat(0.3f).Tuft(Effects.White, 9, 9, 7.5f, 7.5f, 5, 0.1f).Finish(false), 9, 9)
            .Add("glow", Lights.Disc(32, "#ffffff", 1), 16, 16);
        sheet.Add("footprint", new Sketch(8, 6).Patch(Dark, 0, 1, 3, 3, 1, 7, 2, 6, 5, 2, 5).Finish(false), 4, 3)
            .Add("hoofprint", new Sketch(10, 8).Stamp(Dark, 1, 1, ".00.00.\n000.000\n000.000\n.00.00.").Finish(false), 5, 4);
    }

    static readonly Ramp Dark = Ramp.Of("#3c3458");
}
