namespace app.gui;

/// <summary>A row of a list in which one reads: a picture, a name, and a number at the end.</summary>
public sealed class ListRow : PooledObject
{
    public required ButtonControl Button { get; init; }
    public required Image Icon { get; init; }
    public required Figures Count { get; init; }

    /// <summary>A sign before the number: what it is paid with.</summary>
    public required Image Coin { get; init; }

    /// <summary>The number's colour tells whether there is enough.</summary>
    public void initialize(SpriteId icon, string name, string count, Action onClicked, SpriteId? coin = null, Vector4? color = null)
    {
        Button.text = name;
        Button.onClicked = onClicked;
        Icon.Sprite = Assets.Get(icon);
        Icon.SetNativeSize();
        (Count.Text, Count.Color) = (count, color ?? Vector4.One);
        Coin.Enabled = coin != null;
        if (coin is { } sign) Coin.Sprite = Assets.Get(sign);
        Coin.SetNativeSize();
        Coin.Rect.AnchoredPosition = new(-Count.Width - 13 * Grid.Pixel, 0);
    }
}
