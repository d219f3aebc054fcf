namespace app.bullet;

public enum DelayGeneratorState { Loop, Kill }

/// <summary>
/// Makes more bullets about itself, as if its owner had shot them: by a list of places and times, or so many at random places. It does no harm
/// itself.
/// </summary>
public sealed class BulletDelayGenerator : Bullet
{
    float timer;
    int spawnCount;

    public required Template Child { get; init; }

    public IReadOnlyList<Work> Works { get; init; } = [];

    /// <summary>Above 0 it makes so many, one every <see cref="Timing"/> frames, within so many cells.</summary>
    public int MaxCount { get; init; }
    public float Timing { get; init; }
    public float RandomRange { get; init; }

    /// <summary>One bullet: its place from the middle, in units, its frame, and a sound.</summary>
    public readonly record struct Work(Vector3 Offset, float Timing, SoundId? SE = null);

    protected override void OnCreate()
    {
        base.OnCreate();
        GameManager.Instance?.prepare<Bullet>(Child);
        createStateList<DelayGeneratorState>();
        createState(DelayGeneratorState.Loop)
            .addWaitUntil(MaxCount > 0 ? updateCount : updateWorks)
            .addFinishedEvent(kill);
    }

    public override void initialize()
    {
        base.initialize();
        (timer, spawnCount) = (0, 0);
    }

    bool updateWorks()
    {
        float before = timer;
        timer += deltaTime;
        bool isDone = true;
        for (int i = 0; i < Works.Count; i++)
        {
            var work = Works[i];
            isDone &= work.Timing < timer;
            if (work.Timing < before || work.Timing >= timer) continue;
            spawn(work.Offset);
            if (work.SE is { } sound) SEManager.Instance?.RequestSE(sound);
        }
        return isDone;
    }

    bool updateCount()
    {
        timer += deltaTime;
        if (timer < Timing) return false;
        timer -= Timing;
        float range = SceneObjectUtil.toPixel(RandomRange);
        spawn(new(RandomUtil.range(RandomUtil.shared, -range, range), RandomUtil.range(RandomUtil.shared, -range, range), 0));
        return ++spawnCount >= MaxCount;
    }

    void spawn(Vector3 offset)
    {
        if (requestBullet(Child, cog + offset, 0) is not { } child) return;
        child.setupBullet(child.position, 0, level, owner ?? this);
        (child.currentWeapon, child.attackRange) = (currentWeapon, attackRange);
        child.Object.LocalScale = Object.LocalScale;
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12, CameraShakeKind.Random);
    }
}
