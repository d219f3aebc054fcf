namespace app.gui;

/// <summary>A letter to the makers, with a few facts about the game and the machine. There is one only where its address has been set up.</summary>
public sealed class GUIMessageSender : GUIScreen
{
    const float FirstWait = 20, MoreWait = 10, LongestWait = 60;
    const int Longest = 1500;

    TextField input = null!;
    ButtonControl sendButton = null!, exitButton = null!;
    string unsent = ""; // a letter that did not arrive: nobody has to write it again

    /// <summary>Another one may be written now.</summary>
    public static bool isAvailable =>
        World.Current.Services is { Settings.ReportHook: not null, Device.IsReachable: true } && SystemManager.current.lastMessageTime <= 0;

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var window = Widgets.window(Widgets.stage(layout), Grid.middle(0, 0, 440, 240), TextTable.getSystem(SystemText.Letter));
        Widgets.label(window, TextTable.getMessage(ScenarioMessageId.SEND_MSG), Grid.top(0, 18, 404, 34), Inks.Small).Color = Inks.quiet;
        input = Widgets.textField(window, Grid.top(0, 56, 404, 132), "", Longest);
        (input.HasLines, input.Text) = (true, unsent);
        sendButton = Widgets.button(window, TextTable.getSystem(SystemText.Send), Grid.bottom(-72, 14, 130, 28));
        sendButton.onClicked = () => Run(onSend);
        exitButton = Widgets.button(window, TextTable.getSystem(SystemText.Close), Grid.bottom(72, 14, 130, 28));
        exitButton.onClicked = close;
    }

    /// <summary>While a letter is on its way, its answer is waited for here and not in the field.</summary>
    protected override void back()
    {
        if (exitButton.clickable) close();
    }

    async Task onSend()
    {
        sendButton.clickable = exitButton.clickable = false;
        unsent = input.Text;
        string outcome = TextTable.getSystem(SystemText.NothingYet);
        if (unsent.Length > 0)
        {
            bool isSent = await sendMessage(World.Services.Settings.ReportHook!, makeReport(unsent));
            if (isSent) unsent = "";
            outcome = TextTable.getMessage(isSent ? ScenarioMessageId.MESSAGE_SENDED : ScenarioMessageId.MESSAGE_FAILED);
        }
        await question.tell(outcome, null, Lifetime);
        close();
    }

    /// <summary>The more letters, the longer the wait for the next one.</summary>
    public static async Task<bool> sendMessage(string url, string message)
    {
        var answer = await World.Current.Services.Web.Post(url, ("content", message));
        if (!answer.IsGood) Log.Warn("Network", $"A letter did not arrive. {answer.Error}");
        var system = SystemManager.current;
        system.lastMessageTime = Math.Min(MoreWait * system.lastMessageCount++ + FirstWait, LongestWait);
        return answer.IsGood;
    }

    string makeReport(string words)
    {
        var (game, device) = (GameData.current, World.Services.Device);
        return string.Join('\n', $"Ver:{device.Version}", $"GUID: {game.userId}", $"Level: {game.inventory.hero.level}", $"PlayTime: {game.playTime}",
            $"Processor: {device.Processor}", $"Memory: {device.MemoryInMegabytes}", $"DeviceModel: {device.Model}", $"Scene: {World.Scene?.Name}", words);
    }
}
