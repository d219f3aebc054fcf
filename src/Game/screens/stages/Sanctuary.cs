using app.gui;
using static app.Hearths;
using static app.StandingThings;

namespace app;

/// <summary>
/// Where every run ends: smiths to the left, soup to the right, the way out in the middle, under the lamp that knows everybody's name. People come to
/// stay and lights come home as the story goes on.
/// </summary>
public static class Sanctuary
{
    const int MastApart = 4; // cells
    const float Ring = 88; // on which the mosaic has its settings

    static readonly string[] map =
    [
        "###############################################",
        "##########:::T:::::::::T:::::::::T:::##########",
        "######::::::::g:T:::::g:::T::::::::::T:::######",
        "###:::::::Tg:#####################::::::::::###",
        "##:::T::######........,,,........######::T:g:##",
        "#:::::###.....g.......,,,.g....xYx....###:::::#",
        "#:::g##...xWxV.L..xJx.,,,.xBxLg.g..U....##::::#",
        "#:::##.K...,,,,,,,,,,,,,,,,,,,,,,,,......##:::#",
        "#::T#..g..........,,,,,,,,,,,..........X..#:::#",
        "#:::#.g.M.1.M.2.M.3.M,4,M,5.Mg6.M.7.M.....#T::#",
        "#:::#gI...g....xxFx,,,,,,,,,....gL..xAxgT.#:::#",
        "#::g#....xxxO......,,,,,,,,,xSx,,.........#:::#",
        "#:::#.g..g.....,,,,,,G,P,,,c,,,,,g..xxxxx.#:::#",
        "#:T:#..,d,.g..,,,,,,,,,,,R,,.g...,,,,,,,..#:::#",
        "#:::#.T,,,,,,,L,xHxC,,,,,,,,...xDx,,Qxxxx.#:T:#",
        "#:::##.N..,,,,N.....,,,@,,s.N.g..........##:::#",
        "#::::EEEEEEEEEEEEEEEEEEEEEEEEEEEEEEEEEEEEE::::#",
        "#::gT:::::::::::::::::g::g::g:::::::::::g:T:::#",
        "###############################################",
        "###############################################",
    ];

    /// <summary>An evening that only lamps brighten; with each light that comes home it is a little less dim.</summary>
    static readonly ColorDef dim = new(new(0.155f, 0.185f, 0.34f), new(0.02f, 0.03f, 0.06f)), bright = new(new(0.27f, 0.285f, 0.42f), new(0.08f, 0.075f, 0.05f));

    static readonly Vector3 lampGlow = new(0.31f, 0.24f, 0.1f);
    static readonly Vector4 steam = new(1, 1, 1, 0.3f);

    /// <summary>What brings each of the seven lights home, and the colour that it sheds.</summary>
    static readonly (ProgressFlag Home, Vector3 Glow)[] lights =
    [
        (ProgressFlag.Zold_Defeated, new(0.15f, 0.26f, 0.06f)), (ProgressFlag.Snow_Defeated, new(0.06f, 0.2f, 0.29f)),
        (ProgressFlag.VolcanoBoss_Defeated, new(0.31f, 0.14f, 0.03f)), (ProgressFlag.WastelandBoss_Defeated, new(0.28f, 0.23f, 0.05f)),
        (ProgressFlag.MysticforestBoss_Defeated, new(0.22f, 0.11f, 0.31f)), (ProgressFlag.FortBoss_Defeated, new(0.31f, 0.09f, 0.12f)),
        (ProgressFlag.BattlefieldBoss_Defeated, new(0.28f, 0.26f, 0.19f)),
    ];

    /// <summary>Goriath has made his peace with the gate that he left, and keeps another one.</summary>
    static readonly ScenarioData onGuard = new(ProgressFlag.FortBoss_Defeated, new(208, -144, 0), true, true);

    public static SceneObject build() => build(GameData.current.isProgress);

    /// <summary>As it will be when everything and everybody has come home.</summary>
    public static SceneObject buildLate() => build(_ => true);

