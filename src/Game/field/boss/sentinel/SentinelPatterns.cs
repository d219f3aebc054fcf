/*
 * Fills the tower's ThinkTable with chains of orders, sorted by phase level and group.
 * buildThinkTable makes the table for the first form; buildSecondFormThinkTable later empties a
 * table that it is handed and fills it for the second. A chain strings together states that go on
 * at once, with addWait to space them, and closes with a _Wait state that holds the tower until
 * that part is done. Two chains of Level3 close with AttackHeadBeam instead.
 */
using static app.PhaseLevel;
using static app.SentinelBossState;
using static app.ThinkGroup;

namespace app;

/// <summary>What the tower strings together: with its cranes and its lamp at first, later with the eye, whom the cranes help when they have got up.</summary>
static class SentinelPatterns
{
    public static ThinkTable buildThinkTable()
    {
        var table = new ThinkTable();
        // The chains of this level come in pairs with the sides swapped, so either arm can begin.
        // The second arm gets its order 60 after the first, whether or not that one is done.
        table.on(Level1, Group0).addState(AttackArmLSmash).addWait(60).addState(AttackArmRSmash_Wait);
        table.on(Level1, Group0).addState(AttackArmRSmash).addWait(60).addState(AttackArmLSmash_Wait);
        table.on(Level1, Group1).addState(AttackArmRSphere).addWait(50).addState(AttackArmLSphere_Wait);
        table.on(Level1, Group1).addState(AttackArmLSphere).addWait(50).addState(AttackArmRSphere_Wait);
        table.on(Level1, Group2).addState(AttackArmLSmash).addWait(60).addState(AttackArmRSphere_Wait);
        table.on(Level1, Group2).addState(AttackArmRSmash).addWait(60).addState(AttackArmLSphere_Wait);

        table.on(Level2, Group0).addState(AttackArmRSphere).addWait(50).addState(AttackArmLSphere).addWait(50).addState(AttackArmRSphere).addWait(50)
            .addState(AttackArmLSphere_Wait);
        // No wait stands between the first two orders, so both arms start together; 75 later the
        // right one throws again.
        table.on(Level2, Group1).addState(AttackArmLSmash).addState(AttackArmRSphere).addWait(75).addState(AttackArmRSphere_Wait);
        table.on(Level2, Group1).addState(AttackArmRSmash).addState(AttackArmLSphere).addWait(75).addState(AttackArmLSphere_Wait);
        table.on(Level2, Group2).addState(AttackArmLBeam).addWait(15).addState(AttackArmRBeam_Wait);
        table.on(Level2, Group2).addState(AttackArmRBeam).addWait(15).addState(AttackArmLBeam_Wait);

        table.on(Level3, Group0).addState(AttackArmRSphere).addWait(40).addState(AttackArmLBeam).addWait(40).addState(AttackArmRSphere).addWait(40)
            .addState(AttackArmLSmash).addWait(44).addState(AttackHeadBeam);
        table.on(Level3, Group1).addState(AttackArmRBeam).addWait(40).addState(AttackArmLSphere).addWait(40).addState(AttackArmRBeam).addWait(40)
            .addState(AttackArmLSphere_Wait);
        table.on(Level3, Group2).addState(AttackArmRSphere).addWait(40).addState(AttackArmLSphere).addWait(40).addState(AttackArmRSphere).addWait(40)
            .addState(AttackArmLSphere).addWait(44).addState(AttackHeadBeam);
        // Both arms act at once three times, 120 and then 75 apart. Of the last pair only the left
        // arm's order holds the tower.
        table.on(Level3, Group3).addState(AttackArmRBeam).addState(AttackArmLBeam).addWait(120).addState(AttackArmRSphere).addState(AttackArmLSphere)
            .addWait(75).addState(AttackArmRSphere).addState(AttackArmLSphere_Wait);
        table.on(Level3, Group4).addState(AttackArmLSmash).addState(AttackArmRSphere).addWait(75).addState(AttackArmRSmash).addState(AttackArmLSphere)
            .addWait(85).addState(AttackArmLSmash).addState(AttackArmRSmash_Wait);
        return table;
    }

    public static void buildSecondFormThinkTable(ThinkTable table)
    {
        // Without this the chains of the first form would stay in the table beside the new ones.
        table.clear();
        table.on(Level1, Group0).addState(AttackHeadLazer_Wait);
        table.on(Level1, Group1).addState(AttackHeadHomingBomb_Wait);
        table.on(Level1, Group2).addState(AttackHeadMultiShot_Wait);

        // The eye's order does not hold the tower here, so both cranes strike during it, 30 apart.
        table.on(Level2, Group0).addState(AttackHeadLazer).addState(AttackArmRSmash).addWait(30).addState(AttackArmLSmash_Wait);
        table.on(Level2, Group1).addState(AttackHeadHomingBomb).addState(AttackArmRSmash).addWait(30).addState(AttackArmLSmash_Wait);
        table.on(Level2, Group2).addState(AttackHeadMultiShot).addState(AttackArmRSphere).addWait(50).addState(AttackArmLSphere).addWait(50)
            .addState(AttackArmRSphere).addWait(50).addState(AttackArmLSphere_Wait);
    }

    /// <summary>
    /// Hands each chain the GroupRest that the table has at that moment.
    /// </summary>
    static ThinkTableEntry on(this ThinkTable table, PhaseLevel phase, ThinkGroup group) => table.addEntry(phase, group, table.GroupRest);
}
