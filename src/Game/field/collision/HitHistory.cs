/*
 * Remembers attackers with a countdown each: add stores one, contains looks it up, and update lets
 * the time run out. A spent entry stays in the list as a free slot for a later add.
 */
using System.Runtime.InteropServices;

namespace app;

/// <summary>Who has hit lately and may not hit again yet. A pooled attacker is remembered for its present life only.</summary>
sealed class HitHistory
{
    const float ShortestTime = 3;

    struct HitHistoryEntry
    {
        public GameModel? model;
        public int life;
        public float time;
    }

    readonly List<HitHistoryEntry> entries = new(16);

    public void add(GameModel model, float time)
    {
        // A time of 1 is raised to 3.
        var entry = new HitHistoryEntry { model = model, life = model.life, time = Math.Max(time, ShortestTime) };
        foreach (ref var free in CollectionsMarshal.AsSpan(entries))
        {
            if (free.time > 0) continue;
            free = entry;
            return;
        }
        entries.Add(entry);
    }

    public bool contains(GameModel? model)
    {
        foreach (ref var entry in CollectionsMarshal.AsSpan(entries))
            if (entry.model != null && entry.model == model && entry.life == model.life) return true;
        return false;
    }

    public void update(float delta)
    {
        // By ref, because the entries are structs and a copy would lose the countdown.
        foreach (ref var entry in CollectionsMarshal.AsSpan(entries))
            if (entry.time > 0 && (entry.time -= delta) <= 0) entry.model = null;
    }
}