    static SceneObject build(Func<ProgressFlag, bool> has)
    {
        var things = new Dictionary<char, Template>
        {
            ['P'] = () => wayOut(has),
            ['G'] = () => withResident(greatLamp(), has(ProgressFlag.MysticforestBoss_Defeated), NPCId.Iona, -34, -6),
            ['R'] = Residents.of(NPCId.Riz, true),

            ['F'] = smithy,
            ['J'] = () => withResident(ringStall(), true, NPCId.RingShop, 52, -4, opens: open<GUIRingShop>),
            ['B'] = () => withResident(tall("SkinShop", ScenerySprites.barber, 90), true, NPCId.SkinShop, -62, -8, opens: open<GUIPlayerShop>),
            ['W'] = () => withResident(tall("GeneralStore", ScenerySprites.workbench, 90), true, NPCId.GeneralStore, 10, -18, opens: open<GUIGeneralShop>),
            ['O'] = () => cellar(has(ProgressFlag.Snow_Cleared)),
            ['S'] = () => withResident(kitchen(), has(ProgressFlag.Snow_Defeated), Residents.of(NPCId.Goriath, true, moves: onGuard), -70, 4),
            ['D'] = () => withResident(stand("Table", ScenerySprites.table, 120), has(ProgressFlag.Snow_Cleared), Residents.of(NPCId.Relic, true, strolls: true), -20, 44),
            ['A'] = () => withResident(stand("Maps", ScenerySprites.mapTable, 60), has(ProgressFlag.BattlefieldBoss_Defeated), NPCId.Lita, -44, -4),
            ['Q'] = () => withResident(garden(), has(ProgressFlag.WastelandBoss_Defeated), NPCId.Labos, -46, 26),

            ['H'] = () => usable(tall("BedSanctuary", ScenerySprites.bed, 70), static () => GUIManager.Instance?.dispPortal(null, CommonMenuKind.BedSanctuary)),
            ['C'] = trunk,
            ['I'] = static () => Portals.home("GemMine", PortalType.Mine, ScenerySprites.minePortal, new(0.05f, 0.13f, 0.18f)),
            ['K'] = static () => Portals.home("Tutorial", PortalType.Warp, ScenerySprites.lessonPortal, new(0.18f, 0.13f, 0.04f), SanctuaryManager.onTutorialPortal),
            ['X'] = slimes,

            // Those who stay build; until then there is a tent.
            ['Y'] = () => has(ProgressFlag.Snow_Open) ? house(ScenerySprites.redHouse) : tall("Tent", ScenerySprites.tent, 76),
            ['M'] = () => stand("Mast", ScenerySprites.mast, 26), ['E'] = () => stand("Fence", ScenerySprites.fence, 0),
            ['s'] = () => stand("Sign", ScenerySprites.sign, 28),
            ['N'] = () => stand("Bench", ScenerySprites.bench, 44), ['U'] = () => tall("Well", ScenerySprites.well, 56),
            ['V'] = () => stand("Barrel", ScenerySprites.barrel, 30), ['c'] = () => moving("Cat", ScenerySprites.cat, 26),
            ['d'] = TrainingDummy.build,
        };
        for (int i = 0; i < lights.Length; i++)
        {
            int which = i;
            things.Add((char)('1' + i), () => span(which, has(lights[which].Home)));
        }
        // Where Kobb's stall will be there is still grass to walk on.
        string[] now = has(ProgressFlag.Snow_Cleared) ? map : [.. map.Select(row => row.Replace("xxxO", "...O"))];
        float home = lights.Count(light => has(light.Home)) / (float)lights.Length;
        var scene = PlayScenes.handMade("Sanctuary", GameMode.Sanctuary, BiomeId.RestingPlace, now, things,
            new(Vector3.Lerp(dim.ColorA, bright.ColorA, home), Vector3.Lerp(dim.ColorB, bright.ColorB, home)));
        var mosaic = scene.Find($"Field/Map/WorldMap/{ScenerySprites.mosaic.Name}")!.GetBelow<SpriteRenderer>(true)!;
        scene.Get<GameManager>()!.addStageSprite(new ColorController(mosaic)); // it is ground, and grows dark with the rest of it
        return scene;
    }

    /// <summary>Somebody who belongs there, once he has come.</summary>
    static SceneObject withResident(SceneObject thing, bool isHere, NPCId who, float right, float behind, bool looksLeft = false, Action? opens = null) =>
        withResident(thing, isHere, Residents.of(who, looksLeft, opens: opens), right, behind);

    static SceneObject withResident(SceneObject thing, bool isHere, Template who, float right, float behind)
    {
        if (isHere) beside(thing, who(), right, behind);
        return thing;
    }

    /// <summary>Maren waits for a kite. Once she has told of it, one flies beside her stall. Behind it the sail would be above the picture.</summary>
    static SceneObject ringStall()
    {
        var stall = tall("RingShop", ScenerySprites.ringStall, 80);
        var kite = stand("Kite", CampSprites.kite, 0);
        kite.Add(new ScenarioActivator { Message = ScenarioMessageId.Kite_Maren });
        beside(stall, kite, -62, -40);
        return stall;
    }

