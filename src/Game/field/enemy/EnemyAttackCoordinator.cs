namespace app;

/// <summary>Keeps enemies from attacking all at once: one from near, one from afar, and one on somebody else than the hero.</summary>
public sealed class EnemyAttackCoordinator
{
    readonly AttackSlot melee = new(80), longRange = new(160), otherTarget = new(80);
    readonly List<Enemy> meleeCandidates = [], longRangeCandidates = [], otherTargetCandidates = [];

    /// <summary>Applies for the right to attack; the request holds for this frame.</summary>
    public void requestSlot(Enemy enemy)
    {
        var (slot, candidates) =
            enemy.targetModel != GameManager.Instance?.primaryPlayer ? (otherTarget, otherTargetCandidates)
            : enemy.Parameter.hasFlag(CharacterFlags.LongRange) ? (longRange, longRangeCandidates) : (melee, meleeCandidates);
        if (!slot.isHeldBy(enemy)) candidates.Add(enemy);
    }

    public void update(float frames)
    {
        melee.update(frames);
        longRange.update(frames);
        otherTarget.update(frames);
    }

    /// <summary>The winners may attack in the next frame. Who fights from afar takes the turn of those who are near first, while it is free.</summary>
    public void grantSlots()
    {
        if (pickCandidate(meleeCandidates) is { } near) melee.tryGrant(near);
        if (pickCandidate(longRangeCandidates) is { } far && !melee.tryGrant(far)) longRange.tryGrant(far);
        if (pickCandidate(otherTargetCandidates) is { } other) otherTarget.tryGrant(other);
    }

    /// <summary>Draws one by the rewards for their defeat, and begins a new list.</summary>
    static Enemy? pickCandidate(List<Enemy> candidates)
    {
        if (candidates.Count == 0) return null;
        int sum = 0;
        foreach (var enemy in candidates) sum += enemy.Parameter.Ratio;
        float left = (float)RandomUtil.shared.NextDouble() * sum;
        Enemy? picked = null;
        foreach (var enemy in candidates)
            if (sum > 0 && (left -= enemy.Parameter.Ratio) <= 0)
            {
                picked = enemy;
                break;
            }
        candidates.Clear();
        return picked is { isDead: false } ? picked : null;
    }
}
