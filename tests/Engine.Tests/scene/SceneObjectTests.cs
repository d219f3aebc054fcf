/// <summary>
/// Pins down the order in which a world calls its components, and how places follow parents. Make
/// gives templates whose objects carry one Probe; Spawn or Load runs them, and the probes all write
/// to the shared list. Told returns that list and empties it, so each check sees only what came
/// since the last one.
/// </summary>
public class SceneObjectTests
{
    readonly World world = new();
    readonly List<string> told = [];

    /// <summary>
    /// Nothing is made until the world calls the template. The setup runs before the object is
    /// returned, so its actions are in place before the first update.
    /// </summary>
    Template Make(string name, Action<Probe>? setup = null) => () =>
    {
        var made = new SceneObject(name);
        var probe = made.Add(new Probe(name, told));
        setup?.Invoke(probe);
        return made;
    };

    string Told()
    {
        string all = string.Join(", ", told);
        told.Clear();
        return all;
    }

    [Fact]
    public void What_is_made_in_an_update_starts_before_its_late_update_and_is_updated_from_the_next_step_on()
    {
        SceneObject? child = null;
        // Spawn creates and shows at once, but the start waits for a step. The ??= lets only the
        // first update spawn b.
        world.Spawn(Make("a", a => a.Updating = () => child ??= world.Spawn(Make("b"))));
        Assert.Equal("a create, a show", Told());

        world.Step();
        Assert.Equal("a start, a update, b create, b show, b start, a late, b late", Told());
        world.Step();
        Assert.Equal("a update, b update, a late, b late", Told());
    }

    [Fact]
    public void What_is_destroyed_reads_as_missing_at_once_and_goes_when_the_step_ends()
    {
        var b = world.Spawn(Make("b"));
        var probe = b.Get<Probe>()!;
        // Destroy takes effect for Exists at once, while the object can still be read and
        // OnDestroy waits for the end of the step.
        world.Spawn(Make("a", a => a.LateUpdating = () => { b.Destroy(); Assert.False(b.Exists() || probe.Exists()); Assert.Equal("b", b.Name); }));
        // Hides b before the late updates, so b gets no late call and isn't hidden a second time
        // when it is destroyed.
        var c = world.Spawn(Make("c", x => x.Updating = () => b.Active = false));
        world.Step();
        Assert.EndsWith("c update, b hide, a late, c late, b destroy", Told());
        Assert.DoesNotContain(b, world.Roots);
    }

    [Fact]
    public void Showing_and_hiding_is_told_once_each_whoever_does_it()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent);
        var probe = child.Add(new Probe("p", told));
        // An object made without Spawn is inactive, so its probe isn't even created until the
        // parent is made active.
        Assert.Equal("", Told());

        parent.Active = true;
        probe.Enabled = false;
        child.Active = false;
        child.Active = true;
        // Switching the child off and on tells nothing, because the probe itself is still
        // disabled.
        Assert.Equal("p create, p show, p hide", Told());

        probe.Enabled = true;
        probe.Hiding = () => child.Active = false; // a second reason to hide, given inside the first
        parent.Active = false;
        parent.Active = true;
        // The child is now inactive by its own flag, so the parent's return shows nothing.
        Assert.Equal("p show, p hide", Told());
    }

    [Fact]
    public void A_child_that_moves_while_it_is_shown_makes_no_other_miss_its_turn()
    {
        var parent = new SceneObject("parent");
        foreach (string name in new[] { "a", "b", "c" }) new SceneObject(name, parent).Add(new Probe(name, told));
        var first = parent.Children[0];
        // Setting the same parent again moves the child to the end, here while the parent is going
        // through its children. The order of hiding, b, c, a, shows the move.
        first.Get<Probe>()!.Showing = () => first.SetParent(parent);
        parent.Active = true;
        parent.Active = false;
        Assert.Equal("a create, b create, c create, a show, b show, c show, b hide, c hide, a hide", Told());
    }

    [Fact]
    public void A_pooled_object_lives_again_without_being_created_or_started_again()
    {
        var a = world.Spawn(Make("a"));
        world.Step();
        a.Active = false;
        world.Step();
        a.Active = true;
        // Throws away the hide and show told so far; only the next step matters.
        Told();
        world.Step();
        Assert.Equal("a update, a late", Told());
    }

    [Fact]
    public void A_fault_ends_only_its_own_callback()
    {
        world.Spawn(Make("a", a => a.Updating = () => throw new InvalidOperationException()));
        world.Spawn(Make("b"));
        world.Step();
        // The fault costs a neither its late update nor b its turn.
        Assert.EndsWith("a update, b update, a late, b late", Told());
        Assert.Single(LoggedErrors.Take());
    }

    [Fact]
    public void The_old_scene_is_gone_before_the_new_one_is_created_and_what_persists_stays()
    {
        world.Spawn(Make("old"));
        world.Spawn(Make("kept")).IsPersistent = true;
        world.Step();
        Told();
        world.Load(Make("first"));
        // Replaces the load still waiting, so "first" is never created. The change comes after the
        // late updates, and the new scene has to wait for the next step to start.
        world.Load(Make("new"));
        world.Step();
        Assert.Equal("old update, kept update, old late, kept late, old hide, old destroy, new create, new show", Told());
    }

    [Fact]
    public void Places_follow_parents_and_stay_when_the_parent_changes()
    {
        var parent = new SceneObject("parent") { LocalPosition = new(10, 0, 0), LocalEuler = new(0, 0, 90), LocalScale = new(-2, 2, 1) };
        var child = new SceneObject("child", parent) { LocalPosition = new(3, 1, 0) };
        // Scale, then turn, then move: (3, 1) becomes (-6, 2), turned by 90 degrees (-2, -6), and
        // moved by 10 it is (8, -6).
        Near(new(8, -6, 0), child.Position);

        child.SetParent(null);
        Near(new(8, -6, 0), child.Position);
        child.SetParent(parent);
        Near(new(8, -6, 0), child.Position);
        Near(new(3, 1, 0), child.LocalPosition);

        child.SetWorldEuler(new(0, 0, 30)); // a mirrored parent turns its children the other way
        // The local angle comes to 60 degrees: the x axis (0.5, 0.866) is scaled to (-1, 1.732)
        // and turned to (-1.732, -1), which has this direction.
        Near(Vector3.Normalize(new(-0.8660254f, -0.5f, 0)), Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitX, child.ToWorld)));

        var leaning = new SceneObject("sprite") { LocalEuler = new(-30, 0, 0) };
        Near(new(0, 0.8660254f, -0.5f), Vector3.TransformNormal(Vector3.UnitY, leaning.ToWorld));

        static void Near(Vector3 expected, Vector3 found) => Assert.True((expected - found).Length() < 1e-3f, $"{expected} but {found}");
    }
}
