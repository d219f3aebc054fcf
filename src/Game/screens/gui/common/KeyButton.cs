namespace app.gui;

/// <summary>
/// A key's sign with what the key does here. Clicking on it does the same, so whoever has only a mouse misses nothing; the keys pass it over.
/// </summary>
public sealed class KeyButton : Button
{
    static readonly Dictionary<string, InputButton> buttons = new()
    {
        ["AttackA"] = InputButton.Submit, ["AttackB"] = InputButton.Cancel, ["SkillA"] = InputButton.ArtsA, ["SkillB"] = InputButton.ArtsB,
        ["Potion"] = InputButton.Potion, ["Dodge"] = InputButton.Dodge, ["Special"] = InputButton.Special, ["Select"] = InputButton.Select,
    };

    public required string Action { get; init; }
    public required Label Caption { get; init; }

    /// <summary>Kept free for the longest of its captions, so that a click can be repeated on the signs beside it.</summary>
    public float CaptionRoom { get; set; }

    /// <summary>The screen hears the key by itself, as it does with Submit and Cancel.</summary>
    public bool IsHeardElsewhere { get; init; }

    /// <summary>None where what it does is heard by itself.</summary>
    public SoundId? SE_ID { get; set; } = SE.click;

    /// <summary>What it does can be done now.</summary>
    public bool clickable
    {
        get => Interactable;
        set => (Interactable, Caption.Color) = (value, value ? Inks.cream : Inks.off);
    }

    public KeyButton() => CanBeSelected = false;

    public override void Submit()
    {
        base.Submit();
        if (SE_ID is { } heard) SEManager.Instance?.RequestSE(heard);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        bool isHeard = !IsHeardElsewhere && IsUsable && GUIScreen.top == Object.GetAbove<GUIScreen>(); // not behind a question
        if (isHeard && AppInput.Instance?.isMenuTrigger(buttons[Action]) == true) Submit();
    }
}
