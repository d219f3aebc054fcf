namespace app.gui;

/// <summary>What is learned in the field.</summary>
public sealed partial class GUITutorial
{
    async Task moveLessonAsync()
    {
        await showTextAsync(ScenarioMessageId.Tutorial_01, MoveSign.Action);
        MoveIn.Active = true;
        SEManager.Instance?.RequestSE(SE.warp);
        var drag = FingerMove.add(prompt.Object);
        await Until(() => isAt(MoveIn));
        drag.Destroy();
        await warpAsync(MoveOut);
    }

    async Task dodgeLessonAsync()
    {
        teach(InputButton.Dodge);
        await showTextAsync(ScenarioMessageId.Tutorial_02, "Dodge");
        DodgeIn.Active = true;
        guideTo(DodgeIn.Position);
        await Until(() => isAt(DodgeIn));
        await warpAsync(DodgeOut);
    }

    async Task treasureLessonAsync()
    {
        await showTextAsync(ScenarioMessageId.Tutorial_04);
        TBox.show();
        guideTo(TBox.position);
        await read();
        await showTextAsync(ScenarioMessageId.Tutorial_05, "AttackA");
        teach(InputButton.AttackA);
        using (EachFrame(updateFingerImage)) await Until(static () => inventory.bag.Count > 1);
        lockInput(InputButton.AttackA);
        await hideTextAsync();
    }

    async Task attackALessonAsync()
    {
        prompt.isPale = true;
        guideTo(chaserRestPoint);
        await showTextAsync(ScenarioMessageId.Tutorial_03);
        await read();
        await showTextAsync(ScenarioMessageId.Tutorial_12, "AttackA");
        await fightWith(InputButton.AttackA);
    }

    async Task attackBLessonAsync()
    {
        await showTextAsync(ScenarioMessageId.Tutorial_13, "AttackB");
        await fightWith(InputButton.AttackB);
    }

    /// <summary>
    /// The button is there before the enemies are: it wants to be tried. Whoever keeps to the other weapon or only taps a bow is pointed to the words.
    /// </summary>
    async Task fightWith(InputButton button)
    {
        var other = (InputButton.AttackA | InputButton.AttackB) & ~button;
        teach(button);
        await read();
        using (EachFrame(() => { if (isLetGoEarly || AppInput.Instance!.isMenuTrigger(other)) prompt.blink(); })) await fightAsync();
        lockInput(button);
        await hideTextAsync();
    }

    /// <summary>He was drawing his bow, and no arrow flies.</summary>
    static bool isLetGoEarly =>
        !AppInput.Instance!.isAttackBOn && player.isTempStatusOld(CharacterStatus.Charge) && player.isState(PlayerStateId.RunBow);

    async Task potionLessonAsync()
    {
        Chaser.setPlayerChase(true);
        if (player.hp > player.maxHP / 2) player.hurt(player.hp - player.maxHP / 2, true); // whoever has suffered enough already needs no more
        await showTextAsync(ScenarioMessageId.Tutorial_14, "Potion");
        teach(InputButton.Potion);
        await Until(static () => player.potion == 0 || player.isMaxHp);
        lockInput(InputButton.Potion);
        await hideTextAsync();
    }
}
