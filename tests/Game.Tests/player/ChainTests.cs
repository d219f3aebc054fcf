/*
 * Presses keys for a sword hero and checks in which frame each blow, roll or potion answers and in
 * which direction it goes. press and push hold a button or the stick for a number of frames, steps
 * lets time pass, and watch steps too and returns the states entered, each with its frame counted
 * from that call. The expected numbers are therefore the lengths of the blows, and change with
 * them. Each test has a scene of its own, which Dispose ends.
 */
using static app.PlayerStateId;

/// <summary>When blows follow each other, to the frame.</summary>
public sealed class ChainTests : IDisposable
{
    readonly HeroScene scene = new(WeaponKind.Sword);

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Who_holds_the_button_goes_through_the_chain_and_who_taps_strikes_once()
    {
        scene.press("AttackA", 90);
        // Held, the blows last 22, 26 and 36 frames, and after the third the chain starts over
        // with the first.
        Assert.Equal([(0, Attack_SwordA), (22, Attack_SwordB), (48, Attack_SwordC), (84, Attack_SwordA)], scene.watch(90));
        scene.steps(60);
        Assert.True(scene.hero.isState(Wait));

        scene.press("AttackA");
        Assert.Equal([(0, Attack_SwordA), (32, Wait)], scene.watch(60));
        scene.press("AttackA");
        // After a rest the chain begins with the first blow again, not with the second.
        Assert.Equal([(0, Attack_SwordA)], scene.watch(20));
    }

    [Theory]
    [InlineData("Dodge", 2, 16, Dodge)] // kept at any time, and let go early
    [InlineData("AttackA", 14, 22, Attack_SwordB)]
    [InlineData("AttackA", 4, 32, Wait)] // too early to be kept
    public void A_press_during_a_blow_is_kept_and_let_go_as_soon_as_it_may(string action, int pressed, int answered, PlayerStateId answer)
    {
        scene.press("AttackA");
        scene.steps(pressed);
        scene.press(action);
        var (frame, state) = scene.watch(40)[0];
        // watch counts from the press: one made in frame 14 and answered 8 frames later is
        // answered in frame 22.
        Assert.Equal((answered, answer), (frame + pressed, state));
    }

    /// <summary>Both keys are let go before the blow is over.</summary>
    [Theory, InlineData("Dodge"), InlineData("AttackA")]
    public void A_press_that_is_kept_goes_where_the_stick_pointed_with_it(string action)
    {
        scene.press("AttackA");
        scene.steps(13);
        scene.push(-1, 1, 1);
        scene.press(action, 2);
        scene.steps(1);
        scene.push(-1, 0, 1); // one key goes up before the other
        scene.steps(12);
        // The stick pointed up and left when the button went down. Straight left, where it points
        // a moment later, would give a full pi.
        Assert.Equal(MathF.PI * 3 / 4, scene.hero.moveDirection, 1e-3f);
    }

    /// <summary>He ran aslant until a moment ago.</summary>
    [Theory, InlineData(0), InlineData(2)]
    public void A_blow_goes_where_the_key_points_that_is_still_held(int late)
    {
        scene.push(1, 1, 10);
        scene.steps(10);
        scene.push(1, 0, 20);
        scene.steps(late);
        scene.press("AttackA");
        scene.steps(10);
        // The slant that he ran before would still give a quarter of pi.
        Assert.Equal(0, scene.hero.moveDirection, 1e-3f);
    }

    [Theory, InlineData(1), InlineData(60)]
    public void Who_taps_a_direction_in_the_midst_of_a_blow_turns_after_it_and_strikes_there_if_he_holds_the_button_on(int held)
    {
        scene.press("AttackA", held);
        scene.steps(5);
        scene.push(-1, 0, 4);
        // Frame 40 lies behind the end of a single blow, in frame 32, and within the second blow
        // of a held button, which begins in frame 22.
        scene.steps(35);
        Assert.Equal(MathF.PI, scene.hero.moveDirection, 1e-3f);
    }

    [Fact]
    public void A_potion_called_for_during_a_chain_comes_between_two_blows()
    {
        scene.hero.data.setPotions(2);
        scene.hero.setHP(1);
        scene.press("AttackA", 120);
        scene.steps(4);
        scene.press("Potion");
        scene.steps(60);
        Assert.Equal((1, true), (scene.hero.potion, scene.hero.hp > 1));
        // The button is still held, so the chain has gone on after the drink.
        Assert.False(scene.hero.isState(Wait));
    }

    [Fact]
    public void A_potion_called_for_as_a_long_skill_begins_comes_at_its_end()
    {
        scene.hero.data.setPotions(1);
        scene.hero.setHP(1);
        scene.hero.currentWeapon = scene.make(WeaponKind.Flail);
        scene.hero.setState(Skill2_Flail);
        scene.press("Potion");
        // Long enough for the skill and the drink after it, so that he stands in Wait again.
        scene.steps(220);
        Assert.Equal((0, true), (scene.hero.potion, scene.hero.isState(Wait)));
    }
}
