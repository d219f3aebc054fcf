/// <summary>Smooth noise that is the same each time.</summary>
public static class Noise
{
    /// <summary>From -1 to 1, one wave a unit. It repeats after so many units to the right and down.</summary>
    public static float At(float x, float y, int right = 1 << 20, int down = 1 << 20)
    {
        int i = (int)MathF.Floor(x), j = (int)MathF.Floor(y);
        float u = x - i, v = y - j;
        (u, v) = (u * u * (3 - 2 * u), v * v * (3 - 2 * v));
        float Knot(int a, int b)
        {
            uint n = (uint)((a % right + right) % right * 374761393 + (b % down + down) % down * 668265263);
            n = (n ^ (n >> 13)) * 1274126177;
            return (n ^ (n >> 16)) % 1000 / 499.5f - 1;
        }
        return float.Lerp(float.Lerp(Knot(i, j), Knot(i + 1, j), u), float.Lerp(Knot(i, j + 1), Knot(i + 1, j + 1), u), v);
    }
}
