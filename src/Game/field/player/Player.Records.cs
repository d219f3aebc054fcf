/*
 * Ties him to his stored record and turns what he wears into stats. setCharacterData puts the
 * record in place and calls onEquipmentChanged, which sums the armour through calcParam, sets max
 * HP and binds each hand's cooldown to its weapon. An equip in PlayerBase runs the same
 * recalculation, so these stats are derived from the record.
 */
namespace app;

/// <summary>His records: who he is, what he wears, and his life and gauges in this run.</summary>
public partial class Player
{
    float defence, muscle, intelligence;
    int vitality;

    /// <summary>His life and gauges in this run.</summary>
    public PlayerData data
    {
        get;
        // Both charges are made anew with the new data; the constructor comes through here too, so
        // they exist from the start.
        set => (field, skillChargeA, skillChargeB) = (value, new(value, 0), new(value, 1));
    }

    public Player() => data = new();

    public override int hp => data.hp;
    public override void setHP(int value) => data.hp = value;
    public override int level { get => characterData.level; set => characterData.level = (ushort)value; }

    public void setCharacterData(CharacterData record)
    {
        characterData = record;
        onEquipmentChanged();
        applySprites();
    }

    /// <summary>
    /// Needs the record and a finished OnCreate: behaviourOf indexes an array that is empty until
    /// then, and would throw even for an empty hand.
    /// </summary>
    public override void onEquipmentChanged()
    {
        (defence, vitality, muscle, intelligence) = calcParam(armor, helm, boots, false);
        initializeMaxHP(calcMaxHP() + vitality);
        cooldownA.bind(weaponA, behaviourOf(weaponA));
        cooldownB.bind(weaponB, behaviourOf(weaponB));
    }

    /// <summary>Throws away whatever he doesn't wear.</summary>
    public void discardAll() => GameData.current.inventory.bag.RemoveAll(item => !characterData.isEquipped(item));

    /// <summary>The next eyes or hair of all there are.</summary>
    public void changeEye()
    {
        // Wraps round: with 5 kinds of eyes, 4 becomes (4 + 1) % 5 = 0.
        characterData.eye = (byte)((characterData.eye + 1) % HeroSprites.eyes.Length);
        applySprites();
    }

    public void changeHair()
    {
        characterData.hair = (byte)((characterData.hair + 1) % HeroSprites.hair.Length);
        applySprites();
    }

    /// <summary>What three pieces of armour give together, now or after their next reinforcement.</summary>
    public static (float defence, int vitality, float muscle, float intelligence) calcParam(ItemData? armor, ItemData? helm, ItemData? boots, bool next)
    {
        float defence = 0, muscle = 0, intelligence = 0;
        int vitality = 0;
        foreach (var item in (ReadOnlySpan<ItemData?>)[armor, helm, boots])
        {
            if (item == null) continue;
            // Only defence looks ahead to the next reinforcement.
            defence += next ? item.nextDefence : item.defence;
            vitality += item.vitality;
            muscle += item.muscle;
            intelligence += item.intelligence;
        }
        return (MathUtil.round1(defence), vitality, MathUtil.round1(muscle), MathUtil.round1(intelligence));
    }

    /// <summary>
    /// The cast cuts the fraction: 105 HP at a passive rate of 0.1 give 115.5, so 115. Vitality is
    /// added afterwards, unmultiplied.
    /// </summary>
    int calcMaxHP() => (int)(ParameterMaster.getHPForLevel(level) * (isClass(PlayerClass.Fighter) ? 1 + getClassRate(SkillKind.Passive) : 1));

    public bool isClass(PlayerClass wanted) => characterData.classId == (byte)wanted;
    public int getCurrentSkillLevel(SkillKind kind) => characterData.getSkillLevel(characterData.classId, (int)kind);
    float getClassRate(SkillKind kind) => ParameterMaster.getClassSkillRate(characterData.classId, getCurrentSkillLevel(kind), (int)kind);
    float getClassFrames(SkillKind kind) => ParameterMaster.getClassSkillFrames(characterData.classId, getCurrentSkillLevel(kind), (int)kind);
}
