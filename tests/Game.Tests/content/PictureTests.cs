using System.Collections;
using System.Reflection;
using app;

namespace GameTests;

public class PictureTests
{
    /// <summary>Every picture, clip and figure that is declared for the game stands on a sheet of the build; all gaps are told at once.</summary>
    [Fact]
    public void Every_declared_picture_exists()
    {
        var declared = from type in typeof(RegionSprites).Assembly.GetTypes()
                       from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
                       where !type.ContainsGenericParameters && field.GetCustomAttribute<PlannedAttribute>() == null && HoldsIds(field.FieldType)
                       from id in Flatten(field.GetValue(null))
                       where !Exists(id)
                       select $"{type.Name}.{field.Name}: {id.Address}";
        Assert.Empty(declared);
    }

    static bool HoldsIds(Type type) => type.IsArray ? HoldsIds(type.GetElementType()!) : typeof(IContentId).IsAssignableFrom(type) && type != typeof(SoundId) && type != typeof(MusicId);

    static IEnumerable<IContentId> Flatten(object? value) => value switch
    {
        SpriteId { Sheet: null } => [], // an entry that is never drawn
        IContentId id => [id],
        IEnumerable many => many.Cast<object?>().SelectMany(Flatten),
        _ => [],
    };

    static bool Exists(IContentId id) => id switch
    {
        SheetId sheet => Assets.Get(sheet).Sprites.Any(),
        SpriteId sprite => Assets.Get(new SheetId(sprite.Sheet)).Has(sprite.Name),
        ClipId clip => Assets.Get(new SheetId(clip.Sheet)).Clips.Find(clip.Name) != null,
        RigId rig => Assets.Get(new SheetId(rig.Sheet)).FindRig(rig.Name) != null,
        _ => true,
    };
}
