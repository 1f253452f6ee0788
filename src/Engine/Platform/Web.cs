using System.Net.Http.Headers;
using System.Net.NetworkInformation;
using System.Text;

namespace Torvane.Engine;

/// <summary>Asks servers. Answers and failures arrive on the main thread, at the start of a frame.</summary>
public static class Web
{
    static readonly Lazy<HttpClient> client = new(() => new(new SocketsHttpHandler
    {
        AutomaticDecompression = System.Net.DecompressionMethods.All,
        ConnectTimeout = TimeSpan.FromSeconds(10),
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    })
    { Timeout = System.Threading.Timeout.InfiniteTimeSpan });

    /// <summary>
    /// Answers in place of the network, for a test or a server that does not exist yet.
    /// Null is no answer yet: <see cref="WebRequest.Answer"/> may bring it later.
    /// </summary>
    public static Func<WebRequest, WebReply> Server;

    /// <summary>Leaves the program as it is on a machine without a network.</summary>
    public static bool Cut;

    /// <summary>Whether this machine has a network at all; says nothing of any server.</summary>
    public static bool Reachable => !Cut && (Server != null || NetworkInterface.GetIsNetworkAvailable());

    public static WebRequest Get(string url, Action<WebReply> done = null, float timeout = 0) =>
        Send(new(url) { Timeout = timeout }, done);

    public static WebRequest Post(string url, string text, Action<WebReply> done = null, float timeout = 0, string type = "application/json") =>
        Post(url, Encoding.UTF8.GetBytes(text), done, timeout, type);

    public static WebRequest Post(string url, byte[] body, Action<WebReply> done = null, float timeout = 0, string type = "application/octet-stream") =>
        Send(new(url) { Method = "POST", Body = body, Timeout = timeout, Headers = { ["Content-Type"] = type } }, done);

    public static WebRequest Send(WebRequest request, Action<WebReply> done = null)
    {
        request.Start(done);
        if (Cut)
            request.Answer(WebReply.Failed("no network"));
        else if (Server == null)
            AskNetwork(request);
        else if (Server(request) is { } reply)
            request.Answer(reply);
        return request;
    }

    /// <summary>Sends on what came to <see cref="Server"/>, which then answers null.</summary>
    public static void AskNetwork(WebRequest request) => _ = Task.Run(() => Ask(request));

    internal static void Reset()
    {
        (Server, Cut) = (null, false);
        WebSocket.Server = null;
    }

    static async Task Ask(WebRequest request)
    {
        try
        {
            request.Answer(await Fetch(request));
        }
        catch (Exception failure) // an address that is none, no route, a broken line: all of them are an answer to the caller
        {
            request.Answer(request.End.IsCancellationRequested ? WebRequest.TooLate : WebReply.Failed(failure.Message));
        }
    }

    static async Task<WebReply> Fetch(WebRequest request)
    {
        using var message = new HttpRequestMessage(new(request.Method), request.Url);
        if (!NetworkInterface.GetIsNetworkAvailable() && message.RequestUri is { IsAbsoluteUri: true, IsLoopback: false })
            return WebReply.Failed("no network");
        if (request.Body != null)
            message.Content = new ByteArrayContent(request.Body);
        foreach (var (name, value) in request.Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content?.Headers.TryAddWithoutValidation(name, value);

        using var answer = await client.Value.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, request.End);
        var bytes = await Read(answer.Content, request);
        return new WebReply((int)answer.StatusCode, bytes, Flat(answer.Headers).Concat(Flat(answer.Content.Headers)).ToDictionary());
    }

    static async Task<byte[]> Read(HttpContent content, WebRequest request)
    {
        using var all = new MemoryStream();
        using var stream = await content.ReadAsStreamAsync(request.End);
        var part = new byte[16384];
        for (int length; (length = await stream.ReadAsync(part, request.End)) > 0;)
        {
            all.Write(part, 0, length);
            if (content.Headers.ContentLength is > 0 and var total)
                request.Progress = Math.Min(1, all.Length / (float)total);
        }
        request.Progress = 1;
        return all.ToArray();
    }

    static IEnumerable<KeyValuePair<string, string>> Flat(HttpHeaders headers) =>
        headers.Select(pair => KeyValuePair.Create(pair.Key, string.Join(", ", pair.Value)));
}
