public class TimeTests
{
    readonly PlayScene scene = new();

    static (float, float, float, float) deltas() => (DeltaTimeController.global, DeltaTimeController.getDeltaTime(DeltaChannel.Game),
        DeltaTimeController.player, DeltaTimeController.enemy);

    [Fact]
    public void Slow_motion_of_the_game_slows_all_but_the_global_channel_for_exactly_its_frames()
    {
        DeltaTimeController.setDeltaTime(DeltaChannel.Game, 0.3f, 60);
        for (int frame = 1; frame <= 60; frame++)
        {
            scene.steps();
            Assert.Equal((1f, 0.3f, 0.3f, 0.3f), deltas());
        }
        scene.steps();
        Assert.Equal((1f, 1f, 1f, 1f), deltas());
    }

    [Fact]
    public void No_channel_is_faster_than_the_game_and_at_thirty_pictures_each_step_counts_twice()
    {
        DeltaTimeController.setDeltaTime(DeltaChannel.Player, 2, 30);
        scene.steps();
        Assert.Equal(1, DeltaTimeController.player);
        scene.steps(60, 1 / 30f);
        Assert.Equal((2f, 2f, 2f, 2f), deltas());
    }

    [Fact]
    public void A_models_own_slowness_multiplies_its_channel_gives_way_to_what_matters_more_and_ends()
    {
        var puppet = scene.add(new Puppet());
        puppet.setDelta(0.3f, 12, 0);
        puppet.setDelta(0.1f, 30, -1);
        DeltaTimeController.setDeltaTime(DeltaChannel.Enemy, 0.5f, 5);
        scene.steps();
        Assert.Equal(0.15f, puppet.deltaTime, 5);
        scene.steps(10);
        Assert.Equal(0.3f, puppet.deltaTime, 5);
        scene.steps();
        Assert.Equal(1, puppet.deltaTime);
        puppet.setDelta(0.5f, 1, -1);
        Assert.Equal(0.5f, puppet.deltaTime);
    }

    [Fact]
    public void Only_the_manager_in_force_is_reached_and_its_end_leaves_tweens_at_full_speed()
    {
        var first = DeltaTimeController.Instance!;
        var second = scene.add(new DeltaTimeController());
        Assert.Same(first, DeltaTimeController.Instance);
        second.Object.Destroy();
        DeltaTimeController.setDeltaTime(DeltaChannel.Global, 0.5f, 9);
        scene.steps(2);
        Assert.Same(first, DeltaTimeController.Instance);
        Assert.Equal(30, scene.world.Tweens.Scale);
        first.Object.Destroy();
        scene.steps();
        Assert.Null(DeltaTimeController.Instance);
        Assert.Equal((60f, 1f), (scene.world.Tweens.Scale, DeltaTimeController.global));
    }
}
