namespace app.gui;

/// <summary>The name of the place that he has just come to, or of the boss there. It waits behind whatever opens, and makes room for a fight.</summary>
public sealed class AreaBanner : Component
{
    const float FadeFrames = 30, HoldFrames = 90, AwayFrames = 10;

    float age, alpha;

    public required Label AreaName { get; init; }

    /// <summary>A boss's name is a part of his fight.</summary>
    static bool isFight => GameManager.Instance is { GameMode: not GameMode.Boss } game && (game.isBattle
        || EnemyManager.Instance?.enemyWorks.Exists(static enemy => EnemyManager.isAlive(enemy) && (enemy.isAttack || enemy.hpRate < 1)) == true);

    /// <summary>It may wait behind the settings.</summary>
    protected override void OnStart() => Watch(static () => TextTable.language, _ => AreaName.Text = GUIManager.areaName);

    protected override void OnUpdate()
    {
        AreaName.Enabled = GUIScreen.top == null;
        if (!AreaName.Enabled) return;
        float step = DeltaTimeController.global;
        age += step;
        bool isHurried = isFight;
        if (isHurried) age = Math.Max(age, FadeFrames + HoldFrames);
        alpha = age < FadeFrames + HoldFrames ? Math.Min(alpha + step / FadeFrames, 1) : alpha - step / (isHurried ? AwayFrames : FadeFrames);
        AreaName.Alpha = Math.Max(alpha, 0);
        if (alpha <= 0) Object.Destroy();
    }
}
