namespace app;

[Flags]
public enum SuspendMode
{
    None = 0,
    Continue = 1,

    /// <summary>The boss of the place has fallen.</summary>
    Won = 2,
}
