/// <summary>The sheets of hits, blows, blasts and all other light and dust.</summary>
public static class EffectSheets
{
    public static readonly AssetPart[] All = [AssetPart.Sheet("effects", "effects", Fill), AssetPart.Sheet("shots", "effects", FillShots)];

    static void Fill(SheetMaker sheet)
    {
        // Near white, to be tinted. The first three are the swings that fighters ask for by number; the third is drawn without turning.
        Play("slash0", 7, 2, Swings.Slash, Swings.Size / 2 + 56, Swings.Size / 2);
        Play("slash1", 6, 2, Swings.Punch, 50, 32);
        Play("slash2", 8, 2, Swings.Round, 62, 42);
        Play("slash3", 6, 2, Swings.Thrust, 52, 18);
        Play("slash4", 8, 2, Swings.Chop, Swings.Size / 2 + 56, Swings.Size / 2);

        // By element: where a blade hit, and the larger burst of blows and magic.
        (string Name, Func<float, int, SKBitmap> Draw)[] elements =
            [("Fire", Hits.Fire), ("Ice", Hits.Ice), ("Thunder", Hits.Thunder), ("Light", Hits.Light), ("Dark", Hits.Dark)];
        Play("hit", 6, 2, t => Hits.Edge(t, 72), 36, 36);
        Play("blow", 7, 2, t => Hits.Blunt(t, 80), 40, 40);
        foreach (var (name, draw) in elements)
        {
            Play("hit" + name, 7, 2, t => draw(t, 56), 28, 28);
            Play("blow" + name, 8, 2, t => draw(t, 92), 46, 46);
        }
        Play("spark", 6, 2, t => Hits.Burst(t, Effects.Air, 52), 26, 26);
        Play("hurt", 6, 2, t => Hits.Burst(t, Effects.Flame, 64), 32, 32);

        Play("explosion", 12, 3, Blasts.Explosion, 60, 60);
        Play("step", 5, 3, t => Blasts.Step(t, Effects.Dust), 18, 15);
        Play("land", 7, 3, t => Blasts.Wreath(t, Effects.Dust), 66, 44);
        Play("crack", 10, 4, Quakes.Crack, 82, 54);
        Play("rubble", 8, 3, Quakes.Rubble, 66, 78);
        Play("die", 10, 3, Auras.Die, 40, 60);
        Play("appear", 14, 4, Auras.Appear, 40, 74);
        Play("warp", 12, 3, t => Auras.Warp(t, Effects.Frost), 32, 97);
        Play("levelUp", 16, 4, Auras.LevelUp, 40, 105);
        Play("guard", 7, 2, Skills.Guard, 32, 40);
        Play("just", 9, 2, Skills.Just, 56, 48);
        Play("counter", 9, 2, Skills.Counter, 64, 56);
        Play("gleam", 4, 2, Skills.Gleam, 20, 20);
        Play("ultimateFighter", 16, 3, Ultimates.Blaze, Ultimates.X, Ultimates.Y);
        Play("ultimateWarrior", 16, 3, Ultimates.Sword, Ultimates.X, Ultimates.Y);
        Play("ultimateWizard", 16, 3, Ultimates.Pillars, Ultimates.X, Ultimates.Y);
        Play("ultimateTraveller", 16, 3, Ultimates.Clock, Ultimates.X, Ultimates.Y);
        Loop("auraFighter", Skills.Fury, 38, 68);
        Loop("auraWarrior", Skills.Might, 46, 74);
        Loop("auraWizard", Skills.Insight, 52, 66);
        Loop("auraTraveller", Skills.Clock, 56, 28);
        sheet.Add("levelBanner", Banners.Write("LEVEL UP!"), 26, 6);
        for (int i = 0; i < 3; i++) sheet.Add($"bolt{i}", Effects.Bolt(i + 5, Effects.Thunder), 24, 108);
        for (int i = 0; i < 4; i++) sheet.Add($"warning{i}", Effects.Warning(i % 2, i > 1), 64, 64, [63, 63, 63, 63]); // a lane has round ends

        Loop("flame", t => Effects.Fire(t, Effects.Flame), 16, 37);
        Loop("flameBlue", t => Effects.Fire(t, Effects.Frost), 16, 37);
        Loop("flameDark", t => Effects.Fire(t, Effects.Shade), 16, 37);
        Loop("rift", Auras.Rift, 26, 73);
        Particles.Fill(sheet);
        sheet.Value(Sheet.Lights, "slash hit hurt blow spark explosion appear warp levelUp guard just counter gleam ultimate aura bolt warning "
            + "flame rift dot twinkle plus glow");

        void Play(string clip, int frames, int each, Func<float, SKBitmap> draw, float x, float y) =>
            sheet.FlipBook(clip, frames, each, false, draw, x, y);

        void Loop(string clip, Func<float, SKBitmap> draw, float x, float y) => sheet.FlipBook(clip, 12, 5, true, draw, x, y);
    }

