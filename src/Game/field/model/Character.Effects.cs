namespace app;

/// <summary>What is seen around the character.</summary>
public abstract partial class Character
{
    const int LyingSlash = 2;
    const float SlashHeight = 8, LeastShadow = 32;

    /// <summary>The rim of an enemy's plain slash, red as the marks on the ground: the hero's is blue, and both often lie over each other.</summary>
    static readonly Vector4 enemyRim = new(1, 0.35f, 0, 1);

    /// <summary>Its own shadow, where it has one; others take one from the scene.</summary>
    public SpriteShadow? Shadow { get; init; }

    /// <summary>Lights and shadows that fade with it.</summary>
    public AlphaLinker? Light { get; set; }

    /// <summary>Shows the track of a blow in front of the character: one of the slash's animations, turned to where it faces.</summary>
    public void playSlash(float scale, Vector4 color, int kind, float distance, float angleOffset = 0, bool flipY = false)
    {
        if (GameManager.Instance?.requestSlash(color) is not { } slash) return;
        if (category == ModelCategory.Enemy && color == Vector4.One) slash.dye(enemyRim);
        bool isLeft = getDirection2() == Direction2.Left, isLying = kind == LyingSlash;
        slash.play(kind);
        slash.flipX(isLeft);
        slash.flipY(flipY);

        float turn = isLying ? 0 : MathUtil.toDegrees(moveDirection) + (isLeft ? 180 : 0) + angleOffset;
        slash.Object.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, turn));
        slash.Object.Position = cog + VectorMath.unit(moveDirection) * SceneObjectUtil.toPixel(distance, scale) + new Vector3(0, isLying ? 0 : SlashHeight, 0);
        slash.Object.LocalScale = new(scale);
    }

    /// <summary>How far its pictures rise above its place right now, on the screen.</summary>
    public float measureHeight()
    {
        float highest = 0;
        foreach (var part in LinkedSprites)
        {
            if (!part.IsShown || part.Sprite is not { } sprite) continue;
            var place = new Place(part.Object.ToWorld);
            foreach (float x in (ReadOnlySpan<float>)[sprite.Left, sprite.Left + sprite.Width])
                foreach (float y in (ReadOnlySpan<float>)[sprite.Top, sprite.Top + sprite.Height])
                    highest = MathF.Max(highest, Vector3.Dot(place.Move(x, y).Origin - position, GameConstants.upright));
        }
        return highest;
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
