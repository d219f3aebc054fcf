/// <summary>
/// Holds the balance numbers that ParameterMaster computes for levels, prices, damage and rates at
/// chosen inputs, so that a changed curve shows up as a failed comparison. The tests share no state
/// and need no order: each calls the functions directly and compares the result with a written
/// number or with the same function at another input. A last argument to Assert.Equal after two
/// fractional numbers is the count of decimals that must agree.
/// </summary>
public class BalanceTests
{
    [Theory]
    [InlineData(1, 120, 10, 10, 1, 65, 140)]
    [InlineData(2, 251, 10, 10.77, 1, 72, 154)]
    [InlineData(10, 9578, 21, 18.54, 3, 154, 330)]
    [InlineData(50, 946023, 108, 71.68, 175, 7003, 14940)]
    public void Levels_are_worth_what_players_are_used_to(int level, ulong threshold, int exp, double power, int dropGems, int gearPrice, int summonPrice)
    {
        Assert.Equal(threshold, ParameterMaster.getLevelExp(level));
        Assert.Equal(exp, ParameterMaster.getKillExp(1, level));
        Assert.Equal(power, ParameterMaster.getPowerCurve(level), 2);
        Assert.Equal(dropGems, ParameterMaster.getDropGems(level));
        Assert.Equal(gearPrice, ParameterMaster.getGearPrice(level, ItemRarity.Common));
        Assert.Equal(summonPrice, ParameterMaster.getSummonPrice(level));
    }

    [Fact]
    public void Curves_end_softly()
    {
        // Each side of these three lines comes from the same function, so they hold that the curve
        // is flat between the two levels, not how high it is there.
        Assert.Equal(ParameterMaster.getLevelExp(50), ParameterMaster.getLevelExp(120));
        Assert.Equal(ParameterMaster.getPowerCurve(199), ParameterMaster.getPowerCurve(240));
        Assert.Equal(ParameterMaster.getGearPrice(199, ItemRarity.Rare), ParameterMaster.getGearPrice(203, ItemRarity.Rare));
        // The product is 7.32648, and the cast cuts it to 7, so the experience is rounded down.
        Assert.Equal((int)(0.343 * 21.36), ParameterMaster.getKillExp(13, 10));
        // However small the curve gets for such a distance of levels, one point is left.
        Assert.Equal(1, ParameterMaster.getKillExp(50, 1));
        Assert.Equal([0.125f, 0.75f], new[] { ParameterMaster.getDropChance(0), ParameterMaster.getDropChance(25) });
    }

    /// <summary>
    /// The strength is a share of the power that fits the enemy's level. Half of it gives 0.3 and
    /// not 0.5, so the scale falls faster than the weapon does. With a fitting weapon, five levels
    /// more on the enemy's side still cost about a seventh.
    /// </summary>
    [Theory]
    [InlineData(1, 10, 10, 1)]
    [InlineData(0.5, 10, 10, 0.3)]
    [InlineData(1, 10, 15, 0.856)]
    public void A_hit_on_an_enemy_feels_weapon_and_level(float strength, int playerLevel, int enemyLevel, double scale) =>
        Assert.Equal(scale, ParameterMaster.getPlayerDamageScale(ParameterMaster.getPowerCurve(enemyLevel) * strength, playerLevel, enemyLevel), 3);

    [Theory]
    [InlineData(19, 41)]
    [InlineData(9, 76.5)]
    public void A_hit_on_the_player_feels_the_armour(float defence, double damage) =>
        Assert.Equal(damage, ParameterMaster.getLevelDamageScale(1, defence, 10, 10), 1);

    [Fact]
    public void Rings_strengthen_the_weapon_they_fit()
    {
        var rod = new ItemData();
        rod.setupWeapon(WeaponKind.FireRod, 0, 1, ItemRarity.Common, 10);
        rod.addEffect(WeaponEffect.Fire);
        var ring = new ItemData { slot = ItemSlot.AccessoryA };
        AccessoryEffect[] effects =
            [AccessoryEffect.All, AccessoryEffect.All, AccessoryEffect.Physics, AccessoryEffect.Magic, AccessoryEffect.Fire, AccessoryEffect.Ice];
        foreach (var effect in effects) ring.addEffect(effect);

        // The ring has five different effects, one of them twice, but the sum has just three
        // additions, 1.075 in all: what doesn't fit a fire rod adds nothing.
        Assert.Equal(1 + 0.02 + 0.025 + 0.03, ParameterMaster.getAttackRate(rod, ring, false), 4);
        // The 3 is added to the weapon's own 10, which makes 13; the rate from the line above is
        // not in it.
        Assert.Equal((10 + 3) * 1.0, ParameterMaster.getWeaponAttack(rod, ring, 1, 3, false), 4);
    }

    [Fact]
    public void Class_skills_read_the_value_after_their_level()
    {
        Assert.Equal(0, ParameterMaster.getClassSkillRate(0, 0, 0));
        Assert.Equal(0.06f, ParameterMaster.getClassSkillRate(0, 1, 0));
        Assert.Equal(ParameterMaster.getClassSkillFrames(2, 4, 1), ParameterMaster.getClassSkillFrames(2, 5, 1));
        Assert.Equal(0, ParameterMaster.getClassSkillRate((int)PlayerClass.Traveller, 5, 0));
    }
}
