namespace app;

public static class SlashActionExtensions
{
    /// <summary>The white track of a blow, a cell or two ahead.</summary>
    public static ActionSequence addSlash(this ActionSequence sequence, float size, int kind = 0, float distance = 2) =>
        sequence.addAction(new SlashAction(Vector4.One, size, kind, distance));
}
