/// <summary>
/// Plays short clips on a figure of two parts and checks the pose of its arm, the clock and the
/// events. Figure builds the object in a world that moves only when a test steps it, so a test
/// starts a clip, steps and then reads the arm. Events take a way round: the animator's object also
/// carries an Ear, which passes them to the test class, and that collects them in told.
/// </summary>
public class AnimatorTests : IAnimationEvents
{
    readonly World world = new();
    readonly List<string> told = [];

    void IAnimationEvents.OnAnimationEvent(string name) => told.Add(name);

    sealed class Ear(IAnimationEvents to) : Component, IAnimationEvents
    {
        public void OnAnimationEvent(string name) => to.OnAnimationEvent(name);
    }

    static Clip Clip(string name, int length, bool loops, ClipEvent[]? events, params Key[] keys) => new(name, length, loops, [new("arm", keys)], events);

    /// <summary>
    /// The arm's joint lies at X 1, Y 2 of the body, and a clip's X counts from there: X 6 in a key
    /// shows as LocalPosition.X 7.
    /// </summary>
    Animator Figure(params Clip[] clips)
    {
        var sheet = new Sheet(new SheetFile("test", 0, [], clips, [new("man", [new("body", "", 0, 5), new("arm", "body", 1, 2)])]), []);
        return world.Spawn(() =>
        {
            var man = new SceneObject("man");
            man.Build(sheet, "man");
            man.Add(new Ear(this));
            man.Add(new Animator { Clips = sheet.Clips });
            return man;
        }).Get<Animator>()!;
    }

    void Steps(int count) { for (int i = 0; i < count; i++) world.Step(); }

    [Fact]
    public void The_new_state_is_current_at_once_and_the_old_pose_blends_out()
    {
        var animator = Figure(
            Clip("Up", 10, false, null, new Key(0) { Turn = 90 }),
            Clip("Down", 40, false, null, new Key(0) { Turn = -30, X = 4, Ease = Ease.Linear }, new Key(40) { Turn = -30, X = 8 }),
            new Clip("Rest", 10, true, []));
        var arm = animator.Object.Find("body/arm")!;
        animator.CrossFade(Animator.Hash("Up"), 60); // nothing blends into the first pose
        Steps(30);
        Assert.Equal(90, arm.LocalEuler.Z, 3);
        // 30 steps over a clip of length 10 give 3: the time runs on past the end, even though
        // this clip doesn't loop.
        Assert.Equal(3, animator.NormalizedTime, 3);

        animator.CrossFade(Animator.Hash("Down"), 20);
        Assert.Equal((Animator.Hash("Down"), 0f), (animator.CurrentHash, animator.NormalizedTime));
        Steps(1);
        // One step of a blend of 20 has left 90, but is still far from the new -30.
        Assert.InRange(arm.LocalEuler.Z, 60, 89);
        Steps(19);
        // The blend is over, so the turn is exactly -30; 20 of 40 steps lie halfway between X 4
        // and 8, and the joint adds 1.
        Assert.Equal((-30f, 1 + 6f), (arm.LocalEuler.Z, arm.LocalPosition.X));

        animator.Play("Rest"); // a part that a clip doesn't move goes back to its joint
        Steps(1);
        Assert.Equal((0f, 1f), (arm.LocalEuler.Z, arm.LocalPosition.X));
    }

    [Fact]
    public void A_part_that_was_moved_on_blends_out_from_where_it_was_seen()
    {
        var animator = Figure(Clip("Throw", 10, false, null, new Key(0) { X = 40 }), new Clip("Rest", 10, true, []));
        var arm = animator.Object.Find("body/arm")!;
        animator.Play("Throw");
        Steps(1);
        (arm.LocalPosition, arm.LocalEuler) = (new(1, 42, 0), new(0, 0, 80)); // thrown up instead of to the side, and turned over
        animator.CrossFade(Animator.Hash("Rest"), 4);
        Steps(1);
        // X is 1 both where the arm was seen and at its joint. A blend that began at the clip's
        // own pose would pull it towards 41.
        Assert.Equal(1, arm.LocalPosition.X, 3);
        Assert.InRange(arm.LocalPosition.Y, 20, 41);
        Assert.InRange(arm.LocalEuler.Z, 40, 79);
    }

    [Fact]
    public void What_jumps_from_picture_to_picture_is_in_its_place_at_once()
    {
        var animator = Figure(Clip("Wait", 10, true, null, new Key(0)), Clip("Leap", 10, false, null, new Key(0) { X = 40, Ease = Ease.Hold }));
        animator.Play("Wait");
        Steps(1);
        animator.CrossFade(Animator.Hash("Leap"), 4);
        Steps(1);
        Assert.Equal(1 + 40, animator.Object.Find("body/arm")!.LocalPosition.X, 3);
    }

    /// <summary>
    /// 25 frames pass a at 0, 10 and 20, b at 5, 15 and 25, c at 9 and 19, so the frame that a step
    /// ends on counts too. One long step must tell the same, in the same order, as 25 short ones.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 25, "a b c a b c a b")]
    [InlineData(true, 25, 1, "a b c a b c a b")]
    [InlineData(false, 1, 25, "a b c")]
    [InlineData(false, 7, 3, "a b c")]
    public void Events_are_told_once_a_round_however_long_the_steps(bool loops, int frames, int steps, string expected)
    {
        var animator = Figure(Clip("Hit", 10, loops, [new(0, "a"), new(5, "b"), new(9, "c")], new Key(0)));
        animator.Play("Hit");
        for (int i = 0; i < steps; i++) world.Step(frames / 60f);
        Assert.Equal(expected, string.Join(' ', told));
    }

    [Fact]
    public void Speed_and_hidden_parts_follow_the_clip()
    {
        var animator = Figure(Clip("Throw", 20, false, null, new Key(0), new Key(10) { Hidden = true }), new Clip("Rest", 10, true, []));
        var arm = animator.Object.Find("body/arm")!;
        animator.Speed = 0.5f;
        animator.Play("Throw");
        // At half speed 19 steps reach frame 9.5, just before the key at 10 that hides the arm;
        // the next step reaches it.
        Steps(19);
        Assert.True(arm.Active);
        Steps(1);
        Assert.False(arm.Active);
        animator.Play("Rest");
        Steps(1);
        Assert.True(arm.Active);
    }
}
