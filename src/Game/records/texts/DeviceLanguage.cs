namespace app;

public static class DeviceLanguage
{
    /// <summary>The language that a new game starts in: the device's own, unless the machine can't draw its letters.</summary>
    public static Language choose(string tag) => TextTable.hasLetters(speak(tag)) ? speak(tag) : Language.English;

    /// <summary>By the device's language tag, such as "zh-TW" or "ko".</summary>
    public static Language speak(string tag) => tag.Split('-', '_')[0].ToLowerInvariant() switch
    {
        "ja" => Language.Japanese,
        "zh" => Language.Hantai,
        "ko" => Language.Korean,
        _ => Language.English,
    };
}
