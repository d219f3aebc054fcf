namespace app;

/// <summary>The one piece of a scene in which nothing else is played. It begins once that of the last scene has gone.</summary>
public sealed class SceneMusic : Component
{
    MusicPlayer? player;

    public required MusicId Piece { get; init; }

    public void leave(float frames) => Object.Tween(() => player!.Volume, now => player!.Volume = now, 0, frames, float.Lerp);

    protected override void OnStart()
    {
        player = new(World.Mixer) { Volume = BgmManager.FullVolume };
        player.Play(Piece, World.Mixer.Time + BgmManager.LeaveSeconds);
    }

    protected override void OnDestroy() => player?.Stop(BgmManager.LeaveSeconds);
}
