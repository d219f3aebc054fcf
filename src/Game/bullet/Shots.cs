namespace app;

/// <summary>What most shots are built from.</summary>
public static class Shots
{
    /// <summary>A bullet that shows a clip over and over.</summary>
    public static SceneObject build(Bullet bullet, ClipId look, CollisionResource shapes)
    {
        var works = SpriteWork.of(look);
        var shot = new SceneObject(look.Name);
        shot.Add(new SpriteRenderer { Sprite = works.Sprites[0], Layer = SortingLayer.Effect });
        shot.Add(new CollisionContoller { Resource = shapes });
        shot.Add(bullet);
        shot.Add(new SpriteAnimation { CustomWork = [new(works.Sprites, works.Duration) { Looping = true, AutoDeactivate = false }], workIndex = 0 });
        return shot;
    }
}
