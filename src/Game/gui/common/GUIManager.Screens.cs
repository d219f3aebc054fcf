using app.gui;

namespace app.manager;

/// <summary>What opens over the game, and what the game asks the player.</summary>
public sealed partial class GUIManager
{
    /// <summary>The box for everybody's questions.</summary>
    public GUIMessageBox? commonMB { get; private set; }

    /// <summary>The mark over an enemy that tells what it is about to do.</summary>
    public void requestNotice(Character character) { }

    public void reqUpdateBattleLog() { }

    /// <summary>The hero could use something: told anew in every frame, until the buttons have been drawn.</summary>
    public bool isInteract { get; set; }

    /// <summary>To or from black within half a second.</summary>
    public void reqFade(bool isFadeIn, Action? onComplete = null) => onComplete?.Invoke();

    /// <summary>Another scene or floor is coming: nothing can be clicked until it is there.</summary>
    public void onAreaChange() { }
    public void onAreaChangeFinished() { }

    public void showMessage(string text, string title, Action<bool>? onClosed = null, Func<bool>? closeCondition = null) { }

    public void dispFood() { }

    /// <summary>The place is won: shows what the run has brought.</summary>
    public void stageCleared() { }

    public Task requestCommonMessageBox(Action onYes, Action onNo, string message) => Task.CompletedTask;

    /// <summary>"3F" beside the map.</summary>
    public int floor { set { } }
}
