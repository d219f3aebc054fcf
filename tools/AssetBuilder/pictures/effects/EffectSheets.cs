/// <summary>The sheets of hits, blows, blasts and all other light and dust.</summary>
public static class EffectSheets
{
    public static readonly Share[] All = [Share.Sheet("effects", "effects", Fill), Share.Sheet("shots", "effects", FillShots)];

    static void Fill(SheetMaker sheet)
    {
        // White, to be tinted. The first three are the swings that fighters ask for by number; the third is drawn without turning.
        Play("slash0", 7, 2, t => Hits.Slash(t, Effects.White), 92, 56);
        Play("slash1", 6, 2, t => Hits.Punch(t, Effects.White), 36, 32);
        Play("slash2", 8, 2, t => Hits.Round(t, Effects.White), 62, 42);
        Play("slash3", 6, 2, t => Hits.Thrust(t, Effects.White), 52, 18);

        (string Name, Ramp Ramp)[] elements = [("", Effects.White), ("Fire", Effects.Flame), ("Ice", Effects.Frost), ("Thunder", Effects.Thunder),
            ("Light", Effects.Holy), ("Dark", Effects.Shade)];
        foreach (var (name, ramp) in elements) Play("hit" + name, 6, 2, t => Hits.Cut(t, ramp), 36, 24);
        Play("spark", 6, 2, t => Hits.Star(t, Effects.White), 24, 24);

        Play("blow", 7, 2, t => Hits.Blow(t, Effects.White), 40, 40);
        Play("blowFire", 8, 2, Hits.FireBlow, 36, 36);
        Play("blowIce", 8, 2, Hits.IceBlow, 40, 40);
        Play("blowThunder", 7, 2, t => Hits.ThunderBlow(t, (int)(t * 20)), 40, 40);
        Play("blowLight", 8, 2, Hits.LightBlow, 44, 44);
        Play("blowDark", 8, 2, Hits.DarkBlow, 45, 45);

        Play("explosion", 12, 3, Blasts.Explosion, 60, 60);
        Play("dust", 6, 3, t => Blasts.Puff(t, Effects.Dust), 20, 30);
        Play("step", 5, 3, t => Blasts.Step(t, Effects.Dust), 18, 15);
        Play("land", 7, 3, t => Blasts.Wreath(t, Effects.Dust), 48, 32);
        Play("die", 10, 3, Auras.Die, 40, 60);
        Play("appear", 14, 4, Auras.Appear, 40, 74);
        Play("warp", 12, 3, t => Auras.Warp(t, Effects.Frost), 32, 97);
        Play("heal", 12, 4, Auras.Heal, 28, 61);
        Play("levelUp", 16, 4, Auras.LevelUp, 40, 105);
        Play("guard", 6, 2, Auras.Guard, 32, 36);
        for (int i = 0; i < 3; i++) sheet.Add($"bolt{i}", Effects.Bolt(i + 5, Effects.Thunder), 24, 108);
        Play("marker", 12, 5, t => Effects.Marker(t, 96, Ramp.Of("#e83c40")), 48, 48);
        for (int i = 0; i < 2; i++) sheet.Add($"warning{i}", Effects.Warning(i), 64, 64);

        Loop("flame", t => Effects.Fire(t, Effects.Flame), 16, 37);
        Loop("flameBlue", t => Effects.Fire(t, Effects.Frost), 16, 37);
        Loop("flameDark", t => Effects.Fire(t, Effects.Shade), 16, 37);
        Loop("spell", Auras.Spell, 28, 20);
        Loop("charge", Auras.Charge, 36, 36);
        Particles.Fill(sheet);

        void Play(string clip, int frames, int each, Func<float, SKBitmap> draw, float x, float y) =>
            sheet.FlipBook(clip, each, false, Enumerable.Range(0, frames).Select(i => draw(i / (float)frames)), x, y);

        void Loop(string clip, Func<float, SKBitmap> draw, float x, float y) => sheet.FlipBook(clip, 5, true, Enumerable.Range(0, 12)
            .Select(i => draw(i / 12f)), x, y);
    }

    static void FillShots(SheetMaker sheet)
    {
        foreach (var (name, ramp) in new[] { ("", Effects.White), ("Fire", Effects.Flame), ("Ice", Effects.Frost), ("Thunder", Effects.Thunder),
            ("Light", Effects.Holy), ("Dark", Effects.Shade) })
            Loop("ball" + name, 6, t => Shots.Ball(t, ramp), 32, 13);
        sheet.Add("icicle", Shots.Icicle(), 22, 9).Add("axe", Shots.Axe(), 22, 22).Add("boomerang", Shots.Boomerang(), 18, 18)
            .Add("mace", Shots.Mace(30), 15, 15).Add("trapBall", Shots.Mace(20), 10, 10)
            .Add("rock", Shots.Rock(Materials.Stone, 40), 20, 20).Add("stone", Shots.Rock(Materials.Stone, 20), 10, 10)
            .Add("iceRock", Shots.Rock(Ramp.Of("#a0d0f0"), 40), 20, 20).Add("magma", Shots.Rock(Ramp.Of("#e06030"), 30), 15, 15)
            .Add("seed", Shots.Seed(), 7, 7).Add("wave", Shots.Wave(), 17, 36);
        Loop("bomb", 6, t => Shots.Bomb(t, false), 15, 36);
        Loop("homingBomb", 6, t => Shots.Bomb(t, true), 15, 36);
        Loop("cube", 6, Shots.Cube, 18, 19);
        Loop("barrier", 10, Shots.Barrier, 42, 42);
        Loop("cyclone", 8, t => Shots.Cyclone(t, Effects.White), 42, 81);
        Loop("poison", 10, Shots.Poison, 46, 56);
        foreach (var (name, high, ramp) in new[] { ("beamThunder", 28, Effects.Thunder), ("beamFrost", 16, Effects.Frost), ("beamDark", 24, Effects.Shade) })
            for (int i = 0; i < 6; i++) sheet.Add($"{name}_{i}", Shots.Beam(i / 6f, high, ramp), 0, high / 2f, [1, 0, 1, 0]);
        foreach (var (name, ramp) in new[] { ("thornsIce", Effects.Frost), ("thornsRock", Materials.Stone) })
            sheet.FlipBook(name, 3, false, new[] { 0.4f, 0.9f, 1f, 1f, 1f, 0.95f, 0.7f, 0.35f }.Select(high => Shots.Thorns(ramp, high)), 30, 54);

        void Loop(string clip, int frames, Func<float, SKBitmap> draw, float x, float y) => sheet.FlipBook(clip, 4, true, Enumerable.Range(0, frames)
            .Select(i => draw(i / (float)frames)), x, y);
    }
}
