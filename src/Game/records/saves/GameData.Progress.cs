namespace app;

partial class GameData
{
    readonly byte[] messageFlags = new byte[256], clearedNodes = new byte[128], visitedNodes = new byte[128];

    /// <summary>Raised when a story or message flag was set: people in the village may have something new to say.</summary>
    public static event Action? onFlagsChanged;

    public GameFlag flags { get; private set; }

    /// <summary>What has happened since the hero was last at home, until Riz has told it. It is kept behind the flags of all messages.</summary>
    public ScenarioMessageId news
    {
        get => (ScenarioMessageId)messageFlags[^1] is >= ScenarioMessageId.News_Fell and <= ScenarioMessageId.News_Slimes and var untold
            ? untold : ScenarioMessageId.None;
        set => messageFlags[^1] = (byte)value;
    }

    public bool isFlag(GameFlag bits) => (flags & bits) == bits;

    public void setFlag(GameFlag bits)
    {
        flags |= bits;
        onFlagsChanged?.Invoke();
    }

    public bool isClassUnlocked(PlayerClass playerClass) => playerClass switch
    {
        PlayerClass.Fighter => true,
        PlayerClass.Warrior => isFlag(GameFlag.Class_Warrior),
        PlayerClass.Wizard => isFlag(GameFlag.Class_Wizard),
        _ => false,
    };

    public bool isMessageFlag(int id)
    {
        if (id >= messageFlags.Length * 8) Log.Error("Save", $"不正なメッセージID {id}"); // no message has this number
        return isSet(messageFlags, id);
    }

    public void setMessageFlag(int id)
    {
        set(messageFlags, id);
        onFlagsChanged?.Invoke();
    }

    public bool isCleared(PlaceId node) => isSet(clearedNodes, (int)node);
    public bool isVisited(PlaceId node) => isSet(visitedNodes, (int)node);
    public void setVisited(PlaceId node) => set(visitedNodes, (int)node);

    /// <summary>Whether the node is cleared now for the first time, which earns an orb.</summary>
    public bool setCleared(PlaceId node, bool noOrb)
    {
        if (isCleared(node) || !set(clearedNodes, (int)node)) return false;
        if (!noOrb) addOrbs(1);
        return true;
    }

    /// <summary>Gives back what has come to light.</summary>
    public ItemData[] unsealBagItems()
    {
        ItemData[] found = [.. inventory.bag.Where(static item => item.isSealed)];
        foreach (var item in found) item.clearFlag(ItemFlag.Sealed);
        inventory.bag.RemoveAll(found.Contains);
        inventory.bag.AddRange(found); // the latest that he has come by
        return found;
    }

    /// <summary>No node stands for <see cref="ProgressFlag.Default"/>, so it is never reached here: callers for which it means "always" test for it first.</summary>
    public bool isProgress(ProgressFlag flag)
    {
        var (node, cleared) = ParameterMaster.progressFlagNodes[flag];
        return cleared ? isCleared(node) : isVisited(node);
    }

    static bool isSet(byte[] bits, int id) => id >= 0 && id / 8 < bits.Length && (bits[id / 8] >> id % 8 & 1) != 0;

    static bool set(byte[] bits, int id)
    {
        if (id < 0 || id / 8 >= bits.Length) return false;
        bits[id / 8] |= (byte)(1 << id % 8);
        return true;
    }
}
