namespace app.manager;

/// <summary>The ways from one scene to another. Each is refused while another one is under way.</summary>
public sealed partial class SystemManager
{
    public void loadTitle() { }
    public void loadOpening() { }
    public void loadTutorial() { }
    public void loadSanctuary() { }
    public void loadSlime() { }
    public void loadWorldmap() { }

    /// <summary>A run that begins anew resets the party; going deeper keeps it.</summary>
    public void loadDungeon(WMData node, bool reset) { }
    public void loadBoss(WMData node, bool reset) { }
    public void loadUniq(WMData node, bool reset) { }
    public void loadBossDungeon(WMData node, bool reset) { }

    /// <summary>Fades out, runs the action, and fades in on the next floor of the same scene.</summary>
    public void nextFloor(Action action) { }
}
