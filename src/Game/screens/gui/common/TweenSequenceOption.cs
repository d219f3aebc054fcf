namespace app.gui;

[Flags]
public enum TweenSequenceOption
{
    None = 0,
    /// <summary>It waits for <see cref="TweenSequenceController.play"/>.</summary>
    Manual = 1,
    /// <summary>It rests while its object is hidden, and goes on then; otherwise hiding ends it.</summary>
    AutoPause = 2,
}
