using System.Runtime.InteropServices;
using app;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>What has to be told where the game has no window: on the console, and in one of its own where the player would not see that.</summary>
static unsafe class Notice
{
    const int Tries = 30;

    /// <summary>Gives the player's folder to this game, or tells why it can't have it. One that is just closing is waited for.</summary>
    public static (ScenarioMessageId Refusal, string Why) OpenFolder(string? chosen)
    {
        try
        {
            for (int i = 0; i < Tries; i++)
            {
                if (UserFolder.Open("Lanternfall", chosen)) return (ScenarioMessageId.None, "");
                SDL_Delay(100);
            }
            return (ScenarioMessageId.Game_Running, "");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return (ScenarioMessageId.Folder_Closed, fault.Message); }
    }

    public static void Show(string text, string why, bool isSeen)
    {
        Console.Error.WriteLine(why == "" ? text : $"{text} {why}");
        if (!isSeen) return;
        TextTable.setFonts(TextTable.language);
        text = $"{text}\n\n{why}".TrimEnd();
        bool isShown = false;
        try { isShown = NoticeWindow.Show(text); }
        catch (Exception fault) when (fault is DllNotFoundException or TypeInitializationException) { } // what paints its letters is missing
        if (!isShown) SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, "Lanternfall", text, null);
    }

    /// <summary>What keeps the libraries that lie beside the program from being loaded; nothing where all is well.</summary>
    public static string FindMissing()
    {
        try
        {
            _ = (SkiaSharp.SkiaSharpVersion.Native, SDL_GetVersion());
            return "";
        }
        catch (DllNotFoundException fault)
        {
            string[] tries = fault.Message.Split('\n');
            return Array.Find(tries, line => line.Contains("GLIBC_")) ?? (tries is [_, { Length: > 0 } missing, ..] ? missing : fault.Message);
        }
    }

    /// <summary>For a program without its folder or a library: the texts of all languages may be missing, and SDL. Windows can do without.</summary>
    public static void ShowAlone(string why, bool isSeen)
    {
        string text = Directory.Exists(Assets.Root) ? "A library that Lanternfall needs is missing, or too new for this system."
            : "Lanternfall needs the folder that it came in. Please unpack or copy all of it, and start the game there.";
        bool isWindows = OperatingSystem.IsWindows();
        try { Show(text, why, isSeen && !isWindows); }
        catch (Exception fault) when (fault is DllNotFoundException or TypeInitializationException) { } // the console has it
        if (isSeen && isWindows) MessageBoxW(0, $"{text}\n\n{why}".TrimEnd(), "Lanternfall", 0x30);
    }

    /// <param name="look">0x30: a sign of warning, and one button.</param>
    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint look);
}
