namespace app;

/// <summary>
/// Whoever has said his piece is brief from then on, and says something else each time. Riz begins with what she has noticed since the hero was last
/// at home.
/// </summary>
public static class SmallTalk
{
    static readonly TimeSpan away = TimeSpan.FromDays(2);

    static readonly Dictionary<NPCId, int> turns = [];
    static bool isGreeted;

    /// <summary>Something has happened that is worth a word at home. The latest counts.</summary>
    public static void addNews(ScenarioMessageId happened) => (GameData.current.news, isGreeted) = (happened, true);

    /// <param name="place">Where one speaks with him, as his lines name it. Nobody is welcomed home anywhere else.</param>
    public static bool hasNews(NPCId who, int place = Lines.home) => who == NPCId.Riz && place == Lines.home && findNews() != ScenarioMessageId.None;

    /// <summary>The news as long as there are any, then his next remark; after the last one comes his line once more.</summary>
    public static string next(NPCDefine.NPC who, ScenarioMessageId line, int place = Lines.home)
    {
        if (hasNews(who.id, place)) return TextTable.getMessage(findNews()) + lessonHint() + goalHint();
        string[] remarks = TextTable.getSmallTalk(who.nameID);
        int turn = turns.GetValueOrDefault(who.id);
        turns[who.id] = (turn + 1) % (remarks.Length + 1);
        return turn < remarks.Length ? remarks[turn] : TextTable.getMessage(line);
    }

    /// <summary>He has just told something new. If his line's turn is next, a remark comes first, or he would repeat himself.</summary>
    public static void skipLine(NPCDefine.NPC who)
    {
        if (turns.GetValueOrDefault(who.id) == TextTable.getSmallTalk(who.nameID).Length) turns.Remove(who.id);
    }

    /// <summary>The news have been heard to their end: from now on the others know them, too.</summary>
    public static void endNews()
    {
        var happened = findNews();
        addNews(ScenarioMessageId.None);
        GameData.current.setMessageFlag((int)happened);
    }

    /// <summary>Whoever brings home orbs and has never learned anything for them hears who teaches.</summary>
    static string lessonHint()
    {
        var hero = GameData.current.inventory.hero;
        bool isTaught = Enum.GetValues<SkillKind>().Any(skill => hero.getSkillLevel(hero.classId, (int)skill) > 0);
        return isTaught || GameData.current.orbs < ParameterMaster.getLessonPrice(0) ? "" : $"\n\n{TextTable.getMessage(ScenarioMessageId.News_Orbs)}";
    }

    /// <summary>On a page of its own: where the story goes on.</summary>
    static string goalHint()
    {
        var goal = WorldmapResource.Data.Where(static place => place.isGoal && !place.isCleared && place.unlock().isVisible).MinBy(static place => place.Level);
        return goal == null ? "" : $"\n\n{TextTable.getMessage(ScenarioMessageId.News_Next).Replace("[x]", goal.title)}";
    }

    /// <summary>Who comes home through the last gate is never forgotten. Whoever comes back from a holiday hears that nothing was lost.</summary>
    static ScenarioMessageId findNews()
    {
        if (GameData.current.isCleared(PlaceId.Dolu) && !GameData.current.isMessageFlag((int)ScenarioMessageId.News_Gate)) return ScenarioMessageId.News_Gate;
        if (GameData.current.news is not ScenarioMessageId.None and var happened) return happened;
        if (isGreeted || SystemManager.current.saves?.gameDataSave.loadedTime is not { } last) return ScenarioMessageId.None;
        return TimeProvider.System.GetUtcNow() - last > away ? ScenarioMessageId.News_Away : ScenarioMessageId.None; // by the clock that dates files
    }
}
