namespace app.gui;

/// <summary>How screens write that a figure changes: with an arrow and a colour, so that neither is needed alone.</summary>
public static class Comparison
{
    public static void show(Label label, float change)
    {
        change = MathUtil.round1(change);
        label.Text = change switch { > 0 => $"↑{change}", < 0 => $"↓{-change}", _ => "=" };
        label.Color = change switch { > 0 => Inks.better, < 0 => Inks.worse, _ => Inks.quiet };
    }
}
