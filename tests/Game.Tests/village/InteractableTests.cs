/// <summary>
/// Plays presses of the attack button to a hero among things he can use, and counts what was used.
/// The constructor adds the managers and the input before the hero and steps once, so that they are
/// ready for the first press. submit sends a press through the devices and waits until input is
/// free again; the InteractableManager then has chosen its target by distance, state and lock.
/// </summary>
public class InteractableTests
{
    sealed class Thing : InteractableBase
    {
        /// <summary>
        /// Counts the uses, so a press that is lost or works twice shows up.
        /// </summary>
        public int used;
        public InteractLockType why;
        public bool isEmpty;
        public override float range => 64;
        public override bool isActive => !isEmpty;
        public override InteractLockType lockType => why;
        public override void onInteract() => used++;
    }

    readonly PlayScene scene = new();
    readonly Hero hero;
    readonly InteractableManager registry;

    public InteractableTests()
    {
        scene.add(new EnemyManager());
        scene.add(new AppInput());
        registry = scene.add(new InteractableManager());
        hero = scene.addHero(0, 0);
        scene.steps();
    }

    void submit()
    {
        AppInput.Instance!.addMask(InputButton.AttackA); // he would strike where there is nothing to use
        scene.world.Devices.Play("AttackA", 1);
        scene.steps(12); // as long as input stays restricted behind it
    }

    [Fact]
    public void The_nearest_usable_thing_gets_the_press_and_of_two_the_first()
    {
        // Both near things are 30 away in the plane. The depth of 9 must not count, since it would
        // make the first one the farther and let the second win.
        var (far, first, second) = (scene.add(new Thing(), new(64, 0, 0)), scene.add(new Thing(), new(0, 30, 9)), scene.add(new Thing(), new(0, -30, 0)));
        submit();
        // With both near ones empty, the thing at 64 is next, just at the edge of its range.
        first.isEmpty = second.isEmpty = true;
        submit();
        Assert.Equal((1, 1, 0), (far.used, first.used, second.used));

        hero.warp(new(-40, 0, 0)); // out of reach, also with the step of his blow
        submit();
        Assert.Null(registry.targetInteractable);
        Assert.Equal(1, far.used);
    }

    [Fact]
    public void Whoever_clicks_a_talk_away_begins_it_anew_only_after_a_rest_but_may_turn_to_something_else()
    {
        var (person, portal) = (scene.add(new Thing(), new(30, 0, 0)), scene.add(new Thing { isEmpty = true }, new(20, 0, 0)));
        talk();
        // These two presses come too soon after the talk and do nothing; twelve quiet frames later
        // the person can be used again.
        submit();
        submit();
        Assert.Equal(1, person.used);
        scene.steps(12);
        talk();
        Assert.Equal(2, person.used);
        // The portal is nearer than the person and was not the one talking, so it needs no rest.
        portal.isEmpty = false;
        submit();
        Assert.Equal(1, portal.used);

        void talk()
        {
            submit();
            registry.isTalking = true;
            scene.steps(1);
        }
    }

    [Fact]
    public void The_sign_of_a_thing_grows_as_long_as_a_press_would_use_it()
    {
        var thing = scene.add(new Thing(), new(60, 0, 0));
        var icon = scene.add(new Icon { Renderer = new SpriteRenderer(), IconData = [Sprite.Missing, Sprite.Missing], target = thing });
        // At 0 the thing is 60 away and within its range of 64, at -10 it is 70 away. A lock keeps
        // the size at 1 even within reach.
        Assert.True(sizeAt(0) > 1.2f);
        Assert.Equal(1, sizeAt(-10));
        thing.why = InteractLockType.Locked;
        Assert.Equal(1, sizeAt(0));

        float sizeAt(float x)
        {
            hero.warp(new(x, 0, 0));
            scene.steps(12);
            return icon.Object.LocalScale.X;
        }
    }

    [Fact]
    public void Nothing_is_used_while_it_is_locked_or_somebody_talks_or_the_hero_is_busy()
    {
        // One obstacle at a time: a lock, a pause, the state Die with hit points left, and then no
        // hit points. Each has its own press, and the thing is still displayed at the end.
        var thing = scene.add(new Thing { why = InteractLockType.Locked }, new(30, 0, 0));
        submit();
        thing.why = InteractLockType.None;
        scene.game.requestPause();
        submit();
        scene.game.resume();
        scene.steps(12);
        hero.setState(PlayerStateId.Die, true);
        submit();
        hero.setHP(0);
        submit();
        Assert.Equal((0, true), (thing.used, thing.isDisp));
    }
}
