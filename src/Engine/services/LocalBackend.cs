using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Engine;

/// <summary>The backend in a folder of one's own: the player meets the heroes and death places of earlier games on this machine.</summary>
public sealed class LocalBackend(string folder) : IBackend
{
    const int Rounds = 200_000;
    static readonly Lock Gate = new();
    readonly Disk disk = new();

    public string? CurrentUser { get; private set; }

    public Task<bool> Save(BackendObject item) => Task.Run(() =>
    {
        lock (Gate)
        {
            var all = Read(item.Class);
            string id = string.IsNullOrEmpty(item.Id) ? Convert.ToHexString(RandomNumberGenerator.GetBytes(8)) : item.Id;
            var values = new JsonObject();
            foreach (var (key, value) in item.Values) values[key] = Write(value);
            all[id] = values;
            if (!Write(item.Class, all)) return false;
            item.Id = id;
            return true;
        }
    });

    public Task<IReadOnlyList<BackendObject>?> Find(string kind, int limit, params (string Key, object Value)[] conditions) => Task.Run(() =>
    {
        lock (Gate)
            return (IReadOnlyList<BackendObject>?)Read(kind)
                .Where(o => conditions.All(c => JsonNode.DeepEquals(o.Value?[c.Key], Write(c.Value))))
                .Take(limit)
                .Select(o => new BackendObject(kind) { Id = o.Key, Values = o.Value!.AsObject().ToDictionary(v => v.Key, v => Value(v.Value!)) })
                .ToList();
    });

    public Task<string?> SaveFile(string name, byte[] data) =>
        Task.Run(() => Write("file-" + name, new JsonObject { ["data"] = Write(data) }) ? null : "The file can't be written.");

    public Task<(byte[]? Data, string? Code, string? Message)> FetchFile(string name) => Task.Run(() =>
        Read("file-" + name)["data"] is { } data ? ((byte[])Value(data), (string?)null, (string?)null) : (null, "E404001", "No data available."));

    public Task<string?> SignUp(string user, string password) => Task.Run(() =>
    {
        lock (Gate)
        {
            var users = Read("users");
            if (user == "" || password == "") return "The name and the password must not be empty.";
            if (users.ContainsKey(user)) return "The name is taken.";
            byte[] salt = RandomNumberGenerator.GetBytes(16);
            users[user] = new JsonObject { ["salt"] = Write(salt), ["hash"] = Write(Hash(password, salt)) };
            if (!Write("users", users)) return "The account can't be written.";
            CurrentUser = user;
            return null;
        }
    });

    public Task<string?> LogIn(string user, string password) => Task.Run(() =>
    {
        JsonNode? known;
        lock (Gate) known = Read("users")[user];
        bool fits = known != null && CryptographicOperations.FixedTimeEquals(Hash(password, (byte[])Value(known["salt"]!)), (byte[])Value(known["hash"]!));
        if (!fits) return "The name or the password is wrong.";
        CurrentUser = user;
        return null;
    });

    public Task LogOut()
    {
        CurrentUser = null;
        return Task.CompletedTask;
    }

    static byte[] Hash(string password, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, 32);

    // Bytes are told from text by standing in an object of their own.
    static JsonNode Write(object value) => value switch
    {
        int number => number,
        string text => text,
        byte[] bytes => new JsonObject { ["bytes"] = Convert.ToBase64String(bytes) },
        _ => throw new ArgumentException($"The backend keeps no {value.GetType().Name}."),
    };

    static object Value(JsonNode value) => value.GetValueKind() switch
    {
        JsonValueKind.Number => value.GetValue<int>(),
        JsonValueKind.String => value.GetValue<string>(),
        _ => Convert.FromBase64String(value["bytes"]!.GetValue<string>()),
    };

    string PathOf(string name) =>
        Path.GetFileName(name) == name ? Path.Combine(folder, name + ".json") : throw new ArgumentException($"'{name}' is no plain name.");

    JsonObject Read(string name)
    {
        try { return File.Exists(PathOf(name)) ? JsonNode.Parse(File.ReadAllBytes(PathOf(name)))!.AsObject() : []; }
        catch (Exception fault) when (fault is IOException or JsonException or InvalidOperationException)
        {
            Log.Warn("Backend", $"{name} can't be read.", fault);
            return [];
        }
    }

    bool Write(string name, JsonObject all)
    {
        try
        {
            Directory.CreateDirectory(folder);
            disk.Replace(PathOf(name), JsonSerializer.SerializeToUtf8Bytes(all));
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn("Backend", $"{name} can't be written.", fault);
            return false;
        }
    }
}
