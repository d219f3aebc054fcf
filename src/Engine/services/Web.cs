namespace Engine;

/// <summary>Plain requests to addresses that were set up. They never stop the game: every fault is an answer.</summary>
public sealed class Web
{
    const long Longest = 1 << 20;
    readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(20), MaxResponseContentBufferSize = Longest };

    public Task<WebAnswer> Get(string address) => Ask(() => client.GetAsync(address));

    public Task<WebAnswer> Post(string address, params (string Key, string Value)[] form) => Ask(async () =>
    {
        using var content = new FormUrlEncodedContent(form.Select(f => KeyValuePair.Create(f.Key, f.Value)));
        return await client.PostAsync(address, content);
    });

    static async Task<WebAnswer> Ask(Func<Task<HttpResponseMessage>> send)
    {
        try
        {
            using var answer = await Task.Run(send);
            string text = await answer.Content.ReadAsStringAsync();
            return answer.IsSuccessStatusCode ? new(text, null) : new(text, $"The answer was {(int)answer.StatusCode}.");
        }
        // Addresses can hold secrets and stand in some of these messages, so only the kind of fault is told.
        catch (Exception fault) when (fault
            is HttpRequestException or TaskCanceledException or InvalidOperationException or UriFormatException or NotSupportedException or IOException)
        {
            return new(null, fault is HttpRequestException { HttpRequestError: var kind } ? $"No connection: {kind}." : "The request failed.");
        }
    }
}
