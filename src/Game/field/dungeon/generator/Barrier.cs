namespace app;

/// <summary>The thorns that shoot up on one side of a room while enemies are in it: where its door is, if it has one there.</summary>
[Runs(Phase.Effects)]
public sealed class Barrier : Component
{
    const float Apart = 15, GrowFrames = 14;
    const int Thorns = 5;

    readonly SceneObject[] thorns = new SceneObject[Thorns];
    bool isClosed;
    float grown;

    public static SceneObject make()
    {
        var barrier = new SceneObject("Barrier");
        barrier.Add<Barrier>();
        return barrier;
    }

    protected override void OnCreate()
    {
        for (int i = 0; i < Thorns; i++)
        {
            thorns[i] = new SceneObject("Thorn", Object) { LocalEuler = GameConstants.facingCamera, Active = false };
            thorns[i].Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.wards[i % 2]), FlipX = i > 2 });
        }
    }

    /// <summary>Grows across a doorway.</summary>
    public void close(Vector3 doorway, bool isUpright)
    {
        isClosed = true;
        for (int i = 0; i < Thorns; i++)
        {
            float way = (i - Thorns / 2) * Apart;
            thorns[i].Position = doorway + (isUpright ? new Vector3(0, way, 0) : new Vector3(way, 0, 0));
        }
    }

    public void open() => isClosed = false;

    protected override void OnUpdate()
    {
        float before = grown;
        grown = Math.Clamp(grown + (isClosed ? 1 : -1) * DeltaTimeController.global / GrowFrames, 0, 1);
        if (grown == before) return;
        if (before is 0 or 1) SEManager.Instance?.RequestSE(SE.rustle);
        foreach (var thorn in thorns) (thorn.Active, thorn.LocalScale) = (grown > 0, new(1, MathUtil.ease(grown, EaseMode.EaseOut, EaseCurve.Back), 1));
    }
}
