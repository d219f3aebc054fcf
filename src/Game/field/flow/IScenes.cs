namespace app;

/// <summary>Those who build the scenes, as the way from one to another needs them.</summary>
public interface IScenes
{
    /// <summary>None for a name that nobody knows.</summary>
    Template? find(string name);

    /// <summary>The game ends: whatever is open saves what it saves when the player closes it.</summary>
    void closeAll();
}
