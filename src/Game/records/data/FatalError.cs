namespace app;

/// <summary>Why the game can't go on, for the screen in which it ends.</summary>
public static class FatalError
{
    /// <summary>What the player can do about it.</summary>
    public static ScenarioMessageId advice { get; private set; } = ScenarioMessageId.Fatal_NotRead;

    /// <summary>What the game and the system say of the last fault.</summary>
    public static string lastError { get; private set; } = "";

    public static void set(ScenarioMessageId advice, string error) => (FatalError.advice, lastError) = (advice, error);
}
