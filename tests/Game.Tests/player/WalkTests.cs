/// <summary>Walking with a pad in the hand.</summary>
public sealed class WalkTests : IDisposable
{
    readonly HeroScene scene = new();
    /// <summary>
    /// Asked of the scene at each use and not kept, so it is the scene's present hero also after
    /// another scene has been entered.
    /// </summary>
    Player hero => scene.hero;

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Neither_a_light_first_push_nor_a_click_of_the_mouse_holds_him_up()
    {
        scene.world.Devices.Tilt(new(0.3f, 0));
        scene.steps(2);
        Assert.True(hero.isState(PlayerStateId.Run));
        // The click comes from another device while the stick is still tilted, and the ten frames
        // watched afterwards must report nothing.
        scene.world.Devices.Touch(0, default, true, DeviceKind.Mouse);
        Assert.Empty(scene.watch(10));
    }

    /// <summary>With few pictures a second a quick tap lasts one step.</summary>
    [Fact]
    public void The_shortest_push_turns_him_round()
    {
        // A push of a single frame; the three steps below give him time to turn, and pi is to the
        // left.
        scene.push(-1, 0, 1);
        scene.steps(3);
        Assert.Equal(MathF.PI, hero.moveDirection, 1e-3f);
    }

    [Fact]
    public void Who_lets_go_of_two_keys_one_after_the_other_still_looks_where_both_have_led_him()
    {
        scene.push(1, 1, 10);
        scene.steps(10);
        scene.push(1, 0, 3);
        // The six frames cover the three in which only one key is down and three more without any.
        // Through all of them he must keep pi / 4, the direction of (1, 1).
        for (int i = 0; i < 6; i++)
        {
            scene.steps(1);
            Assert.Equal(MathF.PI / 4, hero.moveDirection, 1e-3f);
        }
    }

    [Theory, InlineData(1, false), InlineData(-1, true)]
    public void Straight_up_or_down_he_keeps_the_side_that_he_faces(int side, bool isLeft)
    {
        scene.push(side, 0, 4);
        scene.steps(6);
        scene.push(0, 1, 4);
        scene.steps(6);
        Assert.Equal(isLeft, hero.isFlip);
        // Leans slightly to the side he does not face: after a push to the right this is (-0.05,
        // -1), a little left of straight down, and must not turn him.
        scene.push(-0.05f * side, -1, 20); // a thumb is never quite still
        scene.press("AttackA");
        scene.steps(10);
        Assert.Equal(isLeft, hero.isFlip);
    }

    [Fact]
    public void Only_who_walks_leaves_steps_also_with_a_drawn_bow()
    {
        hero.weaponA = scene.make(WeaponKind.Bow);
        scene.press("AttackA", 40);
        scene.steps(10);
        // He has drawn his bow but stands, so nothing may be emitted yet. The button is held for
        // 40 frames, and the bow is still drawn when he walks below.
        Assert.DoesNotContain(hero.FootSteps, static steps => steps.IsEmitting);
        scene.push(1, 0, 10);
        scene.steps(10);
        Assert.Contains(hero.FootSteps, static steps => steps.IsEmitting);
    }

    [Fact]
    public void On_ice_he_slides_on_without_a_stop_when_he_lets_go_of_the_stick()
    {
        hero.warp(hero.position + new Vector3(10, 3.5f, 0) * SceneObjectUtil.CellSize);
        scene.push(1, 0, 15);
        scene.steps(15);
        // The push lasted exactly the 15 frames stepped, so he gets no more input here. The lower
        // limit catches a stop in any single frame, the upper one a sudden jerk.
        expectSteps(10, 1, 1.3f);
    }

