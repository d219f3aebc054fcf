using System.Text;

namespace Engine;

/// <summary>
/// Text that the player writes: with a caret, a selection, the input method's unfinished text, a limit, hidden letters or several lines. It
/// is edited from Submit or a click on until Enter, Escape, Cancel or the loss of the selection.
/// </summary>
public sealed partial class TextField : Control, IClipping
{
    string text = "";
    int caret, anchor, pressedLetter, pulledTo;
    long began, pressedAt = -Interface.DoubleClick;
    bool enterIsOld; // it opened the field and is still down

    public required Label Label { get; init; }

    /// <summary>The caret, and what is marked.</summary>
    public required Image Caret { get; init; }
    public Image? Marked { get; init; }

    /// <summary>Letters at most; 0 sets no limit.</summary>
    public int Limit { get; set; }
    public bool IsPassword { get; set; }
    public bool HasLines { get; set; }

    public bool IsEditing { get; private set; }

    float IClipping.Border => 2 * Canvas.UnitsAPixel;

    public event Action<string>? Changed, Ended;

    public string Text
    {
        get => text;
        set
        {
            value = Limit > 0 && Length(value) > Limit ? string.Concat(value.EnumerateRunes().Take(Limit)) : value;
            if (value == text) return;
            text = value;
            (caret, anchor) = (Math.Min(caret, text.Length), Math.Min(anchor, text.Length));
            pressedLetter = -1; // whoever writes with the mouse held down marks nothing any more
            ShowText();
            Changed?.Invoke(text);
        }
    }

    /// <summary>Takes a text that was written elsewhere, as if it had been written here.</summary>
    public void Write(string written)
    {
        Text = written;
        Ended?.Invoke(text);
    }

    public override void Submit()
    {
        if (IsEditing) return;
        if (World.Devices.LastUsed == DeviceKind.Gamepad && World.Interface.Board is { } board)
        {
            board(this);
            return;
        }
        (IsEditing, enterIsOld) = (true, true);
        began = World.Steps;
        (anchor, caret) = (HasLines ? text.Length : 0, text.Length);
    }

    public override bool Cancel()
    {
        if (!IsEditing) return false;
        Finish();
        return true;
    }

    /// <summary>The first click marks a short text, which is likely to be replaced, and so does a double click at any time.</summary>
    protected override void Press(in PointerEvent pointer)
    {
        TakeComposed();
        bool marks = !HasLines && (!IsEditing || World.Steps - pressedAt < Interface.DoubleClick);
        pressedAt = World.Steps;
        Submit();
        pressedLetter = pulledTo = LetterAt(pointer.Position);
        (anchor, caret) = marks ? (0, text.Length) : (pressedLetter, pressedLetter);
    }

    protected override bool Drag(in PointerEvent pointer)
    {
        int letter = LetterAt(pointer.Position);
        if (pressedLetter >= 0 && letter != pulledTo) (anchor, caret) = (pressedLetter, pulledTo = letter); // a hand that slips leaves all marked
        return true;
    }

    protected override void ChangeSelected()
    {
        if (IsSelected) return;
        TakeComposed();
        Finish();
    }

    /// <summary>Whoever clicks elsewhere has written all that he sees: an input method finishes the last syllable of a Korean name only with the next key.</summary>
    void TakeComposed()
    {
        if (IsEditing && World.Devices.Text.Take() is not "" and var seen) Replace(anchor, caret, seen);
    }

    protected override void OnStart()
    {
        (Label.Wraps, Label.Rise) = (HasLines, HasLines ? 1 : 0.5f);
        ShowText();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsEditing && World.Steps > began) Edit(World.Devices);
        if (IsEditing) ShowText();
        ShowCaret();
    }

    protected override void OnHide()
    {
        Finish();
        base.OnHide();
    }

    void Finish()
    {
        if (!IsEditing) return;
        IsEditing = false;
        World.Devices.Text.Field = null;
        ShowText();
        Ended?.Invoke(text);
    }

    void Edit(Devices devices)
    {
        if (devices.Text.Typed != "") Replace(anchor, caret, devices.Text.Typed);
        if (devices.Text.Composed != "")
        {
            if (caret != anchor) Replace(anchor, caret, ""); // it is being written over
            return; // the keys belong to the input method
        }
        bool shift = devices.IsHeld(KeyCode.LeftShift) || devices.IsHeld(KeyCode.RightShift);
        bool control = devices.IsHeld(KeyCode.LeftControl) || devices.IsHeld(KeyCode.RightControl);
        if (control && !devices.IsHeld(KeyCode.RightAlt)) UseClipboard(devices); // Windows tells of both for AltGr, with which letters are written
        bool steps = shift || caret == anchor; // or it goes to that end of what is marked
        if (devices.IsTyped(KeyCode.Left)) MoveTo(steps ? Before(caret) : Math.Min(caret, anchor), shift);
        if (devices.IsTyped(KeyCode.Right)) MoveTo(steps ? After(caret) : Math.Max(caret, anchor), shift);
        if (devices.IsTyped(KeyCode.Up)) MoveTo(MoveByLines(caret, 1), shift);
        if (devices.IsTyped(KeyCode.Down)) MoveTo(MoveByLines(caret, -1), shift);
        if (devices.IsTyped(KeyCode.Home)) MoveTo(caret == 0 ? 0 : text.LastIndexOf('\n', caret - 1) + 1, shift);
        if (devices.IsTyped(KeyCode.End)) MoveTo(text.IndexOf('\n', caret) is >= 0 and var end ? end : text.Length, shift);
        if (devices.IsTyped(KeyCode.Backspace)) Replace(caret == anchor ? Before(caret) : anchor, caret, "");
        if (devices.IsTyped(KeyCode.Delete)) Replace(caret == anchor ? After(caret) : anchor, caret, "");
        enterIsOld &= devices.IsHeld(KeyCode.Enter);
        bool enters = devices.IsTyped(KeyCode.Enter) && !enterIsOld;
        if (enters && HasLines) Replace(anchor, caret, "\n");
        else if (enters || devices.IsTyped(KeyCode.Escape)) Finish();
    }

    void UseClipboard(Devices devices)
    {
        if (devices.IsTyped("A")) (anchor, caret) = (0, text.Length);
        if (devices.IsTyped("V")) Replace(anchor, caret, devices.Text.Paste());
        bool cuts = devices.IsTyped("X");
        if (IsPassword || caret == anchor || !(cuts || devices.IsTyped("C"))) return;
        devices.Text.Copy(text[Math.Min(anchor, caret)..Math.Max(anchor, caret)]);
        if (cuts) Replace(anchor, caret, "");
    }

    void MoveTo(int place, bool marks)
    {
        caret = place;
        if (!marks) anchor = place;
    }

    void Replace(int from, int to, string with)
    {
        if (from > to) (from, to) = (to, from);
        string rest = text[..from] + text[to..];
        int room = Limit > 0 ? Limit - Length(rest) : int.MaxValue;
        var fitting = with.EnumerateRunes().Where(letter => !Rune.IsControl(letter) || (HasLines && letter.Value == '\n')).Take(Math.Max(0, room));
        string added = string.Concat(fitting);
        caret = anchor = from + added.Length;
        Text = rest.Insert(from, added);
    }

    static int Length(string value) => value.EnumerateRunes().Count();
    int Before(int place) => place <= 0 ? 0 : place - (place > 1 && char.IsLowSurrogate(text[place - 1]) ? 2 : 1);
    int After(int place) => place >= text.Length ? text.Length : place + (char.IsHighSurrogate(text[place]) ? 2 : 1);
}
