namespace app.manager;

/// <summary>The last things that happened, the newest first. A text that comes again soon is counted up instead of repeated.</summary>
public sealed partial class GameManager
{
    const int MostLines = 4;
    const float MergeFrames = 60;

    readonly (string text, int count)[] battleLog = new (string, int)[MostLines];
    float battleLogTimer;

    public int battleLogNum { get; private set; }

    public string getBattleLog(int index) => battleLog[index] is (var text, > 1 and var count) ? $"{text} x{count}" : battleLog[index].text;

    public void pushBattleLog(string text, int count = 1)
    {
        if (battleLogNum > 0 && battleLogTimer > 0 && battleLog[0].text == text) battleLog[0].count += count;
        else
        {
            Array.Copy(battleLog, 0, battleLog, 1, MostLines - 1);
            battleLog[0] = (text, count);
            battleLogNum = Math.Min(battleLogNum + 1, MostLines);
        }
        battleLogTimer = MergeFrames;
        GUIManager.Instance?.reqUpdateBattleLog();
    }
}
