using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Carries the mixer's sum to the sound card, on the card's own thread. Without a card the game runs on in silence until one comes.</summary>
sealed unsafe class AudioDevice : IDisposable
{
    const ulong Pause = 2000; // milliseconds between two tries
    const int Hush = 500; // milliseconds that a card gets to fall silent
    const float Glide = 50f / Mixer.Rate; // a fiftieth of a second

    readonly World world;
    readonly Mixer mixer;
    readonly float[] buffer = GC.AllocateArray<float>(2048, pinned: true);
    readonly GCHandle self;
    SDL_AudioStream* stream;
    string? service;
    double heard; // the mixer's time when it last moved
    ulong lastHeard, nextTry;
    volatile bool isOutdated, rests;
    volatile float loudness; // of all that is heard: 0 while the game rests

    public AudioDevice(World world)
    {
        (this.world, mixer) = (world, world.Mixer);
        self = GCHandle.Alloc(this);
        Open();
        if (!mixer.IsHeard) Log.Warn("Sound", $"No sound: {SDL_GetError()}");
        SDL_PumpEvents(); // tells of the cards that are there: no news
        SDL_AddEventWatch(&OnEvent, GCHandle.ToIntPtr(self));
        world.Rested += Hold;
        world.Resumed += GoOn;
    }

    /// <summary>
    /// Asked in every step. SDL goes over from card to card by itself, but neither to the first one that comes nor back to the system's sound service
    /// when that starts anew. Some services go without a word: then the mixer's clock stands still.
    /// </summary>
    public void ReopenIfOutdated()
    {
        ulong now = SDL_GetTicks();
        if (mixer.Time != heard) (heard, lastHeard) = (mixer.Time, now);
        if (service != null && now > lastHeard + Pause) isOutdated = true;
        if (!isOutdated || now < nextTry) return;
        nextTry = now + Pause;
        Close();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        if (service != null) SDL_SetHint(SDL_HINT_AUDIO_DRIVER, service); // past the service, the game would take the card from everybody else
        Open();
        SDL_PumpEvents();
        isOutdated = service != null && !mixer.IsHeard;
    }

    void Open()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        bool isThere = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        if (SDL_GetCurrentAudioDriver() == "pulseaudio")
        {
            // SDL's watcher of the cards wakes with every buffer, and holds the lock that the sound waits for. SDL gives it the lowest priority, at which a
            // busy machine lets it keep the lock for up to a second. So it begins anew in real time or, where that is refused, as an ordinary thread.
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_THREAD_PRIORITY_POLICY, "rr"u8);
            isThere = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_ResetHint(SDL_HINT_THREAD_PRIORITY_POLICY);
            SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8); // 43 ms: half of it runs dry on a busy machine
        }
        if (isThere) stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(self));
        mixer.IsHeard = stream != null && SDL_ResumeAudioStreamDevice(stream);
        lastHeard = SDL_GetTicks();
        if (mixer.IsHeard && SDL_GetCurrentAudioDriver() is { } driver and ("pulseaudio" or "pipewire")) service = driver;
    }

    void Close()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);
        stream = null;
        (mixer.IsHeard, loudness) = (false, 0);
    }

    /// <summary>The card's thread glides into silence first, and out of it afterwards: a wave that breaks off clicks.</summary>
    void Hold()
    {
        rests = true;
        if (mixer.IsHeard) SpinWait.SpinUntil(() => loudness == 0, Hush);
        SDL_PauseAudioStreamDevice(stream);
        lastHeard = SDL_GetTicks();
    }

    /// <summary>
    /// Asked while the game rests. A paused card goes on playing silence, and wakes the machine hundreds of times a second. But the system's volume mixer
    /// lists the game only as long as it has one, and the player may have gone there: he has a minute.
    /// </summary>
    public void LetGoIfIdle(ulong after = 60_000)
    {
        if (stream == null || SDL_GetTicks() < lastHeard + after) return;
        Close();
        isOutdated = true;
    }

    void GoOn()
    {
        rests = false;
        SDL_ResumeAudioStreamDevice(stream);
        lastHeard = SDL_GetTicks();
        isOutdated |= !mixer.IsHeard; // the player may have started the system's sound service meanwhile
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool OnEvent(nint device, SDL_Event* e)
    {
        var card = (AudioDevice)GCHandle.FromIntPtr(device).Target!;
        bool isFirst = e->Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED && !card.mixer.IsHeard;
        if (isFirst) card.nextTry = SDL_GetTicks() + Pause; // the system needs a moment to choose it
        card.isOutdated |= isFirst || (e->Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED && card.service != null);
        return true;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint device, SDL_AudioStream* stream, int missing, int total)
    {
        var card = (AudioDevice)GCHandle.FromIntPtr(device).Target!;
        for (int left = missing / sizeof(float); left > 0; left -= card.buffer.Length)
        {
            var part = card.buffer.AsSpan(0, Math.Min(left, card.buffer.Length));
            float aim = card.rests ? 0 : 1, now = card.loudness;
            if (now + aim > 0) card.mixer.Mix(part);
            else part.Clear();
            if (now + aim < 2) foreach (ref float sample in part) sample *= now = Math.Clamp(now + (aim - 0.5f) * Glide, 0, 1);
            fixed (float* samples = part) SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
            card.loudness = now;
        }
    }

    public void Dispose()
    {
        world.Rested -= Hold;
        world.Resumed -= GoOn;
        SDL_RemoveEventWatch(&OnEvent, GCHandle.ToIntPtr(self));
        Hold();
        Close();
        self.Free();
    }
}
