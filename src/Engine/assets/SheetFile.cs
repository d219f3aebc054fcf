using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// What the asset builder knows of one sheet, written beside its pages as NAME.json; the pages are NAME-0.webp, NAME-1.webp and so on.
/// The game has no second copy of these facts. Lengths are world units, which are also sprite pixels; times are frames of 1/60 s.
/// </summary>
public sealed record SheetFile(string Name, int Pages, SpriteFacts[] Sprites, Clip[] Clips, Rig[] Rigs, Dictionary<string, string>? Values = null)
{
    public const string Folder = "sheets";

    public static string PageName(string sheet, int page) => $"{sheet}-{page}.webp";

    public void Save(string folder)
    {
        using var file = File.Create(Path.Combine(folder, Name + ".json"));
        JsonSerializer.Serialize(file, this, SheetJson.Default.SheetFile);
    }

    public static SheetFile Read(Stream stream) =>
        JsonSerializer.Deserialize(stream, SheetJson.Default.SheetFile) ?? throw new InvalidDataException("The sheet's facts are empty.");
}

/// <summary>
/// A sprite on its page in texels. Left and Top tell where its upper left corner lies from the pivot, right and down; both are
/// often negative. A border of one clear texel belongs to it, because its edge fades over it. Slice is the width of the corners that
/// keep their size when the sprite is stretched: left, top, right, bottom.
/// </summary>
public sealed record SpriteFacts(string Name, int Page, int X, int Y, int Width, int Height, float Left, float Top, int[]? Slice = null);

[JsonSourceGenerationOptions(DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault, IncludeFields = true, UseStringEnumConverter = true)]
[JsonSerializable(typeof(SheetFile))]
internal sealed partial class SheetJson : JsonSerializerContext;
