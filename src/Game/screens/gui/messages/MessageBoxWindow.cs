/*
 * Makes the parts of the box once, in the constructor, and lays them out anew with each call of
 * arrange. Which answers take part is decided outside, by switching their objects on or off
 * beforehand. From there one size leads to the next: the labels of the answers give the width, the
 * width breaks the text into lines, and text and detail rows give the height. Lengths are counted
 * in grid units and multiplied by Grid.Pixel where they are set.
 */
namespace app.gui;

/// <summary>What a question looks like: its text, a picture of what it is about on the upper edge, rows of details, and up to three answers side by side.</summary>
sealed class MessageBoxWindow
{
    const float LeastWidth = 268, MostWidth = 460, LeastAnswer = 102, Gap = 10, Foot = 16, Coin = 16, Frame = 50, Detail = 22;

    readonly Label text;
    readonly Image frame, picture, coin;
    SceneObject? rows;

    public SceneObject MainImage { get; }

    /// <summary>By <see cref="MessageBoxResult"/>.</summary>
    public ButtonControl[] Answers { get; }

    public MessageBoxWindow(SceneObject canvas)
    {
        MainImage = Widgets.panel(canvas, Grid.middle(0, 0, LeastWidth, 120));
        MainImage.Name = "Window";
        Widgets.picture(MainImage, InterfaceSprites.lamplight, new Rect
        {
            AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(0.5f, 1),
            SizeDelta = new Vector2(-10, 76) * Grid.Pixel
        }).CatchesPointer = false;
        frame = Widgets.picture(MainImage, InterfaceSprites.portrait, Grid.top(0, -30, Frame, Frame));
        picture = Widgets.picture(frame.Object, InterfaceSprites.gem, Grid.middle(0, 0, 0, 0));
        text = Widgets.label(MainImage, "", Grid.top(0, 0, LeastWidth, 60), 11, TextAlign.Center);
        Answers = [.. Enumerable.Range(0, 3).Select(_ => Widgets.button(MainImage, "", Grid.bottom(0, Foot, LeastAnswer, 26)))];
        foreach (var answer in Answers) answer.Object.Active = false;
        coin = Widgets.picture(Answers[0].Object, InterfaceSprites.gem, Rect.At(new(0, 0.5f), 6 * Grid.Pixel, 0, 0, 0));
    }

    /// <summary>As wide as its answers need it and as high as its text and details. The first answer may have a price.</summary>
    public void arrange(string question, Sprite? about, SpriteId? paidWith, List<Action<SceneObject, Rect>> details)
    {
        coin.Enabled = paidWith != null;
        if (paidWith is { } sign) coin.Sprite = Assets.Get(sign);
        coin.SetNativeSize();
        // Limits each side to 16 units but doesn't enlarge a smaller sprite, which is why the
        // native size is set first.
        coin.Rect.SizeDelta = Vector2.Min(coin.Rect.SizeDelta, new(Coin * Grid.Pixel));
        float besideCoin = paidWith == null ? 0 : Coin;
        Answers[0].Labels[0].Rect.AnchoredPosition = new(besideCoin / 2 * Grid.Pixel - 2, 0);
        (frame.Object.Active, picture.Sprite) = (about != null, about);
        picture.SetNativeSize();
        frame.Enabled = picture.Rect.SizeDelta.Y < Frame * Grid.Pixel; // what is larger stands alone
        var shown = Answers.Where(static answer => answer.Object.Active).ToArray();
        // Max throws on an empty list, so at least one answer has to be active;
        // GUIMessageBox.build turns on OK if none is.
        float widest = shown.Max(static answer => answer.Labels[0].Layout.Width) / Grid.Pixel + 20 + besideCoin;
        // Rounded up to an even number: 113.2 becomes 114, while 91 becomes 92 and then gives way
        // to the least width of 102.
        float answerWidth = MathF.Max(LeastAnswer, MathF.Ceiling(widest / 2) * 2);
        // Two answers of 102 need 2 * 112 + 44 = 268, just the least width; three need 380.
        float width = Math.Clamp(shown.Length * (answerWidth + Gap) + 44, LeastWidth, MostWidth), top = about == null ? 20 : 30;
        // Where the window has reached its limit the answers shrink instead: three get at most 416
        // / 3 - 10, about 128 units each.
        answerWidth = MathF.Min(answerWidth, (MostWidth - 44) / shown.Length - Gap);

        (text.Text, text.Rect.SizeDelta) = (question, new Vector2(width - 36, 60) * Grid.Pixel);
        Widgets.balanceLines(text);
        // Measured after the width is set and the lines are balanced, since both change how many
        // lines there are.
        float high = MathF.Ceiling(text.Layout.Height / Grid.Pixel / 2) * 2;
        (text.Rect.SizeDelta, text.Rect.AnchoredPosition) = (text.Rect.SizeDelta with { Y = high * Grid.Pixel }, new(0, -top * Grid.Pixel));
        float end = top + high;
        // The rows of the last question go first, or they would stay below the new ones.
        rows?.Destroy();
        rows = new SceneObject("Details", MainImage);
        rows.Add(Rect.Fill());
        if (details.Count > 0) end += Gap;
        foreach (var make in details)
        {
            make(rows, Grid.top(0, end, width - 44, Detail - 1));
            end += Detail;
        }
        MainImage.Get<Rect>()!.SizeDelta = new Vector2(width, end + 58) * Grid.Pixel;
        for (int i = 0; i < shown.Length; i++)
        {
            var place = shown[i].Object.Get<Rect>()!;
            place.SizeDelta = new Vector2(answerWidth, 26) * Grid.Pixel;
            // Centres the row: at a width of 102, three answers stand at -112, 0 and 112, two at
            // -56 and 56.
            place.AnchoredPosition = new Vector2((i - (shown.Length - 1) / 2f) * (answerWidth + Gap), Foot) * Grid.Pixel;
        }
    }
}
