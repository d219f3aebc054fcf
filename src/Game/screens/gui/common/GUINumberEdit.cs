namespace app.gui;

/// <summary>A number between two buttons that go round at both ends.</summary>
public sealed class GUINumberEdit : Component
{
    int present;

    public required ButtonControl LeftButton { get; init; }
    public required ButtonControl RightButton { get; init; }
    public required Label Number { get; init; }
    public required Label Label { get; init; }

    public string label { get => Label.Text; set => Label.Text = value; }
    public int min { get; set; }
    public int max { get; set; }

    /// <summary>Hears of every number that is written, also of the same one.</summary>
    public Action<int>? onValueChanged { get; set; }

    public int number
    {
        get => present;
        set
        {
            show(Math.Clamp(value, min, max));
            onValueChanged?.Invoke(present);
        }
    }

    public void setup(int min, int max, string label, Action<int>? onValueChanged)
    {
        (this.min, this.max, this.label, this.onValueChanged) = (min, max, label, onValueChanged);
        if (present >= min && present <= max) show(present);
        else number = present;
    }

    public static GUINumberEdit add(SceneObject parent, Rect rect)
    {
        var row = Widgets.picture(parent, InterfaceSprites.row, rect).Object;
        var name = Widgets.label(row, "", Rect.At(new(0, 0.5f), 6 * Grid.Pixel, 0, 80, 14), Inks.Small);
        name.Wraps = false;
        var number = Widgets.label(row, "", Rect.At(new(1, 0.5f), -28 * Grid.Pixel, 0, 32 * Grid.Pixel, 14), Inks.Body, TextAlign.Center);
        return row.Add(new GUINumberEdit { LeftButton = step(-62, 2), RightButton = step(-4, 0), Number = number, Label = name });

        ButtonControl step(float right, int arrow)
        {
            var made = Widgets.button(row, "", Rect.At(new(1, 0.5f), right * Grid.Pixel, 0, 22 * Grid.Pixel, 20 * Grid.Pixel));
            Widgets.picture(made.Object, InterfaceSprites.arrows[arrow], Grid.middle(0, 0, 0, 0)).SetNativeSize();
            return made;
        }
    }

    protected override void OnCreate()
    {
        LeftButton.onClicked = () => number = present > min ? present - 1 : max;
        RightButton.onClicked = () => number = present < max ? present + 1 : min;
    }

    void show(int value) => Number.Text = $"{present = value}";
}
