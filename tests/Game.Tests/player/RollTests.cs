/*
 * Rolls the hero across open floor and pits and checks distance, timing, protection and where he
 * ends up. Each test places him in a fresh HeroScene, sets a direction, presses Dodge and then
 * steps or watches the frames. Directions are angles in radians, with pi pointing to smaller X,
 * and places are mostly counted in cells from where he starts. A roll lasts 22 frames and a fall
 * shows only when it ends, so the frame at which a test interferes decides what it covers.
 */
using static app.PlayerStateId;

/// <summary>The roll: how far, how long, what it spares him, and where it may end.</summary>
public sealed class RollTests : IDisposable
{
    const float Cell = SceneObjectUtil.CellSize;

    readonly HeroScene scene = new();
    Player hero => scene.hero;

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// Both rows cover the same time, 22 single frames or 11 double ones, and must give the same 74
    /// of distance, within 0.1. By then the roll must also be over.
    /// </summary>
    [Theory]
    [InlineData(World.Frame, 22)]
    [InlineData(2 * World.Frame, 11)]
    public void A_roll_is_as_long_at_any_pace(float seconds, int updates)
    {
        var start = hero.position;
        scene.press("Dodge");
        for (int i = 0; i < updates; i++) scene.world.Step(seconds);
        Assert.Equal(74, hero.position.X - start.X, 0.1);
        Assert.False(hero.isState(Dodge));
    }

    [Fact]
    public void The_next_one_comes_when_he_has_got_his_breath_back()
    {
        scene.press("Dodge", 3);
        scene.steps(24);
        // Held through frames 25 to 31 after the first press, the button starts nothing. After one
        // more frame a new press works at once, in frame 33, which watch reports as its frame 0.
        scene.press("Dodge", 7);
        Assert.DoesNotContain(scene.watch(7), change => change.state == Dodge);
        scene.steps(1);
        scene.press("Dodge");
        Assert.Equal([(0, Dodge)], scene.watch(1));
    }

    /// <summary>He stands, or runs the other way until then.</summary>
    [Theory, InlineData(0), InlineData(3)]
    public void A_direction_that_comes_a_moment_after_the_press_still_leads_it(int run)
    {
        float start = hero.position.X;
        scene.push(1, 0, run);
        scene.press("Dodge");
        scene.steps(3);
        // The left turn comes three frames after the press. To end more than a cell to the left,
        // the roll must take this direction and make up for what was run to the right.
        scene.push(-1, 0, 22);
        scene.steps(18);
        Assert.Equal((true, true), (hero.isFlip, hero.position.X < start - Cell));
    }

    /// <summary>No two fingers come down or up in the same frame.</summary>
    [Theory, InlineData(0, 1), InlineData(1, 0)]
    public void Two_keys_lead_it_aslant_whichever_comes_first(int x, int y)
    {
        scene.press("Dodge");
        scene.push(x, y, 1);
        scene.steps(1);
        // One key comes first, both are down for two frames, then the second is let go again. The
        // roll must take the slant of pi / 4 from the middle part and not fall back to a single
        // axis when the key is released.
        scene.push(1, 1, 2);
        scene.steps(2);
        scene.push(x, y, 2);
        scene.steps(10);
        Assert.Equal(MathF.PI / 4, hero.moveDirection, 1e-3f);
    }

    [Fact]
    public void Its_first_frames_let_blows_pass_and_the_very_first_reward_him()
    {
        hero.characterData.classId = (byte)PlayerClass.Warrior;
        int life = hero.hp;
        // The number is how many frames pass between the press and the blow. Frames 0 to 7 avoid
        // it and count as a just dodge, 8 to 15 only avoid it, and at 16 it hurts.
        foreach (var (frame, isHurt, isJust) in new[] { (0, false, true), (7, false, true), (8, false, false), (15, false, false), (16, true, false) })
        {
            hero.fillHP();
            scene.press("Dodge");
            scene.steps(frame);
            scene.strike();
            Assert.Equal((isHurt, isJust), (hero.hp < life, hero.isJustDodge));
            // Lets the roll, its rest and the protection after a hit run out, so the rows do not
            // affect one another.
            scene.steps(130);
        }
    }

    [Theory]
    [InlineData(PlayerClass.Fighter)]
    [InlineData(PlayerClass.Traveller)]
    public void The_skill_of_a_roll_at_the_last_moment_reaches_enemies_nearby(PlayerClass trade)
    {
        hero.characterData.classId = (byte)trade;
        hero.characterData.raiseSkillLevel((int)trade, (int)SkillKind.Dodge);
        var goblin = GameManager.Instance!.generateEnemy(hero.position + new Vector3(60, 0, 0), 20, Goblins.goblin);
        scene.steps(2);
        scene.press("Dodge");
        // Struck straight after the press, within the frames that count as a just dodge.
        scene.strike();
        scene.steps(2);
        // Each line checks both classes: the Fighter must wound the goblin without slowing it, the
        // Traveller slow it without wounding it.
        Assert.Equal(trade == PlayerClass.Fighter, goblin.hp < goblin.maxHP);
        Assert.Equal(trade == PlayerClass.Traveller, goblin.localTimeScale < 1);
    }

