namespace Balance;

/// <summary>The hero in one player's hands: what he bears, deals, wears and learns.</summary>
public sealed class Hero(Habits habits, Clock clock, SeededRandom random)
{
    // Blows aimed at him in a second, by those who are near, by those who shoot as well, and by a boss.
    const float MeleeTurns = 0.3f, RangedTurns = 0.15f, BossTurns = 0.4f;
    const float Critical = 1.015f, Approach = 0.7f, Potion = Player.PotionHeals / 100, Weak = 0.35f, Rested = 1.5f;
    const float HelpStrikes = 1.5f, HelpShields = 0.65f, Unknown = 1.5f, Learnt = 0.85f;

    readonly GameData game = GameData.current;
    readonly CharacterData record = GameData.current.inventory.hero;
    readonly Dictionary<EnemyId, int> bossFights = [];
    bool canRise;
    float luck;

    public int Level => record.level;
    public int HP { get; private set; }
    public int MostHP => ParameterMaster.getHPForLevel(Level) + Worn.Sum(item => item.vitality);
    public bool IsWeak => HP < MostHP * Weak;
    public int Potions { get; private set; }

    /// <summary>A hired companion strikes, too, and draws some of the blows.</summary>
    public bool HasHelp { get; set; }

    public ItemData? Ring { get; set; }
    public ItemData Weapon => record.getEquipment(EquipSlot.WeaponA)!;
    public IEnumerable<ItemData> Worn => new[] { EquipSlot.Armor, EquipSlot.Helm, EquipSlot.Boots }.Select(slot => record.getEquipment(slot)!);
    float Defence => Worn.Sum(item => item.defence);

    /// <summary>What a new game puts on him.</summary>
    public void Dress()
    {
        record.setEquipment(EquipSlot.WeaponA, ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword));
        foreach (var slot in new[] { ItemSlot.Armor, ItemSlot.Helm, ItemSlot.Boots })
            record.setEquipment(SlotOf(slot), ParameterMaster.makeArmor(1, ItemRarity.Common, slot, 0, 0, WeightClass.Normal));
    }

    /// <summary>For a new run, on a good day or a bad one.</summary>
    public void Refill() => (HP, Potions, canRise, luck) = (MostHP, game.potionCapacity, true, RandomUtil.range(random, 0.7f, 1.3f));

    public void Heal(float share) => HP = Math.Min(HP + (int)(MostHP * share), MostHP);
    public void AddPotion() => Potions = Math.Min(Potions + 1, game.potionCapacity);

    /// <summary>How many blows of an enemy of this level, each of the strength 1, he takes from full life.</summary>
    public float Endurance(int level) => MostHP / ParameterMaster.getLevelDamageScale(1, Defence, Level, level);

    /// <summary>Puts on what is better than what he wears, and gives back the other piece.</summary>
    public ItemData TryOn(ItemData item)
    {
        if (!IsBetter(item, 1)) return item;
        var old = record.getEquipment(SlotOf(item.slot))!;
        record.setEquipment(SlotOf(item.slot), item);
        return old;
    }

    public bool IsBetter(ItemData item, float rate) =>
        item.isNotAccessory && !item.hasFlag(ItemFlag.Sealed) && Worth(item) > Worth(record.getEquipment(SlotOf(item.slot))!) * rate;

    static float Worth(ItemData item) => item.slot == ItemSlot.Weapon ? item.attack : item.defence;

    static EquipSlot SlotOf(ItemSlot slot) => slot switch
    {
        ItemSlot.Weapon => EquipSlot.WeaponA,
        ItemSlot.Armor => EquipSlot.Armor,
        ItemSlot.Helm => EquipSlot.Helm,
        _ => EquipSlot.Boots,
    };

    /// <summary>Fights until one side is down. A boss hits harder whoever doesn't know its ways yet.</summary>
    public void Fight(List<Foe> foes)
    {
        float seconds = 1, exposure = habits.Clumsiness * luck * (HasHelp ? HelpShields : 1);
        if (foes[0].IsBoss)
        {
            int before = bossFights.GetValueOrDefault(foes[0].Kind);
            exposure *= Unknown * MathF.Pow(Learnt, before);
            bossFights[foes[0].Kind] = before + 1;
        }
        for (int i = 0; i < foes.Count && HP > 0; i++)
        {
            float power = ParameterMaster.getWeaponPower(Weapon, Worn.Sum(item => item.muscle), Worn.Sum(item => item.intelligence));
            float scale = ParameterMaster.getPlayerDamageScale(power, Level, foes[i].Level) * ParameterMaster.getAttackRate(Weapon, Ring, false);
            float blow = power * scale * Enemy.DamageScale * Critical;
            float time = MathF.Ceiling(foes[i].HP / blow) / habits.Strikes / (HasHelp ? HelpStrikes : 1) + Approach;
            seconds += time;
            TakeBlows(foes[i..], time * exposure);
            if (HP > 0) GainExp(foes[i].Rates.Ratio * 0.5f * ParameterMaster.getKillExp(Level, foes[i].Level));
        }
        clock.Pass(seconds);
    }

    void TakeBlows(List<Foe> foes, float exposure)
    {
        bool shoot = foes.Count > 1 && foes.Any(foe => foe.Rates.Flags.HasFlag(CharacterFlags.LongRange));
        for (float blows = exposure * (foes[0].IsBoss ? BossTurns : MeleeTurns + (shoot ? RangedTurns : 0)); blows > 0 && HP > 0; blows--)
        {
            if (!RandomUtil.chance(random, blows)) continue;
            var foe = foes[random.Next(0, foes.Count)];
            HP -= (int)ParameterMaster.getLevelDamageScale(foe.Rates.Blow, Defence, Level, foe.Level);
            if (HP <= 0 && canRise) Rise();
            if (HP <= 0 || !IsWeak || Potions == 0) continue;
            Potions--;
            Heal(Potion);
        }
    }

    /// <summary>Once a run, after a short break.</summary>
    void Rise()
    {
        canRise = false;
        HP = MostHP;
        AddPotion();
        clock.TakeBreak();
    }

    void GainExp(float exp)
    {
        if (Level >= ParameterMaster.LastLevel) return;
        record.exp += (ulong)(Math.Max(exp, 1) * (clock.IsRested ? Rested : 1));
        int before = Level;
        while (record.exp >= ParameterMaster.getLevelExp(Level) && Level < ParameterMaster.LastLevel) record.level++;
        if (Level > before) HP = MostHP;
    }
}
