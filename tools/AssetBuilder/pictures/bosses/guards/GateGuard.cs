using static Materials;

/// <summary>
/// How a guard of the gate stands, in pixels and clockwise degrees. Low: how far the hips sink. NearFoot and FarFoot: where they stand; NearUp and
/// FarUp: how high they are lifted. Arm and Bend: the near arm and its elbow; OffArm and OffBend: the other one. Weapon: 0 points up, 180 down. What is Held in both hands
/// draws the other arm along. Shield: how far the door leans.
/// </summary>
public readonly record struct GuardPose(float Lean = 0, float Low = 0, float NearFoot = -9, float FarFoot = 10, float Arm = 0, float Bend = 30, float Weapon = -20,
    float OffArm = -10, float OffBend = 40, float Head = 0, float X = 0, float Air = 0, float Wind = 0, float NearUp = 0, float FarUp = 0,
    bool Held = false, bool Lit = false, bool Before = false, bool Hurt = false, bool Bare = false, float Shield = 0, bool Ring = false);

/// <summary>
/// One of the two who guard the gate: twice as high as a hero, in plate from head to foot. The bones are the same for both; what they wear is their own.
/// They look to the right, and what they strike with is in the near hand.
/// </summary>
public abstract class GateGuard(float wide)
{
    const int width = 280, height = 236;
    public const int FeetX = 130, FeetY = 196;

    const float Hip = -36, Shoulder = -67, Thigh = 15.6f, Arm = 15;
    protected static readonly Ramp Dark = Ramp.Of("#2c2444", 0.5);

    protected abstract Ramp Plate { get; }
    protected abstract Ramp Trim { get; }
    protected virtual float Thick => 1;

    protected abstract void Behind(Func<Sketch> upper, GuardPose p);
    protected abstract void Body(Func<Sketch> upper, GuardPose p);
    protected abstract void Head(Sketch s, GuardPose p);
    /// <summary>Painted upright, held at the point 0, 0. What points down ends in the ground.</summary>
    protected abstract void Weapon(Sketch s, GuardPose p, float ground);
    protected virtual void OffHand(Sketch s, GuardPose p) { }
    protected virtual void NearHand(Sketch s, GuardPose p) { }
    protected abstract void Pauldron(Sketch s, bool isNear);

    public SKBitmap Draw(GuardPose p)
    {
        var s = new Sketch(width, height, originX: FeetX, originY: FeetY).Flat(0.1f);
        Sketch Upper() => s.ResetTransform().Move(p.X, p.Low - p.Air).Turn(p.Lean, 0, Hip).Layer();
        Vector2 nearShoulder = new(-wide, Shoulder + 3), farShoulder = new(wide - 2, Shoulder + 3);
        Vector2 elbow = nearShoulder + Along(p.Arm, Arm), hand = elbow + Along(p.Arm - p.Bend, Arm),
            farElbow = farShoulder + Along(p.OffArm, Arm), farHand = farElbow + Along(p.OffArm - p.OffBend, Arm);
        if (p.Held)
        {
            farHand = hand + Along(p.Weapon - p.Lean, 9);
            farElbow = Joint(farShoulder, farHand, Vector2.Distance(farShoulder, farHand) / 2 + 2, -1);
        }

        Behind(Upper, p);
        Limb(farShoulder, farElbow, farHand);
        Leg(s, p.X + 6, p.FarFoot, p.FarUp, p);
        Leg(s, p.X - 6, p.NearFoot, p.NearUp, p);
        Body(Upper, p);
        Pauldron(Upper().Turn(p.OffArm * 0.25f, farShoulder.X, farShoulder.Y).Move(farShoulder.X, farShoulder.Y), false);
        if (!p.Before) Hold();
        Head(Upper().Turn(p.Head - p.Lean * 0.6f, 0, Shoulder - 3), p);
        OffHand(Upper().Turn(p.Shield - p.Lean, farHand.X, farHand.Y).Move(farHand.X, farHand.Y), p);
        if (p.Before) Hold();
        NearHand(Upper().Turn(-p.Lean, hand.X, hand.Y).Move(hand.X, hand.Y), p);
        Limb(nearShoulder, elbow, hand);
        if (p.Held) Upper().Ball(Leather, farHand.X, farHand.Y, 4.4f, 4);
        Pauldron(Upper().Turn(p.Arm * 0.3f, nearShoulder.X, nearShoulder.Y).Move(nearShoulder.X, nearShoulder.Y), true);
        return s.Finish();

        void Hold()
        {
            if (!p.Bare) Weapon(Upper().Turn(p.Weapon - p.Lean, hand.X, hand.Y).Move(hand.X, hand.Y), p, p.Weapon == 180 ? p.Air - p.Low - hand.Y + 3 : 999);
        }

        void Limb(Vector2 from, Vector2 middle, Vector2 end)
        {
            float r = 4.6f * Thick;
            Upper().Limb(Dark, from.X, from.Y, r, middle.X, middle.Y, r - 0.6f);
            var cuff = Vector2.Lerp(middle, end, 0.72f);
            Upper().Limb(Plate, middle.X, middle.Y, r - 0.4f, cuff.X, cuff.Y, r + 0.8f);
            Upper().Ball(Trim, middle.X, middle.Y, r - 0.4f, r - 0.4f);
            Upper().Ball(Leather, end.X, end.Y, r, r - 0.2f);
        }
    }

