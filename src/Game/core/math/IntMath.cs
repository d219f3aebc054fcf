namespace app;

public static class IntMath
{
    public static int square(int x) => x * x;
    public static int max(int a, int b) => a > b ? a : b;
    public static uint max(uint a, uint b) => a > b ? a : b;
    public static int min(int a, int b) => a < b ? a : b;

    /// <summary>Takes limits in the wrong order, too; the lower one is looked at first.</summary>
    public static int clamp(int x, int min, int max) => x < min ? min : max < x ? max : x;
}
