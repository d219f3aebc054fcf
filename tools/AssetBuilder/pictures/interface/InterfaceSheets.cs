using static Glyphs;
using static Materials;

/// <summary>The sheets of panels, buttons, icons and digits.</summary>
public static class InterfaceSheets
{
    public static readonly AssetPart[] All =
    [
        AssetPart.Sheet("interface", "interface things effects", sheet => { Windows(sheet); Controls(sheet); Signs(sheet); Numbers(sheet); }),
        AssetPart.Sheet("icons", "interface things effects", FillIcons),
        AssetPart.Sheet("title", "interface things effects", sheet =>
        {
            sheet.AddWhole("town", Town.Paint()).Add("logo", Logo.Draw()).Add("handLamp", Logo.Lantern()).AddWhole("icon", Logo.Icon());
            for (int far = 0; far < 3; far++) sheet.Add($"lantern{far}", Town.SkyLantern(far));
        }),
        AssetPart.Sheet("opening", "interface hero things effects", sheet =>
        {
            for (int page = 0; page < Tale.Pages; page++) sheet.AddWhole($"page{page}", Tale.Paint(page));
        }),
        AssetPart.Sheet("mapground", "interface regions things effects", sheet => sheet.AddWhole("ground", MapGround.Paint()).Value("sea", MapGround.OpenSea),
            "src/Game/records/places"),
        AssetPart.Sheet("worldmap", "interface regions things effects", sheet =>
        {
            foreach (var region in Region.All) sheet.Add(region.Name, Landmarks.Of(region), 28, 43);
            sheet.Add("hill", Landmarks.Hill(), 28, 43);
            sheet.AddWhole("road", Landmarks.Road()).Add("halo", Landmarks.Halo(), 38, 22);
            Lairs.AddTo(sheet);
        }),
    ];

    static void Windows(SheetMaker sheet)
    {
        Sliced("panel", Interface.Panel(), 8);
        Sliced("panelPlain", Interface.Panel(24, 24, false), 6);
        Sliced("well", Interface.Well(), 4);
        Sliced("speech", Interface.Well(200), 4);
        Sliced("row", Interface.Row(), 4);
        sheet.Add("ribbon", Interface.Ribbon(), slice: [16, 10, 16, 10]).Add("sign", Fittings.Sign(), slice: [14, 12, 14, 12])
            .Add("halo", Fittings.Halo(), slice: [14, 14, 14, 14]).Add("lamplight", Fittings.Lamplight()).Add("dusk", Fittings.Dusk())
            .Add("divider", Fittings.Divider())
            .Add("more", Fittings.More()).Add("rays", Fittings.Rays(), 128, 128)
            .Add("portrait", Fittings.Portrait(46), slice: [8, 8, 8, 8]).Add("store", Fittings.Cloud(true)).Add("restore", Fittings.Cloud(false))
            .Add("home", Icons.Full(Fittings.Home)).Add("again", Icons.Full(Fittings.Again)).Add("trackHue", Fittings.HueTrack())
            .Add("trackLight", Fittings.LightTrack());

        void Sliced(string name, SKBitmap picture, int edge) => sheet.Add(name, picture, slice: [edge, edge, edge, edge]);
    }

    static void Controls(SheetMaker sheet)
    {
        string[] states = ["", "Highlighted", "Pressed", "Selected", "Disabled"];
        for (int state = 0; state < 5; state++) sheet.Add("plate" + states[state], Fittings.Plate(state), slice: [5, 5, 5, 6]);
        foreach (bool on in new[] { false, true })
        {
            string name = on ? "On" : "";
            sheet.Add("tab" + name, Fittings.Tab(on), slice: [6, 7, 6, 3]).Add("checkBox" + name, Interface.CheckBox(on))
                .Add("switch" + name, Interface.Switch(on))
                .Add("handle" + (on ? "Pressed" : ""), Interface.Handle(on))
                .Add("textField" + (on ? "Active" : ""), Interface.TextField(on), slice: [4, 4, 4, 4]);
        }
        sheet.Add("track", Interface.Track(), slice: [3, 3, 3, 3])
            .Add("scrollHandle", Interface.ScrollHandle(), slice: [4, 4, 4, 4])
            .Add("dropDown", Interface.DropDown(), slice: [4, 4, 4, 4]).Add("stickBase", Interface.Pad(96, false), 48, 48)
            .Add("stickKnob", Interface.Pad(40, true), 20, 20).Add("gauge", Interface.Gauge(48), 24, 24)
            .Add("cursor", Interface.Cursor(Gold), slice: [10, 10, 10, 10])
            .Add("key", Interface.Key(), slice: [5, 5, 5, 6]);
        for (int i = 0; i < 4; i++) sheet.Add($"arrow{i}", Marks.Arrow(i)).Add($"face{i}", Marks.Face(i))
            .Add($"slot{i}", Interface.Slot(i), slice: [5, 5, 5, 5]).Add($"rarity{i}", Icons.Badge(i));
        for (int i = 0; i < 2; i++) sheet.Add($"shoulder{i}", Marks.Shoulder(i, false)).Add($"trigger{i}", Marks.Shoulder(i, true))
            .Add($"middle{i}", Marks.Middle(i));
        for (int i = 0; i < 4; i++) sheet.Add($"action{i}", Interface.Slot(i, 42));
        sheet.AddWhole("actionLocked", Interface.LockedSlot(42)).Add("actionEmpty", Interface.EmptySlot(42))
            .Add("slotEmpty", Interface.EmptySlot(), slice: [5, 5, 5, 5]).Add("stick", Marks.Stick());

        sheet.Add("barLarge", Interface.BarFrame(), slice: [4, 3, 4, 3]);
        foreach (var (name, ramp) in new[] { ("Red", Crimson), ("Blue", Blue), ("Gold", Gold), ("White", Effects.White) })
            sheet.Add("fill" + name, Interface.BarFill(ramp), 0, 0, [1, 2, 1, 1]);
    }

