using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using app;
using SDL;
using GL = Silk.NET.OpenGL.GL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The game's window with OpenGL 3.3. Where SDL_VIDEODRIVER is "offscreen", the same without any display.</summary>
sealed unsafe class GameWindow : IDisposable
{
    readonly World world;
    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly DeviceEvents devices;
    readonly InputMethod inputMethod;
    readonly Stage stage;
    readonly Target copy;
    readonly FramePacer pacer = new();
    readonly GCHandle self;
    readonly bool isPlayed;
    volatile bool closes;
    bool hasFocus = true, isResting;
    bool isResized; // since a picture was made without a step
    ulong nextPicture; // of a resting game, in milliseconds

    public GL GL { get; }

    /// <param name="needsDisplay">Without a display, false draws the same pictures where nobody sees them.</param>
    /// <exception cref="WindowFault">Says in one sentence what is missing.</exception>
    public GameWindow(World world, string title, bool needsDisplay = true, int width = 1280, int height = 720)
    {
        (this.world, isPlayed) = (world, needsDisplay);
        SDL_SetAppMetadata(title, null, title); // the system's lists would call it "dotnet"
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8); // the program has its own
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        InputMethod.Announce();
        bool hasVideo = SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        if (!hasVideo && !needsDisplay)
        {
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
            hasVideo = SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        }
        if (!hasVideo) throw new WindowFault("The game needs a display, and there is none.", SDL_GetError() ?? "");
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD)) Log.Warn("Input", $"No gamepads: {SDL_GetError()}");
        if (isPlayed) Enlarge(ref width, ref height);
        window = Open(title, width, height, out context, out string why);
        if (context == null)
        {
            // The card may be too old: Mesa, where it is installed, can draw without it, if slowly. It asks for this when the display is opened.
            Log.Warn("Picture", $"The graphics card has no OpenGL 3.3: {why}");
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            SDL_setenv_unsafe("LIBGL_ALWAYS_SOFTWARE"u8, "1"u8, 1);
            if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO)) window = Open(title, width, height, out context, out why);
        }
        if (context == null) throw new WindowFault(TextTable.getMessage(ScenarioMessageId.No_Graphics), why);
        LostDisplay.FindCompositor(window);
        if (isPlayed) ShowIcon();
        if (isPlayed && File.Exists(Note("Maximized"))) SDL_MaximizeWindow(window);
        if (isPlayed && File.Exists(Note("Fullscreen"))) SDL_SetWindowFullscreen(window, true);
        SDL_GL_SetSwapInterval(1);
        GL = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        (devices, inputMethod) = (new(window, world), new(window, world.Devices.Text));
        (stage, copy) = (new(GL), new(GL));
        KeyMap.Read(world.Devices.Signs);
        (world.Devices.Text.Copy, world.Devices.Text.Paste) = (text => SDL_SetClipboardText(text), () => SDL_GetClipboardText() ?? "");
        world.Devices.Text.Forget = inputMethod.Forget;
        Measure();
        self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&OnEvent, GCHandle.ToIntPtr(self));
    }

    /// <summary>Follows the desktop's scale where windows are measured in pixels, and leaves room for the frame and the panels.</summary>
    static void Enlarge(ref int width, ref int height)
    {
        SDL_Rect free;
        var display = SDL_GetPrimaryDisplay();
        if (!SDL_GetDisplayUsableBounds(display, &free)) return;
        float room = 0.9f * Math.Min((float)free.w / width, (float)free.h / height);
        float scale = Math.Max(1, Math.Min(SDL_GetDisplayContentScale(display), room));
        (width, height) = ((int)(width * scale), (int)(height * scale));
    }

    /// <param name="why">What SDL says where there is no context; the window is gone then.</param>
    static SDL_Window* Open(string title, int width, int height, out SDL_GLContextState* context, out string why)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        var window = SDL_CreateWindow(title, width, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        context = window == null ? null : SDL_GL_CreateContext(window);
        why = context == null ? SDL_GetError() ?? "" : "";
        if (context == null) SDL_DestroyWindow(window);
        return window;
    }

    void ShowIcon()
    {
        var icon = Assets.Get(TitleSprites.icon).Enlarged(3);
        int pitch = icon.Page.Width * 4;
        fixed (byte* pixels = icon.Page.Pixels)
        {
            var surface = SDL_CreateSurfaceFrom((int)icon.Width, (int)icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888,
                (nint)(pixels + (int)icon.V * pitch + (int)icon.U * 4), pitch);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    /// <summary>
    /// Makes steps and pictures at the right times until a step answers false or the window is closed. While the player looks elsewhere, all
    /// stands still.
    /// </summary>
    /// <param name="rest">Called several times a second meanwhile.</param>
    public void Run(Func<bool> step, Action? rest = null)
    {
        for (var last = DateTime.UtcNow; ;)
        {
            var (wait, steps) = pacer.Next((long)SDL_GetTicksNS(), RefreshRate, world.Screen.PicturesPerSecond);
            if (wait > 0) Sleep((ulong)wait);
            TakeEvents();
            if (closes) return;
            if (UpdateRest())
            {
                if (!IsHidden && SDL_GetTicks() >= nextPicture)
                {
                    DrawResting(); // another window may have taken half of the screen
                    nextPicture = SDL_GetTicks() + 1000; // it stays the same, but a system may lose it without a word
                }
                rest?.Invoke();
                LostDisplay.WaitForNews(100);
                last = DateTime.UtcNow;
                continue;
            }
            var now = DateTime.UtcNow; // other clocks stand still while the machine sleeps
            if (now - last > TimeSpan.FromSeconds(2)) world.Resume();
            last = now;
            var scene = world.Scene;
            while (steps-- > 0 && world.Scene == scene) if (!step()) return; // a new scene is seen before its first step, which may take long
            if (!IsHidden) Draw();
        }
    }

    /// <summary>Nothing moves, but all finds its place in a window of another size.</summary>
    void DrawResting()
    {
        if (isResized) world.Step(0);
        isResized = false;
        Draw();
    }

    /// <summary>Windows and macOS give nothing back to the loop as long as an edge of the window is pulled: its pictures are made in here.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool OnEvent(nint self, SDL_Event* e)
    {
        if (e->Type != SDL_EventType.SDL_EVENT_WINDOW_EXPOSED || e->window.data1 != 1) return true;
        var shown = (GameWindow)GCHandle.FromIntPtr(self).Target!;
        shown.Measure();
        if (shown.isResized && !shown.closes) shown.DrawResting();
        return true;
    }

    /// <summary>SDL's precise delay wakes up every millisecond, so it gets only the end.</summary>
    static void Sleep(ulong time)
    {
        const ulong end = 2_000_000;
        ulong due = SDL_GetTicksNS() + time;
        if (time > end) SDL_DelayNS(time - end);
        ulong now = SDL_GetTicksNS();
        if (now < due) SDL_DelayPrecise(due - now);
    }

    /// <summary>Has ready what the graphics card would otherwise prepare in the middle of play.</summary>
    public void WarmUp() => stage.WarmUp(world.Screen);

    /// <summary>Hears that the display is gone, or the player logs out; the program ends behind this.</summary>
    public void OnLost(Action end)
    {
        if (SDL_GetCurrentVideoDriver() == "x11") LostDisplay.Watch(() =>
        {
            world.Devices.Text.Forget = static () => { }; // it would wait for the display's answer for ever
            end();
        });
        else if (SDL_GetCurrentVideoDriver() == "windows") LogOut.Watch(window, end + Close);
    }

    /// <summary>As if the player had closed it. Any thread may ask.</summary>
    public void Close() => closes = true;

    /// <summary>Has OpenGL draw here again after another window.</summary>
    public void Select() => SDL_GL_MakeCurrent(window, context);

    public void Draw()
    {
        stage.Draw(world);
        Swap();
    }

    /// <summary>Shows what was drawn.</summary>
    public void Swap() => SDL_GL_SwapWindow(window);

    /// <summary>Writes the present picture to a PNG file.</summary>
    public void Save(string file)
    {
        stage.Draw(world, copy); // without a display the window's own keeps its first size
        copy.Save(file);
    }

    /// <summary>In real pixels, whatever the display's scale.</summary>
    public void Resize(int width, int height)
    {
        float density = SDL_GetWindowPixelDensity(window);
        SDL_SetWindowSize(window, (int)(width / density), (int)(height / density));
        SDL_SyncWindow(window);
        Measure();
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&OnEvent, GCHandle.ToIntPtr(self));
        self.Free();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    bool IsHidden => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) != 0;

    bool IsFullscreen => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;

    bool UpdateRest()
    {
        bool now = isPlayed && (!hasFocus || IsHidden);
        bool isAway = now || world.Devices.IdleSteps > 5 * 60 * World.FramesASecond;
        if (isAway) SDL_EnableScreenSaver(); else SDL_DisableScreenSaver(); // who plays with a gamepad touches no key
        if (now == isResting) return now;
        isResting = now;
        if (now) world.Rest(); else world.Resume();
        return now;
    }

    float RefreshRate
    {
        get
        {
            var mode = IsHidden ? null : SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null ? 0 : mode->refresh_rate;
        }
    }

    void TakeEvents()
    {
        if (LostDisplay.HasGone())
        {
            closes = true;
            return;
        }
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            if (e.Type == SDL_EventType.SDL_EVENT_QUIT) closes = true;
            else if (e.Type == SDL_EventType.SDL_EVENT_KEY_DOWN && e.key.scancode == SDL_Scancode.SDL_SCANCODE_F11 && !e.key.repeat) SwitchFullscreen();
            else if (e.Type is SDL_EventType.SDL_EVENT_TEXT_INPUT or SDL_EventType.SDL_EVENT_TEXT_EDITING) inputMethod.Take(e);
            else devices.Take(e);
            if (e.Type is SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED)
                hasFocus = e.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED;
            if (isPlayed && !IsFullscreen && e.Type is SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED)
                Remember("Maximized", e.Type == SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED);
            if (e.Type is >= SDL_EventType.SDL_EVENT_WINDOW_FIRST and <= SDL_EventType.SDL_EVENT_WINDOW_LAST) nextPicture = 0;
        }
        Measure();
        inputMethod.Follow();
    }

    void SwitchFullscreen()
    {
        bool isWanted = !IsFullscreen;
        SDL_SetWindowFullscreen(window, isWanted);
        Remember("Fullscreen", isWanted);
    }

    /// <summary>Lies there as long as the player wants the window so, also the next time.</summary>
    static string Note(string state) => Path.Combine(UserFolder.Current, state);

    static void Remember(string state, bool isWanted)
    {
        try
        {
            if (isWanted) File.Create(Note(state)).Dispose();
            else File.Delete(Note(state));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { Log.Warn("Picture", $"The next start forgets this: {fault.Message}"); }
    }

    void Measure()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        (width, height) = (Math.Max(1, width), Math.Max(1, height));
        isResized |= (width, height) != (world.Screen.Width, world.Screen.Height);
        (world.Screen.Width, world.Screen.Height) = (width, height);
    }
}
