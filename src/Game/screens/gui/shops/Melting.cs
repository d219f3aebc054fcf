namespace app.gui;

/// <summary>How many of each material are to become gems.</summary>
public sealed class Melting
{
    readonly int[] sellCount = new int[(int)MaterialId.MAX];

    static GameData game => GameData.current;

    public int this[MaterialId id]
    {
        get => sellCount[(int)id];
        set => sellCount[(int)id] = Math.Clamp(value, 0, game.inventory.getMaterial(id));
    }

    public long totalGem => sellCount.Select(static (count, id) => (long)count * ParameterMaster.getMaterialValue(id)).Sum();

    public void clear() => Array.Clear(sellCount);

    public void sell()
    {
        game.addMoney((uint)totalGem);
        for (int id = 0; id < sellCount.Length; id++) // no more than a byte can be taken away at once
            for (int left = sellCount[id]; left > 0; left -= byte.MaxValue) game.inventory.subMaterial((MaterialId)id, Math.Min(left, byte.MaxValue));
        clear();
    }
}
