namespace app;

/// <summary>Bosses don't wait for their turn: they choose their attacks from a table, by how much life they have left.</summary>
public abstract partial class Enemy
{
    /// <summary>None for ordinary enemies.</summary>
    protected ThinkTable? thinkTable { get; set; }

    protected virtual PhaseLevel getPhaseLevel()
    {
        if (GameManager.stageData is { Difficulty: StageDifficulty.Normal }) return hpRate < 0.5f ? PhaseLevel.Level3 : PhaseLevel.Level2;
        return hpRate < 0.334f ? PhaseLevel.Level3 : hpRate < 0.667f ? PhaseLevel.Level2 : PhaseLevel.Level1;
    }

    /// <summary>Enters the next state of the running table entry at once. After an entry it waits for a while.</summary>
    public override void gotoWait()
    {
        int next = thinkTable?.select(getPhaseLevel()) ?? ThinkTable.Waiting;
        if (next >= 0)
        {
            setState(next, true);
            return;
        }
        if (next == ThinkTable.Nothing)
        {
            searchTarget();
            resetAttackTimer();
        }
        base.gotoWait();
    }

    void updateThink(ThinkTable table)
    {
        tickAttackTimer();
        if (isAttackReady && table.select(getPhaseLevel()) is >= 0 and var next) setState(next);
    }

    protected virtual float breath => hpRate < 0.334f ? 60 : hpRate < 0.667f ? 90 : 120;
}
