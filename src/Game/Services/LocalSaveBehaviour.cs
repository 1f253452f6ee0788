using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Sends the saved game to the makers, for those who look into a player's trouble.</summary>
public static class LocalSaveBehaviour
{
    /// <summary>Answers whether it has arrived.</summary>
    public static void Request(Action<bool> whenDone = null) =>
        RequestBehaviour.PostRequest(new DebugSaveGameRequest { data = new() { id = SyncGameManager.GetCurrentOrDeviceId(), data = WithoutSecrets() } },
            reply => whenDone?.Invoke(reply.status == Reply.OK));

    /// <summary>The saved game without the passwords of its accounts.</summary>
    static string WithoutSecrets()
    {
        var data = JsonNode.Parse(WKEncryptedData.GetDataString());
        var texts = data["strings"].AsObject();
        foreach (var key in texts.Select(static text => text.Key)
            .Where(static key => key.StartsWith(SyncUtils.PasswordStart, StringComparison.Ordinal)).ToArray())
            texts.Remove(key);
        return data.ToJsonString();
    }
}
