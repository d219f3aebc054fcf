/*
 * Counts frame by frame how a hero fares and turns the counts into text. Each call of write
 * compares his life and potions with those kept from the frame before, so a drop becomes a wound
 * or a drunk potion. Between heroes turnPage clears that memory, while fights, hits and wounds run
 * on for tell.
 */
namespace app.debug;

/// <summary>How somebody fares in a place: how long he fights, what he drinks, and who hurts him by what.</summary>
sealed class RunDiary
{
    const int LastWounds = 4;
    const float Minute = 3600, Second = 60;

    readonly Dictionary<string, (int hits, int life)> wounds = [];
    readonly Queue<string> last = [];
    float least = 1;
    int fights, fought, fight, longest, boss, hits, potions, life, bottles;

    /// <summary>In every frame of play.</summary>
    public void write(Player hero)
    {
        bool isFighting = GameManager.Instance is { isBattle: true } or { isBossBattle: true };
        if (isFighting && fight == 0) fights++;
        fight = isFighting ? fight + 1 : 0;
        if (isFighting) fought++;
        if (GameManager.Instance is { isBossBattle: true }) boss++;
        longest = Math.Max(longest, fight);
        least = Math.Min(least, hero.hpRate);
        // At the start and after turnPage life is 0, so a fresh hero's first frame adds no wound.
        if (hero.hp < life) addWound(nameWound(hero), life - hero.hp);
        if (hero.potion < bottles) potions++;
        (life, bottles) = (hero.hp, hero.potion);
    }

    /// <summary>The next hero comes unhurt.</summary>
    public void turnPage() => (life, bottles, fight, boss) = (0, 0, 0, 0);

    /// <summary>What stood before the end, the last blow at its end.</summary>
    public string tellEnd() => $"by {string.Join(", ", last)}";

    /// <summary>
    /// Counts are frames: 7200 fought in 4 fights give 2.0 minutes and 30 seconds each. Without a
    /// fight the divisor stays 1.
    /// </summary>
    public string tell() => $"{fought / Minute:0.0} minutes in {fights} fights, {fought / Second / Math.Max(fights, 1):0} seconds each and {longest / Second:0} at most, "
        + $"{boss / Second:0} with the boss, {potions} potions, {least:0%} of his life at worst, {hits} hits: "
        + string.Join(", ", wounds.OrderByDescending(wound => wound.Value.life).Take(8).Select(wound => $"{wound.Key} {wound.Value.hits}x{wound.Value.life}"));

    void addWound(string name, int lost)
    {
        hits++;
        var (times, sum) = wounds.GetValueOrDefault(name);
        wounds[name] = (times + 1, sum + lost);
        last.Enqueue($"{name} {lost}");
        if (last.Count > LastWounds) last.Dequeue();
    }

    static string nameWound(Player hero)
    {
        // Without either flag the loss isn't laid to damageInfo.
        if (!hero.isTempStatus(CharacterStatus.DamageHit) && !hero.isTempStatusOld(CharacterStatus.DamageHit)) return "poison or spikes";
        if (hero.damageInfo.attacker is not { } attacker) return "nobody";
        var owner = attacker.topOwner;
        // Whoever strikes in person is named with his state, anything he owns with its damage
        // data.
        return $"{owner.Object.Name}/{(attacker == owner ? owner.currentState?.name : hero.damageInfo.data?.Name)}";
    }
}
