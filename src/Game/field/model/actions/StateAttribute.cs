namespace app;

[Flags]
public enum StateAttribute { None = 0, Attack = 1 }
