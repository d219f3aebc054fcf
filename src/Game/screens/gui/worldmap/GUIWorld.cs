namespace app.gui;

/// <summary>The world map: the light moves along the roads, and the panel tells of the place where it stands.</summary>
public sealed partial class GUIWorld : GUIScreen, IFades
{
    const float FadeFrames = 35;
    const int LookFrames = 45;

    readonly List<GUIWorldmapNode> visibleNodes = [];
    GUIWorldmapNode currentNode = null!;
    ButtonControl moveDungeon = null!, sanctuaryButton = null!;
    bool isLeaving;

    public GUIFade Fade { get; set; } = null!;

    /// <summary>The hero's figure, and the camera that looks at him.</summary>
    public SceneObject Marker { get; set; } = null!;
    public SceneObject Camera { get; set; } = null!;

    /// <summary>Every place of the land, whether it can be seen yet or not.</summary>
    public List<GUIWorldmapNode> Nodes { get; set; } = null!;

    /// <summary>Lays a piece of road from one place to the next.</summary>
    public Action<Vector3, Vector3> Roads { get; set; } = null!;

    protected override bool pausesGame => false;

    protected override void build(SceneObject layout)
    {
        panel = Widgets.window(Widgets.stage(layout), Grid.topLeft(16, 18, 196, 282));
        moveDungeon = Widgets.button(panel, TextTable.getSystem(SystemText.Depart), Grid.bottom(0, 46, 168, 34), InterfaceSprites.dodge, 11.5f, 24);
        moveDungeon.onClicked = enterNode;
        sanctuaryButton = Widgets.button(panel, TextTable.getSystem(SystemText.ToSanctuary), Grid.bottom(0, 14, 168, 24), InterfaceSprites.home, Inks.Small, 16);
        sanctuaryButton.onClicked = gotoSanctuary;
        moveDungeon.SE_ID = sanctuaryButton.SE_ID = null; // to leave has a sound of its own
        moveDungeon.onMoved = moveToNeighbor;
        sanctuaryButton.onMoved = way => way.Y < 0 || choose(moveDungeon); // below it lies nothing
        focus.setDefault(moveDungeon);
    }

    protected override void OnStart()
    {
        buildNodes();
        var start = findNode(GameData.current.selectedNodeId);
        // From a place that he has just won the way leads on to the next of the story. That one is chosen already while he is still seen where he was.
        bool leadsOn = start.isCleared && !SystemManager.current.isCollecting;
        currentNode = (leadsOn ? visibleNodes.Where(static node => node.isCalling).MinBy(static node => node.data.Level) : null) ?? start;
        restFrames = currentNode == start ? 0 : LookFrames;
        Marker.Position = start.position + beside;
        aim(start.position);
        Camera.Position = cameraTarget;
        aim(currentNode.position);
        currentNode.disp();
        showStage();
        Fade.reqFade(true, FadeFrames);
    }

    /// <summary>Chooses the way home; only a second wish goes there.</summary>
    protected override void back() => choose(sanctuaryButton);

    protected override void update()
    {
        if (isLeaving) return;
        readTouch();
        glide();
        foreach (var node in visibleNodes) node.keepClearOf(panel.Get<Rect>()!);
    }

    /// <summary>Shows the places that the story has opened, and the roads between them. A road may lead to where nobody can go yet.</summary>
    void buildNodes()
    {
        foreach (var node in Nodes)
        {
            var (isVisible, roadA, roadB) = node.data.unlock();
            link(node, roadA);
            link(node, roadB);
            node.Object.Active = isVisible;
            if (isVisible) visibleNodes.Add(node);
        }
    }

    void link(GUIWorldmapNode node, PlaceId id)
    {
        if (id == PlaceId.None) return;
        if (Nodes.Find(other => other.ID == id) is not { } other)
        {
            Log.Warn("Scene", $"The road from place {node.ID} leads to {id}, which the map doesn't show.");
            return;
        }
        node.link(other);
        Roads(other.position, node.position);
    }

    GUIWorldmapNode findNode(PlaceId id) => visibleNodes.Find(node => node.ID == id) ?? visibleNodes[0];

    void selectNode(GUIWorldmapNode node)
    {
        currentNode.hide();
        SEManager.Instance?.RequestSE(SE.mapMove);
        (currentNode, restFrames) = (node, 0);
        node.disp();
        aim(node.position);
        showStage();
        focus.select(moveDungeon.Object, true);
    }

    bool choose(ButtonControl button)
    {
        if (!isLeaving) focus.select(button.Object);
        return true;
    }

    void enterNode() => leave(currentNode.position + new Vector3(0, 50, -50), currentNode.onInteract);
    void gotoSanctuary() => leave(Camera.Position with { Z = HomeZ }, SystemManager.current.loadSanctuary);

    void leave(Vector3 camera, Action then)
    {
        if (isLeaving) return;
        isLeaving = true;
        MainCanvas.Interactable = false;
        Camera.TweenPosition(camera, FadeFrames).SetCurve(Curve.InSine).OnComplete(then);
        Object.Parent!.Get<SceneMusic>()?.fadeOut(FadeFrames);
        Fade.reqFade(false, FadeFrames);
        SEManager.Instance?.RequestSE(SE.mapLeave);
    }
}
