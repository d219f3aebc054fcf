namespace app;

public enum Language
{
    Minimum = 0,
    Japanese = 0,
    English,
    /// <summary>Traditional Chinese.</summary>
    Hantai,
    Korean,
    Maxmum,
}
