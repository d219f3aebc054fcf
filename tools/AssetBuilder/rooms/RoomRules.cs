using Kind = app.EditTileKind;

namespace Rooms;

/// <summary>What makes a room playable: doors that open, and ways to everything that is walked to.</summary>
static class RoomRules
{
    const int Side = Room.Side, Door = Side / 2 - 1;

    /// <summary>In cells: how far from a door enemies keep, so that nobody walks into one.</summary>
    const int Berth = 3;

    /// <summary>The cells behind each door, by column and row from below.</summary>
    static readonly (int X, int Y)[] below = [(Door, 0), (Door + 1, 0)], above = [(Door, Side - 1), (Door + 1, Side - 1)],
        left = [(0, Door), (0, Door + 1)], right = [(Side - 1, Door), (Side - 1, Door + 1)];

    /// <summary>Where the rooms of many uses have people, portals and chests: across the middle, above it, and where a run begins.</summary>
    static readonly (int X, int Y)[] used =
        [.. new[] { 3, 4, 5, 6, 7, 9, 10, 11, 12 }.SelectMany(x => new[] { (x, 6), (x, 7) }), (6, 11), (7, 11), (6, 12), (7, 12), (7, 1), (7, 2)];

    public static void Check(Room room, string list, Action<int, string> wrong)
    {
        var doors = list[(list.IndexOf('-') + 1)..] switch
        {
            "one-door" => [below],
            "corner" => [right, below],
            "straight" or "boss" or "battle" => [above, below],
            "three-doors" => [right, above, below],
            _ => new[] { left, right, above, below },
        };
        foreach (var (x, y) in doors.SelectMany(door => door))
        {
            if (!IsOpen(room, x, y)) WrongAt(y, $"Column {x + 1} is closed, but every room in this file has a door there.");
            else if (room.GroundAt(x, y) == Kind.Ground) WrongAt(y, $"Column {x + 1} needs a path: a tree could grow behind the door.");
        }
        if (list == "special")
            foreach (var (x, y) in used)
                if (room.GroundAt(x, y) != Kind.Pavement) WrongAt(y, $"Column {x + 1} needs a path: people, portals or chests stand there.");

        // The last fights are always entered from below; the cursed ones begin when a chest is opened.
        var entrances = list.StartsWith("enemy", StringComparison.Ordinal) ? doors : list is "boss" or "last-battle" ? [below] : [];
        var start = doors.SelectMany(door => door).Where(cell => IsOpen(room, cell.X, cell.Y)).Append((X: Door, Y: Door)).First();
        bool[,] onFoot = Walk(room, start, false), byBreaking = Walk(room, start, true);
        for (int y = 0; y < Side; y++)
        {
            int[] lost = [.. Enumerable.Range(0, Side).Where(x => !(MustBeMet(room.Things[y * Side + x]) ? onFoot : byBreaking)[x, y] && NeedsWay(room, x, y))];
            if (lost.Length > 0) WrongAt(y, $"No way leads to column {string.Join(", ", lost.Select(x => x + 1))}.");
            foreach (int x in Enumerable.Range(0, Side).Where(x => IsEnemy(room.Things[y * Side + x]) && IsInTheWay(x, y)))
                WrongAt(y, $"The enemy in column {x + 1} stands too near to a door.");
        }
        if (list.StartsWith("treasure", StringComparison.Ordinal) || list is "elite" or "horde") Need(Kind.TBox, 1);
        if (list.StartsWith("enemy", StringComparison.Ordinal) || list is "boss" or "last-battle" or "elite") Need(Kind.Enemy, 1);
        if (list == "horde") Need(Kind.Enemy, 4);

        bool IsInTheWay(int x, int y) =>
            entrances.SelectMany(door => door).Any(door => Math.Abs(door.X - x) < Berth && Math.Abs(door.Y - y) < Berth);

        void WrongAt(int y, string problem) => wrong(Side - 1 - y, problem);

        void Need(Kind thing, int least)
        {
            int found = room.Things.Count(t => thing == Kind.Enemy ? IsEnemy(t) : t == (byte)thing);
            if (found < least) wrong(0, $"The room needs at least {least} of {thing}, not {found}.");
        }
    }

    /// <summary>What can be reached from a door, with or without bombs for the rubble.</summary>
    static bool[,] Walk(Room room, (int X, int Y) start, bool breaks)
    {
        var reached = new bool[Side, Side];
        var next = new Stack<(int X, int Y)>([start]);
        while (next.TryPop(out var at))
        {
            if ((uint)at.X >= Side || (uint)at.Y >= Side || reached[at.X, at.Y]) continue;
            if (!IsOpen(room, at.X, at.Y) && !(breaks && room.GroundAt(at.X, at.Y) == Kind.Breakable)) continue;
            reached[at.X, at.Y] = true;
            foreach (var (dx, dy) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) }) next.Push((at.X + dx, at.Y + dy));
        }
        return reached;
    }

    /// <summary>A room stays locked until its enemies are beaten, and not everybody has a bomb. Where no flyer lives, a walker takes its place.</summary>
    static bool MustBeMet(byte thing) => IsEnemy(thing) || (Kind)thing == Kind.TBox;
    static bool IsEnemy(byte thing) => (Kind)thing is Kind.Enemy or Kind.EnemyLongRange or Kind.EnemyFlyer;

    static bool NeedsWay(Room room, int x, int y) => IsOpen(room, x, y) || (Kind)room.Things[y * Side + x] != Kind.Ground;
    static bool IsOpen(Room room, int x, int y) => room.GroundAt(x, y) is Kind.Ground or Kind.Pavement or Kind.Spike or Kind.Slip or Kind.Poison;
}
