namespace Texts;

/// <summary>
/// One entry of a source file, which stands for the rows First to Last. Texts are by language, then by column: the text alone, or name and
/// description.
/// </summary>
public sealed record TextRow(int First, int Last, TextKind Kind, int Line)
{
    public readonly string[]?[] Texts = new string[]?[TextLanguage.All.Length];
    public readonly int[] Lines = new int[TextLanguage.All.Length];
}
