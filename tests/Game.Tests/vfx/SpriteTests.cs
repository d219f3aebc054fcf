/// <summary>
/// Checks the components that change a SpriteRenderer: animation, clock, shadow and see-through
/// scenery. put spawns an object with its renderer and the component, and play builds on it for the
/// animations. The tests then step the scene and read sprite, colour or alpha, where a sprite's
/// name is its index in the shared array.
/// </summary>
public class SpriteTests
{
    static readonly Sprite[] sprites = [.. Enumerable.Range(0, 11).Select(i => Sprite.Missing with { Name = i.ToString() })];

    readonly PlayScene scene = new();

    T put<T>(T component, SpriteRenderer sprite, Vector3 position = default) where T : Component
    {
        // The renderer is added before the component, so it is there when the component looks for
        // it.
        scene.world.Spawn(() =>
        {
            var made = new SceneObject(typeof(T).Name);
            made.Add(sprite);
            made.Add(component);
            return made;
        }, position);
        return component;
    }

    SpriteAnimation play(SpriteAnimationWork work, int forceWhite = -1)
    {
        var animation = put(new SpriteAnimation { ForceWhiteIndex = forceWhite }, new SpriteRenderer { Color = new(1, 0, 0, 1) });
        // The step comes before play, so the component has started when it gets its work.
        scene.steps();
        animation.play(work);
        return animation;
    }

    /// <summary>
    /// A sprite lasts four frames, and the object is switched off in the step after the last one. A
    /// step of ten frames would be long enough for two sprites but moves on by only one, so 1, 2
    /// and 3 are each seen.
    /// </summary>
    [Theory]
    [InlineData(1, "000111122223333")]
    [InlineData(10, "123")]
    public void Sprites_follow_each_other_and_the_object_goes(float frames, string expected)
    {
        var animation = play(new(sprites[..4]));
        string seen = "";
        while (true)
        {
            scene.steps(1, World.Frame * frames);
            if (!animation.Object.Active) break;
            seen += animation.sprite!.Sprite!.Name;
        }
        Assert.Equal((expected, false), (seen, animation.isPlay));
    }

    [Fact]
    public void A_fade_follows_the_last_sprite_but_never_in_a_loop()
    {
        var animation = play(new(sprites[..2], 2) { FadeFrame = 8 }, forceWhite: 1);
        scene.steps(2);
        Assert.Equal(Vector4.One, animation.sprite!.Color);
        // Two frames end the second sprite, and four of the eight fade frames leave half the
        // alpha. The white of the sprite with index 1 has given way to the red it started with.
        scene.steps(2 + 4);
        Assert.Equal(new(1, 0, 0, 0.5f), animation.sprite.Color);
        scene.steps(4);
        Assert.False(animation.Object.Active);

        animation = play(new(sprites[..2], 2) { FadeFrame = 8, Looping = true, AutoDeactivate = false });
        // A round takes four frames, so after 21 the first sprite is shown again, and the fade has
        // not touched the alpha.
        scene.steps(21);
        Assert.Equal((true, 1, "0"), (animation.isPlay, animation.sprite!.Alpha, animation.sprite.Sprite!.Name));
    }

    /// <summary>
    /// 3725 seconds are 1 hour, 2 minutes and 5 seconds. Zero has to be drawn although it is the
    /// default of an int, and a negative time puts sprite 10 in each of the six places.
    /// </summary>
    [Theory]
    [InlineData(3725, "010205")]
    [InlineData(0, "000000")]
    [InlineData(-1, "101010101010")]
    public void A_clock_shows_its_first_time_too(int seconds, string expected)
    {
        var digits = Enumerable.Range(0, 6).Select(_ => new SpriteRenderer()).ToArray();
        scene.add(new TimeSprite { Sprites = digits, Numbers = sprites }).current = seconds;
        Assert.Equal(expected, string.Concat(digits.Select(d => d.Sprite!.Name)));
    }

    [Fact]
    public void A_shadow_fades_and_goes_with_its_owner_and_not_with_a_former_one()
    {
        var pool = new ObjectPool(() =>
        {
            var made = new SceneObject("shadow");
            made.Add(new SpriteShadow { Sprite = made.Add<SpriteRenderer>() });
            return made;
        }, null);
        ColliderRequester first = scene.place(new ColliderRequester(), 0, 0), second = scene.place(new ColliderRequester(), 50, 0);
        var shadow = pool.get<SpriteShadow>()!;
        Assert.Equal(scene.game.ShadowColor, shadow.color);
        shadow.setParent(first);
        shadow.setSize(1);
        Assert.Equal(new(0.25f, 0.125f, 1), shadow.Object.LocalScale);
        scene.steps();
        shadow.setAlpha(0.5f);
        first.setAlpha(0.4f);
        scene.steps();
        // The alphas of shadow and owner are multiplied: 0.5 * 0.4 = 0.2.
        Assert.Equal(0.2f, shadow.Sprite.Alpha, 1e-6f);

        shadow.dispose();
        // The pool hands out the same shadow again, now for another owner. The end of the first
        // owner must no longer reach it, or the second would lose its shadow.
        Assert.Same(shadow, pool.get<SpriteShadow>());
        shadow.setParent(second);
        first.dispose();
        Assert.False(shadow.isDisposed);
        second.dispose();
        Assert.True(shadow.isDisposed);
    }

    [Fact]
    public void Scenery_turns_see_through_while_the_hero_is_behind_it()
    {
        var hero = scene.place(new Player(), 200, 0);
        scene.game.players[0] = hero;
        var tree = new SpriteRenderer();
        put(new SpriteTransparency(), tree, new(10, 10, 0));
        scene.steps(2);
        // The tree stands at (10, 10), so the zone reaches 32 to the side and 64 up, edges
        // included; at 43 the hero is just outside. The change is gradual: five frames are on the
        // way, thirty reach 0.35.
        hero.warp(new(42, 74, 0)); // the very corner of its zone
        scene.steps(5);
        Assert.InRange(tree.Alpha, 0.4f, 0.8f);
        scene.steps(25);
        Assert.Equal(0.35f, tree.Alpha, 1e-6f);
        hero.warp(new(43, 74, 0));
        scene.steps(30);
        Assert.Equal(1, tree.Alpha);

        // Nor does it hide whom he fights, until that one has fallen.
        scene.add(new EnemyManager());
        var enemy = scene.place(new Fighter(), 10, 40);
        EnemyManager.Instance!.register(enemy);
        scene.steps(31);
        Assert.Equal(0.35f, tree.Alpha, 1e-6f);
        // The enemy stays where it is, 30 above the tree; losing its last hit points is enough to
        // end the effect.
        enemy.setHP(0);
        scene.steps(31);
        Assert.Equal(1, tree.Alpha);
    }
}
