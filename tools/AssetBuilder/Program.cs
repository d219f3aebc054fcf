// Makes everything that the game loads: AssetBuilder ROOT OUTPUT, with the project's root and the folder to fill.
// Each share is made anew only when its own sources have changed.
string root = Path.GetFullPath(args[0]), output = Path.GetFullPath(args[1]);
Directory.CreateDirectory(output);

Share[] shares =
[
    Share.Sheet("slime", "enemies", sheet =>
    {
        foreach (var (name, squash) in new[] { ("rest", 0f), ("gather", 0.6f), ("leap", -0.8f), ("land", 1f) }) sheet.Add(name, Creatures.Slime(squash));
        sheet.Add(new Clip("Wait", 32, true, [new("", [new(0) { Sprite = "rest" }, new(24) { Sprite = "gather" }])]));
    }),
];
Parallel.ForEach(shares, share => share.Make(root, output));
