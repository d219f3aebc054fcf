namespace app;

/// <summary>What most shots are built from.</summary>
public static class Shots
{
    /// <summary>A bullet that shows a clip over and over, with its effects, which begin when its states ask for them.</summary>
    public static SceneObject build(Bullet bullet, ClipId look, params ParticleSettings[] effects)
    {
        var work = SpriteWork.of(look);
        var shot = build(bullet, look.Name, work.Sprites[0], effects);
        shot.Add(new SpriteAnimation { CustomWork = [new(work.Sprites, work.Duration) { Looping = true, AutoDeactivate = false }], workIndex = 0 });
        return shot;
    }

    public static SceneObject build(Bullet bullet, SpriteId look, params ParticleSettings[] effects) =>
        build(bullet, look.Name, Assets.Get(look), effects);

    static SceneObject build(Bullet bullet, string name, Sprite look, ParticleSettings[] effects)
    {
        var shot = new SceneObject(name);
        shot.Add(new SpriteRenderer { Sprite = look, Layer = SortingLayer.Effect });
        shot.Add(new CollisionContoller());
        bullet.ParticleObject = Array.ConvertAll(effects, effect => new SceneObject("effect", shot)
            .Add(new ParticleSystem { Settings = effect, StartsByItself = false, Layer = SortingLayer.Effect }));
        shot.Add(bullet);
        return shot;
    }
}
