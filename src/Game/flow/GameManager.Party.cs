namespace app.manager;

/// <summary>What concerns the whole party.</summary>
public sealed partial class GameManager
{
    /// <summary>One potion heals everybody. It is kept while nobody needs it.</summary>
    public void applyPotion()
    {
        if (primaryPlayer is not { potion: > 0 } hero || isPLFullHP) return;
        foreach (var player in players) if (player is { isDead: false }) player.healHPPotion();
        SEManager.Instance?.RequestSE(SE.heal);
        hero.data.usePotion();
    }
}
