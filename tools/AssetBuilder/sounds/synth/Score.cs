namespace Sounds;

/// <summary>A piece of music, read from its text.</summary>
public sealed class Score
{
    public readonly string Name, Source; // the file that it was read from
    public readonly Dictionary<string, string> Facts = [];
    public readonly List<Player> Players = [];
    public readonly List<(double Beat, int[] Tones, int Bass, string Name)> Chords = [];
    public readonly List<(int Bar, string Name, int Up)> Form = [];
    public readonly int Beats, Pulse, IntroBars, Bars; // a pulse has one beat, or three where eighths are counted: 6/8, 12/8
    readonly List<(double Beat, double Value)> loud = [];
    readonly double tempo, swing;

    /// <summary>After how many beats the echo answers: a dotted eighth, which falls between the notes.</summary>
    public double Echo => Pulse == 3 ? 2 : 0.75;

    public double Seconds(double beat)
    {
        double whole = Math.Floor(beat), part = beat - whole;
        return (whole + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing))) * 60 / tempo;
    }

    public static Score Read(string path) => Fault.Locate(path, () => new Score(path));

    Score(string path)
    {
        (Name, Source) = (Path.GetFileNameWithoutExtension(path), path);
        var sections = new Dictionary<string, Section>();
        Section? now = null;
        foreach (string file in Files(path))
            foreach (var (i, line) in File.ReadLines(file).Select(Recipe.Bare).Index())
                if (line != "") Fault.Locate($"{file}({i + 1})", () => Take(line));
        Beats = (int)Fact("beats", 4);
        Pulse = (int)Fact("pulse", 1);
        tempo = Fact("tempo", 120);
        swing = Fact("swing", 0.5);
        foreach (string name in Facts["form"].Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (name == ":") IntroBars = Bars; // what stands before is played once
            else
            {
                Form.Add((Bars, name, sections[name].Up));
                Write(name, sections[name]);
                Bars += sections[name].Length;
            }
        foreach (var player in Players) Follow(player);

        void Take(string line)
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (line[0] == '[') // [B], [B = A] or [B = A + 2]
            {
                string[] said = line.Trim('[', ']').Split(['=', '+', ' '], StringSplitOptions.RemoveEmptyEntries);
                var model = said.Length > 1 ? sections[said[1]] : null;
                now = sections[said[0]] = new Section(model, said.Length > 2 ? int.Parse(said[2]) : 0, (int)Fact("beats", 4));
            }
            else if (line.Contains('|'))
            {
                if (now == null) throw new FormatException("a section has to begin first");
                if (words[0] is not ("chords" or "loud") && !Players.Exists(p => p.Name == words[0])) throw new FormatException($"nobody is called {words[0]}");
                now.Add(words[0], line.Split('|', StringSplitOptions.TrimEntries)[1..]);
            }
            else if (words[0] == "player")
            {
                var player = new Player(words[1], words[2], Number(words, "level", 0), Number(words, "side", 0), Number(words, "room", 0.2),
                    Number(words, "echo", 0), (int)Number(words, "floor", Number(words, "root", 60)), words.Contains("root"));
                int known = Players.FindIndex(p => p.Name == player.Name);
                if (known < 0) Players.Add(player); else Players[known] = player;
            }
            else Facts[words[0]] = string.Join(' ', words[1..]);
        }
    }

    /// <summary>The score's file, after that of the piece which it is like, if it is like one.</summary>
    public static IEnumerable<string> Files(string path) =>
        File.ReadLines(path).FirstOrDefault(l => l.StartsWith("like ")) is { } like
            ? Files(Path.Combine(Path.GetDirectoryName(path)!, like[5..].Trim() + ".txt")).Append(path) : [path];

    public double Fact(string name, double otherwise) => Facts.TryGetValue(name, out var text) ? Curve.Number(text) : otherwise;

    static double Number(string[] words, string key, double otherwise) => Array.IndexOf(words, key) is > 0 and var i ? Curve.Number(words[i + 1]) : otherwise;

    void Write(string name, Section section)
    {
        section.Each("chords", (bar, chord) =>
        {
            int[] tones = Array.ConvertAll(Tone.Chord(chord), t => (t + section.Up) % 12);
            int bass = chord.Contains('/') ? (Tone.Parse(chord.Split('/')[1], 0) + section.Up) % 12 : tones[0];
            Chords.Add(((Bars + bar) * Beats, tones, bass, section.Up == 0 ? chord : $"{chord}+{section.Up}"));
        });
        string[] marks = ["pp", "p", "mp", "mf", "f", "ff"];
        section.Each("loud", (bar, mark) =>
        {
            int strength = Array.IndexOf(marks, mark);
            if (strength < 0) throw new FormatException($"[{name}] loud: '{mark}' is none of {string.Join(' ', marks)}");
            loud.Add(((Bars + bar) * Beats, 0.4 + 0.12 * strength));
        });
        foreach (var player in Players)
        {
            var hand = new PartReader(this, player, section.Up);
            for (int bar = 0; bar < section.Length; bar++)
                try { hand.Bar(section.Bar(player.Name, bar), (Bars + bar) * Beats); }
                catch (Exception e) when (e is FormatException or IndexOutOfRangeException)
                {
                    throw new FormatException($"[{name}] {player.Name}, bar {bar + 1} '{section.Bar(player.Name, bar)}': {e.Message}");
                }
        }
    }

    /// <summary>Whether a bar can be cut into so many steps: 1, 2, 4, 8, 16 for four beats, 1, 3, 6, 12 for three.</summary>
    public static bool Fits(int steps, int beats)
    {
        static int Odd(int n) => n % 2 == 0 ? Odd(n / 2) : n;
        return steps == 1 || Odd(steps) == Odd(beats);
    }

    // Marks are points; between them the loudness glides.
    public double Loud(double beat)
    {
        int i = loud.FindLastIndex(m => m.Beat <= beat + 0.001);
        if (i < 0) return 0.76;
        if (i == loud.Count - 1) return loud[i].Value;
        return loud[i].Value + (loud[i + 1].Value - loud[i].Value) * (beat - loud[i].Beat) / (loud[i + 1].Beat - loud[i].Beat);
    }

    // Chord tones counted upwards from the player's floor, so that most keep their place when the chord changes.
    // Or counted from the bass: 1 2 3 4 are root, third, fifth, octave.
    public int Slot(Player player, int number, double beat)
    {
        var (_, tones, bass, _) = Chords.FindLast(c => c.Beat <= beat + 0.001);
        int tone = player.Floor;
        if (player.Rooted) { tones = tones[..3]; while (tone % 12 != bass) tone++; if (number == 1) return tone; }
        else if (tones.Length > 3) tones = tones[1..]; // the bass has the root
        for (; ; tone++)
            if (tones.Contains(tone % 12) && --number == 0) return tone;
    }

    // A held chord tone moves when the chord changes, and stays where the new chord has it too.
    void Follow(Player player)
    {
        for (int i = 0; i < player.Notes.Count; i++)
        {
            var note = player.Notes[i];
            if (note.Slot <= 0) continue;
            foreach (var chord in Chords.Where(c => c.Beat > note.Start + 0.001 && c.Beat < note.Start + note.Length - 0.001))
            {
                int tone = Slot(player, note.Slot, chord.Beat);
                if (tone == note.Tone) continue;
                double rest = note.Start + note.Length - chord.Beat;
                player.Notes.Add(note with { Start = chord.Beat, Length = rest, Tone = tone, From = tone, Loud = Loud(chord.Beat) });
                player.Notes[i] = note with { Length = chord.Beat - note.Start };
                break;
            }
        }
        player.Notes.Sort((a, b) => a.Start != b.Start ? a.Start.CompareTo(b.Start) : a.Tone - b.Tone);
    }

    /// <summary>A section's text, bar by bar. It may begin as a copy of another one.</summary>
    sealed class Section(Section? model, int up, int beats)
    {
        readonly Dictionary<string, List<string>> lines = model?.lines.ToDictionary(l => l.Key, l => l.Value.ToList()) ?? [];
        readonly Dictionary<string, string[]> going = []; // patterns that go on to the end of the section
        int start, end;

        public int Up => up;
        public int Length => lines["chords"].Count;
        public string Bar(string part, int bar) => lines.TryGetValue(part, out var bars) && bar < bars.Count ? bars[bar] : ".";

        /// <summary>Takes a line. As on paper, a longer section has several systems; each begins with its chords.</summary>
        public void Add(string part, string[] bars)
        {
            bool goesOn = bars[^1] == "...";
            if (!goesOn && bars[^1] != "") throw new FormatException($"{part}: the last bar has no | behind it");
            bars = bars[..^1];
            if (part == "chords")
            {
                (start, end) = (end, end + bars.Length);
                foreach (var (other, pattern) in going) Put(other, pattern, end);
            }
            if (goesOn) going[part] = bars; else going.Remove(part);
            Put(part, bars, goesOn ? Math.Max(end, Length) : start + bars.Length);
        }

        void Put(string part, string[] bars, int until)
        {
            if (!lines.TryGetValue(part, out var known)) lines[part] = known = [];
            while (known.Count < until) known.Add(".");
            for (int i = start; i < until; i++)
            {
                string bar = bars[(i - start) % bars.Length];
                if (bar != "=") known[i] = bar == "%" ? known[i - 1] : bar;
            }
        }

        public void Each(string part, Action<double, string> use)
        {
            for (int bar = 0; bar < Length; bar++)
            {
                string[] words = Bar(part, bar).Split(' ', StringSplitOptions.RemoveEmptyEntries);
                if (!Fits(words.Length, beats)) throw new FormatException($"{part}, bar {bar + 1}: {words.Length} steps");
                for (int i = 0; i < words.Length; i++) if (words[i] is not ("-" or ".")) use(bar + (double)i / words.Length, words[i]);
            }
        }
    }
}
