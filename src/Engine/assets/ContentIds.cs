namespace Engine;

/// <summary>
/// The name of something that the asset builder makes. Ids are declared once, as static fields in records/pictures and records/sounds, never at the call.
/// </summary>
public interface IContentId
{
    /// <summary>How the asset is found and named in messages, such as "hero/head0".</summary>
    string Address { get; }
}

public readonly record struct SheetId(string Name) : IContentId
{
    public string Address => Name;
    public SpriteId Sprite(string name) => new(Name, name);

    /// <summary>Those that are numbered from 0 on.</summary>
    public SpriteId[] Sprites(string name, int count, string end = "")
    {
        var sheet = this;
        return [.. Enumerable.Range(0, count).Select(i => sheet.Sprite($"{name}{i}{end}"))];
    }

    public ClipId Clip(string name) => new(Name, name);
    public RigId Rig(string name) => new(Name, name);
}

public readonly record struct SpriteId(string Sheet, string Name) : IContentId { public string Address => $"{Sheet}/{Name}"; }

public readonly record struct ClipId(string Sheet, string Name) : IContentId { public string Address => $"{Sheet}/clip {Name}"; }

public readonly record struct RigId(string Sheet, string Name) : IContentId { public string Address => $"{Sheet}/rig {Name}"; }

public readonly record struct SoundId(int Table, int Entry) : IContentId { public string Address => $"sound {Table}/{Entry}"; }

public readonly record struct MusicId(string Name) : IContentId { public string Address => $"music {Name}"; }
