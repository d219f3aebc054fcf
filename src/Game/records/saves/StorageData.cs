namespace app;

/// <summary>The storage box in the village. Its screen minds the capacity.</summary>
public sealed class StorageData : SaveRecord
{
    public List<ItemData> items { get; } = [];

    protected override void readBody(BinaryReader reader) => ItemData.readList(reader, items);

    protected override void writeBody(BinaryWriter writer) => ItemData.writeList(writer, items);
}
