namespace app.vfx;

/// <summary>Plays sprites on its object, always in Global time: hits, slashes, and everything else that only flickers by.</summary>
[Runs(Phase.Effects)]
public sealed class SpriteAnimation : PooledObject
{
    const float CoolRim = 0.585f, DyedSaturation = 1.9f;

    int frameIndex;
    float elapsed, fadeElapsed;
    bool isFading;
    Sprite[] sprites = [];
    float duration, fadeFrame;
    bool looping, autoDeactivate;
    Vector4 color = Vector4.One;

    /// <summary>What can be played by index.</summary>
    public SpriteAnimationWork[] CustomWork { get; set; } = [];
    public int workIndex { get; set; } = -1;

    /// <summary>Begins by itself in each life.</summary>
    public bool AutoPlay { get; init; }

    /// <summary>One sprite that is shown pure white; the first one can't.</summary>
    public int ForceWhiteIndex { get; init; } = -1;

    public SpriteRenderer? sprite { get; private set; }
    public bool isPlay { get; private set; }

    public Vector4 defaultColor
    {
        get => color;
        set
        {
            color = value;
            if (sprite != null) sprite.Color = value;
        }
    }

    /// <summary>For white light with a cool rim: the rim takes the hue of the color, and the heart a share of it.</summary>
    public void dye(Vector4 tint, float heart = 0)
    {
        if (sprite == null) return;
        bool isPlain = tint.X == tint.Y && tint.Y == tint.Z;
        (sprite.Hue, sprite.Saturation) = isPlain ? (0, 1) : (hueOf(tint) - CoolRim, DyedSaturation);
        defaultColor = Vector4.Lerp(Vector4.One, tint, heart) with { W = tint.W };
    }

    /// <summary>The share of the color circle, from red on.</summary>
    static float hueOf(Vector4 color) =>
        MathF.Atan2(MathF.Sqrt(3) * (color.Y - color.Z), 2 * color.X - color.Y - color.Z) / MathF.Tau;

    public void play()
    {
        if ((uint)workIndex < (uint)CustomWork.Length) play(CustomWork[workIndex]);
    }

    public void play(int index)
    {
        workIndex = index;
        play();
    }

    public void play(SpriteAnimationWork work)
    {
        (looping, autoDeactivate, fadeFrame) = (work.Looping, work.AutoDeactivate, work.FadeFrame);
        startWork(work.Sprites, work.Duration);
    }

    /// <summary>Keeps the fade of what was played before.</summary>
    public void playOnce(SpriteWork work) => playOnce(work.Sprites, work.Duration);

    public void playOnce(Sprite[] sprites, float duration)
    {
        (looping, autoDeactivate) = (false, true);
        startWork(sprites, duration);
    }

    public void playLoop(Sprite[] sprites, float duration)
    {
        (looping, autoDeactivate) = (true, false);
        startWork(sprites, duration);
    }

    public void stop()
    {
        isPlay = false;
        if (sprite != null) sprite.Enabled = false;
    }

    public void flipX(bool flag) => sprite!.FlipX = flag;
    public void flipY(bool flag) => sprite!.FlipY = flag;

    public Sprite getSprite(int index) => CustomWork[index].Sprites[0];

    public override void initialize()
    {
        base.initialize();
        reset();
    }

    /// <summary>As it was made: dark and unturned, or playing if it begins by itself.</summary>
    public void reset()
    {
        stop();
        defaultColor = color;
        (Object.Rotation, Object.LocalScale) = (Quaternion.Identity, Vector3.One);
        if (AutoPlay) play();
    }

    protected override void OnCreate()
    {
        sprite = Object.Get<SpriteRenderer>();
        if (sprite != null) color = sprite.Color;
        if (AutoPlay) play();
    }

    protected override void OnUpdate()
    {
        if (!isPlay) return;
        if (isFading) fade();
        else if ((elapsed += DeltaTimeController.global) >= duration) showNext();
    }

    void startWork(Sprite[] sprites, float duration)
    {
        if (sprite == null || sprites.Length == 0) return;
        (this.sprites, this.duration) = (sprites, duration);
        (frameIndex, elapsed, fadeElapsed, isFading, isPlay) = (0, 0, 0, false, true);
        (sprite.Sprite, sprite.Enabled) = (sprites[0], true);
    }

    void showNext()
    {
        elapsed -= duration;
        frameIndex++;
        sprite!.Color = frameIndex == ForceWhiteIndex ? Vector4.One : color;
        if (frameIndex < sprites.Length) sprite.Sprite = sprites[frameIndex];
        else if (fadeFrame > 0 && !looping) isFading = true;
        else finish();
    }

    void fade()
    {
        fadeElapsed += DeltaTimeController.global;
        sprite!.Alpha = 1 - fadeElapsed / fadeFrame;
        if (fadeElapsed < fadeFrame) return;
        sprite.Color = default;
        finish();
    }

    void finish()
    {
        isPlay = looping;
        if (looping) (frameIndex, sprite!.Sprite) = (0, sprites[0]);
        if (autoDeactivate && !dispose()) Object.Active = false;
    }
}
