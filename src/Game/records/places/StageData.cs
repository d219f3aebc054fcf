namespace app;

/// <summary>One stage as it is stored. Level, depth and the first block belong to the moment and are not saved.</summary>
public sealed class StageData : SaveRecord
{
    const int Side = 24, BlockSize = 192;

    public int width { get; set; } = Side;
    public int height { get; set; } = Side;
    public int id { get; set; }
    public int seed { get; set; }
    public int x { get; set; }
    public int y { get; set; }
    public int level { get; set; }
    public int depth { get; set; }
    public BiomeId biome { get; set; }
    public StageKind kind { get; set; }
    public StageGrade gradeA { get; set; }
    public StageGrade gradeB { get; set; }
    public byte flags { get; set; }
    public byte[] bytesA { get; set; } = new byte[BlockSize];
    public byte[] bytesB { get; set; } = [];
    public byte[] bytesC { get; set; } = [];

    protected override void writeBody(BinaryWriter writer)
    {
        writer.Write(width);
        writer.Write(height);
        writer.Write(id);
        writer.Write((byte)gradeB);
        writer.Write((byte)gradeA);
        writer.Write((ushort)biome);
        writer.Write((int)kind);
        writer.Write(seed);
        writer.Write(flags);
        writer.Write((short)x);
        writer.Write((short)y);
        foreach (var block in new[] { bytesB, bytesC })
        {
            writer.Write(block.Length);
            writer.Write(block);
        }
    }

    protected override void readBody(BinaryReader reader)
    {
        (width, height, id) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
        (gradeB, gradeA) = ((StageGrade)reader.ReadByte(), (StageGrade)reader.ReadByte());
        (biome, kind, seed, flags) = ((BiomeId)reader.ReadUInt16(), (StageKind)reader.ReadInt32(), reader.ReadInt32(), reader.ReadByte());
        (x, y) = (reader.ReadInt16(), reader.ReadInt16());
        bytesB = readBytes(reader, readCount(reader, 1));
        bytesC = readBytes(reader, readCount(reader, 1));
    }

    public override string ToString() => $"[ID]{seed}\n[LV]{level}\n[Biome]{biome}";
}
