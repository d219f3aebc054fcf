using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The system's own word on the player's language. Windows has it nowhere in the environment, nor has a Mac where no terminal starts the game.</summary>
static unsafe partial class SystemLocale
{
    /// <summary>
    /// X11 counts the letters that an input method composes by the program's own alphabet. Where that isn't theirs, it never comes to an end, so
    /// the program takes over the system's; false where that has no such letters.
    /// </summary>
    public static bool TakeLetters() =>
        !OperatingSystem.IsLinux() || (PtrToStringUTF8(setlocale(0, "")) ?? "").Replace("-", "").Contains("UTF8", StringComparison.OrdinalIgnoreCase);

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial byte* setlocale(int category, string name);

    public static string Ask()
    {
        using var known = SDL_GetPreferredLocales();
        return known is { Count: > 0 } ? PtrToStringUTF8(known[0].language) ?? "" : "";
    }
}
