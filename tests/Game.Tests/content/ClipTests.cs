public class ClipTests
{
    /// <summary>What the states of a fighter play by name.</summary>
    [Theory]
    [InlineData("hero", "Wait Run Dodge Damage Die Fall Attack AttackSwordB AttackSwordC SwordSkill SwordSkill2 AttackAxeB AxeSkill AttackFistA AttackFistB "
        + "AttackFistC AttackFistE AttackFistF AttackFistF_Counter RunBow AttackBow AttackMagic AttackChant WaitBomb AttackBomb AttackBombEx WaitFlail "
        + "WalkFlail AttackFlail AttackAxe AttackAxeBack AttackMagicIce AttackMagicThunder AttackMagicLight AttackMagicDark")]
    [InlineData("slime slime_green slime_poisonous slime_gem slime_king", "Wait Run Damage Die AttackStart Attack")]
    [InlineData("goblin goblin_captain goblin_iceshield", "Wait Run Damage Die Attack WaitShield RunShield AttackShield")]
    [InlineData("goblin_firewizard goblin_icewizard goblin_windwizard goblin_darkwizard", "Wait Run Damage Die AttackMagic")]
    [InlineData("goblin_dark", "Wait Run Damage Die AttackB Dodge")]
    [InlineData("goblin_cannon goblin_pickaxe goblin_bomber slasher imp rock_lava", "Wait Run Damage Die Attack")]
    public void Fighters_have_the_clips_that_their_states_play(string sheets, string clips)
    {
        foreach (string sheet in sheets.Split(' '))
            Assert.All(clips.Split(' '), clip => Assert.True(Assets.Get(new SheetId(sheet)).Clips.Find(clip) != null, $"{sheet} can't {clip}"));
    }

    /// <summary>These clips hold their states open: longer ones would outlast the attack.</summary>
    [Theory]
    [InlineData("SwordSkill", 50)]
    [InlineData("SwordSkill2", 50)]
    [InlineData("AttackFlail", 32)]
    public void Clips_end_before_the_attack_does(string clip, int most) =>
        Assert.InRange(Assets.Get(HeroSprites.sheet).Clips.Find(clip)!.Length, 1, most);
}
