namespace app;

/// <summary>A slime that goes through all the ways in which a boss can move, one after another, for those who build bosses.</summary>
public static class MovesScene
{
    static readonly string[] map =
    [
        "##########################",
        "##########################",
        "####..................####",
        "###....................###",
        "###....................###",
        "###..............w.....###",
        "###....................###",
        "###......@.............###",
        "###....................###",
        "###....................###",
        "####..................####",
        "##########################",
        "##########################",
    ];

    static readonly CharacterParameterResource numbers = new() { PressRadius = 10, PressOffset = new(0, 8, 0), MoveSpeed = 1.5f, Durability = 60 };
    static readonly CollisionData body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 12, true)] };

    public static SceneObject build() => PlayScenes.handMade("Moves", GameMode.Default, BiomeId.Forest, map, new() { ['w'] = walker });

    static SceneObject walker() => Enemy.build(new Walker { EnemyID = EnemyId.Slime, Parameter = numbers, Body = body });

    /// <summary>What it does about the hero, each time from where it first stood.</summary>
    enum WalkerState { Wait, Damage, Die, Run, StepNearer, CircleAside, GlideAfter, RushAt }

    sealed class Walker : Enemy
    {
        const float Pause = 60, CircleRadius = 60, CircleFrames = 400, Beside = 48;

        /// <summary>It looks the same from all sides.</summary>
        static readonly DirectionalHash rest = new(AnimatorHashes.Wait, AnimatorHashes.Wait, AnimatorHashes.Wait),
            hop = new(AnimatorHashes.Run, AnimatorHashes.Run, AnimatorHashes.Run);

        WalkerState last;
        Vector3 home;

        protected override void OnCreate()
        {
            base.OnCreate();
            createStateList<WalkerState>();
            createState(WalkerState.Wait).addAction(new AnimationAction(AnimatorHashes.Wait) { isBackground = true }).addWait(Pause).addFinishedEvent(goOn);
            createDamageState();
            createJumpDieState();
            createWay(WalkerState.Run, new BossTargetMoveAction(Beside) { walk = hop });
            createWay(WalkerState.StepNearer, new BossPathMoveAction(rest, hop, Beside));
            createWay(WalkerState.CircleAside, new BossRandomMoveAction(hop, CircleRadius) { isBackground = true }).addWait(CircleFrames);
            createWay(WalkerState.GlideAfter, new BossFollowAction());
            createWay(WalkerState.RushAt, new BossApproachAction());
        }

        ModelState createWay(WalkerState id, BossAction way) =>
            createState(id).addEnterEvent(() => warp(home)).addAction(way).addFinishedEvent(gotoWait);

        protected override void OnStart()
        {
            base.OnStart();
            home = position;
        }

        void goOn() => setState(last = last is WalkerState.Wait or WalkerState.RushAt ? WalkerState.Run : last + 1);
    }
}
