namespace app;

/// <summary>Lets a run go on after the game was closed.</summary>
public sealed class SuspendData : SaveRecord
{
    const int PotionsAt = 0, FloorAt = 1, CompanionAt = 2, RunSeedAt = 3, HasRunSeedAt = 7;

    readonly byte[] extra = new byte[8];

    /// <summary>Hit points by party slot: hero and companion. There is room for two more, who never came.</summary>
    public int[] hp { get; } = new int[4];

    /// <summary>The <see cref="GameData.saveNumber"/> that it belongs to, in the place of the fourth.</summary>
    public int saveNumber { get => hp[3]; set => hp[3] = value; }

    /// <summary>The seed of the floor.</summary>
    public int seed { get; set; }

    public PlaceId nodeId { get; set; }
    public SuspendMode flags { get; set; }

    public int potions => extra[PotionsAt];
    public int floor => extra[FloorAt];
    public bool hasCompanion => extra[CompanionAt] == 1;

    /// <summary>The boss of the place has fallen.</summary>
    public bool isWon => flags.HasFlag(SuspendMode.Won);

    /// <summary>
    /// The seed of the run, from which its special rooms come: only with it is the floor that was left built again room by room.
    /// Older records lack it; the floor's own seed then serves.
    /// </summary>
    public int runSeed => extra[HasRunSeedAt] == 1 ? BitConverter.ToInt32(extra, RunSeedAt) : seed;

    public void clear()
    {
        flags = 0;
        Array.Clear(extra);
    }

    public void setPotions(int n) => extra[PotionsAt] = (byte)n;
    public void setFloor(int n) => extra[FloorAt] = (byte)n;
    public void setCompanion(int n) => extra[CompanionAt] = (byte)n;

    /// <summary>Takes <see cref="GameManager.runSeed"/>.</summary>
    public void setRunSeed(int n)
    {
        BitConverter.TryWriteBytes(extra.AsSpan(RunSeedAt), n);
        extra[HasRunSeedAt] = 1;
    }

    protected override void readBody(BinaryReader reader)
    {
        for (int i = 0; i < hp.Length; i++) hp[i] = reader.ReadInt32();
        seed = reader.ReadInt32();
        nodeId = (PlaceId)reader.ReadInt32();
        flags = (SuspendMode)reader.ReadInt32();
        reader.ReadByte();
        readBytes(reader, extra.Length).CopyTo(extra, 0);
    }

    protected override void writeBody(BinaryWriter writer)
    {
        foreach (int points in hp) writer.Write(points);
        writer.Write(seed);
        writer.Write((int)nodeId);
        writer.Write((int)flags);
        writer.Write(extra[FloorAt]);
        writer.Write(extra);
    }
}
