using static Materials;

/// <summary>The sheets of what stands, lies about or can be picked up in any region.</summary>
public static class ThingSheets
{
    const int Frames = 12;

    public static readonly AssetPart[] All =
    [
        AssetPart.Sheet("things", "things effects", sheet =>
        {
            for (int rarity = 0; rarity < 4; rarity++) sheet.Add($"chest{rarity}", Chests.Chest(rarity, false))
                .Add($"chestOpen{rarity}", Chests.Chest(rarity, true));
            sheet.Add("gift", Chests.Gift(false)).Add("giftOpen", Chests.Gift(true));
            sheet.FlipBook("portal", 4, true, Loop(time => Places.Portal(Effects.Frost, Stone, time)));
            sheet.FlipBook("summon", 4, true, Loop(time => Places.Portal(Gems.Of(3), Ramp.Of("#8078a8"), time)));
            sheet.FlipBook("fountain", 5, true, Loop(Places.Fountain));
            sheet.FlipBook("bonfire", 5, true, Loop(Places.Bonfire));
            sheet.Add("ring", Places.Ring(Stone)).Add("lamp", Scenery.Lamp(Stone)).Add("box", Scenery.Crate())
                .Add("altar", Village.Altar(Stone)).Add("powder", Hazards.Barrel()).Add("dummy", Homestead.Dummy());
            for (int facing = 0; facing < 4; facing++) sheet.Add($"launcher{facing}", Hazards.Launcher(facing)).Add($"vent{facing}", Hazards.Vent(facing))
                .Add($"turret{facing}", Hazards.Turret(facing));
            for (int kind = 0; kind < Signposts.Count; kind++) sheet.Add($"signpost{kind}", Signposts.Of(kind), 7, 42);
            sheet.Add("ward0", Hazards.Ward(0)).Add("ward1", Hazards.Ward(1));
            sheet.Add("shadow", Lights.Disc(128, "#16123c", 0.6f), 64, 64).Add("glow", Lights.Disc(128, "#ffffff", 1), 64, 64);
        }),
        AssetPart.Sheet("items", "things effects", sheet =>
        {
            for (int value = 0; value < 5; value++) sheet.Add($"gem{value}", Loot.Gem(value));
            sheet.Add("orb", Loot.Orb()).Add("heart", Loot.Heart()).Add("spark", Loot.Spark());
            for (int id = 0; id < Ores.Kinds * Ores.Grades; id++) sheet.Add($"material{id}", Ores.Of(id % Ores.Kinds, id / Ores.Kinds));
            for (int kind = 0; kind < 7; kind++) sheet.Add($"food{kind}", Food.Of(kind));
        }),
        AssetPart.Sheet("camps", "things effects", Camp.Fill),
    ];

    static IEnumerable<SKBitmap> Loop(Func<float, SKBitmap> draw) => Enumerable.Range(0, Frames).Select(i => draw(i / (float)Frames));
}
