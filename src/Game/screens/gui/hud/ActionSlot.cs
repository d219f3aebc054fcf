namespace app.gui;

/// <summary>
/// What one button of play does: its weapon in the colour of its rarity, the key below. What is still missing of its charge lies in the dark; full,
/// it has a ring of light that blinks in a colour of its own.
/// </summary>
public sealed class ActionSlot : Component
{
    const float Side = 42, Inner = 34, Swell = 0.15f, SwellFrames = 10, BlinkPace = 0.1f, Unlearned = 0.6f;

    static readonly Vector4 shade = new(0.05f, 0.04f, 0.14f, 0.6f), ready = new(1, 0.93f, 0.6f, 1), faint = new(0.8f, 0.8f, 1, 0.7f);

    Image icon = null!, dark = null!, edge = null!, ring = null!;
    SceneObject key = null!;
    float charge = -1, swell, blinkTimer;

    public required Image Frame { get; init; }

    /// <summary>Of the ring.</summary>
    public Vector4 ReadyColor { get; init; } = ready;
    public Sprite? sprite => icon.Sprite;

    public static ActionSlot add(SceneObject parent, string action, Action press, bool repeats = true, Vector4? readyColor = null)
    {
        var frame = Widgets.picture(parent, InterfaceSprites.emptyAction, Grid.bottomRight(0, 0, Side, Side));
        frame.Object.Name = action;
        frame.Object.Add(new GUICustomButton { pressAction = press, Repeats = repeats });
        var slot = frame.Object.Add(new ActionSlot { Frame = frame, ReadyColor = readyColor ?? ready });
        slot.ring = Widgets.picture(frame.Object, InterfaceSprites.halo, Grid.fill(-6));
        slot.ring.Saturation = 0;
        slot.icon = Widgets.picture(frame.Object, InterfaceSprites.padSigns[0], Grid.middle(0, 0, 32, 32));
        slot.icon.SetNativeSize();
        slot.dark = plain("Missing", Grid.fill(4), shade);
        slot.dark.Fill = FillKind.FromTop;
        slot.edge = plain("Edge", Grid.bottom(0, 4, Inner, 1), ready);
        slot.ring.CatchesPointer = slot.icon.CatchesPointer = false;
        slot.key = Widgets.key(frame.Object, action, Grid.bottom(0, -14, 18, 19)).Object;
        return slot;

        Image plain(string name, Rect rect, Vector4 color)
        {
            var made = new SceneObject(name, frame.Object);
            made.Add(rect);
            return made.Add(new Image { Color = color, CatchesPointer = false });
        }
    }

    /// <summary>What he hasn't learned yet is a faint sign in a small faint slot, and no key is named for it.</summary>
    public void lockUp(Sprite sign)
    {
        show(InterfaceSprites.lockedAction, sign);
        (Frame.Alpha, icon.Color, key.Active) = (Unlearned, faint, false);
    }

    /// <summary>Something that needs no charge is shown without a gauge.</summary>
    public void show(SpriteId frame, Sprite? picture, float? charge = null)
    {
        (Frame.Sprite, Frame.Alpha, icon.Color, key.Active) = (Assets.Get(frame), 1, Vector4.One, true);
        if (icon.Sprite != picture)
        {
            icon.Sprite = picture;
            icon.SetNativeSize();
        }
        float share = charge is { } some ? Math.Clamp(some, 0, 1) : 1;
        bool isFull = charge != null && share >= 1;
        if (share == this.charge && ring.Enabled == isFull) return;
        if (isFull && this.charge is >= 0 and < 1) swell = SwellFrames;
        this.charge = share;
        ring.Enabled = isFull;
        dark.Enabled = edge.Enabled = share < 1;
        dark.FillAmount = 1 - share;
        edge.Rect.AnchoredPosition = new(0, (4 + MathF.Round(Inner * share)) * Grid.Pixel);
    }

    /// <summary>Pressed too early: what is still missing lights up.</summary>
    public void refuse()
    {
        if (charge is >= 0 and < 1) Widgets.refuse(dark);
    }

    protected override void OnUpdate()
    {
        blinkTimer += DeltaTimeController.global * BlinkPace;
        if (ring.Enabled) ring.Color = Vector4.Lerp(ReadyColor, Vector4.One, (MathF.Sin(blinkTimer) + 1) / 2);
        if (swell <= 0) return;
        swell = Math.Max(swell - DeltaTimeController.global, 0);
        float size = 1 + Swell * MathF.Sin(swell / SwellFrames * MathF.PI);
        icon.Object.LocalScale = new(size, size, 1);
    }
}
