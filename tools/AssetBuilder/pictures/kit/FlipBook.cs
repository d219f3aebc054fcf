/// <summary>
/// A figure whose frames are drawn anew from its poses. Each pose is painted once, however many clips show it. The pivot is counted from
/// the painting's upper left corner. Things on objects of their own, such as a shield that can be lost, follow the poses as parts; they jump from key to
/// key, if theirs don't say otherwise.
/// </summary>
public sealed class FlipBook<TPose>(SheetMaker sheet, float pivotX, float pivotY, Func<TPose, SKBitmap> draw, params (string Part, Func<TPose, Key> Place)[] parts)
    where TPose : notnull
{
    readonly Dictionary<TPose, string> drawn = [];

    /// <summary>Each pose stands for a number of frames.</summary>
    public FlipBook<TPose> Add(string clip, bool loops, params (TPose Pose, int Frames)[] poses) => Add(clip, loops, [], [], poses);

    /// <summary>The same, and the game hears of some frames.</summary>
    public FlipBook<TPose> Add(string clip, bool loops, ClipEvent[] events, params (TPose Pose, int Frames)[] poses) => Add(clip, loops, [], events, poses);

    /// <summary>The same, with tracks of their own for some parts.</summary>
    public FlipBook<TPose> Add(string clip, bool loops, Track[] more, ClipEvent[] events, params (TPose Pose, int Frames)[] poses)
    {
        var frames = new int[poses.Length + 1];
        for (int i = 0; i < poses.Length; i++) frames[i + 1] = frames[i] + poses[i].Frames;
        Track[] tracks =
        [
            new("", [.. poses.Select((p, i) => new Key(frames[i]) { Sprite = Sprite(p.Pose, $"{clip}{i}") })]),
            .. parts.Where(part => !more.Any(t => t.Part == part.Part))
                .Select(part => new Track(part.Part, [.. poses.Select((p, i) => Follow(part.Place(p.Pose), frames[i]))])),
            .. more,
        ];
        sheet.Add(new Clip(clip, frames[^1], loops, tracks, events.Length > 0 ? events : null));
        return this;
    }

    static Key Follow(Key place, int frame) => place with { Frame = frame, Ease = place.Ease == default ? Ease.Hold : place.Ease };

    string Sprite(TPose pose, string name)
    {
        if (drawn.TryGetValue(pose, out var known)) return known;
        sheet.Add(name, draw(pose), pivotX, pivotY);
        return drawn[pose] = name;
    }
}
