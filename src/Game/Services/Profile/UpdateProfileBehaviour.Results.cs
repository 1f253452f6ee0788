using System.Text.Json;

namespace Torvane;

// What the service made of messages: it decides over crafting, exchanges and the like.
public partial class UpdateProfileBehaviour
{
    static readonly Lazy<ILookup<UpdateProfileMessageId, Action<UpdateProfileMessage, bool, JsonElement>>> receivers = new(() =>
        Marked.Methods<ProfileResultAttribute>().ToLookup(found => found.Mark.Message,
            found => found.Method.CreateDelegate<Action<UpdateProfileMessage, bool, JsonElement>>()));

    /// <summary>The messages have left the queue before: whatever happens here, none is heard of twice.</summary>
    static void TellResults(UpdateProfileResponse reply, List<UpdateProfileMessage> batch)
    {
        for (var place = 0; place < batch.Count; place++)
        {
            var json = reply.cd?.GetValueOrDefault(place.ToString());
            if (json == null && reply.r?.Contains(place) != true)
                continue;
            foreach (var receive in receivers.Value[batch[place].m])
                Tell(receive, batch[place], json);
        }
    }

    static void Tell(Action<UpdateProfileMessage, bool, JsonElement> receive, UpdateProfileMessage message, string json)
    {
        try
        {
            using var read = JsonDocument.Parse(json ?? """{"s":1}""");
            var result = read.RootElement;
            receive(message, !result.TryGetProperty("s", out var status) || status.GetInt32() == 0, result);
        }
        catch (Exception failure) // a result that makes no sense ends with itself
        {
            Log.Warn($"The result of {message.m} cannot be taken: {failure.Message}");
        }
    }
}
