namespace Engine;

/// <summary>Plays pieces of music: the intro once, then the loop for as long as it takes, without a gap.</summary>
public sealed class MusicPlayer(Mixer mixer)
{
    const double Ahead = 0.05; // so that both parts are in the mixer's hands before the first one begins

    readonly Voice intro = new(mixer, mixer.Music), loop = new(mixer, mixer.Music) { Loop = true };

    double start;

    /// <summary>The piece that plays, or none.</summary>
    public MusicId? Piece { get; private set; }

    public bool IsInIntro => intro.IsPlaying;

    public float Volume
    {
        get => loop.Volume;
        set => intro.Volume = loop.Volume = value;
    }

    /// <summary>Starts a piece from its beginning, at once or at a later moment of the mixer's clock.</summary>
    public void Play(MusicId piece, double at = 0)
    {
        (Piece, intro.Clip, loop.Clip) = (piece, Assets.GetIntro(piece), Assets.Get(piece));
        start = Math.Max(at, mixer.Time + Ahead);
        intro.PlayAt(start);
        loop.PlayAt(start + (intro.Clip?.Seconds ?? 0));
    }

    /// <summary>The moment at which the piece's next bar begins, where all of them last so long.</summary>
    public double NextBar(double seconds) => start + Math.Ceiling((mixer.Time + Ahead - start) / seconds) * seconds;

    public void Stop(double fadeSeconds = 0)
    {
        intro.Stop(fadeSeconds);
        loop.Stop(fadeSeconds);
        Piece = null;
    }
}
