/*
 * Checks that what is on the screen follows the language kept in GameData.current, on a bare World
 * with one canvas. The constructor sets up fresh game data, the text table and the canvas, in this
 * order; speak then changes the language and steps the world, since labels, pictures and lists
 * take it up only in their own updates. The later tests add a SystemManager with a temporary save
 * folder, to see which choices are kept and which are written.
 */
using app.gui;

public class LanguageTests
{
    readonly World world = new();
    readonly SceneObject canvas = new("canvas");

    public LanguageTests()
    {
        GameData.current = new();
        TextTable.initialize();
        canvas.Add(new Canvas());
        canvas.Active = true;
    }

    void steps(int count) { for (int i = 0; i < count; i++) world.Step(); }

    void speak(Language language)
    {
        // Two steps let the components notice the new language before a test reads them.
        TextTable.language = (int)language;
        steps(2);
    }

    Label text(AppText? content = null)
    {
        var made = new SceneObject("text", canvas);
        made.Add(new Rect());
        // The content is added before the label that shows it; without content the label stays
        // free for its user, such as the caption of a list.
        if (content != null) made.Add(content);
        return made.Add(new Label());
    }

    [Fact]
    public void Labels_follow_the_language_if_they_are_told_to()
    {
        var sword = text(AppText.of(SystemText.Sword));
        // Without AutoUpdate this one keeps its English text when the language changes. AddSpacing
        // puts a line break on both sides.
        var rests = text(new AppText { TextMode = TextMode.System, ID = (int)SystemText.Sword, AddSpacing = true });
        var says = text(new AppText { MessageID = ScenarioMessageId.Tutorial_07, AutoUpdate = true });
        var nobody = text(new AppText { TextMode = TextMode.NPC, ID = -1 });
        steps(2);
        Assert.Equal(["Sword", "\nSword\n", "Pick the sword.", "No Name"], [sword.Text, rests.Text, says.Text, nobody.Text]);

        speak(Language.Hantai);
        Assert.Equal(["劍", "\nSword\n", "選那把劍。"], [sword.Text, rests.Text, says.Text]);

        // The language belongs to the game data, so a new game brings English back without a call
        // to speak.
        GameData.current = new();
        steps(2);
        Assert.Equal("Sword", sword.Text);
    }

    [Fact]
    public void Whatever_is_said_in_a_shop_no_word_is_torn()
    {
        var well = new SceneObject("well", canvas);
        well.Add(Grid.topLeft(0, 0, 128, 90));
        var speech = Widgets.label(well, "", Grid.middle(0, 0, 0, 0), Inks.Body, TextAlign.Center);
        var (torn, plain) = (new List<string>(), new TextLayout());
        foreach (string words in Enum.GetValues<ScenarioMessageId>().Select(TextTable.getMessage).Concat(Enum.GetValues<SystemText>().Select(TextTable.getSystem)))
        {
            // The plain layout gives the words as they are, and the keeper's label gives them
            // after fitting. Fresh game data speaks English, so these are the English texts.
            plain.Set(words, Inks.Body);
            ShopKeeper.say(speech, words);
            if (!wordsOf(plain).SequenceEqual(wordsOf(speech.Layout))) torn.Add(speech.Text);
        }
        Assert.Empty(torn);

        // Lines are joined by a space, so a word broken over two lines counts as two: "sword" torn
        // after "sw" gives "sw" and "ord", and the sequences differ. Breaks at a space, a line
        // break or a hyphen leave the words equal.
        static string[] wordsOf(TextLayout layout) => string.Join(' ', layout.Letters.GroupBy(static letter => letter.Line)
            .Select(static line => string.Concat(line.Select(static letter => (char)letter.Code)))).Split([' ', '\n', '-'], StringSplitOptions.RemoveEmptyEntries);
    }

    [Fact]
    public void The_title_follows_the_language_that_was_chosen_in_its_settings()
    {
        world.Load(TitleScene.build);
        steps(60);
        speak(Language.Korean);
        var labels = new List<Label>();
        GUIScreen.top!.Object.GetAllBelow(labels);
        // getSystem is asked after the change, so the label has to show the Korean word.
        Assert.Contains(TextTable.getSystem(SystemText.Settings), labels.Select(label => label.Text));
    }

    [Fact]
    public void A_picture_with_writing_falls_back_to_English()
    {
        SceneObject[] variants = [new("Japanese", canvas), new("English", canvas)];
        canvas.Add(new GUILanguageChanger { Data = variants });
        string shown(Language language)
        {
            speak(language);
            // Single also demands that the other variant is switched off. The variants are told
            // apart by the names of their objects, and Korean has none of its own.
            return Assert.Single(variants, v => v.Active).Name;
        }
        Assert.Equal("English", shown(Language.English));
        Assert.Equal("Japanese", shown(Language.Japanese));
        Assert.Equal("English", shown(Language.Korean));
    }

    [Fact]
    public void A_language_whose_letters_the_machine_lost_is_kept_but_neither_shown_nor_offered()
    {
        var usual = TextTable.hasLetters;
        var system = new SceneObject("system").Add(new SystemManager { saves = new SaveFolder(Directory.CreateTempSubdirectory().FullName), isLoadCompleted = true });
        system.Object.Active = true;
        var list = canvas.Add(new DropDown { Caption = text(), List = new SceneObject("list", canvas), Row = name => new SceneObject(name) });
        canvas.Add(new GUILanguageSelect { Target = list });
        try
        {
            // hasLetters is static and shared with other tests, hence the finally that restores it
            // even if an assertion fails.
            TextTable.hasLetters = static language => language is Language.English or Language.Korean;
            speak(Language.Japanese);
            Assert.Equal(("Sword", "en", "English"), (TextTable.getSystem(SystemText.Sword), Fonts.Language, list.Caption.Text));
            Assert.Equal(["English", "한국어"], list.Options);
            TextTable.hasLetters = usual;
            steps(2);
            // Japanese was still the stored choice while English was shown, so it returns as soon
            // as its letters do.
            Assert.Equal("ja", Fonts.Language);

            // The index counts the names on offer: of English and Korean, the second is Korean.
            list.Index = 1;
            steps(2);
            Assert.Equal((int)Language.Korean, GameData.current.language);
        }
        finally { TextTable.hasLetters = usual; }
    }

    [Fact]
    public void A_chosen_language_is_saved_and_one_chosen_too_early_does_not_count()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var system = new SceneObject("system").Add(new SystemManager { saves = new SaveFolder(folder) });
        system.Object.Active = true;
        var list = canvas.Add(new DropDown { Caption = text(), List = new SceneObject("list", canvas), Row = name => new SceneObject(name) });
        canvas.Add(new GUILanguageSelect { Target = list });
        TextTable.language = (int)Language.Korean;
        list.SetOptions(["日本語", "English"]);
        // The game data is not loaded yet, so this choice must neither replace Korean nor write a
        // file.
        list.Index = 1;
        steps(2);
        list.SetOptions([]);
        system.isLoadCompleted = true;
        steps(2);
        Assert.Equal("한국어", list.Caption.Text);
        Assert.Equal("ko", Fonts.Language);
        Assert.Empty(Directory.GetFiles(folder, "GameData0*"));

        list.Index = (int)Language.Japanese;
        steps(2);
        var stored = new GameData();
        // The save has to be finished before a second SaveFolder reads the file back from the
        // disk.
        system.saves!.finish();
        Assert.True(new SaveFolder(folder).gameDataSave.load(stored));
        Assert.Equal((int)Language.Japanese, stored.language);
        Assert.Equal("ja", Fonts.Language);
    }
}
