// Runs every class of this folder whose name ends in Bench, or only those that are named: dotnet run -c Release --project bench picture
const string ending = "Bench";
var all = typeof(CrowdBench).Assembly.GetTypes().Where(type => type.Name.EndsWith(ending, StringComparison.Ordinal))
    .ToDictionary(type => type.Name[..^ending.Length].ToLowerInvariant(), type => type.GetMethod("Run")!.CreateDelegate<Action>());
var wanted = all.Where(one => args.Length == 0 || args.Contains(one.Key)).ToArray();
if (wanted.Length == 0) Console.WriteLine($"There are {string.Join(", ", all.Keys)}.");
foreach (var (_, run) in wanted) run();
