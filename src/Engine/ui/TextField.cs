using System.Text;

namespace Engine;

/// <summary>
/// Text that the player writes: with a caret, a selection, the input method's unfinished text, a limit, hidden letters or several lines. It
/// is edited from Submit or a click on until Enter, Cancel or the loss of the selection.
/// </summary>
public sealed class TextField : Control
{
    string text = "";
    int caret, anchor;
    long began;

    public required Label Label { get; init; }

    /// <summary>The caret, and what is marked.</summary>
    public required Image Caret { get; init; }
    public Image? Marked { get; init; }

    /// <summary>Letters at most; 0 sets no limit.</summary>
    public int Limit { get; set; }
    public bool IsPassword { get; set; }
    public bool HasLines { get; set; }

    public bool IsEditing { get; private set; }

    public event Action<string>? Changed, Ended;

    public string Text
    {
        get => text;
        set
        {
            value = Cut(value);
            if (value == text) return;
            text = value;
            (caret, anchor) = (Math.Min(caret, text.Length), Math.Min(anchor, text.Length));
            ShowText();
            Changed?.Invoke(text);
        }
    }

    public override void Submit()
    {
        if (IsEditing) return;
        IsEditing = true;
        began = World.Steps;
        (anchor, caret) = (0, text.Length);
        ShowText();
    }

    public override bool Cancel()
    {
        if (!IsEditing) return false;
        Finish();
        return true;
    }

    protected override void Press(in PointerEvent pointer)
    {
        if (!IsEditing) Submit();
        caret = anchor = LetterAt(pointer.Position);
    }

    protected override void Drag(in PointerEvent pointer) => caret = LetterAt(pointer.Position);

    protected override void ChangeSelected()
    {
        if (!IsSelected) Finish();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsEditing && World.Steps > began) Edit(World.Devices);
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
        if (devices.Text.Composed != "") { ShowText(); return; } // the keys belong to the input method
        bool shift = devices.IsHeld(KeyCode.LeftShift) || devices.IsHeld(KeyCode.RightShift);
        bool control = devices.IsHeld(KeyCode.LeftControl) || devices.IsHeld(KeyCode.RightControl);
        if (control && devices.IsTyped(KeyCode.A)) (anchor, caret) = (0, text.Length);
        if (devices.IsTyped(KeyCode.Left)) MoveTo(Before(caret), shift);
        if (devices.IsTyped(KeyCode.Right)) MoveTo(After(caret), shift);
        if (devices.IsTyped(KeyCode.Home)) MoveTo(0, shift);
        if (devices.IsTyped(KeyCode.End)) MoveTo(text.Length, shift);
        if (devices.IsTyped(KeyCode.Backspace)) Replace(caret == anchor ? Before(caret) : anchor, caret, "");
        if (devices.IsTyped(KeyCode.Delete)) Replace(caret == anchor ? After(caret) : anchor, caret, "");
        if (devices.Text.Typed != "") Replace(anchor, caret, devices.Text.Typed);
        if (!devices.IsTyped(KeyCode.Enter)) return;
        if (HasLines) Replace(anchor, caret, "\n");
        else Finish();
    }

    void MoveTo(int place, bool marks)
    {
        caret = place;
        if (!marks) anchor = place;
    }

    void Replace(int from, int to, string with)
    {
        if (from > to) (from, to) = (to, from);
        var clean = new StringBuilder();
        foreach (var letter in with.EnumerateRunes())
            if (!Rune.IsControl(letter) || (HasLines && letter.Value == '\n')) clean.Append(letter);
        string rest = text[..from] + text[to..];
        int room = Limit > 0 ? Limit - Length(rest) : int.MaxValue;
        string added = string.Concat(clean.ToString().EnumerateRunes().Take(Math.Max(0, room)));
        caret = anchor = from + added.Length;
        Text = rest.Insert(from, added);
        ShowText();
    }

    string Cut(string value) => Limit > 0 && Length(value) > Limit ? string.Concat(value.EnumerateRunes().Take(Limit)) : value;

    static int Length(string value) => value.EnumerateRunes().Count();
    int Before(int place) => place <= 0 ? 0 : place - (place > 1 && char.IsLowSurrogate(text[place - 1]) ? 2 : 1);
    int After(int place) => place >= text.Length ? text.Length : place + (char.IsHighSurrogate(text[place]) ? 2 : 1);

    /// <summary>What a player writes is shown as it is: a tag in it colours nothing.</summary>
    void ShowText()
    {
        string composed = IsEditing ? World.Devices.Text.Composed : "";
        Label.IsPlain = true;
        Label.Text = IsPassword ? new string('•', Length(text) + Length(composed)) : text.Insert(caret, composed);
    }

    void ShowCaret()
    {
        Caret.Object.Active = IsEditing && (World.Steps - began) % 60 < 40;
        if (Marked != null) Marked.Object.Active = IsEditing && caret != anchor;
        if (!IsEditing) return;
        var at = PlaceOf(caret);
        Caret.Object.Position = OnLabel(at);
        if (Marked != null)
        {
            var (from, to) = (PlaceOf(Math.Min(caret, anchor)), PlaceOf(Math.Max(caret, anchor)));
            Marked.Object.Position = OnLabel(from);
            Marked.Rect.SizeDelta = new Vector2(MathF.Max(0, to.X - from.X), Label.Size * 1.2f);
        }
        Span<Vector2> corners = stackalloc Vector2[4];
        Caret.Rect.GetCorners(corners);
        World.Devices.Text.Field = (corners[1].X, World.Screen.Height - corners[1].Y, corners[2].X - corners[1].X, corners[1].Y - corners[0].Y);
    }

    Vector3 OnLabel(Vector2 place) => Vector3.Transform(new Vector3(place, 0), Label.Object.ToWorld);

    int Shown(int place) => IsPassword ? Length(text[..place]) : place;

    Vector2 PlaceOf(int place)
    {
        int index = Shown(place);
        var letters = Label.Layout.Letters;
        for (int i = 0; i < letters.Count; i++)
            if (letters[i].Index >= index) return Label.PlaceOf(letters[i].X, letters[i].Line);
        if (letters.Count == 0) return Label.PlaceOf(0, 0);
        var last = letters[^1];
        return last.Code == '\n' ? Label.PlaceOf(0, last.Line + 1) : Label.PlaceOf(last.X + last.Width, last.Line);
    }

    int LetterAt(Vector2 pixel)
    {
        var at = Label.Rect.ToLocal(pixel);
        int best = 0;
        float least = float.MaxValue;
        for (int place = 0; ; place = After(place))
        {
            var off = PlaceOf(place) + new Vector2(0, Label.Size / 2) - at;
            float far = MathF.Abs(off.X) + MathF.Abs(off.Y) * 20;
            if (far < least) (best, least) = (place, far);
            if (place >= text.Length) return best;
        }
    }
}
