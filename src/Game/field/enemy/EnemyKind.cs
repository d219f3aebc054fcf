using static app.EnemyId;

namespace app;

/// <summary>
/// One row for every enemy: what makes it, and how it differs from an ordinary one of its level: in hit points, in the harm of its blow, and in its
/// reward, which counts in halves. Rooms deal out rewards from 6 on and fill what is left with the first of the weakest kinds. So the many have 2,
/// and of the strong ones only one fits into a room.
/// </summary>
public sealed record EnemyKind(Template? Make, float HP, float Blow, int Ratio, CharacterFlags Flags = CharacterFlags.None)
{
    const CharacterFlags Far = CharacterFlags.LongRange, Air = CharacterFlags.Flyer, Alone = CharacterFlags.Single, Rooted = CharacterFlags.Fixed;

    static readonly Dictionary<EnemyId, EnemyKind> all = new()
    {
        [Dummy] = new(TrainingDummy.build, 1, 0, 0, Rooted),
        [Slime] = new(Slimes.slime, 0.6f, 0.5f, 2),
        [Goblin] = new(Goblins.goblin, 0.75f, 0.7f, 2),
        [Flower] = new(Flowers.snapping, 0.8f, 0.6f, 3, Rooted),
        [Goblin_Captain] = new(Goblins.captain, 1.6f, 0.8f, 5, Alone),
        [Goblin_IceShield] = new(Goblins.iceShield, 1, 0.7f, 2),
        [Goblin_IceWizard] = new(Goblins.iceWizard, 0.8f, 0.6f, 2, Far),
        [Golem_Ice] = new(IceGolems.ice, 2.6f, 1.1f, 5, Alone),
        [Goblin_Pickaxe] = new(Goblins.miner, 1.1f, 0.6f, 2),
        [Slime_Poisonous] = new(Slimes.poisonous, 0.9f, 0.4f, 2),
        [Goblin_Bomber] = new(Goblins.thrower, 0.9f, 0.8f, 3),
        [Goblin_Rocket] = new(Goblins.rocketeer, 0.9f, 0.8f, 3, Air),
        [Goblin_Cannon] = new(Goblins.cannon, 1.2f, 0.8f, 3, Far),
        [Glutton] = new(Ogres.glutton, 2.6f, 0.6f, 6, Alone),
        [Imp] = new(Imps.imp, 0.8f, 0.6f, 2, Air),
        [Goblin_FireWizard] = new(Goblins.fireWizard, 0.8f, 0.6f, 2, Far),
        [Rock_Lava] = new(Rocks.lava, 1.4f, 0.6f, 3, Far),
        [Elemental_Fire] = new(Elementals.fire, 1.6f, 0.8f, 4, Air),
        [Harpy] = new(Harpies.harpy, 0.7f, 0.35f, 2, Air),
        [Goblin_WindWizard] = new(Goblins.windWizard, 0.8f, 0.45f, 2),
        [Slasher] = new(Slashers.slasher, 1.1f, 0.65f, 3),
        [Slime_Green] = new(Slimes.green, 0.9f, 0.5f, 2, Far),
        [Flower_Poisonous] = new(Flowers.poisonous, 1.2f, 0.6f, 3, Rooted | Far),
        [Elemental_Light] = new(Elementals.light, 1.4f, 0.7f, 4, Air | Alone),
        [Goblin_Dark] = new(Goblins.dark, 1.1f, 0.6f, 2),
        [Gardian] = new(Guardians.guardian, 2.3f, 0.6f, 5, Alone | Far),
        [Knight_Wandering] = new(GhostKnights.wandering, 0.9f, 0.8f, 4),
        [Warrior_Heavy] = new(Knights.heavy, 2.2f, 0.8f, 5, Alone),
        [Goblin_DarkWizard] = new(Goblins.darkWizard, 0.8f, 0.5f, 3, Far),
        [HellWarrior] = new(AshWarriors.hellWarrior, 0.9f, 0.4f, 2),
        [Knight_Dark] = new(GhostKnights.dark, 2.4f, 1.1f, 6, Alone),
        [Slime_Gem] = new(Slimes.gem, 0.9f, 0.5f, 2),
        [Flower_Gem] = new(GemFlowers.flower, 1.2f, 0.6f, 3, Rooted | Far),
        [Golem_Gem] = new(IceGolems.gem, 2.6f, 1.1f, 5, Alone),
    };

    /// <summary>
    /// Each is worth up to half a level, also where the dark guesses him again. At more, nobody who needs gems would go anywhere else but to whom he
    /// has beaten before. Only Judarl leaves nothing but his light: chests wait behind him.
    /// </summary>
    static readonly Dictionary<EnemyId, EnemyKind> bosses = new()
    {
        [EnemyId.Glinarz] = new(null, 17, 1, 45), [EnemyId.Euroza] = new(null, 19, 1.6f, 75),
        [EnemyId.Flamer] = new(null, 22, 1.7f, 110), [EnemyId.Winzald] = new(null, 22, 1.5f, 140),
        [EnemyId.Mashuri] = new(null, 27, 1.35f, 120), [EnemyId.Machir] = new(null, 18, 1.4f, 160),
        [EnemyId.Judarl] = new(null, 17, 1.75f, 0), [EnemyId.Dolu] = new(null, 6, 0.36f, 280),
        [EnemyId.Lustrel] = new(null, 16, 1.2f, 100), [EnemyId.Glutton] = new(null, 17, 0.65f, 150),
    };

    public static IEnumerable<EnemyId> ids => all.Keys;
    public static EnemyKind of(EnemyId kind) =>
        all.TryGetValue(kind, out var row) ? row : throw new ArgumentException($"{kind} has no row in EnemyKind.");
    public static EnemyKind ofBoss(EnemyId name) =>
        bosses.TryGetValue(name, out var row) ? row : throw new ArgumentException($"{name} has no row among the bosses of EnemyKind.");

    public bool hasFlag(CharacterFlags mask) => (Flags & mask) != 0;

    /// <summary>The kind's own numbers, with those of its row.</summary>
    public CharacterParameterResource rate(CharacterParameterResource own) => own with { HPRate = HP, Ratio = Ratio, Flags = own.Flags | Flags };

    /// <summary>An attack of its strength, or of a share of it.</summary>
    public CollisionData rate(CollisionData attack, float share = 1) => attack with { BaseDamage = Blow * share };

    /// <summary>What a thing of stone or ice does to whoever it meets.</summary>
    public CollisionData heavyBlow(string name, float radius, float share) => new()
    {
        Name = name, Shapes = [new(default, default, radius, true)], BaseDamage = Blow * share, Knockback = 1, NoHitTimer = 60,
    };

    /// <summary>What a weapon or a wing does.</summary>
    public CollisionData lightBlow(string name, Vector2 ahead, float radius, float share) => new()
    {
        Name = name, Shapes = [new(ahead, default, radius, true)], BaseDamage = Blow * share, Knockback = 0.8f, NoHitTimer = 60,
    };
}
