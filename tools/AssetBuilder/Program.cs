using System.Collections.Concurrent;

// Makes everything that the game loads: AssetBuilder ROOT OUTPUT, with the project's root and the folder to fill.
// Each share is made anew only when its own sources have changed.
// AssetBuilder look SHEET FILE.png [CLIP ...] draws a sheet with every sprite named, or strips of its clips; look all FOLDER draws them all.
// AssetBuilder look lineup FILE.png SHEET[:CLIP[@FRAME]] ... stands creatures side by side, drawn, as outlines and small.
// AssetBuilder rooms FILE.png [PART ...], called in the project's root, draws the rooms whose path below assets/rooms begins so.
// AssetBuilder listen FOLDER [NAME], called in the project's root, renders sounds and music there and draws and measures them.
// AssetBuilder themes FILE.png, called there too, lays the themes of all pieces side by side.
Share[] pictures = [.. HeroSheets.All, .. EnemySheets.All, .. BossSheets.All, .. RegionSheets.All, .. ThingSheets.All, .. EffectSheets.All,
    .. InterfaceSheets.All];
switch (args)
{
    case ["look", ..]:
        Look.Save(pictures, args[1..]);
        return;
    case ["rooms", ..]:
        Rooms.RoomSheet.Save(args[1], args[2..]);
        return;
    case ["listen", ..]:
        Sounds.Listen.To(args[1], args.Length > 2 ? args[2] : "");
        return;
    case ["themes", ..]:
        Sounds.Themes.Compare("assets/music", args[1]);
        return;
}
string root = Path.GetFullPath(args[0]), output = Path.GetFullPath(args[1]);
Directory.CreateDirectory(output);
Share[] all = [.. pictures, .. Sounds.SoundShares.All(root), Texts.TextShare.Share, Rooms.RoomShare.Share, Characters.CharacterShare.Share];
Share.RemoveUnknown(output, all);
var faults = new ConcurrentQueue<Exception>();
Parallel.ForEach(all, share =>
{
    try { share.MakeIfChanged(root, output); }
    catch (Exception fault) { faults.Enqueue(fault); }
});
foreach (var fault in new AggregateException(faults).Flatten().InnerExceptions)
{
    // Of sources that can't be used, their names and lines are all that helps. Anything else is a fault of this tool.
    Console.Error.WriteLine(fault is InvalidDataException ? fault.Message : fault);
    Environment.ExitCode = 1;
}
