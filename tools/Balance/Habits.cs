namespace Balance;

/// <summary>
/// How somebody plays. These are guesses about people; watch some and set them anew. What they earn is what the players of written runs bring home.
/// </summary>
/// <param name="Strikes">Blows that land in a second of fighting, with all the running and dodging.</param>
/// <param name="Clumsiness">The share of the blows aimed at the hero that hit.</param>
/// <param name="Curiosity">The share of a floor's rooms that are seen.</param>
/// <param name="Pace">Seconds for a room without its fight.</param>
/// <param name="Rest">Minutes in the village between two runs.</param>
/// <param name="Breaks">How often the village's chest is worth a short break.</param>
/// <param name="Extras">The chance to go where the story sends nobody: the caves, and the mine once an hour.</param>
public sealed record Habits(string Name, float Strikes, float Clumsiness, float Curiosity, float Pace, float Rest, float Breaks, float Extras)
{
    public static readonly Habits[] All =
    [
        new("hasty", 1.15f, 0.28f, 0, 7, 2, 0.3f, 0),
        new("ordinary", 1.1f, 0.22f, 0.67f, 12, 4, 0.7f, 0.6f),
        new("thorough", 1.05f, 0.18f, 1, 18, 6, 1, 1),
    ];
}