    void Leg(Sketch s, float hipX, float footX, float up, GuardPose p)
    {
        Vector2 hip = new(hipX, Hip + 2 + p.Low - p.Air), foot = new(p.X + footX, -5 - up - p.Air), knee = Joint(hip, foot, Thigh, 1);
        float r = 6 * Thick;
        s.ResetTransform().Layer().Limb(Dark, hip.X, hip.Y, r, knee.X, knee.Y, r - 1);
        s.Layer().Limb(Plate, foot.X - 1, foot.Y + 2, r - 1.2f, foot.X + 8 * Thick, foot.Y + 2.4f, r - 2.6f);
        s.Layer().Limb(Plate, knee.X, knee.Y, r - 1, foot.X, foot.Y - 1, r - 0.4f).Stroke(1, knee.X - 1, knee.Y + 4, foot.X - 2, foot.Y - 2);
        s.Layer().Ball(Trim, knee.X + 1, knee.Y, r - 1, r - 0.4f).Stroke(-1, knee.X - 2, knee.Y + 2, knee.X + 4, knee.Y + 2);
    }

    /// <summary>Where the eyes are, seen from the feet, for the light that trails behind them.</summary>
    public static Vector2 Eyes(GuardPose p)
    {
        var (sin, cos) = MathF.SinCos(p.Lean * MathF.PI / 180);
        Vector2 neck = new(0, Shoulder - 3 - Hip), eye = Along(180 + p.Head + p.Lean * 0.4f, 15) + Along(p.Head + p.Lean * 0.4f - 90, 7);
        return new(neck.X * cos - neck.Y * sin + eye.X + p.X, -(neck.X * sin + neck.Y * cos + eye.Y + Hip + p.Low - p.Air));
    }

    /// <summary>A way from a joint: 0 hangs down, 90 points back, -90 forward.</summary>
    static Vector2 Along(float degrees, float far)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(-sin * far, cos * far);
    }

    /// <summary>Where a knee or an elbow lies between two points, bent forward or back.</summary>
    static Vector2 Joint(Vector2 from, Vector2 to, float bone, float forward)
    {
        var way = to - from;
        float far = MathF.Min(way.Length(), bone * 2);
        return from + way / 2 + Vector2.Normalize(new Vector2(way.Y, -way.X)) * forward * MathF.Sqrt(MathF.Max(0, bone * bone - far * far / 4));
    }

    /// <summary>Cloth or hair that hangs from a point and flies back with the wind; the sway makes neighbours differ.</summary>
    protected static float[] Tail(float x, float y, float far, float down, float wind, float sway = 0) =>
    [
        x, y, x - far * 0.45f - wind * 0.5f, y + down * 0.12f - wind * 0.2f, x - far * 0.85f - wind * 1.2f, y + down * 0.5f - wind * 0.5f + sway,
        x - far - wind * 1.9f, y + down - wind * 0.9f - sway,
    ];
}
