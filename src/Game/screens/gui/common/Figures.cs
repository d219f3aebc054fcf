namespace app.gui;

/// <summary>A number in drawn digits, for whatever changes while one fights: life, charges, gems. It also knows - , / x + and %.</summary>
public sealed class Figures : Graphic
{
    const string Signs = "0123456789-,/x+%";
    const int Longest = 24;
    const float Overlap = 1; // the rims of neighbours lie on each other
    const float Bright = 0.7f, Deep = 0.75f;

    readonly char[] text = new char[Longest];
    int length;
    Plate? plate;
    Sprite[] litSprites = []; // without a rim: on a lit plate they are dark, as the words are

    public Figures() => CatchesPointer = false;

    /// <summary>In the order of the signs above.</summary>
    public required Sprite[] NumberSprite { get; init; }
    public string Text { set => Write(value); }
    public TextAlign Align { get; set; }

    /// <summary>How many window pixels a pixel of the digits takes, as a multiple of the usual two.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>Numbers that change in a fight come as letters, without a string.</summary>
    public void Write(ReadOnlySpan<char> letters)
    {
        length = Math.Min(letters.Length, Longest);
        letters[..length].CopyTo(text);
    }

    public void Write(long number)
    {
        number.TryFormat(text, out length);
    }

    /// <summary>So many of so many: "3/5".</summary>
    public void Write(long part, long whole)
    {
        part.TryFormat(text, out length);
        text[length++] = '/';
        whole.TryFormat(text.AsSpan(length), out int more);
        length += more;
    }

    /// <summary>In layout units.</summary>
    public float Width
    {
        get
        {
            float pixels = Overlap;
            foreach (char sign in text.AsSpan(0, length)) pixels += NumberSprite[Signs.IndexOf(sign)].Width - 2 - Overlap;
            return pixels * Zoom * Canvas.UnitsAPixel;
        }
    }

    protected override void OnStart()
    {
        if (Object.GetAbove<Plate>() is not { Sprites: not null } below) return; // a cell of a list has only a light around it
        (plate, litSprites) = (below, [.. InterfaceSprites.bareDigits.Select(Assets.Get)]);
    }

    public override void Draw(Painter painter)
    {
        float pixel = Zoom * Canvas.UnitsAPixel, high = (NumberSprite[0].Height - 2) * pixel;
        Vector2 size = Rect.Size, pivot = Rect.Pivot;
        float space = size.X - Width, x = Align switch { TextAlign.Center => MathF.Round(space / 2 / pixel) * pixel, TextAlign.Right => space, _ => 0 };
        float top = MathF.Round((size.Y - high) / 2 / pixel) * pixel;
        bool isLit = plate is { IsLit: true };
        // Red and gray tell that something is missing, and do so there, too.
        var look = !isLit ? painter.Look() : painter.Look(Color.Y > Bright ? Inks.dark : (Color * Color * Deep) with { W = 1 });
        foreach (char sign in text.AsSpan(0, length))
        {
            var digit = (isLit ? litSprites : NumberSprite)[Signs.IndexOf(sign)];
            Vector2 own = new Vector2(digit.Width - 2, digit.Height - 2) * pixel;
            // Low signs such as the comma keep their place on the line.
            float down = (digit.Top - NumberSprite[0].Top) * pixel;
            painter.Draw(digit, new(x - pivot.X * size.X, (1 - pivot.Y) * size.Y - top - down), own, look);
            x += own.X - Overlap * pixel;
        }
    }
}
