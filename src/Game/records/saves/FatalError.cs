namespace app;

/// <summary>Why the game can't go on, for the screen in which it ends.</summary>
public static class FatalError
{
    /// <summary>What the player can do about it.</summary>
    public static ScenarioMessageId advice { get; private set; } = ScenarioMessageId.Fatal_NotRead;

    /// <summary>The folder or the file that it is about, and what the system says of the fault, for a player who asks for help.</summary>
    public static string lastError { get; private set; } = "";

    public static void set(ScenarioMessageId advice, string lastError) => (FatalError.advice, FatalError.lastError) = (advice, lastError);
}
