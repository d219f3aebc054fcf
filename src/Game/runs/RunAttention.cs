namespace app.debug;

/// <summary>
/// What somebody sees who meets a boss for the first time: none of his blows before he has felt or seen it a few times, and afterwards most of them.
/// He remembers them when he tries again.
/// </summary>
sealed class RunAttention(bool isNewcomer)
{
    const int Lessons = 2;
    const float Care = 0.75f;

    static readonly Dictionary<(Type, string), int> lessons = [];
    readonly Dictionary<GameModel, (int act, bool isSeen)> noticed = [];

    public bool sees(GameModel thing)
    {
        if (!isNewcomer || thing.currentState is not { } state || thing.topOwner is not Character { isBoss: true }) return true;
        int act = HashCode.Combine(state.id, state.entries);
        if (noticed.TryGetValue(thing, out var known) && known.act == act) return known.isSeen;
        var lesson = (thing.GetType(), state.name);
        int learned = lessons.GetValueOrDefault(lesson);
        lessons[lesson] = learned + 1;
        bool isSeen = learned >= Lessons && RandomUtil.chance(RandomUtil.shared, Care);
        noticed[thing] = (act, isSeen);
        return isSeen;
    }
}
