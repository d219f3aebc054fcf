namespace app;

/// <summary>Tint, flash and opacity of the model's pictures.</summary>
public abstract partial class GameModel
{
    // A pure colour would turn its opposite to mud: it takes away little of what is not of its kind, and a paler one is laid over the rest like light.
    // One that is nearly white is laid thinner, and white not at all: it would look like mist.
    const float TintShare = 0.18f, LaidShare = 0.28f, Pale = 0.45f, Faint = 0.38f;

    const float WhiteFrames = 2;

    float flashTimer, whiteTimer, whiteness, signalTimer;
    Vector4 signalColor;
    bool isTinted;

    /// <summary>Further pictures that follow the model's colour and alpha.</summary>
    public List<SpriteRenderer> LinkedSprites { get; set; } = [];

    public float alpha { get; private set; } = 1;

    /// <summary>The tint that was set last, with the alpha that the model had then.</summary>
    public Vector4 color { get; private set; } = Vector4.One;

    /// <summary>What a flash is laid over, and returns to.</summary>
    public Vector4 originalColor { get; set; } = Vector4.One;

    /// <summary>Tints the model for so many of its frames; with 0 until <see cref="restoreColor"/>.</summary>
    public void setColor(Vector4 color, float flashTime)
    {
        this.color = color with { W = alpha };
        (flashTimer, isTinted) = (flashTime, true);
        paint();
    }

    /// <summary>A blow is seen as a white flash, before any tint.</summary>
    public void flashWhite(float share)
    {
        (whiteTimer, whiteness) = (WhiteFrames, share);
        paint();
    }

    /// <summary>A tint that the player must not miss: no other one replaces it.</summary>
    public void setSignalColor(Vector4 color, float frames)
    {
        (signalColor, signalTimer) = (color, frames);
        paint();
    }

    public void restoreColor()
    {
        (flashTimer, isTinted) = (0, false);
        paint();
    }

    public void setAlpha(float alpha)
    {
        if (this.alpha == alpha) return;
        this.alpha = alpha;
        paint();
    }

    void updateFlash()
    {
        if (whiteTimer > 0 && (whiteTimer -= DeltaTimeController.global) <= 0) paint();
        if (signalTimer > 0 && (signalTimer -= deltaTime) <= 0) paint();
        if (flashTimer <= 0) return;
        flashTimer -= deltaTime;
        if (flashTimer <= 0) restoreColor();
    }

    void resetColor()
    {
        (alpha, flashTimer, whiteTimer, signalTimer, isTinted) = (1, 0, 0, 0, false);
        paint(Vector4.One, default);
    }

    /// <summary>Lights and lines stay in a tint.</summary>
    void paint()
    {
        if (whiteTimer > 0) paint(originalColor, new(1, 1, 1, whiteness));
        else if (signalTimer > 0) tint(signalColor);
        else if (isTinted) tint(color);
        else paint(originalColor, default);
    }

    void tint(Vector4 color)
    {
        float strength = Math.Min((1 - Math.Min(color.X, Math.Min(color.Y, color.Z))) / Faint, 1);
        paint(originalColor * Vector4.Lerp(Vector4.One, color, TintShare), Vector4.Lerp(color, Vector4.One, Pale) with { W = LaidShare * strength });
    }

    void paint(Vector4 color, Vector4 laid)
    {
        color.W = alpha;
        colorPicture(color);
        cachedSprite?.Flash = laid;
        foreach (var sprite in LinkedSprites) (sprite.Color, sprite.Flash) = (color, laid);
    }

    /// <summary>Its own picture alone.</summary>
    protected virtual void colorPicture(Vector4 color) => cachedSprite?.Color = color;
}
