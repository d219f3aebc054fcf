using static SDL.SDL3;

namespace Desktop;

/// <summary>The system's own word on the player's language. Windows has it nowhere in the environment, nor has a Mac where no terminal starts the game.</summary>
static unsafe class SystemLocale
{
    public static string Ask()
    {
        using var known = SDL_GetPreferredLocales();
        return known is { Count: > 0 } ? PtrToStringUTF8(known[0].language) ?? "" : "";
    }

    /// <summary>To be called before anything is written. Linux prefers the fonts of this language to those of the game's: Japanese would have Chinese shapes.</summary>
    public static void HideFromFonts() => SDL_setenv_unsafe("FC_LANG"u8, "en"u8, 1);
}
