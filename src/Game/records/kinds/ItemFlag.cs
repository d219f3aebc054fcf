namespace app;

[Flags]
public enum ItemFlag
{
    Locked = 1,
    Sealed = 2,
}
