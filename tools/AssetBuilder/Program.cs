// Makes everything that the game loads: AssetBuilder ROOT OUTPUT, with the project's root and the folder to fill.
// Each share is made anew only when its own sources have changed.
// AssetBuilder listen FOLDER [NAME], called in the project's root, renders sounds and music there and draws and measures them.
if (args is ["listen", ..])
{
    Sounds.Listen.To(args[1], args.Length > 2 ? args[2] : "");
    return;
}
string root = Path.GetFullPath(args[0]), output = Path.GetFullPath(args[1]);
Directory.CreateDirectory(output);

Share[] shares =
[
    .. HeroSheets.All, .. EnemySheets.All, .. RegionSheets.All, .. ThingSheets.All, .. EffectSheets.All, .. InterfaceSheets.All,
    .. Sounds.SoundShares.All(root),
];
Parallel.ForEach(shares, share => share.Make(root, output));
