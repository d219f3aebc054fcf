namespace app.gui;

/// <summary>
/// The hero's first steps. Each lesson opens the button that it teaches and waits until he has done it. Nobody is held up: who has read goes on
/// with a press, and who takes them again goes home when he likes.
/// </summary>
[Runs(Phase.Managers)]
public sealed partial class GUITutorial : Component
{
    const int tutorial_delay = 90, ReadingFrames = 180;
    const InputButton taughtButtons = InputButton.AttackA | InputButton.AttackB | InputButton.Dodge | InputButton.Potion;

    /// <summary>Beside the fights.</summary>
    static readonly Vector3 chaserRestPoint = new(945, 64, 0);

    /// <summary>Where the ways of the first two lessons end, and where the next place begins.</summary>
    public required SceneObject MoveIn { get; init; }
    public required SceneObject MoveOut { get; init; }
    public required SceneObject DodgeIn { get; init; }
    public required SceneObject DodgeOut { get; init; }

    /// <summary>Where enemies appear, and who.</summary>
    public required List<SceneObject> Enemies { get; init; }
    public required Template TutorialEnemy { get; init; }

    public required TreasureBox TBox { get; init; }
    public required WorldPortal Exit { get; init; }
    public required TutorialChaser Chaser { get; init; }

    /// <summary>What he hasn't learned yet. Without the bag, its button asks whether he wants to leave, unless these are his first steps.</summary>
    InputButton inputMask = InputButton.All;
    Action leave = null!;
    TutorialPrompt prompt = null!;
    PointingFinger finger = null!;
    bool isRead;

    static Player player => GameManager.Instance!.primaryPlayer!;
    static InventoryData inventory => GameData.current.inventory;

    protected override void OnCreate()
    {
        bool isFirst = SystemManager.current.isTutorialLoadFromTitle;
        leave = () =>
        {
            if (isFirst) return;
            Run(() => GUIManager.Instance!.requestCommonMessageBox(SystemManager.current.loadSanctuary, null, TextTable.getSystem(SystemText.LeaveFirstSteps)));
        };
        Object.Add(new Canvas { Order = 15 });
        Object.Add<CanvasGroup>();
        var area = new SceneObject("SafeArea", Object);
        area.Add(new Rect());
        area.Add<CustomCanvasScaler>();
        prompt = area.Add(new TutorialPrompt { onClicked = () => isRead = true });
        finger = PointingFinger.add(area);
        if (!isFirst) addWayHome(area);
        MoveIn.Active = DodgeIn.Active = false;
    }

    protected override void OnStart()
    {
        Exit.interactHandler = SystemManager.current.loadSanctuary;
        Run(runTutorialAsync);
    }

    protected override void OnUpdate()
    {
        if (GUIScreen.top == null) AppInput.Instance?.addMask(inputMask & ~InputButton.Pause);
        else AppInput.Instance?.subMask(inputMask); // the keys have other meanings there
        if (GUIManager.Instance is not { } gui) return;
        gui.pauseHandler = (inputMask & InputButton.Pause) != 0 ? leave : null;
        gui.shownButtons = taughtButtons & ~inputMask;
        Object.Get<CanvasGroup>()!.Alpha = GUIScreen.top is null or GuiInventory ? 1 : 0;
    }

    async Task runTutorialAsync()
    {
        Chaser.setPlayerChase(true);
        Chaser.resetPosition();
        await waitForAnyInput();
        await showTextAsync(ScenarioMessageId.Tutorial_00);
        guideTo(MoveIn.Position); // the words say that he is to follow it
        await read();
        await moveLessonAsync();
        await dodgeLessonAsync();
        await treasureLessonAsync();
        await waitForAnyInput();
        await inventoryLessonAsync();
        await waitForAnyInput();
        await attackALessonAsync();
        await waitForAnyInput();
        await attackBLessonAsync();
        await waitForAnyInput();
        await potionLessonAsync();
        await waitForAnyInput();

        guideTo(chaserRestPoint);
        foreach (var last in (ScenarioMessageId[])[ScenarioMessageId.Tutorial_15, ScenarioMessageId.Tutorial_16])
        {
            await showTextAsync(last);
            await read();
        }
        inputMask = InputButton.Pause;
        Exit.show();
        EachFrame(() => leadTo(Exit.position));
        EachFrame(updateFingerImage);
        await showTextAsync(ScenarioMessageId.Tutorial_17, "AttackA"); // to stand in the portal isn't enough
    }
}
