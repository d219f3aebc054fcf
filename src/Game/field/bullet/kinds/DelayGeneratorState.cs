namespace app;

public enum DelayGeneratorState { Loop, Kill }
