namespace app.manager;

/// <summary>Counts the attacks that last: a scene in which there are more than a hundred has a fault somewhere.</summary>
public sealed partial class CollisionSystem
{
    const int MostAttackWorks = 100;

    readonly CollisionAttackWork[] attackWorks = [.. Enumerable.Range(0, MostAttackWorks).Select(static _ => new CollisionAttackWork())];
    int attackWorkCount = MostAttackWorks, lastAttack;

    public CollisionAttackWork getAttackWork()
    {
        if (attackWorkCount == 0) Log.Error("Collision", "AttackWork is empty.");
        var work = attackWorkCount > 0 ? attackWorks[--attackWorkCount] : new CollisionAttackWork();
        (work.id, work.inUse) = (lastAttack++, true);
        return work;
    }

    public void releaseAttackWork(CollisionAttackWork work)
    {
        if (!work.inUse) return;
        (work.id, work.inUse) = (-1, false);
        if (attackWorkCount < MostAttackWorks) attackWorks[attackWorkCount++] = work;
        else Log.Error("Collision", "AttackWork is full.");
    }
}
