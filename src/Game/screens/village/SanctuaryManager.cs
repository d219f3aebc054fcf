using app.gui;

namespace app;

/// <summary>What the hero is asked at home before he goes through a portal or sees what somebody has dug up.</summary>
public static class SanctuaryManager
{
    public static void onTutorialPortal() => ask(ScenarioMessageId.RestartTutorial, MessageBoxResult.No, static () =>
    {
        SystemManager.current.isTutorialLoadFromTitle = false;
        SystemManager.current.loadTutorial();
    });

    public static void reqSlime() => ask(ScenarioMessageId.SlimeSlayer, MessageBoxResult.Yes, SystemManager.current.loadSlime);

    /// <summary>Kobb also has them with him where he was found.</summary>
    public static void reqOres() => ask(ScenarioMessageId.Snow_Material_02, MessageBoxResult.Yes, static () => GUIManager.Instance?.open<GUIOreShop>());

    static void ask(ScenarioMessageId question, MessageBoxResult likely, Action onYes)
    {
        if (GUIManager.Instance is not { commonMB: { } box } screen) return;
        box.FirstChoice = likely;
        screen.Run(() => screen.requestCommonMessageBox(onYes, null, TextTable.getMessage(question)));
    }
}
