// Sends three kinds of players through the world map by rule of thumb, and shows how they fare. In the project's root:
//   dotnet run -c Release --project tools/Balance [PLAYS] [LAST]   100 of each kind, up to the end of the story, unless told otherwise
//   dotnet run -c Release --project tools/Balance wishes [PLAYS] [LAST]   what they can buy at home, and what is in sight
//   dotnet run -c Release --project tools/Balance who              whom the rooms of each place send
using Balance;

var floors = new FloorBook();
if (args is ["who"])
{
    Census.Print(floors);
    return;
}
bool isWishes = args is ["wishes", ..];
if (isWishes) args = args[1..];
int plays = args.Length > 0 ? int.Parse(args[0]) : 100;
var last = args.Length > 1 ? Enum.Parse<PlaceId>(args[1]) : PlaceId.Judarl;
foreach (var habits in Habits.All)
{
    List<Journey> journeys = [.. Enumerable.Range(1, plays).Select(seed => new Journey(habits, floors, last, seed))];
    if (isWishes) Wishes.Print(habits.Name, journeys);
    else Report.Print(habits.Name, journeys);
}
