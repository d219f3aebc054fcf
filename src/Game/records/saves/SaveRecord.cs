namespace app;

/// <summary>
/// Whatever the game stores: one version byte, then the body that the deriving class reads and writes in one fixed order, little-endian.
/// Readers trust nothing: bytes may come from a damaged file or from another player.
/// </summary>
public abstract class SaveRecord
{
    public byte version { get; private set; }

    /// <summary>Where the build puts the records that ship with the game, and the key that it made for them.</summary>
    public const string ShippedFolder = "characters", ShippedKey = "characters.key";

    static readonly Lazy<CipherPair> recordCipherKey = new(() =>
        CipherPair.Read(File.ReadAllBytes(Assets.PathOf($"{ShippedFolder}/{ShippedKey}")))
        ?? throw new InvalidDataException("The key of the shipped records is damaged."));

    protected abstract void readBody(BinaryReader reader);

    protected abstract void writeBody(BinaryWriter writer);

    public void read(BinaryReader reader)
    {
        version = reader.ReadByte();
        readBody(reader);
    }

    public void write(BinaryWriter writer)
    {
        writer.Write(version);
        writeBody(writer);
    }

    /// <summary>The record as bytes, up to the last one written: reserved bytes at the very end are no part of it.</summary>
    public byte[] toBytes()
    {
        using var stream = new MemoryStream();
        write(new BinaryWriter(stream));
        return stream.ToArray();
    }

    public static T fromBytes<T>(byte[] bytes) where T : SaveRecord, new()
    {
        var record = new T();
        record.read(new BinaryReader(new MemoryStream(bytes)));
        return record;
    }

    /// <summary>Shares nothing with the first one.</summary>
    public static T copy<T>(T record) where T : SaveRecord, new() => fromBytes<T>(record.toBytes());

    /// <summary>The plain bytes of a file that ships with the game, in a buffer of twice the file's length.</summary>
    public static byte[] decryptStream(Stream source)
    {
        var secret = new byte[source.Length];
        source.ReadExactly(secret);
        var plain = new byte[secret.Length * 2];
        recordCipherKey.Value.Decrypt(secret).CopyTo(plain, 0);
        return plain;
    }

    /// <summary>Passes over reserved bytes, which keep what the buffer holds there.</summary>
    protected static void skipBytes(BinaryWriter writer, int n) => writer.BaseStream.Position += n;

    protected static void skip(BinaryReader reader, int n) => reader.BaseStream.Position += n;

    /// <summary>A count of entries, refused when the bytes left can't hold so many of their smallest size.</summary>
    protected static int readCount(BinaryReader reader, int smallest)
    {
        int count = reader.ReadInt32();
        long left = reader.BaseStream.Length - reader.BaseStream.Position;
        return count >= 0 && count <= left / smallest ? count : throw new InvalidDataException($"{count} entries can't stand in {left} bytes.");
    }

    protected static byte[] readBytes(BinaryReader reader, int count)
    {
        var bytes = reader.ReadBytes(count);
        return bytes.Length == count ? bytes : throw new EndOfStreamException();
    }

    protected static float readFloat(BinaryReader reader)
    {
        float value = reader.ReadSingle();
        return float.IsFinite(value) ? value : 0;
    }
}
