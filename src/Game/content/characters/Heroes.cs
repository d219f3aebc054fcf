namespace app;

/// <summary>The hero's body.</summary>
public static class Heroes
{
    static readonly CollisionResource shapes = new(
        new CollisionData { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 10, true)] });

    public static SceneObject hero()
    {
        var hero = new SceneObject("Hero") { LocalEuler = new(GameConstants.viewTiltDegrees, 0, 0) };
        var figure = new SceneObject("body", hero);
        figure.Add<SortingGroup>();
        var sheet = Assets.Get(HeroSprites.sheet);
        figure.Build(sheet, HeroSprites.rig.Name);
        var pictures = new List<SpriteRenderer>();
        figure.GetAllBelow(pictures);
        hero.Add(new Animator { Clips = sheet.Clips, Figure = figure });
        hero.Add(new CollisionContoller { Resource = shapes });
        hero.Add(new Player { BodyTransform = figure, LinkedSprites = pictures });
        return hero;
    }
}
