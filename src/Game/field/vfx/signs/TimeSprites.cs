namespace app.vfx;

/// <summary>The template of the clocks that float over what takes its time.</summary>
public static class TimeSprites
{
    const float Digit = 5, PairGap = 0.6f;
    const int Digits = 6;

    public static TimeSprite make(SceneObject thing, float height)
    {
        var clock = new SceneObject("Clock", thing) { LocalPosition = new(0, height, 0) };
        return clock.Add(new TimeSprite
        {
            Sprites = [.. Enumerable.Range(0, Digits).Select(at => digit(clock, (at - 2.5f + (at / 2 - 1) * PairGap) * Digit))],
            Numbers = [.. InterfaceSprites.smallDigits[..11].Select(Assets.Get)],
        });
    }

    static SpriteRenderer digit(SceneObject clock, float x) =>
        new SceneObject("Digit", clock) { LocalPosition = new(x, 0, 0) }.Add(new SpriteRenderer { Layer = SortingLayer.Effect });
}
