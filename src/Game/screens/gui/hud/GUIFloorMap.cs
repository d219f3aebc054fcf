namespace app.gui;

/// <summary>The map of the floor, large. Whoever has found the way on can go there at once.</summary>
public sealed class GUIFloorMap : GUIScreen
{
    const float Width = 560, High = 250, Frame = 6;

    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var stage = Widgets.stage(layout);
        var window = Widgets.window(stage, Grid.top(0, 20, Width, High), GUIManager.areaName);
        var view = new SceneObject("View", window);
        view.Add(Grid.fill(Frame));
        view.Add<Clipping>();
        new SceneObject("Map", view).Add(Rect.Fill()).Object.Add(new GUIWorldmap { Zoom = GUIWorldmap.zoomToFit(new Vector2(Width, High) / 2 - new Vector2(Frame)) });
        var warp = Widgets.button(stage, TextTable.getSystem(SystemText.ToExit), Grid.bottom(-100, 8, 190, 30), InterfaceSprites.markers[1], 11, 18);
        var exit = Widgets.button(stage, TextTable.getSystem(SystemText.Close), Grid.bottom(100, 8, 190, 30), size: 11);
        warp.clickable = GameManager.Instance?.Dungeon is { isFoundGoal: true };
        warp.onClicked = warpToGoal;
        exit.onClicked = close;
        focus.setDefault(exit);
    }

    protected override void update()
    {
        if (AppInput.Instance is { isMap: true }) GUIManager.Instance?.toggleFullMap();
    }

    void warpToGoal()
    {
        if (GameManager.Instance is { Dungeon: { } floor } game)
        {
            game.warpPlayers(floor.getGoalPosition(), resetCamera: true);
            foreach (var player in game.players)
            {
                if (!player.Exists()) continue;
                player.setState(PlayerStateId.Wait); // who was falling, or rolling over a pit, would end up there again
                game.eraseBullets(player); // a thrown ball would fly after him on its chain, and a storm go on shaking the picture
            }
        }
        close();
    }
}
