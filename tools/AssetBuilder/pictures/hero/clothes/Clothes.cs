using static Materials;

/// <summary>What people wear who don't fight: shirt and braces, dress and apron, smith's apron, merchant's gown.</summary>
public sealed class Clothes() : Cut("bare")
{
    static readonly Ramp[]
        cloth = [Ramp.Of("#e0cca8"), Ramp.Of("#d8788c"), Ramp.Of("#8ca0a8"), Ramp.Of("#3c8c80")],
        over = [Ramp.Of("#6c84a4"), Linen, Leather, Gold],
        boot = [Leather, Ramp.Of("#9c5c50"), Ramp.Of("#5c4c4c"), Ramp.Of("#7c4c6c")];

    protected override bool CoversLeg(int rarity) => rarity != 0;

    protected override void Body(Sketch s, int rarity)
    {
        Ramp main = cloth[rarity], front = over[rarity];
        s.Flat(0.25f);
        switch (rarity)
        {
            case 0:
                s.Blob(main, 12, 4, 16, 5, 17, 10, 17.5f, 15, 6.5f, 15, 7, 10, 8, 5).Inside().Facet(front, 2, 8.5f, 3, 10.5f, 3, 11, 15, 9, 15)
                    .Facet(front, 2, 15, 3, 17, 3, 16.5f, 15, 14.5f, 15);
                s.Layer(true).Blob(front, 6.5f, 13, 17.5f, 13, 18, 18.5f, 12, 19.5f, 6, 18.5f);
                break;
            case 1:
                s.Blob(main, 12, 4, 16, 5, 17, 11, 21, 20.5f, 12, 22.5f, 3, 20.5f, 7, 11, 8, 5).Stroke(-1, 7, 14, 5, 21);
                s.Layer(true).Blob(front, 10.5f, 7, 16, 7, 16.5f, 12, 19, 19, 13.5f, 20.5f, 9, 19, 10.5f, 12).Inside()
                    .Facet(front, 1, 0, 12, 24, 12, 24, 13, 0, 13);
                break;
            case 2:
                s.Blob(main, 12, 4, 17, 5, 18, 10, 18.5f, 20, 5.5f, 20, 6, 10, 7, 5);
                s.Layer().Blob(front, 9.5f, 6, 16, 6, 17, 12, 19, 21, 13, 22.5f, 8, 21, 9, 12).Stroke(-1, 9, 13, 18, 13).Stamp(front, 12, 16, "0000\n0..0");
                break;
            default:
                s.Blob(main, 12, 4, 17, 5, 18.5f, 12, 21, 21, 12, 22.5f, 3, 21, 5.5f, 12, 7, 5).Inside().Facet(Linen, 3, 12, 3, 17, 3, 15, 14, 13.5f, 14)
                    .Facet(front, 3, -4, 19.5f, 28, 19.5f, 28, 28, -4, 28).Facet(Crimson, 3, 0, 12, 24, 12, 24, 15, 0, 15);
                s.Layer().Strand(front, 0.9f, 0.9f, 8, 6, 12, 11, 17, 6).Ball(front, 12.5f, 11, 1.7f, 1.7f);
                break;
        }
    }

    protected override void Helm(Sketch s, int rarity)
    {
        s.Flat(0.1f);
        switch (rarity)
        {
            case 0: // a straw hat
                var straw = Ramp.Of("#e4bc60");
                s.Blob(straw, 17, 0.5f, 27, 3, 32, 10, 18, 13, 4, 16, 4, 8, 8, 2.5f).Inside().Facet(Crimson, 3, 0, 12.5f, 18, 9, 40, 7, 40, 10, 18, 12, 0, 16)
                    .Layer().Blob(straw, -4, 17.5f, 7, 12, 19, 10.5f, 30, 9, 41, 10.5f, 32, 13.5f, 18, 15, 7, 19).Stroke(-1, 5, 16.5f, 18, 13.5f, 33, 12)
                    .Stroke(1, 6, 14, 18, 11.5f);
                break;
            case 1: // a kerchief
                s.Strand(over[1], 2.4f, 0.5f, 8, 18, 2, 20, -1, 25).Layer().Blob(over[1], 18, 1.5f, 28, 4, 32.5f, 12, 20, 12.5f, 12, 17, 7, 22, 3, 15, 6, 5)
                    .Stroke(-1, 18, 5, 11, 10, 8, 18)
                    .Stamp(cloth[1], 11, 8, "3....3....3\n...........\n..3....3...");
                break;
            case 2: // goggles pushed up
                s.Blob(Leather, 5.5f, 13, 18, 9.5f, 32, 9, 32, 12, 18, 13, 6, 17).Layer().Ball(Steel, 18, 10, 4, 4).Ball(Steel, 27.5f, 9.5f, 3.6f, 3.8f)
                    .Layer(true).Ball(Ramp.Of("#68c8d8"), 18, 10, 2.6f, 2.6f).Ball(Ramp.Of("#68c8d8"), 27.5f, 9.5f, 2.2f, 2.4f);
                break;
            default: // a turban with a stone
                s.Blob(cloth[3], 17, -1, 27, 2, 33, 10, 19, 13, 5, 17, 3, 9, 8, 2).Stroke(-1, 26, 2, 14, 5, 6, 14).Stroke(-1, 31, 6, 18, 9, 8, 15)
                    .Stroke(1, 18, 1, 9, 5, 6, 10);
                s.Layer().Ball(Gold, 22, 8.5f, 3, 3).Stamp(Crimson, 21, 7, "43\n32");
                break;
        }
    }

    protected override void Leg(Sketch s, int rarity) => s.Flat(0.2f)
        .Limb(rarity == 0 ? over[0] : rarity == 1 ? Linen : Ramp.Of("#6c6070"), 7, 5, 3, 7, 10, 2.9f)
        .Layer().Limb(boot[rarity], 7, 12, 3, 7, 14, 3).Limb(boot[rarity], 7, 14.5f, 2.8f, 10, 15, 2.4f);

    protected override void UpperArm(Sketch s, int rarity)
    {
        s.Flat(0.2f).Limb(cloth[rarity], 7, 5, 3.2f, 7, 9, 3);
        if (rarity == 1) s.Layer(true).Ball(cloth[1], 7, 5, 4.2f, 3.8f);
    }

    protected override void LowerArm(Sketch s, int rarity) => s.Flat(0.2f)
        .Limb(rarity == 1 ? Linen : cloth[rarity], 7, 4, 2.4f, 7, 7, 2.4f).Layer().Ball(rarity is 1 or 3 ? Linen : Leather, 7, 8.5f, 2.8f, 2.8f);
}
