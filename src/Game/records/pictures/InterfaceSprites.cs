namespace app;

/// <summary>
/// Windows, controls and small signs, drawn for 640 pixels across. Those that stretch carry their slices. Arrays are in the order of the
/// number or enumeration that chooses from them.
/// </summary>
public static class InterfaceSprites
{
    static readonly SheetId sheet = new("interface");

    public static readonly SpriteId panel = one("panel"), plainPanel = one("panelPlain"), well = one("well"), speech = one("speech"), ribbon = one("ribbon"),
        row = one("row");

    /// <summary>A board with a window's name, the light that falls from it, the ring around whatever is chosen, and the dark behind open windows.</summary>
    public static readonly SpriteId sign = one("sign"), lamplight = one("lamplight"), halo = one("halo"), dusk = one("dusk"), divider = one("divider"),
        more = one("more"), rays = one("rays"), portrait = one("portrait"), store = one("store"), restore = one("restore"),
        home = one("home"), again = one("again"), hueTrack = one("trackHue"), lightTrack = one("trackLight");

    /// <summary>Normal, highlighted, pressed, selected, disabled.</summary>
    public static readonly SpriteId[] plate = states("plate");

    /// <summary>Off and on.</summary>
    public static readonly SpriteId[]
        tab = [one("tab"), one("tabOn")], checkBox = [one("checkBox"), one("checkBoxOn")], toggle = [one("switch"), one("switchOn")],
        textField = [one("textField"), one("textFieldActive")], handle = [one("handle"), one("handlePressed")];

    public static readonly SpriteId track = one("track"), scrollHandle = one("scrollHandle"),
        dropDown = one("dropDown"), stickBase = one("stickBase"), stickKnob = one("stickKnob"), gauge = one("gauge"), cursor = one("cursor");

    /// <summary>Right, down, left, up.</summary>
    public static readonly SpriteId[] arrows = sheet.Sprites("arrow", 4);

    /// <summary>Backgrounds of item cells and badges, by <see cref="ItemRarity"/>.</summary>
    public static readonly SpriteId[] slots = sheet.Sprites("slot", 4), rarities = sheet.Sprites("rarity", 4);
    public static readonly SpriteId emptySlot = one("slotEmpty");

    /// <summary>Larger ones for what the hero can do, by the rarity of what he does it with.</summary>
    public static readonly SpriteId[] actions = sheet.Sprites("action", 4);
    public static readonly SpriteId emptyAction = one("actionEmpty"), lockedAction = one("actionLocked");

    /// <summary>The two looks of the button for dodging.</summary>
    public static readonly SpriteId[] dodgeActions = [emptyAction, actions[^1]];

    /// <summary>The frame of a bar, and fills, which lie two pixels inside.</summary>
    public static readonly SpriteId largeBar = one("barLarge"), redFill = one("fillRed"), blueFill = one("fillBlue"),
        goldFill = one("fillGold"), whiteFill = one("fillWhite");

    /// <summary>What the hero can do at a place, or why not: use, locked, potion, talk, first talk, bag full, not yet, no connection, potions full.</summary>
    public static readonly SpriteId[] interactions = sheet.Sprites("interaction", 9);

    /// <summary>On the buttons of the pad: locked, no weapon A, no weapon B, no skill A, no skill B, the ultimate skill, interaction.</summary>
    public static readonly SpriteId[] padSigns = sheet.Sprites("pad", 7);
    public static readonly SpriteId dodge = one("dodge"), potion = one("potion"), bag = one("bag"), map = one("map"),
        settings = one("settings");

    /// <summary>Over an enemy that attacks: with a weapon, by magic.</summary>
    public static readonly SpriteId[] notices = sheet.Sprites("notice", 2);
    /// <summary>On the ground before the hero.</summary>
    public static readonly SpriteId heading = one("heading");

    /// <summary>Over a figure: it holds a key, it is guarded.</summary>
    public static readonly SpriteId[] miniIcons = sheet.Sprites("mini", 2);

    /// <summary>The floor map: rooms by their open sides, and what lies in them; the first entry of the markers is never drawn.</summary>
    public static readonly SpriteId[] rooms = sheet.Sprites("room", 6), markers = [default, .. sheet.Sprites("place", 11)[1..]];

    /// <summary>The letters over a place that nobody has seen yet.</summary>
    public static readonly SpriteId[] newLetters = sheet.Sprites("new", 3);
    public static readonly SpriteId star = one("star"), gem = one("gem"), orb = one("orb"), hammer = one("hammer"), finger = one("finger");

    /// <summary>Digits 0 to 9, then minus, comma, slash, times, plus and percent. All but the cream ones are white, to be tinted; the bare ones have no rim.</summary>
    public static readonly SpriteId[] smallDigits = sheet.Sprites("small", 16), digits = sheet.Sprites("digit", 16),
        creamDigits = sheet.Sprites("number", 16), bareDigits = sheet.Sprites("bare", 16), largeDigits = sheet.Sprites("large", 16);

    /// <summary>Beside large digits: the usual mark and the special one.</summary>
    public static readonly SpriteId[] numberMarks = sheet.Sprites("mark", 2);

    /// <summary>What lies behind the large digits 0 to 9 where they would be lost: their shape, wider and pale.</summary>
    public static readonly SpriteId[] digitRims = sheet.Sprites("rim", 10);

    /// <summary>Buttons of a gamepad by their place: below, right, left, above; then left and right.</summary>
    public static readonly SpriteId[] faceButtons = sheet.Sprites("face", 4), shoulders = sheet.Sprites("shoulder", 2),
        triggers = sheet.Sprites("trigger", 2), middleButtons = sheet.Sprites("middle", 2);
    /// <summary>The cap of a key; its letter is written on it.</summary>
    public static readonly SpriteId key = one("key"), stick = one("stick");

    static SpriteId one(string name) => sheet.Sprite(name);
    static SpriteId[] states(string name) => [one(name), one(name + "Highlighted"), one(name + "Pressed"), one(name + "Selected"), one(name + "Disabled")];
}
