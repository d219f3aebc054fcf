namespace Sounds;

/// <summary>Draws what can't be heard here: scores as piano rolls, sounds as spectra.</summary>
public static class Charts
{
    static readonly uint[] Inks = [0xffd84a, 0x74d0ff, 0xf37c5c, 0x8ce07c, 0xc49cff, 0xff9ad0, 0xb0b0c8, 0x6fb0a0];

    /// <summary>Eight bars a row; one colour a player, brighter when louder; tones of the chord as faint lines.</summary>
    public static Picture Roll(Score score)
    {
        const int low = 28, high = 96, tall = 4, row = (high - low) * tall + 20, wide = 190;
        var picture = new Picture(8 * wide + 40, (score.Bars + 7) / 8 * row + 14);
        var players = score.Players.Where(p => !p.IsKit).ToList();
        int X(double beat) => 40 + (int)(beat / score.Beats % 8 * wide);
        int Y(double beat, int tone) => 14 + (int)(beat / score.Beats / 8) * row + (high - tone) * tall;
        for (int i = 0; i < players.Count; i++) picture.Text(40 + i * 120, 2, players[i].Name, Inks[i % 8]);
        for (int bar = 0; bar < score.Bars; bar++)
        {
            double beat = bar * score.Beats;
            for (int c = 36; c < high; c += 12) picture.Box(X(beat), Y(beat, c), wide, tall, 0x34336a);
            for (int b = 0; b < score.Beats; b++) picture.Box(X(beat + b), Y(beat, high), 1, (high - low) * tall, b == 0 ? 0x8c98b4u : 0x34336a);
            picture.Text(X(beat) + 4, Y(beat, high) + 2, (bar + 1) + " " + score.Form.Find(f => f.Bar == bar).Name, 0x8c98b4);
        }
        for (int i = 0; i < score.Chords.Count; i++)
        {
            var (beat, tones, _, name) = score.Chords[i];
            double length = (i + 1 < score.Chords.Count ? score.Chords[i + 1].Beat : score.Bars * score.Beats) - beat;
            picture.Text(X(beat) + 4, Y(beat, low) + 2, name, 0xfff4d8);
            for (int tone = low; tone < high; tone++)
                if (tones.Contains(tone % 12)) picture.Box(X(beat), Y(beat, tone) + 1, (int)(length * wide / score.Beats), 1, 0x8c98b4, 0.35);
        }
        for (int i = players.Count - 1; i >= 0; i--)
            foreach (var n in players[i].Notes)
                picture.Box(X(n.Start), Y(n.Start, n.Tone), Math.Max(3, (int)(n.Length * wide / score.Beats) - 2), tall, Inks[i % 8], 0.35 + 0.65 * n.Loud);
        return picture;
    }

    /// <summary>How each loop begins, fourteen seconds on one sheet: the tune bright, the lowest voice red, the others faint.</summary>
    public static Picture Beginnings(IReadOnlyList<Score> scores)
    {
        const int seconds = 14, wide = 620, tall = 130, low = 34, high = 92;
        var picture = new Picture(2 * (wide + 20), (scores.Count + 1) / 2 * (tall + 24));
        for (int i = 0; i < scores.Count; i++)
        {
            var score = scores[i];
            int x = i % 2 * (wide + 20), y = i / 2 * (tall + 24) + 16;
            double start = score.Seconds(score.IntroBars * score.Beats);
            int X(double beat) => x + (int)((score.Seconds(beat) - start) * wide / seconds);
            picture.Text(x, y - 13, score.Name, 0xfff4d8);
            for (int bar = score.IntroBars; X(bar * score.Beats) < x + wide; bar++) picture.Box(X(bar * score.Beats), y, 1, tall, 0x34336a);
            var melodic = score.Players.Where(p => !p.IsKit && p.Notes.Count > 0).OrderBy(p => p.Notes.Average(n => n.Tone)).ToList();
            var singer = Themes.Singer(score);
            foreach (var player in melodic.Where(p => p != singer).Reverse().Append(singer))
            {
                var (ink, share) = player == singer ? (0xffd84au, 1) : player == melodic[0] ? (0xf37c5cu, 0.8) : (0x74d0ffu, 0.3);
                foreach (var n in player.Notes.Where(n => X(n.Start) >= x && X(n.Start) < x + wide))
                {
                    int length = Math.Min(X(n.Start + n.Length), x + wide) - X(n.Start) - 1;
                    picture.Box(X(n.Start), y + (high - n.Tone) * tall / (high - low), Math.Max(2, length), 3, ink, share);
                }
            }
        }
        return picture;
    }

    /// <summary>All sounds on one sheet, a second each.</summary>
    public static Picture Sheet(IReadOnlyList<(string Name, Clip Clip)> sounds)
    {
        const int columns = 8, wide = 180, tall = 100;
        var picture = new Picture(columns * wide, (sounds.Count + columns - 1) / columns * (tall + 20));
        Parallel.For(0, sounds.Count, i =>
        {
            int x = i % columns * wide, y = i / columns * (tall + 20);
            Spectrum(picture, x, y + 14, wide - 6, tall, sounds[i].Clip);
            picture.Text(x, y + 2, sounds[i].Name, 0xfff4d8);
        });
        return picture;
    }

    // Time to the right, 50 Hz to 16 kHz upwards, lines at 100, 1000 and 10000.
    static void Spectrum(Picture picture, int x, int y, int wide, int tall, Clip clip)
    {
        int column = Clip.Rate / wide;
        for (int band = 0; band < tall; band++)
        {
            double hz = 50 * Math.Pow(320, (double)band / tall);
            var filter = new Filter();
            filter.Set(hz, 9);
            var power = new double[wide + 1];
            for (int i = 0; i < Math.Min(clip.Length, wide * column); i++)
            {
                double sample = filter.Band(clip.Left[i] + clip.Right[i]);
                power[i / column] += sample * sample / column;
            }
            for (int c = 0; c < wide; c++)
            {
                double light = Math.Clamp((10 * Math.Log10(power[c] + 1e-12) + 66) / 50, 0, 1);
                picture.Box(x + c, y + tall - 1 - band, 1, 1, 0xf79a28, light * light * 1.4);
                picture.Box(x + c, y + tall - 1 - band, 1, 1, 0xfffbd8, light * light * 2 - 1);
            }
        }
        for (double hz = 100; hz < 16000; hz *= 10) picture.Box(x, y + tall - 1 - (int)(tall * Math.Log(hz / 50) / Math.Log(320)), wide, 1, 0x74d0ff, 0.35);
    }
}
