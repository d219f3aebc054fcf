using static Materials;

/// <summary>
/// How a giant's hand is held, seen from the front, in pixels. Palm: how high its middle lies, and half its height. Fingers: how far below
/// the palm's middle their first joints and their tips lie, and how far neighbours are apart there. Then the thumb's tip, for a hand on the right.
/// </summary>
public readonly record struct HandPose(float Palm, float High, float Joint, float Gap, float Tip, float Fan, float ThumbX, float ThumbY,
    bool Open = false, bool Lit = false, int Raised = -1);

/// <summary>
/// One of the hill's loose hands, and the stones that hang between it and the shoulder. Each found something of somebody's: the right one wears a
/// barrel's hoop for a ring, the left one a bucket for a thimble. Both are painted as they are seen, so that the light falls alike on both.
/// They wake with the hill, from 0 to 2: turf on round stones, dry turf and cracks, bare knuckles and claws.
/// </summary>
public sealed class HillHand(bool isRight, int phase)
{
    const int width = 190, height = 170;
    public const int MiddleX = 95, GroundY = 120;

    readonly Ramp stone = StoneOf(phase), grass = GrassOf(phase);
    readonly int side = isRight ? 1 : -1;

    public SKBitmap Draw(HandPose p)
    {
        var s = new Sketch(width, height, originX: MiddleX, originY: GroundY).Flat(0.12f);
        float y = -p.Palm, wide = 36 + (27 - p.High) * 0.4f;
        if (p.Open) { Fingers(); Thumb(); }
        s.Layer().Boulder(stone, 0, y, wide, p.High, 0, !p.Open);
        if (p.Open) Lines();
        else
        {
            float rim = y - p.High * 0.62f, top = y - p.High * 0.9f;
            s.LightAsOne(0, rim, 36, 20, 0.4f);
            if (phase == 0) s.Turf(grass, 8, -26, rim, -8, top, 10, top, 26, rim);
            else if (phase == 1) s.Turf(grass, 6, -26, rim, -12, top + 3).Turf(grass, 5, 14, top + 2, 27, rim);
            else foreach (var (x, high) in new[] { (-22f, 9f), (-7f, 13f), (9f, 12f), (23f, 8f) }) s.Layer()
                .Boulder(stone, x, MathF.Abs(x) > 15 ? rim : top, 7, high, x);
            s.LightAsOne(0, 0, 1, 1, 0);
            if (phase > 0) s.Crack(Effects.Flame, phase * 1.3f, -4 * side, top + 8, 3 * side, y - 2, -3 * side, y + 8, 5 * side, y + 16);
            Fingers();
            Thumb();
        }
        return s.Finish();

        // The lines of the palm. They glow before a blow.
        void Lines()
        {
            float high = p.High / 27;
            float[] life = [-22 * side, y - 9 * high, -8 * side, y - 4 * high, -4 * side, y + 6 * high, -10 * side, y + 17 * high],
                heart = [26 * side, y - 8 * high, 12 * side, y - 11 * high, 2 * side, y - 5 * high, 12 * side, y + 8 * high];
            if (p.Lit) s.Crack(Effects.Flame, 3.4f, life).Crack(Effects.Flame, 3.4f, heart);
            else s.Stroke(-2, life).Stroke(-2, heart);
        }

        void Fingers()
        {
            for (int i = 0; i < 4; i++)
            {
                // The outer ones are shorter, the little finger most of all.
                float at = (i - 1.5f) * side, off = MathF.Abs(i - 1.3f), up = i == p.Raised ? 9 : 0, shorter = 1 - off * 0.09f;
                Vector2 root = new(at * 16, y + MathF.Sign(p.Tip) * p.High * 0.3f), joint = new(at * p.Gap, y + p.Joint * shorter - up * 0.5f),
                    tip = new(at * p.Fan, y + p.Tip * shorter - up);
                Stone(joint, tip, 9.5f - off * 0.6f);
                if (phase == 2) Claw(joint, tip);
                Stone(root, joint, 10.5f - off * 0.6f);
                if (isRight && i == 2) Band(Gold, joint.X, joint.Y - 5, 5);
            }
            if (p.Lit && !p.Open)
                for (int i = -1; i <= 1; i++) s.Crack(Effects.Flame, 3.4f, i * p.Gap, y + 14, i * p.Gap, y + 4, i * p.Gap * 0.94f, y - 8);
        }

        void Thumb()
        {
            Vector2 root = new(-27 * side, y + 3), tip = new(-p.ThumbX * side, y + p.ThumbY), joint = Vector2.Lerp(root, tip, 0.5f);
            Stone(root, joint, 11);
            Stone(joint, tip, 10);
            if (phase == 2) Claw(joint, tip);
            if (isRight) return;
            s.Layer().Shape(Wood, tip.X - 9, tip.Y - 4, tip.X + 9, tip.Y - 4, tip.X + 7, tip.Y + 12, tip.X - 7, tip.Y + 12);
            Band(Steel, tip.X, tip.Y - 1, 2);
            Band(Steel, tip.X, tip.Y + 6, 2);
        }

        // A hoop round what was drawn last.
        void Band(Ramp metal, float x, float top, float high) => s.Inside().Facet(metal, 1, x - 14, top, x + 14, top, x + 14, top + high, x - 14, top + high)
            .Facet(metal, 3, x - 14, top, x + 14, top, x + 14, top + high * 0.6f, x - 14, top + high * 0.6f);

        // It goes on where the finger points.
        void Claw(Vector2 joint, Vector2 tip)
        {
            Vector2 way = Vector2.Distance(joint, tip) < 2 ? Vector2.UnitY : Vector2.Normalize(tip - joint), across = new Vector2(-way.Y, way.X) * 4.5f,
                root = tip + way * 5,
                end = tip + way * 18;
            s.Layer().Shape(stone.Toward("#ffd890", 0.3), root.X - across.X, root.Y - across.Y, end.X, end.Y, root.X + across.X, root.Y + across.Y);
        }

        // A long stone from joint to joint, however far it leans.
        void Stone(Vector2 from, Vector2 to, float half)
        {
            Vector2 middle = (from + to) / 2, way = to.Y < from.Y ? from - to : to - from;
            s.Layer().Boulder(stone, middle.X, middle.Y, half, MathF.Max(half * 0.9f, way.Length() / 2 + half * 0.55f),
                way.Length() < 4 ? 0 : -MathF.Atan2(way.X, way.Y) * 180 / MathF.PI);
        }
    }

    static Ramp GrassOf(int phase) => phase == 0 ? HillGolem.Grass : HillGolem.DryGrass;
    static Ramp StoneOf(int phase) => Ramp.Of(phase switch { 0 => "#a09c90", 1 => "#84644c", _ => "#5c5278" });

    /// <summary>The lower arm, near the hand, and the upper one.</summary>
    public static SKBitmap Arm(bool isUpper, int phase)
    {
        var s = new Sketch(70, 70, originX: 35, originY: 35).Flat(0.12f);
        float r = isUpper ? 25 : 20;
        s.Layer().Boulder(StoneOf(phase), 0, 0, r, r * 0.94f, isUpper ? 8 : -10);
        if (phase == 2) s.Crack(Effects.Flame, 2.4f, -r * 0.5f, -r * 0.4f, -2, 2, r * 0.4f, r * 0.1f, r * 0.6f, r * 0.6f);
        else if (isUpper) s.LightAsOne(0, -10, 26, 18, 0.4f).Turf(GrassOf(phase), phase == 0 ? 8 : 6, -18, -13, -6, -21, 8, -21, 19, -13);
        return s.Finish();
    }
}
