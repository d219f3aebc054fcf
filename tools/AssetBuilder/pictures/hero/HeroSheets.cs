/// <summary>The sheets of the hero and of everyone else with a body like his.</summary>
public static class HeroSheets
{
    public static readonly Share[] All = [];
}
