namespace app;

/// <summary>The one piece of a scene in which nothing else is played.</summary>
public sealed class SceneMusic : Component
{
    const float ComeFrames = 120;

    MusicPlayer? player;

    public required MusicId Piece { get; init; }

    public void leave(float frames) => fade(0, frames);

    protected override void OnStart()
    {
        player = new(World.Mixer) { Volume = 0 };
        player.Play(Piece);
        fade(BgmManager.FullVolume, ComeFrames);
    }

    void fade(float volume, float frames) => Object.Tween(() => player!.Volume, now => player!.Volume = now, volume, frames, float.Lerp);

    protected override void OnDestroy() => player?.Stop(BgmManager.LeaveSeconds);
}
