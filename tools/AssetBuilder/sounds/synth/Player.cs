namespace Sounds;

/// <summary>One who plays: its instrument, its level behind the lead, its place, its share of hall, and where its chord tones are counted from.</summary>
public sealed record Player(string Name, string Instrument, double Level, double Side, double Room, double Echo, int Floor, bool Rooted)
{
    public readonly List<Note> Notes = [];
    public bool IsKit => Instrument == "kit";
}