    static void FillShots(SheetMaker sheet)
    {
        sheet.Value(Sheet.Lights, "ball ray wake fireGlobe whirl beam barrier foeFire foeIce foeWind foeDark foeMagma foeGem foeRoar surge");
        Loop("ball", 6, Shots.Ball, 41, 17);
        Loop("ballFire", 6, Shots.FireBall, 41, 17);
        Loop("ballIce", 6, Shots.IceBall, 36, 17);
        Loop("ballThunder", 6, Shots.ThunderBall, 38, 20);
        Loop("ballLight", 6, Shots.LightBall, 22, 22);
        Loop("ballDark", 6, Shots.DarkBall, 32, 20);
        Loop("hole", 8, Shots.Hole, 58, 58);
        Loop("ray", 4, Shots.Ray, 17, 7);
        Loop("wake", 4, t => Shots.Wake(t, false), 54, 12);
        Loop("wakeJust", 6, t => Shots.Wake(t, true), 54, 12);
        Loop("fireGlobe", 8, Shots.FireGlobe, 38, 76);
        Loop("darkBlade", 6, Shots.DarkBlade, 80, 30);
        Loop("whirl", 4, t => Swings.Tail(t, 96), 68, 92);
        sheet.Add("chain", SolidShots.Chain(), 0, 3.5f, [0, 0, 0, 0]);
        sheet.Add("pillar", SolidShots.Pillar(), 36, 102);
        for (int i = 0; i < 3; i++) sheet.Add($"crystal{i}", SolidShots.Crystal(i), 14, 35);
        sheet.Add("icicle", SolidShots.Icicle(), 22, 9).Add("axe", SolidShots.Axe(), 22, 22).Add("boomerang", SolidShots.Boomerang(), 18, 18)
            .Add("mace", SolidShots.Mace(30), 15, 15).Add("trapBall", SolidShots.Mace(20), 10, 10)
            .Add("seed", SolidShots.Seed(), 7, 7);
        (string Name, Func<float, SKBitmap> Draw)[] foes =
        [
            ("Fire", FoeShots.Fire), ("Ice", FoeShots.Ice), ("Wind", FoeShots.Wind), ("Dark", FoeShots.Dark),
            ("Spit", t => FoeShots.Spit(t, Ramp.Of("#b4d43c"), false)),
            ("Venom", t => FoeShots.Spit(t, Ramp.Of("#a850c8"), true)), ("Iron", FoeShots.Iron), ("Bomb", FoeShots.Bomb),
            ("Magma", FoeShots.Magma), ("Gem", FoeShots.Gem),
            ("Roar", FoeShots.Roar),
        ];
        foreach (var (name, draw) in foes) Loop("foe" + name, 8, draw, FoeShots.X, FoeShots.Y);
        sheet.FlipBook("surge", 12, 3, false, FoeShots.Surge, FoeShots.SurgeRadius + 2, FoeShots.SurgeRadius + 2);
        Loop("homingBomb", 6, SolidShots.Bomb, 15, 36);
        Loop("cube", 6, SolidShots.Cube, 18, 19);
        Loop("barrier", 10, Shots.Barrier, 44, 44);
        Loop("cyclone", 8, t => Shots.Cyclone(t, Effects.White), 42, 81);
        Loop("poison", 10, Shots.Poison, 58, 60);
        foreach (var (name, high, ramp, end) in new[] { ("beamThunder", 28, Effects.Thunder, 1), ("beamFrost", 16, Effects.Frost, 0) })
            for (int i = 0; i < 6; i++) sheet.Add($"{name}_{i}", Shots.Beam(i / 6f, high, ramp), 0, high / 2f, [end, 0, end, 0]);
        sheet.FlipBook("thornsRock", 3, false, new[] { 0.4f, 0.9f, 1f, 1f, 1f, 0.95f, 0.7f, 0.35f }.Select(high => SolidShots.Thorns(Materials.Stone, high)), 30, 54);
        for (int i = 0; i < 2; i++) sheet.Add($"tips_{i}", SolidShots.Thorns(Materials.Stone, 0.28f + i * 0.1f), 30, 54);
        sheet.Add(new Clip("eruption", 48, false,
            [new("", [.. Enumerable.Range(0, 16).Select(i => new Key(i * 3) { Sprite = i < 8 ? $"tips_{i % 2}" : $"thornsRock_{i - 8}" })])]));

        void Loop(string clip, int frames, Func<float, SKBitmap> draw, float x, float y) => sheet.FlipBook(clip, frames, 4, true, draw, x, y);
    }
}
