namespace app.gui;

/// <summary>The enemy that was hit last: its name, its life, and a boss's stamina. It fades when that enemy has gone.</summary>
[Runs(Phase.Managers)]
public sealed class GUIEnemyLifeBar : Component
{
    const float HideFrames = 180, FadeFrames = 60, Near = 40;

    readonly record struct Board(CanvasGroup Group, Label Name, Figures Level, DelayedBar Life, Image? StaminaUpper);

    Board common, boss, shown;
    GUIPortalInformation caption = null!;
    PoolRef<Character> target;
    float hideTimer;
    bool isRefreshPending;

    /// <summary>A boss has a larger one, which leaves the bag's key beside the hero's board in sight.</summary>
    public static void add(SceneObject hud, GUIPortalInformation caption)
    {
        var (common, boss) = (make(hud, 178, false), make(hud, 190, true));
        hud.Add(new GUIEnemyLifeBar { common = common, boss = boss, shown = common, caption = caption });
    }

    static Board make(SceneObject hud, float width, bool isBoss)
    {
        var place = new SceneObject("Place", hud);
        place.Add(Grid.top(0, 12, width, 42));
        if (!isBoss) StepAside.add(place, Grid.topLeft(-6, 0, width + 12, 33), StepAside.Readable); // a boss is larger than his board
        var frame = new SceneObject("Enemy", place);
        frame.Add(Grid.fill());
        var group = frame.Add(new CanvasGroup { Alpha = 0, CatchesPointer = false });
        Widgets.picture(frame, InterfaceSprites.speech, Grid.topLeft(-6, 0, width + 12, isBoss ? 42 : 33));
        var name = Widgets.label(frame, "", Grid.topLeft(2, 3, width - 40, 14), isBoss ? Inks.Title : Inks.Body);
        (name.Wraps, name.Color) = (false, isBoss ? Inks.gold : name.Color);
        Widgets.label(frame, "Lv.", Grid.topRight(20, 4.5f, 20, 13), Inks.Small, TextAlign.Right).Color = Inks.quiet;
        var level = Widgets.figures(frame, "", Grid.topRight(2, 6, 17, 11));
        var life = DelayedBar.add(frame, Grid.topLeft(0, 19, width, isBoss ? 13 : 11), InterfaceSprites.redFill);
        return new(group, name, level, life, isBoss ? Widgets.bar(frame, Grid.topLeft(14, 31, width - 28, 7), InterfaceSprites.goldFill, 1) : null);
    }

    protected override void OnStart()
    {
        if (EnemyManager.Instance is { } enemies) enemies.onDamageHitHandler += onDamageHit;
        Watch(static () => TextTable.language, _ => { if (target.value is { } enemy) shown.Name.Text = enemy.getCharacterName(); });
        Watch(static () => SystemManager.current.layer, _ => hideTimer = shown.Group.Alpha = 0); // whoever was hit last is a floor behind
    }

    protected override void OnDestroy()
    {
        if (EnemyManager.Instance is { } enemies) enemies.onDamageHitHandler -= onDamageHit;
    }

    /// <summary>Comes before the damage is taken from its life, so that the loss can be seen.</summary>
    void onDamageHit(Character enemy)
    {
        if (SystemManager.current.isTutorial || GameManager.Instance is { GameMode: GameMode.SlimeFever }) return; // the match's own board stands there
        if (enemy != target.value)
        {
            shown.Group.Alpha = 0;
            (target, shown) = (enemy, enemy.isBoss ? boss : common);
            shown.Life.jump(enemy.hpRate);
            shown.Name.Text = enemy.getCharacterName();
            shown.Level.Write(enemy.level);
        }
        (shown.Group.Alpha, hideTimer, isRefreshPending) = (1, HideFrames, true);
    }

    protected override void OnLateUpdate()
    {
        if (hideTimer <= 0) return;
        var enemy = target.value;
        hideTimer = isPresent(enemy) ? HideFrames : hideTimer - DeltaTimeController.global;
        shown.Group.Alpha = Math.Clamp(hideTimer / FadeFrames, 0, 1 - caption.captionAlpha); // a portal's name stands in the same place
        if (enemy != null && shown.StaminaUpper is { } stamina)
            stamina.FillAmount = enemy.isTempStatusOld(CharacterStatus.Damage) || enemy.isDead ? 0 : enemy.durabilityRate;
        // Fire and spikes take life without a hit, and a boss who gets up again has not been hit yet.
        if (isRefreshPending || enemy != null && enemy.hpRate != shown.Life.Upper.FillAmount) shown.Life.set(enemy?.hpRate ?? 0);
        isRefreshPending = false;
    }

    /// <summary>Whoever is left behind is gone, too, as the man of straw in the village. A boss stays in mind.</summary>
    static bool isPresent(Character? enemy) => enemy is { Object.IsActiveInScene: true } && (enemy.isBoss || Camera.Main?.View.Sees(enemy.position, Near) != false);
}
