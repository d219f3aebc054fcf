using app.gui;

namespace app.debug;

/// <summary>Plays a floor as somebody who wants to see all of it: every room, every chest, every challenge, and then the way on.</summary>
sealed class RunExplorer(Player hero, bool isHasty = false, bool isFearless = false, bool isNewcomer = false)
{
    const int Beat = 40;

    readonly RunGuide guide = new(hero);
    readonly RunFighter fighter = new(hero, isNewcomer) { isFearless = isFearless };
    readonly RunRummager rummager = new(hero, isHasty);
    readonly Dictionary<DungeonArea, Vector3> middles = [];
    DungeonArea? next;

    /// <summary>What he is after, for whoever reads why he failed.</summary>
    public string wish { get; private set; } = "nothing";

    static GameManager game => GameManager.Instance!;
    static Devices devices => World.Current.Devices;

    /// <summary>What he does in this step; false where he knows no way to what he wants.</summary>
    public bool act()
    {
        if (GUIScreen.top != null) answerYes();
        else if (game.isBattle || game.isBossBattle) fighter.act();
        else if (!game.isPause && !SystemManager.current.isAwaitAreaChange) return wander();
        return true;
    }

    /// <summary>Yes stands left of No. The question came with the first beat.</summary>
    static void answerYes()
    {
        long beat = World.Current.Steps % Beat;
        if (beat == Beat / 4) devices.PlayMove(new(-1, 0), 2);
        if (beat == Beat * 3 / 4) devices.Play("AttackA", 2);
    }

    bool wander()
    {
        if (rummager.act()) return true;
        if (findThing() is not { } thing)
        {
            if (findRoom() is not { } room) return true;
            wish = $"to see the room {room.kind}";
            return guide.walk(middleOf(room));
        }
        wish = $"{thing} at {thing.position.X:0} {thing.position.Y:0}";
        if (InteractableManager.Instance?.targetInteractable != thing) return guide.walk(thing.position); // his button would mean something else
        if (hero.isWaitOrRun && World.Current.Steps % Beat == 0) devices.Play("AttackA", 2); // in a swing it would only bring the next one
        return true;
    }

    /// <summary>What he would use next. The way on is for the end.</summary>
    InteractableBase? findThing()
    {
        InteractableBase? nearest = null, wayOn = null;
        foreach (var thing in EnemyManager.Instance!.interactables)
        {
            if (!thing.Exists() || !thing.isActive || thing.lockType != InteractLockType.None) continue;
            if (thing is WorldPortal { Type: PortalType.Warp or PortalType.Hidden or PortalType.ForceStageClear }) wayOn = thing;
            else if (!thing.isFound || isHasty && thing is TreasureBox { isCursed: true }) continue;
            else if (thing is TreasureBox or WorldPortal { Type: PortalType.Potion or PortalType.Blessing } && isNearer(thing, nearest)) nearest = thing;
        }
        return nearest ?? (findRoom() == null ? wayOn : null);
    }

    bool isNearer(InteractableBase thing, InteractableBase? other) =>
        other == null || VectorMath.distanceSQ(thing.position, hero.position) < VectorMath.distanceSQ(other.position, hero.position);

    Vector3 middleOf(DungeonArea room) => middles.TryGetValue(room, out var known) ? known : middles[room] = StageRun.findMiddle(room);

    /// <summary>He goes where he wanted to go, also when another one comes nearer on the way. Whoever is in a hurry wants to go nowhere.</summary>
    DungeonArea? findRoom() => isHasty ? null : next is { isDiscovered: false } ? next : next = game.Dungeon?.chunkList
        .Where(area => area.kind != AreaKind.Wall && !area.isDiscovered)
        .MinBy(area => Vector3.DistanceSquared(area.centre, hero.position));
}
