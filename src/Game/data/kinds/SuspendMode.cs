namespace app;

[Flags]
public enum SuspendMode
{
    None = 0,
    Continue = 1,
}
