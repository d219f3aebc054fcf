namespace app;

/// <summary>Sounds by list and entry.</summary>
public sealed class SEDataResource
{
    static readonly HashSet<(string, int, int)> reported = [];

    public required SEWork?[][] Data { get; init; }

    /// <summary>A missing entry is one line in the log that names the owner.</summary>
    public static SEWork? find(SEDataResource? resource, SceneObject owner, int list, int index)
    {
        if (resource?.Data is { } data && (uint)list < data.Length && (uint)index < data[list].Length && data[list][index] is { } work) return work;
        if (reported.Add((owner.Name, list, index))) Log.Error("Sound", $"{owner.Name}|{list}|{index}");
        return null;
    }
}