    /// <summary>
    /// Three ways onto the ice are tried: a blow, being set down there, and a roll out of an
    /// attack. Before each he runs to the left, and that run must not come back as a slide.
    /// </summary>
    [Fact]
    public void Ice_does_not_carry_him_the_way_he_ran_before_he_came_there()
    {
        var start = hero.position;
        hero.warp(cell(7.4f));
        scene.push(-1, 0, 5);
        scene.steps(30);
        hero.pushBack(2, 0); // a blow throws him onto it
        expectRest();
        hero.warp(cell(7.4f));
        scene.push(-1, 0, 5);
        scene.steps(5);
        hero.warp(cell(10)); // the map brings him there, or a fall
        expectRest();
        hero.warp(cell(7.4f));
        scene.push(-1, 0, 10);
        scene.steps(10);
        scene.press("AttackA");
        scene.steps(8);
        scene.push(1, 0, 30);
        scene.press("Dodge"); // right out of a blow
        scene.steps(40);
        expectRest();

        // Counted in cells from where he started, not from where he is, so that he can be put back
        // at the same place for each part.
        Vector3 cell(float x) => start + new Vector3(x, 3.5f, 0) * SceneObjectUtil.CellSize;

        void expectRest()
        {
            // Ten frames are left for the blow or the roll to run out; after that not even the
            // smallest movement is allowed.
            scene.steps(10);
            float x = hero.position.X;
            scene.steps(10);
            Assert.Equal(x, hero.position.X);
        }
    }

    [Theory, InlineData(false, 0), InlineData(false, -1), InlineData(true, 0), InlineData(true, -1)]
    public void Who_has_run_against_a_wall_or_a_barrel_on_ice_gets_away_from_it_at_once(bool isBarrel, float aside)
    {
        hero.warp(hero.position + new Vector3(10, 3.5f, 0) * SceneObjectUtil.CellSize);
        var ahead = hero.position + new Vector3(2 * SceneObjectUtil.CellSize, 0, 0);
        if (isBarrel) scene.world.Spawn(Hazards.barrel, ahead);
        else TerrainManager.Instance!.blockade(ahead);
        scene.push(1, 0, 60);
        scene.steps(60);
        float start = hero.position.X;
        scene.push(-1, aside, 20);
        scene.steps(20);
        // At least 10 in 20 frames shows that he is not held by the speed with which he pressed
        // against the obstacle.
        Assert.InRange(start - hero.position.X, 10, 25);
    }

    /// <summary>Also if he presses the direction a frame after the roll.</summary>
    [Theory, InlineData(false, 0), InlineData(true, 0), InlineData(false, 1)]
    public void Who_has_run_against_a_wall_on_ice_rolls_away_from_it_as_far_as_ever(bool isStriking, int late)
    {
        hero.weaponA = scene.make(WeaponKind.Sword);
        hero.warp(hero.position + new Vector3(10, 3.5f, 0) * SceneObjectUtil.CellSize);
        TerrainManager.Instance!.blockade(hero.position + new Vector3(2 * SceneObjectUtil.CellSize, 0, 0));
        // For a late press the push lasts one frame longer, so he still leans against the wall in
        // the frame in which Dodge goes down. Only then does rollBack push to the left.
        scene.push(1, 0, 60 + late);
        scene.steps(60);
        if (isStriking) scene.press("AttackA");
        scene.steps(isStriking ? 20 : 0);
        if (late > 0) scene.press("Dodge");
        scene.steps(late);
        Assert.InRange(rollBack(20), 55, 75);
    }

    [Fact]
    public void A_roll_back_does_not_end_his_slide_on_open_ice()
    {
        // Each row is 40 wide, as in 1 + 38 + 1 for the ice and 5 + 34 + 1 for the row with the
        // hero. He starts near the left end and has a long way to gather speed.
        string wall = new('#', 40), ice = $"#{new string('~', 38)}#";
        scene.enter(() => PlayScenes.handMade("Ice", GameMode.Default, BiomeId.Snow, [wall, ice, ice, $"#~~~@{new string('~', 34)}#", ice, ice, wall], []));
        scene.push(1, 0, 90);
        scene.steps(90);
        // From the wall he gets at least 55 in 20 frames; here he may get no more than 40 even in
        // 60, since the slide to the right still works against him.
        Assert.InRange(rollBack(60), 0, 40);
    }

    /// <summary>How far he gets to the left.</summary>
    float rollBack(int frames)
    {
        float start = hero.position.X;
        scene.push(-1, 0, frames);
        scene.press("Dodge");
        scene.steps(frames);
        return start - hero.position.X;
    }

