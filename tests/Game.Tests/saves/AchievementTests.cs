/// <summary>
/// Counts defeats in a stepped world and checks which deeds a recording service is told and which
/// bits of the mask are set.
/// </summary>
public class AchievementTests
{
    [Fact]
    public void Defeats_are_told_once_and_again_only_when_the_service_was_away()
    {
        var service = new RecordingGameService { isAway = true };
        var world = new World { Services = new Services(Path.GetTempPath()) { Game = service } };
        var data = new GameData();
        void defeat(int count)
        {
            for (int i = 0; i < count; i++) data.addDefeat();
            world.Step();
        }

        defeat(99);
        Assert.Empty(service.told);
        defeat(1);
        service.isAway = false;
        defeat(1);
        // The total is now 99 + 1 + 1 + 898 = 999; 9999 then has two bits, and 10000 brings the
        // third.
        defeat(898);
        Assert.Equal(["LanternfallDeeds00", "LanternfallDeeds00"], service.told);
        Assert.Equal(1, data.achievements.unlockedMask);

        defeat(9000);
        Assert.Equal(0b11, data.achievements.unlockedMask);
        defeat(1);
        Assert.Equal(0b111, data.achievements.unlockedMask);
    }
}
