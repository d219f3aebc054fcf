namespace app;

public enum TreasureBoxKind
{
    TreasureBox,

    /// <summary>A small one with a single gem in it.</summary>
    Container,
}
