using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// What the system writes Korean, Japanese or Chinese with. It is open only while a text field is edited, or it would take W, A, S and D for letters.
/// </summary>
sealed unsafe partial class InputMethod(SDL_Window* window, TextInput text)
{
    ulong forgotten; // when it has surely forgotten what it was composing, in milliseconds

    /// <summary>
    /// Tells SDL, before it opens the display, that text fields show what is being composed. X11 counts those letters by the program's own alphabet,
    /// and never comes to an end where that isn't theirs: so the program takes over the system's, and leaves them to it where that lacks them, too.
    /// </summary>
    public static void Announce()
    {
        string letters = OperatingSystem.IsLinux() ? PtrToStringUTF8(setlocale(0, "")) ?? "" : "UTF-8";
        if (letters.Replace("-", "").Contains("UTF8", StringComparison.OrdinalIgnoreCase)) SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
    }

    /// <summary>Opens and closes it as text fields ask for it, and keeps its list beside them.</summary>
    public void Follow()
    {
        var field = text.Field;
        if (field is { } at)
        {
            float density = SDL_GetWindowPixelDensity(window);
            var area = new SDL_Rect { x = (int)(at.X / density), y = (int)(at.Y / density), w = (int)(at.Width / density), h = (int)(at.Height / density) };
            SDL_SetTextInputArea(window, &area, 0);
        }
        if (field.HasValue == SDL_TextInputActive(window) || SDL_GetTicks() < forgotten) return;
        if (field.HasValue) SDL_StartTextInput(window); else SDL_StopTextInput(window);
    }

    public void Take(in SDL_Event e)
    {
        if (SDL_GetTicks() < forgotten) return;
        if (e.Type == SDL_EventType.SDL_EVENT_TEXT_INPUT) text.Type(e.text.GetText() ?? "");
        else text.Compose(e.edit.GetText() ?? "");
    }

    /// <summary>Some answer with the text, which the field already has. If nobody listened, X11's would let the first key of the next field pass by.</summary>
    public void Forget()
    {
        SDL_StopTextInput(window);
        SDL_StartTextInput(window);
        forgotten = SDL_GetTicks() + 150;
    }

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial byte* setlocale(int category, string name);
}
