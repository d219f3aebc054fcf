namespace app.gui;

/// <summary>What the lessons are made of.</summary>
public sealed partial class GUITutorial
{
    void lockInput(InputButton bits) => inputMask |= bits;
    void unlockInput(InputButton bits) => inputMask &= ~bits;

    /// <summary>Opens a button and points at it.</summary>
    void teach(InputButton button)
    {
        unlockInput(button);
        SEManager.Instance?.RequestSE(SE.warp);
        pointFinger(button);
    }

    void pointFinger(InputButton button) => finger.target = GUIManager.Instance?.findButton(button);

    /// <summary>Points at the button that uses things while there is something to be used.</summary>
    void updateFingerImage() => pointFinger(GUIManager.Instance is { isInteractMode: true } ? InputButton.AttackA : InputButton.None);

    Task showTextAsync(ScenarioMessageId id, string? action = null) => prompt.showTextAsync(id, action, Lifetime);

    Task hideTextAsync()
    {
        finger.target = null;
        return prompt.hideTextAsync(Lifetime);
    }

    /// <summary>As long as somebody needs who reads slowly. A press is enough for the others.</summary>
    Task read()
    {
        isRead = false;
        return wait(ReadingFrames, input => isRead || input.isSubmit || input.isCancel);
    }

    /// <summary>A breath between two lessons, for those who take one.</summary>
    Task waitForAnyInput() => wait(tutorial_delay, static input => input.isMoveInput || input.isSubmit || input.isCancel);

    Task wait(int frames, Func<AppInput, bool> isEnough) =>
        Until(() => GameManager.Instance is { isPause: false } && (--frames <= 0 || AppInput.Instance is { } input && isEnough(input)));

    static bool isAt(SceneObject goal)
    {
        const float reach = 32;
        var away = goal.Position - player.position;
        return (player.isState(PlayerStateId.Wait) || player.isState(PlayerStateId.Run)) && away.AsVector2().Length() <= reach;
    }

    /// <summary>Everybody goes to another place; it stays dark until they arrive.</summary>
    async Task warpAsync(SceneObject place)
    {
        GameManager.Instance!.onAreaChange();
        await Task.WhenAll(hideTextAsync(), GUIManager.Instance!.reqFadeAsync(false, Lifetime));
        GameManager.Instance.warpPlayers(place.Position, resetCamera: true);
        Chaser.setPlayerChase(true);
        Chaser.resetPosition();
        await arriveAsync();
    }

    Task arriveAsync()
    {
        GameManager.Instance!.reqWarpEffect(player);
        player.exitGatejump();
        return GUIManager.Instance!.reqFadeAsync(true, Lifetime);
    }

    void guideTo(Vector3 place)
    {
        Chaser.setPlayerChase(false);
        Chaser.position = place;
    }

    /// <summary>The spark flies before him and never out of his sight.</summary>
    void leadTo(Vector3 place)
    {
        const float ahead = 200;
        var way = place - player.position;
        guideTo(player.position + way * MathF.Min(ahead / way.Length(), 1));
    }

    /// <summary>They come, and the fight lasts until the last of them has fallen.</summary>
    async Task fightAsync()
    {
        var waits = spawnEnemies();
        await Until(() => waits.TrueForAll(static slot => slot.isDestroyed()));
        foreach (var slot in waits) slot.dispose();
    }

    List<EnemyWait> spawnEnemies()
    {
        var waits = new List<EnemyWait>();
        foreach (var marker in Enemies)
        {
            if (GameManager.Instance!.requestEnemyWait() is not { } slot) continue;
            slot.initializeDirect(marker.Position, TutorialEnemy);
            slot.activate();
            waits.Add(slot);
        }
        return waits;
    }

    /// <summary>For whoever has come back from home to take the steps once more. The bag has a way of its own.</summary>
    void addWayHome(SceneObject area)
    {
        var home = Widgets.button(area, TextTable.getSystem(SystemText.GoHome), Grid.topRight(12, 12, 112, 22), InterfaceSprites.home, Inks.Small, 17);
        home.CanBeSelected = false;
        home.onClicked = SystemManager.current.loadSanctuary;
        var key = Widgets.key(home.Object, "Pause", Rect.At(new(1, 0.5f), -5 * Grid.Pixel, 0, 18 * Grid.Pixel, 19 * Grid.Pixel));
        Watch(static () => GUIScreen.top == null, isShown => home.Object.Active = isShown);
        Watch(() => (inputMask & InputButton.Pause) != 0, isWayHome => key.Object.Active = isWayHome);
    }
}
