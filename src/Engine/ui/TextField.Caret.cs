namespace Engine;

/// <summary>Where letters stand, and what is seen of the editing.</summary>
public sealed partial class TextField
{
    string Composed => IsEditing ? World.Devices.Text.Composed : "";
    string Written => text.Insert(caret, Composed);

    /// <summary>What a player writes is shown as it is: a tag in it colours nothing.</summary>
    void ShowText()
    {
        Label.IsPlain = true;
        Label.Text = IsPassword ? new string('•', Length(Written)) : Written;
    }

    void ShowCaret()
    {
        if (!IsEditing)
        {
            Caret.Object.Active = false;
            if (Marked != null) Marked.Object.Active = false;
            Label.Rect.AnchoredPosition = default;
            return;
        }
        // Unfinished text is marked, too, and the caret stands behind it.
        int writes = caret + Composed.Length, from = Composed != "" ? caret : Math.Min(caret, anchor), to = Composed != "" ? writes : Math.Max(caret, anchor);
        Caret.Object.Active = (World.Steps - began) % 60 < 40;
        if (Marked != null) Marked.Object.Active = from != to;
        KeepInView(writes);
        Caret.Object.Position = OnLabel(PlaceOf(writes));
        if (Marked is { Object.Active: true })
        {
            Vector2 start = PlaceOf(from), end = PlaceOf(to);
            Marked.Object.Position = OnLabel(start);
            Marked.Rect.SizeDelta = new Vector2(start.Y == end.Y ? end.X - start.X : Label.Rect.Size.X / 2 - start.X, Label.Size * 1.2f);
        }
        // The whole line: an input method that moved along with the caret would mix up the letters of whoever writes quickly.
        Span<Vector2> field = stackalloc Vector2[4], mark = stackalloc Vector2[4];
        Object.Get<Rect>()!.GetCorners(field);
        Caret.Rect.GetCorners(mark);
        World.Devices.Text.Field = (field[1].X, World.Screen.Height - mark[1].Y, field[2].X - field[1].X, mark[1].Y - mark[0].Y);
    }

    /// <summary>Text that is too long for its field moves with the caret.</summary>
    void KeepInView(int place)
    {
        Vector2 room = Label.Rect.Size, at = PlaceOf(place) + room / 2, shift = Label.Rect.AnchoredPosition;
        float x = Label.Layout.Width > room.X ? Math.Clamp(shift.X, -at.X, room.X - at.X) : 0;
        float y = HasLines && Label.Layout.Height > room.Y ? Math.Clamp(shift.Y, -at.Y, MathF.Max(-at.Y, room.Y - at.Y - Label.Size)) : 0;
        Label.Rect.AnchoredPosition = new(x, y);
    }

    Vector3 OnLabel(Vector2 place) => Vector3.Transform(new Vector3(place, 0), Label.Object.ToWorld);

    Vector2 PlaceOf(int place)
    {
        int index = IsPassword ? Length(Written[..place]) : place;
        var letters = Label.Layout.Letters;
        int low = 0, high = letters.Count;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (letters[middle].Index >= index) high = middle;
            else low = middle + 1;
        }
        if (low < letters.Count) return Label.PlaceOf(letters[low].X, letters[low].Line);
        if (letters.Count == 0) return Label.PlaceOf(0, 0);
        var last = letters[^1];
        return last.Code == '\n' ? Label.PlaceOf(0, last.Line + 1) : Label.PlaceOf(last.X + last.Width, last.Line);
    }

    int LetterAt(Vector2 pixel) => Nearest(Label.Rect.ToLocal(pixel) - new Vector2(0, Label.Size / 2));

    /// <summary>The place so many lines above this one; on the first and the last line there is none but its own.</summary>
    int MoveByLines(int place, int lines) => Nearest(PlaceOf(place) + new Vector2(0, lines * Label.Size * TextLayout.LineHeight));

    /// <summary>The places run from line to line and to the right, so half of them are ruled out with each look.</summary>
    int Nearest(Vector2 wanted)
    {
        wanted.Y = Math.Clamp(wanted.Y, PlaceOf(text.Length).Y, PlaceOf(0).Y);
        int low = 0, high = text.Length;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (IsBefore(PlaceOf(middle))) low = middle + 1;
            else high = middle;
        }
        if (low < text.Length && char.IsLowSurrogate(text[low])) low++;
        int before = Before(low);
        Vector2 here = PlaceOf(low), there = PlaceOf(before);
        return IsOnLine(there) && (!IsOnLine(here) || wanted.X - there.X < here.X - wanted.X) ? before : low;

        bool IsOnLine(Vector2 place) => MathF.Abs(place.Y - wanted.Y) <= Label.Size * TextLayout.LineHeight / 2;
        bool IsBefore(Vector2 place) => IsOnLine(place) ? place.X < wanted.X : place.Y > wanted.Y;
    }
}
