/// <summary>The sheets of hits, blows, blasts and all other light and dust.</summary>
public static class EffectSheets
{
    public static readonly Share[] All = [];
}
