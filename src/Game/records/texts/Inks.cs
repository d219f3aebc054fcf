namespace app;

/// <summary>The colours of letters. Sizes are heights in layout units: a letter of size 10 is 25 window pixels high at 1280 x 720.</summary>
public static class Inks
{
    public const float Least = 7.2f, Small = 8.4f, Body = 10, Title = 11.5f, Large = 16;

    /// <summary>On dark windows: what is read, what only names it, what can't be used.</summary>
    public static readonly Vector4 cream = of(0xfff4d8), quiet = of(0xa9a6d4), off = of(0x6c6a9c);

    /// <summary>On wood, and for what is dear.</summary>
    public static readonly Vector4 gold = of(0xffd86c);

    /// <summary>On whatever is lit.</summary>
    public static readonly Vector4 dark = of(0x4a1f2e);

    public static readonly Vector4 better = of(0x7ff0a0), worse = of(0xff7c6c);

    /// <summary>Names of items, by <see cref="ItemRarity"/>.</summary>
    public static readonly Vector4[] rarities = [of(0xd8dcec), of(0x7cc4ff), of(0xdc9cff), of(0xffb454)];

    public static Vector4 of(uint rgb) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, 1);
}
