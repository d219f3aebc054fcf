namespace app;

public enum GoblinState { Wait, Damage, Die, Run, AttackWait, Attack, Dodge, WaitShield, RunShield, AttackShield }

/// <summary>What all goblins share. Some carry a shield: hits wear it down before they hurt, and its end throws the bearer over.</summary>
public abstract class EnemyGoblin : Enemy
{
    /// <summary>The effect that all of them have: splinters and dust.</summary>
    protected const int Dust = 0;

    /// <summary>Only of those who may carry one.</summary>
    SceneObject? shield;

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<GoblinState>();
        createWaitState();
        createChaseState();
        createDamageState();
        createDeath();
        createAttackState();
        shield = BodyTransform?.Find("Shield");
        if (shield != null) shield.Active = false;
    }

    protected virtual void createDeath() => createJumpDieState();

    /// <summary>The kind's own attack, mostly in <see cref="GoblinState.Attack"/>.</summary>
    protected abstract void createAttackState();

    protected override void selectAttack() => setState(GoblinState.Attack);

    public override void initialize()
    {
        base.initialize();
        setGuardPoint(maxHP / 2);
    }

    public override void exSetup(EnemyWorkFlags flags)
    {
        if (!flags.HasFlag(EnemyWorkFlags.HasShield) || shield == null) return;
        isGuarding = shield.Active = true;
        createShieldStates();
    }

    void createShieldStates()
    {
        createWaitState((int)GoblinState.WaitShield, "WaitShield");
        createChaseState((int)GoblinState.RunShield, "RunShield");
        (waitStateId, runStateId) = ((int)GoblinState.WaitShield, (int)GoblinState.RunShield);
    }

    public override void breakGuard()
    {
        base.breakGuard();
        if (shield != null) shield.Active = false;
        requestEffect(Dust);
    }
}
