using System.Reflection;
using System.Security.Cryptography;

namespace Torvane;

// The profile service. Most messages only tell it something; those that ask are answered by methods marked with their kind:
// [Answers(UpdateProfileMessageId.ZarozedCraftKey)] static object CraftKey(UpdateProfileMessage message), whose result the game reads as JSON, or null to refuse.
static partial class LocalWorld
{
    /// <summary>The number of the last message that was taken, and what became of the latest that asked: a game that missed the answer sends them again.</summary>
    sealed class Ledger
    {
        public const int Remembered = 100;

        public int last;
        public Dictionary<int, string> results = [];
    }

    [Answers("cl")]
    static UpdateProfileResponse TakeMessages(UpdateProfileRequest request)
    {
        const int Unknown = 1;
        if (request.pw != Keep<Acquaintance>().word || ReadMessages(request) is not { } messages)
            return new() { status = Unknown };
        var ledger = Keep<Ledger>();
        var reply = new UpdateProfileResponse { cd = [] };
        var refused = new List<int>();
        for (var place = 0; place < messages.Count; place++)
        {
            var message = messages[place];
            if (!answers.Value.TryGetValue(message.m, out var method))
                continue;
            if (message.i > ledger.last)
                ledger.results[message.i] = method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [message], null) is { } result ? Wire.ToText(result) : null;
            if (ledger.results.GetValueOrDefault(message.i) is { } known)
                reply.cd[place.ToString()] = known;
            else
                refused.Add(place);
        }
        ledger.last = Math.Max(ledger.last, messages.Count == 0 ? 0 : messages.Max(message => message.i));
        foreach (var old in ledger.results.Keys.Where(number => number <= ledger.last - Ledger.Remembered).ToList())
            ledger.results.Remove(old);
        reply.r = [.. refused];
        return reply;
    }

    static List<UpdateProfileMessage> ReadMessages(UpdateProfileRequest request)
    {
        try
        {
            return Wire.FromText<List<UpdateProfileMessage>>(WKDynCryptoMessage.Decrypt(Convert.FromBase64String(request.m), request.pw + request.s));
        }
        catch (Exception failure) when (failure is CryptographicException or FormatException)
        {
            return null;
        }
    }
}
