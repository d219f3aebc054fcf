namespace app;

/// <summary>Marks the ground until the state ends: under the model, or where it aims. In cells, before the model's reach.</summary>
public sealed class WarningMarkerAction : ModelAction
{
    const int HeroImages = 2; // his marks follow those of the enemies
    readonly float size;
    PoolRef<GUIWarning> marker;

    public WarningMarkerAction(float size)
    {
        this.size = size;
        isBackground = true;
    }

    /// <summary>As wide as what strikes there and he whom it would still touch: whoever stands outside is safe.</summary>
    public WarningMarkerAction(CollisionData blow) : this(widthOf(blow) / SceneObjectUtil.CellSize) { }

    public static float widthOf(CollisionData blow) => 2 * (blow.Shapes[0].radius + HeroShapes.Body.Shapes[0].radius);

    /// <summary>For a mark that lasts less than a second: one of <see cref="frames"/> as usual goes out for a third of that time.</summary>
    public const float Brief = 60;

    /// <summary>Until the blow falls.</summary>
    public float frames { get; init; } = 120;

    public bool atTarget { get; init; }
    public int image { get; init; }

    internal override bool goesOnAlone => true;

    public override void start()
    {
        base.start();
        if (GameManager.Instance?.requestWarning() is not { } taken) return;
        marker = taken;
        taken.setImage(model.category == ModelCategory.Player ? image + HeroImages : image);
        taken.Object.Position = atTarget ? model.targetPosition : model.cachedTransform.Position;
        taken.setSize(SceneObjectUtil.toPixel(size, model.attackRange), frames);
    }

    public override void exit() => marker.value?.dispose();
}
