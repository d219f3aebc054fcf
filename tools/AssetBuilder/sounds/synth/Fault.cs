namespace Sounds;

/// <summary>What is wrong with a written sound or score, told with its place.</summary>
static class Fault
{
    public static InvalidDataException At(string place, string problem) => new($"{place}: error SOUND: {problem}");

    /// <summary>Reads something. What can't be read there is a fault of that place, not of this tool.</summary>
    public static T Locate<T>(string place, Func<T> read)
    {
        try { return read(); }
        catch (Exception e) when (e is FormatException or ArgumentException or KeyNotFoundException or IndexOutOfRangeException) { throw At(place, e.Message); }
    }

    public static void Locate(string place, Action read) => Locate(place, () =>
    {
        read();
        return true;
    });
}
