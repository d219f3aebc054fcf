namespace app.gui;

/// <summary>The sign of a thing that can be used, on the screen instead of in the field: no light dims it, and nothing hides it.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class GUIIcon : PooledObject
{
    const float OpenFrames = 10, Size = 24;

    public InteractableBase? target { get; set; }

    public required Image Icon { get; init; }

    /// <summary>One for each <see cref="IconKind"/>.</summary>
    public required Sprite[] IconData { get; init; }

    public static SceneObject make()
    {
        var made = new SceneObject("guiIcon");
        made.Add(new Rect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = new(0.5f, 0), SizeDelta = new Vector2(Size) * Grid.Pixel });
        var picture = made.Add(new Image { CatchesPointer = false });
        made.Add(new GUIIcon { Icon = picture, IconData = [.. InterfaceSprites.interactions.Select(Assets.Get)] });
        return made;
    }

    protected override void OnShow()
    {
        Object.LocalScale = new(1, 0, 1);
        Object.TweenScaleY(1, OpenFrames);
    }

    protected override void OnLateUpdate()
    {
        if (!target.Exists() || Camera.Main is not { } eye)
        {
            if (!dispose()) Object.Destroy();
            return;
        }
        Icon.Enabled = target.isActive;
        if (!Icon.Enabled) return;
        Object.Position = new(eye.ToScreen(target.position + GameConstants.above(target.iconOffset)), 0);
        Icon.Sprite = IconData[(int)target.shownIcon];
    }
}
