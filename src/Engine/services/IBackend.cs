namespace Engine;

/// <summary>Keeps objects and files that players share. All answers come on the frame loop.</summary>
public interface IBackend
{
    /// <summary>Creates the object, or replaces the one with its id. The object has its id afterwards, if all went well.</summary>
    Task<bool> Save(BackendObject item);

    /// <summary>The latest objects whose values equal all of these, newest last; null if the backend didn't answer.</summary>
    Task<IReadOnlyList<BackendObject>?> Find(string kind, int limit, params (string Key, object Value)[] conditions);

    Task<string?> SaveFile(string name, byte[] data);

    /// <summary>The file's bytes, or the fault's code and message.</summary>
    Task<(byte[]? Data, string? Code, string? Message)> FetchFile(string name);

    string? CurrentUser { get; }
    Task<string?> SignUp(string user, string password);
    Task<string?> LogIn(string user, string password);
    Task<string?> LogOut();
}
