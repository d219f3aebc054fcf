/*
 * Compares the game's batcher with SDL's renderer on the same 10,000 sprites, then times full
 * pictures of a furnished room. Own and Other each do their setup once and return a function that
 * draws one round and gives its time; Least runs that function 300 times and keeps the best. Both
 * must place, turn and tint alike, or the ratio means nothing. Room comes last and uses the first
 * window again.
 */
using System.Diagnostics;
using app;
using Desktop;
using SDL;
using static SDL.SDL3;

/// <summary>What a picture costs: many small sprites beside SDL's own renderer, and a furnished room.</summary>
public static unsafe class PictureBench
{
    const int Sprites = 10000, Side = 24, Rounds = 300;

    public static void Run()
    {
        var world = new World();
        using var window = new GameWindow(world, "bench", false);
        // The tuple is evaluated from left to right, so all rounds of Own are over before Other
        // creates its window and renderer.
        var (own, other) = (Least(Own(window)), Least(Other()));
        Console.WriteLine($"batcher: {Sprites} turned, tinted sprites in {own:0.00} ms; SDL's own renderer {other:0.00} ms; "
            + $"ours needs {own / other:0.00} of it");
        Room(world, window);
    }

    static Func<double> Own(GameWindow window)
    {
        var batcher = new Batcher(window.GL);
        var view = Matrix4x4.CreateOrthographicOffCenter(0, 1280, 720, 0, -1, 1);
        // The offsets of minus half a side put the sprite's middle at the place where it is drawn,
        // as the subtraction in Other does.
        var sprite = new Sprite("square", new Texture("square", Side, Side, Pixels()), 0, 0, Side, Side, -Side / 2, -Side / 2);
        Shader.SetView(window.GL, 1280, 720);
        return () =>
        {
            // Shows the previous round before the clock starts, so that waiting for the screen
            // isn't counted.
            window.Swap();
            long start = Stopwatch.GetTimestamp();
            batcher.Batch.Begin();
            for (int i = 0; i < Sprites; i++)
                batcher.Batch.Draw(sprite, Place.OnWindow(i * 37 % 1280, i * 53 % 720).Turn(i), Look.Cover(new(i % 256 / 255f, 0.5f, 1, 1)));
            // Part of the timed round: until here the sprites are only gathered in the batch.
            batcher.Flush(view, 720);
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        };
    }

    static Func<double> Other()
    {
        var window = SDL_CreateWindow("other"u8, 1280, 720, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        var renderer = SDL_CreateRenderer(window, "opengl");
        if (renderer == null) throw new InvalidOperationException(SDL_GetError());
        var texture = SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, SDL_TextureAccess.SDL_TEXTUREACCESS_STATIC, Side, Side);
        // The array is pinned only while SDL copies from it; a row is 24 pixels of 4 bytes, 96 in
        // all.
        fixed (byte* pixels = Pixels()) SDL_UpdateTexture(texture, null, (nint)pixels, Side * 4);
        SDL_SetTextureBlendMode(texture, (SDL_BlendMode)SDL_BLENDMODE_BLEND);
        return () =>
        {
            SDL_RenderPresent(renderer);
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < Sprites; i++)
            {
                // SDL places by the upper left corner and, without a given centre, turns about the
                // middle. Taking off 12 therefore matches Own: sprite 100 has its middle at 1140,
                // 260 in both.
                var place = new SDL_FRect { x = i * 37 % 1280 - Side / 2, y = i * 53 % 720 - Side / 2, w = Side, h = Side };
                SDL_SetTextureColorMod(texture, (byte)(i % 256), 128, 255);
                SDL_RenderTextureRotated(renderer, texture, null, &place, i, null, SDL_FlipMode.SDL_FLIP_NONE);
            }
            // SDL collects draw calls in a queue; without the flush only the queueing would be
            // timed.
            SDL_FlushRenderer(renderer);
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        };
    }

    /// <summary>Pictures as fast as they come; the game has a sixtieth of a second for each.</summary>
    static void Room(World world, GameWindow window)
    {
        // Other has left a renderer with a context of its own, so this window is selected before
        // anything is drawn in it again.
        window.Select();
        world.Load(TrialScenes.find("Gallery")!);
        for (int i = 0; i < 240; i++) Picture();
        var times = new double[600];
        var (_, allocated) = Watch.Measure(() =>
        {
            for (int i = 0; i < times.Length; i++) times[i] = Picture();
        });
        Array.Sort(times);
        // After sorting, times[0] is the fastest picture, times[300] the middle one and the last
        // three the slowest. Times 0.06 gives the share of a frame: 8 ms are 0.48.
        Console.WriteLine($"room: a picture takes {times[0]:0.0} ms, {times[0] * 0.06:0.00} of a frame, on {Environment.ProcessorCount} cores "
            + $"when nothing else runs; now {times[300]:0.0} ms, the slowest {string.Join(", ", times[^3..].Select(static time => $"{time:0.0}"))} ms; "
            + $"{allocated / 600} bytes allocated");

        double Picture() => Watch.Picture(world, window);
    }

    /// <summary>
    /// Every byte is 255, opaque white, so the tint alone decides the colour.
    /// </summary>
    static byte[] Pixels()
    {
        var pixels = new byte[Side * Side * 4];
        Array.Fill<byte>(pixels, 255);
        return pixels;
    }

    /// <summary>Whatever else the machine does only adds to it.</summary>
    static double Least(Func<double> round) => Enumerable.Range(0, Rounds).Min(_ => round());
}
