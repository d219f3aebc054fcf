using static Materials;
using static Tailor;

/// <summary>Those who keep the shops.</summary>
public static class Shopkeepers
{
    public static readonly Outfit[] Outfits =
    [
        // Ittetu: a smith's apron down to the shins, a twisted cloth round his head.
        new(indigo, Faces.Skins[1], Ramp.Of("#4c4c5c"), soot, s =>
        {
            Shirt(s, indigo, 1.4f).Inside().Facet(Linen, 3, 12, 2, 17.5f, 2, 15, 9);
            Apron(s, hide, 1.6f).Stamp(hide, 11, 15, "00000\n0...0").Stamp(soot, 9, 18, "1").Stamp(soot, 15, 18, "1\n1");
        })
        {
            Strong = 0.8f, IsRolledUp = true,
            Hat = s => s.Strand(Linen, 2.2f, 0.7f, 6, 15, 1, 12, -4, 13).Strand(Linen, 2.2f, 0.7f, 6, 15, 0, 17, -3, 21).Layer()
                .Blob(Linen, 5, 12.5f, 18, 9, 32, 8.5f, 32.5f, 12.5f, 18, 13.5f, 5.5f, 17)
                .Stroke(-2, 10, 12, 12, 15).Stroke(-2, 15, 10.5f, 17, 14).Stroke(-2, 20, 9.5f, 22, 13).Stroke(-2, 25, 9, 27, 12.5f),
        },

        // Maren: slim and upright, lace at her neck, one chain and no ring.
        new(plum, Faces.Skins[3], Linen, Ramp.Of("#6c4460"), s =>
        {
            Gown(s, plum, 7.5f, -0.6f).Inside().Facet(Ramp.Of("#c078a4"), 3, 12.5f, 12, 15, 12, 17, 24, 11, 24);
            Belt(s, Gold, 12.4f).Layer().Tuft(Linen, 12.5f, 6.6f, 7.6f, 3.2f, 9, 0.25f);
            s.Layer(true).Strand(Gold, 0.9f, 0.9f, 9, 8, 13.5f, 12, 17.5f, 8).Stamp(Effects.Frost, 13, 11, "3\n2");
        })
        { Hat = s => s.Limb(Gold, 9, 8, 1.2f, 16, 5, 1.2f).Ball(Ramp.Of("#58c8e8"), 17, 4.6f, 2.2f, 2.2f), Cuff = s => s.Layer()
            .Tuft(Linen, 7, 6, 3.8f, 1.7f, 6, 0.2f) },

        // Corvin: black and white, a bow tie, and a striped cloth over the arm.
        new(Linen, Faces.Skins[0], ink, soot, s =>
        {
            Shirt(s, Linen).Inside().Facet(ink, 2, 5, 2, 11, 2, 13.5f, 12, 13.5f, 20, 4, 20).Facet(ink, 2, 17, 2, 22, 2, 22, 20, 15, 20, 15, 12);
            s.Facet(ink, 3, 6, 4, 8, 4, 9.5f, 18, 7, 18).Stamp(Gold, 14, 12, "3\n.\n3\n.\n3");
            s.Layer().Shape(ink, 8, 16.5f, 3, 23, 9, 21).Layer().Shape(Crimson, 10, 6.5f, 14, 8, 18, 6, 18, 11, 14, 9.5f, 10, 11.5f);
        })
        { Shoulder = s => s.Layer().Facet(Linen, 3, 3, 2, 11, 2, 11, 10, 3, 10).Inside().Facet(Crimson, 3, 4.5f, 2, 6.2f, 2, 6.2f, 10, 4.5f, 10)
            .Facet(Crimson, 3, 8, 2, 9.7f, 2, 9.7f, 10, 8, 10) },

        // Hanne: dungarees with a ruler in every pocket.
        new(brick, Faces.Skins[0], denim, hide, s =>
        {
            Shirt(s, brick, 0.6f).Stroke(1, 7, 8, 18, 8);
            s.Layer().Blob(denim, 9, 8, 16.5f, 8, 18, 13, 18.5f, 19, 12, 20.5f, 5.5f, 19, 6, 13).Inside()
                .Facet(denim, 3, 10.5f, 9.5f, 15.5f, 9.5f, 15.5f, 12.5f, 10.5f, 12.5f);
            Belt(s, hide, 14).Layer().Facet(Gold, 3, 6, 11, 7.6f, 11, 7.6f, 18, 6, 18).Layer().Facet(hide, 2, 4.5f, 15, 9.5f, 15, 9.5f, 19, 4.5f, 19);
            s.Layer(true).Facet(denim, 2, 8.5f, 3, 10.5f, 3, 11.5f, 9, 9.5f, 9).Facet(denim, 2, 15.5f, 3, 17.5f, 3, 16.5f, 9, 14.5f, 9);
        })
        { Strong = 0.2f, IsRolledUp = true, Hat = s => Kerchief(s, brick, "#ffe8c8") },

        // Noll: a boy in his master's apron. The shop is on his back.
        new(mustard, Faces.Skins[0], Ramp.Of("#6c6478"), Leather, s =>
        {
            Shirt(s, mustard, -0.4f);
            Apron(s, hide, 0.6f);
            s.Inside().Layer(true).Facet(Leather, 2, 6.5f, 4, 9, 4, 9.5f, 16, 7.5f, 16).Facet(Leather, 2, 16, 4, 18, 4, 17.5f, 14, 16, 14);
        })
        {
            Hat = s => s.Blob(moss, 3, 9, 9, 1, 20, -1, 31, 3, 33, 9, 19, 12, 5, 16).Stroke(-1, 7, 11, 18, 6, 30, 6).Layer()
                .Blob(moss, 18, 11.5f, 27, 8.8f, 36, 9, 38, 12, 28, 13, 20, 14).Layer().Ball(moss, 18, 0, 1.8f, 1.4f),
        },

        // Kobb: everything the colour of the mine, and a candle for a hat.
        new(clay, hide, Ramp.Of("#5c5058"), soot, s =>
        {
            Shirt(s, clay, 1).Inside().Facet(hide, 2, 4, 3, 10.5f, 3, 11.5f, 20, 4, 20).Facet(hide, 2, 16.5f, 3, 21, 3, 21, 20, 15.5f, 20);
            Belt(s, straw, 14).Layer().Strand(straw, 1, 0.7f, 13, 15, 14, 18, 13, 21);
            s.Stamp(soot, 12, 10, "1.\n.1").Stamp(Effects.Frost, 7, 17, "43\n32");
            Scarf(s, Crimson);
        })
        {
            Strong = 0.5f, HasHighBoots = true,
            Hat = s =>
            {
                s.Limb(Linen, 20, -3, 2.2f, 20, 3, 2.2f).Stamp(Effects.Flame, 18, -12, "..2..\n..3..\n.34.\n.344.\n.344.\n..4..").Layer();
                s.Blob(Gold, 5, 14, 5, 5, 11, 0, 20, -1, 29, 2, 33, 10, 18, 12.5f).Stroke(1, 10, 4, 18, 1).Stroke(-1, 26, 3, 29, 10);
                s.Layer().Blob(Gold, 1, 17, 9, 12.5f, 19, 10.5f, 31, 8.5f, 37, 10.5f, 30, 13.5f, 18, 14.5f, 7, 18);
                s.Layer().Shape(Steel, 16, 2, 24, 1, 23, 6, 17, 7);
            },
        },

        // Marga: as round as her pot, white where it isn't soup.
        new(ochre, Faces.Skins[0], Linen, hide, s =>
        {
            Gown(s, ochre, 10.5f, 2.6f);
            Apron(s, Linen, 2.6f).Stamp(clay, 12, 15, "33.\n.3.").Stamp(clay, 16, 18, "3");
            s.Layer().Blob(Crimson, 4.5f, 4, 12, 6.5f, 19.5f, 4, 21.5f, 9, 13, 12.5f, 3, 10).Stroke(-1, 8, 7, 12, 11).Stamp(Linen, 6, 7, "3..3...3");
        })
        {
            Strong = 0.7f, IsRolledUp = true,
            Hat = s => s.Tuft(Linen, 17, 3, 15.5f, 9.5f, 8, 0.16f).Stroke(-1, 8, 2, 14, 9).Stroke(-1, 18, -2, 18, 8).Stroke(-1, 26, 1, 22, 8).Layer()
                .Blob(Linen, 4, 13, 18, 9, 32, 8, 32.5f, 11.5f, 18, 13, 5, 17),
        },
    ];
}
