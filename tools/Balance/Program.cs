using Balance;

const string help = """
    Sends three kinds of players through the world map by rule of thumb, and shows how they fare. In the project's root:

    dotnet run -c Release --project tools/Balance [PLAYS] [LAST]   100 of each kind, up to the end of the story, unless told otherwise
    dotnet run -c Release --project tools/Balance wishes [PLAYS] [LAST]   what they can buy at home, and what is in sight
    dotnet run -c Release --project tools/Balance who              whom the rooms of each place send
    """;
if (args is ["who"])
{
    Census.Print(new FloorBook());
    return;
}
bool isWishes = args is ["wishes", ..];
if (isWishes) args = args[1..];
int plays = 100;
var last = PlaceId.Judarl;
if ((args.Length > 0 && !(int.TryParse(args[0], out plays) && plays > 0)) || (args.Length > 1 && !Enum.TryParse(args[1], out last)))
{
    Console.WriteLine($"{help}\nPlaces: {string.Join(", ", WorldmapResource.Data.Select(place => place.ID))}");
    return;
}
var floors = new FloorBook();
foreach (var habits in Habits.All)
{
    List<Journey> journeys = [.. Enumerable.Range(1, plays).Select(seed => new Journey(habits, floors, last, seed))];
    if (isWishes) Wishes.Print(habits.Name, journeys);
    else Report.Print(habits.Name, journeys);
}
