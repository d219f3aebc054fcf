// Runs everything, or only what is named: dotnet run -c Release -- picture
// Whatever is named so, in this folder, belongs to it.
const string ending = "Bench";
var all = typeof(CrowdBench).Assembly.GetTypes().Where(type => type.Name.EndsWith(ending, StringComparison.Ordinal))
    .ToDictionary(type => type.Name[..^ending.Length].ToLowerInvariant(), type => type.GetMethod("Run")!.CreateDelegate<Action>());
var wanted = all.Where(one => args.Length == 0 || args.Contains(one.Key)).ToArray();
if (wanted.Length == 0) Console.WriteLine($"There are {string.Join(", ", all.Keys)}.");
foreach (var (_, run) in wanted) run();
