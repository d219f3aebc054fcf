namespace app;

/// <summary>The hero's body.</summary>
public static class Heroes
{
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
        hero.Add(new CollisionContoller());
        hero.Add(new Player { BodyTransform = figure, LinkedSprites = pictures, BodySprites = pictures, ParticleObject = HeroEffects.hang(hero) });
        return hero;
    }
}
