using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Carries the mixer's sum to the sound card, on the card's own thread. Without a card the game runs on in silence.</summary>
sealed unsafe class AudioDevice : IDisposable
{
    readonly World world;
    readonly Mixer mixer;
    readonly float[] buffer = GC.AllocateArray<float>(2048, pinned: true);
    readonly GCHandle self;
    readonly SDL_AudioStream* stream;

    public AudioDevice(World world)
    {
        (this.world, mixer) = (world, world.Mixer);
        self = GCHandle.Alloc(this);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(self));
        mixer.IsHeard = stream != null && SDL_ResumeAudioStreamDevice(stream);
        if (!mixer.IsHeard) Log.Warn("Sound", $"No sound: {SDL_GetError()}");
        world.Rested += Hold;
        world.Resumed += GoOn;
    }

    void Hold() => SDL_PauseAudioStreamDevice(stream);
    void GoOn() => SDL_ResumeAudioStreamDevice(stream);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint device, SDL_AudioStream* stream, int missing, int total)
    {
        var card = (AudioDevice)GCHandle.FromIntPtr(device).Target!;
        for (int left = missing / sizeof(float); left > 0; left -= card.buffer.Length)
        {
            var part = card.buffer.AsSpan(0, Math.Min(left, card.buffer.Length));
            card.mixer.Mix(part);
            fixed (float* samples = part) SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
        }
    }

    public void Dispose()
    {
        world.Rested -= Hold;
        world.Resumed -= GoOn;
        if (stream != null) SDL_DestroyAudioStream(stream);
        mixer.IsHeard = false;
        self.Free();
    }
}
