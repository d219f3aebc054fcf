/// <summary>
/// A figure whose frames are drawn anew from its poses. Each pose is painted once, however many clips show it. The pivot is counted from
/// the painting's upper left corner. Things on objects of their own, such as a shield that can be lost, follow the poses as parts.
/// </summary>
public sealed class FlipBook<TPose>(SheetMaker sheet, float pivotX, float pivotY, Func<TPose, SKBitmap> draw, params (string Part, Func<TPose, Vector2> Place)[] parts)
    where TPose : notnull
{
    readonly Dictionary<TPose, string> drawn = [];

    /// <summary>Each pose stands for a number of frames.</summary>
    public FlipBook<TPose> Add(string clip, bool loops, params (TPose Pose, int Frames)[] poses)
    {
        var frames = new int[poses.Length + 1];
        for (int i = 0; i < poses.Length; i++) frames[i + 1] = frames[i] + poses[i].Frames;
        Track[] tracks =
        [
            new("", [.. poses.Select((p, i) => new Key(frames[i]) { Sprite = Sprite(p.Pose, $"{clip}{i}") })]),
            .. parts.Select(part => new Track(part.Part, [.. poses.Select((p, i) => Place(part.Place(p.Pose), frames[i]))])),
        ];
        sheet.Add(new Clip(clip, frames[^1], loops, tracks));
        return this;
    }

    static Key Place(Vector2 at, int frame) => new(frame) { X = MathF.Round(at.X, 1), Y = -MathF.Round(at.Y, 1), Ease = Ease.Hold };

    string Sprite(TPose pose, string name)
    {
        if (drawn.TryGetValue(pose, out var known)) return known;
        sheet.Add(name, draw(pose), pivotX, pivotY);
        return drawn[pose] = name;
    }
}
