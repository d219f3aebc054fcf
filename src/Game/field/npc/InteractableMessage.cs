namespace app;

/// <summary>
/// Somebody who talks. He says the latest of his lines that the story allows at his place; whoever has heard it to its end hears small talk from then on.
/// He may open something afterwards, such as his shop.
/// </summary>
public sealed class InteractableMessage : InteractableBase
{
    const float Near = 64, GoneAway = 80, IconHeight = 64, CallHeight = 80;
    const int CallAfter = 150, CallFrames = 240; // the name of the place would cover the words until then

    List<ScenarioMessageId>? sequence;

    bool tellsNews;

    public NPCId NPC { get; init; } = NPCId.Undefined;

    /// <summary>Which of his lines belong here; see <see cref="NPCDefine.Message"/>.</summary>
    public int NPC_ID { get; init; }

    /// <summary>A line that is always the same, and the name above it. Whoever knows it gets at once what it opens.</summary>
    public ScenarioMessageId MessageID { get; init; }
    public NPCName Name_ID { get; init; }

    /// <summary>Says all lines that the story allows, one after another, and later only the last one.</summary>
    public bool Continuous { get; init; }

    /// <summary>Opens something when he has been heard, or at once without a word.</summary>
    public Action? ActivateTarget { get; init; }

    /// <summary>A thing rather than somebody: it says nothing, and its mark is that of a thing.</summary>
    public bool IsActivateOnly { get; init; }

    /// <summary>Runs before he speaks.</summary>
    public Action? notifyInteract { get; set; }

    public NPCDefine.NPC? npcEntry { get; private set; }
    public ScenarioMessageId currentMessage { get; private set; }
    public bool isWorking { get; private set; }

    public override float range => Near;
    public override bool isActive => !isWorking;

    static GameData progress => GameData.current;

    bool isRepeated => progress.isMessageFlag((int)currentMessage);

    protected override void OnCreate()
    {
        base.OnCreate();
        if (!IsActivateOnly) (iconOffset, spriteID) = (iconOffset with { Y = IconHeight }, MapMarkerKind.NPC);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (MessageID == ScenarioMessageId.None) npcEntry = People.all.findNPC((int)NPC);
        reflesh();
        if (currentMessage == ScenarioMessageId.None && !IsActivateOnly) Object.Active = false; // nobody stands about without a word
        else if (npcEntry != null && iconType == IconKind.TalkFirst && Lines.call(npcEntry.id, currentMessage) is not ScenarioMessageId.None and var call)
            Run(() => callHero(call));
    }

    /// <summary>Whoever comes with something to tell, or to hear, is called by his name, until he is there. In a pause the call waits, as the name does.</summary>
    async Task callHero(ScenarioMessageId words)
    {
        int wait = CallAfter, left = CallFrames;
        await Until(() => !isHeld() && --wait <= 0);
        if (!isWaiting()) return;
        var call = new SceneObject("call", Object) { LocalPosition = new(0, CallHeight, 0) };
        GameView.Instance?.requestCommonTest(call, TextTable.getMessage(words), 0);
        await Until(() => !isWaiting() || !isHeld() && --left < 0);
        call.Destroy();

        static bool isHeld() => GameManager.Instance is { isHeld: true };
        bool isWaiting() => !isWorking && iconType == IconKind.TalkFirst && InteractableManager.Instance?.offered != this;
    }

    public override void reflesh()
    {
        if (IsActivateOnly) return;
        if (Continuous)
        {
            sequence ??= [.. npcEntry?.message.Where(isFit).Select(line => line.messageID) ?? []];
            if (sequence.Count > 0) currentMessage = progress.isMessageFlag((int)sequence[0]) ? sequence[^1] : sequence[0];
            return;
        }
        currentMessage = choose();
        iconType = isRepeated && !SmallTalk.hasNews(NPC, NPC_ID) ? IconKind.Talk : IconKind.TalkFirst;
    }

    public override void onInteract()
    {
        if (isWorking) return;
        if (IsActivateOnly || (MessageID != ScenarioMessageId.None && ActivateTarget != null && isRepeated))
        {
            activate();
            return;
        }
        notifyInteract?.Invoke();
        isWorking = true;
        speak();
    }

    ScenarioMessageId choose()
    {
        if (MessageID != ScenarioMessageId.None) return MessageID;
        if (npcEntry is not { message: { Length: > 0 } lines }) return ScenarioMessageId.None;
        return (Array.FindLast(lines, isFit) ?? lines[0]).messageID;
    }

    bool isFit(NPCDefine.Message line) =>
        line.npcID == NPC_ID && (line.messageCondition0 == ScenarioMessageId.None || progress.isMessageFlag((int)line.messageCondition0))
        && (line.scenarioCondition == ProgressFlag.Default || progress.isProgress(line.scenarioCondition));

    void speak()
    {
        if (GameView.Instance is not { } screen) return;
        // Riz begins with them, unless he doesn't know her yet.
        tellsNews = !Continuous && SmallTalk.hasNews(NPC, NPC_ID) && (isRepeated || currentMessage != npcEntry!.message[0].messageID);
        bool chats = tellsNews || (npcEntry != null && isRepeated && !Continuous);
        string text = chats ? SmallTalk.next(npcEntry!, currentMessage, NPC_ID) : TextTable.getMessage(currentMessage);
        if (npcEntry != null && currentMessage == ScenarioMessageId.System_Base_Announce) screen.showMessageMini(text, onClosed, isLeft);
        else screen.showMessage(text, TextTable.getNPCName(npcEntry?.nameID ?? (int)Name_ID), onClosed, isLeft);
    }

    bool isLeft() => GameManager.Instance?.primaryPlayer is { } hero
        && Vector2.Distance(hero.position.AsVector2(), position.AsVector2()) >= GoneAway;

    void onClosed(bool isHeard)
    {
        if (isHeard && Continuous && currentMessage != sequence![^1])
        {
            currentMessage = sequence[sequence.IndexOf(currentMessage) + 1];
            speak();
            return;
        }
        isWorking = false;
        int line = (int)(Continuous ? sequence![0] : currentMessage);
        bool isNews = isHeard && (tellsNews || !progress.isMessageFlag(line));
        if (isHeard && !tellsNews) progress.setMessageFlag(line); // news come first, and a new line is still to be heard
        if (isHeard && tellsNews) SmallTalk.endNews(); // whoever leaves in the middle of them finds them again, also at his next visit
        if (isNews)
        {
            if (npcEntry != null) SmallTalk.skipLine(npcEntry);
            SystemManager.current.requestSaveAtRest();
        }
        reflesh();
        if (isHeard) activate();
    }

    void activate()
    {
        if (ActivateTarget == null) return;
        AppInput.Instance?.setRestrictInput();
        ActivateTarget();
    }
}
