/// <summary>
/// One way to dress: five pieces for each of the four rarities, which differ in shape and not in colour alone. Nothing shows skin, so that
/// every piece fits every hero. The rare ones are there once more in the dyes of the regions. Others may follow that are never found, such as the
/// clothes of the people; they have no pictures for the bag.
/// </summary>
public abstract class Cut(string name, int first = 0, int count = 4, bool isDyed = false)
{
    const int FirstRare = 2;

    /// <summary>The hip lies at (12, 16), the neck at (12, 7), the shoulders at (6, 8) and (17, 8).</summary>
    protected abstract void Body(Sketch s, int rarity);

    /// <summary>On the head's coordinates; see <see cref="Faces.Canvas"/>.</summary>
    protected abstract void Helm(Sketch s, int rarity);

    /// <summary>The hip lies at (7, 5), the sole 12 below it.</summary>
    protected abstract void Leg(Sketch s, int rarity);

    /// <summary>The shoulder lies at (7, 5), the elbow 5 below it.</summary>
    protected abstract void UpperArm(Sketch s, int rarity);

    /// <summary>The elbow lies at (7, 4), the grip of the hand 4.5 below it.</summary>
    protected abstract void LowerArm(Sketch s, int rarity);

    /// <summary>The clothes hang over the upper end of the front leg.</summary>
    protected virtual bool CoversLeg(int rarity) => true;

    /// <summary>The helm hides head, eyes and hair.</summary>
    protected virtual bool CoversFace(int rarity) => false;

    public void AddTo(SheetMaker sheet)
    {
        for (int i = first; i < first + count; i++) Add(sheet, i, i, static plain => plain);
        if (!isDyed) return;
        for (int dye = 0; dye < Dyes.Count; dye++)
        {
            int own = dye;
            for (int i = FirstRare; i < count; i++) Add(sheet, count + dye * (count - FirstRare) + i - FirstRare, i, plain => Dyes.Of(own, plain));
        }
    }

    void Add(SheetMaker sheet, int variant, int rarity, Func<SKBitmap, SKBitmap> dye)
    {
        string piece = name + variant;
        Part("body", Body, 44, 44, 12, 16);
        Part("helm", Helm, 80, 120, 18, 29);
        Part("leg", Leg, 28, 32, 7, 5);
        Part("upper arm", UpperArm, 28, 28, 7, 5);
        Part("lower arm", LowerArm, 28, 28, 7, 4);
        if (first == 0)
        {
            BagIcon.Add(sheet, $"{piece} body icon", s => Whole(s, rarity), dye: dye);
            BagIcon.Add(sheet, $"{piece} helm icon", s => Helm(s, rarity), dye: dye);
            BagIcon.Add(sheet, $"{piece} leg icon", s => Pair(s, rarity), dye: dye);
        }
        string[] options = [.. CoversLeg(rarity) ? ["OVERWRAP"] : Array.Empty<string>(), .. CoversFace(rarity) ? ["FULLFACE"] : Array.Empty<string>()];
        sheet.Value(piece, options.Length > 0 ? string.Join(", ", options) : "NONE");

        void Part(string part, Action<Sketch, int> draw, int width, int height, float pivotX, float pivotY)
        {
            var drawn = Draw(draw, rarity, width, height, pivotX, pivotY);
            sheet.Add($"{piece} {part}", drawn with { Picture = dye(drawn.Picture) });
        }
    }

    // With its sleeves spread, as on a stand.
    void Whole(Sketch s, int rarity)
    {
        UpperArm(s.Move(12.5f, 3).Turn(-24, 7, 5), rarity);
        UpperArm(s.Layer().Turn(24, 7, 5).Move(-15, 0).Turn(24, 7, 5), rarity);
        Body(s.Layer().Turn(-24, 7, 5).Move(2.5f, -3), rarity);
    }

    void Pair(Sketch s, int rarity)
    {
        Leg(s.Move(5, -3), rarity);
        Leg(s.Layer().Move(-9, 4), rarity);
    }

    // The canvas leaves the same room on both sides of what the pieces' coordinates were made for.
    static Piece Draw(Action<Sketch, int> draw, int rarity, int width, int height, float pivotX, float pivotY)
    {
        float left = width / 2 - pivotX, top = height / 2 - pivotY;
        var s = new Sketch(width, height, originX: left, originY: top);
        draw(s, rarity);
        return new(s.Finish(), left + pivotX, top + pivotY);
    }
}
