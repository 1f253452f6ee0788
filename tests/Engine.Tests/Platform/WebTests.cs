/*
 * Checks web requests, web sockets, the queue of work for the main thread and the rule for links.
 * Tests with real traffic start Server on a local port and wait with StepUntil, which lets real
 * time pass between frames. Others put a function into Web.Server or WebSocket.Server that plays
 * the far side, and step the game by hand. Callbacks leave their results in local variables or in
 * a list called heard, whose order is then compared.
 */
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Text;

namespace Torvane.Tests;

public class WebTests
{
    sealed class Caller : Component;

    /// <summary>A server on this machine that lives as long as the test.</summary>
    sealed class Server : IDisposable
    {
        readonly HttpListener listener = new();
        public readonly string Address;

        public Server(Func<HttpListenerContext, Task> answer)
        {
            // Binding to port 0 makes the system choose a free port. HttpListener needs its number
            // spelled out in the prefix, so the port is read here and released before the listener
            // takes it.
            using var free = new TcpListener(IPAddress.Loopback, 0);
            free.Start();
            var port = ((IPEndPoint)free.LocalEndpoint).Port;
            free.Stop();
            Address = $"127.0.0.1:{port}/";
            listener.Prefixes.Add($"http://{Address}");
            listener.Start();
            // The answer isn't awaited, so a slow one doesn't hold up the next request. Closing
            // the listener breaks the pending wait with an exception, which stays in the discarded
            // task.
            _ = Task.Run(async () =>
            {
                while (listener.IsListening)
                    _ = answer(await listener.GetContextAsync());
            });
        }

        public void Dispose() => listener.Close();
    }

    /// <summary>Real time passes here, as the answer comes from another thread.</summary>
    static void StepUntil(Func<bool> condition)
    {
        // Gives up after 2000 rounds of at least 5 milliseconds, about 10 seconds. The condition
        // is asked again at the end, so asking must not change anything.
        for (var i = 0; i < 2000 && !condition(); i++)
        {
            Thread.Sleep(5);
            Frame.Step();
        }
        Assert.True(condition());
    }

    [Fact]
    public void A_server_answers_on_the_main_thread()
    {
        using var server = new Server(async context =>
        {
            var body = await new StreamReader(context.Request.InputStream).ReadToEndAsync();
            context.Response.StatusCode = context.Request.RawUrl == "/missing" ? 404 : 200;
            context.Response.Headers["X-Said"] = context.Request.Headers["X-Say"];
            context.Response.Close(Encoding.UTF8.GetBytes($"{context.Request.HttpMethod} {context.Request.ContentType} {body}"), false);
        });
        using var game = new TestGame();
        Web.Reset();
        // Frames are stepped on this thread, so the callback has to run on it too, although the
        // answer arrives on another.
        var thread = Environment.CurrentManagedThreadId;
        WebReply said = null;
        var post = Web.Post($"http://{server.Address}", "žluť", reply =>
        {
            Assert.Equal(thread, Environment.CurrentManagedThreadId);
            said = reply;
        }, timeout: 10);
        // Without a callback, the result is read from Reply once Done is true. A 404 is still an
        // answer: Ok is false, but the status and headers are there, and header names match in any
        // case.
        var missing = Web.Send(new($"http://{server.Address}missing") { Headers = { ["X-Say"] = "hello" } });
        StepUntil(() => post.Done && missing.Done);
        Assert.Equal("POST application/json žluť", said.Text);
        Assert.Equal((false, 404, "hello"), (missing.Reply.Ok, missing.Reply.Status, missing.Reply.Header("x-said")));
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("no address")]
    [InlineData("file:///etc/passwd")]
    public void What_cannot_be_reached_fails_cleanly(string address)
    {
        using var game = new TestGame();
        Web.Reset();
        var request = Web.Get(address);
        StepUntil(() => request.Done);
        // Status 0 tells a request that got no answer from one that was refused with a code such
        // as 404. A closed port, a text that is no address and a scheme other than the web's end
        // alike.
        Assert.Equal((false, 0), (request.Reply.Ok, request.Reply.Status));
        Assert.NotEmpty(request.Reply.Error);
    }

    [Fact]
    public void A_routine_waits_for_the_answer_and_a_silent_server_times_out()
    {
        using var game = new TestGame();
        // Returning null leaves a request open until the test calls Answer on it, or until it
        // times out or is cancelled.
        Web.Server = _ => null;
        var caller = new Caller();
        new SceneObject("Caller") { caller }.Place();
        string said = null;
        var request = Web.Get("anything");
        caller.Run(Ask());
        game.Step(3);
        Assert.Null(said);
        request.Answer(new(200, "here"));
        game.Step();
        Assert.Equal("here", said);

        var silent = Web.Get("silent", timeout: 0.05f);
        var cancelled = Web.Get("silent", _ => Assert.Fail("nobody asked any more"));
        // Cancelling sets Done at once. The callback would fail the test if it still ran while the
        // silent request is waited for.
        cancelled.Cancel();
        Assert.True(cancelled.Done);
        StepUntil(() => silent.Done);
        Assert.Equal("no answer in time", silent.Reply.Error);

        IEnumerator<Wait> Ask()
        {
            // The request itself is what the routine waits on, so Reply is there when the next
            // line runs, in the step after Answer.
            yield return request;
            said = request.Reply.Text;
        }
    }

