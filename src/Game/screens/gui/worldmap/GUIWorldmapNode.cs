namespace app.gui;

/// <summary>One place on the map: glows while it is chosen, bears a star once it is cleared, and calls out while nobody has been there.</summary>
public sealed class GUIWorldmapNode : Component
{
    const float FadeStep = 0.05f, Smaller = 0.75f, ScaleFrames = 10, WakeFrames = 70;
    const float StarHeight = 12, LetterHeight = 6, JumpFrames = 20, StarRest = 50, LetterRest = 30, LetterStep = 5;

    readonly List<GUIWorldmapNode> neighbors = [];
    float alpha, goal;

    public required PlaceId ID { get; init; }
    public required SpriteRenderer[] ChildSprites { get; init; }
    public required Lamp Light { get; init; }
    public required SceneObject Star { get; init; }
    public required SceneObject GONew { get; init; }

    /// <summary>Places at the other ends of its roads, in the order in which these were laid.</summary>
    public IReadOnlyList<GUIWorldmapNode> neighbor => neighbors;

    public WMData data => ResourceLoader.getWorldmapData(ID);
    public bool isCleared => GameData.current.isCleared(ID);
    public Vector3 position => Object.Position;

    /// <summary>Nobody has been there, and the story goes on there.</summary>
    public bool isCalling => Object.Active && !GameData.current.isVisited(ID) && data.isGoal;

    public void link(GUIWorldmapNode other)
    {
        neighbors.Add(other);
        other.neighbors.Add(this);
    }

    /// <summary>Its call would be cut off by a panel that lies over it, so it keeps silent there.</summary>
    public void keepClearOf(Rect panel)
    {
        const float half = 22;
        if (Camera.Main is not { } eye || GameData.current.isVisited(ID)) return;
        var call = GONew.Position;
        GONew.Active = !panel.Contains(eye.ToScreen(call - new Vector3(half, 0, 0))) && !panel.Contains(eye.ToScreen(call + new Vector3(half, 0, 0)));
    }

    public void disp() => show(1, 1);
    public void hide() => show(0, Smaller);

    /// <summary>The run to this place begins.</summary>
    public void onInteract()
    {
        (GameData.current.selectedNodeId, SystemManager.current.isCollecting) = (ID, isCleared && data.isGoal); // a camp lies on the way
        if (data.isUniq) SystemManager.current.loadUniq(data, true);
        else SystemManager.current.loadDungeon(data, true);
    }

    protected override void OnCreate()
    {
        Object.LocalScale = new(Smaller, Smaller, 1);
        showAlpha();
    }

    protected override void OnStart()
    {
        (Star.Active, GONew.Active) = (isCleared, !GameData.current.isVisited(ID));
        (float radius, Light.Radius) = (Light.Radius, 0);
        Light.Object.Tween(() => Light.Radius, now => Light.Radius = now, radius, WakeFrames, float.Lerp).SetCurve(Curve.OutSine);
        if (Star.Active) leap(Star, StarHeight, StarRest, 0);
        if (!GONew.Active) return;
        for (int i = 0; i < GONew.Children.Count; i++) leap(GONew.Children[i], LetterHeight, LetterRest + i * LetterStep, (2 - i) * LetterStep);
    }

    protected override void OnUpdate()
    {
        if (alpha == goal) return;
        float step = FadeStep * DeltaTimeController.global;
        alpha = goal > alpha ? Math.Min(alpha + step, goal) : Math.Max(alpha - step, goal);
        showAlpha();
    }

    void show(float alpha, float scale)
    {
        goal = alpha;
        Object.TweenScale(new(scale, scale, 1), ScaleFrames);
    }

    void showAlpha()
    {
        foreach (var sprite in ChildSprites) sprite.Color = sprite.Color with { W = alpha };
    }

    static void leap(SceneObject thing, float height, float before, float after) =>
        thing.Sequence().Wait(before).Append(thing.TweenLocalJump(thing.LocalPosition, height, JumpFrames)).Wait(after).SetLoops(-1);
}
