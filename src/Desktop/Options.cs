namespace Desktop;

/// <summary>What the command line asks for.</summary>
sealed record Options(string? Run, string Out, bool Headless, int? Seed, string? Data, string? Game = null)
{
    public const string Help = """
        play                    starts the game
        play --run FILE         plays a written run; exit status 0 if it held, 1 if not, 2 if it can't be read
             --out DIR          where its pictures and states go
             --headless         without pictures, as fast as the machine can
             --seed N           fixes every random source
             --data DIR         another place for saves, settings and the log
             --game aside       puts the saved game aside and begins a new one; what lay there before is kept, too
             --game back        takes the game back that was put aside, and puts the present one there
             --game delete      deletes the saved game and begins a new one
        """;

    /// <param name="wrong">What can't be understood, in one sentence; nothing when only help is asked for.</param>
    public static Options? Read(string[] words, out string wrong)
    {
        wrong = "";
        var options = new Options(null, ".", false, null, null);
        for (int i = 0; i < words.Length; i++)
        {
            string? value = i + 1 < words.Length && words[i + 1] != "" ? words[i + 1] : null;
            switch (words[i])
            {
                case "--headless": options = options with { Headless = true }; continue;
                case "--run" when value != null: options = options with { Run = value }; break;
                case "--out" when value != null: options = options with { Out = value }; break;
                case "--data" when value != null: options = options with { Data = value }; break;
                case "--game" when value is "aside" or "back" or "delete": options = options with { Game = value }; break;
                case "--seed" when int.TryParse(value, out int seed): options = options with { Seed = seed }; break;
                case "--help" or "-h": return null;
                case "--run" or "--out" or "--data": wrong = $"{words[i]} needs a name behind it."; return null;
                case "--seed": wrong = "--seed needs a whole number behind it."; return null;
                case "--game": wrong = "--game needs aside, back or delete behind it."; return null;
                default: wrong = $"The game knows no '{words[i]}'."; return null;
            }
            i++;
        }
        if (!options.Headless || options.Run != null) return options;
        wrong = "--headless is for written runs: name one with --run.";
        return null;
    }
}
