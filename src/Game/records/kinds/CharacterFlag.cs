namespace app;

[Flags]
public enum CharacterFlag
{
    HideHelm = 1,
    None = 2,
}
