/// <summary>
/// Tries the movement actions of bosses on a walker that does nothing by itself, with a hero as its
/// target. The constructor puts the walker at the origin, free of terrain, and begin gives its
/// state 0 an action and starts it. The tests then step frames and compare its place, while
/// hasArrived tells whether the action has finished.
/// </summary>
public class BossMoveTests
{
    static readonly DirectionalHash none = new("None");

    readonly PlayScene scene = new();
    readonly Enemy walker;
    readonly Hero hero;
    bool hasArrived;

    /// <summary>Goes nowhere by itself.</summary>
    sealed class Walker : Enemy
    {
        protected override void OnCreate()
        {
            base.OnCreate();
            createStateList<DummyState>();
            // Each state gets an empty action, so the walker moves only by what begin adds.
            foreach (var state in Enum.GetValues<DummyState>()) createState(state).addEmpty();
        }
    }

    public BossMoveTests()
    {
        scene.add(new EnemyManager());
        hero = scene.addHero(300, 0);
        walker = scene.place(new Walker { EnemyID = EnemyId.Dummy, Parameter = new() { PressRadius = 0 }, Body = new() }, 0, 0, new CollisionContoller());
        scene.steps();
        walker.warp(default);
        walker.isNoTerrainHit = true;
    }

    /// <summary>The hero goes somewhere else as soon as it has begun.</summary>
    void begin(ModelAction action)
    {
        walker.createState(0).addAction(action).addFinishedEvent(() => hasArrived = true);
        walker.setState(0, true);
    }

    [Fact]
    public void It_goes_to_where_its_target_stood()
    {
        // Kept before the hero is warped, as the walker must head for this place and not for his
        // new one.
        var goal = hero.cog;
        begin(new BossApproachAction());
        hero.warp(new(0, 300, 0));
        scene.steps(30);
        // 1 - cos(45°) is about 0.29, so after 30 of the 62 frames only some 88 of 300 are
        // covered: it sets off slowly.
        Assert.Equal(goal.X * (1 - MathF.Cos(MathF.PI / 4)), walker.position.X, 0.5f);
        scene.steps(32);
        Assert.Equal((goal, true), (walker.position, hasArrived));
    }

    [Fact]
    public void It_glides_after_its_target_without_getting_there()
    {
        begin(new BossFollowAction());
        hero.warp(new(0, 300, 0));
        scene.steps(62);
        Assert.True(hasArrived);
        Assert.InRange(walker.position.X, 150, 250);
    }

    [Theory, InlineData(50, 50), InlineData(150, 80)] // on a wide circle it never catches up
    public void It_walks_out_and_round(float radius, float least)
    {
        begin(new BossRandomMoveAction(none, radius));
        scene.steps(600);
        float far = MathUtil.length(walker.position);
        scene.steps(30);
        Assert.InRange(far, least, radius + 0.01f);
        // Its distance hardly changes in 30 more frames, so it has stopped moving outwards and
        // keeps to its circle.
        Assert.Equal(far, MathUtil.length(walker.position), 2f);
        Assert.False(hasArrived);
    }

    [Theory, InlineData(40, true), InlineData(-1, false)]
    public void It_comes_as_near_as_it_is_told(float stopDistance, bool ends)
    {
        begin(new BossTargetMoveAction(stopDistance));
        scene.steps(600);
        Assert.Equal(ends, hasArrived);

        // The flag may still be set from the first action, and would make the second seem
        // finished.
        hasArrived = false;
        walker.warp(default);
        begin(new BossPathMoveAction(none, none, stopDistance));
        scene.steps(6);
        // The path action holds it in place for its first frames, unlike a start at once.
        Assert.Equal(default, walker.position);
        scene.steps(700);
        Assert.Equal(ends, hasArrived);
    }
}
