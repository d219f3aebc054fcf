namespace app;

public enum StageKind { Default, Dungeon }
