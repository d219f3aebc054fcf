/// <summary>What one person wears: sleeves, hands, hose and boots by their material, the rest drawn.</summary>
public sealed record Outfit(Ramp Sleeve, Ramp Hand, Ramp Hose, Ramp Boot, Action<Sketch> Body)
{
    /// <summary>On the head's coordinates, as helms are.</summary>
    public Action<Sketch>? Hat { get; init; }

    /// <summary>What lies over the shoulder and round the wrist.</summary>
    public Action<Sketch>? Shoulder { get; init; }
    public Action<Sketch>? Cuff { get; init; }

    /// <summary>How much thicker the arms are than the hero's.</summary>
    public float Strong { get; init; }

    /// <summary>The sleeves end at the elbow.</summary>
    public bool IsRolledUp { get; init; }

    /// <summary>High boots reach the knee.</summary>
    public bool HasHighBoots { get; init; }
}
