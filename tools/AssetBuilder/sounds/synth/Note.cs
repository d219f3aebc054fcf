namespace Sounds;

/// <summary>
/// A note: start and length in beats, tone in semitones, the tone it slides away from.
/// Slot is the number of the chord tone that it follows, 0 for a written tone, -1 for a doubling.
/// </summary>
public sealed record Note(double Start, double Length, int Tone, double Loud, int From, string Instrument, bool Short, int Slot);
