using static Materials;

/// <summary>
/// What grows and stands in each region. Grass and trees are lists: grass0, grass1 ..., tree0, tree1 ...; those that sway in the wind
/// carry "_SW" in their name.
/// </summary>
public static class RegionScenery
{
    const string Sways = "_SW";
    static readonly Ramp Frost = Ramp.Of("#b4d8f4", 0.9), Char = Ramp.Of("#4c3c48", 0.8), Bleached = Ramp.Of("#b09078", 0.8),
        Pink = Ramp.Of("#f09cb8", 0.9), Amber = Ramp.Of("#d89c40"), Glowing = Ramp.Of("#58c8e8"), Violet = Ramp.Of("#a070e0"),
        Rust = Ramp.Of("#b05c3c");

    public static void Fill(SheetMaker sheet, Region region)
    {
        var blade = region.Blade;
        Ramp leaf = region.Leaf, stone = region.Stone;
        switch (region.Name)
        {
            case "grassland":
                Grass(sheet, Sways, Plants.Tuft(blade), Plants.Tuft(blade), Plants.Tuft(blade, "#fff6d8"), Plants.Tuft(blade, "#ffb4c4", "#e07a98"),
                    Plants.Reeds(blade, Amber));
                Grass(sheet, "", Plants.Bush(leaf, Crimson), Plants.Mushrooms(Crimson, "#fff0d8"));
                Trees(sheet, Sways, Plants.Tree(leaf, Wood), Plants.Tree(leaf, Wood, 1));
                sheet.Add("fence", Ruins.Fence()).Add("sign", Ruins.Sign())
                    .Add("door", Homestead.Door()).Add("mast", Homestead.Mast(), 41, 207).Add("arch", Homestead.Arch(), 70, 93)
                    .Add("tollGate", Homestead.TollGate(), 30, 95);
                break;
            case "snow":
                Grass(sheet, Sways, Plants.Tuft(Ramp.Of("#8cb0c0", 0.7).Soft()), Plants.Reeds(Ramp.Of("#a0a8b0", 0.7).Soft(), Snow));
                Grass(sheet, "", Winter.Cover(Plants.Bush(leaf, Crimson), 4), Plants.Shards(Frost, 0), Plants.Shards(Frost, 1));
                Trees(sheet, Sways, Plants.Fir(leaf, Snow), Plants.Fir(leaf, Snow, 1));
                Trees(sheet, "", Winter.Cover(Plants.DeadTree(Bleached, 0), 2));
                sheet.Add("snowman", Snowman()).Add("log", Winter.Cover(Ruins.Log())).Add("stump", Winter.Cover(Ruins.Stump()))
                    .Add("fence", Winter.Cover(Ruins.Fence(), 2));
                break;
            case "cave":
                Grass(sheet, "", Plants.Mushrooms(Ramp.Of("#b08868"), "#f0e0c0"), Plants.Mushrooms(Glowing, "#e0ffff"), Plants.Shards(stone, 0));
                Grass(sheet, Sways, Plants.Fern(leaf), Plants.Tuft(blade));
                Trees(sheet, "", Plants.Mushroom(Ramp.Of("#a87860"), 46, "#f0dcb8"), Plants.Pillar(stone, stone, 0), Plants.Mushroom(Glowing, 34, "#e0ffff"));
                break;
            case "volcano":
                Grass(sheet, Sways, Plants.Tuft(Ramp.Of("#a05440", 0.8)), Plants.Reeds(Char, Effects.Flame));
                Grass(sheet, "", Plants.Shards(Obsidian, 0), Plants.Shards(Obsidian, 1));
                Litter(sheet, Ruins.Skull(), Ruins.Bone());
                Trees(sheet, "", Plants.DeadTree(Char, 0, Effects.Flame), Plants.DeadTree(Char, 1, Effects.Flame), Plants.Pillar(Obsidian, stone, 0));
                break;
            case "wasteland":
                Grass(sheet, Sways, Plants.Tuft(blade), Plants.Reeds(blade, Amber), Plants.Tuft(Ramp.Of("#b89858", 0.8).Soft()));
                Grass(sheet, "", Plants.Bush(Ramp.Of("#a8985c"), null));
                Litter(sheet, Ruins.Skull(), Ruins.Bone());
                Trees(sheet, "", Plants.Cactus(Ramp.Of("#6c9c58"), 0), Plants.Cactus(Ramp.Of("#6c9c58"), 1), Plants.DeadTree(Bleached, 0));
                break;
            case "mystic forest":
                Grass(sheet, Sways, Plants.Tuft(blade), Plants.Tuft(blade, "#a8f0ff", "#60b0e0"), Plants.Tuft(blade, "#e0a8ff", "#a070d0"), Plants.Fern(Glowing));
                Grass(sheet, "", Plants.Mushrooms(Violet, "#f0d8ff"), Plants.Mushrooms(Glowing, "#e0ffff"));
                Trees(sheet, Sways, Plants.Tree(leaf, Ramp.Of("#6c5478")), Plants.Tree(Ramp.Of("#8c70d0"), Ramp.Of("#6c5478"), 1, "#e4c8ff"));
                Trees(sheet, "", Plants.Mushroom(Violet, 46, "#f0d8ff"));
                break;
            case "fort":
                Grass(sheet, Sways, Plants.Tuft(blade), Plants.Tuft(blade, "#fff6d8"));
                Grass(sheet, "", Plants.Bush(leaf, null));
                Trees(sheet, "", Ruins.Column(stone, false), Ruins.Column(stone, true));
                Trees(sheet, Sways, Ruins.Banner(Crimson, false), Plants.Fir(leaf, null, 1));
                Crowns(sheet, "", Ruins.Spears(Crimson), Ruins.Balls(stone), Village.Barrel());
                Crowns(sheet, Sways, Ruins.Banner(Crimson, false), Plants.Bush(leaf, null));
                break;
            case "battlefield":
                Grass(sheet, Sways, Plants.Tuft(blade), Plants.Reeds(blade, Rust), Plants.Tuft(Ramp.Of("#a08450", 0.8).Soft()),
                    Plants.Tuft(blade, "#d85848", "#903438"));
                Litter(sheet, Ruins.Skull(), Ruins.Bone(), Ruins.Shard(), Ruins.Shard());
                Trees(sheet, "", Plants.DeadTree(Ramp.Of("#6c5448"), 0), Plants.DeadTree(Ramp.Of("#6c5448"), 1));
                Trees(sheet, Sways, Ruins.Banner(Crimson, true), Ruins.Banner(Blue, true));
                Crowns(sheet, "", Ruins.Spears(Blue), Ruins.Balls(stone), Ruins.Spears(Crimson));
                Crowns(sheet, Sways, Ruins.Banner(Crimson, true), Ruins.Banner(Blue, true));
                break;
            case "gem mine":
                Grass(sheet, "", Plants.Shards(Gems.Of(1), 0), Plants.Shards(Gems.Of(3), 1), Plants.Shards(Gems.Of(4), 0), Plants.Mushrooms(Glowing, "#e0ffff"));
                Litter(sheet, Ruins.Chip(Gems.Of(1)), Ruins.Chip(Gems.Of(3)), Ruins.Chip(Gems.Of(4)));
                Trees(sheet, "", Plants.Pillar(Gems.Of(1), stone, 0), Plants.Pillar(Gems.Of(3), stone, 1), Plants.Pillar(Gems.Of(4), stone, 0));
                break;
            case "ruin":
                Grass(sheet, Sways, Plants.Fern(leaf), Plants.Tuft(blade), Plants.Tuft(blade, "#fff6d8"));
                Grass(sheet, "", Plants.Bush(leaf, null));
                Trees(sheet, "", Ruins.Column(stone, true, leaf), Ruins.Column(stone, false, leaf));
                Trees(sheet, Sways, Plants.Tree(leaf, Wood, 1));
                Crowns(sheet, "", Ruins.Column(stone, true, leaf), Ruins.Balls(stone), Plants.Bush(leaf, null));
                Crowns(sheet, Sways, Plants.Fern(leaf), Plants.Tree(leaf, Wood, 1));
                break;
            case "resting place":
                Grass(sheet, Sways, Plants.Tuft(blade), Plants.Tuft(blade, "#ffffff", "#d0d8f0"), Plants.Tuft(blade, "#ffd860", "#e0a040"),
                    Plants.Tuft(blade, "#ff9cb4", "#d8688c"), Plants.Tuft(blade, "#b8a0f8", "#8870d0"));
                Grass(sheet, "", Plants.Bush(leaf, Pink));
                Trees(sheet, Sways, Plants.Tree(leaf, Wood), Plants.Tree(Pink, Wood, 1, "#fff0f4"));
                Homes(sheet);
                Home.AddTo(sheet);
                break;
            default: throw region.Missing();
        }

        bool winter = region.Name == "snow";
        SKBitmap Weather(SKBitmap thing) => winter ? Winter.Cover(thing) : thing;
        sheet.Add("box", Weather(Scenery.Crate())).Add("lamp", Weather(Lamps.Of(region)));
        for (int i = 0; i < 2; i++) sheet.Add($"breakable{i}", Weather(Scenery.Rubble(stone, i)));
        if (winter) sheet.Add("ore", Scenery.Ore(Gems.Of(1), stone));
    }

