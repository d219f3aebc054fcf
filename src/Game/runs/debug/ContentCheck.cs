using System.Collections;
using System.Reflection;

namespace app.debug;

/// <summary>
/// Looks for everything that the game names and the build has not made. Texts are not among it: the build itself refuses a table with a gap.
/// </summary>
public sealed class ContentCheck
{
    readonly List<string> missing = [];

    /// <summary>Each gap by the field that names it.</summary>
    public IReadOnlyList<string> gaps => missing;

    /// <summary>What a later version of the game will bring, and what exists of it too early: its mark can go.</summary>
    public int planned { get; private set; }

    public ContentCheck()
    {
        foreach (var type in GameCode.types)
        {
            if (type.ContainsGenericParameters) continue;
            foreach (var field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (!holdsIds(field.FieldType)) continue;
                bool isPlanned = field.IsDefined(typeof(PlannedAttribute), false);
                foreach (var id in flatten(field.GetValue(null)))
                {
                    if (isPlanned) planned++;
                    if (exists(id) == isPlanned) missing.Add($"{type.Name}.{field.Name}: {id.Address} {(isPlanned ? "is no longer planned, it exists" : "was never made")}");
                }
            }
        }
    }

    static bool holdsIds(Type type) => type.IsArray ? holdsIds(type.GetElementType()!) : typeof(IContentId).IsAssignableFrom(type);

    static IEnumerable<IContentId> flatten(object? value) => value switch
    {
        SpriteId { Sheet: null } => [], // an entry that is never drawn
        IContentId id => [id],
        IEnumerable many => many.Cast<object?>().SelectMany(flatten),
        _ => [],
    };

    static bool exists(IContentId id) => id switch
    {
        SheetId sheet => Assets.Get(sheet).Sprites.Any(),
        SpriteId sprite => Assets.Get(new SheetId(sprite.Sheet)).Has(sprite.Name),
        ClipId clip => Assets.Get(new SheetId(clip.Sheet)).Clips.Find(clip.Name) != null,
        RigId rig => Assets.Get(new SheetId(rig.Sheet)).FindRig(rig.Name) != null,
        SoundId sound => Assets.Has(sound),
        MusicId piece => Assets.Has(piece),
        _ => false,
    };
}
