namespace app.manager;

/// <summary>What the party has left in this run, and the passing progress of the first steps.</summary>
public sealed partial class SystemManager
{
    public const string CompanionFile = "characters/npc00.dat";

    readonly PlayerData[] playerData = [new(), new()];
    GameData? storedGame;

    /// <summary>From the file of whoever answers summoning circles.</summary>
    public static CharacterData readCompanion(Stream data) => SaveRecord.fromBytes<CharacterData>(SaveRecord.decryptStream(data));

    /// <summary>What the run has left a party member: 0 is the hero, 1 the companion.</summary>
    public PlayerData getPlayerData(int index) => playerData[index];

    /// <summary>The run went on after a defeat; that is allowed once.</summary>
    public bool isContinued { get; set; }

    /// <summary>He has set out last for a place that he had won before, and may want to go there again.</summary>
    public bool isCollecting { get; set; }

    /// <summary>The first steps are taken on a passing copy of the progress, which nothing may write down.</summary>
    public bool isTutorial => storedGame != null;

    /// <summary>The first steps follow the opening, and do not come from a wish to take them again.</summary>
    public bool isTutorialLoadFromTitle { get; set; }

    /// <summary>A fresh party before the first floor of a run.</summary>
    public void resetPlayersHP()
    {
        for (int i = 0; i < playerData.Length; i++)
            if (GameData.current.inventory.getLoadout(i) != null) playerData[i].restore(PlayerData.FullHp, GameData.current.potionCapacity);
        (layer, isContinued) = (0, false);
    }

    /// <summary>Puts a passing copy in the place of the progress: the same hero with nothing but a bow, boots and a hat.</summary>
    public void setGameData4Tutorial()
    {
        storedGame ??= GameData.current;
        GameData.current = new GameData { language = storedGame.language, userId = storedGame.userId };
        var hero = GameData.current.inventory.hero;
        hero.read(new BinaryReader(new MemoryStream(storedGame.inventory.hero.toBytes())));
        hero.clearEquipment();
        (hero.exp, hero.level) = (0, 1);
        hero.setEquipment(EquipSlot.WeaponB, ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Bow));
        equipPlain(hero, EquipSlot.Helm, ItemSlot.Helm);
        equipPlain(hero, EquipSlot.Boots, ItemSlot.Boots);
        resetPlayersHP();
    }

    /// <summary>The first steps are done, and the story goes on where it was.</summary>
    void endTutorial()
    {
        if (storedGame == null) return;
        var learner = GameData.current.inventory.hero;
        (GameData.current, storedGame) = (storedGame, null);
        resetPlayersHP();
        if (GameData.current.isFlag(GameFlag.Opening)) return;
        GameData.current.setFlag(GameFlag.Opening);
        for (var slot = EquipSlot.WeaponA; slot < EquipSlot.Max; slot++) // what he has put on he still wears at home
            if (learner.getEquipment(slot) is { } worn) GameData.current.inventory.hero.setEquipment(slot, worn);
        requestSave();
    }
}
