/// <summary>Levels, gauges and what runs out and comes back.</summary>
public sealed class GrowthTests : IDisposable
{
    readonly HeroScene scene = new();
    Player hero => scene.hero;

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// The rows stand on both sides of the first threshold: 119 leaves him at level 1 with his 10
    /// life, while 120 gives level 2 and fills him to 24 * 2 + 50 = 98. The last gain ends at level
    /// 50.
    /// </summary>
    [Theory]
    [InlineData(119, 1)]
    [InlineData(120, 2)]
    [InlineData(251, 3)]
    [InlineData(9_000_000, 50)]
    public void Experience_brings_levels_and_their_life(int gain, int level)
    {
        hero.setHP(10);
        hero.addExp(gain);
        Assert.Equal((level, level > 1 ? 24 * level + 50 : 10), (hero.level, hero.hp));
        Assert.Equal(24 * level + 50, hero.maxHP);
        scene.steps(2);
    }

    [Fact]
    public void Experience_raises_the_level_of_the_dead_but_not_their_life()
    {
        hero.setHP(0);
        hero.addExp(300);
        Assert.Equal((3, 0), (hero.level, hero.hp));
    }

    [Fact]
    public void He_can_throw_away_what_he_does_not_wear_and_change_his_face()
    {
        var sword = hero.weaponA = scene.make(WeaponKind.Sword);
        var bag = GameData.current.inventory.bag;
        // The sword is both worn and in the bag, the axe only in the bag, so just the axe may go.
        bag.AddRange([sword, scene.make(WeaponKind.Axe)]);
        hero.discardAll();
        Assert.Equal([sword], bag);

        (hero.characterData.eye, hero.characterData.hair) = ((byte)(HeroSprites.eyes.Length - 1), 3);
        // The eyes stand at their last index and must wrap to 0; the hair simply goes from 3 to 4.
        hero.changeEye();
        hero.changeHair();
        Assert.Equal((0, 4), (hero.characterData.eye, hero.characterData.hair));
    }

    [Fact]
    public void A_weapons_attacks_come_back_one_by_one_after_a_rest()
    {
        hero.weaponA = scene.make(WeaponKind.FireRod);
        var charges = new WeaponCooldown();
        charges.bind(hero.weaponA, new Rod(hero));
        for (int i = 0; i < 6; i++) charges.consume();
        Assert.True(charges.isEmpty());

        var back = new List<int>();
        int refills = 0;
        charges.onRefilled = () => refills++;
        for (int i = 1; i <= 300; i++)
        {
            int before = charges.count;
            charges.update(1);
            if (charges.count > before) back.Add(i);
        }
        // The first charge returns at update 121 and the others 25 apart, up to 121 + 5 * 25 =
        // 246. The callback comes once for the whole refill, not once for each charge.
        Assert.Equal([121, 146, 171, 196, 221, 246], back);
        Assert.Equal(1, refills);
    }

    /// <summary>
    /// Supplies the six charges that the loop above uses up; the test reads neither of its state
    /// ids.
    /// </summary>
    sealed class Rod : WeaponBehaviour
    {
        public Rod(Player owner) : base(owner) => cooldownCount = 6;
        public override PlayerStateId attackStateId() => default;
        public override PlayerStateId skillStateId() => default;
    }
}
