using System.Security.Cryptography;

namespace Engine;

/// <summary>A TripleDES key with its initialisation vector. The file form ends with a check sum, so that a damaged key is never used.</summary>
public sealed class CipherPair
{
    const int KeyLength = 16, VectorLength = 8, PairLength = KeyLength + VectorLength, FileLength = 32;

    readonly byte[] key, vector;

    CipherPair(byte[] key, byte[] vector) => (this.key, this.vector) = (key, vector);

    public static CipherPair Make()
    {
        using var cipher = TripleDES.Create();
        cipher.KeySize = KeyLength * 8;
        return new(cipher.Key, cipher.IV);
    }

    /// <summary>Always the same pair for the same data: for what ships together with its key, so that equal sources build equal files.</summary>
    public static CipherPair MakeFor(ReadOnlySpan<byte> data)
    {
        byte[] hash = SHA256.HashData(data);
        return new(hash[..KeyLength], hash[KeyLength..PairLength]);
    }

    /// <summary>The pair that was stored in these bytes, or null when they are absent or damaged.</summary>
    public static CipherPair? Read(byte[]? file) =>
        file is { Length: FileLength } && Sum(file).SequenceEqual(file.AsSpan(PairLength)) ? new(file[..KeyLength], file[KeyLength..PairLength]) : null;

    public byte[] ToBytes()
    {
        byte[] pair = [.. key, .. vector];
        return [.. pair, .. Sum(pair)];
    }

    public byte[] Encrypt(ReadOnlySpan<byte> plain)
    {
        using var cipher = Cipher();
        return cipher.EncryptCbc(plain, vector);
    }

    /// <summary>Fails with a <see cref="CryptographicException"/> for bytes that another pair made, in nearly all cases.</summary>
    public byte[] Decrypt(ReadOnlySpan<byte> secret)
    {
        using var cipher = Cipher();
        return cipher.DecryptCbc(secret, vector);
    }

    static ReadOnlySpan<byte> Sum(ReadOnlySpan<byte> file) => SHA256.HashData(file[..PairLength]).AsSpan(0, FileLength - PairLength);

    TripleDES Cipher()
    {
        // The two-key form uses its first half again as the third key, which not every platform does by itself.
        var cipher = TripleDES.Create();
        cipher.Key = [.. key, .. key.AsSpan(0, KeyLength / 2)];
        return cipher;
    }
}
