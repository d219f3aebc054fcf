namespace app.gui;

/// <summary>The button of all screens: a click does one thing and is heard.</summary>
public sealed class ButtonControl : Plate
{
    double clickableAfter;

    public Action? onClicked { get; set; }

    /// <summary>Hears of the directions that are pressed while it is chosen; true keeps the choice here.</summary>
    public Func<Vector2, bool>? onMoved { get; set; }

    /// <summary>None makes it silent.</summary>
    public SoundId? SE_ID { get; set; } = SE.click;

    /// <summary>So many frames after it has appeared it still looks disabled and takes no clicks: nobody who is still fighting agrees by accident.</summary>
    public int ClickFrame
    {
        get;
        set
        {
            field = value;
            ignoreClicksBriefly(); // mostly it is shown already
        }
    }

    public bool clickable
    {
        get => Interactable && World.Time >= clickableAfter;
        set
        {
            if (Interactable == value) return;
            Interactable = value;
            if (!IsShown) return;
            ShowSprite(); // or one made in this frame would flash before it dims
            showLabels();
        }
    }

    protected override bool LooksUsable => base.LooksUsable && clickable;

    public string text { get => Labels[0].Text; set => Labels[0].Text = value; }

    /// <summary>What a click does. Code may call it, too.</summary>
    public void clickEvent()
    {
        if (!clickable) return;
        base.Submit();
        onClicked?.Invoke();
        if (SE_ID is { } heard) SEManager.Instance?.RequestSE(heard);
    }

    public override void Submit() => clickEvent();
    public override bool Move(Vector2 direction) => onMoved?.Invoke(direction) == true;

    protected override void OnShow()
    {
        ignoreClicksBriefly();
        base.OnShow();
    }

    void ignoreClicksBriefly() => clickableAfter = World.Current.Time + ClickFrame * World.Frame;
}
