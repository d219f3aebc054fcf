namespace app;

public enum StageDifficulty { Easy, Normal, Hard }
