/*
 * Lends numbered works from a stack and takes them back on release; when the stack is empty a new
 * one is made, which joins the stack later if there is room.
 */
namespace app.manager;

/// <summary>Counts the attacks that last. A hundred are kept ready; a fight with more makes its own, and says so once.</summary>
public sealed partial class CollisionSystem
{
    const int MostAttackWorks = 100;

    readonly CollisionAttackWork[] attackWorks = [.. Enumerable.Range(0, MostAttackWorks).Select(static _ => new CollisionAttackWork())];
    /// <summary>
    /// The count is also the index of the next free slot; entries from there on are stale.
    /// </summary>
    int attackWorkCount = MostAttackWorks, lastAttack;
    bool wasEmpty, wasFull;

    public CollisionAttackWork getAttackWork()
    {
        if (attackWorkCount == 0 && !wasEmpty)
        {
            wasEmpty = true;
            Log.Warn("Collision", "AttackWork is empty.");
        }
        var work = attackWorkCount > 0 ? attackWorks[--attackWorkCount] : new CollisionAttackWork();
        (work.id, work.inUse) = (lastAttack++, true);
        return work;
    }

    public void releaseAttackWork(CollisionAttackWork work)
    {
        // A second release is ignored, or one work would lie in the stack twice and be lent to two
        // attacks.
        if (!work.inUse) return;
        (work.id, work.inUse) = (-1, false);
        if (attackWorkCount < MostAttackWorks) attackWorks[attackWorkCount++] = work;
        else if (!wasFull)
        {
            wasFull = true;
            Log.Warn("Collision", "AttackWork is full.");
        }
    }
}
