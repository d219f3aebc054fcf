namespace app.manager;

/// <summary>
/// The darkness that falls over a stage: asked for in every frame, it grows over 20 frames, and fades over 20 more when nobody has asked for 20.
/// </summary>
public sealed partial class GameManager
{
    const float DarkFrames = 20, DarkStep = 0.05f;
    float darkTimer, darkBlend;
    int darkPriority;
    Vector4 darkColor = Vector4.One;

    public List<ColorController> StageSprites { get; init; } = [];
    public void addStageSprite(ColorController sprite) => StageSprites.Add(sprite);

    /// <summary>A request gives way to a more important darkness until that one has gone.</summary>
    public void setStageDark(Vector4 color, int priority)
    {
        if (priority < darkPriority) return;
        (darkColor, darkPriority, darkTimer) = (color, priority, DarkFrames);
    }

    void updateStageDark()
    {
        float frames = DeltaTimeController.getDeltaTime(DeltaChannel.Game);
        if (darkTimer > 0)
        {
            darkTimer -= frames;
            darkBlend = Math.Min(darkBlend + DarkStep * frames, 1);
        }
        else if (darkBlend > 0)
        {
            darkBlend = Math.Max(darkBlend - DarkStep * frames, 0);
            if (darkBlend == 0) darkPriority = 0;
        }
        else return;
        var blend = Vector4.Lerp(Vector4.One, darkColor, darkBlend);
        foreach (var sprite in StageSprites) sprite.color = blend;
    }
}
