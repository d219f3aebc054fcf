namespace app;

public enum AchievementId
{
    DefeatS, DefeatM, DefeatL, Glinarz, Euroza, Flamer, Wainzard, Mashly, Izara, Jedara, Drew, Max,
}
