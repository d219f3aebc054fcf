// Makes everything that the game loads: AssetBuilder ROOT OUTPUT, with the project's root and the folder to fill.
// Each share is made anew only when its own sources have changed.
string root = Path.GetFullPath(args[0]), output = Path.GetFullPath(args[1]);
Directory.CreateDirectory(output);

Share[] shares = [.. HeroSheets.All, .. EnemySheets.All];
Parallel.ForEach(shares, share => share.Make(root, output));
