namespace app;

/// <summary>How the progress came: from its file, new, or not at all.</summary>
public enum GameDataLoadResult { Success, NewGame, Error, Tracking }
