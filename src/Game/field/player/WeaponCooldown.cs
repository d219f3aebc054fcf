namespace app;

/// <summary>The attacks that the weapon in a hand has left. They come back one by one when it has rested for a while.</summary>
public sealed class WeaponCooldown
{
    const float RestFrames = 90, FirstFrames = 30, AllFrames = 150;

    float delay = RestFrames, timer;
    ItemData? weapon;
    bool isBound;

    public int maxCount { get; private set; }
    public int count { get; private set; }

    /// <summary>The last one has come back.</summary>
    public Action? onRefilled { get; set; }

    public bool isEmpty() => count < 1;

    /// <summary>Of an empty weapon: how much of the way to its next attack is behind it.</summary>
    public float rate() => 1 - (Math.Max(delay, 0) + timer) / (RestFrames + FirstFrames);

    public void consume()
    {
        count--;
        (delay, timer) = (RestFrames, FirstFrames);
    }

    /// <summary>Another weapon in the hand begins with all of its attacks.</summary>
    public void bind(ItemData? weapon, WeaponBehaviour behaviour)
    {
        if (isBound && weapon == this.weapon) return;
        (this.weapon, isBound) = (weapon, true);
        maxCount = count = behaviour.cooldownCount;
    }

    public void update(float delta)
    {
        if (count == maxCount) return;
        if (weapon != null) delta *= 1 + ParameterMaster.getEffectValue(weapon, WeaponEffect.Charge) * 0.01f;
        if (delay >= 0)
        {
            delay -= delta;
            return;
        }
        timer -= delta;
        if (timer > 0) return;
        timer += AllFrames / maxCount;
        if (++count < maxCount) return;
        SEManager.Instance?.RequestSE(SE.gaugeFull);
        onRefilled?.Invoke();
    }
}
