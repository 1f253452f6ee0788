using System.Reflection;

namespace Torvane;

/// <summary>
/// The world outside, on this machine: answers in place of the game's services. Each answer is a method marked with <see cref="AnswersAttribute"/>,
/// in the file of its feature. It knows of the player what the request says and what it has kept of earlier ones (<see cref="Keep{T}"/>).
/// </summary>
static partial class LocalWorld
{
    static readonly Lazy<Dictionary<object, MethodInfo>> answers = new(() => Marked.Methods<AnswersAttribute>()
        .ToDictionary(found => found.Mark.Code, found => found.Method));

    static readonly Lazy<IGame> game = new(static () => (IGame)Marked.Methods<IntroducesAttribute>().Single().Method.Invoke(null, null));

    /// <summary>The game that is served.</summary>
    internal static IGame Game => game.Value;

    /// <summary>The world's time.</summary>
    public static DateTime Now => Game.Now;

    /// <summary>The time of day where the player is.</summary>
    static DateTime TimeOfPlayer => Now + Game.Ahead;

    /// <summary>
    /// The day, week or season in which a moment lies, now if none is named. For the player it begins and ends at his own midnight,
    /// wherever he is; Begin and End are moments of the world's time.
    /// </summary>
    /// <param name="shift">Days by which this kind begins later than others.</param>
    internal static Round RoundOf(double days, double shift = 0, DateTime? at = null)
    {
        var round = Round.At((at ?? Now) + Game.Ahead, days, shift);
        return round with { Begin = round.Begin - Game.Ahead, End = round.End - Game.Ahead };
    }

    static string Text(string key, params object[] with) => Game.Text(key, with);

    /// <summary>A moment that has been. One that is still to come was kept while the clock was ahead, and is now.</summary>
    static DateTime Past(DateTime moment) => moment > Now ? Now : moment;

    /// <summary>Milliseconds since 1970.</summary>
    static long Stamp(DateTime time) => (long)(time - DateTime.UnixEpoch).TotalMilliseconds;

    /// <summary>Days since 1970, but at least a week: who looks back at the last days finds some on a machine that has forgotten the date, too.</summary>
    static int DayOf(DateTime time) => Math.Max(7, (int)(time - DateTime.UnixEpoch).TotalDays);

    static DateTime TimeOf(long stamp) => DateTime.UnixEpoch.AddMilliseconds(stamp);

    public static WebReply Answer(WebRequest request)
    {
        if (Service.At(request.Url) is not { } service)
            return Game.AnswerOther(request);
        if (service.ReadCode(request.Body) is not { } code)
            return WebReply.Failed("the local world cannot read it");
        if (!answers.Value.TryGetValue(code, out var method))
        {
            Log.Error($"The local world has no answer to {code}: no method is marked with it.");
            return WebReply.Failed("the local world has no answer");
        }
        try
        {
            var reply = (Reply)method.Invoke(null, BindingFlags.DoNotWrapExceptions, null,
                [service.Read(method.GetParameters()[0].ParameterType, request.Body, out _)], null);
            if (reply.status == Reply.NO_ANSWER)
                reply.status = Reply.OK;
            Save();
            return new(200, service.Write(reply));
        }
        catch (Exception failure)
        {
            Log.Error(failure, $"answering {code}");
            Forget();
            return new(500, failure.Message);
        }
    }

    /// <summary>The first record of each kind takes as long to travel as a few frames: not later, in the middle of a screen.</summary>
    public static void WarmUp()
    {
        foreach (var answer in answers.Value.Values.Where(static method => method.ReturnType.IsAssignableTo(typeof(Reply))))
        {
            var request = Activator.CreateInstance(answer.GetParameters()[0].ParameterType);
            var service = Service.Of(request);
            service.ReadCode(service.Write(request));
            foreach (var record in new[] { request, Activator.CreateInstance(answer.ReturnType) })
                service.Read(record.GetType(), service.Write(record), out _);
        }
    }
}
