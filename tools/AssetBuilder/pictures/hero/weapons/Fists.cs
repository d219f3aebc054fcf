using static Materials;

/// <summary>What is worn on the fists takes the place of both lower arms: the elbow lies at (0, 0), the hand 4.5 below.</summary>
public static class Fists
{
    public static void Draw(Sketch s, int rarity)
    {
        Ramp metal = Arms.Metal[rarity], trim = Arms.Trim[rarity];
        s.Flat(0.2f).Limb(rarity == 0 ? Linen : trim, 0, 0, 2.4f, 0, 3, 2.4f).Layer();
        switch (rarity)
        {
            case 0: // wound cloth
                s.Ball(Linen, 0, 4.8f, 3.6f, 3.6f).Stroke(-1, -3, 3, 3, 5).Stroke(-1, -3, 5.5f, 3, 7).Stroke(-2, -2, 2, 2, 2);
                break;
            case 1: // an iron glove with knuckles
                s.Ball(metal, 0, 5, 4.4f, 4.2f).Layer(true).Ball(metal, -2.2f, 8, 1.5f, 1.5f).Ball(metal, 1.2f, 8.4f, 1.5f, 1.5f)
                    .Ball(metal, 4, 6.8f, 1.4f, 1.4f);
                s.Layer().Shape(trim, -4, -1, 4, -1, 3.4f, 2, -3.4f, 2);
                break;
            case 2: // three claws
                s.Blade(metal, -2, 6, -4.5f, 15, 1.4f).Blade(metal, 0.5f, 6, 0.5f, 16.5f, 1.4f).Blade(metal, 3, 6, 5.5f, 14.5f, 1.4f);
                s.Layer().Ball(trim, 0, 4.8f, 4.4f, 3.8f).Layer(true).Shape(metal, -3.8f, -1.5f, 3.8f, -1.5f, 4.2f, 3, 0, 5, -4.2f, 3);
                break;
            default: // a golden glove with a stone on its back, fangs at the knuckles and wings at the cuff
                for (int side = -1; side <= 1; side += 2)
                    s.Strand(Linen, 2, 0.4f, side * 3, 2, side * 7, -1, side * 9, -7).Strand(Linen, 1.7f, 0.4f, side * 3, 3, side * 8, 2, side * 11, -2);
                s.Layer().Blade(Linen, -3.4f, 8, -5, 15, 1.6f, 4).Blade(Linen, 0, 8, 0, 16.5f, 1.6f, 4).Blade(Linen, 3.4f, 8, 5, 15, 1.6f, 4);
                s.Layer().Ball(metal, 0, 5.5f, 5.8f, 5.2f).Layer().Shape(trim, -4.6f, -2.5f, 4.6f, -2.5f, 3.8f, 1.4f, -3.8f, 1.4f).Layer()
                    .Ball(Blue, 0, 5, 2.5f, 2.5f);
                break;
        }
    }
}
