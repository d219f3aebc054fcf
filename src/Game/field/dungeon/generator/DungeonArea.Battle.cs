namespace app;

/// <summary>Whoever enters a room with enemies stays until they are beaten.</summary>
public sealed partial class DungeonArea
{
    const int HordeSize = 10, HordeAtOnce = 4;
    const float HordeFrames = 60;

    readonly List<EnemyWait> slots = [];
    readonly List<TreasureBox> chests = [];
    int shown;
    bool isSecondWave;
    float hordeTimer;

    /// <summary>The fight is on, or over.</summary>
    public bool isLocked { get; private set; }
    public bool isCleared { get; private set; }

    /// <summary>The fight is for the chest.</summary>
    public bool hasChests => chests.Count > 0;

    public void update(GameManager game, Vector3 hero)
    {
        if (!isDiscovered && contains(hero)) discover(game);
        if (isCleared) return;
        switch (kind)
        {
            case AreaKind.Enemy or AreaKind.Boss or AreaKind.LastBattle or AreaKind.ChallengeElite:
                if (isLocked) fight(game);
                else if (isDiscovered && kind != AreaKind.ChallengeElite) enter(game, hero);
                break;
            case AreaKind.ChallengeHorde when isLocked:
                feedHorde(game);
                break;
        }
    }

    void discover(GameManager game)
    {
        isDiscovered = true;
        if (kind != AreaKind.Goal || floor.isExplored) return;
        string news = TextTable.getSystem(SystemText.MapLeadsHere).Replace("[x]", $"{floor.floor}");
        game.pushBattleLog(news, sign: Assets.Get(InterfaceSprites.markers[(int)MapMarkerKind.Portal]));
    }

    void enter(GameManager game, Vector3 hero)
    {
        game.warpPlayers(hero, skipPrimary: true);
        startFight();
    }

    void startFight()
    {
        if (isLocked) return;
        foreach (var slot in slots) slot.activate();
        isLocked = true;
    }

    void fight(GameManager game)
    {
        if (slots.Exists(static slot => !slot.isDestroyed())) confine(game);
        else if (kind == AreaKind.LastBattle && !isSecondWave) sendSecondWave();
        else
        {
            win(game);
            game.setFinishMove();
        }
    }

    void win(GameManager game)
    {
        (isCleared, isLocked) = (true, false);
        foreach (var player in game.players) if (player.Exists()) player.leaveRestricter();
        foreach (var chest in chests) if (chest.Exists()) chest.unlock();
        chests.Clear();
    }

    /// <summary>The same places again, for stronger ones.</summary>
    void sendSecondWave()
    {
        (isSecondWave, excluded) = (true, 0);
        int bonus = drawLevelBonus();
        foreach (var slot in slots)
        {
            fill(slot, level + bonus, slot.Object.Position, CharacterFlags.None, layer + 7);
            slot.activate();
        }
    }

    /// <summary>They come one by one, and never more than four at once.</summary>
    void feedHorde(GameManager game)
    {
        confine(game);
        if (shown == HordeSize)
        {
            if (slots.TrueForAll(static slot => slot.isUnused || slot.isDestroyed())) win(game);
            return;
        }
        hordeTimer -= DeltaTimeController.enemy;
        if (hordeTimer >= 0 || slots.Count(static slot => !slot.isAvailable()) >= HordeAtOnce) return;
        int first = random.Next(0, slots.Count);
        for (int i = 0; i < slots.Count; i++)
        {
            var slot = slots[(first + i) % slots.Count];
            if (!slot.isAvailable()) continue;
            slot.show();
            (shown, hordeTimer) = (shown + 1, HordeFrames);
            return;
        }
    }

    void confine(GameManager game)
    {
        foreach (var player in game.players) if (player.Exists()) player.setResricter(low, high - low);
    }
}
