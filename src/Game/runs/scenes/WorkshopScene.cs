/*
 * Builds a test map with three figures, each of which repeats one state without end. `Figure.make`
 * puts the object together, its creation calls the given `Build` method to fill state 0, and the
 * first update enters that state. When the state finishes, `begin` enters it again, so whatever is
 * to happen in each round stands in the enter event, and what must outlast a round is a captured
 * local variable.
 */
using System.Reflection;
using app.debug;

namespace app;

/// <summary>
/// For those who write creatures and shots. One man of straw shows every kind of shot in turn, one is thrown about, and one walks to and fro, is caught on
/// the way each time, and leaves his lantern where he turns.
/// </summary>
public static class WorkshopScene
{
    const float Pace = 1.5f, WayFrames = 60, HeldFrames = 40, ShowFrames = 240, LieFrames = 60, Throw = 96, Head = 50;

    static readonly string[] map =
    [
        "##########################",
        "##########################",
        "####..................####",
        "###....................###",
        "###....................###",
        "###....................###",
        "###..........@.........###",
        "###........s...........###",
        "###....................###",
        "###....................###",
        "###...t..........w.....###",
        "####..................####",
        "##########################",
        "##########################",
    ];

    /// <summary>
    /// Takes in each public static method that `SampleShots` itself declares, so a new shot joins
    /// by being written there. It must fit `Template`, or `CreateDelegate` throws and this class
    /// can't be initialized. Reflection promises no order.
    /// </summary>
    static readonly Template[] shots = [.. typeof(SampleShots).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
        .Select(static shot => shot.CreateDelegate<Template>())];

    static readonly ParticleSettings sparks = new()
    {
        Loops = true, Rate = 0.4f, Life = (20, 40), Most = 30, Velocity = new(0, 0, -0.6f), Scatter = new(0.4f, 0, 0.3f), Sprites = EffectSprites.twinkles, Shines = true,
    };

    public static SceneObject build() => PlayScenes.handMade("Workshop", GameMode.Default, BiomeId.Forest, map, new()
    {
        ['s'] = static () => Figure.make(shoot), ['t'] = static () => Figure.make(tumble), ['w'] = static () => Figure.make(walk),
    });

    static void shoot(Figure figure)
    {
        int next = 0;
        // A reference into the pool rather than the bullet itself, as the shot may be gone before
        // the next round; `value` is then null and nothing is ended.
        PoolRef<Bullet> last = default;
        figure.createState(0).addWait(ShowFrames).addFinishedEvent(figure.begin).addEnterEvent(() =>
        {
            if (last.value is { } shown) end(shown); // some stay until then
            // Goes round: with three shots the indices are 0, 1, 2, 0. An empty list would divide
            // by zero.
            last = figure.requestBullet(shots[next++ % shots.Length], figure.cog, 0);
        });

        static void end(Bullet shot)
        {
            // A shot without an erase state has nothing to play at its end and is killed outright.
            if (shot.getEraseState() == null) shot.kill();
            else shot.erase();
        }
    }

    static void tumble(Figure figure)
    {
        var stars = new SceneObject("Stars", figure.Object) { LocalPosition = new(0, Head, 0) };
        stars.Add(new SpriteRenderer { Layer = SortingLayer.Effect });
        var dizziness = stars.Add<app.vfx.SpriteAnimation>();
        // The enter event turns this round before the bounce, so the first throw goes to -96 and
        // the next to 96, and he stays about the same spot.
        figure.knockBackVec = new(Throw, 0, 0);
        // The sequence runs in order: the bounce, then the stars for as long as he lies (60
        // frames), then their end. Only then does the state finish and begin again.
        figure.createState(0)
            .addEnterEvent(() => figure.knockBackVec = -figure.knockBackVec)
            .addAction(figure.createSequence()
                .addAction(new BounceAction())
                .addCall(() => dizziness.playLoop([.. EffectSprites.twinkles.Select(Assets.Get)], 8))
                .addWait(LieFrames)
                .addCall(dizziness.stop))
            .addFinishedEvent(figure.begin);
    }

    static void walk(Figure figure)
    {
        var lantern = new SceneObject("Lantern", figure.Object) { Active = false };
        lantern.Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.lamp) });
        lantern.Add(new Lamp { Radius = 60, Color = Hearths.fireGlow });
        // Gives the lantern index 0, by which `activateObject` finds it in the enter event.
        figure.SubObject = [lantern];
        // Kept outside the events: the enter event sets it and a later call in the sequence stops
        // that same trail.
        EffectGenerator? trail = null;
        // A round is 60 frames of walking, 40 held by `Detention` and 60 more of walking. The step
        // is asked for in every frame, the held ones too, so it is the status that has to stop
        // him.
        figure.createState(0)
            .addEnterEvent(() =>
            {
                // Turns him at the start of a round: 0 becomes pi, and anything else becomes 0.
                figure.moveDirection = figure.moveDirection == 0 ? MathF.PI : 0;
                figure.activateObject(0, figure.position);
                trail = wear(figure);
            })
            .addEveryFrame(() => figure.moveCurrentDirection(Pace))
            .addAction(figure.createSequence()
                .addWait(WayFrames)
                .addCall(() => trail?.StopAll())
                .addAction(new TempStatusAction(CharacterStatus.Detention)).addWait(HeldFrames, true)
                .addWait(WayFrames))
            .addFinishedEvent(figure.begin);
    }

    static EffectGenerator wear(Figure figure)
    {
        // Hangs beside the figure, not under him, so that the sparks aren't carried along as his
        // children; the generator gets his body to follow instead.
        var group = new SceneObject("Trail", figure.Object.Parent) { Active = true };
        new SceneObject("Sparks", group).Add(new ParticleSystem { Settings = sparks, Layer = SortingLayer.Effect });
        return group.Add(new EffectGenerator { parent = figure, transformRoot = figure.BodyTransform });
    }

    /// <summary>Does one thing over and over.</summary>
    sealed class Figure : Character
    {
        /// <summary>
        /// Its one value is 0, the number that `createState` and `setState` are given here.
        /// </summary>
        enum State { Act }

        public required Action<Figure> Build { get; init; }
        public override CharacterParameterResource characterParameter { get; } = new();

        public static SceneObject make(Action<Figure> build)
        {
            var made = new SceneObject("Figure");
            var body = new SceneObject("body", made);
            var picture = body.Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.dummy) });
            made.Add(new Figure { Build = build, BodyTransform = body, LinkedSprites = [picture] });
            return made;
        }

        public void begin() => setState(0, true);

        protected override void OnCreate()
        {
            // The order matters: `Build` calls `createState(0)`, so the state list has to exist by
            // then.
            base.OnCreate();
            category = ModelCategory.Player; // his shots are there to be looked at
            createStateList<State>();
            Build(this);
        }

        /// <summary>
        /// The state is entered here rather than on creation, when the figure may not yet stand at
        /// its place.
        /// </summary>
        protected override void onFirstUpdate()
        {
            base.onFirstUpdate();
            begin();
        }
    }
}