    static SceneObject greatLamp()
    {
        var lamp = stand("GreatLamp", ScenerySprites.greatLamp, 60);
        lamp.Add<SortingGroup>();
        lamp.Add(new SpriteTransparency { Across = (30, 86), Behind = (50, 190) });
        var flame = new SceneObject("Flame", lamp) { LocalPosition = new(58, 112, 0) };
        flame.Add(new Lamp { Radius = 150, Color = lampGlow, Flickers = true });
        flame.Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.glow), Color = new(1, 0.62f, 0.24f, 0.4f), Shines = true });
        lamp.Add(new InteractableMessage
        {
            MessageID = ScenarioMessageId.SystemMessage_Alter, Name_ID = NPCName.Lamp, ActivateTarget = open<GUIOrbShop>,
        });
        // The ring of light on the ground, where people stand and talk.
        new SceneObject("Pool", lamp) { LocalPosition = new(58, 0, 0) }.Add(new Lamp { Radius = 260, Color = lampGlow * 0.4f, Flickers = true });
        return lamp;
    }

    static SceneObject wayOut(Func<ProgressFlag, bool> has)
    {
        var portal = withSound(moving("WorldMap", ThingSprites.portal, 60), SE.portal);
        portal.Add(new SpriteTransparency { Behind = Portals.behind });
        portal.Add(new Interactable { Use = SystemManager.current.loadWorldmap });
        beside(portal, lying(ScenerySprites.mosaic), 0, 0);
        for (int i = 0; i < lights.Length; i++)
        {
            float angle = (i - 3) * 0.45f;
            if (has(lights[i].Home)) beside(portal, lying(ScenerySprites.jewels[i], 1), Ring * MathF.Sin(angle), -Ring * MathF.Cos(angle));
        }
        return portal;
    }

    /// <summary>Over it hang the orbs that are still to be won there.</summary>
    static SceneObject slimes()
    {
        const float apart = 22, high = 76;
        var portal = Portals.home("Slime", PortalType.Slime, ScenerySprites.slimePortal, new(0.05f, 0.18f, 0.09f), SanctuaryManager.reqSlime);
        if (!GameData.current.isProgress(ProgressFlag.Grassland_Open)) return portal;
        var marks = SlimeFeverController.marks;
        for (int i = 0; i < marks.Length; i++)
            if (GameData.current.achievements.highScore < marks[i])
                new SceneObject("Reward", portal) { LocalPosition = new((i - 1) * apart, high, 0) }
                    .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.orb), Layer = SortingLayer.Effect });
        return portal;
    }

    static SceneObject smithy()
    {
        var forge = Hearths.forge();
        beside(forge, stand("Anvil", ScenerySprites.anvil, 36), -66, -14);
        return withResident(forge, true, Residents.of(NPCId.WeaponShop, opens: open<GUIItemShop>, works: true), -94, -12);
    }

    static SceneObject kitchen()
    {
        var stove = tall("Stove", ScenerySprites.stove, 110);
        stove.Add(new Lamp { Radius = 110, Color = fireGlow, Flickers = true });
        smoke(stove, -7, 80, steam);
        return withResident(withSound(stove, SE.fire), true, NPCId.FoodShop, 74, -12, true, static () => GUIManager.Instance?.dispFood());
    }

    /// <summary>Kobb has moved in below, where there is less sky, and sells what he digs up.</summary>
    static SceneObject cellar(bool isLivedIn)
    {
        var hatch = stand("Cellar", ScenerySprites.hatch, 0);
        if (!isLivedIn) return hatch;
        hatch.Add(new Lamp { Radius = 60, Color = fireGlow, Flickers = true });
        beside(hatch, usable(tall("OreShop", ScenerySprites.oreStall, 80), open<GUIShop>), -78, 0);
        return withResident(hatch, true, NPCId.Oreshop, -38, -14, opens: SanctuaryManager.reqOres);
    }

    /// <summary>Eight plots on both sides of a lane. Until Hanne has built them beans stand there, in line.</summary>
    static SceneObject garden()
    {
        SceneObject garden = new("Garden"), beans = new("Beans"), beds = new("Planter");
        for (int i = 0; i < 8; i++)
        {
            var (right, behind) = (i % 4 * 46, i < 4 ? 58 : 4);
            beside(beans, stand("Row", ScenerySprites.beans, 36), right, behind);
            beside(beds, plot(i), right, behind);
        }
        beside(garden, beans, 0, 0);
        beside(garden, beds, 0, 0);
        garden.Add(new BuildingSite { Kind = ShopUpgradeKind.Planter, Before = beans, Built = beds });
        return garden;
    }

    static SceneObject plot(int i)
    {
        const float high = 34;
        var plot = stand($"Plot{i}", ScenerySprites.sproutingPlanter, 40);
        plot.Add(new Planter
        {
            Index = i, Sprite = TimeSprites.make(plot, high),
            Renderer = new SceneObject("Crop", plot).Add(new SpriteRenderer { Layer = SortingLayer.Effect }),
        });
        return plot;
    }

    /// <summary>A piece of the Line between two masts: a light, or the end that was cut.</summary>
    public static SceneObject span(int which, bool isHome)
    {
        const float high = 84, sag = 9;
        var span = new SceneObject("Span");
        span.Add<SortingGroup>();
        if (isHome)
        {
            picture("Rope", 0, high, ScenerySprites.rope, 0);
            var lantern = picture("Lantern", 0, high - sag, ScenerySprites.lanterns[which], 1);
            lantern.Add(new Lamp { Radius = 100, Color = lights[which].Glow, Flickers = true });
        }
        else picture("Rope", -MastApart * SceneObjectUtil.CellSize / 2, high, ScenerySprites.ropeEnd, 0);
        return span;

        SceneObject picture(string name, float x, float up, SpriteId sprite, int order)
        {
            var part = new SceneObject(name, span) { LocalPosition = new(x, up, 0) };
            part.Add(new SpriteRenderer { Sprite = Assets.Get(sprite), Order = order });
            return part;
        }
    }
}
