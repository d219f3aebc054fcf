namespace app.vfx;

/// <summary>An amount of damage or healing: its digits hop up one after the other where it happened, then fade. A mark beside them tells of a good blow.</summary>
[Runs(Phase.Effects)]
public sealed class NumberControl : PooledObject
{
    public const int Places = 4;
    const int Largest = 9999, Digits = 10;
    const float Pace = 0.03f, HopEnd = 1.1f, End = 1.5f, HopLength = 0.8f, Lag = 0.1f, HopHeight = 30, Scale = 0.75f, DigitWidth = 10,
        Pale = 0.25f; // pure colours are of no other picture, and dark ones can't be read
    static readonly Vector4 nothing = new(0, 0.5f, 1, 1);

    float time, size, flash;
    bool isSteady;
    Vector4 color;

    /// <summary>From the thousands to the ones; the last one is the mark.</summary>
    public required SpriteRenderer[] Images { get; init; }

    /// <summary>The ten digits, then the marks.</summary>
    public required Sprite[] Sprites { get; init; }

    /// <summary>A pale rim behind each digit, for numbers that lie on something of their own colour: steady ones have it.</summary>
    public required SpriteRenderer[] Rims { get; init; }
    public required Sprite[] RimSprites { get; init; }

    /// <param name="mark">None, the usual one or the special one.</param>
    /// <param name="isSteady">It doesn't flash.</param>
    public void set(int value, Vector4 color, float size, Vector3 position, int mark, bool isSteady)
    {
        (this.isSteady, this.size, time, flash) = (isSteady, size, 0, 0);
        this.color = Vector4.Lerp(value == 0 ? nothing : color, Vector4.One, Pale);
        Object.LocalScale = new(size * Scale);
        Object.Position = position;
        foreach (var rim in Rims) rim.Alpha = 1;
        Images[Places].Object.Active = mark > 0;
        if (mark > 0) Images[Places].Sprite = Sprites[Digits + mark - 1];
        showDigits(Math.Clamp(value, 0, Largest));
        hop();
    }

    protected override void OnUpdate()
    {
        time += DeltaTimeController.global * Pace;
        if (time < HopEnd) hop();
        else if (time < End) fade();
        else dispose();
    }

    /// <summary>Without leading zeros, and in the middle.</summary>
    void showDigits(int value)
    {
        int shown = value > 999 ? 4 : value > 99 ? 3 : value > 9 ? 2 : 1;
        for (int i = Places - 1; i >= 0; i--, value /= 10)
        {
            Images[i].Sprite = Sprites[value % Digits];
            (Rims[i].Sprite, Rims[i].Enabled) = (RimSprites[value % Digits], isSteady);
            Images[i].Object.Active = i >= Places - shown;
            Images[i].Object.LocalPosition = new((i - Places + (shown + 1) / 2f) * DigitWidth, 0, 0);
        }
        Images[Places].Object.LocalPosition = new((shown + 1) / 2f * DigitWidth, 0, 0);
    }

    void hop()
    {
        float start = 0;
        flash = (flash + World.Screen.PicturesPerSecond / 60f) % 2; // white in every second picture, not in every second frame
        bool isWhite = !isSteady && flash >= 1;
        foreach (var image in Images)
        {
            if (!image.Object.Active) continue;
            float way = Math.Clamp((time - start) / HopLength, 0, 1);
            image.Color = isWhite ? Vector4.One : color;
            float grown = MathUtil.ease(way, EaseMode.EaseOut);
            if (image == Images[Places])
            {
                image.Object.LocalScale = new(grown, 1, 1); // it waits where the digits land
                continue;
            }
            image.Object.LocalScale = new(1, grown, 1);
            image.Object.LocalPosition = image.Object.LocalPosition with { Y = MathF.Sin(MathUtil.ease(way, EaseMode.EaseIn) * MathF.PI) * HopHeight * size };
            start += Lag;
        }
    }

    void fade()
    {
        float alpha = MathUtil.ease(1 - 2 * (time - 1), EaseMode.EaseOut);
        foreach (var image in Images)
        {
            image.Alpha = alpha;
            image.Object.LocalPosition = image.Object.LocalPosition with { Y = 0 }; // the last of four digits was still coming down
        }
        foreach (var rim in Rims) rim.Alpha = alpha;
    }
}
