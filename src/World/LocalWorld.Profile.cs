using System.Reflection;
using System.Security.Cryptography;

namespace Torvane;

// The profile service. Most messages only tell it something; those that ask are answered by methods marked with their kind:
// [Answers(UpdateProfileMessageId.ZarozedCraftKey)] static object CraftKey(UpdateProfileMessage
// message), whose result the game reads as JSON, or null to refuse.
static partial class LocalWorld
{
    /// <summary>What became of the latest messages that asked: a game that missed the answer sends them again.</summary>
    sealed class Ledger
    {
        public const int Most = 100;

        public List<Verdict> verdicts = [];
    }

    /// <param name="Json">Null where the message was refused.</param>
    sealed record Verdict(string Message, string Json);

    [Answers("cl")]
    static UpdateProfileResponse TakeMessages(UpdateProfileRequest request)
    {
        const int Unknown = 1;
        if (request.pw != Keep<Acquaintance>().word || ReadMessages(request) is not { } messages)
            return new() { status = Unknown };
        var reply = new UpdateProfileResponse { cd = [] };
        var refused = new List<int>();
        for (var place = 0; place < messages.Count; place++)
        {
            if (!answers.Value.TryGetValue(messages[place].m, out var method))
                continue;
            if (Judge(messages[place], method) is { } json)
                reply.cd[$"{place}"] = json;
            else
                refused.Add(place);
        }
        reply.r = [.. refused];
        return reply;
    }

    /// <summary>Once for each message, however often it comes.</summary>
    static string Judge(UpdateProfileMessage message, MethodInfo method)
    {
        var verdicts = Keep<Ledger>().verdicts;
        var name = $"{message.i} of {message.t}";
        if (verdicts.Find(verdict => verdict.Message == name) is { } known)
            return known.Json;
        var result = method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [message], null);
        verdicts.Add(new(name, result == null ? null : Wire.ToText(result)));
        if (verdicts.Count > Ledger.Most)
            verdicts.RemoveAt(0);
        return verdicts[^1].Json;
    }

    static List<UpdateProfileMessage> ReadMessages(UpdateProfileRequest request)
    {
        try
        {
            return Wire.FromText<List<UpdateProfileMessage>>(Game.Unseal(request.m, request.pw + request.s));
        }
        catch (Exception failure) when (failure is CryptographicException or FormatException)
        {
            return null;
        }
    }
}
