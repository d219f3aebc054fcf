/*
 * Builds the boss hill with its two hands, and what they attack with: the thrown rock and the
 * teeth that break out of the ground. hill() gives the boss the hand method as makeHand, and
 * EnemyGolemBoss.initialize calls it for each hand it lacks, with true for index 0. A hand's
 * createRock asks for rock, and GolemBossHandAction takes its rows from eruptions. The numbers and
 * colliders are static, so the builders draw on one set of values.
 */
namespace app;

/// <summary>Glinarz, the hill that got up: its numbers, its shots, and what it is made of.</summary>
public static class Glinarz
{
    /// <summary>
    /// The bed lies 84 above the resting place, and the dying hill slides there through Bed.
    /// handRest is for the right hand; the left one takes the same point with X turned to -128.
    /// </summary>
    static readonly Vector3 rest = new(0, 208, 0), bed = new(0, 292, 0), handRest = new(128, 160, 0);

    /// <summary>
    /// Static fields are set in the order they are written, so this has to stay above the
    /// colliders, which call it while they are being set.
    /// </summary>
    static readonly EnemyKind kind = EnemyKind.ofBoss(EnemyId.Glinarz);

    static readonly CharacterParameterResource
        numbers = new()
        {
            IsBoss = true, PressRadius = 62, PressOffset = new(0, 34, 0), DefaultWeight = 100000, Durability = 600, DurabilityRecovery = 0.5f,
            Flags = CharacterFlags.Fixed | CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale,
        },
        handNumbers = new() { IsBoss = true, PressRadius = 26, PressOffset = new(0, 8, 0), DefaultWeight = 100000, Flags = CharacterFlags.NoShadow };

    /// <summary>
    /// The tackle keeps what heavyBlow gives it but swaps in a shape of its own, set 44 below the
    /// middle, so the lunge strikes lower than the body stands.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "hill", Category = CollisionCategory.Damage, Shapes = [new(new(0, -26), default, 70, true)] },
        handBody = new() { Name = "hand", Category = CollisionCategory.Damage, Shapes = [new(default, default, 34, true)] },
        tackle = kind.heavyBlow("tackle", 104, 1) with { Shapes = [new(new(0, -44), default, 104, true)], Attr = CollisionAttr.NoRot },
        fist = kind.heavyBlow("fist", 36, 1),
        stone = kind.heavyBlow("rock", 20, 0.8f),
        teeth = kind.heavyBlow("teeth", 13, 0.7f) with { Duration = 15 };

    /// <summary>Hangs in the hand until it is thrown.</summary>
    public static SceneObject rock() => Shots.build(new BulletStraightGolemRock
    {
        Shape = stone, Resource = new() { Distance = 16, Speed = 0.19f, Flags = StraightBulletFlags.Idle | StraightBulletFlags.NoWallHit },
    }, BossSprites.rock);

    /// <summary>The ground glows, then its teeth come out. Three builds for rows that don't look stamped.</summary>
    public static readonly Template[] eruptions = [.. BossSprites.eruptions.Select(look => (Template)(() => eruption(look)))];

    /// <summary>
    /// Runs anew for each call of a template, so it reads teeth only then and not while the static
    /// fields are being set.
    /// </summary>
    static SceneObject eruption(ClipId look) => Shots.build(new BulletStay { Shape = teeth, Delay = 9, Duration = 32 }, look).stand();

    /// <summary>It makes its hands by itself.</summary>
    public static SceneObject hill()
    {
        var hill = GlinarzLooks.body();
        var figure = hill.Find("body")!;
        var pictures = new List<SpriteRenderer>();
        // Gathers only the pictures under the body figure. The Lantern hangs beside that figure,
        // so it is not in LinkedSprites.
        figure.GetAllBelow(pictures);
        hill.Add(new CollisionContoller());
        // Order counts here: the effects answer to the boss's indices Whirl 0, Dust 1 and Burst 2,
        // and the first hand position belongs to the right hand, as initialize makes that one
        // first.
        hill.Add(new EnemyGolemBoss
        {
            EnemyID = EnemyId.Glinarz, Parameter = numbers, Body = body, Tackle = tackle, BodyTransform = figure, LinkedSprites = pictures,
            BasePosition = rest, Bed = bed, DefaultHandsPosition = [handRest, handRest with { X = -handRest.X }], makeHand = hand,
            Themes = [Music.boss, Music.boss2, Music.boss3],
            ParticleObject = [effect(hill, GlinarzLooks.whirl), effect(hill, GlinarzLooks.clods), effect(hill, GlinarzLooks.burst, SortingLayer.Effect)],
        });
        return hill;
    }

    static SceneObject hand(bool isRight)
    {
        var hand = GlinarzLooks.hand(isRight);
        var figure = hand.Find("fist/body")!;
        // Lower stone first, as in armOffsets: the hand's OnUpdate walks both arrays by one index
        // and hangs the second stone from the first.
        SpriteRenderer[] stones = [GlinarzLooks.stone(hand, BossSprites.lowerArm), GlinarzLooks.stone(hand, BossSprites.upperArm)];
        // The hand needs a controller of its own, as initialize sets the hill's controller as its
        // DamageListener. That is how a blow to the hand reaches the hill.
        hand.Add(new CollisionContoller());
        hand.Add(new EnemyGolemBossHand
        {
            Parameter = handNumbers, Body = handBody, Fist = fist, IsRight = isRight, Offsets = GlinarzLooks.armOffsets(isRight), Stones = stones,
            BodyTransform = figure, LinkedSprites = [figure.Get<SpriteRenderer>()!, .. stones], ParticleObject = [effect(hand, GlinarzLooks.impact, SortingLayer.Shadow)],
        });
        return hand;
    }

    /// <summary>Before the hill, yet behind a hero who stands before it.</summary>
    static ParticleSystem effect(SceneObject on, ParticleSettings settings, SortingLayer layer = SortingLayer.Character) =>
        Enemy.effect(on, settings, new(0, -2, 0), layer);
}
