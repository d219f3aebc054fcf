/// <summary>The sheets of the enemies, one for each body.</summary>
public static class EnemySheets
{
    public static readonly Share[] All =
    [
        Share.Sheet("slime", "enemies effects", sheet =>
        {
            foreach (var (name, squash) in new[] { ("rest", 0f), ("gather", 0.6f), ("leap", -0.8f), ("land", 1f) }) sheet.Add(name, Creatures.Slime(squash));
            sheet.Add(new Clip("Wait", 32, true, [new("", [new(0) { Sprite = "rest" }, new(24) { Sprite = "gather" }])]));
        }),
    ];
}
