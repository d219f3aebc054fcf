namespace app;

/// <summary>
/// Creatures of one region round the hero, each going through its clips for ever: how they look among each other, and whether one sees what comes.
/// They do no harm. The scenes are named Troupe and the region.
/// </summary>
public static class TroupeScene
{
    static readonly Turn
        club = new(EnemyId.Goblin, "Attack", 34, Slash: 0.8f), captain = new(EnemyId.Goblin_Captain, "Attack", 38, Slash: 1),
            slime = new(EnemyId.Slime, "AttackStart", 0),
        bomber = new(EnemyId.Goblin_Bomber, "Attack", 34, ShotSprites.foeBomb), miner = new(EnemyId.Goblin_Pickaxe, "Attack", 30, Slash: 0.8f);

    public static readonly SortedDictionary<string, Template> all = new(StringComparer.Ordinal)
    {
        ["TroupeMeadow"] = () => build(2, club, captain, slime, new(EnemyId.Slime_Green, "Attack", 0, ShotSprites.foeSpit),
            new(EnemyId.Goblin_WindWizard, "AttackMagic", 42, ShotSprites.foeWind),
            bomber, new(EnemyId.Slasher, "Attack", 30, Slash: 0.8f)),
        ["TroupeSnow"] = () => build(4, new(EnemyId.Goblin_IceShield, "AttackShield", 34, Slash: 0.8f),
        new(EnemyId.Goblin_IceWizard, "AttackMagic", 42, ShotSprites.foeIce), new(EnemyId.Golem_Ice, "AttackStart", 0),
            new(EnemyId.Warrior_Heavy, "AttackStart", 0), new(EnemyId.Harpy, "Attack", 10), slime, captain),
        ["TroupeVolcano"] = () => build(7, new(EnemyId.Goblin_FireWizard, "AttackMagic", 42, ShotSprites.foeFire),
        new(EnemyId.Rock_Lava, "Attack", 34, ShotSprites.foeMagma), new(EnemyId.Elemental_Fire, "Attack", 34, Slash: 0.8f),
            new(EnemyId.Imp, "Attack", 34, Slash: 0.5f), new(EnemyId.HellWarrior, "AttackA", 20, Slash: 0.8f),
            new(EnemyId.Goblin_Cannon, "Attack", 42, ShotSprites.foeIron), bomber),
        ["TroupeForest"] = () => build(17, new(EnemyId.Goblin_DarkWizard, "AttackMagic", 42, ShotSprites.foeDark),
        new(EnemyId.Elemental_Light, "Attack", 34, Slash: 0.8f), new(EnemyId.Slime_Poisonous, "AttackStart", 0),
            new(EnemyId.Glutton, "AttackC_S", 66, Slash: 1), new(EnemyId.Goblin_Dark, "Dodge", 28, Slash: 0.8f),
            new(EnemyId.Imp, "Attack", 34, Slash: 0.5f), club),
        ["TroupeMine"] = () => build(27, miner, new(EnemyId.Golem_Gem, "Attack", 31), new(EnemyId.Slime_Gem, "AttackStart", 0),
        new(EnemyId.Flower_Gem, "Attack", 8, ShotSprites.foeGem), bomber,
            new(EnemyId.Goblin_Cannon, "Attack", 42, ShotSprites.foeIron), captain),
        ["TroupeRuin"] = () => build(21, new(EnemyId.Gardian, "AttackB", 34, Slash: 0.8f), new(EnemyId.Knight_Dark, "AttackC", 38, Slash: 0.8f),
        new(EnemyId.HellWarrior, "AttackB", 40, ShotSprites.foeFire),
            new(EnemyId.Elemental_Light, "AttackB", 0), new(EnemyId.Knight_Wandering, "Wait", 0),
            new(EnemyId.Goblin_DarkWizard, "AttackMagic", 42, ShotSprites.foeDark), new(EnemyId.Warrior_Heavy, "AttackStart", 0)),
    };

    static SceneObject build(int place, params Turn[] turns)
    {
        DungeonScene.enter(ResourceLoader.worldmapDictionary[place], 1);
        var scene = DungeonScene.build();
        scene.Add(new Troupe { turns = turns, field = scene.Children[0] });
        return scene;
    }

    /// <summary>Who strikes with which clip, on which frame, and what is then seen: a shot, or a swing of this size.</summary>
    sealed record Turn(EnemyId Kind, string Clip, int Strike, ClipId? Shot = null, float Slash = 0);

    /// <summary>Comes on when the hero stands on his floor.</summary>
    sealed class Troupe : Component
    {
        static readonly Vector3[] places = [new(-128, 8, 0), new(72, 24, 0), new(-60, -62, 0), new(132, -34, 0), new(-30, 84, 0), new(62, -84, 0),
            new(-150, 92, 0)];

        public required Turn[] turns { get; init; }
        public required SceneObject field { get; init; }

        protected override void OnUpdate()
        {
            if (GameManager.Instance?.primaryPlayer is not { } hero) return;
            for (int i = 0; i < turns.Length; i++)
            {
                var figure = new SceneObject(turns[i].Kind.ToString(), field)
                {
                    LocalPosition = hero.position + places[i],
                    LocalEuler = new(Camera.FieldTilt, 0, 0)
                };
                figure.Add<SortingGroup>();
                StandingThings.shade(figure, 34);
                new SceneObject("body", figure).Add(new SpriteRenderer { FlipX = places[i].X > 0 });
                figure.Add(new Animator { Clips = Assets.Get(EnemySprites.of(turns[i].Kind)).Clips, Figure = figure.Children[^1] });
                figure.Add(new Show { turn = turns[i], way = places[i].X > 0 ? -1 : 1, frame = i * 17 });
            }
            Enabled = false;
        }
    }

    /// <summary>Waits, walks on the spot, strikes.</summary>
    sealed class Show : Component
    {
        public required Turn turn { get; init; }
        public required int way { get; init; }
        public required int frame { get; set; }
        string? clip;

        protected override void OnUpdate()
        {
            int length = Object.Get<Animator>()!.Clips!.Find(turn.Clip)!.Length, at = frame++ % (100 + length);
            string now = at >= 100 ? turn.Clip : at < 50 || turn.Kind == EnemyId.Flower_Gem ? "Wait" : "Run";
            if (now != clip) Object.Get<Animator>()!.CrossFade(Animator.Hash(clip = now), 4);
            if (at != 100 + turn.Strike || turn.Shot == null && turn.Slash == 0) return;
            var shown = turn.Shot ?? EffectSprites.slashes[0];
            var effect = new SceneObject("effect", Object.Parent)
            {
                LocalPosition = Object.Position + new Vector3(way * (turn.Shot == null ? 64 * turn.Slash : 16), 24, 0),
                LocalEuler = new(Camera.FieldTilt, 0, 0),
                LocalScale = new(turn.Shot == null ? turn.Slash * 0.7f : 1),
            };
            effect.Add(new SpriteRenderer { Layer = SortingLayer.Effect, FlipX = way < 0 });
            effect.Add(new Animator { Clips = Assets.Get(new SheetId(shown.Sheet)).Clips }).Play(shown.Name);
            effect.Add(new Flight { speed = turn.Shot == null ? 0 : way * 2.2f, life = turn.Shot == null ? 14 : 60 });
        }
    }

    sealed class Flight : Component
    {
        public required float speed { get; init; }
        public required int life { get; set; }

        protected override void OnUpdate()
        {
            Object.Position += new Vector3(speed, 0, 0);
            if (--life < 0) Object.Destroy();
        }
    }
}
