namespace app;

/// <summary>As long as the state lasts, blows cost the enemy so many times as much of its footing.</summary>
public sealed class ElementBossAction : BossAction
{
    readonly float rate;

    public ElementBossAction(float rate) => (this.rate, isBackground) = (rate, true);

    public override void start()
    {
        base.start();
        if (enemy != null) enemy.durabilityDamageRate = rate;
    }

    public override void exit()
    {
        if (enemy != null) enemy.durabilityDamageRate = 1;
    }
}
