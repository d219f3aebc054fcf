/// <summary>
/// The clothes of the people, an outfit each. They follow those that anybody may wear who doesn't fight, and are told apart from afar: by the
/// shape first, then by one colour that nobody else has.
/// </summary>
public sealed class Folk() : Cut("bare", First, outfits.Length)
{
    /// <summary>The number of the first outfit among all clothes of this weight.</summary>
    public const int First = 4;

    static readonly Outfit[] outfits = [.. StoryFolk.Outfits, .. Shopkeepers.Outfits, .. Strays.Outfits];

    protected override void Body(Sketch s, int number) => Of(number).Body(s.Flat(0.25f));

    protected override void Helm(Sketch s, int number) => Of(number).Hat?.Invoke(s.Flat(0.12f));

    protected override void Leg(Sketch s, int number)
    {
        var worn = Of(number);
        s.Flat(0.2f).Limb(worn.Hose, 7, 5, 3, 7, 10, 2.9f);
        s.Layer().Limb(worn.Boot, 7, worn.HasHighBoots ? 9.5f : 12, 3.1f, 7, 14, 3).Limb(worn.Boot, 7, 14.5f, 2.8f, 10, 15, 2.4f);
        if (worn.HasHighBoots) s.Inside().Facet(worn.Boot, 4, 0, 6, 14, 6, 14, 8.4f, 0, 8.4f);
    }

    protected override void UpperArm(Sketch s, int number)
    {
        var worn = Of(number);
        s.Flat(0.2f).Limb(worn.Sleeve, 7, 5, 3.2f + worn.Strong, 7, 9, 3 + worn.Strong);
        worn.Shoulder?.Invoke(s);
    }

    protected override void LowerArm(Sketch s, int number)
    {
        var worn = Of(number);
        s.Flat(0.2f).Limb(worn.IsRolledUp ? worn.Hand : worn.Sleeve, 7, 4, 2.4f + worn.Strong, 7, 7, 2.3f + worn.Strong);
        if (worn.IsRolledUp) s.Layer(true).Limb(worn.Sleeve, 5, 2.6f, 1.6f, 9, 2.6f, 1.6f);
        s.Layer(worn.IsRolledUp).Ball(worn.Hand, 7, 8.5f, 2.8f + worn.Strong * 0.6f, 2.8f + worn.Strong * 0.6f);
        worn.Cuff?.Invoke(s);
    }

    static Outfit Of(int number) => outfits[number - First];
}
