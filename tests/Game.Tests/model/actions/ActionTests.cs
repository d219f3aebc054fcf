/*
 * Runs single model actions inside a state and checks how many frames they hold it and what they
 * leave behind. Most tests go through length, which gives the model a new state list with one
 * state, enters it by force and steps the scene until the state is finished. The tests of warning
 * marks make their states themselves, because there it matters which state is left and when.
 * Running the same action twice shows whether it starts over on entry.
 */
using State = Puppet.State;

public class ActionTests
{
    readonly PlayScene scene = new();

    /// <summary>How many frames a state with this action takes.</summary>
    int length(GameModel model, ModelAction action)
    {
        model.createStateList<State>();
        model.createState(State.A).addAction(action);
        model.setState(State.A, true);
        int frames = 0;
        // The limit of 400 ends the count for a state that never finishes, so 400 stands for
        // "without end".
        while (!model.currentState!.isFinished && frames < 400)
        {
            scene.steps();
            frames++;
        }
        return frames;
    }

    /// <summary>
    /// A puppet with a sprite and the slime's clips, for actions that need something to play.
    /// </summary>
    Puppet slimeLike()
    {
        var puppet = new Puppet();
        scene.place(puppet, 0, 0, new SpriteRenderer(), new Animator { Clips = Assets.Get(EnemySprites.slime).Clips });
        return puppet;
    }

    [Theory]
    [InlineData("Wait", 4)] // one round of a loop
    [InlineData("Attack", 4)]
    [InlineData("Attack", 80)] // the fade is waited for before the end is looked at
    public void An_animation_holds_its_state_until_it_has_been_played(string clip, float fade)
    {
        // The longer of two times counts: the clip and one frame more, or the fade and 8 frames
        // more. A fade of 80 therefore holds the state for at least 88 frames.
        int frames = Math.Max(Assets.Get(EnemySprites.slime).Clips.Find(clip)!.Length + 1, (int)fade + 8);
        var puppet = slimeLike();
        int hash = AnimatorHashes.toHash(clip);
        Assert.Equal(frames, length(puppet, new AnimationAction(hash, fade)));
        puppet.moveDirection = MathF.PI;
        Assert.Equal(frames, length(puppet, new AnimationAction(hash, fade))); // it is playing, and begins anew
        Assert.True(puppet.isFlip);
        // In the background the animation does not hold the state, which ends in its first frame.
        Assert.Equal(1, length(puppet, new AnimationAction(hash, fade) { isBackground = true }));
    }

    [Fact]
    public void Without_an_animator_the_state_never_ends() =>
        Assert.Equal(400, length(scene.add(new Puppet()), new AnimationAction(AnimatorHashes.Wait)));

    /// <summary>
    /// At half speed 10 frames take 20, and a fade of no length still takes one frame.
    /// </summary>
    [Theory]
    [InlineData(30, 1, 30)]
    [InlineData(0, 1, 1)]
    [InlineData(10, 0.5f, 20)]
    public void Fades_keep_the_models_own_time_and_end_exactly(float frames, float speed, int taken)
    {
        var puppet = scene.add(new Puppet());
        puppet.setDelta(speed, 100, 0);
        Assert.Equal(taken, length(puppet, new FadeAction(frames)));
        Assert.Equal(0, puppet.alpha);
        Assert.Equal(taken, length(puppet, new ScaleToAction(frames, false, true, 2)));
        // Only the height was to be scaled, so the width stays 1.
        Assert.Equal(new(1, 2, 1), puppet.cachedTransform.LocalScale);
    }

    [Fact]
    public void What_a_giant_weapon_makes_is_as_wide_as_it_hits_while_it_rises_and_sinks()
    {
        var puppet = scene.add(new Puppet { attackRange = 1.3f });
        length(puppet, new ScaleToAction(6, false, true, 1));
        // The range of 1.3 multiplies the height that is aimed at and also sets the width, which
        // the action itself does not scale.
        Assert.Equal(new(1.3f, 1.3f, 1), puppet.cachedTransform.LocalScale);
        length(puppet, new ScaleAction(6, false, true));
        Assert.Equal(new(1.3f, 0, 1), puppet.cachedTransform.LocalScale);
    }

