using System.Globalization;

namespace app;

/// <summary>Every text that the game shows, by table and id, in the language of the game being played.</summary>
public static class TextTable
{
    const string Folder = "texts";

    /// <summary>The two texts of foods, effects and upgrades.</summary>
    public const int name = 0, description = 1;

    static readonly string[] languages = ["日本語", "English", "繁體中文", "한국어"], fonts = ["ja", "en", "zh", "ko"];

    static TextList? message, system, words, materials, foods, commonItems, npc, ringSkills, enemyNames, stageNames, smallTalk;

    /// <summary>The player's own; English while this machine can't draw its letters. His choice stays in the game for the day on which it can.</summary>
    public static int language
    {
        get => GameData.current.language is var own && own < languages.Length && !hasLetters((Language)own) ? (int)Language.English : own;
        set => GameData.current.language = (byte)value;
    }

    public static void initialize()
    {
        message = load("Message");
        system = load("System");
        words = load("Words");
        materials = load("Materials");
        foods = load("Foods");
        commonItems = load("CommonItems");
        npc = load("NPC");
        smallTalk = load("SmallTalk");
        ringSkills = load("RingSkills");
        enemyNames = load("EnemyNames");
        stageNames = load("StageNames");
    }

    /// <summary>A language's own name for itself.</summary>
    public static string getLanguageName(int language) => (uint)language < languages.Length ? languages[language] : "Unknown";

    public static Predicate<Language> hasLetters { get; set; } = static language => Fonts.Has(fonts[(int)language]);

    /// <summary>Has letters drawn as this language draws them: the four share many, in shapes of their own.</summary>
    public static void setFonts(int language)
    {
        if ((uint)language >= fonts.Length) language = (int)Language.English;
        Fonts.Language = fonts[language];
        TextList?[] all = [message, system, words, materials, foods, commonItems, npc, smallTalk, ringSkills, enemyNames, stageNames];
        var letters = all.OfType<TextList>().SelectMany(list => list.of(language, fonts.Length)).SelectMany(static text => text).Where(static c => c > ' ');
        Fonts.Usual = (string.Concat(letters.Distinct().Order()), [Inks.Small, Inks.Body, Inks.Title]);
    }

    public static string getMessage(int id) => find(message, id).Replace("[n]", GameData.current.inventory.hero.name);
    public static string getMessage(ScenarioMessageId id) => getMessage(ConvertUtil.toInt(id));

    public static string getSystem(int id) => find(system, id);
    public static string getSystem(SystemText id) => getSystem((int)id);

    public static string getWord(int id) => find(words, id);
    public static string getWord(Word id) => getWord((int)id);

    public static string getEnemyName(int id) => find(enemyNames, id);
    public static string getStageName(int id) => find(stageNames, id);

    public static string getNPCName(int id) => id < 0 ? "No Name" : find(npc, id);

    /// <summary>One remark a page, by somebody's name.</summary>
    public static string[] getSmallTalk(int name) => find(smallTalk, name).Split("\n\n");

    public static string getCommonItem(ShopUpgradeKind id, int k) => find(commonItems, (int)id, k);

    /// <summary>The better classes share the names of the first and have a mark behind it.</summary>
    public static string getMaterialName(MaterialId id)
    {
        string kind = find(materials, (int)id % (int)MaterialId.MaterialNum);
        return id < MaterialId.Class_Middle ? kind : $"{kind}[{getSystem(id < MaterialId.Class_High ? SystemText.Fine : SystemText.Pure)}]";
    }

    public static string getFood(FoodKind id, bool description)
    {
        string text = find(foods, (int)id, description ? 1 : 0);
        if (!description || id is < 0 or >= FoodKind.MaxFood) return text;
        var values = InventoryData.foodTable[(int)id].values;
        for (int k = 0; k < values.Length; k++)
            if (values[k] > 0) text = text.Replace($"[{k}]", values[k].ToString(CultureInfo.InvariantCulture));
        return text;
    }

    public static string getRingSkill(AccessoryEffect id, int k) => find(ringSkills, (int)id, k);
    public static string getPassiveSkill(PassiveKind id, int k) => find(ringSkills, (int)id + 40, k);
    public static string getArmorSkill(ArmorEffect id, int k) => find(ringSkills, (int)id + 60, k);
    public static string getWeaponSkill(WeaponEffect id, int k) => find(ringSkills, (int)id + 70, k);

    /// <summary>For development: the effect's name in code.</summary>
    public static string getEffectEnumName(WeaponEffect id) => id.ToString();

    static string find(TextList? list, int id) => list?.find(id, 1 + language) ?? "List is empty.";
    static string find(TextList? list, int id, int k) => list?.find(id, 1 + 2 * language + k) ?? "List is empty.";

    static TextList? load(string table)
    {
        string path = Assets.PathOf($"{Folder}/{table}.txt");
        try { return new TextList(File.ReadAllText(path)); }
        catch (Exception fault)
        {
            Log.Error("Text", $"The table {path} can't be read.", fault);
            return null;
        }
    }
}
