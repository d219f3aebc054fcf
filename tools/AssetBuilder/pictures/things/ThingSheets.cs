/// <summary>The sheets of what stands, lies about or can be picked up in any region.</summary>
public static class ThingSheets
{
    public static readonly Share[] All = [];
}
