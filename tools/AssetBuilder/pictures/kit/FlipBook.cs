/// <summary>
/// A figure whose frames are drawn anew from its poses. Each pose is painted once, however many clips show it. The pivot is counted from
/// the painting's upper left corner.
/// </summary>
public sealed class FlipBook<TPose>(SheetMaker sheet, float pivotX, float pivotY, Func<TPose, SKBitmap> draw) where TPose : notnull
{
    readonly Dictionary<TPose, string> drawn = [];

    /// <summary>Each pose stands for a number of frames.</summary>
    public FlipBook<TPose> Add(string clip, bool loops, params (TPose Pose, int Frames)[] poses)
    {
        int frame = 0;
        var keys = new List<Key>();
        foreach (var (pose, frames) in poses)
        {
            keys.Add(new(frame) { Sprite = Sprite(pose, $"{clip}{keys.Count}") });
            frame += frames;
        }
        sheet.Add(new Clip(clip, frame, loops, [new("", [.. keys])]));
        return this;
    }

    string Sprite(TPose pose, string name)
    {
        if (drawn.TryGetValue(pose, out var known)) return known;
        sheet.Add(name, draw(pose), pivotX, pivotY);
        return drawn[pose] = name;
    }
}
