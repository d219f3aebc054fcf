/// <summary>
/// A figure that is drawn anew from its poses, in each phase of a boss. The phases stand in one place as the parts "Phase0" to "Phase2", all of them
/// moving alike, and the game shows one. Other parts jump with the poses, so that they stay where they are fixed. The pivot is counted from the
/// painting's upper left corner.
/// </summary>
public sealed class PhaseBook<TPose>(SheetMaker sheet, float pivotX, float pivotY, Func<TPose, int, SKBitmap> draw,
    params (string Part, Func<TPose, Key> Place)[] parts)
    where TPose : notnull
{
    public const int Phases = 3;

    readonly Dictionary<(TPose, int), string> drawn = [];

    public static string Part(int phase) => $"Phase{phase}";

    /// <summary>Each pose stands from its frame until the next one; the last one ends the clip.</summary>
    public PhaseBook<TPose> Add(string clip, bool loops, params (int Frame, TPose Pose)[] beats) => Add(clip, loops, [], beats);

    /// <summary>The same, with tracks of their own for some parts.</summary>
    public PhaseBook<TPose> Add(string clip, bool loops, Track[] more, params (int Frame, TPose Pose)[] beats) => Add(clip, loops, more, null, beats);

    /// <summary>How it ends: as in its last phase, whichever it was in.</summary>
    public PhaseBook<TPose> AddEnd(string clip, Track[] more, params (int Frame, TPose Pose)[] beats) => Add(clip, false, more, Phases - 1, beats);

    PhaseBook<TPose> Add(string clip, bool loops, Track[] more, int? only, (int Frame, TPose Pose)[] beats)
    {
        Track[] tracks =
        [
            .. Enumerable.Range(0, Phases).Select(phase => new Track(Part(phase),
                [.. beats[..^1].Select((b, i) => new Key(b.Frame) { Sprite = Sprite(b.Pose, only ?? phase, $"{clip}{i}") })])),
            .. parts.Select(part => new Track(part.Part, [.. beats.Select(b => part.Place(b.Pose) with { Frame = b.Frame, Ease = Ease.Hold })])),
            .. more,
        ];
        sheet.Add(new Clip(clip, beats[^1].Frame, loops, tracks));
        return this;
    }

    string Sprite(TPose pose, int phase, string name)
    {
        if (drawn.TryGetValue((pose, phase), out string? known)) return known;
        sheet.Add(name += $"_{phase}", draw(pose, phase), pivotX, pivotY);
        return drawn[(pose, phase)] = name;
    }
}
