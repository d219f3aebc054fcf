namespace app.vfx;

/// <summary>
/// Follows the hero with a soft lag, from behind and above. It comes closer for a moment on request, looks at the last enemy while a
/// finishing blow lasts, and can be held inside an arena. A pause switches it off; the picture stays.
/// </summary>
[Runs(Phase.Camera)]
public sealed partial class GameCamera : Component
{
    const float FollowFrames = 15;

    /// <summary>From what is looked at to the camera: so every stage is seen, unless it is held from further away.</summary>
    public static readonly Vector3 usualOffset = new(0, -200, -350);

    /// <summary>What it sees from there around the one whom it follows, at his distance, in a wide window.</summary>
    public const float Below = 154, Above = 256, Beside = 297;

    static readonly Vector3 zoomOffset = new(0, -175, -300);

    Vector3 cameraPosition, followVelocity;
    float zoomTime;
    (bool isFixed, Vector3 offset) heroView;

    public Camera cachedCamera { get; private set; } = null!;

    /// <summary>The one through which the player looks, and points.</summary>
    public static Camera? uiCamera => Camera.Main;

    /// <summary>Is followed instead of the player.</summary>
    public SceneObject? TargetTransform { get; set; }
    public Player? player { get; set; }

    /// <summary>From what is followed to the camera.</summary>
    public Vector3 Offset { get; set; } = usualOffset;

    /// <summary>Moves the picture away from what is followed, at once and for as long as it is set.</summary>
    public Vector3 targetOffset { get; set; }

    /// <summary>Holds the camera inside a rectangle.</summary>
    public bool IsFixed { get; set; }
    public float Xmin { get; set; }
    public float Ymin { get; set; }
    public float Xmax { get; set; }
    public float Ymax { get; set; }

    public Vector3 lastEnemyPos { get; set; }

    /// <summary>Comes closer for so many frames.</summary>
    public void requestZoom(float frames) => zoomTime = frames;

    /// <summary>Looks at something else than the hero, so many times as far away as usual. Meanwhile no arena holds it.</summary>
    public void watch(SceneObject thing, float distance)
    {
        if (TargetTransform == null) heroView = (IsFixed, Offset);
        (TargetTransform, IsFixed, Offset) = (thing, false, usualOffset * distance);
    }

    /// <summary>Follows the hero again as before, unless something else is being watched by now: an arena then shows its chest and its way out.</summary>
    public void release(SceneObject thing)
    {
        if (TargetTransform == thing) (TargetTransform, IsFixed, Offset) = (null, heroView.isFixed, heroView.offset);
    }

    /// <summary>Looks at this player from now on, at once. It snows there as it did here.</summary>
    public void reset(Player player)
    {
        this.player = player;
        var before = Object.Position;
        updateCameraPos(true);
        var way = Object.Position - before;
        foreach (var effect in AdditionalEffects) effect.Shift(way);
        VfxClocktime?.Shift(way);
        shakeTime = 0;
        followVelocity = default;
    }

    /// <summary>Stands where the view begins, without regard to close-ups and arenas.</summary>
    public void initialize()
    {
        setPosition(seenFrom(followed, Offset));
        Object.Position += targetOffset;
    }

    public void setPosition(Vector3 position) => Object.Position = cameraPosition = position;

    public void updateCameraPos(bool snap)
    {
        var goal = findGoal();
        cameraPosition = snap ? goal : SmoothDamp.dampToward(cameraPosition, goal, ref followVelocity, FollowFrames, DeltaTimeController.global);
        Object.Position = cameraPosition + targetOffset + (snap ? default : shake());
    }

    Vector3 findGoal()
    {
        Vector3 offset = Offset, seen = followed;
        if (GameManager.Instance is { isFinishMove: true }) (seen, offset, zoomTime) = (lastEnemyPos, zoomOffset, 0);
        else if (zoomTime > 0)
        {
            offset = zoomOffset;
            zoomTime -= DeltaTimeController.global;
        }
        return seenFrom(IsFixed ? hold(seen, offset) : seen, offset);
    }

    /// <summary>
    /// The nearest place that it may look at. From closer by, or in a narrow window, it goes further: whoever stands at the side stays in the picture,
    /// and nothing comes into it that couldn't be seen before.
    /// </summary>
    Vector3 hold(Vector3 seen, Vector3 offset)
    {
        float usual = share(Offset), now = share(offset), aside = Beside * (usual - now * shownSide), closer = usual - now;
        return new(MathUtil.clamp(seen.X, Xmin - Offset.X - aside, Xmax - Offset.X + aside),
            MathUtil.clamp(seen.Y, Ymin - Offset.Y - Below * closer, Ymax - Offset.Y + Above * closer), 0);

        static float share(Vector3 offset) => offset.Length() / usualOffset.Length();
    }

    static Vector3 seenFrom(Vector3 place, Vector3 offset) => new(place.X + offset.X, place.Y + offset.Y, offset.Z);

    Vector3 followed
    {
        get
        {
            if (TargetTransform.Exists()) return TargetTransform.Position;
            if (!player.Exists()) player = GameManager.Instance?.primaryPlayer;
            return player.Exists() ? player.position : default;
        }
    }

    protected override void OnCreate()
    {
        cachedCamera = Object.Get<Camera>() ?? Object.Add<Camera>();
        cameraPosition = Object.Position;
        if (GameManager.Instance is { } game) game.gameCamera = this;
    }

    protected override void OnStart()
    {
        SystemManager.config.onFlagChanged += onConfigFlagChanged;
        onConfigFlagChanged(SystemManager.config, ConfigFlag.LowRes);
        initialize();
        if (VfxClocktime != null) VfxClocktime.Object.LocalPosition = new(0, 0, -Object.Position.Z); // on the floor
        Watch(() => GameManager.Instance is { isClockTime: true }, setClockEffects);
        Watch(() => World.Screen.Aspect, refreshAspect); // also in a pause
        updateCameraPos(true);
    }

    protected override void OnUpdate() => updateCameraPos(false);

    protected override void OnDestroy() => SystemManager.config.onFlagChanged -= onConfigFlagChanged;
}
