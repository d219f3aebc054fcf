using static Materials;

/// <summary>
/// How a knight stands: clockwise degrees for legs, body, both arms and the weapon (0 points up); squashed or stretched; a shift (right) and the
/// height over the ground. The cape flies back by Wind.
/// </summary>
public readonly record struct KnightPose(float Step = 0, float Lean = 0, float Arm = 0, float Weapon = -28, float FarArm = 0, float Squash = 0, float X = 0,
    float Air = 0, float Wind = 0, bool Bare = false);

public enum KnightArm { Sword, Hammer, Gauntlet }

/// <summary>A big armed figure in plate. One without feet hangs over the ground on the rags of its cape.</summary>
public sealed record Knight(Ramp Plate, Ramp Cloth, Ramp Metal, string Eyes, KnightArm Held, bool Ghost = false)
{
    const int width = 148, height = 132;
    public const int FeetX = 70, FeetY = 116;

    public SKBitmap Draw(KnightPose p)
    {
        var s = new Sketch(width, height, originX: FeetX, originY: FeetY);
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Turn(0, 0, 0, 1 + p.Squash * 0.08f, 1 - p.Squash * 0.12f).Layer();
        Sketch Upper() => Whole().Turn(p.Lean, 0, -12);

        Cape(Upper(), p);
        if (Ghost) Rags(Whole(), p);
        else
        {
            Leg(Whole().Turn(-p.Step, 5, -14), 5, 3.6f);
            Leg(Whole().Turn(p.Step, -5, -14), -5, 4.2f);
        }
        // The far arm lies behind the breastplate.
        Upper().Turn(p.FarArm, 9, -28).Limb(Plate, 9, -28, 3.4f, 15, -21, 3.1f).Layer().Ball(Leather, 16, -19.5f, 3.4f, 3.4f);
        Upper().Blob(Plate, 0, -34, 9, -31, 10, -23, 7, -16, 9, -10, 0, -9, -9, -10, -7, -16, -10, -23, -9, -31)
            .Inside().Facet(Gold, 2, -14, -18, 14, -18, 14, -16, -14, -16).Facet(Gold, 3, 2, -19, 6, -19, 6, -14, 2, -14)
            .Stroke(-1, 3, -32, 4, -19).Stroke(1, 2, -32, 3, -19).Stroke(-2, 4, -14, 4, -8).Stroke(-1, -6, -25, 8, -25);
        Head(Upper().Turn(-p.Lean * 0.5f, 0, -32), p);
        if (!Ghost && Held == KnightArm.Sword) Shield(Upper().Turn(p.FarArm * 0.6f, 9, -28).Turn(-p.FarArm * 0.6f - p.Lean, 16, -19));

        Sketch Near() => Upper().Turn(p.Arm, -9, -27);
        if (Ghost && Held == KnightArm.Sword) Upper().Turn(p.Arm * 0.4f, -9, -27).Blade(Metal, -11, -30, -21, -39, 2.6f).Layer()
            .Blade(Metal, -13, -27, -24, -30, 2.2f);
        if (!p.Bare) DrawWeapon(Near().Turn(p.Weapon - p.Arm - p.Lean, -13.5f, -15));
        Near().Limb(Plate, -10, -24, 3.4f, -13, -17, 3.1f).Ball(Leather, -13.5f, -15, 3.4f, 3.4f);
        Upper().Turn(p.Arm * 0.4f, -9, -27).Ball(Plate, -9, -27.5f, 6, 5, -20).Inside().Facet(Gold, 3, -18, -24, -12, -23.5f, -1, -27, -1, -20, -18, -20);
        return s.Finish();
    }

    void Leg(Sketch s, float x, float r) => s.Limb(Plate, x, -14, r, x - 0.5f, -7, r - 0.7f).Limb(Plate, x - 0.5f, -2.6f, r - 0.9f, x + 4.5f, -2, r - 1.4f)
        .Layer().Ball(Plate, x, -8.5f, r - 0.9f, r - 1.2f);

    void Cape(Sketch s, KnightPose p) => s
        .Blob(Cloth, -4, -32, -14 - p.Wind * 0.2f, -24, -20 - p.Wind * 0.7f, -9 - p.Wind * 0.3f, -18 - p.Wind, -2 - p.Wind * 0.6f, -11 - p.Wind * 0.6f,
        -4 - p.Wind * 0.5f, -6 - p.Wind * 0.4f, -2 - p.Wind * 0.3f, 3, -5, 7, -20)
        .Stroke(-1, -10, -24, -14 - p.Wind * 0.8f, -4 - p.Wind * 0.4f).Stroke(-1, -5, -24, -6 - p.Wind * 0.3f, -4);

    // In place of legs: torn cloth that thins out above the ground.
    void Rags(Sketch s, KnightPose p)
    {
        for (int i = 0; i < 4; i++)
            s.Layer(true).Strand(Cloth, 4.6f, 0.4f, -6 + i * 4, -13, -7 + i * 4 - p.Wind * 0.3f, -7, -9 + i * 4.5f - p.Wind * 0.6f, -1 - i % 2 * 3);
    }

