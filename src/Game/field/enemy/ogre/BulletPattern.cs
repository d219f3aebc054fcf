namespace app;

/// <summary>
/// Bullets that break out of the ground one after another round a place, whatever their owner does meanwhile; none over a pit or in a wall. Begun again, it
/// starts over.
/// </summary>
public sealed class BulletPattern(GameModel owner, Template bullet)
{
    readonly List<(float time, Vector3 offset)> entries = [];
    Vector3 center;
    int nextIndex;
    float elapsed;
    bool isPlaying;

    /// <summary>So many frames after the start. Later ones are added later.</summary>
    public BulletPattern add(float time, float x, float y)
    {
        entries.Add((time, new(x, y, 0)));
        return this;
    }

    public void start(Vector3 position) => (center, nextIndex, elapsed, isPlaying) = (position, 0, 0, true);

    public void stop() => isPlaying = false;

    public void update(float delta)
    {
        if (!isPlaying) return;
        elapsed += delta;
        bool hasBroken = false;
        for (; nextIndex < entries.Count && entries[nextIndex].time <= elapsed; nextIndex++)
        {
            var place = center + entries[nextIndex].offset;
            if (GameManager.Instance?.stage?.getTile(place) is { isWalkable: false }) continue;
            owner.requestBullet(bullet, place, 0);
            hasBroken = true;
        }
        if (hasBroken) SEManager.Instance?.RequestSE(SE.blast);
        isPlaying = nextIndex < entries.Count;
    }
}
