namespace app.gui;

/// <summary>Lets a part of the play screen turn pale while it covers the hero, whoever or whatever could hurt him, or a chest that he hasn't opened.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class StepAside : Component
{
    /// <summary>For what must be read at all times, too.</summary>
    public const float Readable = 0.55f;

    const float Faint = 0.3f, Pace = 0.12f, Body = 24;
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
        if (GameManager.Instance?.primaryPlayer is { } hero && covers(hero.position)) return true;
        if (IsForHero) return false;
        foreach (var enemy in field.enemyWorks) if (EnemyManager.isAlive(enemy) && covers(enemy.position)) return true;
        foreach (var thing in field.interactables)
            if (thing is TreasureBox { isActive: true, spriteID: not MapMarkerKind.None } && covers(thing.position)) return true;
        var shapes = CollisionSystem.Instance!.controllers;
        for (int i = 0; i < shapes.Count; i++) // foreach would allocate
            if (shapes[i] is { IsShown: true, model: Bullet { isSeen: true } shot, category: ModelCategory.Enemy } && covers(shot.position)) return true;
        return false;
    }

    bool covers(Vector3 foot)
    {
        if (!view.Sees(foot, Body)) return false; // beside the eye or behind it a body has no size on the picture
        var middle = eye.ToScreen(foot - new Vector3(0, 0, Body));
        float reach = middle.Y - eye.ToScreen(foot).Y;
        return middle.X > from.X - reach / 2 && middle.X < to.X + reach / 2 && middle.Y > from.Y - reach && middle.Y < to.Y + reach;
    }
}
