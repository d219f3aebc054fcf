namespace Texts;

/// <summary>A table of the game and its source file. Names is the enumeration that declares its rows, where code names them.</summary>
public sealed record TextTableSource(string Name, TextKind Kind, string Tags, Type? Names = null, params Range[] Rows)
{
    public const string Folder = "assets/texts";

    /// <summary>Two columns a language: a name and a description.</summary>
    public bool HasDescriptions { get; init; }

    public static readonly TextTableSource[] All =
    [
        new("Message", TextKind.Talk, "nx", typeof(app.ScenarioMessageId)),
        new("System", TextKind.Label, "x", typeof(app.SystemText)),
        new("Words", TextKind.Label, "", typeof(app.Word)),
        new("Materials", TextKind.Label, "", null, 0..11),
        new("Foods", TextKind.Label, "012", null, 0..7) { HasDescriptions = true },
        new("CommonItems", TextKind.Label, "", null, 0..9) { HasDescriptions = true },
        new("NPC", TextKind.Name, "", typeof(app.NPCName)),
        new("SmallTalk", TextKind.Talk, "", typeof(app.NPCName)),
        new("RingSkills", TextKind.Label, "x", null, 0..14, 40..51, 60..65, 70..89) { HasDescriptions = true },
        new("EnemyNames", TextKind.Name, "", null, 0..((int)Enum.GetValues<app.EnemyId>().Max() + 1)),
        new("StageNames", TextKind.Name, "", null, 0..306),
    ];

    public string Path => $"{Folder}/{Name}.txt";

    /// <summary>Every row that code or data may ask for.</summary>
    public IEnumerable<int> Needed => Names is null
        ? Rows.SelectMany(r => Enumerable.Range(r.Start.Value, r.End.Value - r.Start.Value))
        : Enum.GetValuesAsUnderlyingType(Names).Cast<int>();

    public string NameOf(int row) => (Names is null ? null : Enum.GetName(Names, row)) ?? row.ToString();
}
