namespace app.gui;

/// <summary>
/// Lets a part of the play screen turn pale while it covers the hero, whoever or whatever could hurt him, or what he could still open, break or pick up.
/// </summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class StepAside : Component
{
    /// <summary>For what must be read at all times, too.</summary>
    public const float Readable = 0.55f;

    const float Faint = 0.3f, Pace = 0.12f;
    const float Thing = 24, Side = 12; // how high a thing rises in the picture, and how far anybody reaches to each side
    const float Giant = 80; // of whoever is taller enough is seen
    const float RestFrames = 30; // so long it stays pale: it mustn't flicker with every shot

    CanvasGroup group = null!;
    Camera eye = null!;
    View view;
    Vector2 from, to;
    float rest;

    /// <summary>What it covers.</summary>
    public required Rect Area { get; init; }
    public required float Pale { get; init; }

    /// <summary>For the hero alone: a boss is larger than his name.</summary>
    public bool IsForHero { get; init; }

    /// <summary>Everything on the object covers this place, in pixels of the grid.</summary>
    public static void add(SceneObject part, Rect area, float pale = Faint, bool isForHero = false)
    {
        var place = new SceneObject("Area", part);
        part.Add(new StepAside { Area = place.Add(area), Pale = pale, IsForHero = isForHero });
    }

    protected override void OnCreate() => group = Object.Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();

    protected override void OnLateUpdate()
    {
        rest = hidesSomething() ? RestFrames : rest - DeltaTimeController.global;
        float wanted = rest > 0 ? Pale : 1;
        if (group.Alpha != wanted) group.Alpha = MathF.Abs(group.Alpha - wanted) < Pace ? wanted : group.Alpha + MathF.Sign(wanted - group.Alpha) * Pace;
    }

    bool hidesSomething()
    {
        if (Camera.Main is not { } camera || EnemyManager.Instance is not { } field) return false;
        (eye, view) = (camera, camera.View);
        Span<Vector2> corners = stackalloc Vector2[4];
        Area.GetCorners(corners);
        (from, to) = (corners[0], corners[2]);
        if (GameManager.Instance?.primaryPlayer is { } hero && covers(hero.position, hero.measureHeight())) return true;
        if (IsForHero) return false;
        foreach (var enemy in field.enemyWorks) if (EnemyManager.isAlive(enemy) && covers(enemy.position, MathF.Min(enemy.measureHeight(), Giant))) return true;
        for (var mark = GUIManager.Instance?.noticePool.firstActive; mark != null; mark = mark.next)
            if (mark.Object is GUINotice { Icon.Enabled: true } && covers(mark.Object.Object.Position, GUINotice.Tall)) return true;
        foreach (var thing in field.interactables)
            if (thing is TreasureBox { isActive: true, spriteID: not MapMarkerKind.None } && covers(thing.position)) return true;
        var shapes = CollisionSystem.Instance!.controllers;
        for (int i = 0; i < shapes.Count; i++) // foreach would allocate
            if (shapes[i] is { IsShown: true, model: { } thing } && matters(thing, shapes[i].category) && covers(thing.position)) return true;
        for (var drop = GameManager.Instance?.PooledObjects.getPool(PoolKind.DropItem).firstActive; drop != null; drop = drop.next)
            if (drop.Object is DropItem { isLying: true } && covers(drop.Object.Object.Position)) return true;
        return false;
    }

    bool matters(GameModel thing, ModelCategory side) => thing switch
    {
        Bullet shot => shot.isSeen && side == ModelCategory.Enemy,
        SetModel { Type: SetModelType.Woodbox } box => Pale < Readable && !box.isBroken, // boxes stand there all the time, and don't hurt
        _ => false,
    };

    bool covers(Vector3 foot, float high = Thing)
    {
        if (!view.Sees(foot, high)) return false; // beside the eye or behind it a body has no size on the picture
        var side = new Vector3(Side, 0, 0);
        Vector2 low = eye.ToScreen(foot - side), top = eye.ToScreen(foot + side + GameConstants.upright * high);
        return top.X > from.X && low.X < to.X && top.Y > from.Y && low.Y < to.Y;
    }
}
