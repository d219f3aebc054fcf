using System.Security.Cryptography;

namespace app;

partial class SaveFileStore
{
    // The cipher alone doesn't notice a flipped bit, so the buffer's last bytes, which no record reaches, hold a sum over the others.
    const int SumLength = SHA256.HashSizeInBytes;

    /// <summary>Reads the save file or, when it is damaged or gone, the best of the others, which then takes its place.</summary>
    void readBest(SaveRecord record)
    {
        Exception? first = null;
        foreach (string file in files)
        {
            // A file that is there but can't be reached now is no reason to go back to an older one.
            if (folder.disk.Read(file) is not { } secret) continue;
            try
            {
                byte[] plain = open(secret);
                record.read(new BinaryReader(new MemoryStream(plain)));
                (readBuffer, written) = (plain, false);
            }
            catch (Exception fault)
            {
                first ??= fault;
                continue;
            }
            loadedTime = File.GetLastWriteTimeUtc(file);
            backupTime = file == backupPath ? loadedTime : null;
            if (file != path) replaceDamaged(file, secret);
            return;
        }
        throw first ?? new FileNotFoundException($"There is no {path}.");
    }

    /// <summary>On a full disk the game goes on with the other file, which then is the only one.</summary>
    void replaceDamaged(string file, byte[] secret)
    {
        Log.Warn("Save", $"{path} is damaged or missing; {file} takes its place.");
        try
        {
            if (File.Exists(path)) folder.disk.Copy(path, path + ".damaged");
            folder.disk.Replace(path, secret);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn("Save", $"{path} can't be replaced.", fault);
            isOnlyCopy = true;
        }
    }

    byte[] open(byte[] secret)
    {
        Exception fault = folder.keys.missingKeyFault();
        foreach (var key in folder.keys.all)
        {
            try
            {
                byte[] plain = key.Decrypt(secret);
                validate(plain);
                return plain;
            }
            catch (Exception e) when (e is CryptographicException or InvalidDataException) { fault = e; }
        }
        throw fault;
    }

    byte[] seal()
    {
        SHA256.HashData(writeBuffer.AsSpan(..^SumLength), writeBuffer.AsSpan(^SumLength..));
        return folder.keys.getForWriting().Encrypt(writeBuffer);
    }

    void validate(byte[] plain)
    {
        if (plain.Length != writeBuffer.Length) throw new InvalidDataException($"{plain.Length} bytes in place of {writeBuffer.Length}.");
        if (!plain.AsSpan(^SumLength..).SequenceEqual(SHA256.HashData(plain.AsSpan(..^SumLength)))) throw new InvalidDataException("The check sum differs.");
    }
}
