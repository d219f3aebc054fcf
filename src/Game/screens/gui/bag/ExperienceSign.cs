/*
 * Keeps a short plate with an icon, which widens into a countdown while the experience bonus
 * lasts. The static add builds the widgets and hands them to the component, whose update polls the
 * time left and redraws only when that whole number changes.
 */
namespace app.gui;

/// <summary>Whether experience counts for more at the moment, and how long still. A click tells how one gets that.</summary>
public sealed class ExperienceSign : Component
{
    const float Short = 24, BesideText = 30;

    /// <summary>
    /// No time left is 0, so -1 makes the first update draw even then.
    /// </summary>
    int shown = -1;

    public required Image Plate { get; init; }
    public required Image ExpUP { get; init; }
    public required Label ExpUPText { get; init; }

    public static void add(SceneObject purse, Action onClicked)
    {
        var plate = Widgets.picture(purse, InterfaceSprites.speech, Grid.topRight(0, 0, Short, 18));
        var icon = Widgets.fitted(plate.Object, IconSprites.experience[0], Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 16 * Grid.Pixel, 16 * Grid.Pixel));
        var time = Widgets.label(plate.Object, "", Grid.fill(5), Inks.Small, TextAlign.Right);
        time.Wraps = false;
        plate.Object.Add(new ButtonControl { Colors = Widgets.plain, onClicked = onClicked });
        plate.Object.Add(new ExperienceSign { Plate = plate, ExpUP = icon, ExpUPText = time });
    }

    protected override void OnUpdate()
    {
        int left = (int)(AdvertisementManager.Instance?.expup ?? 0);
        if (left == shown) return;
        shown = left;
        ExpUP.Sprite = Assets.Get(IconSprites.experience[left > 0 ? 1 : 0]);
        // With 125 left this ends in 02:05.
        ExpUPText.Text = left > 0 ? $"{TextTable.getWord(Word.Experience)} ×1.5  {left / 60:D2}:{left % 60:D2}" : "";
        // Measures the text just set, so it has to come after it.
        Plate.Rect.SizeDelta = Plate.Rect.SizeDelta with { X = left > 0 ? ExpUPText.Layout.Width + BesideText * Grid.Pixel : Short * Grid.Pixel };
    }
}
