namespace app;

/// <summary>What most shots are built from.</summary>
public static class Shots
{
    /// <summary>A bullet that shows a clip over and over, with its effects, which begin when they are asked for. Those that loop trail behind it.</summary>
    public static SceneObject build(Bullet bullet, ClipId look, params ParticleSettings[] effects) =>
        animate(bullet, look.Name, SpriteWork.of(look), effects);

    public static SceneObject build(Bullet bullet, SpriteId[] look, params ParticleSettings[] effects) =>
        animate(bullet, look[0].Name, new([.. look.Select(Assets.Get)]), effects);

    /// <summary>It stands on the floor among the others, instead of flying over them, and reaches as high as a body.</summary>
    public static SceneObject stand(this SceneObject shot)
    {
        shot.Get<SpriteRenderer>()!.Layer = SortingLayer.Character;
        return shot.strikeFloor();
    }

    /// <summary>It hits those whose feet are in reach, as its mark on the floor shows, and not those whose middle is.</summary>
    public static SceneObject strikeFloor(this SceneObject shot)
    {
        const float middle = 16;
        shot.Get<Bullet>()!.COGOffset = middle;
        return shot;
    }

    static SceneObject animate(Bullet bullet, string name, SpriteWork work, ParticleSettings[] effects)
    {
        var shot = make(bullet, name, work.Sprites[0], effects);
        shot.Add(new SpriteAnimation { CustomWork = [new(work.Sprites, work.Duration) { Looping = true, AutoDeactivate = false }], workIndex = 0 });
        return shot;
    }

    public static SceneObject build(Bullet bullet, SpriteId look, params ParticleSettings[] effects) =>
        make(bullet, look.Name, Assets.Get(look), effects);

    static SceneObject make(Bullet bullet, string name, Sprite look, ParticleSettings[] effects)
    {
        var shot = new SceneObject(name);
        shot.Add(new SpriteRenderer { Sprite = look, Layer = SortingLayer.Effect });
        shot.Add(new CollisionContoller());
        bullet.ParticleObject = Array.ConvertAll(effects, effect => new SceneObject("effect", shot)
            .Add(new ParticleSystem { Settings = effect, StartsByItself = false, Layer = SortingLayer.Effect, Order = effect.Loops ? -1 : 1 }));
        shot.Add(bullet);
        return shot;
    }
}
