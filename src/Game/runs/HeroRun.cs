namespace app.debug;

/// <summary>Makes the hero what a run needs: a new one has to buy and find all this first.</summary>
public static class HeroRun
{
    const float BuffFrames = 600;

    public static void register()
    {
        RunState.offer("state", () => hero is { } him ? (PlayerStateId)him.getCurrentStateID() : null);
        RunState.offer("safe", () => hero?.isSafe);
        RunState.offer("special", () => hero?.data.special);
        RunState.offer("potions", () => hero?.potion);
        RunState.offer("companion", () => companion is { } him ? (PlayerStateId)him.getCurrentStateID() : null);
        RunState.offer("companionHp", () => companion?.hp);
        RunState.offer("apart", () => companion is { } him ? VectorMath.distance2D(him.position, hero!.position) : null);
        RunCommands.add("hero", command);
    }

    static Player? companion => GameManager.Instance?.players[1] is { } him && him.Exists() ? him : null;

    static Player? hero => GameManager.Instance?.primaryPlayer;

    static void addShards(int ofEach)
    {
        for (MaterialId id = 0; id < MaterialId.End; id++) GameData.current.inventory.addMaterial(id, ofEach);
    }

    static RunCommands.Flow command(RunLine line) => line.word(1) switch
    {
        "level" => act(line, line.whole(2), (him, level) => him.setLevel(level)),
        "exp" => act(line, line.whole(2), (him, amount) => him.addExp(amount)),
        "gems" => act(line, line.whole(2), static (_, count) => GameData.current.addMoney((uint)count)),
        "orbs" => act(line, line.whole(2), static (_, count) => GameData.current.addOrbs((ushort)count)),
        "shards" => act(line, line.whole(2), static (_, count) => addShards(count)),
        "skills" => act(line, line.whole(2), (_, count) => buySkillSlots(count)),
        "class" => act(line, (name<PlayerClass>(line, 2), line.whole(3, 1)), (him, wanted) => setClass(him, wanted.Item1, wanted.Item2)),
        "gear" => equip(line),
        "potions" => act(line, line.whole(2), (him, count) => him.data.setPotions(count)),
        "eyes" => act(line, 0, static (him, _) => him.changeEye()),
        "hair" => act(line, 0, static (him, _) => him.changeHair()),
        "bare" => act(line, 0, static (him, _) => him.discardAll()),
        "buff" => act(line, (name<PlayerBuffKind>(line, 2), line.whole(3)), static (him, buff) => him.addBuf(buff.Item1, BuffFrames, buff.Item2 * 0.01f)),
        "gauges" => act(line, 0, (him, _) => him.recoverySkill()),
        "life" => act(line, line.whole(2), (him, life) => { him.initializeMaxHP(Math.Max(life, him.maxHP)); him.setHP(life); }),
        _ => throw line.fault($"the hero knows no '{line.word(1)}'"),
    };

    static RunCommands.Flow act<T>(RunLine line, T value, Action<Player, T> what) => _ =>
    {
        what(hero ?? throw line.fault("there is no hero here"), value);
        return RunCommands.waitSteps(0);
    };

    static T name<T>(RunLine line, int index) where T : struct, Enum =>
        Enum.TryParse(line.word(index), out T value) ? value : throw line.fault($"'{line.word(index)}' is none of {string.Join(", ", Enum.GetNames<T>())}");

    static void buySkillSlots(int count)
    {
        for (int slot = 0; slot < ShopUpgrade.table.Length && GameData.current.getUpgradeLevel(ShopUpgradeKind.Skill) < count; slot++)
            if (ShopUpgrade.table[slot]?.kind == ShopUpgradeKind.Skill) GameData.current.purchaseUpgrade(slot);
    }

    static void setClass(Player him, PlayerClass wanted, int level)
    {
        him.characterData.classId = (byte)wanted;
        foreach (var skill in Enum.GetValues<SkillKind>())
            while (him.getCurrentSkillLevel(skill) < level && him.characterData.raiseSkillLevel((int)wanted, (int)skill)) { }
        him.onEquipmentChanged();
    }

    /// <summary>Gear as it is found at his level.</summary>
    static RunCommands.Flow equip(RunLine line)
    {
        var slot = name<EquipSlot>(line, 2);
        var rarity = line.count > 3 ? name<ItemRarity>(line, 4) : ItemRarity.Common;
        Func<int, ItemData> make = slot switch
        {
            <= EquipSlot.SkillWeaponB when name<WeaponKind>(line, 3) is var kind => level => ParameterMaster.makeWeapon(level, rarity, kind),
            <= EquipSlot.Boots when name<WeightClass>(line, 3) is var weight => level =>
                ParameterMaster.makeArmor(level, rarity, ItemSlot.Armor + (slot - EquipSlot.Armor), 0, 0, weight),
            _ => throw line.fault("only weapons and armour can be given"),
        };
        return act(line, make, (him, item) =>
        {
            him.characterData.setEquipment(slot, item(him.level));
            him.onEquipmentChanged();
            him.applySprites();
        });
    }
}
