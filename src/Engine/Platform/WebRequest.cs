namespace Torvane.Engine;

/// <summary>
/// One question to a server and, once <see cref="Done"/>, its <see cref="Reply"/>. A routine waits for it with <c>yield return request</c>.
/// </summary>
public sealed class WebRequest(string url)
{
    internal static readonly WebReply TooLate = WebReply.Failed("no answer in time");

    readonly CancellationTokenSource end = new();
    readonly Action<Action> post = MainThread.Mailbox();
    Action<WebReply> whenDone;

    public string Url => url;

    public string Method { get; init; } = "GET";

    public Dictionary<string, string> Headers { get; init; } = [];

    public byte[] Body { get; init; }

    /// <summary>Seconds of real time until it counts as failed; 0 waits as long as it takes.</summary>
    public float Timeout { get; init; }

    /// <summary>0 to 1 while the answer comes in, where the server tells its length.</summary>
    public float Progress { get; internal set; }

    public WebReply Reply { get; private set; }

    public bool Done => Reply != null;

    /// <summary>Ends the request at once; nobody is called back.</summary>
    public void Cancel()
    {
        Reply ??= WebReply.Failed("cancelled");
        end.Cancel();
    }

    /// <summary>Brings the answer, from any thread. The first one counts.</summary>
    public void Answer(WebReply reply) => post(() =>
    {
        if (Done)
            return;
        Reply = reply;
        whenDone?.Invoke(reply);
    });

    public static implicit operator Wait(WebRequest request) => Wait.Until(() => request.Done);

    internal CancellationToken End => end.Token;

    internal void Start(Action<WebReply> done)
    {
        whenDone = done;
        end.Token.Register(() => Answer(TooLate));
        if (Timeout > 0)
            end.CancelAfter(TimeSpan.FromSeconds(Timeout));
    }
}
