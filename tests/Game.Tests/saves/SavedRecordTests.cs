/*
 * Checks the byte form of the records: where fields lie, what comes back through toBytes and
 * SaveRecord.fromBytes, and how short, impossible or old bytes are met. Most tests fill a record
 * through its own methods, turn it into bytes, read these back and compare. No save folder takes
 * part; the one file that is read is the companion's asset, which goes through decryptStream
 * first. Bytes of an older game are kept as packed text and have to go on loading, so a layout
 * can't change unnoticed.
 */
using System.IO.Compression;

public class SavedRecordTests
{
    [Fact]
    public void The_game_data_keeps_its_places_in_the_file()
    {
        // Values with different bytes, such as 0x11223344, show a wrong order as well as a wrong
        // place.
        var data = new GameData { userId = Guid.Empty.ToString(), language = 3, selectedNodeId = (PlaceId)0x11223344 };
        data.addOrbs(0x0102);
        data.addPlayTime(2);
        data.addDefeat();
        data.storage.items.Add(new ItemData());
        byte[] bytes = data.toBytes();

        Assert.Equal([0, 1, 0, 0, 0, 1, 0, 0, 0, 100, 0, 0, 0, 0, 0, 0, 0], bytes[..17]);
        Assert.Equal(0x0102, BitConverter.ToUInt16(bytes, 652));
        Assert.Equal(2, BitConverter.ToDouble(bytes, 658));
        Assert.Equal(3, bytes[666]);
        // The length of userId. A Guid as text has 36 characters, which fill 676 to 711, so
        // selectedNodeId follows at 712.
        Assert.Equal(36, bytes[675]);
        Assert.Equal(0x11223344, BitConverter.ToInt32(bytes, 712));
        // IndexOfAnyExcept gives a negative number when all bytes are zero. The first part ends at
        // 716 and the next begins at 1024, so fields added at its end have to fit between.
        Assert.True(bytes.AsSpan(716, 1024 - 716).IndexOfAnyExcept((byte)0) < 0);
        Assert.Equal([0, 0, 0, 0, 0, 1], bytes[1024..1030]);
        // The hero's part starts at 10240, with the length 4 before the default name.
        Assert.Equal("\0\0\u0004Hero"u8, bytes.AsSpan(10240, 7));
        Assert.Equal([0, 1, 0, 0, 0], bytes[30720..30725]);
    }

