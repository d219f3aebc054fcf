namespace app.gui;

/// <summary>One material: its picture, its name, and how many the hero has or needs.</summary>
public sealed class GUIMaterialDisp : Component
{
    public required Image MaterialImage { get; init; }
    public required Label MaterialText { get; init; }
    public required Figures Count { get; init; }

    static int held(MaterialId id) => GameData.current.inventory.getMaterial(id);

    public void setup(MaterialId id) => setup(id, $"{held(id)}");

    /// <summary>What is held against what is needed; red if it isn't enough.</summary>
    public void setup(MaterialId id, int need) => setup(id, $"{held(id)}/{need}", held(id) < need ? Inks.worse : Vector4.One);

    public void setup(MaterialId id, string count) => setup(id, count, Vector4.One);

    void setup(MaterialId id, string count, Vector4 color)
    {
        MaterialImage.Sprite = GUIResource.shared.materials[(int)id];
        MaterialText.Text = TextTable.getMaterialName(id);
        (Count.Text, Count.Color) = (count, color);
        Widgets.shrinkToFit(MaterialText, Object.Get<Rect>()!.Size.X - Count.Width - 35 * Grid.Pixel);
    }
}
