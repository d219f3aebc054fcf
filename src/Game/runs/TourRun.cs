/*
 * Plays a place from the map until the hero is home again and reports how it went. conquer and
 * play go through read, which checks the line and returns the flow play; shop sets the shopper
 * that play visits after each defeat. Each step, play either gets past an open result or lets a
 * RunExplorer act for the present hero. The counter of defeats and the shopper are static: the
 * shopper stays from one line to the next, while the defeats start again at 0.
 */
using app.gui;
using Steps = System.Collections.Generic.IEnumerable<int>;

namespace app.debug;

/// <summary>Plays whole places of the world map as the story leads through them: by the ways, the fights and the portals of the game.</summary>
public static class TourRun
{
    const int Beat = 40, SafeFrames = 2;

    static int defeats;
    /// <summary>
    /// Null until a shop line has run, and then nothing is bought after a defeat.
    /// </summary>
    static RunShopper? shopper;

    public static void register()
    {
        RunState.offer("defeats", () => defeats);
        RunCommands.add("conquer", line => read(line, true, true));
        RunCommands.add("play", line => read(line, isOn(line, 3, "hasty", "careful"), false, isOn(line, 4, "newcomer")));
        RunCommands.add("shop", line =>
        {
            bool shoots = isOn(line, 1, "shooter", "melee"), forges = isOn(line, 2, "forge");
            return _ =>
            {
                shopper = new RunShopper(shoots, forges);
                shopper.visit(GameManager.getWorldLevel());
                return RunCommands.waitSteps(1);
            };
        });
    }

    static SystemManager system => SystemManager.current;

    /// <summary>
    /// A missing word or the other word gives false, the wanted word true, and anything else a
    /// fault. So for hasty and careful, "careful" is false and "quick" stops the run.
    /// </summary>
    static bool isOn(RunLine line, int index, string word, string? otherwise = null)
    {
        if (index > line.count || line.word(index) == otherwise) return false;
        return line.word(index) == word ? true : throw line.fault($"'{line.word(index)}' is no '{word}'");
    }

    static RunCommands.Flow read(RunLine line, bool isHasty, bool isUnhurt, bool isNewcomer = false)
    {
        var (id, frames) = (line.whole(1), line.frames(2));
        if (!ResourceLoader.worldmapDictionary.TryGetValue((PlaceId)id, out var place)) throw line.fault($"the world map has no place {id}");
        return run => play(run, line, place, frames, hero => new(hero, isHasty, isUnhurt, isNewcomer), isUnhurt);
    }

    /// <summary>From the map through every floor, past whoever guards the place, and back. Whoever falls tries again.</summary>
    static Steps play(Run run, RunLine line, WMData place, int frames, Func<Player, RunExplorer> begin, bool isUnhurt)
    {
        // Hidden places skip this test.
        if (place is { IsHidden: false } && !place.unlock().isVisible) throw line.fault("the world map doesn't show this place yet");
        // The level and the money at the start are kept for the comparison in the last report.
        var (record, before, purse) = (GameData.current.inventory.hero, GameData.current.inventory.hero.level, GameData.current.money);
        defeats = 0;
        if (!isUnhurt) AdvertisementManager.Instance?.Initialize(); // others have come by the title: they learn faster after a way, and may get up once
        foreach (int step in RunCommands.waitSteps(Beat)) yield return step; // nobody leaves before he sees where he is
        enter(place);
        (Player hero, RunExplorer explorer)? player = null;
        bool isOver = false, hasRisen = false;
        int rises = 0, atHome = 0;
        var diary = new RunDiary();
        int i = 0;
        // Goes on while a change of scene is awaited, while he is away from home, or while he has
        // been defeated and the place isn't won. Coming home unbeaten ends it even without a
        // victory, which the check after the loop reports.
        for (; system.isAwaitAreaChange || !isHome(run) || defeats > 0 && !place.isCleared; i++)
        {
            // Counts steps at home in a row, so the place is entered again once per stay, at the
            // 40th step.
            atHome = isHome(run) ? atHome + 1 : 0;
            if (atHome == Beat) enter(place); // a defeat in the mine leads home
            if (i >= frames)
                throw line.fault($"he is still on floor {system.layer} of {run.world.Scene?.Name} after {defeats} defeats, {tell(player?.explorer)}");
            bool wasOver = isOver;
            isOver = GUIManager.Instance?.Result is { isOpen: true };
            // The result stays open for many steps, so only the step on which it opens counts, and
            // only if it shows no victory.
            if (isOver && !wasOver && !GUIManager.Instance!.Result.isCleared)
            {
                defeats++;
                // 3600 steps make a minute, so 5400 are written as 1.5.
                Log.Info("Run", $"Fell on floor {system.layer} of {place.name} at level {record.level} after {i / 3600f:0.0} minutes {diary.tellEnd()}, {tell(player?.explorer)}");
                diary.turnPage();
                shopper?.visit(GameManager.getWorldLevel());
            }
            // Counted when the flag turns on, not on each step that it stays on.
            if (system.isContinued && !hasRisen) rises++;
            hasRisen = system.isContinued;
            if (isOver) goOn(run);
            else if (atHome == 0 && GameManager.Instance is { primaryPlayer: { } hero } game)
            {
                // The explorer is bound to one hero object; when another takes his place, a new
                // explorer begins with him.
                if (player?.hero != hero) player = (hero, begin(hero));
                diary.write(hero);
                if (isUnhurt) hero.setNoDamage(SafeFrames); // the places are tried, not the hero
                // A dead hero with no screen open just waits, which is no fault. With a screen
                // open the explorer acts even for a dead one.
                bool canGoOn = GUIScreen.top == null && hero.isDead || player.Value.explorer.act();
                if (!canGoOn) throw line.fault($"no way leads on from where he stands, {tell(player.Value.explorer)}");
            }
            yield return i;
        }
        if (!place.isCleared) throw line.fault("he is back, and the place isn't won");
        // The amounts are taken as long so that a loss shows below zero: 100 gems after 250 are
        // written as -150.
        Log.Info("Run", $"{(int)place.ID} {place.name} ({place.Level}): came at level {before}, left at {record.level} after {i / 3600f:0.0} minutes, "
            + $"with {defeats} defeats, got up {rises} times, {diary.tell()}; "
            + $" {GameData.current.money} gems, {(long)GameData.current.money - (long)purse} more, "
            + $"and a weapon of {record.getEquipment(EquipSlot.WeaponA)?.level}");
    }

    static bool isHome(Run run) => run.world.Scene?.Name is "Worldmap" or "Sanctuary";

    static void enter(WMData place)
    {
        if (place.isUniq) system.loadUniq(place, true);
        else system.loadDungeon(place, true);
    }

    /// <summary>The light is on the way that most want: on after a victory, once more after a defeat.</summary>
    static void goOn(Run run)
    {
        // Plays AttackA only on steps that 40 divides, so that the presses stay apart.
        if (run.world.Steps % Beat == 0) run.world.Devices.Play("AttackA", 2);
    }

    static string tell(RunExplorer? explorer) => GameManager.Instance is not { primaryPlayer: { } hero } game ? "and nobody is there"
        : $"at {hero.position.X:0} {hero.position.Y:0} with {hero.hp} of {hero.maxHP}, seeds {game.dungeonSeed} {game.runSeed}, and wants {explorer?.wish}"
            + (game.isBattle || game.isBossBattle ? $" against {string.Join(", ", EnemyManager.Instance!.enemyWorks
                .Select(one => $"{one.Object.Name} at {one.position.X:0} {one.position.Y:0} with {one.hp}"))}" : "");
}
