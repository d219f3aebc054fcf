using static Materials;
using static Tailor;

/// <summary>The nine who were found in the dark. Each still wears the trade that there is no use for.</summary>
public static class Strays
{
    public static readonly Outfit[] Outfits =
    [
        // Tilda: oilskins, in case the river comes back.
        new(oilskin, Faces.Skins[1], Ramp.Of("#5c6c78"), Ramp.Of("#486070"), s =>
        {
            Gown(s, oilskin, 7.5f, 0.4f).Stroke(-2, 13.5f, 7, 13.5f, 22).Stamp(soot, 15, 10, "1\n.\n.\n1\n.\n.\n1");
            s.Layer().Blob(oilskin, 5, 4, 12, 7, 19, 4, 19.5f, 8, 13, 10.5f, 5, 8.5f);
        })
        {
            HasHighBoots = true,
            Hat = s => Brim(Crown(s.Strand(oilskin, 5, 2, 8, 14, 1, 18, -3, 23).Layer(), oilskin), oilskin).Stroke(-1, 10, 4, 12, 12),
        },

        // Mirko: white from head to foot, behind a veil.
        new(cream, cream, cream, Ramp.Of("#c8b490"), s =>
        {
            Shirt(s, cream, 1.2f).Stroke(-1, 13.5f, 6, 13.5f, 18);
            Belt(s, straw, 13.4f).Layer().Ball(Gold, 8, 16.5f, 2.4f, 2.8f).Stamp(soot, 6, 16, "11111");
        })
        {
            HasHighBoots = true,
            Hat = s =>
            {
                s.Shape(cream, 4, 14, 33, 10, 34, 26, 30, 31, 8, 33, 3, 27).Hole(22, 21, 8.6f, 7.4f).Layer();
                for (int y = 15; y < 29; y += 2)
                    for (int x = 14 + y / 2 % 2 * 2; x < 31; x += 4) s.Stamp(cream, x, y, "2");
                Brim(Crown(s.Layer(), straw), straw, 3);
            },
        },

        // Bruno: as wide as the bridge he kept, buttoned up to the chin.
        new(toll, Linen, Ramp.Of("#3c4c64"), soot, s =>
        {
            Coat(s, toll, 3.2f).Inside().Facet(Gold, 3, -4, 19, 28, 19, 28, 20.6f, -4, 20.6f);
            Belt(s, Leather, 14).Stamp(Gold, 13, 7, "3.3\n...\n3.3\n...\n3.3");
            s.Layer().Blob(Leather, 3, 15, 8, 15, 8, 20, 3, 20).Stamp(Gold, 5, 16, "3");
        })
        { Strong = 0.9f, Hat = s => PeakedCap(s, toll, Gold) },

        // Hedda: high-necked and grey, a shawl against draughts and noise.
        new(heather, Faces.Skins[3], Linen, Ramp.Of("#5c4c68"), s =>
        {
            Gown(s, heather, 7, -0.4f).Inside().Facet(Linen, 3, 12, 3, 16, 3, 14.5f, 12).Stamp(soot, 13, 7, "1\n.\n1\n.\n1");
            s.Layer().Shape(Ramp.Of("#5c9c98"), 4, 5, 11, 6, 13.5f, 13, 10, 17, 3.5f, 12).Stroke(-1, 7, 7, 9, 15).Layer()
                .Shape(Ramp.Of("#5c9c98"), 16, 5, 20, 6, 20.5f, 12, 16, 15, 14, 12);
        }),

        // Perrin: flour, and a hat that rises.
        new(Linen, Faces.Skins[2], Ramp.Of("#8c9cb8"), hide, s =>
        {
            Shirt(s, Linen, 0.6f).Stamp(soot, 11, 9, "1..1\n....\n1..1\n....\n1..1");
            s.Layer(true).Blob(Ramp.Of("#8c9cb8"), 6, 14, 18, 14, 19, 20.5f, 12, 21.5f, 5, 20.5f).Stroke(1, 9, 16, 9, 20);
            Scarf(s, Crimson);
        })
        {
            IsRolledUp = true,
            Hat = s => s.Tuft(Linen, 18, -8, 14, 9, 7, 0.2f).Stroke(-1, 12, -10, 14, -3).Stroke(-1, 20, -12, 19, -3).Stroke(-1, 27, -8, 25, -2).Layer()
                .Shape(Linen, 5, 15, 7, -2, 30, -5, 32, 10, 18, 12).Stroke(-1, 12, -1, 12, 12).Stroke(-1, 20, -2, 20, 10).Stroke(-1, 27, -3, 27, 9),
        },

        // Sanna: somebody's coat, cut off with a knife, and ribbons like a kite's tail.
        new(poppy, Faces.Skins[2], Ramp.Of("#5c7c9c"), hide, s =>
        {
            Gown(s, poppy, 7, 0.4f).Inside().Facet(Ramp.Of("#f8d070"), 3, 7, 14, 11, 13, 11.5f, 17, 7.5f, 18)
                .Facet(sky, 3, 14, 16, 18, 16, 18, 20, 14, 20);
            Scarf(s, sky);
        })
        {
            Hat = s => s.Strand(sky, 2.6f, 0.8f, 8, 5, 2, 0, -2, 3).Strand(sky, 2.6f, 0.8f, 8, 5, 12, -3, 16, -2).Layer()
                .Ball(Ramp.Of("#f8d070"), 8, 5, 2.6f, 2.4f),
        },

        // Ylva: a hood of green wool, arrows over the shoulder.
        new(pine, Leather, hide, Leather, s =>
        {
            for (int i = 0; i < 3; i++) s.Limb(Wood, 7, 8, 0.8f, -2 + i * 2.6f, -6 + i, 0.8f).Stamp(Crimson, -4 + i * 3, -8 + i, "33\n22");
            s.Layer().Limb(hide, 3, 2, 3, 8, 14, 3).Layer();
            Coat(s, pine, 0.8f).Inside().Facet(hide, 2, 11.5f, 3, 17.5f, 3, 15.5f, 22, 13, 22);
            Belt(s, Leather, 13).Layer().Tuft(fur, 12, 7, 9, 4, 9, 0.24f);
        }) { HasHighBoots = true },

        // Ruben: all that is left of a band.
        new(Linen, Linen, Blue, soot, s =>
        {
            Shirt(s, bell, 0.4f).Inside().Facet(Linen, 3, 9, 3, 17, 3, 15.5f, 18, 10.5f, 18);
            for (int i = 0; i < 4; i++) s.Facet(Gold, 3, 9.5f, 6 + i * 2.6f, 16.5f, 6 + i * 2.6f, 16.5f, 7.2f + i * 2.6f, 9.5f, 7.2f + i * 2.6f);
            Belt(s, Linen, 15.6f).Layer().Strand(Gold, 1, 1, 6, 6, 10, 12, 16, 7);
        })
        {
            HasHighBoots = true,
            Shoulder = s => s.Layer().Ball(Gold, 7, 3.8f, 4.2f, 2.4f),
            Hat = s => s.Limb(Linen, 22, -20, 2.6f, 21, -12, 2).Layer().Shape(bell, 7, 15, 5, -7, 31, -11, 32, 9.5f, 18, 12)
                .Inside().Facet(Gold, 3, 0, 12.6f, 40, 5.5f, 40, 8, 0, 15).Facet(Gold, 3, 0, -6.4f, 40, -12, 40, -9, 0, -3.4f).Layer()
                .Ball(Gold, 21, 1, 4, 4.4f)
                .Stamp(bell, 19, -1, ".3.\n333\n.3.").Layer().Blob(soot, 15, 12, 24, 9.6f, 33, 8.6f, 37, 11.5f, 30, 13.5f, 20, 14.5f),
        },

        // Ansel: a blue coat with a white strap, and the one letter that is left.
        new(post, Faces.Skins[3], Ramp.Of("#5c5c74"), hide, s =>
        {
            Coat(s, post, 0.4f).Inside().Facet(Linen, 3, 5, 3, 7.6f, 3, 19, 17, 16.4f, 17).Stamp(Gold, 14, 9, "3\n.\n.\n3");
            s.Layer().Blob(hide, 3, 13.5f, 11, 13.5f, 11.5f, 20, 2.6f, 20).Inside().Facet(hide, 3, 2, 13, 12, 13, 11, 16.5f, 3, 16.5f).Stamp(Gold, 6, 16, "33");
        }) { Hat = s => PeakedCap(s, post, Gold) },
    ];
}
