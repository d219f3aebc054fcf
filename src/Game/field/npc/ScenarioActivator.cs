namespace app;

/// <summary>Shows its object, or hides it, by how far the story is and by what was read. It decides once.</summary>
public sealed class ScenarioActivator : Component
{
    public ProgressFlag Progress { get; init; }
    public ScenarioMessageId Message { get; init; }

    /// <summary>The object is there when this holds; without it, until then.</summary>
    public bool IsActivate { get; init; } = true;

    /// <summary>Both are needed; otherwise one is enough.</summary>
    public bool IsAnd { get; init; }

    protected override void OnStart()
    {
        var game = GameData.current;
        bool isReached = Progress != ProgressFlag.Default && game.isProgress(Progress), isRead = Message != ScenarioMessageId.None && game.isMessageFlag((int)Message);
        Object.Active = (IsAnd ? isReached && isRead : isReached || isRead) == IsActivate;
    }
}