    [Fact]
    public void Ice_carries_nobody_away_from_a_talk()
    {
        hero.warp(hero.position + new Vector3(10, 3.5f, 0) * SceneObjectUtil.CellSize);
        scene.push(1, 0, 15);
        scene.steps(15);
        GameView.Instance!.showMessage("Well", "", _ => { }, () => false);
        // Two frames are allowed for the talk to begin and stop him, and from then on his place
        // must stay exactly the same.
        scene.steps(2);
        var place = hero.position;
        scene.steps(10);
        Assert.Equal(place, hero.position);
        scene.push(-1, 0, 60); // but whoever wants to go goes
        scene.steps(60);
        Assert.True(hero.position.X < place.X - SceneObjectUtil.CellSize);
    }

    [Fact]
    public void Who_draws_his_bow_as_he_runs_or_lets_it_go_runs_on()
    {
        hero.weaponA = scene.make(WeaponKind.Bow);
        scene.push(1, 0, 40);
        scene.steps(10);
        // The bow is drawn for ten frames, so the 20 that are checked cover the drawing and the
        // time after the release. The stick is pushed throughout, as 10 + 20 is less than 40.
        scene.press("AttackA", 10);
        expectSteps(20, 1.5f, 2.3f);
    }

    /// <summary>In each frame he gets on so far to the right.</summary>
    void expectSteps(int frames, float least, float most)
    {
        for (int i = 0; i < frames; i++)
        {
            // Each frame is measured by itself, because a stop of one frame would be lost in the
            // sum of them all.
            float x = hero.position.X;
            scene.steps(1);
            Assert.InRange(hero.position.X - x, least, most);
        }
    }

    [Fact]
    public void He_is_seen_where_he_is_from_his_first_step_to_his_last()
    {
        scene.push(1, 0, 10);
        // Two frames more than the push lasts, so that the stop is looked at too.
        for (int i = 0; i < 12; i++)
        {
            scene.steps(1);
            Assert.Equal(0, Vector3.Distance(hero.position, hero.Stand!.Position), 0.01);
        }
    }

    [Fact]
    public void The_hero_does_not_tremble_in_a_corner()
    {
        hero.warp(new(0, 100, 0));
        scene.push(1, 0.2f, 260);
        // 250 frames bring him into the corner, and the eight below still lie within the push of
        // 260. What is seen of him must stand still, while his own position may differ from it by
        // less than 3.
        scene.steps(250);
        var place = hero.Stand!.Position;
        for (int i = 0; i < 8; i++)
        {
            scene.steps(1);
            Assert.Equal(0, Vector3.Distance(place, hero.Stand.Position), 0.01);
            Assert.True(Vector3.Distance(place, hero.position) < 3);
        }
    }

    /// <summary>No stick is pushed quite straight.</summary>
    [Fact]
    public void A_wall_carries_nobody_along_who_leans_against_it()
    {
        // Nine cells make a wall from -16 to 240, so he is far from either end and cannot be led
        // round it.
        for (int i = -4; i <= 4; i++) TerrainManager.Instance!.blockade(new(112, 112 + i * 32, 0));
        hero.warp(new(60, 112, 0));
        scene.push(1, 0.2f, 60);
        scene.steps(60);
        Assert.InRange(hero.position.Y, 112, 160);
    }

    /// <summary>
    /// The numbers at the end place the cells at 112 - i * 32: 0, 1 and 2 stand at 112, 80 and 48,
    /// and -1 at 144. In the third row nothing stands at 80, and he slips through there.
    /// </summary>
    [Theory]
    [InlineData(true, 92, 0)]
    [InlineData(false, 92, 0, 1, 2)]
    [InlineData(true, 92, 0, -1, 2, 3)] // a gap
    [InlineData(true, 112, 0, -1, -2)] // his feet are half a cell from the near end
    public void Round_the_last_bit_of_a_wall_he_is_led_and_along_it_he_is_not(bool getsRound, float y, params int[] cells)
    {
        foreach (int i in cells) TerrainManager.Instance!.blockade(new(112, 112 - i * 32, 0));
        hero.warp(new(60, y, 0));
        scene.push(1, 0, 120);
        scene.steps(120);
        // Either he is past the wall and has left his line, or he is still before it at exactly
        // the height at which he started. Any mixture of the two fails.
        Assert.Equal(getsRound ? (true, false) : (false, true), (hero.position.X > 130, hero.position.Y == y));
    }
}
