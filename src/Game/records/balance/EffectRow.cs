namespace app;

/// <summary>An accessory effect: its percentage at levels 1 to 4, and what raising it costs, one count for each material kind from Base to Thunder.</summary>
public sealed record EffectRow(int[] materials, float[] values);
