using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Engine;

/// <summary>The backend in a folder of one's own: the player meets the heroes and death places of earlier games on this machine.</summary>
public sealed class LocalBackend(string folder, bool answersAtOnce = false) : IBackend
{
    const int Rounds = 200_000;
    readonly ServiceFolder files = new(folder, answersAtOnce);

    public string? CurrentUser { get; private set; }

    public Task<bool> Save(BackendObject item) => files.Ask(() =>
    {
        var all = Read(item.Class);
        string id = string.IsNullOrEmpty(item.Id) ? Convert.ToHexString(RandomNumberGenerator.GetBytes(8)) : item.Id;
        var values = new JsonObject();
        foreach (var (key, value) in item.Values) values[key] = ToJson(value);
        all[id] = values;
        Write(item.Class, all);
        item.Id = id;
        return true;
    }, false);

    public Task<IReadOnlyList<BackendObject>?> Find(string kind, int limit, params (string Key, object Value)[] conditions) =>
        files.Ask<IReadOnlyList<BackendObject>?>(() => [.. Read(kind)
            .Where(o => conditions.All(c => JsonNode.DeepEquals(o.Value?[c.Key], ToJson(c.Value))))
            .TakeLast(limit)
            .Select(o => new BackendObject(kind) { Id = o.Key, Values = o.Value!.AsObject().ToDictionary(v => v.Key, v => FromJson(v.Value!)) })], null);

    public Task<string?> SaveFile(string name, byte[] data) => files.Ask<string?>(() =>
    {
        Write("file-" + name, new JsonObject { ["data"] = ToJson(data) });
        return null;
    }, "The file can't be written.");

    public Task<(byte[]? Data, string? Code, string? Message)> FetchFile(string name) => files.Ask<(byte[]?, string?, string?)>(
        () => Read("file-" + name)["data"] is { } data ? ((byte[])FromJson(data), null, null) : (null, "E400006", "No data available."),
        (null, null, "The file can't be read."));

    public Task<string?> SignUp(string user, string password) => files.Ask<string?>(() =>
    {
        if (user == "" || password == "") return "The name and the password must not be empty.";
        var users = Read("users");
        if (users.ContainsKey(user)) return "The name is taken.";
        byte[] salt = RandomNumberGenerator.GetBytes(16);
        users[user] = new JsonObject { ["salt"] = ToJson(salt), ["hash"] = ToJson(Hash(password, salt)) };
        Write("users", users);
        CurrentUser = user;
        return null;
    }, "The account can't be written.");

    public Task<string?> LogIn(string user, string password) => files.Ask<string?>(() =>
    {
        bool fits = Read("users")[user] is { } known
            && CryptographicOperations.FixedTimeEquals(Hash(password, (byte[])FromJson(known["salt"]!)), (byte[])FromJson(known["hash"]!));
        if (!fits) return "The name or the password is wrong.";
        CurrentUser = user;
        return null;
    }, "The accounts can't be read.");

    public Task<string?> LogOut()
    {
        CurrentUser = null;
        return Task.FromResult<string?>(null);
    }

    static byte[] Hash(string password, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, 32);

    // Bytes are told from text by standing in an object of their own.
    static JsonNode ToJson(object value) => value switch
    {
        int number => number,
        string text => text,
        byte[] bytes => new JsonObject { ["bytes"] = Convert.ToBase64String(bytes) },
        _ => throw new ArgumentException($"The backend keeps no {value.GetType().Name}."),
    };

    static object FromJson(JsonNode value) => value.GetValueKind() switch
    {
        JsonValueKind.Number => value.GetValue<int>(),
        JsonValueKind.String => value.GetValue<string>(),
        _ => Convert.FromBase64String(value["bytes"]!.GetValue<string>()),
    };

    JsonObject Read(string name) => files.Read(name + ".json") is { } file ? JsonNode.Parse(file)!.AsObject() : [];

    void Write(string name, JsonObject all) => files.Write(name + ".json", JsonSerializer.SerializeToUtf8Bytes(all));
}