    /// <summary>What only the resting place has: the village around the sanctuary.</summary>
    static void Homes(SheetMaker sheet) => sheet
        .Add("houseRed", Village.House(Ramp.Of("#c8543c"), true)).Add("houseBlue", Village.House(Ramp.Of("#4c78b8"), true))
        .Add("houseGreen", Village.House(Ramp.Of("#5c9058"), true))
        .Add("stallFood", Village.Stall(Crimson, Village.Fruit))
        .Add("stallArms", Village.Stall(Blue, Village.Arms))
        .Add("stallRings", Village.JewelCase(Ramp.Of("#74509c"), Ramp.Of("#a84868", 0.7)))
        .Add("well", Village.Well()).Add("bench", Village.Bench()).Add("barrel", Village.Barrel()).Add("jar", Village.Jar(Rust))
        .Add("planter", Village.Planter(false)).Add("planterSprouting", Village.Planter(true))
        .Add("beans", Village.Beans()).Add("anvil", Village.Anvil()).Add("tent", Village.Tent(Crimson))
        .Add("altar", Village.Altar(Stone)).Add("column", Ruins.Column(Stone, false)).Add("fence", Ruins.Fence()).Add("sign", Ruins.Sign());

    static SKBitmap Snowman()
    {
        var s = new Sketch(36, 50).Ball(Snow, 18, 36, 13, 11.5f).Layer(true).Ball(Snow, 18, 19, 9, 8.5f)
            .Stamp(Char, 14, 16, "#...#\n#...#").Stamp(Amber, 18, 19, "343\n.2.").Stamp(Char, 14, 23, "#...#\n.###.")
            .Stamp(Char, 17, 33, "##\n##\n..\n..\n##\n##");
        s.Layer().Strand(Crimson, 2, 1.6f, 9, 26, 18, 28, 27, 26).Strand(Crimson, 2, 1.4f, 24, 27, 27, 31, 26, 36);
        s.Layer().Strand(Wood, 1, 0.5f, 6, 33, 2, 26).Strand(Wood, 1, 0.5f, 30, 33, 34, 25);
        return s.Layer().Shape(Char, 12, 3, 24, 3, 25, 11, 11, 11).Layer().Limb(Char, 9, 11.5f, 1.4f, 27, 11.5f, 1.4f)
            .Stamp(Crimson, 12, 8, "222222222222\n111111111111").Finish();
    }

    static void Grass(SheetMaker sheet, string sways, params SKBitmap[] kinds) => Number(sheet, "grass", sways, kinds);
    static void Trees(SheetMaker sheet, string sways, params SKBitmap[] kinds) => Number(sheet, "tree", sways, kinds);

    /// <summary>What stands on masonry.</summary>
    static void Crowns(SheetMaker sheet, string sways, params SKBitmap[] kinds) => Number(sheet, "crown", sways, kinds);

    /// <summary>Small things that the floor is baked with.</summary>
    static void Litter(SheetMaker sheet, params SKBitmap[] kinds) => Number(sheet, "decoration", "", kinds);

    static void Number(SheetMaker sheet, string name, string sways, SKBitmap[] kinds)
    {
        foreach (var kind in kinds) sheet.Add(name + sheet.Count(name) + sways, kind);
    }
}
