/// <summary>One sheet for each region: what the game bakes its floors from, their colours, and what grows and stands there.</summary>
public static class RegionSheets
{
    public static readonly AssetPart[] All = [.. Region.All.Select(region => AssetPart.Sheet(Name(region), "regions things effects", sheet => Fill(sheet, region)))];

    static string Name(Region region) => "region-" + region.Name.Replace(' ', '-');

    static void Fill(SheetMaker sheet, Region region)
    {
        sheet.AddWhole("field", region.PaintField()).AddWhole("way", region.PaintWay())
            .AddWhole("slip", region.PaintSlip()).AddWhole("poison", region.PaintPoison()).AddWhole("liquid", region.PaintLiquid())
            .AddWhole("front", region.PaintFront()).AddWhole("fringe", region.PaintFringe()).AddWhole("cliff", region.PaintCliff())
            .AddWhole("below", region.PaintBelow())
            .AddWhole("bridge", Scenery.Bridge()).AddWhole("bridgeUp", Scenery.BridgeUp()).AddWhole("spikes", Scenery.Spikes(region.Stone));
        for (int i = 0; i < 10; i++) sheet.Add($"clump{i}", region.PaintClump(i % 5, i >= 5), 13, 11);
        for (int i = 0; i < Region.Crests; i++) sheet.Add($"crest{i}", region.PaintCrest(i), 22, 15);
        for (int i = 0; i < Region.Decorations; i++) sheet.Add($"decoration{i}", region.PaintDecoration(i));
        for (int i = 0; i < Region.Islets; i++) sheet.Add($"islet{i}", region.PaintIslet(i), 16, 14);
        for (int i = 0; i < Region.Ripples; i++)
            sheet.FlipBook($"ripple{i}", 9, true, Enumerable.Range(0, Region.RippleFrames).Select(frame => region.PaintRipple(i, frame)), 16, 16);
        sheet.Add("sight", Sights.Of(region)).Add("clouds", region.PaintClouds(), 100, 30);
        RegionScenery.Fill(sheet, region);
        Colors(sheet, region);
    }

    /// <summary>What the game needs to colour the borders between the paintings, and to light them.</summary>
    static void Colors(SheetMaker sheet, Region region)
    {
        sheet.Value("turf", Tones(region.Field)).Value("soil", Tones(region.Way)).Value("stone", Tones(region.Stone)).Value("shore", Tones(region.Water))
            .Value("soilLine", Ramp.Hex(region.Way.Line)).Value("stoneLine", Ramp.Hex(region.Stone.Line))
            .Value("abyss", region.Abyss).Value("haze", region.Haze).Value("mist", region.Mist)
            .Value("under", Ramp.Hex(Ramp.Mix(region.Way.Line, SKColor.Parse("#14203c"), 0.6))).Value("shadow", "#2c2c6c")
            .Value("ambient", region.Ambient).Value("sun", region.Sun)
            .Value("pit", region.Filled ? "filled" : "deep").Value("roof", region.Cover == Cover.Slabs ? "regular" : "loose");

        static string Tones(Ramp ramp) => string.Join(' ', ramp.Tones.Select(Ramp.Hex));
    }
}
