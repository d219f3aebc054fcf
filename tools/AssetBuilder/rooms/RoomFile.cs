using Kind = app.EditTileKind;

namespace Rooms;

/// <summary>
/// Reads a file of rooms: a name, then 14 lines of 14 signs, the upper wall first; lines in between are empty or begin with a semicolon.
/// assets/rooms/README.md tells the signs.
/// </summary>
public static class RoomFile
{
    /// <summary>The doors for which rooms are drawn; the others come from turning them.</summary>
    public static readonly string[] Doors = ["one-door", "corner", "straight", "three-doors", "open"];

    const int Side = Room.Side;
    const Kind nothing = Kind.Ground;

    static readonly Dictionary<char, (Kind Ground, Kind Thing)> signs = new()
    {
        ['.'] = (Kind.Ground, nothing), [','] = (Kind.Pavement, nothing), ['#'] = (Kind.Wall, nothing), ['%'] = (Kind.Breakable, nothing),
        ['o'] = (Kind.Fall, nothing), ['^'] = (Kind.Spike, nothing), ['~'] = (Kind.Slip, nothing), [';'] = (Kind.Poison, nothing),
        ['>'] = (Kind.TrapR, nothing), ['<'] = (Kind.TrapL, nothing), ['A'] = (Kind.TrapU, nothing), ['V'] = (Kind.TrapD, nothing),
        ['e'] = (Kind.Ground, Kind.Enemy), ['E'] = (Kind.Pavement, Kind.Enemy),
        ['r'] = (Kind.Ground, Kind.EnemyLongRange), ['R'] = (Kind.Pavement, Kind.EnemyLongRange),
        ['f'] = (Kind.Ground, Kind.EnemyFlyer), ['c'] = (Kind.Ground, Kind.TBox), ['C'] = (Kind.Pavement, Kind.TBox),
        ['l'] = (Kind.Ground, Kind.Lighting), ['L'] = (Kind.Pavement, Kind.Lighting), ['b'] = (Kind.Ground, Kind.Item), ['!'] = (Kind.Ground, Kind.Explosion),
    };

    public static List<Room> Read(string[] lines, string path, List<string> problems)
    {
        var rooms = new List<Room>();
        string list = Path.GetFileNameWithoutExtension(path);
        for (int i = 0; i < lines.Length; i++)
        {
            if (lines[i].Trim() == "" || lines[i][0] == ';') continue;
            int first = i + 1;
            string[] drawn = [.. lines.Skip(first).Take(Side).TakeWhile(line => line.Trim() != "")];
            void wrong(int row, string problem) => problems.Add($"{path}({first + 1 + row}): error ROOM: {lines[first - 1]}: {problem}");

            i = first + drawn.Length;
            int faults = problems.Count;
            if (drawn.Length < Side) wrong(drawn.Length, $"The room has {drawn.Length} rows instead of {Side}.");
            if (i < lines.Length && lines[i].Trim() != "") wrong(Side, "An empty line must follow the room.");
            foreach (var (row, line) in drawn.Index())
            {
                if (line.Length != Side) wrong(row, $"The row has {line.Length} signs instead of {Side}.");
                foreach (char sign in line.Where(sign => !signs.ContainsKey(sign)).Distinct()) wrong(row, $"'{sign}' means nothing.");
            }
            if (problems.Count > faults) continue;
            var cells = drawn.Reverse().SelectMany(line => line).Select(sign => signs[sign]).ToList();
            var room = new Room(lines[first - 1], [.. cells.Select(c => (byte)c.Ground)], [.. cells.Select(c => (byte)c.Thing)]);
            RoomRules.Check(room, list, wrong);
            rooms.Add(room);
        }
        return rooms;
    }
}
