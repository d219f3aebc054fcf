/// <summary>
/// Checks the managers of the field in a small `PlayScene`, where each test adds only the objects
/// it needs and moves time on with `steps`. xUnit creates the class anew for each test, so `scene`
/// is not shared between them. Expected numbers are tied to exact frame counts, so a changed
/// duration in the game shows up here.
/// </summary>
public class GameManagerTests
{
    readonly PlayScene scene = new();

    [Fact]
    public void A_pause_holds_what_lives_in_the_field_but_not_tweens_and_lets_go_only_of_what_it_held()
    {
        var (puppet, off) = (scene.add(new Puppet()), scene.add(new Puppet()));
        int frames = 0;
        puppet.createState(Puppet.State.A).addEveryFrame(() => frames++);
        puppet.setState(Puppet.State.A);
        // Below `temp` the puppets belong to the field, which is what a pause holds.
        foreach (var model in new[] { puppet, off }) model.Object.SetParent(scene.game.temp);
        off.Enabled = false;
        var tween = puppet.Object.TweenLocalPosition(new(10, 0, 0), 10);
        scene.steps();

        scene.game.requestPause();
        // Asked for twice but resumed once below: pauses are not counted, and a single `resume`
        // ends them.
        scene.game.requestPause();
        scene.steps(20);
        // The count stands still at 1 while the tween runs to its end. Of the two steps after
        // `resume` only one reaches the state, which gives 2.
        Assert.Equal((1, false, true), (frames, tween.IsActive, scene.game.isPause));
        scene.game.resume();
        scene.steps(2);
        Assert.Equal((2, true, false), (frames, puppet.Enabled, off.Enabled));
    }

    [Fact]
    public void Whoever_waits_long_for_a_scene_sees_the_dots_move()
    {
        var label = new Label();
        scene.add(new LoadingManager { Loading = label });
        var seen = new List<string>();
        for (int frame = 1; frame < 120; frame++)
        {
            scene.steps();
            // Samples the last frame before and the first after each change, at 29, 30, 59, 60,
            // 89, 90 and 119: a dot is added at 30 and 60, and at 90 it starts again with one.
            if (frame % 30 is 0 or 29) seen.Add(label.Text["Now Loading".Length..]);
        }
        Assert.Equal([".", "..", "..", "...", "...", ".", "."], seen);
    }

    [Fact]
    public void Darkness_falls_and_lifts_over_twenty_frames_and_gives_way_only_to_what_matters_as_much()
    {
        var picture = scene.add(new SpriteRenderer { Color = new(1, 0.5f, 1, 1) });
        scene.game.addStageSprite(new ColorController(picture));
        scene.game.setStageDark(new(0, 0, 0, 1), 2);
        // Red of rank 1 against black of rank 2 must be ignored; if it won, the red part of the
        // picture would stay at 1.
        scene.game.setStageDark(new(1, 0, 0, 1), 1);
        scene.steps(10);
        Assert.Equal(0.5f, picture.Color.X, 3);
        // Halfway through the twenty frames the colour is halved: 1 becomes 0.5 and 0.5 becomes
        // 0.25.
        Assert.Equal(0.25f, picture.Color.Y, 3);
        scene.steps(10);
        Assert.Equal(0, picture.Color.X, 3);
        scene.steps(10);
        Assert.Equal(0.5f, picture.Color.X, 3);
        scene.steps(11);
        Assert.Equal(new(1, 0.5f, 1, 1), picture.Color);
        // The same low rank is accepted now, because the darkness before it has lifted.
        scene.game.setStageDark(new(0.5f, 0.5f, 0.5f, 1), 1);
        scene.steps();
        Assert.True(picture.Color.X < 1);
    }

    [Fact]
    public void A_finishing_blow_slows_the_game_and_its_pictures_for_forty_frames()
    {
        var puppet = scene.place(new Puppet(), 0, 0, new Animator { Clips = Assets.Get(EnemySprites.slime).Clips });
        scene.game.setFinishMove();
        scene.steps(2);
        Assert.Equal((1f, 0.15f, 0.15f), (DeltaTimeController.global, DeltaTimeController.enemy, puppet.cachedAnimator!.Speed));
        // Together with the two steps before, this makes forty; the speeds themselves are read two
        // frames later.
        scene.steps(38);
        Assert.False(scene.game.isFinishMove);
        scene.steps(2);
        Assert.Equal((1f, 1f), (DeltaTimeController.enemy, puppet.cachedAnimator.Speed));
    }

    [Theory]
    [InlineData(false, "fetch ask")]
    [InlineData(true, "")]
    public async Task The_way_out_of_a_place_won_for_the_first_time_gets_the_question_ready(bool wasCleared, string told)
    {
        SystemManager.current.stageData = ResourceLoader.getWorldmapData(PlaceId.Euroza);
        if (wasCleared) GameData.current.setCleared(PlaceId.Euroza, true);
        scene.add(new EnemyManager());
        scene.world.Spawn(Portals.of(PortalType.Hidden));
        var slime = scene.world.Spawn(Slimes.slime).Get<EnemySlime>()!;
        scene.steps(2);
        // The portal stays hidden while the slime lives, so nothing may have been fetched yet.
        Assert.Empty(scene.achievements.told);
        slime.kill();
        scene.steps(3);
        // Only a first victory has fetched the question, so only then does the request succeed;
        // the second one must fail and leave no further `ask` in the list.
        Assert.Equal(!wasCleared, await SystemManager.current.requestReview());
        Assert.False(await SystemManager.current.requestReview()); // what was fetched serves once
        Assert.Equal(told, string.Join(' ', scene.achievements.told));
    }
}
