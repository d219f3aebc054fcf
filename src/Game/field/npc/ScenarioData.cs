namespace app;

/// <summary>Where somebody is from a point of the story on.</summary>
public sealed record ScenarioData(ProgressFlag Progreess, Vector3 Position, bool IsFlip = false, bool NoMove = false);
