namespace app.vfx;

/// <summary>Sways about its foot, leaning and faster where the wind blows. No slow motion reaches it.</summary>
[Runs(Phase.Effects)]
public sealed class RotateAnimation : Component
{
    const float Swing = 8, Lean = 15;

    readonly float speed = RandomUtil.range(RandomUtil.looks, 0.02f, 0.04f);
    float elapsed;

    protected override void OnUpdate()
    {
        elapsed += World.DeltaFrames;
        bool isWindy = SystemManager.Instance?.tilemap?.Attribute.HasFlag(TilemapFlags.Wind) == true;
        float angle = MathF.Sin((isWindy ? 2 : 1) * elapsed * speed) * Swing - (isWindy ? Lean : 0);
        Object.LocalEuler = new(GameConstants.viewTiltDegrees, 0, angle);
    }
}
