namespace Torvane;

/// <summary>
/// Asks the game's services. Whoever asks hears exactly once, whatever came of his screen: the reply, or one with the status <see cref="Reply.NO_ANSWER"/> when
/// none came in time or none that can be read.
/// </summary>
public static class RequestBehaviour
{
    const int LongestMessage = 500;

    /// <summary>Questions whose answers are on their way.</summary>
    static readonly HashSet<string> asked = [];

    /// <summary>The same question is not asked twice at a time: a second press gets no answer, so that nothing is drawn or claimed twice.</summary>
    /// <param name="timeout">In seconds, for each try.</param>
    /// <param name="tries">Each at the next address, where there are several.</param>
    /// <param name="isDeed">It tells what the player has done, and counts however many like it are on their way.</param>
    public static void PostRequest<Res>(IRequest<Res> request, Action<Res> whenDone = null, int timeout = 5, int tries = 1, bool isDeed = false)
        where Res : Reply, new()
    {
        var service = Service.Of(request);
        var body = service.Write(request);
        var question = service.Path + Convert.ToBase64String(body);
        if (asked.Add(question) || isDeed)
            Try(0);
        else
            MainThread.Post(() => whenDone?.Invoke(new()));

        void Try(int count) => Web.Send(new(Hosts.Address(count) + service.Path)
        {
            Method = "POST",
            Body = body,
            Timeout = timeout,
            Headers = { ["Content-Type"] = service.ContentType, ["Player"] = SyncGameManager.GetCurrentOrDeviceId(), ["Version"] = WKUtils.AppVersion },
        }, answer =>
        {
            if (answer.Ok || count + 1 >= tries)
                End(answer);
            else
                Try(count + 1);
        });

        void End(WebReply answer)
        {
            asked.Remove(question);
            var fault = answer.Error;
            var reply = answer.Ok ? service.Read(typeof(Res), answer.Bytes, out fault) as Res : null;
            if (reply == null)
                Log.Warn($"No answer to {request.GetType().Name}: {fault}");
            reply ??= new();
            whenDone?.Invoke(reply);
            Tell(reply._m);
        }
    }

    /// <summary>Shows what the service has to say. In square brackets stands the key of a text.</summary>
    static void Tell(string message)
    {
        if (string.IsNullOrWhiteSpace(message))
            return;
        if (message is ['[', .. var key, ']'])
            message = LocalizationManager.GetLocalizedValueWithDefault(key, key);
        DialogConfirm.Show(message.Length > LongestMessage ? message[..LongestMessage] : message);
    }
}
