namespace app;

/// <summary>What the hill does. The later ones of a kind are the harder ones, and after a combo throw it goes on at once.</summary>
public enum GolemBossState
{
    Wait, Damage, Die, Run, AttackEarthQuake, AttackEarthQuake_1, AttackHand, AttackHand_1, AttackRockR, AttackRockL, AttackRockR_Combo, AttackRockL_Combo,
    AttackTackle, Rouse,
}
