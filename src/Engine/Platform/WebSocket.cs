using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Torvane.Engine;

/// <summary>
/// A line to a server on which both sides send texts. Everything is told on the main thread: opened, each text, and at the end,
/// once, whoever ended it, closed. A closed line stays closed: connect again with a new one.
/// </summary>
public sealed class WebSocket(string url)
{
    const int LongestText = 16 << 20;

    /// <summary>
    /// Takes the place of the network: it is told of each line that opens, and gives what hears the texts sent on it, or null to refuse. It answers with
    /// <see cref="Answer"/>.
    /// </summary>
    public static Func<WebSocket, Action<string>> Server;

    readonly ClientWebSocket line = new();
    readonly CancellationTokenSource end = new();
    readonly Action<Action> post = MainThread.Mailbox();
    readonly Channel<string> outgoing = System.Threading.Channels.Channel.CreateUnbounded<string>(new() { SingleReader = true });
    Action<string> server;
    bool started;
    bool left, ended;

    public event Action Opened;
    public event Action<string> Received;

    /// <summary>With the reason, as far as there is one to tell.</summary>
    public event Action<string> Closed;

    public string Url => url;

    public bool IsOpen { get; private set; }

    /// <summary>Starts to connect, and gives up after the time-out.</summary>
    public void Connect(float timeout = 10)
    {
        if (started)
            throw new InvalidOperationException("A web socket connects once: make a new one.");
        started = true;
        if (Web.Cut || Server != null)
            post(AskServer);
        else
            _ = Task.Run(() => Live(TimeSpan.FromSeconds(timeout)));
    }

    /// <summary>Sends in the order of the calls; what is sent before the line is open goes out when it is.</summary>
    public void Send(string text)
    {
        if (outgoing.Writer.TryWrite(text) && server != null)
            post(TellServer);
    }

    /// <summary>Brings a text from whoever stands in for the network.</summary>
    public void Answer(string text) => post(() =>
    {
        if (IsOpen && !left)
            Received?.Invoke(text);
    });

    /// <summary>Sends what is waiting and hangs up. No text arrives after this call.</summary>
    public void Close()
    {
        left = true;
        outgoing.Writer.TryComplete();
        end.CancelAfter(TimeSpan.FromSeconds(2));
        if (server != null)
            post(() => End(""));
    }

    void AskServer()
    {
        server = Web.Cut || left ? null : Server(this);
        if (server == null)
        {
            End(left ? "" : "nobody is there");
            return;
        }
        IsOpen = true;
        Opened?.Invoke();
        TellServer();
    }

    void TellServer()
    {
        while (outgoing.Reader.TryRead(out var text))
            server(text);
    }

    void End(string reason)
    {
        if (ended)
            return;
        ended = true;
        IsOpen = false;
        Closed?.Invoke(reason);
    }

    async Task Live(TimeSpan timeout)
    {
        var reason = "";
        try
        {
            using (var patience = CancellationTokenSource.CreateLinkedTokenSource(end.Token))
            {
                patience.CancelAfter(timeout);
                await line.ConnectAsync(new(url), patience.Token);
            }
            post(() =>
            {
                IsOpen = true;
                Opened?.Invoke();
            });
            var sending = SendAll();
            await ReceiveAll();
            outgoing.Writer.TryComplete();
            await sending;
            reason = line.CloseStatusDescription ?? "";
        }
        catch (OperationCanceledException)
        {
            reason = left ? "" : "no answer in time";
        }
        catch (Exception failure) // the reason goes to whoever opened the line
        {
            reason = failure.Message;
        }
        outgoing.Writer.TryComplete();
        line.Dispose();
        post(() => End(reason));
    }

    async Task SendAll()
    {
        await foreach (var text in outgoing.Reader.ReadAllAsync(end.Token))
            await line.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, endOfMessage: true, end.Token);
        await line.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, end.Token);
    }

    async Task ReceiveAll()
    {
        var part = new byte[16384];
        using var whole = new MemoryStream();
        while (true)
        {
            var piece = await line.ReceiveAsync(part, end.Token);
            if (piece.MessageType == WebSocketMessageType.Close)
                return;
            whole.Write(part, 0, piece.Count);
            if (whole.Length > LongestText)
                throw new InvalidDataException("The server sent a text that is too long.");
            if (!piece.EndOfMessage)
                continue;
            var text = Encoding.UTF8.GetString(whole.GetBuffer(), 0, (int)whole.Length);
            whole.SetLength(0);
            post(() =>
            {
                if (!left)
                    Received?.Invoke(text);
            });
        }
    }
}
