using static Materials;

/// <summary>
/// What the hero wears under armour: a short tunic. The front leg lies over it, so that its upper end is a flap of the tunic with a hem of
/// its own.
/// </summary>
public static class Undressed
{
    public static void AddTo(SheetMaker sheet) => sheet
        .Add("undressed body", Piece(24, 24, 12, 16, s => s.Flat(0.25f)
            .Blob(Blue, 12, 4, 16, 5, 17, 10, 20, 18.5f, 12, 20.5f, 5.5f, 18.5f, 7, 10, 8, 5)
            .Inside().Facet(Linen, 3, 0, 17.5f, 24, 17.5f, 24, 24, 0, 24).Stroke(-1, 15, 16, 15.5f, 21)
            .Facet(Leather, 2, 0, 13, 24, 13, 24, 15, 0, 15).Facet(Gold, 3, 12, 12, 15, 12, 15, 16, 12, 16).Stamp(Gold, 13, 13, "1\n1")
            .Facet(Linen, 3, 9.5f, 0, 17, 0, 14, 9)))
        .Add("undressed leg", Piece(16, 20, 7, 5, s => s.Flat(0.2f)
            .Limb(Linen, 7, 7, 2.6f, 7, 10, 2.8f)
            .Layer().Limb(Leather, 7, 11, 3.2f, 7, 14, 3).Limb(Leather, 7, 14.5f, 2.8f, 10, 15, 2.4f).Facet(Leather, 3, 3, 9.4f, 11, 9.4f, 11, 11, 3, 11)
            .Layer().Blob(Blue, 7, 2.2f, 10, 3.2f, 10.8f, 8.6f, 7, 9.2f, 3.2f, 8.6f, 4, 3.2f).Inside().Facet(Linen, 3, 0, 7, 14, 7, 14, 12, 0, 12)))
        .Add("undressed upper arm", Piece(14, 16, 7, 5, s => s.Flat(0.2f)
            .Limb(Blue, 7, 5, 3.2f, 7, 9, 3).Inside().Facet(Linen, 3, 0, 10, 14, 10, 14, 14, 0, 14)))
        .Add("undressed lower arm", Piece(14, 16, 7, 4, s => s.Flat(0.2f)
            .Limb(Linen, 7, 4, 2.3f, 7, 7, 2.3f).Layer().Ball(Leather, 7, 8.5f, 3, 3).Facet(Leather, 3, 4, 6, 10, 6, 10, 7, 4, 7)));

    static Piece Piece(int width, int height, float pivotX, float pivotY, Func<Sketch, Sketch> draw) =>
        new(draw(new Sketch(width, height)).Finish(), pivotX, pivotY);
}
