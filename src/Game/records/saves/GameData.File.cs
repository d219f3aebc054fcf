/*
 * Lays the game's progress out in the save file and reads it back. Plain fields come first in a
 * fixed order, which readBody and writeBody must share; then goTo moves to the set place of each
 * larger record. Those places let a record grow without moving the next, until it fills its room.
 * Numbers out of range are mostly replaced by usable ones on reading, but a part that overruns its
 * room raises an exception.
 */
namespace app;

partial class GameData
{
    /// <summary>
    /// Byte positions from the start of the stream. Each part must end by the next one's start: the
    /// run has 10240 - 2048 = 8192 bytes, the inventory 30720 - 10240 = 20480.
    /// </summary>
    const int AchievementsAt = 1024, RunAt = 2048, InventoryAt = 10240, StorageAt = 30720;

    // Numbers that no version of the game has used so far.
    int reservedA = 1, reservedB = 1;

    protected override void readBody(BinaryReader reader)
    {
        reservedA = reader.ReadInt32();
        reservedB = reader.ReadInt32();
        // The same ceiling as in addMoney.
        money = Math.Min(reader.ReadUInt64(), long.MaxValue);
        // Goes through the setter, which also recounts the upgrade levels.
        purchasedUpgrades = reader.ReadUInt64();
        characterObjectId = reader.ReadString();
        clockLead = Math.Max(reader.ReadInt64(), 0);
        for (int i = 0; i < foodBuffKinds.Length; i++) foodBuffKinds[i] = readFood(reader);
        fill(reader, messageFlags);
        flags = (GameFlag)reader.ReadUInt32();
        fill(reader, clearedNodes);
        fill(reader, visitedNodes);
        for (int i = 0; i < Plots; i++) (planterTimes[i], planterCrops[i]) = (reader.ReadInt64(), readFood(reader));
        villageTreasureSeed = reader.ReadInt32();
        saveNumber = reader.ReadInt32();
        mineSeed = reader.ReadInt32();
        villageTreasureTime = reader.ReadInt64();
        oreShopTime = reader.ReadInt64();
        orbs = reader.ReadUInt16();
        currentNodeId = (PlaceId)reader.ReadInt32();
        // Negative, NaN and huge values become 0. The limit, about 9.2e11 seconds, keeps
        // playTimeTicks, at 1e7 ticks a second, within a long.
        playTime = reader.ReadDouble() is >= 0 and < long.MaxValue / 1e7 and var seconds ? seconds : 0;
        language = reader.ReadByte() is <= 3 and var known ? known : (byte)1;
        portalTime = reader.ReadInt64();
        userId = reader.ReadString();
        selectedNodeId = (PlaceId)reader.ReadInt32();
        // The timer isn't in the file, so a buff from the game held before must not run on.
        foodBuffTimer = 0;

        readAt(reader, AchievementsAt, achievements);
        goTo(reader.BaseStream, RunAt);
        // The flag tells whether a run follows; without one, any run held before is dropped.
        run = reader.ReadBoolean() ? new() : null;
        run?.read(reader);
        readAt(reader, InventoryAt, inventory);
        readAt(reader, StorageAt, storage);
    }

    protected override void writeBody(BinaryWriter writer)
    {
        writer.Write(reservedA);
        writer.Write(reservedB);
        writer.Write(money);
        writer.Write(purchasedUpgrades);
        writer.Write(characterObjectId);
        writer.Write(clockLead);
        writer.Write(foodBuffKinds);
        writer.Write(messageFlags);
        writer.Write((uint)flags);
        writer.Write(clearedNodes);
        writer.Write(visitedNodes);
        for (int i = 0; i < Plots; i++)
        {
            writer.Write(planterTimes[i]);
            writer.Write(planterCrops[i]);
        }
        writer.Write(villageTreasureSeed);
        writer.Write(saveNumber);
        writer.Write(mineSeed);
        writer.Write(villageTreasureTime);
        writer.Write(oreShopTime);
        writer.Write(orbs);
        writer.Write((int)currentNodeId);
        writer.Write(playTime);
        writer.Write(language);
        writer.Write(portalTime);
        writer.Write(userId);
        writer.Write((int)selectedNodeId);

        writeAt(writer, AchievementsAt, achievements);
        goTo(writer.BaseStream, RunAt);
        writer.Write(run != null);
        run?.write(writer);
        writeAt(writer, InventoryAt, inventory);
        writeAt(writer, StorageAt, storage);
    }

    /// <summary>
    /// A number from MaxFood upwards becomes HPSeedS.
    /// </summary>
    static byte readFood(BinaryReader reader) => reader.ReadByte() is < (byte)FoodKind.MaxFood and var kind ? kind : (byte)FoodKind.HPSeedS;

    static void fill(BinaryReader reader, byte[] bytes) => readBytes(reader, bytes.Length).CopyTo(bytes, 0);

    static void readAt(BinaryReader reader, int place, SaveRecord record)
    {
        goTo(reader.BaseStream, place);
        record.read(reader);
    }

    static void writeAt(BinaryWriter writer, int place, SaveRecord record)
    {
        goTo(writer.BaseStream, place);
        record.write(writer);
    }

    /// <summary>
    /// Moves forward only. From 900 it goes on to 1024, but from 1100 it throws, since moving back
    /// would read or overwrite the end of the part before. The stream must be seekable.
    /// </summary>
    static void goTo(Stream file, int next)
    {
        if (file.Position > next) throw new InvalidDataException($"The save's part before byte {next} ends at {file.Position}.");
        file.Position = next;
    }
}