    void Head(Sketch s, KnightPose p)
    {
        float blow = p.Wind * 0.5f;
        if (Ghost && Held == KnightArm.Gauntlet)
        {
            // A helm with nobody in it, a hand's breadth above the empty collar, until the armour falls in a heap.
            s.Ball(Cloth, 0, -32, 8, 3).Inside().Ball(Leather, 0, -32.5f, 6, 1.8f);
            s.ResetTransform().Move(p.X, -p.Air - 5 - p.Squash * 2 + MathF.Max(p.Squash - 1, 0) * 20).Turn(p.Lean * 0.8f, 0, -40).Layer()
                .Blob(Metal, -9, -57, 0, -60, 9, -57, 11, -50, 10, -39, 0, -37, -10, -39, -11, -50).Stroke(1, -5, -57, -6, -40)
                .Inside().Facet(Plate, 0, -3, -51, 13, -51, 13, -48, -3, -48).Facet(Gold, 2, 3, -61, 6, -61, 6, -36, 3, -36)
                .Stamp(Gold, -1, -50, "ccc..ccc", ('c', Eyes));
            s.Layer().Strand(Cloth, 2.6f, 0.6f, -1, -59, -9 - blow, -66, -18 - blow, -61, -22 - blow, -52).Layer().Limb(Gold, -13, -39, 1.7f, 12, -39, 1.7f);
        }
        else if (Ghost)
            s.Strand(Metal, 3, 0.4f, -8, -52, -17, -56, -17, -68).Layer().Strand(Metal, 3, 0.4f, 8, -53, 17, -58, 15, -70).Layer()
                .Blob(Cloth, -4, -57, 8, -54, 13, -45, 11, -37, 0, -32, -12, -34, -13, -45, -11, -53)
                .Strand(Cloth, 4, 0.5f, -6, -53, -13 - blow, -56, -19 - blow, -52).Stroke(-1, -2, -56, -7, -46, -6, -35)
                .Inside().Patch(Plate, 0, -2, -45, 6, -49, 12, -44, 11, -36, 3, -33, -2, -37).Stamp(Gold, 1, -43, "ccc.ccc\n.cc.cc.", ('c', Eyes));
        else
        {
            s.Strand(Cloth, 3.4f, 0.5f, 1, -53, -7 - blow, -58.5f, -18 - blow, -54, -23 - blow, -43).Stroke(1, -4, -56, -12, -56, -18, -51).Layer();
            s.Blob(Plate, 0, -54, 8, -51, 12, -43, 10, -35, 4, -30.5f, -5, -32, -10, -39, -9, -49)
                .Inside().Patch(Plate, 0, 0, -43, 6, -44.5f, 13, -43.5f, 12, -39, 7, -39, 6, -34, 4, -34, 4, -39, 0, -39.5f)
                .Stamp(Gold, 2, -42, "ccc..cc\n.cc..c.", ('c', Eyes));
            s.Layer(true).Strand(Gold, 1.5f, 1, -1, -55, 5, -51, 7, -45);
        }
    }

    void Shield(Sketch s) => s.Blob(Metal, 16, -29, 24, -27, 24, -18, 21, -11, 16, -7, 11, -11, 8, -18, 8, -27)
        .Layer(true).Blob(Cloth, 16, -26, 21, -24.5f, 21, -18, 19, -14, 16, -11, 13, -14, 11, -18, 11, -24.5f)
        .Stamp(Gold, 14, -23, "..3..\n.343.\n33433\n.343.\n..3..\n..2..\n..2..");

    // The hand is at (-13.5, -15); what it holds stands upright.
    void DrawWeapon(Sketch s)
    {
        const float x = -13.5f, y = -15;
        switch (Held)
        {
            case KnightArm.Sword:
                s.Blade(Metal, x, y - 3, x, y - 37, 3.6f).Stroke(-1, x - 0.5f, y - 6, x - 0.5f, y - 24).Layer()
                    .Limb(Gold, x - 6, y - 3.5f, 1.7f, x + 6, y - 3.5f, 1.7f).Limb(Leather, x, y - 1, 1.4f, x, y + 5, 1.4f).Ball(Gold, x, y + 6.5f, 2, 2);
                break;
            case KnightArm.Hammer:
                s.Limb(Leather, x, y + 9, 1.6f, x, y - 27, 1.6f).Layer()
                    .Shape(Metal, x - 11, y - 36, x + 10, y - 36, x + 12, y - 33, x + 12, y - 26, x + 10, y - 23, x - 11, y - 23).Inside()
                    .Facet(Gold, 3, x - 12, y - 32, x + 14, y - 32, x + 14, y - 27, x - 12, y - 27).Layer().Blade(Metal, x, y - 35, x, y - 44, 2.6f);
                break;
        }
    }

    /// <summary>The hand of a ghost knight, which fights far from its arm.</summary>
    public SKBitmap Gauntlet()
    {
        var s = new Sketch(80, 56);
        for (int i = 0; i < 3; i++) s.Layer(true).Strand(Cloth, 4, 0.4f, 22, 26 + i * 3, 12, 24 + i * 5, 3, 20 + i * 8);
        s.Layer().Blade(Metal, 36, 28, 77, 28, 4.6f).Stroke(-1, 42, 28, 66, 28).Layer().Limb(Gold, 38, 19, 2, 38, 37, 2).Layer();
        return s.Shape(Plate, 16, 20, 26, 18, 27, 38, 16, 36).Inside().Facet(Gold, 3, 14, 16, 18, 16, 18, 40, 14, 40).Layer().Ball(Plate, 31, 28, 7, 7.5f)
            .Layer(true).Ball(Plate, 35, 23, 2.6f, 2.4f).Ball(Plate, 36.5f, 27.5f, 2.6f, 2.4f).Ball(Plate, 35.5f, 32, 2.6f, 2.4f).Finish();
    }
}
