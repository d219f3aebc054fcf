namespace app;

/// <summary>What Machir does. The starts of blows show where they will come from; the ends leave her open.</summary>
public enum DarkKnightState
{
    Wait, Damage, Die, Run, AttackDiveStart, AttackA, AttackSlashStart, AttackSlash, AttackSlashB, AttackSlashEnd, AttackStraightStart, AttackC,
    AttackStraightEnd, AttackQuake, Dash, DashEnd, BackDash, BackDashEnd, Setup, Rouse,
}
