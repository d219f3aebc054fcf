namespace app.gui;

/// <summary>Springs up over an enemy that attacks and tells how: by a weapon or by magic. It lives as long as its enemy.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class GUINotice : PooledObject
{
    /// <summary>From its tip to its upper edge.</summary>
    public const float Tall = 19;

    const float LeastHeight = 32, OverHead = 5, Pace = 3, OpenFrames = 8, SettleFrames = 4, FadeFrames = 20;
    const float Beside = 17, Chin = 16, Crown = 50; // where the hero's face is, from his feet
    const float Bar = 22; // life and level over whoever guards a chest
    static readonly Vector2 widest = new(1.2f, 1.5f);

    PoolRef<Character> target;
    float shown, faded; // frames since it opened, and of its fading
    float height; // above whatever rises highest; it never sinks back while the mark is shown

    public required SpriteRenderer Icon { get; init; }

    /// <summary>By <see cref="NoticeType"/>.</summary>
    public required Sprite[] Sprites { get; init; }

    public static SceneObject make()
    {
        var notice = new SceneObject("notice") { LocalEuler = GameConstants.facingCamera };
        var icon = notice.Add(new SpriteRenderer { Layer = SortingLayer.UI });
        notice.Add(new GUINotice { Icon = icon, Sprites = [.. InterfaceSprites.notices.Select(Assets.Get)] });
        return notice;
    }

    public void setTarget(Character character) => (target, Icon.Enabled) = (character, false);

    protected override void OnLateUpdate()
    {
        if (target.value is not { Object.IsActiveInScene: true } enemy)
        {
            if (!dispose()) Object.Destroy();
            return;
        }
        if (!Icon.Enabled)
        {
            if (!enemy.isAttack) return;
            (shown, faded, Icon.Enabled, Icon.Sprite) = (0, 0, true, Sprites[Math.Max(0, (int)enemy.noticeType)]);
            height = 0;
        }
        shown += DeltaTimeController.global;
        // It opens to the end, and fades to the end: a short attack is seen, too.
        if (shown > OpenFrames + SettleFrames && (faded > 0 || !enemy.isAttack)) faded += DeltaTimeController.global;
        Icon.Alpha = 1 - faded / FadeFrames;
        Icon.Enabled = faded < FadeFrames;
        var size = shown < OpenFrames
            ? Vector2.Lerp(new(1, 0), widest, MathF.Sin(shown / OpenFrames * MathF.PI / 2))
            : Vector2.Lerp(widest, Vector2.One, 1 - MathF.Cos(Math.Min((shown - OpenFrames) / SettleFrames, 1) * MathF.PI / 2));
        Object.LocalScale = new(size, 1);
        float least = enemy.hasKey ? enemy.lifebarOffset + Bar : LeastHeight;
        float wanted = clearOfHero(enemy, MathF.Max(enemy.measureHeight() + OverHead, least));
        height = height == 0 ? wanted : height + Math.Clamp(wanted - height, 0, Pace);
        Object.Position = enemy.position + GameConstants.upright * height;
    }

    /// <summary>Nor does it cover the hero's face, where he stands right behind.</summary>
    static float clearOfHero(Character enemy, float height)
    {
        if (GameManager.Instance?.primaryPlayer is not { } hero || MathF.Abs(hero.position.X - enemy.position.X) > Beside) return height;
        float feet = Vector3.Dot(hero.position - enemy.position, GameConstants.upright);
        return feet > 0 && height + Tall > feet + Chin && height < feet + Crown ? feet + Crown : height;
    }
}
