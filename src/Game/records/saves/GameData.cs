namespace app;

/// <summary>
/// The whole saved progress of one game. Its own fields stand at the start of the save file, the achievements, the run, the inventory and
/// the storage box at fixed places behind them.
/// </summary>
public sealed partial class GameData : SaveRecord
{
    // The file has little room for it, and the backend chooses it.
    const int LongestObjectId = 64;

    /// <summary>The game being played; loading and the tutorial put another in its place.</summary>
    public static GameData current { get; set; } = new();

    public AchievementReporter achievements { get; } = new();
    public InventoryData inventory { get; } = new();
    public StorageData storage { get; } = new();

    public ulong money { get; private set; } = 100;
    public ushort orbs { get; private set; }

    /// <summary>The text language: 0 Japanese, 1 English, 2 Traditional Chinese, 3 Korean.</summary>
    public byte language { get; set; } = 1;

    /// <summary>Who plays: a GUID made with the game.</summary>
    public string userId { get; set; } = "";

    /// <summary>Where the backend keeps the hero; empty before the first upload.</summary>
    public string characterObjectId { get; set => field = value.Length <= LongestObjectId ? value : ""; } = "";

    /// <summary>The world-map node of the current or last run.</summary>
    public PlaceId currentNodeId { get; set; }

    /// <summary>The node last chosen on the world map.</summary>
    public PlaceId selectedNodeId { get; set; }

    /// <summary>Where the run stands to which all of this belongs; none at home.</summary>
    public SuspendData? run { get; set; }

    /// <summary>Another one for each save.</summary>
    public int saveNumber { get; set; }

    public void addMoney(uint n) => money = Math.Min(money + n, long.MaxValue);
    public void spendMoney(uint n) => money -= Math.Min(money, n);
    public void addOrbs(ushort n) => orbs = (ushort)Math.Min(orbs + n, ushort.MaxValue);
    public void spendOrbs(ushort n) => orbs -= Math.Min(orbs, n);

    public void addDefeat() => achievements.addDefeat();
}
