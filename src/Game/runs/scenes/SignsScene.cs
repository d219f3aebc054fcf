/*
 * Sets up a test map where dummies, a lamp, a picture and an empty place each ask for one kind of
 * sign. The factories hang a small `Sign` component on what they build, and its two delegates put
 * the requests to `GUIManager` off until the object starts or updates. Requests go through
 * `Instance?`, so without a manager they are skipped.
 */
using app.debug;
using app.gui;

namespace app;

/// <summary>
/// What floats over figures and things, for those who work on it: bars of life, signs, amounts with their marks, a lamp that answers a touch, and a
/// picture by its number.
/// </summary>
public static class SignsScene
{
    const uint Shown = 3; // of the gems
    const float Reach = 24;

    static readonly string[] map =
    [
        "##########################",
        "##########################",
        "####..................####",
        "###....................###",
        "###....1...2...3...4...###",
        "###....................###",
        "###..........@.........###",
        "###....................###",
        "###.....L.....n...m....###",
        "###....................###",
        "####..................####",
        "##########################",
        "##########################",
    ];

    public static SceneObject build() => PlayScenes.handMade("Signs", GameMode.Default, BiomeId.Forest, map, new()
    {
        ['1'] = () => figure(static figure => GUIManager.Instance?.requestLifeBar(figure)),
        ['2'] = () => figure(static figure =>
        {
            // The one difference from `1`, set before the bar is asked for so that it is there
            // when the bar is set up.
            figure.hasKey = true;
            GUIManager.Instance?.requestLifeBar(figure);
        }),
        ['3'] = () => figure(static figure => GUIManager.Instance?.requestMiniIcon(figure, MiniIconKind.Key)),
        ['4'] = () => figure(static figure => GUIManager.Instance?.requestMiniIcon(figure, MiniIconKind.Shield)),
        ['L'] = lamp, ['n'] = picture, ['m'] = marks,
    });

    static SceneObject figure(Action<Character> sign)
    {
        var figure = TrainingDummy.build();
        // The factory runs before the figure has its place in the scene, so the request waits for
        // the start. It is made once and not repeated.
        figure.Add(new Sign { Begin = () => sign(figure.Get<Character>()!) });
        return figure;
    }

    /// <summary>Its sign stands on the screen, and a finger lights it.</summary>
    static SceneObject lamp()
    {
        var lamp = StandingThings.usable(StandingThings.stand("Lamp", ThingSprites.lamp, 28), static () => { });
        // The lamp starts dark. `|=` below can turn it on but not off, so a single touch within
        // `Reach` lights it for good, and "touched" stays true from then on.
        var (light, thing) = (lamp.Add(new Lamp { Radius = 120, Color = Hearths.fireGlow, Enabled = false }), lamp.Get<Interactable>()!);
        // Takes away the sign in the field, as `registerIcon` gives the thing one on the screen.
        thing.hideIcon = true;
        lamp.Add(new Sign
        {
            Begin = () => GUIManager.Instance?.registerIcon(thing),
            Update = () => light.Enabled |= AppInput.Instance?.isTouched(Reach, lamp.Position) == true,
        });
        RunState.offer("touched", () => light.Enabled);
        return lamp;
    }

    /// <summary>An amount without a mark, with the usual one and with the special one, over and over.</summary>
    static SceneObject marks()
    {
        const int often = 60;
        const float apart = 50;
        var place = new SceneObject("Marks");
        place.Add(new Sign
        {
            Update = () =>
            {
                // `Steps` is shared by the world, so the amounts come at its multiples of 60, not
                // 60 steps after this object was made.
                if (World.Current.Steps % often != 0) return;
                // Mark 0 shows 12 at 50 above the place, mark 1 shows 24 on it, and mark 2 shows
                // 36 at 50 below.
                for (int mark = 0; mark <= 2; mark++)
                    GUIManager.Instance?.requestNumber(place.Position + new Vector3(0, (1 - mark) * apart, 0), 12 * (mark + 1), ColorResource.ElementColors.of(0), mark: mark);
            },
        });
        return place;
    }

    static SceneObject picture()
    {
        // Stands without a sprite, so whatever is seen here has come through `test.load`.
        var picture = StandingThings.stand("Picture", null, 0);
        var test = picture.Add(new SpriteLoadTest { Renderer = picture.Get<SpriteRenderer>()! });
        picture.Add(new Sign { Begin = () => test.load(ResourceLoader.addressOf(new(ThingSprites.gems[0].Sheet)) + Shown) });
        return picture;
    }

    /// <summary>
    /// Spares the factories a class for each behaviour; a delegate that isn't given is skipped.
    /// </summary>
    sealed class Sign : Component
    {
        public Action? Begin { get; init; }
        public Action? Update { get; init; }

        protected override void OnStart() => Begin?.Invoke();
        protected override void OnUpdate() => Update?.Invoke();
    }
}
