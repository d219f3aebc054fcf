namespace app;

/// <summary>The fixed colours: red, green, blue, alpha.</summary>
public static class ColorResource
{
    /// <summary>What vanishes fades to this.</summary>
    public static readonly Vector4 nullwhite = new(1, 1, 1, 0);
    public static readonly Vector4 half_alpha = new(1, 1, 1, 0.5f);

    public static readonly ControlColors buttonNormal = new()
    {
        Highlighted = Vector4.One, Pressed = new(0.7843f, 0.7843f, 0.7843f, 1), Selected = Vector4.One, Disabled = Vector4.One, FadeSeconds = 0,
    };

    public static readonly ControlColors buttonDisabled = new()
    {
        Normal = half_alpha, Highlighted = half_alpha, Pressed = half_alpha, Selected = half_alpha, Disabled = half_alpha, FadeSeconds = 0,
    };

    public static class ElementColors
    {
        public static readonly Vector4 fire = new(1, 0.25f, 0, 1);
        public static readonly Vector4 ice = new(0, 0.25f, 1, 1);
        public static readonly Vector4 thunder = new(0, 1, 0, 1);
        public static readonly Vector4 light = new(1, 0.92156863f, 0.015686275f, 1);
        public static readonly Vector4 dark = new(1, 0, 1, 1);
        public static readonly Vector4 damageOverTime = new(1, 0.5f, 0, 1);
        public static readonly Vector4 poison = new(0.72f, 0.3f, 0.95f, 1);

        static readonly (WeaponEffect effect, Vector4 color)[] ofWeapons =
            [(WeaponEffect.Fire, fire), (WeaponEffect.Ice, ice), (WeaponEffect.Thunder, thunder), (WeaponEffect.Light, light), (WeaponEffect.Dark, dark)];

        /// <summary>That of a weapon's first element, or white.</summary>
        public static Vector4 of(ItemData? weapon)
        {
            foreach (var (effect, color) in ofWeapons) if (weapon?.hasEffect(effect) == true) return color;
            return Vector4.One;
        }

        /// <summary>Whatever has no element hurts in orange.</summary>
        public static Vector4 of(BadStatus element) => element switch
        {
            BadStatus.Fire => fire,
            BadStatus.Ice => ice,
            BadStatus.Thunder => thunder,
            BadStatus.Light => light,
            BadStatus.Dark => dark,
            _ => damageOverTime,
        };
    }
}
