/*
 * Holds the hero, an optional companion, and the carried items, foods and material counts, and
 * turns all but the companion into bytes and back. The inherited read and write handle the version
 * byte, then call readBody and writeBody, which must keep one order: hero, bag, foods, materials.
 * The add and sub methods bound what they change, but callers can also reach both lists directly.
 */
namespace app;

/// <summary>What the player owns outside the storage box, and during a run the companion at the hero's side.</summary>
public sealed class InventoryData : SaveRecord
{
    public const int foodCapacity = 32;

    /// <summary>By <see cref="FoodKind"/>.</summary>
    public static readonly FoodEntry[] foodTable =
    [
        new([30, 0, 0], 0, 5),
        new([60, 0, 0], 0, 15),
        new([30, 100, 0], 0, 15),
        new([100, 100, 100], 3, 0),
        new([10, 18000, 0], 3, 0),
        new([10, 10800, 0], 3, 0),
        new([20, 0, 0], 0, 5),
    ];

    /// <summary>
    /// Saved without a length, so a different MAX changes the record's layout.
    /// </summary>
    readonly ushort[] materials = new ushort[(int)MaterialId.MAX];

    public CharacterData hero { get; } = new();
    public List<ItemData> bag { get; } = [];
    public List<FoodKind> foods { get; } = [];

    /// <summary>The run's companion. It is never saved.</summary>
    public CharacterData? companion { get; private set; }

    public int companionCount => companion is null ? 0 : 1;

    /// <summary>A party member's record: 0 is the hero, 1 the companion.</summary>
    public CharacterData? getLoadout(int i) => i switch { 0 => hero, 1 => companion, _ => null };

    /// <summary>
    /// The first companion stays; another is ignored until clearCompanions.
    /// </summary>
    public void addCompanion(CharacterData record) => companion ??= record;
    public void clearCompanions() => companion = null;

    public bool hasBagRoom => !isBagFull;
    public bool isBagFull => bag.Count >= GameData.current.bagCapacity;
    public bool isFoodFull => foods.Count >= foodCapacity;

    public void addFood(FoodKind kind)
    {
        if (!isFoodFull) foods.Add(kind);
    }

    public int getMaterial(MaterialId id) => materials[(int)id];
    /// <summary>
    /// The sum is a long, so it can't overflow before the clamp: 65530 and 10 give 65535. A
    /// negative n stops at 0.
    /// </summary>
    public void addMaterial(MaterialId id, int n) => materials[(int)id] = (ushort)Math.Clamp(materials[(int)id] + (long)n, 0, ushort.MaxValue);
    public void incrementMaterial(MaterialId id) => addMaterial(id, 1);

    public void subMaterial(MaterialId id, int n)
    {
        if (n > byte.MaxValue)
        {
            Log.Warn("Save", "減算する素材の数が不正です"); // too many to take away at once
            n = byte.MaxValue;
        }
        // With 1000 held, asking for 300 takes 255 and leaves 745; with 100 held it leaves 0.
        materials[(int)id] = (ushort)Math.Max(materials[(int)id] - n, 0);
    }

    protected override void readBody(BinaryReader reader)
    {
        hero.read(reader);
        ItemData.readList(reader, bag);
        foods.Clear();
        // Unknown kinds are dropped only after all their bytes are read, so the materials still
        // start at the right place.
        foods.AddRange(readBytes(reader, readCount(reader, 1)).Where(kind => kind < (int)FoodKind.MaxFood).Select(kind => (FoodKind)kind));
        for (int i = 0; i < materials.Length; i++) materials[i] = reader.ReadUInt16();
    }

    protected override void writeBody(BinaryWriter writer)
    {
        hero.write(writer);
        ItemData.writeList(writer, bag);
        writer.Write(foods.Count);
        foreach (var kind in foods) writer.Write((byte)kind);
        foreach (ushort count in materials) writer.Write(count);
    }
}