    [Fact]
    public void Nobody_hears_an_answer_to_a_game_that_is_over()
    {
        var heard = false;
        Engine.WebRequest late;
        using (new TestGame())
        {
            Web.Server = _ => null;
            // The request outlives its game, which ends with this block. The answer then comes
            // while another game runs, and the old callback must stay silent.
            late = Web.Get("slow", _ => heard = true);
        }
        using var next = new TestGame();
        late.Answer(new(200, "here"));
        next.Step();
        Assert.False(heard);
    }

    [Fact]
    public void A_web_socket_sends_in_order_and_tells_its_end_once()
    {
        using var server = new Server(async context =>
        {
            using var line = (await context.AcceptWebSocketAsync(null)).WebSocket;
            var part = new byte[1000];
            // Sends back what it receives, one message at a time, until the client asks to close.
            // The buffer can be reused because the sending is awaited before the next receive.
            while (true)
            {
                var got = await line.ReceiveAsync(part, default);
                if (got.MessageType == WebSocketMessageType.Close)
                    break;
                await line.SendAsync(part.AsMemory(0, got.Count), WebSocketMessageType.Text, true, default);
            }
            await line.CloseAsync(WebSocketCloseStatus.NormalClosure, "bye", default);
        });
        using var game = new TestGame();
        var heard = new List<string>();
        var line = new Engine.WebSocket($"ws://{server.Address}");
        line.Opened += () => heard.Add("opened");
        line.Received += heard.Add;
        line.Closed += reason => heard.Add("closed " + reason);
        line.Connect();
        // Sent before the line is open, so both texts have to be kept and go out in order after
        // Opened.
        line.Send("one");
        line.Send("two");
        StepUntil(() => heard.Count == 3);
        line.Close();
        StepUntil(() => heard.Count == 4);
        // Further frames would bring a second Closed event to light.
        game.Step(3);
        Assert.Equal(["opened", "one", "two", "closed bye"], heard);

        // A line that never opened reports its end through Closed too, with no Opened before it.
        var nobody = new Engine.WebSocket("ws://127.0.0.1:1/");
        nobody.Closed += _ => heard.Add("refused");
        nobody.Connect();
        StepUntil(() => heard.Count == 5);
    }

    [Fact]
    public void A_stand_in_answers_on_a_line_until_it_is_closed()
    {
        using var game = new TestGame();
        var heard = new List<string>();
        // The function gets the new line and returns what handles its texts; null means that
        // nobody is at that address.
        Engine.WebSocket.Server = line => line.Url == "ws://friends" ? text => line.Answer(text + "!") : null;
        var friends = Open("ws://friends");
        friends.Send("one");
        game.Step(3);
        friends.Send("two");
        game.Step(3);
        friends.Close();
        // A second Close adds no second event, and a text sent after closing gets no answer.
        friends.Close();
        friends.Send("three");
        game.Step(3);
        Assert.Equal(["opened", "one!", "two!", "closed "], heard);

        Open("ws://strangers");
        // Cuts off even the address that would have answered, with the same reason as an unknown
        // one.
        Web.Cut = true;
        Open("ws://friends");
        game.Step(3);
        Assert.Equal(["closed nobody is there", "closed nobody is there"], heard.Skip(4));
        Assert.False(Web.Reachable);

        Engine.WebSocket Open(string url)
        {
            var line = new Engine.WebSocket(url);
            line.Opened += () => heard.Add("opened");
            line.Received += heard.Add;
            line.Closed += reason => heard.Add("closed " + reason);
            line.Connect();
            return line;
        }
    }

    [Fact]
    public void Work_from_other_threads_runs_in_order_and_a_failure_leaves_the_rest_for_the_next_frame()
    {
        using var game = new TestGame().Expect("handed over");
        var heard = new List<int>();
        // The first piece queues two more behind the one that adds 2, so the order is 1, 2, the
        // failure, 3. The failure ends the first frame's work, and 3 runs in the second.
        MainThread.Post(() =>
        {
            heard.Add(1);
            MainThread.Post(() => throw new InvalidOperationException("a test"));
            MainThread.Post(() => heard.Add(3));
        });
        MainThread.Post(() => heard.Add(2));
        Assert.Empty(heard);
        game.Step();
        Assert.Equal([1, 2], heard);
        game.Step();
        Assert.Equal([1, 2, 3], heard);
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("--help", false)]
    public void Only_web_addresses_are_links(string address, bool web) => Assert.Equal(web, Links.IsWeb(address));
}
