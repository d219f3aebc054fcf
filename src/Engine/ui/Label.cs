namespace Engine;

/// <summary>Text in a rectangle, drawn at the window's own resolution.</summary>
public sealed class Label : Graphic
{
    static readonly Vector4 Ink = new(1, 0.957f, 0.847f, 1);

    readonly TextLayout layout = new();
    (string, float, float, bool, string) shown;

    public Label() => (Color, CatchesPointer) = (Ink, false);

    public string Text { get; set; } = "";

    /// <summary>The height of its letters in layout units.</summary>
    public float Size { get; set; } = 11;
    public TextAlign Align { get; set; }

    /// <summary>Where the lines stand in the rectangle: 0 at its foot, 1 at its top.</summary>
    public float Rise { get; set; } = 0.5f;
    public bool Wraps { get; set; } = true;

    /// <summary>A dark edge, for text that lies on the game's picture.</summary>
    public bool HasRim { get; set; } = true;

    /// <summary>Tags are text like any other: for what players write.</summary>
    public bool IsPlain { get; set; }

    /// <summary>How many letters are shown yet; all by default.</summary>
    public int Reached { get; set; } = int.MaxValue;

    /// <summary>The measured text, to set things beside it.</summary>
    public TextLayout Layout
    {
        get
        {
            float room = Wraps && Rect.Size.X > 0 ? Rect.Size.X : float.PositiveInfinity;
            var wanted = (Text, Size, room, IsPlain, Fonts.Language);
            if (wanted == shown) return layout;
            shown = wanted;
            layout.Set(Text, Size, room, IsPlain);
            return layout;
        }
    }

    /// <summary>Where a letter begins, from the pivot; its line's foot.</summary>
    internal Vector2 PlaceOf(float x, int line)
    {
        var text = Layout;
        Vector2 size = Rect.Size, pivot = Rect.Pivot;
        float space = size.X - (line < text.Lines.Count ? text.Lines[line] : 0);
        float left = Align switch { TextAlign.Center => space / 2, TextAlign.Right => space, _ => 0 };
        float top = size.Y - (size.Y - text.Height) * (1 - Rise);
        return new Vector2(left + x - pivot.X * size.X, top - (line + 0.95f) * Size * TextLayout.LineHeight + Size * 0.2f - pivot.Y * size.Y);
    }

    public override void Draw(Painter painter)
    {
        var (place, text) = (painter.Place, Layout);
        var plain = painter.Look();
        float pixels = Size * painter.Scale;
        bool straight = isOne(place.Right.X) && isOne(place.Down.Length()) && MathF.Abs(place.Right.Y) < 0.001f;
        bool isOne(float length) => MathF.Abs(length / painter.Scale - 1) < 0.001f;
        var (line, start) = (-1, Vector2.Zero);
        for (int i = 0; i < text.Letters.Count && i < Reached; i++)
        {
            var letter = text.Letters[i];
            if (letter.Code is ' ' or '\n' || Glyphs.Get(letter.Face, letter.Code, pixels, HasRim) is not { } glyph) continue;
            if (letter.Line != line) (line, start) = (letter.Line, PlaceOf(0, letter.Line));
            var origin = place.Move(start.X + letter.X, -start.Y).Origin;
            var look = letter.Color is { } own ? painter.Look(own) : plain;
            // Letters that stand upright lie on whole pixels, so they stay sharp.
            var on = straight
                ? Place.OnWindow(MathF.Round(origin.X), MathF.Round(origin.Y))
                : new Place(origin, place.Right / painter.Scale, place.Down / painter.Scale);
            painter.Batch.Draw(glyph, on, look);
        }
    }
}
