using static app.EnemyId;

namespace app;

/// <summary>
/// How a kind differs from an ordinary enemy of its level: in hit points, in the harm of its blow, and in its reward, which counts in halves.
/// Rooms deal out rewards from 6 on and fill what is left with the first of the weakest kinds. So the many have 2, and of the strong ones only
/// one fits into a room.
/// </summary>
public readonly record struct EnemyRates(float HP, float Blow, int Ratio, CharacterFlags Flags = CharacterFlags.None)
{
    const CharacterFlags Far = CharacterFlags.LongRange, Air = CharacterFlags.Flyer, Alone = CharacterFlags.Single, Rooted = CharacterFlags.Fixed;

    static readonly Dictionary<EnemyId, EnemyRates> all = new()
    {
        [Slime] = new(0.8f, 0.5f, 2),
        [Goblin] = new(1, 0.7f, 2),
        [Flower] = new(1.2f, 0.7f, 3, Rooted),
        [Goblin_Captain] = new(2.2f, 0.9f, 5, Alone),
        [Goblin_IceShield] = new(1, 0.7f, 2),
        [Goblin_IceWizard] = new(0.8f, 0.6f, 2, Far),
        [Golem_Ice] = new(2.6f, 1.1f, 5, Alone),
        [Goblin_Pickaxe] = new(1.1f, 0.7f, 2),
        [Slime_Poisonous] = new(0.9f, 0.4f, 2),
        [Goblin_Bomber] = new(0.9f, 0.8f, 3),
        [Goblin_Cannon] = new(1.2f, 0.8f, 3, Far),
        [Glutton] = new(3, 1.1f, 6, Alone),
        [Imp] = new(0.8f, 0.6f, 2, Air),
        [Goblin_FireWizard] = new(0.8f, 0.6f, 2, Far),
        [Rock_Lava] = new(1.4f, 0.6f, 3, Far),
        [Elemental_Fire] = new(1.6f, 0.8f, 4, Air),
        [Harpy] = new(0.9f, 0.7f, 2, Air),
        [Goblin_WindWizard] = new(0.8f, 0.6f, 2, Far),
        [Slasher] = new(1.1f, 0.8f, 3),
        [Slime_Green] = new(0.9f, 0.5f, 2, Far),
        [Flower_Poisonous] = new(1.2f, 0.6f, 3, Rooted | Far),
        [Elemental_Light] = new(1.4f, 0.7f, 4, Air),
        [Goblin_Dark] = new(1.1f, 0.7f, 2),
        [Gardian] = new(2.6f, 0.9f, 5, Alone | Far),
        [Knight_Wandering] = new(0.9f, 0.8f, 4),
        [Warrior_Heavy] = new(2.6f, 1.2f, 5, Alone),
        [Goblin_DarkWizard] = new(0.9f, 0.7f, 3, Far),
        [HellWarrior] = new(1.2f, 0.7f, 2),
        [Knight_Dark] = new(2.4f, 1.1f, 6, Alone),
        [Slime_Gem] = new(0.9f, 0.5f, 2),
        [Flower_Gem] = new(1.2f, 0.6f, 3, Rooted | Far),
        [Golem_Gem] = new(2.6f, 1.1f, 5, Alone),
    };

    /// <summary>By their rows among the names of enemies. Each is worth about a level.</summary>
    static readonly Dictionary<int, EnemyRates> bosses = new()
    {
        [1] = new(15, 1.3f, 80), [2] = new(18, 1.4f, 150), [3] = new(20, 1.4f, 220), [4] = new(21, 1.5f, 290), [5] = new(22, 1.5f, 360),
        [6] = new(23, 1.6f, 430), [7] = new(14, 1.6f, 500), [8] = new(14, 1.6f, 560), [9] = new(14, 1.2f, 100), [(int)Glutton] = new(14, 1.3f, 150),
    };

    public static EnemyRates of(EnemyId kind) => all[kind];
    public static EnemyRates ofBoss(int name) => bosses[name];
}
