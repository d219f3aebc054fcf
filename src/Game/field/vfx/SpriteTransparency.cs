namespace app.vfx;

/// <summary>Makes a tall thing see-through while the hero stands behind it, or an enemy near him. Its pivot is its foot.</summary>
[Runs(Phase.Effects)]
public sealed class SpriteTransparency : Component
{
    const float Zone = 64, FadeFrames = 30, SeeThrough = 0.35f, Near = 260;

    /// <summary>Where he is hidden: to the right of the foot, and behind it.</summary>
    public (float From, float To) Across { get; init; } = (-Zone / 2, Zone / 2);
    public (float From, float To) Behind { get; init; } = (0, Zone);

    /// <summary>All that fades; the thing's own picture, if it has no more.</summary>
    public SpriteRenderer[] Pictures { get => field ??= [Object.Get<SpriteRenderer>()!]; init; }

    SpriteAnimation? animation; // gives its own colour to each of its pictures
    Vector3 origin;
    bool isInside, isInitialized;
    float fadeTimer;

    Vector4 color
    {
        get => Pictures[0].Color;
        set
        {
            if (animation != null) animation.defaultColor = value;
            else foreach (var picture in Pictures) picture.Color = value;
        }
    }

    protected override void OnCreate() => animation = Object.Get<SpriteAnimation>();

    protected override void OnShow() => (isInside, isInitialized, fadeTimer) = (false, false, 0);

    protected override void OnUpdate()
    {
        if (GameManager.Instance?.primaryPlayer is not { } player) return;
        if (!isInitialized)
        {
            (isInitialized, origin) = (true, Object.Position);
            isInside = hidesSomebody(player);
            color = new(1, 1, 1, isInside ? SeeThrough : 1);
        }
        if (isInside != hidesSomebody(player)) (isInside, fadeTimer) = (!isInside, FadeFrames);
        if (fadeTimer <= 0) return;
        fadeTimer = Math.Max(fadeTimer - DeltaTimeController.global, 0);
        color = color with { W = float.Lerp(isInside ? SeeThrough : 1, color.W, fadeTimer / FadeFrames) };
    }

    bool hidesSomebody(Player hero)
    {
        var way = hero.position - origin;
        if (isHidden(way)) return true;
        if (way.LengthSquared() > Near * Near || EnemyManager.Instance is not { } manager) return false;
        foreach (var enemy in manager.enemyWorks)
            if (EnemyManager.isAlive(enemy) && isHidden(enemy.position - origin)) return true;
        return false;
    }

    bool isHidden(Vector3 way) => way.Y >= Behind.From && way.Y <= Behind.To && way.X >= Across.From && way.X <= Across.To;
}
