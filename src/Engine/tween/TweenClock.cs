namespace Engine;

/// <summary>Runs all tweens. The game writes the scale in each step: 60 times the rate of its global time channel, so durations are frames.</summary>
public sealed class TweenClock
{
    readonly List<Tween> running = [];

    public float Scale { get; set; } = World.FramesASecond;

    internal void Add(Tween tween)
    {
        if (tween.Listed || tween.Within != null) return;
        tween.Listed = true;
        running.Add(tween);
    }

    /// <summary>A tween made by another one's action begins in the next step.</summary>
    internal void Step(float seconds)
    {
        float frames = seconds * Scale;
        int count = running.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var tween = running[i];
            if (tween.Within == null)
                try { tween.Advance(frames); }
                catch (Exception fault)
                {
                    Log.Error("Tween", "A tween failed and ends", fault);
                    tween.Kill();
                }
            if (tween.IsPlaying && tween.Within == null) running[kept++] = tween;
            else tween.Listed = false;
        }
        running.RemoveRange(kept, count - kept);
    }
}
