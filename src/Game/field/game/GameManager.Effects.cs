namespace app.manager;

/// <summary>Effects and small objects from the scene's pools.</summary>
public sealed partial class GameManager
{
    const int MostFlashes = 7, MostBlows = 5, MostDeaths = 3, MostPlants = 3;
    const float SmallestBlow = 0.35f, BlowGrowth = 0.2f, LargestBlow = 0.8f;

    /// <summary>How much of its element is seen in the white heart of a slash, whose rim is thin.</summary>
    const float SlashHeart = 0.15f;

    public PooledObjectContainer PooledObjects { get; init; } = new();

    public Vector4 ShadowColor { get; init; } = new(0.06f, 0.05f, 0.18f, 0.9f);

    /// <summary>Hits and other small things, by kind and index.</summary>
    public SpriteAnimationResource SpriteAnimations { get; init; } = PooledTemplates.hits();

    void prepareEffects()
    {
        PooledObjects.getPool(PoolKind.HitEffect).prepare<SpriteAnimation>(MostFlashes);
        PooledObjects.getPool(PoolKind.Slash).prepare<SpriteAnimation>(MostFlashes);
        PooledObjects.getPool(PoolKind.DieEffect).prepare<PooledEffect>(MostDeaths);
        for (var kind = PoolKind.Blow; kind <= PoolKind.Blow_Dark; kind++) PooledObjects.getPool(kind).prepare<PooledEffect>(MostBlows);
    }

    public PooledEffect? requestEffect(PoolKind kind) => PooledObjects.get<PooledEffect>(kind);

    public void requestDieEffect(Character dead) => place(PooledObjects.get<PooledEffect>(PoolKind.DieEffect, MostDeaths), dead.position);
    public void requestAppear(Vector3 position) => place(requestEffect(PoolKind.EnemyAppear), position);

    /// <summary>Shows a hit in the colour of its element. Weak hits are drawn small, so that they don't hide the fighters.</summary>
    public void requestBlow(Vector3 position, AttackElement element, float strength = 1)
    {
        if (element > AttackElement.Dark || PooledObjects.get<PooledEffect>(PoolKind.Blow + (int)element, MostBlows) is not { } blow) return;
        place(blow, position);
        blow.Object.LocalScale = new(Math.Min(SmallestBlow + BlowGrowth * strength, LargestBlow));
    }

    ObjectPool? customEffects;

    /// <summary>What cut plants turn into on this floor.</summary>
    public void initializeCustomEffect(Template template) => customEffects = new ObjectPool(template, temp);
    public void requestCustomEffect(Vector3 position) => place(customEffects?.get<PooledEffect>(MostPlants, true), position);

    static void place(PooledEffect? effect, Vector3 position)
    {
        if (effect != null) effect.Object.Position = position;
    }

    /// <summary>A mark on the ground; it ends by itself.</summary>
    public GUIWarning? requestWarning() => PooledObjects.get<GUIWarning>(PoolKind.Warning);

    public SpriteShadow? requestShadow() => PooledObjects.get<SpriteShadow>(PoolKind.Shadow);

    public Icon? requestIcon() => PooledObjects.get<Icon>(PoolKind.Icon);

    /// <summary>A small animation, for the caller to place and play.</summary>
    public SpriteAnimation? requestCommonSprite()
    {
        var effect = PooledObjects.get<SpriteAnimation>(PoolKind.HitEffect, MostFlashes);
        effect?.dye(Vector4.One);
        effect?.flipX(false);
        return effect;
    }

    /// <summary>A small animation at a place, turned by an angle in radians.</summary>
    public SpriteAnimation? requestHitEffect(Vector3 position, float angle, HitSprite kind, int index = 0)
    {
        if (SpriteAnimations.getWork((int)kind, index) is not { } work) return null;
        if (requestCommonSprite() is not { } effect) return null;
        effect.Object.Position = position;
        effect.Object.LocalEuler = new(0, 0, MathUtil.toDegrees(angle));
        effect.playOnce(work);
        return effect;
    }

    public SpriteAnimation? requestSlash(Vector4 color)
    {
        var slash = PooledObjects.get<SpriteAnimation>(PoolKind.Slash, MostFlashes);
        slash?.dye(color, SlashHeart);
        return slash;
    }

    /// <summary>An explosion that hits once. Its collider offset says how strong it is.</summary>
    public BulletStay? requestExplosion() => PooledObjects.get<BulletStay>(PoolKind.Explosion);

    /// <summary>What explodes when it is hit: a barrel of powder.</summary>
    public Template Explosion { get; init; } = Hazards.barrel;
    public SceneObject requestExplosion(Vector3 position) => World.Spawn(Explosion, position, GameConstants.facingCamera, temp);

    /// <summary>The trail behind those who are thrown through the air; it ends by itself.</summary>
    public Template DashEffect { get; init; } = PooledTemplates.dash;
    public SceneObject requestDash() => World.Spawn(DashEffect, parent: temp);
}
