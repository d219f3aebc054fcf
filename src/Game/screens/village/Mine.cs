namespace app;

/// <summary>A seam in the rock that gives shards for orbs. What it gives next is settled by the saved game.</summary>
public sealed class Mine : InteractableBase
{
    const ushort Price = 4;
    const int Yield = 20, Plain = 5, LinesTold = 4;

    static GameData game => GameData.current;

    /// <summary>Rock all around keeps the hero further off than from other things.</summary>
    public override float range => 48;

    public override InteractLockType lockType => game.orbs < Price ? InteractLockType.InventoryFull : InteractLockType.None;

    public override void onInteract()
    {
        if (GUIManager.Instance is { } screen)
            screen.Run(() => screen.requestCommonMessageBox(digAndLog, null, TextTable.getMessage(ScenarioMessageId.Mine_Confirm), ThingSprites.orb));
    }

    /// <summary>Takes the orbs and puts the shards into the bag.</summary>
    public static Dictionary<MaterialId, int> dig()
    {
        game.spendOrbs(Price);
        var random = new SeededRandom(game.mineSeed);
        game.mineSeed = RandomUtil.shared.Next();
        var found = new Dictionary<MaterialId, int> { [MaterialId.Base] = Plain };
        for (int i = Plain; i < Yield; i++)
        {
            var id = (MaterialId)random.Next(0, (int)MaterialId.MaterialNum);
            found[id] = found.GetValueOrDefault(id) + 1;
        }
        foreach (var (id, count) in found) game.inventory.addMaterial(id, count);
        SystemManager.current.requestSave();
        return found;
    }

    /// <summary>The log has room for what there is most of.</summary>
    static void digAndLog()
    {
        foreach (var (id, count) in dig().OrderByDescending(static one => one.Value).Take(LinesTold).Reverse())
            GameManager.Instance?.pushBattleLog($"{TextTable.getMaterialName(id)} x{count}", sign: Assets.Get(ThingSprites.materials[(int)id]));
        SEManager.Instance?.RequestSE(SE.boxBreaks);
    }
}
