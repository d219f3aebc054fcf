namespace app;

/// <summary>The one piece of a scene in which nothing else is played. It begins once that of the last scene has gone.</summary>
public sealed class SceneMusic : Component
{
    MusicPlayer? player;
    Tween? rise;

    public required MusicId Piece { get; init; }

    /// <summary>Comes from afar for so long.</summary>
    public float RiseFrames { get; init; }

    public void fadeOut(float frames)
    {
        rise?.Kill();
        turn(0, frames);
    }

    protected override void OnStart()
    {
        player = new(World.Mixer) { Volume = RiseFrames > 0 ? 0 : BgmManager.FullVolume };
        if (RiseFrames > 0) rise = turn(BgmManager.FullVolume, RiseFrames);
        player.Play(Piece, World.Mixer.Time + BgmManager.LeaveSeconds);
    }

    Tween turn(float volume, float frames) => Object.Tween(() => player!.Volume, now => player!.Volume = now, volume, frames, float.Lerp);

    protected override void OnDestroy() => player?.Stop(BgmManager.LeaveSeconds);
}
