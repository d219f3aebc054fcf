namespace app.manager;

/// <summary>What concerns the whole party.</summary>
public sealed partial class GameManager
{
    public void revive()
    {
        foreach (var player in players) if (player.Exists()) player.revive();
    }

    public void recovery(float percent)
    {
        foreach (var player in players) if (player.Exists()) player.recovery(percent);
    }

    /// <summary>Moves the party, or all but the hero, to a place.</summary>
    public void warpPlayers(Vector3 place, bool skipPrimary = false, bool resetCamera = false)
    {
        foreach (var player in players) if (player.Exists() && !(skipPrimary && player == primaryPlayer)) player.warp(place);
        if (resetCamera) finishMoveTimer = 0; // where the last enemy fell is out of sight
        if (resetCamera && gameCamera.Exists() && primaryPlayer is { } hero) gameCamera.reset(hero);
        requestAppear(place);
    }

    /// <summary>Somebody has a scratch, or is a companion who was beaten.</summary>
    public bool isHealingOfUse => Array.Exists(players, static player => player.Exists() && !player.isMaxHp);

    /// <summary>One potion heals everybody, and helps up a companion who was beaten. It is kept while nobody needs it.</summary>
    public void applyPotion()
    {
        if (primaryPlayer is not { potion: > 0 } hero || !isHealingOfUse) return;
        foreach (var player in players) if (player.Exists()) player.healHPPotion();
        SEManager.Instance?.RequestSE(SE.heal);
        hero.data.usePotion();
    }
}
