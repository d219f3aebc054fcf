namespace app;

/// <summary>How a worn piece is drawn: over the legs, over the whole face.</summary>
[Flags]
public enum ArmorOption
{
    NONE = 0,
    OVERWRAP = 1,
    FULLFACE = 2,
}
