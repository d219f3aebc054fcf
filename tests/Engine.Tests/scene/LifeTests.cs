/// <summary>Objects that make, move, hide and destroy each other in all their callbacks.</summary>
public class LifeTests
{
    readonly World world = new();
    /// <summary>
    /// Objects stay listed after they are destroyed, so later actions also hit dead ones, even
    /// those of earlier seeds.
    /// </summary>
    readonly List<SceneObject> all = [];
    readonly List<Wild> lives = [];
    SeededRandom chance = new(0);
    /// <summary>
    /// How many calls of Act are running inside each other.
    /// </summary>
    int depth;

    /// <summary>Knows which callback may follow which.</summary>
    sealed class Wild(LifeTests others) : Component
    {
        bool started;
        public bool Born, Shown, Gone;

        /// <summary>
        /// Each callback sets its flag before it meddles, because Meddle may set off this life's
        /// next callback before the current one returns.
        /// </summary>
        protected override void OnCreate() { Check(!Born); Born = true; others.Meddle(); }
        protected override void OnShow() { Check(Born && !Shown && !Gone); Shown = true; others.Meddle(); }
        protected override void OnStart() { Check(Shown && !started); started = true; others.Meddle(); }
        /// <summary>
        /// Exists turns false as soon as Destroy is called, so nothing may be updated between that
        /// and OnDestroy.
        /// </summary>
        protected override void OnUpdate() { Check(started && Shown && this.Exists()); others.Meddle(); }
        protected override void OnLateUpdate() { Check(started && Shown && this.Exists()); others.Meddle(); }
        protected override void OnHide() { Check(Shown && !Gone); Shown = false; others.Meddle(); }
        protected override void OnDestroy() { Check(Born && !Shown && !Gone); Gone = true; others.Meddle(); }

        static void Check(bool isRight) => Assert.True(isRight); // a fault in a callback reaches the log, and so fails the test
    }

    void Meddle()
    {
        // Act sets off callbacks, which come back here. The limit ends that recursion at six
        // levels, and the chance of one in six keeps most callbacks quiet.
        if (depth < 6 && chance.Next(0, 6) == 0) Act();
    }

    /// <summary>
    /// Null means no object or, as a parent, the top of the scene. Otherwise it picks among the
    /// latest 100, so that living objects are still hit often as the list grows.
    /// </summary>
    SceneObject? Any() => all.Count == 0 || chance.Next(0, 5) == 0 ? null : all[chance.Next(Math.Max(0, all.Count - 100), all.Count)];

    SceneObject Make()
    {
        var made = new SceneObject("wild");
        foreach (var part in new[] { made, new SceneObject("part", made) })
        {
            all.Add(part);
            Add(part);
        }
        return made;
    }

    void Add(SceneObject to)
    {
        // Listed before it is added, since adding may run callbacks that destroy it or add further
        // lives, and the checks must know it by then.
        lives.Add(new Wild(this));
        to.Add(lives[^1]);
    }

    void Act()
    {
        depth++;
        var (one, other) = (Any(), Any());
        switch (chance.Next(0, 9))
        {
            case 0 or 1: world.Spawn(Make, parent: other); break;
            case 2: one?.Destroy(); break;
            case 3 or 4: if (one != null) one.Active = !one.Active; break;
            case 5: if (one?.Get<Wild>() is { } wild) wild.Enabled = !wild.Enabled; break;
            // An object is never moved below one that is inside it, which would close a circle of
            // parents.
            case 6: if (other == null || (one != null && !other.IsInside(one))) one?.SetParent(other); break;
            case 7: one?.Get<Wild>()?.Destroy(); break;
            // With no object the comparison is false. The limit keeps components from piling up.
            case 8: if (one?.Components.Count < 4) Add(one); break;
        }
        depth--;
    }

    [Fact]
    public void Every_life_keeps_its_order_whatever_others_do_to_it()
    {
        for (int seed = 0; seed < 20; seed++)
        {
            chance = new SeededRandom(seed);
            for (int step = 0; step < 100; step++)
            {
                Act();
                world.Step();
                // Exists is asked first, so a destroyed life's Object is never read.
                Assert.All(lives, life => Assert.Equal(life.Exists() && life.Enabled && life.Object.IsActiveInScene, life.Shown));
            }
            world.Close();
            // A life that was never created must not be told of its destruction either, so the two
            // flags are compared rather than both expected to be true.
            Assert.All(lives, life => Assert.Equal(life.Born, life.Gone));
        }
    }
}
