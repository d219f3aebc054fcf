/// <summary>
/// Checks the async flows, watches and timers that run on a world's steps. A flow started by Run
/// belongs to a component: it goes on only while the world steps, on the stepping thread, and ends
/// with its object. Nothing moves by itself here, so each test drives time through Steps.
/// </summary>
public class FlowTests
{
    readonly World world = new();

    void Steps(int count) { for (int i = 0; i < count; i++) world.Step(); }

    /// <summary>
    /// Does nothing; it is only an owner for flows and watches.
    /// </summary>
    sealed class Plain : Component;

    [Fact]
    public void A_flow_goes_on_inside_the_step_and_ends_silently_with_its_object()
    {
        var owner = world.Spawn(() => new SceneObject("owner")).Add(new Plain());
        var told = new List<int>();
        owner.Run(async () =>
        {
            told.Add(1);
            await owner.Frames(2);
            told.Add(2);
            await owner.NextFrame();
            told.Add(3);
            await owner.Until(() => told.Count > 99);
            told.Add(4);
        });
        // Run goes up to the first await at once, before any step.
        Assert.Equal([1], told);
        Steps(1);
        Assert.Equal([1], told);
        // Frames(2) ends in the second step, and NextFrame in the third.
        Steps(2);
        Assert.Equal([1, 2, 3], told);

        owner.Object.Destroy();
        // Makes the awaited condition true, so that only the owner's end can explain why 4 is
        // never told.
        told.AddRange(new int[100]);
        Steps(3);
        Assert.DoesNotContain(4, told);
    }

    [Fact]
    public void NextFrame_goes_on_in_a_later_step()
    {
        long began = 0, wentOn = 0;
        world.Spawn(() =>
        {
            var made = new SceneObject("owner");
            var probe = made.Add(new Probe("p", []));
            // Each update starts another flow, but once began is set the later ones return at
            // once.
            probe.Updating = () => probe.Run(async () =>
            {
                if (began > 0) return;
                began = world.Steps;
                await probe.NextFrame();
                wentOn = world.Steps;
            });
            return made;
        });
        Steps(3);
        Assert.Equal(began + 1, wentOn);
    }

    [Fact]
    public void What_was_awaited_on_another_thread_comes_back_into_the_step()
    {
        var owner = world.Spawn(() => new SceneObject("owner")).Add(new Plain());
        int began = Environment.CurrentManagedThreadId, wentOn = 0;
        owner.Run(async () =>
        {
            await Task.Run(() => { });
            wentOn = Environment.CurrentManagedThreadId;
        });
        // The flow can go on only inside a step, so this thread keeps stepping until it has, for
        // ten seconds at most.
        Assert.True(SpinWait.SpinUntil(() => { Steps(1); return wentOn != 0; }, 10000));
        Assert.Equal(began, wentOn);
    }

    [Fact]
    public void A_watch_tells_the_first_value_and_each_change_until_its_owner_is_destroyed()
    {
        var owner = world.Spawn(() => new SceneObject("owner")).Add(new Plain());
        int value = 5;
        var told = new List<int>();
        owner.Watch(() => value, told.Add);
        // The second step finds the same 5 and must not tell it again.
        Steps(2);
        value = 6;
        Steps(2);
        owner.Object.Destroy();
        value = 7;
        Steps(2);
        Assert.Equal([5, 6], told);
    }

    [Fact]
    public void A_timer_without_a_period_rings_once_each_time_it_is_set()
    {
        int rung = 0;
        var soon = TimeSpan.FromSeconds(0.05);
        using var timer = world.Clock.CreateTimer(_ => rung++, null, soon, Timeout.InfiniteTimeSpan);
        // At sixty steps a second the timer is due after about three, so 20 leave ample time for a
        // wrong second ring.
        Steps(20);
        Assert.Equal(1, rung);
        timer.Change(soon, Timeout.InfiniteTimeSpan);
        Steps(20);
        Assert.Equal(2, rung);
    }
}
