namespace app.debug;

/// <summary>Two whole numbers that belong together, such as a cell or a size.</summary>
public readonly record struct IntPairRecord(int x, int y);