    [Fact]
    public void The_whole_progress_comes_back()
    {
        var data = new GameData { userId = "me", characterObjectId = "there", currentNodeId = PlaceId.Snow, portalTime = 9, mineSeed = 8, oreShopTime = 7 };
        data.news = ScenarioMessageId.News_Slimes;
        // A new game already has 100, hence the 105 below.
        data.addMoney(5);
        data.purchaseUpgrade(30);
        data.purchaseUpgrade(31);
        data.setFlag(GameFlag.Class_Wizard);
        data.setMessageFlag(186);
        data.setVisited(PlaceId.Volcano);
        data.setCleared(PlaceId.SnowCamp, false);
        // Crop, time and the planter's number, in that order, as the getters below show.
        data.setPlanter((byte)FoodKind.Nectal, 99, 7);
        data.setFoodBuff(FoodKind.HealSeed, 100);
        data.achievements.addDefeat();
        data.achievements.setHighScore(3000);
        data.inventory.addFood(FoodKind.Meat);
        data.inventory.addMaterial(MaterialId.DarkH, 12);
        data.inventory.bag.Add(ParameterMaster.makeGear(30, ItemRarity.Legendary, 1, 0));
        data.inventory.bag.Add(ParameterMaster.makeAccessory(ItemRarity.Rare, 2, 30));
        var hero = data.inventory.hero;
        // A character outside ASCII, so the name survives only if it is encoded and measured
        // properly.
        hero.name = "灯";
        hero.hairHue = 0.25f;
        hero.raiseSkillLevel(0, 2);
        hero.setEquipment(EquipSlot.AccC, ParameterMaster.makeArmor(3, ItemRarity.Rare, ItemSlot.Helm, 0, 0, WeightClass.Heavy));

        var back = SaveRecord.fromBytes<GameData>(data.toBytes());

        // Equal bytes cover each stored field at once, but not a field that toBytes leaves out: it
        // would be missing on both sides. The single values below are there for that.
        Assert.Equal(data.toBytes(), back.toBytes());
        Assert.Equal((105ul, 22, 1, ScenarioMessageId.News_Slimes), (back.money, back.bagCapacity, back.orbs, back.news));
        Assert.True(back.isFlag(GameFlag.Class_Wizard) && back.isMessageFlag(186)
            && back.isVisited(PlaceId.Volcano) && back.isCleared(PlaceId.SnowCamp) && !back.isCleared(PlaceId.Volcano));
        Assert.Equal((99, (byte)FoodKind.Nectal), (back.getPlanterTime(7), back.getPlanterCrop(7)));
        // The kind of the buff is kept, while its timer starts again at 0.
        Assert.Equal((FoodKind.HealSeed, 0), (back.foodBuffKind, back.foodBuffTimer));
        Assert.Equal((1, 3000), (back.achievements.defeatCount, back.achievements.highScore));
        Assert.Equal([FoodKind.Meat], back.inventory.foods);
        Assert.Equal(12, back.inventory.getMaterial(MaterialId.DarkH));
        var again = back.inventory.hero;
        // The second skill was not raised here and still reads 1.
        Assert.Equal(("灯", 0.25f, 1, 1), (again.name, again.hairHue, again.getSkillLevel(0, 2), again.getSkillLevel(7, 7)));
        Assert.Equal(hero.getEquipment(EquipSlot.AccC)!.vitality, again.getEquipment(EquipSlot.AccC)!.vitality);
    }

    // As the first version that could save wrote them, packed.
    const string OldGame =
        "Gyd4wB4JNi70mac24vn/v2/7vPsaB52AA/mVSMvjwEOIoSpL65mxNWmWO7Gjs0f+vUBkT5ZBzm0ZvnBbhnEFiQSMgZvsjGI0Gwxkpwg9/BeAxh2AkTqeAN2qU+z5Cnr7dzGeAaYYAcaA7gRw/d1rAm" +
        "gf4F0Et3xnlQaAGvur3YGjmmwA+A4OLoBI30LFF/szrs9Z8f6oUJo2AimSudVQ9YEgKAcpPFQMA+CedACAYCxwaYwAlpohvIHQebbnKw==";
    const string OldSettings = "G2oA+AeZcCuGzvqSBMFAoBMAP+UC";