    [Fact]
    public void A_tween_is_replayed_on_every_entry()
    {
        var puppet = scene.add(new Puppet());
        var action = new TweenAction(puppet.Object.TweenLocalPosition(new(10, 0, 0), 30));
        scene.steps(5);
        // The tween exists but must not move anything before its state is entered.
        Assert.Equal(0, puppet.position.X);
        // The second run would end at once, and from the wrong place, if the tween were not wound
        // back on entry.
        for (int i = 0; i < 2; i++) Assert.InRange(length(puppet, action), 30, 31);
        Assert.Equal(10, puppet.position.X);

        puppet.setState(State.A, true);
        puppet.Enabled = false; // as in a pause
        scene.steps(20);
        // Entry has put him back from 10 to 0, and a disabled puppet's tween must not go on.
        Assert.Equal(0, puppet.position.X);
    }

    /// <summary>
    /// Each row holds an action, the frames it takes and where it ends. The quarter turn of
    /// angleOffset sends the first one straight up; without followsY the height of the destination
    /// is left out; RushAction is given no destination and ends at the target model, at (30, 40).
    /// </summary>
    public static TheoryData<ModelAction, int, Vector3> ways => new()
    {
        { new MoveAction(64, 20) { angleOffset = MathF.PI / 2 }, 20, new(0, 64, 0) },
        { new EasedMoveAction(MathF.PI, 96, 32) { easeMode = EaseMode.EaseOut }, 32, new(-96, 0, 0) },
        { new FollowTargetAction(60) { destination = new(200, 0) }, 338, new(200, 0, 0) },
        { new FollowTargetAction(1) { destination = new(50, 50), followsY = false }, 8, new(50, 0, 0) },
        { new RushAction(3, 40), 40, new(30, 40, 0) },
    };

    [Theory, MemberData(nameof(ways))]
    public void Every_way_ends_where_and_when_it_should(ModelAction way, int frames, Vector3 end)
    {
        var puppet = scene.add(new Puppet { targetModel = scene.add(new Puppet(), new(30, 40, 0)) });
        Assert.Equal(frames, length(puppet, way));
        Assert.True(Vector3.Distance(end, puppet.position) < 0.05f, $"It stands at {puppet.position}.");
    }

    [Fact]
    public void A_mark_that_has_gone_back_by_itself_is_left_to_its_next_user()
    {
        var puppet = scene.add(new Puppet());
        puppet.createState(State.A).addAction(new WarningMarkerAction(1));
        puppet.createState(State.B);
        puppet.setState(State.A);
        var mark = (GUIWarning)scene.game.PooledObjects.getPool(PoolKind.Warning).firstActive!.Object;
        Assert.InRange(mark.Renderer.Alpha, 0, 0.5f);
        scene.steps(121);
        Assert.True(mark.isDisposed);
        // The pool hands the same mark to another user, while the action that first asked for it
        // still belongs to the current state.
        Assert.Same(mark, scene.game.requestWarning());
        puppet.setState(State.B);
        // Leaving that state must not dispose of a mark that has meanwhile become someone else's.
        Assert.False(mark.isDisposed);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_mark_in_a_sequence_goes_with_its_state(bool isLast)
    {
        var puppet = scene.add(new Puppet());
        var steps = puppet.createSequence().addWait(5).addAction(new WarningMarkerAction(1));
        // Either the mark is the last step of its sequence, or a wait of 50 runs beside it in the
        // same group. addEmpty keeps the state from ending by itself.
        puppet.createState(State.A).addAction(isLast ? steps : steps.addWait(50, true)).addEmpty();
        puppet.createState(State.B);
        puppet.setState(State.A);
        scene.steps(10);
        var marks = scene.game.PooledObjects.getPool(PoolKind.Warning);
        Assert.NotNull(marks.firstActive);
        puppet.setState(State.B);
        Assert.Null(marks.firstActive);
    }
}
