namespace app.gui;

/// <summary>Where the lines of a text end.</summary>
public static partial class Widgets
{
    /// <summary>Makes centred lines about equally long, first those of each sentence, so that none holds a single word.</summary>
    public static void balanceLines(Label label)
    {
        if (label.Layout.Lines.Count < 2) return;
        breakBehindSentences(label);
        if (label.Text.Contains('\n') && !label.Text.Contains('<')) // a colour may go on in the next line
        {
            float room = label.Rect.SizeDelta.X;
            label.Text = string.Join('\n', label.Text.Split('\n').Select(sentence => breakEvenly(label, sentence, room)));
            label.Rect.SizeDelta = label.Rect.SizeDelta with { X = room };
        }
        narrowToFit(label);
    }

    static string breakEvenly(Label label, string sentence, float room)
    {
        (label.Text, label.Rect.SizeDelta) = (sentence, label.Rect.SizeDelta with { X = room });
        narrowToFit(label);
        var starts = label.Layout.Letters.Where(static letter => letter.Line > 0).DistinctBy(static letter => letter.Line).Select(static letter => letter.Index);
        return starts.Reverse().Aggregate(sentence, static (text, start) => text.Insert(start, "\n"));
    }

    /// <summary>As far as it costs no further line and no phrase.</summary>
    static void narrowToFit(Label label)
    {
        var (lines, isSplit) = (label.Layout.Lines.Count, label.Layout.SplitsPhrase);
        float width = label.Rect.SizeDelta.X, best = width;
        for (; lines > 1 && width > best / 3; width -= 2)
        {
            label.Rect.SizeDelta = label.Rect.SizeDelta with { X = width };
            if (label.Layout.Lines.Count > lines || (label.Layout.SplitsPhrase && !isSplit)) break;
            best = width;
        }
        label.Rect.SizeDelta = label.Rect.SizeDelta with { X = best };
    }

    /// <summary>A line ends behind a sentence wherever that costs no further line; where words aren't set apart, behind a comma, too.</summary>
    public static void breakBehindSentences(Label label)
    {
        const string ends = "。？！", commas = "、，", closing = ends + commas + "」』）\n";
        var (words, lines, breaks) = (label.Text, label.Layout.Lines.Count, new List<int>());
        var places = Enumerable.Range(2, Math.Max(0, words.Length - 2)).Where(mayBreak);
        foreach (int place in places.OrderBy(isComma).ThenBy(i => Math.Abs(2 * i - words.Length))) // nearest to the middle first
        {
            breaks.Add(place);
            write();
            if (label.Layout.Lines.Count <= lines) continue;
            breaks.Remove(place);
            write();
        }

        bool isComma(int i) => commas.Contains(words[i - 1]);
        bool mayBreak(int i) => words[i - 1] == ' ' ? ".?!".Contains(words[i - 2])
            : (ends + commas).Contains(words[i - 1]) && !closing.Contains(words[i]);
        void write() => label.Text = string.Concat(words.Select((letter, i) => breaks.Contains(i) ? $"\n{letter}" : $"{letter}"));
    }
}
