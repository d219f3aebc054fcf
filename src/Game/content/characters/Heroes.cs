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
        hero.Add(new Player
        {
            BodyTransform = figure, LinkedSprites = pictures, BodySprites = pictures,
            ParticleObject = HeroEffects.hang(hero), FootSteps = HeroEffects.hangFootSteps(hero), Barrier = makeBarrier(hero),
        });
        return hero;
    }

    static SpriteRenderer makeBarrier(SceneObject hero)
    {
        var barrier = new SceneObject("barrier", hero) { LocalPosition = new(0, 24, 0) };
        barrier.Add(new Animator { Clips = Assets.Get(new SheetId(ShotSprites.barrier.Sheet)).Clips }).Play(ShotSprites.barrier.Name);
        return barrier.Add(new SpriteRenderer { Layer = SortingLayer.Effect, Enabled = false });
    }
}
