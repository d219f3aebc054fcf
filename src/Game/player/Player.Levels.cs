namespace app;

/// <summary>Experience and levels.</summary>
public partial class Player
{
    const int LastLevel = 50;

    public ulong exp => characterData.exp;

    /// <summary>The total at which the next level is reached.</summary>
    public ulong nextExp => ParameterMaster.getLevelExp(level);

    /// <summary>However many levels it brings, he is healed once.</summary>
    public void addExp(int amount)
    {
        GameManager.Instance?.pushBattleLog($"{amount} {TextTable.getWord(Word.Experience)}");
        if (level >= LastLevel) return;
        characterData.exp += (ulong)amount;
        int before = level;
        while (level < LastLevel && exp >= nextExp) level++;
        if (level > before) levelUp();
    }

    /// <summary>Puts him at the beginning of a level.</summary>
    public void setLevel(int wanted)
    {
        level = Math.Clamp(wanted, 1, LastLevel);
        characterData.exp = level > 1 ? ParameterMaster.getLevelExp(level - 1) : 0;
        initializeMaxHP(calcMaxHP() + vitality);
        if (!isDead) fillHP();
    }

    void levelUp()
    {
        initializeMaxHP(calcMaxHP() + vitality);
        if (!isDead) fillHP();
        GameManager.Instance?.pushBattleLog(TextTable.getWord(Word.LevelUp));
        SEManager.Instance?.RequestSE(SE.levelUp);
        requestEffect(HeroEffects.LevelUp);
    }
}