    [Fact]
    public void He_rolls_over_a_narrow_pit_and_falls_into_a_wide_one()
    {
        var entrance = hero.position;
        // Takes its start in cells from the entrance, so the same row can be tried at different
        // columns, and rolls to the left.
        void rollLeftFrom(float column, float row)
        {
            hero.warp(entrance + new Vector3(column, row, 0) * Cell);
            hero.moveDirection = MathF.PI;
            scene.press("Dodge");
        }

        rollLeftFrom(-7, -4);
        Assert.DoesNotContain(scene.watch(40), change => change.state == Fall);
        // From column -7 he must pass column -9 without a fall, which shows that he really crossed
        // the gap.
        Assert.True(hero.position.X < entrance.X - 9 * Cell);

        hero.initializeHP(200);
        rollLeftFrom(0, -4);
        // Frame 21, counted from 0, is the last of the 22 frames of a roll: over the pit he is
        // carried to the end and only then falls.
        Assert.Contains((21, Fall), scene.watch(24));
        var pit = hero.position;
        scene.strike(new() { BaseDamage = 10, Knockback = 8 });
        scene.steps(2);
        Assert.Equal(pit, hero.position); // nobody knocks him out of it
        scene.steps(33);
        // The fall and the blow during it cost 5 of 200 together. He is put back at the edge, at
        // most half a cell left of where he started.
        Assert.Equal(195, hero.hp);
        Assert.InRange(hero.position.X, entrance.X - Cell / 2, entrance.X);

        rollLeftFrom(0, -4);
        // One frame before the roll would turn into a fall, so the deadly blow meets him while he
        // is still over the pit.
        scene.steps(20);
        hero.setHP(1);
        scene.strike();
        scene.steps(80);
        Assert.True(hero.isDeadEnd); // beside the pit over which he was beaten
        Assert.InRange(hero.position.X, entrance.X - Cell / 2, entrance.X);
        hero.revive();
        Assert.InRange(hero.position.X, entrance.X - Cell / 2, entrance.X);
    }

    [Fact]
    public void Whoever_presses_again_on_his_way_into_a_pit_falls_once()
    {
        hero.warp(hero.position + new Vector3(0, -4, 0) * Cell);
        hero.moveDirection = MathF.PI;
        scene.press("Dodge");
        // Twelve frames in he is still rolling, so the second press comes before the fall, and a
        // second roll or fall out of it would be counted.
        scene.steps(12);
        scene.press("Dodge");
        Assert.Single(scene.watch(100), change => change.state == Fall);
    }

    /// <summary>The map brings him there whatever he is doing.</summary>
    [Theory, InlineData(12), InlineData(30)]
    public void Whoever_goes_to_the_exit_as_he_rolls_over_a_pit_or_falls_into_it_stays_there(int frame)
    {
        var exit = hero.position + new Vector3(6, 0, 0) * Cell;
        hero.warp(hero.position + new Vector3(0, -4, 0) * Cell);
        hero.moveDirection = MathF.PI;
        scene.press("Dodge");
        // After 12 frames he is still rolling over the pit; after 30 the fall, which starts in the
        // 22nd, is under way. Neither may pull him back from the exit later.
        scene.steps(frame);
        GameManager.Instance!.warpPlayers(exit);
        scene.steps(60);
        Assert.InRange(VectorMath.distance2D(exit, hero.position), 0, 2 * Cell);
    }

    [Fact]
    public void Whoever_goes_to_the_exit_in_a_blow_does_nothing_there_that_was_pressed_before()
    {
        scene.press("AttackA");
        scene.steps(5);
        // Pressed during the blow, so it could still be waiting when he arrives. Sixty frames
        // without a new state show that it was dropped.
        scene.press("Dodge");
        scene.steps(2);
        GameManager.Instance!.warpPlayers(hero.position + new Vector3(6, 0, 0) * Cell);
        hero.setState(Wait);
        Assert.Empty(scene.watch(60));
    }

    [Fact]
    public void Whoever_is_pushed_over_the_edge_as_he_rolls_comes_back_to_firm_ground()
    {
        hero.warp(hero.position + new Vector3(0, -4, 0) * Cell);
        scene.push(-1, 0, 40);
        scene.steps(41);
        // He has walked against the pit until it held him, so this is the last firm place and the
        // one he must come back to.
        var edge = hero.position;
        // Puts him 24 out over the pit. The roll then runs along Y, so it cannot carry him back to
        // the edge by itself.
        hero.position -= new Vector3(24, 0, 0);
        hero.moveDirection = -MathF.PI / 2;
        scene.press("Dodge");
        Assert.Contains(scene.watch(70), change => change.state == Fall);
        Assert.Equal(edge.X, hero.position.X, 1f);
    }

    [Fact]
    public void Nobody_is_pushed_over_a_pit_that_is_wider_than_his_roll()
    {
        hero.warp(hero.position + new Vector3(0, -4, 0) * Cell);
        var start = hero.position;
        hero.moveDirection = MathF.PI;
        scene.press("Dodge");
        scene.steps(10);
        // Moves him 60 further in the middle of the roll, more than the rest of it could make up
        // for. He must end at the X where he started, within 1.
        hero.position -= new Vector3(60, 0, 0);
        scene.steps(60);
        Assert.Equal(start.X, hero.position.X, 1f);
    }

    /// <summary>
    /// Each row is an offset from his starting place and a direction: one roll goes left, the other
    /// towards smaller Y. In neither may a fall begin within 40 frames, well after the roll is
    /// over.
    /// </summary>
    [Theory, InlineData(-180, -128, MathF.PI), InlineData(-256, -30, -MathF.PI / 2)]
    public void The_edge_of_a_pit_holds_him_whichever_way_he_rolls(float x, float y, float direction)
    {
        hero.warp(hero.position + new Vector3(x, y, 0));
        hero.moveDirection = direction;
        scene.press("Dodge");
        Assert.DoesNotContain(scene.watch(40), change => change.state == Fall);
    }
}
