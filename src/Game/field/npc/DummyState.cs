namespace app;

public enum DummyState { Wait, Damage, Die }