    /// <summary>
    /// It holds the last entry of each list. If another kind comes out, a new one was put before it instead of behind it; if all that follows is wrong or
    /// missing, a record has grown in its middle. Either would happen to every player's game, so mend that and not the test.
    /// </summary>
    [Fact]
    public void A_game_of_the_first_version_is_still_the_same()
    {
        var game = SaveRecord.fromBytes<GameData>(unpack(OldGame));
        var hero = game.inventory.hero;
        // Taken from equipment, bag and storage, so that the items of all three places are read.
        ItemData weapon = hero.getEquipment(EquipSlot.WeaponA)!, charm = hero.getEquipment(EquipSlot.AccC)!, boots = game.inventory.bag[0], ring = game.storage.items[0];

        Assert.Equal(("Wick", 20, PlayerClass.Traveller, 2), (hero.name, hero.level, (PlayerClass)hero.classId, hero.getSkillLevel(hero.classId, (int)SkillKind.Ult)));
        Assert.Equal((15, 0.5f, true), (hero.hair, hero.hairBrightness, hero.hasFlags(CharacterFlag.HideHelm)));
        Assert.Equal((ItemSlot.Weapon, WeaponKind.Flail, ItemRarity.Legendary, 1), (weapon.slot, (WeaponKind)weapon.kind, weapon.rarity, weapon.reinforceCount));
        Assert.Equal((ItemSlot.Boots, WeightClass.Light, true), (boots.slot, (WeightClass)boots.kind, boots.isLocked));
        Assert.Equal((ItemSlot.AccessoryB, ItemSlot.AccessoryA, true), (charm.slot, ring.slot, ring.isSealed));
        // Effects of weapons, armour and accessories and passive skills are looked up by different
        // enums, so each list needs an entry of its own.
        Assert.Equal((1, 1, 1, 1), (weapon.getEffectLevel(WeaponEffect.Blessing), boots.getEffectLevel(ArmorEffect.Blessing),
            ring.getEffectLevel(AccessoryEffect.DeBuff), charm.getEffectLevel(PassiveKind.Drop_Skill)));

        Assert.Equal((1000ul, 4, 3600d, 1, 50), (game.money, (int)game.orbs, game.playTime, game.achievements.defeatCount, game.achievements.highScore));
        Assert.Equal((FoodKind.Meat, (byte)FoodKind.Meat, 99), (game.inventory.foods.Single(), game.getPlanterCrop(7), game.getPlanterTime(7)));
        Assert.Equal((12, 1, 1), (game.inventory.getMaterial(MaterialId.DarkH), game.getUpgradeLevel(ShopUpgradeKind.Planter), game.getUpgradeLevel(ShopUpgradeKind.OreShop)));
        Assert.True(game.isCleared(PlaceId.Dolu) && game.isVisited(PlaceId.LastField) && game.isMessageFlag((int)ScenarioMessageId.Fallen)
            && game.isClassUnlocked(PlayerClass.Wizard) && game.news == ScenarioMessageId.None);

        // Settings are a record of their own with their own stored text; they can break while the
        // game still loads.
        var settings = SaveRecord.fromBytes<ConfigData>(unpack(OldSettings));
        Assert.Equal((0.25f, 2, 0.5f, 1), (settings.getValue(ConfigVolume.CameraShake), settings.dodgeButtonMode, settings.damageSize, settings.autoAimType));
    }

    /// <summary>
    /// Undoes Base64 and then Brotli. The result is plain record bytes, ready for fromBytes without
    /// any key.
    /// </summary>
    static byte[] unpack(string text)
    {
        using var packed = new BrotliStream(new MemoryStream(Convert.FromBase64String(text)), CompressionMode.Decompress);
        var plain = new MemoryStream();
        packed.CopyTo(plain);
        return plain.ToArray();
    }

    [Fact]
    public void Truncated_bytes_are_refused_and_impossible_values_corrected()
    {
        byte[] whole = new GameData().toBytes();
        // Tries lengths 0, 97, 194 and so on, so the cuts fall at many different places within
        // fields. ThrowsAny also takes subclasses such as EndOfStreamException.
        for (int length = 0; length < whole.Length; length += 97) Assert.ThrowsAny<IOException>(() => SaveRecord.fromBytes<GameData>(whole[..length]));

        byte[] endless = new StorageData().toBytes();
        endless[4] = 0x7F;
        // InvalidDataException is not an IOException in .NET, so whoever catches bad records has
        // to expect both kinds.
        Assert.Throws<InvalidDataException>(() => SaveRecord.fromBytes<StorageData>(endless));

        // None of these values can be used: they must come out as the Traveller, hue 0 and the
        // first skin, eyes and hair, and the character is still loaded.
        byte[] stranger = new CharacterData { classId = 200, skin = 255, eye = 8, hair = 90, hairHue = float.NaN }.toBytes();
        stranger[^9..].AsSpan().Fill(0);
        var tamed = SaveRecord.fromBytes<CharacterData>(stranger);
        Assert.Equal(((byte)PlayerClass.Traveller, 0f), (tamed.classId, tamed.hairHue));
        Assert.Equal((0, 0, 0), (tamed.skin, tamed.eye, tamed.hair));
    }

