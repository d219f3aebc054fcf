/// <summary>
/// How a rock lies: turned as it rolls, or awake with a face; squashed; its fists lifted; its cracks aglow; fire bursting out of its top.
/// </summary>
public readonly record struct RockPose(float Roll = 0, bool Awake = true, float Squash = 0, float Fists = 0, float X = 0, float Air = 0, float Glow = 0,
    float Burst = 0, Mood Mood = Mood.Calm);

/// <summary>A boulder with fire in its cracks. It rolls when it hurries and spits embers when it is angry.</summary>
public sealed record Rock(Ramp Stone, Ramp Fire)
{
    const int width = 88, height = 80, feetX = 44, feetY = 70;

    SKBitmap Draw(RockPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY).Flat(0.12f);
        float wide = 1 + p.Squash * 0.14f, high = 1 - p.Squash * 0.16f;
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Turn(0, 0, 0, wide, high);
        Ramp heart = p.Glow > 0 ? new Ramp("#a8243a", "#ff9a2c", "#ffbe48", "#ffe066", "#fff4b0", "#ffffff")
            : new Ramp("#5a1430", "#e8502c", "#ff8428", "#ffb23c", "#ffe066", "#fffbe0");

        if (p.Burst > 0) // its head is a small volcano
            foreach (var (x, way, size) in new[] { (-6f, -6f, 0.7f), (6f, 7f, 0.8f), (0f, 1f, 1f) })
                Whole().Layer(true).Strand(Fire, 6 * size, 0.6f, x, -30, x + way * 0.6f, -35 - p.Burst * 6 * size, x + way * 0.3f + 1,
                    -37 - p.Burst * 12 * size, x + way * 0.8f - 1, -38 - p.Burst * 20 * size)
                    .Layer(true).Strand(Effects.Thunder, 3 * size, 0.4f, x, -30, x + way * 0.5f, -34 - p.Burst * 5 * size, x + way * 0.4f, -35 - p.Burst * 10 * size);
        if (p.Awake) Fist(Whole().Layer(), 15, -12 - p.Fists * 12, 5);
        if (p.Awake) Whole().Layer().Ball(Stone, -7, -2.5f, 5, 3.2f).Ball(Stone, 7, -2.5f, 5, 3.2f);
        Whole().Layer().Turn(p.Roll, 0, -18).Shape(Stone, -9, -35, 5, -37, 14, -30, 18, -19, 15, -7, 6, -1.5f, -6, -1, -15, -7, -18, -18, -16, -29);
        s.Inside().Lighten(1).Shape(Stone, -14, -27, -8, -33, 3, -35, 6, -25, -4, -19, -12, -20).Lighten(-1)
            .Shape(Stone, 4, -12, 12, -20, 17, -18, 13, -7, 5, -3)
            .Lighten(0);
        if (p.Glow > 0) s.Strand(heart, 2.4f, 2.4f, -8, -34, -1, -32, 6, -35);
        s.Strand(heart, 1.9f, 1.1f, -16, -14, -9, -12, -5, -5, 1, -3).Strand(heart, 2, 1, 5, -36, 7, -28, 12, -24, 17, -24)
            .Strand(heart, 1.5f, 0.8f, -5, -5, -9, -1).Strand(heart, 1.5f, 0.8f, 7, -28, 2, -25);
        if (p.Awake)
        {
            // The eyes are holes into the fire, the mouth a crack.
            Whole().Stamp(heart, -4, -24, p.Mood switch
            {
                Mood.Hurt => "##........##\n.###....###.\n##........##\n............\n...######...\n..#333333#..\n...######...",
                Mood.Angry => "##........##\n####....####\n#334#..#433#\n.###....###.\n............\n.#3#3##3#3#.\n.#44444444#.\n..########..",
                _ => ".####..####.\n#3444##4443#\n#3444##4443#\n.####..####.\n............\n.#3#4334#3#.\n..########..",
            });
            Fist(Whole().Layer(), -16, -10 - p.Fists * 14, 6);
        }
        return s.Finish();
    }

    void Fist(Sketch s, float x, float y, float r) => s.Shape(Stone, x - r, y - r * 0.3f, x - r * 0.5f, y - r, x + r * 0.6f, y - r * 0.9f, x + r, y,
        x + r * 0.6f, y + r * 0.9f, x - r * 0.6f, y + r * 0.8f)
        .Strand(Fire, 0.8f, 0.6f, x - r * 0.5f, y, x + r * 0.3f, y + 1);

    public void AddTo(SheetMaker sheet)
    {
        RockPose angry = new(Fists: 0.5f, Glow: 1, Burst: 0.2f, Mood: Mood.Angry, Squash: -0.7f),
            spit = new(Fists: -0.2f, Glow: 1, Burst: 1.3f, Mood: Mood.Angry, Squash: 1.3f, X: -2);
        new FlipBook<RockPose>(sheet, feetX, feetY, Draw)
            .Add("Wait", true, (new(0), 18), (new(Squash: 0.25f, Fists: 0.06f), 12), (new(Squash: 0.5f, Fists: 0.1f), 18), (new(Squash: 0.25f, Fists: 0.06f), 12))
            .Add("Run", true, [.. Enumerable.Range(0, 8).Select(i => (new RockPose(i * 45, false, Air: i % 4 == 2 ? 2 : i % 2), 3))])
            .Add("Damage", false, (new(Squash: 0.8f, Fists: 0.4f, X: -2, Mood: Mood.Hurt), 8),
                (new(Squash: -0.4f, Fists: 0.7f, X: -3, Mood: Mood.Hurt), 12), (new(Mood: Mood.Hurt), 8))
            .Add("Die", false, (new(Squash: 0.8f, Fists: 0.6f, Mood: Mood.Hurt), 8), (new(Squash: -0.6f, Fists: 1, Mood: Mood.Hurt), 24))
            // Heats up, then spits three times. Strikes on frame 34.
            .Add("Attack", false, (new(Squash: 1.2f, Mood: Mood.Angry), 10), (new(Squash: 1.4f, Fists: 0.2f, Glow: 1, Mood: Mood.Angry), 8),
                (angry, 6), (angry with { X = 1, Burst = 0.4f, Fists = 0.8f }, 4), (angry with { X = -1, Burst = 0.5f, Fists = 1, Squash = -1 }, 6),
                (spit, 8), (angry, 13), (spit, 8), (angry, 13), (spit, 8), (new(Squash: 0.8f, Mood: Mood.Blink), 12));
    }
}
