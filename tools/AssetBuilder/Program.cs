using System.Collections.Concurrent;

// The build calls it with the project's root and the folder to fill. It makes everything that the game loads, each part only when its own sources
// have changed. The other commands are for people who draw, build rooms, or write sounds and music.
const string help = """
    In the project's root:  dotnet run -c Release --project tools/AssetBuilder COMMAND

    look SHEET FILE.png all             draws all movements of a sheet; CLIP ... in place of all draws those
    look SHEET FILE.png 'NAME*' ...     draws the single pictures whose names begin so; none named are all of them
    look SHEET FILE.png CLIP PART=SPRITE ...     dresses a figure; a * in SPRITE shows everything that fits
    look lineup FILE.png SHEET ...      stands creatures side by side, as outlines and small as well; SHEET:CLIP@FRAME chooses the moment
    look strips FILE.png SHEET:CLIP!FRAME ...    one movement in each row, with the frame of its strike marked
    look all FOLDER                     draws every sheet; x2 at the end of any of these makes it twice as large
    rooms FILE.png [FOLDER ...]         draws the rooms of assets/rooms
    listen FOLDER [NAME]                renders sounds and music, draws and measures them
    themes FILE.png                     lays the themes of all pieces of music side by side
    """;
AssetPart[] pictures = [.. HeroSheets.All, .. EnemySheets.All, .. BossSheets.All, .. RegionSheets.All, .. ThingSheets.All, .. EffectSheets.All,
    .. InterfaceSheets.All];
try
{
    switch (args)
    {
        case ["look", _, _, ..] when args is not ["look", "lineup" or "strips", _]: // those need somebody to show
            Look.Save(pictures, args[1..]);
            return;
        case ["rooms", _, ..]:
            Rooms.RoomSheet.Save(args[1], args[2..]);
            return;
        case ["listen", _, ..]:
            Sounds.Listen.To(args[1], args.Length > 2 ? args[2] : "");
            return;
        case ["themes", _]:
            Sounds.Themes.Compare("assets/music", args[1]);
            return;
        case not [_, _]:
        case [_, _] when !Directory.Exists(args[0]): // no project, but a command that is misspelt or lacks something
            Console.WriteLine(help + "\nSheets: " + string.Join(", ", Look.NamesOf(pictures)));
            return;
    }
}
catch (Exception fault) when (fault is ArgumentException or InvalidDataException) // a name that doesn't exist, or a source with a fault
{
    Console.Error.WriteLine(fault.Message);
    Environment.ExitCode = 1;
    return;
}
string root = Path.GetFullPath(args[0]), output = Path.GetFullPath(args[1]);
Directory.CreateDirectory(output);
AssetPart[] all = [.. pictures, ProgramIcon.Part, .. Sounds.SoundAssets.All(root), Texts.TextAssets.Part, Rooms.RoomAssets.Part, Characters.CharacterAssets.Part];
// Before anything is made, and before the wait: a drawing that is changed meanwhile needs the next build, which has its new code.
var fingerprints = all.ToDictionary(part => part, part => part.Fingerprint(root));
using var turn = await AssetPart.TakeTurn(output);
AssetPart.RemoveUnknown(output, all);
var faults = new ConcurrentQueue<Exception>();
Parallel.ForEach(all, part =>
{
    try { part.MakeIfChanged(root, output, fingerprints[part]); }
    catch (Exception fault) { faults.Enqueue(fault); }
});
foreach (var fault in new AggregateException(faults).Flatten().InnerExceptions)
{
    // Of sources that can't be used, their names and lines are all that helps. Anything else is a fault of this tool.
    Console.Error.WriteLine(fault is InvalidDataException ? fault.Message : fault);
    Environment.ExitCode = 1;
}
