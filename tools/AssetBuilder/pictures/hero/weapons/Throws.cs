using static Materials;

/// <summary>Bombs and the flail's ball, which fly as they are and have their pivot in the middle.</summary>
public static class Throws
{
    public static void Bomb(Sketch s, int rarity)
    {
        Ramp shell = rarity switch { 0 => Ramp.Of("#b0684c"), 1 => Ramp.Of("#4c5078"), 2 => Ramp.Of("#7c4ca8"), _ => Gold };
        s.Strand(Linen, 0.9f, 0.8f, 1, -7, 3, -11, 7, -11);
        switch (rarity)
        {
            case 0: // a clay pot
                s.Layer().Shape(Leather, -3.5f, -9, 4, -9, 3.4f, -6, -3, -6).Layer(true)
                    .Blob(shell, 0, -7, 6, -4.5f, 7, 1, 4.5f, 6.5f, -4.5f, 6.5f, -7, 1, -6, -4.5f).Stroke(-1, -6, 0, 0, 1.5f, 6, 0);
                break;
            case 1: // an iron ball
                s.Layer().Limb(Steel, -1, -7.5f, 2.2f, 1, -8, 2.2f).Layer(true).Ball(shell, 0, 0, 7.8f, 7.8f).Stamp(shell, -5, -5, "..44\n.44\n44\n4");
                break;
            case 2: // with horns that go off
                for (int i = 0; i < 7; i++)
                {
                    var (sin, cos) = MathF.SinCos(0.45f + i * 0.898f);
                    s.Limb(Steel, 6 * sin, -6 * cos, 2, 9.6f * sin, -9.6f * cos, 1.3f);
                }
                s.Layer().Ball(shell, 0, 0, 7.8f, 7.8f).Stamp(shell, -5, -5, "..44\n.44\n44").Stamp(Rarities[2], -1, 0, ".4.\n444\n.4.");
                break;
            default: // a grinning skull
                s.Layer().Blob(shell, 0, -9.5f, 7, -7, 9, -1, 6, 4, 5, 8, -5, 8, -6, 4, -9, -1, -7, -7).Stroke(1, -3, -8, -7, -3);
                s.Stamp(Crimson, -5, -3, "###..###\n#4#..#4#\n.##..##.").Stamp(shell, -4, 4, "#.#.#.#\n#.#.#.#");
                break;
        }
        s.Stamp(Effects.Flame, 6, -14, ".3.\n343\n.3.");
    }

    public static void Ball(Sketch s, int rarity)
    {
        Ramp metal = rarity == 0 ? Wood : Arms.Metal[rarity], spike = rarity == 0 ? Steel : rarity == 3 ? Crimson : metal;
        int spikes = 6 + rarity * 2;
        float body = 5.4f + rarity * 0.4f, reach = body + (rarity == 0 ? 1.4f : 4 + rarity * 0.8f);
        for (int i = 0; i < spikes; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / spikes);
            float far = rarity > 1 && i % 2 == 1 ? reach * 0.8f : reach;
            if (rarity == 0) s.Limb(spike, body * 0.8f * sin, -body * 0.8f * cos, 1.5f, far * sin, -far * cos, 1.2f);
            else s.Blade(spike, body * 0.7f * sin, -body * 0.7f * cos, far * sin, -far * cos, 2.3f);
        }
        s.Layer(true).Ball(metal, 0, 0, body, body);
        if (rarity == 0) s.Stamp(Steel, -3, -2, "4..4\n....\n.4..");
        if (rarity == 2) s.Stamp(Rarities[2], -2, -2, ".43\n4332\n3322\n.22");
        if (rarity == 3) s.Stamp(Crimson, -3, -1, "#..##..#\n##.##.##\n........\n.######.");
    }

    /// <summary>The whole flail for the bag: in play the chain is drawn link by link.</summary>
    public static void Flail(Sketch s, int rarity)
    {
        s.Limb(rarity > 1 ? Arms.Trim[rarity] : Wood, -12.5f, 12.5f, 1.6f, -6, 4, 1.5f).Layer().Limb(Arms.Trim[rarity], -6.5f, 5, 2, -5.5f, 3.5f, 2);
        foreach (var (x, y) in new[] { (-4.5f, 0f), (-3.5f, -3.5f) }) s.Layer().Ball(Steel, x, y, 1.9f, 1.9f);
        Ball(s.Layer().Move(5.5f, -5.5f).Turn(0, 0, 0, 0.86f, 0.86f), rarity);
    }
}