    [Fact]
    public void A_suspended_run_remembers_its_floor_and_older_records_still_load()
    {
        var point = new SuspendData { seed = 5, nodeId = PlaceId.Grassland, flags = SuspendMode.Continue };
        point.hp[0] = 70;
        point.setFloor(3);
        point.setPotions(2);
        // Taken before a run seed is set. Reading it has to fall back on seed, so runSeed is 5 at
        // the end and not 0.
        byte[] old = point.toBytes();
        point.setRunSeed(-77);
        byte[] bytes = point.toBytes();

        Assert.Equal((38, 3, 3), (bytes.Length, bytes[29], bytes[31]));
        var back = SaveRecord.fromBytes<SuspendData>(bytes);
        Assert.Equal((70, 5, -77, 3, 2, false), (back.hp[0], back.seed, back.runSeed, back.floor, back.potions, back.hasCompanion));
        Assert.Equal(5, SaveRecord.fromBytes<SuspendData>(old).runSeed);
    }

    [Fact]
    public void The_companion_ships_with_a_key_of_the_build()
    {
        using var file = File.OpenRead(Assets.PathOf("characters/npc00.dat"));
        byte[] plain = SaveRecord.decryptStream(file);
        var relic = SaveRecord.fromBytes<CharacterData>(plain);

        // decryptStream gives twice as many bytes as the file has, so a caller must not size its
        // buffer by the file.
        Assert.Equal(file.Length * 2, plain.Length);
        Assert.Equal("Relic", relic.name);
        relic.levelCompanionGear(30);
        Assert.Equal(ParameterMaster.getItemPower(30), relic.getEquipment(EquipSlot.WeaponA)!.power);

        // Read anew from the same bytes and levelled again, the companion must come out identical.
        // Anything random in levelCompanionGear would break this.
        var afterABreak = SaveRecord.fromBytes<CharacterData>(plain);
        afterABreak.levelCompanionGear(30);
        Assert.Equal(relic.toBytes(), afterABreak.toBytes());
    }

    [Fact]
    public void Settings_come_back_and_tell_of_every_change()
    {
        var config = new ConfigData();
        var told = new List<ConfigFlag>();
        config.onFlagChanged += (_, flag) => told.Add(flag);
        config.setDefault();
        config.setDodgeButtonMode(2);
        config.padPositions[6] = new(1, 2);

        var back = SaveRecord.fromBytes<ConfigData>(config.toBytes());
        Assert.Equal(107, config.toBytes().Length);
        Assert.Equal((config.flags, 2, config.padPositions[6]), (back.flags, back.dodgeButtonMode, back.padPositions[6]));
        Assert.Equal(1, back.getValue(ConfigVolume.CameraShake));
        // The first three come from setDefault, the last from setDodgeButtonMode(2).
        Assert.Equal([ConfigFlag.FPS60, ConfigFlag.ShowArrow, ConfigFlag.DodgeButton, ConfigFlag.DodgeButtonB], told);

        told.Clear();
        // Only DodgeButtonB still differs from the defaults, so it alone is told; flags that keep
        // their value stay silent.
        config.setDefault();
        Assert.Equal([ConfigFlag.DodgeButtonB], told);
    }

    /// <summary>
    /// Closed tags go as a whole, a lone "&lt;" goes by itself, and line breaks, tabs and direction
    /// marks are dropped. If nothing is left, the name is Hero. At most 16 UTF-16 units stay, so 20
    /// letters lose their last four. In the last case 15 letters are followed by a lantern that
    /// takes two units: it would end at 17, and since half of it would be an invalid character, the
    /// name stops at 15.
    /// </summary>
    [Theory]
    [InlineData("  Mira ", "Mira")]
    [InlineData("<size=90>Mi\nra</size>", "Mira")]
    [InlineData("a<b", "ab")]
    [InlineData("<color=red>\t\u202E", "Hero")]
    [InlineData("", "Hero")]
    [InlineData("abcdefghijklmnopqrst", "abcdefghijklmnop")]
    [InlineData("abcdefghijklmno🏮x", "abcdefghijklmno")]
    public void A_heros_name_fits_into_every_text(string typed, string name) => Assert.Equal(name, new CharacterData { name = typed }.name);
}
