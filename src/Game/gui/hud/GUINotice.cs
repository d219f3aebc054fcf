/*
 * Puts a sign over one enemy while it attacks. setTarget binds the notice and flattens it; from
 * then on OnUpdate opens it when an attack begins and fades it when the attack is over, while
 * OnLateUpdate keeps it above the enemy. Once the enemy is gone or inactive, the notice disposes
 * of itself or, if that fails, is destroyed.
 */
namespace app.gui;

/// <summary>Springs up over an enemy that attacks and tells how: by a weapon or by magic. It lives as long as its enemy.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class GUINotice : PooledObject
{
    const float Rise = 64, OpenFrames = 8, SettleFrames = 4, FadeFrames = 20;

    PoolRef<Character> target;
    /// <summary>
    /// Stays true until the fade has ended, so an attack that begins during the fade opens the sign
    /// only afterwards.
    /// </summary>
    bool isShown;
    Tween? tween;

    public required SpriteRenderer Icon { get; init; }

    /// <summary>By <see cref="NoticeType"/>.</summary>
    public required Sprite[] Sprites { get; init; }

    public static SceneObject make()
    {
        var notice = new SceneObject("notice") { LocalEuler = new(GameConstants.viewTiltDegrees, 0, 0) };
        var icon = notice.Add(new SpriteRenderer { Layer = SortingLayer.UI });
        notice.Add(new GUINotice { Icon = icon, Sprites = [.. InterfaceSprites.notices.Select(Assets.Get)] });
        return notice;
    }

    public void setTarget(Character character)
    {
        tween?.Kill();
        (target, isShown, Object.LocalScale) = (character, false, new(1, 0, 1));
    }

    protected override void OnUpdate()
    {
        if (target.value is not { Object.IsActiveInScene: true } enemy)
        {
            tween?.Kill();
            if (!dispose()) Object.Destroy();
            return;
        }
        // A short attack doesn't cut the opening off: the fade waits until its 8 + 4 frames have
        // played.
        if (enemy.isAttack && !isShown) open(enemy);
        else if (!enemy.isAttack && isShown && tween is not { IsPlaying: true })
            tween = Icon.TweenAlpha(0, FadeFrames).OnComplete(() => isShown = false);
    }

    protected override void OnLateUpdate()
    {
        if (target.value is { } enemy) Object.Position = enemy.position + new Vector3(0, 0, -Rise);
    }

    void open(Character enemy)
    {
        // The last fade left the alpha at 0, so it is set back together with the height. A
        // negative notice type takes the first sprite.
        tween?.Kill();
        (isShown, Icon.Sprite, Icon.Color, Object.LocalScale) = (true, Sprites[Math.Max(0, (int)enemy.noticeType)], Vector4.One, new(1, 0, 1));
        tween = Object.Sequence()
            .Append(Object.TweenScale(new(1.2f, 1.5f, 1), OpenFrames).SetCurve(Curve.OutSine))
            .Append(Object.TweenScale(Vector3.One, SettleFrames).SetCurve(Curve.InSine));
    }
}
