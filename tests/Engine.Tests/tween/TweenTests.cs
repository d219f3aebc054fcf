/// <summary>
/// Runs tweens and sequences on a scene object and checks the values they leave after a counted
/// number of world steps. Durations, delays and waits are in frames, one to a step at the usual
/// clock scale, so the expected numbers of linear tweens can be worked out by hand. xUnit builds
/// the class anew for each test, so nothing runs on from one to the next.
/// </summary>
public class TweenTests
{
    readonly World world = new();

    void Steps(int count) { for (int i = 0; i < count; i++) world.Step(); }

    [Fact]
    public void A_restarted_tween_begins_where_it_first_began_with_its_delay()
    {
        var box = world.Spawn(() => new SceneObject("box"));
        int done = 0;
        var tween = box.TweenLocalPosition(new(10, 0, 0), 10).SetCurve(Curve.Linear).SetDelay(2).OnComplete(() => done++);
        box.Active = false; // tweens run on
        // Two frames of delay and five of the ten moving ones put X at 5.
        Steps(7);
        Assert.Equal(5, box.LocalPosition.X, 3);
        tween.Restart();
        Assert.Equal(0, box.LocalPosition.X, 3);
        Steps(2);
        Assert.Equal(0, box.LocalPosition.X, 3);
        Steps(10);
        Assert.Equal((10f, 1, false), (box.LocalPosition.X, done, tween.IsActive));
        tween.Restart();
        // Two frames of delay and one of movement reach 1. Kill leaves X there and doesn't call
        // OnComplete.
        Steps(3);
        tween.Kill();
        Steps(20);
        Assert.Equal(1, box.LocalPosition.X, 3);
        Assert.Equal(1, done);
    }

    [Fact]
    public void Who_stops_waiting_for_a_tween_stops_it_where_it_stands()
    {
        var box = world.Spawn(() => new SceneObject("box"));
        using var cancel = new CancellationTokenSource();
        var told = new List<string>();
        async Task Close(Tween tween, string name, CancellationToken token = default)
        {
            // A cancelled wait throws here, so "x" is never added, and its tween stops after two
            // of four frames, at 3.
            await tween.Wait(token);
            told.Add(name);
        }
        world.Tasks.Run(() => Close(box.TweenScaleX(5, 4).SetCurve(Curve.Linear), "x", cancel.Token));
        world.Tasks.Run(() => Close(box.TweenScaleY(5, 4).OnComplete(() => told.Add("end")), "y"));
        Steps(2);
        cancel.Cancel();
        Steps(4);
        Assert.Equal((3f, 5f), (box.LocalScale.X, box.LocalScale.Y));
        Assert.Equal(["end", "y"], told);
    }

    [Fact]
    public void What_swells_again_before_it_is_done_comes_back_to_its_size()
    {
        var box = world.Spawn(() => new SceneObject("box"));
        for (int i = 0; i < 3; i++)
        {
            // Each punch starts halfway through the last one, so it has to swing about the size at
            // rest, or the size would creep up.
            box.TweenPunchScale(new(0.5f, 0.5f, 0), 10);
            Steps(5);
            Assert.True(box.LocalScale.X > 1.4f);
        }
        Steps(10);
        Assert.Equal(1, box.LocalScale.X, 5);
    }

    [Fact]
    public void The_clock_scale_stretches_tweens_and_destruction_ends_them()
    {
        var box = world.Spawn(() => new SceneObject("box"));
        box.TweenScaleX(3, 10).SetCurve(Curve.Linear);
        world.Tweens.Scale = 30;
        Steps(10);
        Assert.Equal(2, box.LocalScale.X, 3);
        box.Destroy();
        Steps(10);
        Assert.Equal(2, box.LocalScale.X, 3);
    }

    [Theory]
    [InlineData(LoopKind.Restart)]
    [InlineData(LoopKind.Yoyo)]
    public void A_sequence_runs_its_steps_in_order_in_every_round(LoopKind kind)
    {
        var box = world.Spawn(() => new SceneObject("box"));
        int calls = 0;
        var sequence = box.Sequence();
        // A round takes four frames: two to move, one to wait, then the call, and one for both
        // scales together.
        sequence.Append(box.TweenLocalPosition(new(4, 0, 0), 2).SetCurve(Curve.Linear)).Wait(1).Call(() => calls++)
            .Append(box.TweenScaleX(2, 1)).Join(box.TweenScaleY(3, 1)).SetLoops(3, kind);
        Steps(3);
        Assert.Equal((4f, 1f, 1), (box.LocalPosition.X, box.LocalScale.X, calls));
        // The fourth step ends the round: Yoyo stands at the far end, while Restart has already
        // put the first values back.
        Steps(1);
        bool back = kind == LoopKind.Yoyo;
        Assert.Equal(back ? (4f, 2f, 3f) : (0f, 1f, 1f), (box.LocalPosition.X, box.LocalScale.X, box.LocalScale.Y));
        Steps(1);
        Assert.Equal(back ? (4f, 1f) : (2f, 1f), (box.LocalPosition.X, box.LocalScale.X));
        Steps(7);
        Assert.Equal((4f, 2f, false), (box.LocalPosition.X, box.LocalScale.X, sequence.IsActive));
        // Yoyo's middle round runs backwards and makes no call.
        Assert.Equal(back ? 2 : 3, calls);
    }

    [Fact]
    public void A_step_that_has_ended_leaves_its_target_to_the_next_one_and_to_others()
    {
        var box = world.Spawn(() => new SceneObject("box"));
        int grown = 0;
        box.Sequence().Append(box.TweenScaleX(3, 2).SetCurve(Curve.Linear).OnComplete(() => grown++))
            .Append(box.TweenScaleX(1, 2).SetCurve(Curve.Linear)).Wait(4).SetLoops(2, LoopKind.Yoyo);
        float[] course = new float[8];
        for (int i = 0; i < 8; i++)
        {
            Steps(1);
            course[i] = box.LocalScale.X;
            // Written during the wait, when no step holds the scale, so 5 stays until the way
            // back.
            if (i == 4) box.LocalScale = new(5, 1, 1);
        }
        Assert.Equal([2, 3, 2, 1, 1, 5, 5, 5], course);
        Steps(5); // back again: one frame into the second step from its end
        Assert.Equal(2, box.LocalScale.X);
        // The first of these reaches 3, the second is one frame into the first step backwards.
        // That doesn't complete it again, so grown stays at 1.
        Steps(2);
        Assert.Equal(2, box.LocalScale.X);
        Assert.Equal(1, grown);
    }
}
