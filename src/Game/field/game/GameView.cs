namespace app.manager;

/// <summary>
/// What play shows the player and asks him. The screens implement it; without screens, play goes on unseen and no question is answered.
/// </summary>
public abstract class GameView : Singleton<GameView>
{
    /// <summary>Shows an amount near a place in the field. A steady one doesn't flash; a mark stands beside it, 1 or 2.</summary>
    public abstract void requestNumber(Vector3 position, int value, Vector4 color, float scale = 1, bool isSteady = false, int mark = 0);

    /// <summary>The mark over an enemy that tells what it is about to do.</summary>
    public abstract void requestNotice(Character character);

    /// <summary>Life and level over somebody of whom the hero should know.</summary>
    public abstract void requestLifeBar(Character character);

    /// <summary>A name that follows a thing, so many units above it.</summary>
    public abstract void requestCommonTest(SceneObject target, string text, float offset);

    public abstract void reqUpdateBattleLog();

    /// <summary>The hero could use something: told anew in every frame.</summary>
    public abstract bool isInteract { set; }

    /// <summary>Somebody speaks. It closes by itself once the condition holds; the answer is whether he was heard to the end.</summary>
    public abstract void showMessage(string text, string title, Action<bool>? onClosed = null, Func<bool>? closeCondition = null);
    public abstract void showMessageMini(string text, Action<bool>? onClosed = null, Func<bool>? closeCondition = null);

    /// <summary>The game stands still until the box has closed, and longer if the answer has opened something.</summary>
    public abstract Task requestCommonMessageBox(Action? onYes, Action? onNo, string message, SpriteId? picture = null);

    /// <summary>Asked at the goal of a place.</summary>
    public abstract void stageCleared();

    public abstract void dispFood();
    public abstract void dispShop();

    /// <summary>The offer of a companion, who appears at that place.</summary>
    public abstract void dispSummonPortal(Vector3 position, Action onSummoned);

    /// <summary>To or from black within half a second.</summary>
    public abstract void reqFade(bool isFadeIn, Action? onComplete = null);

    /// <summary>Another scene or floor is coming: nothing can be clicked until it is there.</summary>
    public abstract void onAreaChange();
    public abstract void onAreaChangeFinished();
}
