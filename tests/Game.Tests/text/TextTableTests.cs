/// <summary>
/// Checks the tables behind the texts, from a single TextList up to the lookups of TextTable. The
/// constructor renews GameData.current and loads the tables before each test, because the lookups
/// take their language, and the hero's name, from the current game data. A lookup that fails
/// returns a message instead of throwing, so the tests compare strings.
/// </summary>
public class TextTableTests
{
    public TextTableTests()
    {
        GameData.current = new();
        TextTable.initialize();
    }

    /// <summary>
    /// Rows end with \r\n and columns with a tab, so a lone \n stays inside its text. Row 2 has
    /// texts in columns 1 and 2, and column 3 overflows. Id 1 lies in a gap and is empty, while 3
    /// and -1 lie outside and are unknown. Of two rows with one id the later wins.
    /// </summary>
    [Theory]
    [InlineData("0\tzero\r\n2\ttwo\ntwo\ttwo b", 2, 1, "two\ntwo")]
    [InlineData("0\tzero\r\n2\ttwo\ntwo\ttwo b", 2, 3, "Language overflow.")]
    [InlineData("0\tzero\r\n2\ttwo\ntwo\ttwo b", 1, 1, "Language is empty.")]
    [InlineData("0\tzero\r\n2\ttwo\ntwo\ttwo b", 3, 1, "Unknown:3")]
    [InlineData("0\tzero\r\n2\ttwo\ntwo\ttwo b", -1, 1, "Unknown:-1")]
    [InlineData("1\told\r\n1\tnew", 1, 1, "new")]
    public void A_table_gives_its_text_or_says_what_is_wrong(string resource, int id, int column, string text) =>
        Assert.Equal(text, new TextList(resource).find(id, column));

    [Fact]
    public void Every_text_that_code_names_is_there_in_every_language()
    {
        string[] failures = ["List is empty.", "Language is empty.", "Language overflow.", ""];
        // These ids may be without a text; an id added to the enum needs one in each language or a
        // place here.
        ScenarioMessageId[] free =
            [ScenarioMessageId.None, ScenarioMessageId.Unused_13, ScenarioMessageId.Unused_17, ScenarioMessageId.Unused_76, ScenarioMessageId.Unused_77];
        for (int language = 0; language < (int)Language.Maxmum; language++)
        {
            TextTable.language = language;
            // The second argument is an array, so a text fails only if it equals one of the
            // messages, not if it contains one.
            Assert.All(Enum.GetValues<ScenarioMessageId>().Except(free), id => Assert.DoesNotContain(TextTable.getMessage(id), failures));
            Assert.All(Enum.GetValues<SystemText>(), id => Assert.DoesNotContain(TextTable.getSystem(id), failures));
            // Counts through the numbers up to Max, which itself has no text.
            for (var id = ShopUpgradeKind.Potion; id < ShopUpgradeKind.Max; id++) Assert.DoesNotContain(TextTable.getCommonItem(id, 1), failures);
            for (var id = WeaponEffect.Start; id < WeaponEffect.Max; id++) Assert.DoesNotContain(TextTable.getWeaponSkill(id, 1), failures);
        }
    }

    [Fact]
    public void The_language_of_the_game_decides()
    {
        TextTable.language = (int)Language.Korean;
        // The name is put into the message when it is asked for, so it can be set after the tables
        // were loaded.
        GameData.current.inventory.hero.name = "Ida";
        Assert.Equal("검", TextTable.getSystem(SystemText.Sword));
        Assert.Equal("Ida, 일어났어? 불꽃을 따라와. 길을 알거든.", TextTable.getMessage(ScenarioMessageId.Tutorial_00));
        GameData.current = new();
        Assert.Equal("Sword", TextTable.getSystem(SystemText.Sword));
    }

    [Fact]
    public void Names_and_descriptions_are_put_together()
    {
        Assert.Equal("Magic Shard", TextTable.getMaterialName(MaterialId.Intelligence));
        // The grades M and H share the name of the plain material and add their mark in brackets.
        Assert.Equal("Magic Shard[Fine]", TextTable.getMaterialName(MaterialId.IntelligenceM));
        Assert.Equal("Magic Shard[Pure]", TextTable.getMaterialName(MaterialId.IntelligenceH));
        Assert.Equal("Heartfruit", TextTable.getFood(FoodKind.HPSeedM, false));
        Assert.Equal("Everyone regains 60% HP. Tastes red.", TextTable.getFood(FoodKind.HPSeedM, true));
        Assert.Equal("Ricochet", TextTable.getWeaponSkill(WeaponEffect.Ricochet, TextTable.name));
        Assert.Equal("Guard", TextTable.getPassiveSkill(PassiveKind.Damage, TextTable.name));
        Assert.Equal("No Name", TextTable.getNPCName(-1));
        Assert.Equal(("繁體中文", "Unknown", "Unknown"), (TextTable.getLanguageName(2), TextTable.getLanguageName(4), TextTable.getLanguageName(-1)));
    }

    /// <summary>
    /// The language part decides, whether a hyphen or an underscore follows it, and both Chinese
    /// regions lead to the same language. What is not known, or empty, becomes English.
    /// </summary>
    [Theory]
    [InlineData("ja-JP", Language.Japanese)]
    [InlineData("zh-CN", Language.Hantai)]
    [InlineData("zh_TW", Language.Hantai)]
    [InlineData("ko", Language.Korean)]
    [InlineData("de-AT", Language.English)]
    [InlineData("", Language.English)]
    public void A_device_starts_in_its_own_language_where_we_have_it(string device, Language language) =>
        Assert.Equal(language, DeviceLanguage.speak(device));
}
