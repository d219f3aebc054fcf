/*
 * Builds the hero and the level banner in code and returns them to the caller, keeping nothing
 * between calls. The hero starts as a bare figure with a sorted body, an animator and a collision
 * controller. A stand is then put between root and body, and the player component is given the
 * finished parts, so these have to exist before it.
 */
namespace app;

/// <summary>The hero's body.</summary>
public static class Heroes
{
    public static SceneObject hero()
    {
        // The body is taken as first child before the stand joins the hero, so figure must add
        // nothing ahead of it.
        SceneObject hero = figure("Hero", out var pictures), body = hero.Children[0], stand = new("stand", hero);
        body.SetParent(stand, false);
        var player = hero.Add(new Player
        {
            Stand = stand, BodyTransform = body, LinkedSprites = pictures, BodySprites = pictures,
            ParticleObject = HeroEffects.attach(stand), FootSteps = HeroEffects.attachFootSteps(stand), // or dust would lie before him as he walks down
            Barrier = makeBarrier(hero), VfxDamage = makeDamage(hero),
        });
        hero.Add(new HeroThrough(player));
        HeroSigns.attach(hero);
        UltimateLight.attach(hero);
        return hero;
    }

    public static SceneObject levelBanner()
    {
        var banner = new SceneObject("levelUp") { LocalScale = new(0, 2, 1) };
        banner.Add(new SpriteRenderer { Sprite = Assets.Get(EffectSprites.levelBanner), Layer = SortingLayer.UI });
        return banner;
    }

    static SpriteRenderer makeBarrier(SceneObject hero)
    {
        var barrier = new SceneObject("barrier", hero) { LocalPosition = new(0, 24, 0) };
        barrier.Add(new Animator { Clips = Assets.Get(new SheetId(ShotSprites.barrier.Sheet)).Clips }).Play(ShotSprites.barrier.Name);
        // Only the picture is off; the object stays active.
        return barrier.Add(new SpriteRenderer { Layer = SortingLayer.Effect, Enabled = false });
    }

    static SpriteAnimation makeDamage(SceneObject hero)
    {
        var work = SpriteWork.of(EffectSprites.hurt);
        // Here the whole object is inactive, so it must be activated before the animation can
        // show.
        var damage = new SceneObject("damage", hero) { LocalPosition = new(0, 24, 0), Active = false };
        damage.Add(new SpriteRenderer { Layer = SortingLayer.Effect });
        return damage.Add(new SpriteAnimation { CustomWork = [new(work.Sprites, work.Duration)], workIndex = 0 });
    }

    /// <summary>Somebody with his limbs and moves, still to be dressed. The body is the first child.</summary>
    public static SceneObject figure(string name, out List<SpriteRenderer> pictures)
    {
        var whole = new SceneObject(name) { LocalEuler = GameConstants.facingCamera };
        var body = new SceneObject("body", whole);
        body.Add<SortingGroup>();
        var sheet = Assets.Get(HeroSprites.sheet);
        body.Build(sheet, HeroSprites.rig.Name);
        // Collects from the body alone, so barrier and damage, which hang on the root, stay out of
        // the list.
        body.GetAllBelow(pictures = []);
        whole.Add(new Animator { Clips = sheet.Clips, Figure = body });
        whole.Add(new CollisionContoller());
        return whole;
    }
}
