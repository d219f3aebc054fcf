namespace app.gui;

/// <summary>Lets a part of the play screen turn pale while the hero is behind it: nobody loses sight of his own fight.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class StepAside : Component
{
    const float Pale = 0.3f, Pace = 0.12f, Body = 24;

    CanvasGroup group = null!;

    /// <summary>What it covers.</summary>
    public required Rect Area { get; init; }

    /// <summary>Everything on the object covers this place, in pixels of the grid.</summary>
    public static void add(SceneObject part, Rect area)
    {
        var place = new SceneObject("Area", part);
        part.Add(new StepAside { Area = place.Add(area) });
    }

    protected override void OnCreate() => group = Object.Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();

    protected override void OnLateUpdate()
    {
        float wanted = GameManager.Instance?.primaryPlayer is { } hero && Camera.Main is { } eye && covers(eye, hero.position) ? Pale : 1;
        if (group.Alpha != wanted) group.Alpha = MathF.Abs(group.Alpha - wanted) < Pace ? wanted : group.Alpha + MathF.Sign(wanted - group.Alpha) * Pace;
    }

    bool covers(Camera eye, Vector3 place) => Area.Contains(eye.ToScreen(place)) || Area.Contains(eye.ToScreen(place + new Vector3(0, 0, -Body * 2)))
        || Area.Contains(eye.ToScreen(place + new Vector3(Body, 0, -Body))) || Area.Contains(eye.ToScreen(place + new Vector3(-Body, 0, -Body)));
}
