/*
 * Keeps tables of names and callbacks, through which a run reads, compares and writes down values
 * of the game. Owners fill them with offer and offerList, and a later offer of the same name
 * replaces the earlier one. A callback runs anew at each read, so it gives the value of that
 * moment. read turns it into text, holds compares two such texts, and save puts both tables into
 * one JSON file.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace app.debug;

/// <summary>What a written run can ask of the game, by name. The class that owns a value offers it here.</summary>
public static class RunState
{
    static readonly SortedDictionary<string, Func<object?>> values = new(StringComparer.Ordinal);
    static readonly SortedDictionary<string, Func<JsonNode?>> lists = new(StringComparer.Ordinal);

    public static void offer(string name, Func<object?> value) => values[name] = value;

    /// <summary>More than one value, such as all enemies with their places: only for the written file.</summary>
    public static void offerList(string name, Func<JsonNode?> list) => lists[name] = list;

    public static bool has(string name) => values.ContainsKey(name);

    public static string read(string name) => write(values[name]());

    public static bool holds(string found, string comparison, string wanted)
    {
        // Numbers match by value and not only by spelling: "5" and "5.0" differ as text, but
        // compare gives 0.
        if (comparison == "==") return found == wanted || compare(found, wanted) == 0;
        if (comparison == "!=") return found != wanted && compare(found, wanted) != 0;
        // Without two numbers there is no order, so "none" < "3" is false, and "none" >= "3" is
        // too.
        if (compare(found, wanted) is not { } order) return false;
        return comparison switch { "<" => order < 0, ">" => order > 0, "<=" => order <= 0, _ => order >= 0 };
    }

    public static void save(string file)
    {
        var all = new JsonObject();
        foreach (var (name, value) in values) all[name] = JsonValue.Create(write(value()));
        foreach (var (name, list) in lists) all[name] = list();
        File.WriteAllText(file, all.ToJsonString(new JsonSerializerOptions { WriteIndented = true }));
    }

    static int? compare(string a, string b) => parse(a) is { } x && parse(b) is { } y ? x.CompareTo(y) : null;

    static double? parse(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out double number) ? number : null;

    static string write(object? value) => value switch
    {
        null => "none",
        bool truth => truth ? "true" : "false",
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => value.ToString() ?? "none",
    };
}
