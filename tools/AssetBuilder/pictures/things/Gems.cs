/// <summary>Precious stones: their colours, and gems of five sizes.</summary>
public static class Gems
{
    static readonly Ramp[] Colors =
    [
        Materials.Jade,
        new("#1c1c58", "#2c48a8", "#3c84dc", "#62c4f4", "#b0f0ff", "#ffffff"),
        new("#4a0c34", "#8c1844", "#c82c50", "#f05060", "#ff8c80", "#ffe0d0"),
        new("#2c1050", "#58289c", "#8848d4", "#b87cf4", "#e4b8ff", "#ffffff"),
        new("#4a1f2e", "#a85420", "#e89028", "#ffc840", "#fff08c", "#ffffff"),
    ];

    /// <summary>0 emerald, 1 sapphire, 2 ruby, 3 amethyst, 4 topaz.</summary>
    public static Ramp Of(int color) => Colors[color];
}
