using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>A small window that says one thing, in the game's own letters. It needs no graphics card, and no fonts or tools of the desktop's.</summary>
static unsafe class NoticeWindow
{
    const int Width = 480, Edge = 28;
    const float LetterSize = 17;

    static readonly SKSizeI Button = new(96, 34);
    static readonly SKColor Ground = new(0x15, 0x12, 0x2c), Ink = new(0xf4, 0xec, 0xd8), Gold = new(0xe0, 0xb0, 0x50);

    /// <summary>Waits until the player has closed it.</summary>
    /// <returns>False where nobody would see it.</returns>
    public static bool Show(string text)
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) || SDL_GetCurrentVideoDriver() is "offscreen" or "dummy") return false;
        float scale = Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        using var picture = Paint(text, scale);
        var window = SDL_CreateWindow("Lanternfall", picture.Width, picture.Height, 0);
        if (window == null) return false;
        SDL_SetWindowPosition(window, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED);

        var pixels = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, picture.GetPixels(), picture.RowBytes);
        var (x, y) = ((picture.Width - Button.Width * scale) / 2, picture.Height - (Edge + Button.Height) * scale);
        SDL_Event e;
        do
        {
            SDL_BlitSurface(pixels, null, SDL_GetWindowSurface(window), null);
            SDL_UpdateWindowSurface(window);
        }
        while (SDL_WaitEvent(&e) && !Closes(e));
        SDL_DestroySurface(pixels);
        SDL_DestroyWindow(window);
        return true;

        bool Closes(in SDL_Event e) => e.Type switch
        {
            SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED => true,
            SDL_EventType.SDL_EVENT_KEY_DOWN => !e.key.repeat && KeyMap.Of(e.key.scancode) is KeyCode.Enter or KeyCode.Space or KeyCode.Escape,
            SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN => SKRect.Create(x, y, Button.Width * scale, Button.Height * scale).Contains(e.button.x, e.button.y),
            _ => false,
        };
    }

    static SKBitmap Paint(string text, float scale)
    {
        var (words, agreed) = (new TextLayout(), new TextLayout());
        words.Set(text, LetterSize, Width - 2 * Edge, true);
        agreed.Set("OK", LetterSize); // in every language, and also where the texts are missing
        float height = words.Height + Button.Height + 3 * Edge;

        var picture = new SKBitmap((int)(Width * scale), (int)(height * scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(picture);
        using var paint = new SKPaint { IsAntialias = true, Color = Ink };
        canvas.Clear(Ground);
        canvas.Scale(scale);
        canvas.Translate(Edge, Edge);
        words.Write(canvas, paint);

        canvas.Translate((Width - Button.Width) / 2f - Edge, words.Height + Edge);
        (paint.Color, paint.Style, paint.StrokeWidth) = (Gold, SKPaintStyle.Stroke, 2);
        canvas.DrawRoundRect(SKRect.Create(Button.Width, Button.Height), 6, 6, paint);
        paint.Style = SKPaintStyle.Fill;
        canvas.Translate((Button.Width - agreed.Width) / 2, (Button.Height - agreed.Height) / 2);
        agreed.Write(canvas, paint);
        return picture;
    }
}
