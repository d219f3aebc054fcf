using app;

namespace GameTests;

public class HeroClipTests
{
    /// <summary>These clips hold their states open: longer ones would outlast the attack.</summary>
    [Theory]
    [InlineData("SwordSkill", 50)]
    [InlineData("SwordSkill2", 50)]
    [InlineData("AttackFlail", 32)]
    public void Clips_end_before_the_attack_does(string clip, int most) =>
        Assert.InRange(Assets.Get(HeroSprites.sheet).Clips.Find(clip)!.Length, 1, most);
}
