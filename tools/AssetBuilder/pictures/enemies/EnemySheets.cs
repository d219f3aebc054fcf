/// <summary>The sheets of the enemies, one for each kind, named like it.</summary>
public static class EnemySheets
{
    public static readonly Share[] All =
    [
        Share.Sheet("slime", "enemies effects interface", sheet => new FlipBook<float>(sheet, 18, 42, Creatures.Slime)
            .Add("Wait", true, (0, 14), (0.2f, 8), (0.4f, 14), (0.2f, 8))
            .Add("Run", true, (0.6f, 8), (-0.5f, 4), (-0.8f, 8), (1, 4), (0.3f, 4))
            .Add("Damage", false, (-0.5f, 6), (0.8f, 8), (0.2f, 6))
            .Add("Die", false, (-0.5f, 6), (-0.8f, 20), (1, 6))
            .Add("AttackStart", false, (0.2f, 6), (0.6f, 10), (0.8f, 8), (0.7f, 8), (0.8f, 8), (0.7f, 8), (0.8f, 12))
            .Add("Attack", false, (-0.5f, 3), (-0.8f, 15), (1, 6), (0.3f, 6), (0, 4))),
    ];
}
