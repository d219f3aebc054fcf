namespace app;

public static class DeviceLanguage
{
    /// <summary>The language that a new game starts in, by the device's language tag, such as "zh-TW" or "ko".</summary>
    public static Language choose(string tag) => tag.Split('-', '_')[0].ToLowerInvariant() switch
    {
        "ja" => Language.Japanese,
        "zh" => Language.Hantai,
        "ko" => Language.Korean,
        _ => Language.English,
    };
}
