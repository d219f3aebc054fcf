/*
 * Turns a tag's colour name or hex code into red, green, blue and alpha from 0 to 1, or null if it
 * is neither.
 */
using System.Globalization;

namespace Engine;

/// <summary>The colours that texts name in their tags, such as "&lt;color=cyan&gt;".</summary>
static class TextColors
{
    /// <summary>
    /// The comparer ignores case and also allows Find's lookup by span, without a new string.
    /// </summary>
    static readonly Dictionary<string, uint> Named = new(StringComparer.OrdinalIgnoreCase)
    {
        ["red"] = 0xff6b5e, ["cyan"] = 0x7fe6ff, ["yellow"] = 0xffe070, ["purple"] = 0xd08cff, ["green"] = 0x8ce070, ["blue"] = 0x7fa8ff,
        ["orange"] = 0xffac50, ["white"] = 0xffffff, ["black"] = 0x15122c, ["grey"] = 0xa8a4b8, ["gray"] = 0xa8a4b8,
    };

    public static Vector4? Find(ReadOnlySpan<char> name)
    {
        // Six digits are opaque, eight end in alpha: #ff000080 is red with W = 128/255, about 0.5.
        if (name is ['#', ..] && uint.TryParse(name[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value))
            return name.Length switch { 7 => Color(value), 9 => Color(value >> 8) with { W = (value & 255) / 255f }, _ => null };
        return Named.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out uint named) ? Color(named) : null;
    }

    static Vector4 Color(uint value) => new((value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f, 1);
}
