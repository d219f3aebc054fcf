/*
 * Pins down the order in which a model's states are entered, updated, finished and left, and how
 * actions and sequences share their frames. States made with create write notes of what happens to
 * them, and takeNotes returns what was noted since it was last called; those made with createState
 * stay silent. A test defines its states, enters one, steps the scene and compares the notes or
 * its own counters. Entering happens within setState, everything else in the steps after it.
 */
using State = Puppet.State;

public class StateTests
{
    readonly PlayScene scene = new();
    readonly Puppet puppet;

    public StateTests() => puppet = scene.add(new Puppet());

    [Fact]
    public void A_finished_state_hands_over_in_the_next_frame_and_the_new_one_is_updated_in_it()
    {
        puppet.create(State.A).addWait(3).addFinishedEvent(() => puppet.setState(State.B));
        puppet.create(State.B).addWait(0);
        puppet.setState(State.A);
        Assert.Equal("A enter", puppet.takeNotes());

        scene.steps(2);
        Assert.Equal("A event, A update, A late, A event, A update, A late", puppet.takeNotes());
        scene.steps();
        // The wait of 3 ends in the third frame, but the finished event is raised only at the
        // start of the fourth.
        Assert.Equal("A event, A update, finish, A late, finish", puppet.takeNotes());
        scene.steps();
        // The event comes before the update, so B is entered in time to be updated in the same
        // frame. Its own event step is left out in this frame.
        Assert.Equal("A finished, A exit, B enter, B update, finish, B late, finish", puppet.takeNotes());
        scene.steps();
        Assert.Equal("B finished, B update, finish, B late, finish", puppet.takeNotes());
    }

    [Fact]
    public void A_state_set_by_an_action_is_updated_from_the_next_frame_on_but_late_in_this_one()
    {
        puppet.create(State.A).addEveryFrame(() => puppet.setState(State.B));
        puppet.create(State.B).addEmpty();
        puppet.setState(State.A);
        // Throws away the note of entering A.
        puppet.takeNotes();
        scene.steps();
        // A leaves in the midst of its own update, and the late step goes to whichever state is
        // current by then.
        Assert.Equal("A event, A update, A exit, B enter, B late", puppet.takeNotes());
        scene.steps();
        Assert.Equal("B event, B update, B late", puppet.takeNotes());
    }

    [Fact]
    public void A_state_can_be_left_before_its_later_actions_have_begun()
    {
        // The call runs on entry, so A is left before the sequence behind it has started; leaving
        // must cope with an action that never began.
        puppet.createState(State.A).addCall(() => puppet.setState(State.B)).addAction(puppet.createSequence().addAction(new ParticleAction(0, true)));
        puppet.createState(State.B);
        puppet.setState(State.A);
        Assert.True(puppet.isState(State.B));
    }

    [Fact]
    public void The_same_state_is_entered_anew_only_by_force_and_then_runs_its_full_length()
    {
        int frame = 0, ends = 0;
        puppet.create(State.A).addWait(2).addEveryFrame(() => { if (++frame == 4) puppet.setState(State.A, true); }).addFinishedEvent(() => ends++);
        puppet.setState(State.A);
        // Without force, setting the current state again changes nothing.
        puppet.setState(State.A);
        scene.steps(4);
        // The wait ends in frame 2, so the finished event comes in frames 3 and 4. Frame 4 then
        // enters A anew, which starts the wait again.
        Assert.Equal((2, false), (ends, puppet.currentState!.isFinished));
        scene.steps(2);
        // Frames 5 and 6 complete the second wait; its event would come only in frame 7, so ends
        // stays at 2.
        Assert.Equal((2, true), (ends, puppet.currentState.isFinished));
    }

    [Fact]
    public void An_unknown_state_falls_back_to_the_first_and_a_lock_lets_only_one_in()
    {
        foreach (var id in Enum.GetValues<State>()) puppet.createState(id);
        puppet.setState(State.C);
        puppet.setState(99);
        Assert.Contains("Invalid State[99]", Assert.Single(LoggedErrors.Take()).ToString());
        Assert.True(puppet.isState(State.A));

        puppet.lockedState = (int)State.D;
        puppet.setState(State.B);
        // The lock refuses B without falling back: he stays where he was.
        Assert.True(puppet.isState(State.A));
        puppet.setState(State.D);
        Assert.True(puppet.isState(State.D));
    }

    [Fact]
    public void Who_disposes_of_itself_while_leaving_a_state_enters_no_other()
    {
        var pool = new ObjectPool(() => { var made = new SceneObject("puppet"); made.Add(new Puppet()); return made; }, scene.game.temp);
        var pooled = pool.get<Puppet>()!;
        pooled.create(State.A).addExitEvent(() => pooled.dispose());
        pooled.create(State.B);
        pooled.setState(State.A);
        // Leaving A disposes of the puppet in the middle of this call, so B must not be entered
        // afterwards.
        pooled.setState(State.B);
        Assert.Null(pooled.currentState);
        Assert.Equal("A enter, A exit", pooled.takeNotes());

        // The exit event is still attached to the puppet that the pool returns.
        Assert.Same(pooled, pool.get<Puppet>());
        pooled.setState(State.A);
        pooled.dispose(); // its exit event does it again
        // The exit is noted once and the pool counts nobody, although dispose ran twice, one call
        // inside the other.
        Assert.Equal(("A enter, A exit", 0), (pooled.takeNotes(), pool.count));
    }

    [Fact]
    public void A_group_of_a_sequence_follows_in_the_frame_in_which_the_last_one_ends()
    {
        var told = new List<int>();
        int frame = 0;
        // The counter comes first, so the sequence already sees the number of the current frame.
        // The wait of 4 joins the group of the wait of 2, and the group lasts as long as its
        // longest member.
        puppet.createState(State.A).addEveryFrame(() => frame++).addAction(puppet.createSequence()
            .addWait(0).addCall(() => told.Add(frame))
            .addWait(2).addWait(4, true).addEveryFrame(() => told.Add(frame)));
        puppet.setState(State.A);
        scene.steps(9);
        // wait 0 ends in frame 1; the call's group ends in frame 2; the waits run in frames 3 to 6; the last step from frame 7 on
        Assert.Equal([1, 7, 8, 9], told);
    }

    [Fact]
    public void A_state_whose_sequence_ends_in_the_background_lasts_equally_long_every_time()
    {
        int calls = 0;
        puppet.createState(State.A).addAction(puppet.createSequence().addWait(5).addEveryFrame(() => calls++));
        puppet.createState(State.B);
        for (int run = 0; run < 3; run++)
        {
            calls = 0;
            puppet.setState(State.A);
            scene.steps(5);
            Assert.False(puppet.currentState!.isFinished);
            scene.steps();
            Assert.True(puppet.currentState.isFinished);
            scene.steps(2);
            // The wait ends in frame 5 and the calls come in frames 6, 7 and 8. A sequence that
            // did not go back to its first group on entry would give other numbers in the second
            // run.
            Assert.Equal(3, calls);
            puppet.setState(State.B);
        }
    }
}
