/*
 * Plays the letter through from the bag with a World stepped by hand: once empty, once to an
 * address where it fails. The button must match whether an address is known, and a failed letter
 * must keep its words. Where no button is found the test ends early, so the sending is only played
 * with a known address.
 */
using app.gui;

/// <summary>The button in the bag that leads to the makers.</summary>
public class LetterTests
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [Theory, InlineData(false), InlineData(true)]
    public void A_letter_is_offered_where_its_address_is_known_and_not_twice_at_once(bool isKnown)
    {
        TextTable.initialize();
        // Must exist before Services is built on the folder. The address is on this machine and
        // the test relies on getting no answer there, which leads to MESSAGE_FAILED.
        if (isKnown) File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), """{"ReportHook":"http://127.0.0.1:9/"}""");
        var world = new World { Services = new Services(folder) };
        world.Load(TrialScenes.find("FullBag")!);
        steps(5);
        GUIManager.Instance!.Inventory.open();
        steps(20);
        var button = find(GUIManager.Instance.Inventory, SystemText.Letter);
        // A missing button fails the pattern too, so without an address it may be absent or merely
        // not clickable.
        Assert.Equal(isKnown, button is { clickable: true });
        if (button == null) return;

        button.clickEvent();
        steps(20);
        var letter = Assert.IsType<GUIMessageSender>(GUIScreen.top);
        find(letter, SystemText.Send)!.clickEvent();
        read(TextTable.getSystem(SystemText.NothingYet));
        Assert.True(button.clickable); // nothing was sent

        button.clickEvent();
        steps(20);
        const string words = "The soup\nis too hot.";
        letter.Object.GetBelow<TextField>()!.Text = words;
        find(letter, SystemText.Send)!.clickEvent();
        world.Devices.Press(KeyCode.Escape, true);
        steps(2);
        world.Devices.Press(KeyCode.Escape, false);
        Assert.True(letter.isOpen); // its answer would come in the middle of a fight
        read(TextTable.getMessage(ScenarioMessageId.MESSAGE_FAILED));
        Assert.Equal((GUIManager.Instance.Inventory, false), (GUIScreen.top, button.clickable));
        // Opened directly, because the button has just been seen to refuse clicks.
        letter.open();
        steps(2);
        Assert.Equal(words, letter.Object.GetBelow<TextField>()!.Text); // nobody has to write it again

        void read(string answer)
        {
            // Waits by the clock, up to 5000 ms, stepping the world once per try, as the answer
            // has no fixed number of steps.
            Assert.True(SpinWait.SpinUntil(() => { steps(1); return GUIScreen.top is GUIMessageBox; }, 5000));
            var box = (GUIMessageBox)GUIScreen.top!;
            Assert.Equal(answer, box.text);
            steps(20);
            box.buttonOK.clickEvent();
            steps(40);
        }

        void steps(int count)
        {
            for (int i = 0; i < count; i++) world.Step();
        }
    }

    static ButtonControl? find(GUIScreen screen, SystemText name)
    {
        var buttons = new List<ButtonControl>();
        screen.Object.GetAllBelow(buttons);
        // Buttons without labels are passed over; null means that none bears the name in the
        // current language.
        return buttons.Find(button => button.Labels is [var label, ..] && label.Text == TextTable.getSystem(name));
    }
}
