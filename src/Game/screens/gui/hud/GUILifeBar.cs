/*
 * Moves a bar with life and level to the screen point over a character in every late update.
 * make() builds the parts, initialize() hides the key, and setTarget() has to name the character.
 * Without a target or a main camera the bar gives itself back by dispose(), or is destroyed where
 * that returns false. The life image is written when the share differs from the one kept in rate.
 */
namespace app.gui;

/// <summary>Life and level over somebody's head, and a key if he guards something. It goes with him.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class GUILifeBar : PooledObject
{
    const float Width = 46, High = 8;

    PoolRef<Character> target;
    float rate;

    public required Image Upper { get; init; }
    public required Label Level { get; init; }
    public required SceneObject Key { get; init; }

    public static SceneObject make()
    {
        var made = new SceneObject("lifeBar");
        made.Add(new Rect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = new(0.5f, 0), SizeDelta = new Vector2(Width, High) * Grid.Pixel });
        made.Add(new CanvasGroup { CatchesPointer = false });
        var life = Widgets.bar(made, Grid.fill(), InterfaceSprites.redFill, 1);
        var level = Widgets.label(made, "", Grid.top(0, -13, Width, 12), Inks.Small, TextAlign.Center);
        level.Wraps = false;
        var key = Widgets.fitted(made, InterfaceSprites.miniIcons[(int)MiniIconKind.Key], Grid.topLeft(-18, -4, 16, 16)).Object;
        made.Add(new GUILifeBar { Upper = life, Level = level, Key = key });
        return made;
    }

    /// <summary>
    /// The level is written here and nowhere else, so a level gained later needs another call. With
    /// null the bar keeps its old picture and leaves at its next late update.
    /// </summary>
    public void setTarget(Character? character)
    {
        (target, rate) = (character, -1);
        if (character == null) return;
        show(character.hpRate);
        Object.LocalScale = Vector3.One;
        Level.Text = $"Lv.{character.level}";
    }

    public override void initialize()
    {
        base.initialize();
        Key.Active = false;
    }

    protected override void OnLateUpdate()
    {
        if (target.value is not { } character || Camera.Main is not { } eye)
        {
            if (!dispose()) Object.Destroy();
            return;
        }
        if (rate != character.hpRate) show(character.hpRate);
        var at = eye.ToScreen(character.position + GameConstants.upright * character.lifebarOffset);
        Object.Position = new(MathF.Round(at.X), MathF.Round(at.Y), 0);
        // Turned on but not off again here: a key once seen stays until initialize() hides it.
        if (character.hasKey) Key.Active = true;
    }

    void show(float share) => Upper.FillAmount = rate = share;
}
