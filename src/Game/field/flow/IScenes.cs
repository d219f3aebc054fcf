namespace app;

/// <summary>The scenes by name. The screens implement it, as only they can build them.</summary>
public interface IScenes
{
    /// <summary>Null for an unknown name.</summary>
    Template? find(string name);

    /// <summary>The game ends: whatever is open saves what it saves when the player closes it.</summary>
    void closeAll();
}
