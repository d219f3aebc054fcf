namespace Sounds;

/// <summary>One line of a recipe: a wave, how it swells and fades, and what it passes through.</summary>
public sealed class Layer
{
    enum Wave { Sine, Tri, Saw, Pulse, Noise, String }

    const int Step = 16; // samples between two looks at the curves

    readonly Wave wave;
    readonly Curve[] pitches;
    readonly Curve width, depth;
    readonly Curve? low, high, band;
    readonly double at, swell, hold, fall, keep, release, volume, pan, drive, q, ratio, every, fade, loose;
    readonly double[] vibrato, tremolo, voices;
    readonly int times;

    public Layer(string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var said = words[1..].Chunk(2).ToDictionary(pair => pair[0], pair => pair[^1]);
        string Text(string key, string otherwise) => said.Remove(key, out var text) ? text : otherwise;
        double Number(string key, double otherwise) => said.Remove(key, out var text) ? Curve.Number(text) : otherwise;
        double[] Numbers(string key, string otherwise) => Array.ConvertAll(Text(key, otherwise).Split(':'), Curve.Number);
        Curve? Maybe(string key) => said.Remove(key, out var text) ? new Curve(text) : null;

        wave = Enum.Parse<Wave>(words[0], true);
        pitches = Array.ConvertAll(Text("pitch", "1").Split(','), p => new Curve(p));
        at = Number("at", 0); swell = Number("in", 0.002); hold = Number("hold", 0); fall = Number("fall", 0.2);
        keep = Number("keep", 0); release = Number("out", 0.06);
        volume = Number("vol", 1); pan = Number("pan", 0); drive = Number("drive", 0);
        low = Maybe("lp"); high = Maybe("hp"); band = Maybe("bp"); q = Number("q", 0.7);
        width = new Curve(Text("width", "0.5"));
        string[] fm = Text("fm", "1:0").Split(':');
        ratio = Curve.Number(fm[0]); depth = new Curve(fm[1]);
        vibrato = Numbers("vib", "0:0"); tremolo = Numbers("trem", "0:0"); voices = Numbers("voices", "1:0");
        times = (int)Number("times", pitches.Length); every = Number("every", 0.08); fade = Number("fade", 1); loose = Number("loose", 0);
        if (said.Count > 0) throw new FormatException($"'{string.Join(' ', said.Keys)}' means nothing in '{line.Trim()}'");
    }

    /// <summary>Adds the layer to a clip. Gate is how long the key is held; From is the pitch, as a multiple, that the note slides away from.</summary>
    public void Play(Clip to, double start, double gate, double hz, double loud, double from, Dice dice)
    {
        double gain = volume * loud / Math.Sqrt(voices[0]);
        for (int n = 0; n < times; n++, gain *= fade)
        {
            double shift = 1 + loose * dice.Swing() * 0.5, when = start + at + every * (n + (n > 0 ? loose * dice.Swing() : 0));
            for (int v = 0; v < voices[0]; v++)
            {
                double side = voices[0] > 1 ? 2.0 * v / (voices[0] - 1) - 1 : 0;
                Sing(to, when, gate, hz * shift * Math.Pow(2, side * voices[1] / 1200), shift, pitches[n % pitches.Length],
                    gain, loud, Math.Clamp(pan + side * 0.7, -1, 1), from, voices[0] > 1 ? dice.Next() : 0, dice);
            }
        }
    }

    void Sing(Clip to, double start, double gate, double hz, double shift, Curve pitch, double gain, double loud, double side, double from, double phase,
        Dice dice)
    {
        double shape = swell + hold + fall, length = keep > 0 ? gate + release : Math.Min(shape, gate + release);
        int first = Math.Max(0, (int)Math.Round(start * Clip.Rate)), count = (int)(length * Clip.Rate) / Step * Step;
        to.Reach(first + count);
        var (right, left) = Math.SinCos((side + 1) * Math.PI / 4);
        double amp = 0, turn = 0, bright = 0.55 + 0.45 * Math.Min(1, loud);
        Filter lows = default, highs = default, bands = default;
        var plucked = wave == Wave.String ? new PluckedString(hz * pitch.At(0), width.At(0), dice) : null;
        for (int i = 0; i < count; i += Step)
        {
            double t = (double)i / Clip.Rate, u = Math.Min(1, t / shape), f = hz * pitch.At(u);
            if (from != 1 && t < 0.07) f *= Math.Pow(from, 1 - t / 0.07);
            if (vibrato[1] != 0)
            {
                double late = vibrato.Length > 2 ? Math.Clamp((t - vibrato[2]) / 0.25, 0, 1) : 1;
                f *= Math.Pow(2, vibrato[1] / 12 * late * Math.Sin(Math.Tau * vibrato[0] * t));
            }
            // Cutoffs under 50 are multiples of the note.
            double Cutoff(Curve c) { double x = c.At(u); return x < 50 ? x * hz : x * shift; }
            if (low != null) lows.Set(Cutoff(low) * bright, q);
            if (high != null) highs.Set(Cutoff(high), 0.7);
            if (band != null) bands.Set(Cutoff(band), q);
            double step = Math.Min(0.45, f / Clip.Rate), w = width.At(u), fm = depth.At(u) * bright;
            double next = gain * Envelope(t + (double)Step / Clip.Rate, gate) * (1 - tremolo[1] * (0.5 - 0.5 * Math.Cos(Math.Tau * tremolo[0] * t)));
            double slope = (next - amp) / Step;
            for (int j = first + i; j < first + i + Step; j++)
            {
                double x = wave switch
                {
                    Wave.Sine => Math.Sin(Math.Tau * phase + (fm > 0 ? fm * Math.Sin(Math.Tau * turn) : 0)),
                    Wave.Tri => 1 - 4 * Math.Abs(Part(phase + 0.25) - 0.5),
                    Wave.Saw => 1 - 2 * phase + Edge(phase, step),
                    Wave.Pulse => (phase < w ? 2 - 2 * w : -2 * w) + Edge(phase, step) - Edge(Part(phase - w + 1), step),
                    Wave.String => plucked!.Next(),
                    _ => dice.Swing(),
                };
                phase += step; if (phase >= 1) phase--;
                turn = Part(turn + step * ratio);
                if (band != null) x = bands.Band(x);
                if (high != null) x = highs.High(x);
                if (low != null) x = lows.Low(x);
                if (drive > 0) x = Math.Tanh(x * drive) / Math.Tanh(drive);
                x *= amp += slope;
                to.Left[j] += (float)(x * left);
                to.Right[j] += (float)(x * right);
            }
            amp = next;
        }
    }

    static double Part(double x) => x - Math.Floor(x);

    double Envelope(double t, double gate)
    {
        static double Fade(double u) => u >= 1 ? 0 : u <= 0 ? 1 : (Math.Exp(-4.5 * u) - Math.Exp(-4.5)) / (1 - Math.Exp(-4.5));
        double up = t < swell ? t / swell : 1;
        return up * up * (3 - 2 * up) * (keep + (1 - keep) * Fade((t - swell - hold) / fall)) * Fade((t - gate) / release);
    }

    // Rounds the corner of a saw or pulse, so that it holds no tones above what 48 kHz can carry.
    static double Edge(double phase, double step)
    {
        if (phase < step) { double x = phase / step; return x + x - x * x - 1; }
        if (phase > 1 - step) { double x = (phase - 1) / step; return x * x + x + x + 1; }
        return 0;
    }
}
