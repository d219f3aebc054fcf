namespace app.manager;

/// <summary>The battle log: the last things that happened, newest first. What is counted adds up on one line as long as more comes.</summary>
public sealed partial class GameManager
{
    const int BattleLogMax = 4;
    const float CountFrames = 60;
    const string Count = "[n]";
    const char OneOrMany = '|';

    record struct BattleLogEntry(int id, string text, string template, int count, float timer, Sprite? sign, bool isForBag);

    readonly BattleLogEntry[] battleLog = new BattleLogEntry[BattleLogMax];

    public int battleLogNum { get; private set; }

    int logUID;

    /// <summary>The next number; each line has one of its own, whatever stands there.</summary>
    public int getLogUID() => logUID++;
    public int getBattleLogID(int index) => battleLog[index].id;

    public string getBattleLog(int index) => battleLog[index].text;
    public Sprite? getBattleLogSign(int index) => battleLog[index].sign;

    /// <summary>Whether the line tells of gear that is better than what the hero wears.</summary>
    public bool isBattleLogForBag(int index) => battleLog[index].isForBag;

    /// <summary>
    /// A text with a count holds "[n]" where the sum is to stand, and before '|' what is said of a single one; a text without a count stays as it is.
    /// </summary>
    public void pushBattleLog(string text, int count = 0, Sprite? sign = null, bool isForBag = false)
    {
        int line = count > 0 ? Array.FindIndex(battleLog, entry => entry.timer > 0) : -1;
        if (line < 0)
        {
            Array.Copy(battleLog, 0, battleLog, 1, BattleLogMax - 1);
            battleLogNum = Math.Min(battleLogNum + 1, BattleLogMax);
            line = 0;
            battleLog[0] = new(getLogUID(), text, text, 0, 0, sign, isForBag);
        }
        if (count > 0)
        {
            ref var entry = ref battleLog[line];
            entry.count += count;
            string[] forms = entry.template.Split(OneOrMany);
            entry.text = forms[entry.count == 1 ? 0 : forms.Length - 1].Replace(Count, $"{entry.count}");
            entry.timer = CountFrames;
        }
        GameView.Instance?.reqUpdateBattleLog();
    }

    /// <summary>The player has opened the bag, so no line points there any more.</summary>
    public void onBagSeen()
    {
        foreach (ref var entry in battleLog.AsSpan()) entry.isForBag = false;
        GameView.Instance?.reqUpdateBattleLog();
    }

    /// <summary>Tells of each item that was sealed until now, one after the other.</summary>
    public async Task tellFinds(ItemData[] finds)
    {
        const int afterArrival = 60, apart = 30;
        await Frames(afterArrival);
        foreach (var item in finds.OrderBy(static item => item.price).TakeLast(BattleLogMax))
        {
            CommonDropItem.announceGear(item);
            await Frames(apart);
        }
    }

    void updateBattleLog()
    {
        foreach (ref var entry in battleLog.AsSpan()) if (entry.timer > 0) entry.timer -= DeltaTimeController.global;
    }
}
