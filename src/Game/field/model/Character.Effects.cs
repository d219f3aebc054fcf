namespace app;

/// <summary>What is seen around the character.</summary>
public abstract partial class Character
{
    const int LyingSlash = 2;
    const float SlashHeight = 8, LeastShadow = 32;

    /// <summary>Its own shadow, where it has one; others take one from the scene.</summary>
    public SpriteShadow? Shadow { get; init; }

    /// <summary>A light that fades with it.</summary>
    public AlphaLinker? Light { get; set; }

    /// <summary>Shows the track of a blow in front of the character: one of the slash's animations, turned to where it faces.</summary>
    public void playSlash(float scale, Vector4 color, int kind, float distance, float angleOffset = 0, bool flipY = false)
    {
        if (GameManager.Instance?.requestSlash(color) is not { } slash) return;
        bool isLeft = getDirection2() == Direction2.Left, isLying = kind == LyingSlash;
        slash.play(kind);
        slash.flipX(isLeft);
        slash.flipY(flipY);

        float turn = isLying ? 0 : MathUtil.toDegrees(moveDirection) + (isLeft ? 180 : 0) + angleOffset;
        slash.Object.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, turn));
        slash.Object.Position = cog + VectorMath.unit(moveDirection) * SceneObjectUtil.toPixel(distance, scale) + new Vector3(0, isLying ? 0 : SlashHeight, 0);
        slash.Object.LocalScale = new(scale);
    }

    /// <summary>For who is large: see-through while the hero stands behind it, so far to both sides and from so low to so high above its place.</summary>
    protected void uncoverHero(float aside, float low, float high, float seeThrough = 0.5f)
    {
        const float step = 0.06f;
        bool hides = GameManager.Instance?.primaryPlayer is { } hero && MathF.Abs(hero.position.X - position.X) < aside
            && hero.position.Y > position.Y + low && hero.position.Y < position.Y + high;
        veil += Math.Clamp((hides ? seeThrough : 1) - veil, -step, step);
    }

    void castShadow()
    {
        var taken = Shadow ?? (characterParameter.hasFlag(CharacterFlags.NoShadow) ? null : GameManager.Instance?.requestShadow());
        shadow = taken;
        if (taken == null) return;
        taken.setParent(this);
        taken.trace = true;
        taken.setBaseSize(Math.Max(characterParameter.PressRadius * 2, LeastShadow));
        taken.setSize(1);
    }
}
