namespace app.vfx;

/// <summary>Lets distant lightning flash, near and far, in turns.</summary>
[Runs(Phase.Effects)]
public sealed class LightningController : Component
{
    const float FadeStep = 0.02f;

    static readonly Vector3 basePosition = new(0, 50, 600);

    float timer;
    int index;

    /// <summary>Two at least; a flash waits until its sprite has gone dark.</summary>
    public required SpriteRenderer[] Lightnings { get; init; }

    protected override void OnCreate()
    {
        foreach (var flash in Lightnings) flash.Color = ColorResource.nullwhite;
    }

    protected override void OnUpdate()
    {
        float delta = DeltaTimeController.enemy;
        timer -= delta;
        if (timer <= 0 && Lightnings[index].Alpha <= 0) flashUp();
        foreach (var flash in Lightnings) if (flash.Alpha > 0) flash.Alpha = Math.Max(flash.Alpha - delta * FadeStep, 0);
    }

    void flashUp()
    {
        var flash = Lightnings[index];
        index = (index + 1) % Lightnings.Length;
        timer = RandomUtil.range(RandomUtil.looks, 10, 60);
        float x = RandomUtil.range(RandomUtil.looks, -500, 500);
        flash.FlipX = RandomUtil.chance(RandomUtil.looks, 0.5f);
        bool isNear = RandomUtil.chance(RandomUtil.looks, 0.5f);
        (flash.Order, flash.Object.LocalScale) = isNear ? (-2, Vector3.One) : (-20, new Vector3(0.5f));
        flash.Object.LocalPosition = basePosition with { X = x };
        flash.Color = Vector4.One;
    }
}
