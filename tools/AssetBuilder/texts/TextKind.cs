namespace Texts;

/// <summary>What a text is for, which decides how long it may be.</summary>
public enum TextKind
{
    Button, Label, Name, Notice, Question, Tutorial, Description, Talk, Opening, Long,
    /// <summary>A reserved row without texts.</summary>
    Unused,
}
