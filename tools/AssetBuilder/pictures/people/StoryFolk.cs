using static Materials;
using static Tailor;

/// <summary>Those whom the story is about.</summary>
public static class StoryFolk
{
    public static readonly Outfit[] Outfits =
    [
        // Riz: white like a flame's heart, a cape like the sky round it, and tags with names at her belt.
        new(moonlight, Faces.Skins[0], Linen, Ramp.Of("#b08860"), s =>
        {
            Gown(s, moonlight, 8.5f).Inside().Facet(Gold, 3, -4, 19.5f, 28, 19.5f, 28, 28, -4, 28);
            Belt(s, Leather, 12.6f).Layer().Facet(Linen, 4, 13, 15, 16, 15, 16, 19, 13, 19).Layer().Facet(Linen, 3, 9, 15, 11.5f, 15, 11.5f, 18, 9, 18);
            s.Layer().Blob(night, 5, 4, 12, 6.5f, 19, 4, 20.5f, 9, 13, 12, 3.5f, 10.5f).Stroke(1, 6, 6, 5, 9).Layer().Ball(Gold, 14, 8.5f, 2, 2)
                .Stamp(Effects.Flame, 13, 7, "43\n32");
        })
        {
            Hat = s => s.Blob(Gold, 5.5f, 14, 18, 10.8f, 32, 10, 32, 12, 18, 13, 6, 16.5f).Layer().Ball(Gold, 21, 11, 3.6f, 3.8f)
                .Stamp(Effects.Flame, 20, 9, ".4.\n444\n343"),
            Cuff = s => s.Layer().Facet(Gold, 3, 3.6f, 5, 10.4f, 5, 10.4f, 6.6f, 3.6f, 6.6f),
        },

        // Goriath: broad, in the harness of the cart that he pulls.
        new(dusk, Faces.Skins[1], Ramp.Of("#5c5464"), Leather, s =>
        {
            Shirt(s, dusk, 2.6f).Inside().Facet(Leather, 3, 3, 2, 6.5f, 2, 20, 19, 16, 19).Facet(Leather, 2, 18, 2, 21, 2, 8, 19, 5, 19);
            s.Layer().Ball(Steel, 12.5f, 10.5f, 2.4f, 2.4f).Hole(12.5f, 10.5f, 0.8f, 0.8f);
            s.Layer().Blob(Leather, 2.6f, 14, 21, 14, 21, 17, 2.6f, 17);
            Scarf(s, mustard);
        })
        { Strong = 0.9f, IsRolledUp = true },

        // Lita: ready to run, with all her maps on her back and a pencil behind her ear.
        new(Linen, Faces.Skins[0], Ramp.Of("#5c7890"), Ramp.Of("#9c5c50"), s =>
        {
            s.Limb(Linen, 8, 12, 2.2f, -3, -4, 2.2f).Layer().Limb(Ramp.Of("#e0c898"), 9, 14, 2.2f, 1, -6, 2.2f).Layer().Limb(Linen, 6, 14, 2, -6, 2, 2).Layer();
            Shirt(s, olive).Inside().Facet(Linen, 3, 12, 2, 17, 2, 15, 12, 13.5f, 12).Facet(Leather, 2, 6, 4, 8, 4, 18, 15, 16, 15);
            s.Layer().Blob(Ramp.Of("#b07850"), 6, 15.5f, 18, 15.5f, 19, 20, 12, 21, 5, 20).Stroke(-1, 10, 16, 9, 20).Stroke(-1, 14, 16, 15, 20);
            Scarf(s, Ramp.Of("#f0c040"));
        })
        { Hat = s => s.Limb(Gold, 1, 9, 1.3f, 12, 2, 1.3f).Stamp(Crimson, 0, 8, "33\n22").Stamp(Linen, 13, 0, "3\n3") },

        // Iona: close-fitting and dark, a coil of rope from shoulder to hip.
        new(slate, Linen, Ramp.Of("#34485c"), Ramp.Of("#50586c"), s =>
        {
            s.Strand(wine, 2.2f, 0.5f, 7, 13, 2, 18, -2, 25).Layer().Strand(wine, 1.8f, 0.5f, 8, 13, 5, 19, 3, 27).Layer();
            Shirt(s, slate, -0.5f);
            Belt(s, wine, 13);
            for (int i = 0; i < 3; i++) s.Layer(i > 0).Strand(straw, 1.1f, 1.1f, 5.5f + i * 1.7f, 4.5f, 11 + i * 1.2f, 11, 17.6f, 14.5f + i * 1.3f);
        }) { HasHighBoots = true, Cuff = s => s.Stroke(-1, 4, 6, 10, 5).Stroke(-1, 4, 8, 10, 7) },

        // Labos: an army's worth of gold on a coat that has grown too large.
        new(wine, Linen, Linen, soot, s =>
        {
            Coat(s, wine, 0.6f).Inside().Facet(Linen, 3, 12, 3, 17, 3, 15, 18, 13, 18).Facet(Gold, 3, 10.4f, 4, 12.2f, 4, 13.5f, 23, 11.5f, 23);
            Belt(s, Blue, 13.4f).Facet(Blue, 3, 5, 3, 8, 3, 18, 14, 15, 14);
            s.Stamp(Gold, 7, 9, "3.3\n2.2").Stamp(Crimson, 8, 9, "4").Stamp(Jade, 7, 12, "3");
        })
        {
            HasHighBoots = true,
            Shoulder = s => s.Layer().Ball(Gold, 7, 3.8f, 4.8f, 2.8f).Stamp(Gold, 2, 6, "3.3.3.3.3\n2.2.2.2.2"),
            Hat = s =>
            {
                s.Strand(Linen, 3.6f, 0.7f, 15, 4, 8, -9, -3, -12, -9, -4).Stroke(-1, 12, 0, 5, -9, -4, -10).Layer();
                s.Blob(soot, 1, 18, -3, 8, 6, -1, 18, -6, 30, -4, 41, 2, 39, 11, 30, 13.5f, 18, 14.5f, 9, 17.5f).Stroke(1, 8, 3, 18, -3, 30, -1);
                s.Layer(true).Strand(Gold, 1.4f, 1.4f, 0, 17, -1.5f, 9, 7, 2, 18, -4.5f, 30, -2.5f, 39, 3);
                s.Layer().Ball(Crimson, 22, 6, 3.6f, 3.6f).Ball(Gold, 22, 6, 1.6f, 1.6f);
            },
        },

        // Relic: armour from another age under a lent coat; his collar has a tag sewn in.
        new(mustard, Steel, Steel, Ramp.Of("#6c84a8"), s =>
        {
            Coat(s, mustard, 1.4f).Inside().Facet(Steel, 2, 11.5f, 3, 17.5f, 3, 15.5f, 22, 13, 22).Facet(Steel, 3, 12.5f, 3, 14.5f, 3, 14.5f, 22, 13.5f, 22);
            s.Stamp(Leather, 8, 15, "2\n.\n.\n2");
            s.Layer().Tuft(fur, 12, 7, 9.5f, 4.2f, 9, 0.22f).Layer().Facet(Linen, 4, 4.5f, 6, 7.5f, 6, 7.5f, 8, 4.5f, 8);
        })
        { Strong = 0.4f, HasHighBoots = true, Cuff = s => s.Layer().Tuft(fur, 7, 6.4f, 4.4f, 2, 6, 0.2f) },
    ];
}
