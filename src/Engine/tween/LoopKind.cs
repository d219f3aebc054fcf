namespace Engine;

public enum LoopKind { Restart, Yoyo, Incremental }
