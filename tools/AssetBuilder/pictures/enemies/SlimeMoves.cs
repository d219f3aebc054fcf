/// <summary>The clips of slimes. They hop: press down, leap, spread out on landing.</summary>
public static class SlimeMoves
{
    static readonly ClipEvent hop = new(0, "A_TriggerSE");

    public static void AddTo(SheetMaker sheet, Slime slime, bool spits = false)
    {
        var book = new FlipBook<SlimePose>(sheet, Slime.FeetX, Slime.FeetY, slime.Draw)
            .Add("Wait", true, (new(0, Time: 0), 10), (new(0.15f, Time: 0.2f), 8), (new(0.35f, Time: 0.4f), 12), (new(0.15f, Time: 0.6f), 8),
                (new(0, Time: 0.8f), 10), (new(0.1f, Mood: Mood.Blink, Time: 0.9f), 6))
            .Add("Run", true, [hop with { Frame = 5 }], (new(0.7f, 2), 5), (new(-0.5f, 5, 2), 3), (new(-0.7f, 6, 8), 5), (new(-0.3f, 2, 10), 5),
                (new(-0.5f, -3, 5), 4), (new(1, -2), 4), (new(0.3f), 4))
            .Add("Damage", false, (new(-0.6f, -8, 2, Mood.Hurt), 6), (new(0.9f, -6, 0, Mood.Hurt), 8), (new(-0.2f, 3, 0, Mood.Hurt), 6), (new(0.2f), 5))
            .Add("Die", false, (new(-0.6f, -8, 2, Mood.Hurt), 6), (new(-0.9f, -10, 4, Mood.Hurt), 24));
        if (spits)
            // Takes a breath, grows tall and holds it in; then all of it comes out.
            book.Add("AttackStart", false, (new(0.6f, 2), 8), (new(-0.3f, -3), 10), (new(-0.8f, -6, Mood: Mood.Blink), 12),
                (new(-1, -8, Mood: Mood.Angry), 6), (new(-0.9f, -7, Mood: Mood.Angry), 5),
                (new(-1.1f, -8, Mood: Mood.Angry), 5), (new(-1, -7, Mood: Mood.Angry), 5), (new(-1.2f, -9, Mood: Mood.Angry), 9))
                .Add("Attack", false, (new(0.9f, 8, 0, Mood.Mouth), 8), (new(0.5f, 10, 0, Mood.Mouth), 10), (new(-0.3f, -3), 6), (new(0.3f, 2), 6), (new(0), 4));
        else
            // Draws together, trembles and glares; then the whole slime flies.
            book.Add("AttackStart", false, (new(0.3f, -1), 6), (new(0.7f, -4, 0, Mood.Angry), 10), (new(0.9f, -6, 0, Mood.Angry), 10),
                (new(0.8f, -7, 0, Mood.Angry), 4), (new(0.95f, -5, 0, Mood.Angry), 4), (new(0.8f, -7, 0, Mood.Angry), 4), (new(0.95f, -5, 0, Mood.Angry), 4),
                (new(0.8f, -7, 0, Mood.Angry), 4), (new(0.95f, -5, 0, Mood.Angry), 4), (new(1.2f, -7, 0, Mood.Angry), 10))
                .Add("Attack", false, [hop], (new(-0.6f, 9, 3, Mood.Angry), 3), (new(-0.9f, 12, 9, Mood.Angry), 6),
                    (new(-0.6f, 8, 11, Mood.Angry), 6), (new(-0.7f, 2, 5, Mood.Angry), 5), (new(1.1f, 0, 0, Mood.Angry), 5), (new(0.3f, -2), 5),
                    (new(0.1f), 5));
    }
}
