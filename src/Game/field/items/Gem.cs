/*
 * Gives the hero money or a single orb, as isGem says. It is attracted to him and spins. The
 * amount and isGem are set after initialize and before the first update, which chooses the picture
 * from them.
 */
namespace app;

/// <summary>Money: a gem of some worth, or one orb.</summary>
public sealed class Gem : DropItem
{
    /// <summary>
    /// The least worth for each larger picture; anything under 10 has the first.
    /// </summary>
    static readonly int[] tiers = [10, 50, 250, 1250];

    /// <summary>What the gem is worth.</summary>
    public int num { get; set; } = 1;
    /// <summary>
    /// False makes it an orb, which counts as one whatever num is.
    /// </summary>
    public bool isGem { get; set; }

    public override void initialize()
    {
        // The base clears these flags, so it must go first.
        base.initialize();
        isSpinning = isAttracted = isGem = true;
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        // The number of limits reached is the index: 60 reaches 10 and 50 and gives gems[2], while
        // 1250 gives gems[4], so five pictures are needed.
        Renderer.Sprite = Assets.Get(isGem ? ThingSprites.gems[tiers.Count(least => num >= least)] : ThingSprites.orb);
    }

    protected override void applyPickup()
    {
        if (isGem) GameData.current.addMoney((uint)num);
        else GameData.current.addOrbs(1);
    }

    public override void onPickup()
    {
        // A dummy was credited by directPickup already and only announces itself.
        if (!isDummy) applyPickup();
        SEManager.Instance?.RequestSE(SE.gem);
        if (isGem) GameManager.Instance?.pushBattleLog($"1 {TextTable.getWord(Word.Gem)}|[n] {TextTable.getWord(Word.Gems)}", num, Assets.Get(InterfaceSprites.gem));
        else GameManager.Instance?.pushBattleLog("1 " + TextTable.getWord(Word.Orb), 0, Assets.Get(InterfaceSprites.orb));
    }
}