    static void Signs(SheetMaker sheet)
    {
        sheet.Value(Sheet.Lights, "interaction notice large rim mark digit small new star heading"); // those that stand in the field
        // Most things can be used. A balloon over each of them would hide half a village.
        sheet.Add("interaction0", Icons.Mark(), 10, 22);
        Action<Sketch>[] interactions = [Glyphs.Lock, Flask, Speech, Call, Bag, Hourglass, CloudOff, Flask];
        bool[] barred = [true, false, false, false, true, true, true, true];
        for (int i = 0; i < interactions.Length; i++) sheet.Add($"interaction{i + 1}", Icons.Balloon(interactions[i], barred[i]));

        // Locked, no weapon A and B, no skill A and B, ultimate, interaction.
        sheet.Add("pad0", Icons.Small(Glyphs.Lock, 13)).Add("pad1", Icons.Ghost(Sword)).Add("pad2", Icons.Ghost(Rod)).Add("pad3", Icons.Ghost(Swords))
            .Add("pad4", Icons.Ghost(Burst)).Add("pad5", Icons.Full(Burst)).Add("pad6", Icons.Full(Glyphs.Hand));
        sheet.Add("dodge", Icons.Full(Dash)).Add("potion", Icons.Full(Flask)).Add("bag", Icons.Full(Bag))
            .Add("map", Icons.Full(Map)).Add("settings", Icons.Full(Gear));
        sheet.Add("notice0", Icons.Threat(Sword)).Add("notice1", Icons.Threat(Rod)).Add("mini0", Icons.Small(Key, 20))
            .Add("mini1", Icons.Small(Shield, 20)).Add("hammer", Icons.Full(Hammer), 5, 28).Add("finger", Icons.Full(Glyphs.Hand), 12, 3)
            .Add("star", Icons.Small(Star, 22)).Add("gem", Icons.Small(Glyphs.Gem, 16)).Add("orb", Loot.Orb());
        for (int i = 0; i < 6; i++) sheet.Add($"room{i}", Marks.Room(i), 8, 8);
        for (int i = 1; i < 11; i++) sheet.Add($"place{i}", Marks.Place(i), 4.5f, 4.5f);
        for (int i = 0; i < 3; i++) sheet.Add($"new{i}", Marks.Letter(i));
        sheet.Add("heading", Marks.Heading(), 8, 11);
    }

    static void Numbers(SheetMaker sheet)
    {
        (string, int, Ramp)[] kinds =
            [("small", 0, Digits.White), ("digit", 1, Digits.White), ("number", 1, Digits.Cream), ("bare", 1, Digits.Bare), ("large", 2, Digits.White)];
        foreach (var (name, size, ramp) in kinds)
            for (int i = 0; i < Digits.Count; i++) sheet.Add($"{name}{i}", Digits.Paint(i, size, ramp));
        for (int i = 0; i < 10; i++) sheet.Add($"rim{i}", Digits.Rim(i));
        for (int i = 0; i < 2; i++) sheet.Add($"mark{i}", Digits.Mark(i));
    }

    static void FillIcons(SheetMaker sheet)
    {
        List("weaponEffect", Sword, Ores.Fire, Ores.Ice, Ores.Thunder, Ores.Light, Ores.Dark, Bomb, Claws, Grow, Burst, Heart, Glyphs.Gem, Pierce, Bounce,
            Target, Ores.Feather, Scroll, Spiral, Blessing);
        List("accessoryEffect", Star, Fist, Rod, Eye, Ores.Fire, Ores.Ice, Ores.Thunder, Ores.Light, Ores.Dark, Swords, Bones, Burst, GreatHeart, Curse);
        List("passive", Armor, Wing, Spikes, Flask, Dash, Hourglass, Arrows, Shield, Meat, Heart, Ores.Thunder);
        List("upgrade", Flask, Dash, Bag, Chest, Book, Jar, Hammer, Pickaxe, Sprout);
        List("lock", Glyphs.Lock, Unlock);
        List("exp", Scroll, Crown);

        Action<Sketch>[][] skills = [[Sword, Dash, Burst], [Fist, Shield, Grow], [Rod, Wing, Spiral], [Boot, Arrows, Star]];
        for (int job = 0; job < 4; job++)
        {
            sheet.Add($"class{job}", Icons.Emblem(job));
            for (int kind = 0; kind < 3; kind++) sheet.Add($"skill{job}_{kind}", Icons.Skill(job, skills[job][kind]));
        }
        Action<Sketch>[] stats = [Sword, Shield, Fist, Book, Heart, Star];
        for (int i = 0; i < stats.Length; i++) sheet.Add($"stat{i}", Icons.Small(stats[i], 18));
        Action<Sketch>[] slots = [Sword, Rod, Swords, Burst, Armor, Helm, Boot, Ring, Amulet];
        for (int i = 0; i < slots.Length; i++) sheet.Add($"empty{i}", Icons.Ghost(slots[i]));

        void List(string name, params Action<Sketch>[] signs)
        {
            for (int i = 0; i < signs.Length; i++) sheet.Add($"{name}{i}", Icons.Full(signs[i]));
        }
    }
}
