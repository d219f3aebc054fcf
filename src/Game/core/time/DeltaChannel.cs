namespace app;

/// <summary>Whose time it is. Player and Enemy never run faster than Game.</summary>
public enum DeltaChannel { Global, Game, Player, Enemy, Max }
