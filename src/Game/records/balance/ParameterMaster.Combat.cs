namespace app;

partial class ParameterMaster
{
    /// <summary>The run's risk level, the same in every run.</summary>
    public const int risk = 2;

    static readonly float[] enemyPowerRisk = [1, 1, 1, 1.1f, 1.2f], riskFactor = [1, 1, 1, 1.1f, 1.35f];

    public static float getRiskFactor() => riskFactor[risk];
    public static int getEnemyPower(int level) => (int)(enemyPowerRisk[risk] * (getPowerCurve(level) * 8) * 2.5f);
    public static int getAttackForLevel(int level) => (24 * level + 50) / 7;
    public static int getHPForLevel(int level) => 24 * level + 50;

    public static float getAttackUpRate(ItemData weapon, int extra) => getUpRate(weapon, WeaponEffect.AttackUp, WeaponEffect.Blessing, extra);
    public static float getAttackValue(ItemData weapon, int extra) => (getAttackUpRate(weapon, extra) + 1) * weapon.power;
    public static float getDefenceRate(ItemData armor, int extra) => getUpRate(armor, ArmorEffect.Defence, ArmorEffect.Blessing, extra);
    public static float getDefenceValue(ItemData armor, int extra) => (getDefenceRate(armor, extra) + 1) * armor.power;

    public static float getWeaponPower(ItemData weapon, float muscle, float intelligence) =>
        weapon.power + (weapon.isWeaponType(DamageType.Magic) ? intelligence : muscle);

    /// <summary>A weapon's attack in its bearer's hands. Accessories count in <see cref="getAttackRate"/> only.</summary>
    public static float getWeaponAttack(ItemData weapon, ItemData? accessory, float muscle, float intelligence, bool flag) =>
        getWeaponPower(weapon, muscle, intelligence) * (getAttackUpRate(weapon, 0) + 1);

    /// <summary>By what a weapon's blows are multiplied beside this accessory.</summary>
    public static float getAttackRate(ItemData weapon, ItemData? accessory, bool skillWeapon)
    {
        float rate = getAttackUpRate(weapon, 0) + 1;
        if (accessory is null) return rate;

        rate += accessory.getAccessoryEffectRate(AccessoryEffect.All);
        rate += accessory.getAccessoryEffectRate(weapon.isWeaponType(DamageType.Magic) ? AccessoryEffect.Magic : AccessoryEffect.Physics);
        for (int i = 0; i < 5; i++)
            if (weapon.hasEffect(WeaponEffect.Fire + i)) rate += accessory.getAccessoryEffectRate(AccessoryEffect.Fire + i);
        return skillWeapon ? rate + accessory.getAccessoryEffectRate(AccessoryEffect.Weapon_Skill) : rate;
    }

    /// <summary>How much of a player's blow an enemy feels: less with weak weapons and below the enemy's level.</summary>
    public static float getPlayerDamageScale(float attack, int playerLevel, int enemyLevel)
    {
        float strength = attack / getPowerCurve(enemyLevel);
        float byWeapon = strength >= 1 ? 1 : 0.3f + 0.7f * Math.Clamp((strength - 0.5f) * 2, 0, 1);
        float byLevel = playerLevel >= enemyLevel ? 1 : 1 / (MathF.Log(1 + 0.1f * (enemyLevel - playerLevel)) + 1);
        return Math.Min((byWeapon + byLevel) * 0.5f, byWeapon);
    }

    /// <summary>The damage an enemy takes; the third and fourth arguments have no say.</summary>
    public static float getDamageToEnemy(float power, float baseDamage, float spareRate, int spareLevel, float scale) =>
        Math.Max(power * baseDamage * scale, 1);

    /// <summary>The damage of an enemy's blow on a player.</summary>
    public static float getLevelDamageScale(float baseDamage, float defence, int defenderLevel, int attackerLevel)
    {
        float force = getEffectiveLevel(attackerLevel);
        float byArmor = defence >= force ? 1 / (MathF.Log(1 + 0.05f * (defence - force)) + 1) : MathF.Log(force - defence + 1, 4) + 1;
        float byLevel = defenderLevel < attackerLevel
            ? MathF.Log(1 + 0.1f * (attackerLevel - defenderLevel)) + 1
            : 1 / (MathF.Log(1 + 0.05f * (defenderLevel - attackerLevel)) + 1);
        return (byArmor + byLevel) * 0.5f * getAttackForLevel(attackerLevel) * baseDamage;
    }

    static float getUpRate(ItemData item, EffectId up, EffectId blessing, int extra)
    {
        int n = extra + item.getEffectLevel(up) + (item.hasEffect(blessing) ? 1 : 0);
        return n < 1 ? 0 : 0.02f * n;
    }
}
