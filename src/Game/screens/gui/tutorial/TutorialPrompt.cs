/*
 * Shows one message at a time on a board that fits its words, with an optional sign at the right.
 * showTextAsync always rewrites the board through write but unfolds it only when it is closed;
 * hideTextAsync folds it up and makes it inactive, so that the next text unfolds it again. Place
 * and greatest width depend on isInBag, which write reads, so a change of it shows with the next
 * text.
 */
namespace app.gui;

/// <summary>What the lamp says, beside the sign of the button that it speaks of. A click has read it.</summary>
public sealed class TutorialPrompt : Component
{
    const float OpenFrames = 15, Pale = 0.8f, Side = 14, SignRoom = 38, SignSize = 1.4f, FourKeys = 12;

    static readonly Vector2 inField = new(300, 30), inBag = new(180, 74);

    Image tutorialImage = null!;
    Label tutorialText = null!;
    StepAside aside = null!;
    SceneObject? sign;

    public required Action onClicked { get; init; }

    /// <summary>A pale one hides no fight.</summary>
    public bool isPale { set => tutorialImage.Alpha = value ? Pale : 1; }

    /// <summary>Over the open bag it lies where nothing is yet.</summary>
    public bool isInBag
    {
        get;
        set
        {
            (field, aside.Enabled) = (value, !value);
            // With StepAside switched off, nothing here would raise an alpha that it had lowered.
            tutorialImage.Object.Get<CanvasGroup>()!.Alpha = 1;
        }
    }

    public void blink() => Widgets.refuse(tutorialText);

    /// <summary>Changes the words of an open one in their place. Without an action nothing is to be pressed.</summary>
    public async Task showTextAsync(ScenarioMessageId id, string? action, CancellationToken cancel)
    {
        write(TextTable.getMessage(id), action);
        var panel = tutorialImage.Object;
        // An open board already has its new words, so the task ends at once.
        if (panel.Active) return;
        (panel.Active, panel.LocalScale) = (true, new(1, 0, 1));
        await panel.TweenScaleY(1, OpenFrames).Wait(cancel);
    }

    public async Task hideTextAsync(CancellationToken cancel)
    {
        // The board counts as open until the tween is over, so this has to be awaited before the
        // next text, or that one won't unfold it.
        await tutorialImage.Object.TweenScaleY(0, OpenFrames).Wait(cancel);
        tutorialImage.Object.Active = false;
    }

    protected override void OnCreate()
    {
        var panel = Widgets.panel(Object, new Rect());
        (tutorialImage, panel.Active) = (panel.Get<Image>()!, false);
        tutorialText = Widgets.label(panel, "", Grid.middle(0, 0, 0, 0), Inks.Body);
        StepAside.add(panel, Rect.Fill(), StepAside.Readable);
        aside = panel.Get<StepAside>()!;
        panel.Add(new Button { Colors = Widgets.plain, CanBeSelected = false }).Clicked += onClicked;
    }

    /// <summary>The board is as large as its words need.</summary>
    void write(string words, string? action)
    {
        bool isMove = action == MoveSign.Action;
        // Width kept free for the sign: 38, or 50 for the four keys. Its centre lies 14 + 19 - 4 =
        // 29 from the right edge, or 35 for the keys.
        float room = SignRoom + (isMove ? FourKeys : 0);
        sign?.Destroy();
        sign = action == null ? null : new SceneObject("Sign", tutorialImage.Object) { LocalScale = new(SignSize, SignSize, 1) };
        sign?.Add(Rect.At(new(1, 0.5f), -(Side + room / 2 - 4) * Grid.Pixel, 0, 0, 0));
        if (isMove) MoveSign.add(sign!);
        else if (action != null) Widgets.key(sign!, action, Grid.middle(0, 0, 18, 19));

        float taken = sign == null ? 0 : room;
        var most = isInBag ? inBag : inField;
        (tutorialText.Text, tutorialText.Align) = (words, sign == null ? TextAlign.Center : TextAlign.Left);
        // First the widest line allowed, in the field with a key 300 - 28 - 38 = 234. The lines
        // are broken and balanced at that width, and only then is the label shrunk to what they
        // take; the spare unit leaves room for rounding.
        tutorialText.Rect.SizeDelta = new Vector2(most.X - 2 * Side - taken, 0) * Grid.Pixel;
        Widgets.balanceLines(tutorialText);
        tutorialText.Rect.SizeDelta = new(MathF.Ceiling(tutorialText.Layout.Width) + 1, tutorialText.Layout.Height);
        // Half the sign's room to the left, which centres the words in what the sign leaves over.
        tutorialText.Rect.AnchoredPosition = new(-taken / 2 * Grid.Pixel, 0);

        var place = tutorialImage.Rect;
        // Pivot and anchor are the same, so in the field the board grows downwards from the top,
        // and in the bag evenly from the middle.
        place.AnchorMin = place.AnchorMax = place.Pivot = new(0.5f, isInBag ? 0.5f : 1);
        place.AnchoredPosition = (isInBag ? new Vector2(31, -20) : new(34, -12)) * Grid.Pixel;
        // Never lower than 30 in the field, 42 with the four keys or 74 in the bag. Words 23.2
        // high round up to 24 and ask for 42.
        float high = Math.Max(roundUp(tutorialText.Rect.SizeDelta.Y) + 18, most.Y + (isMove ? FourKeys : 0));
        place.SizeDelta = new Vector2(roundUp(tutorialText.Rect.SizeDelta.X) + 2 * Side + taken, high) * Grid.Pixel;

        // Turns rect units into grid units, rounded up to an even number, so that half of the size
        // is whole too.
        static float roundUp(float units) => MathF.Ceiling(units / Grid.Pixel / 2) * 2;
    }
}
