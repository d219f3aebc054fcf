namespace app;

public enum GameMode { Default, Sanctuary, Village, Boss, Dungeon, SlimeFever }
