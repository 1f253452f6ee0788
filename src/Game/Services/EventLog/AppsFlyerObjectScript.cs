namespace Torvane;

/// <summary>
/// Links into the game, as "kestruneshooter://open?deep_link_value=lantern".
/// They come with the start of the program or out of a letter. Each value may
/// be worth a present, and an invitation brings whoever sent it as a friend.
/// </summary>
public static class AppsFlyerObjectScript
{
    const string Scheme = "kestruneshooter://", Invitation = "discount";

    static string value = "", valueSub2 = "", valueSub3 = "";

    public static bool IsOwn(string link) => link?.StartsWith(Scheme, StringComparison.OrdinalIgnoreCase) == true;

    /// <summary>The part of a link that says who invites.</summary>
    public static string InvitationOf(string id, string name) => $"deep_link_value={Invitation}&af_sub2={Encode(id)}&af_sub3={Encode(name)}";

    public static string LinkTo(string query) => $"{Scheme}open?{query}";

    /// <summary>False for what leads elsewhere.</summary>
    public static bool Open(string link)
    {
        if (!IsOwn(link))
            return false;
        var parts = link[(link.IndexOf('?') + 1)..].Split('&').Select(static part => part.Split('=', 2)).Where(static part => part.Length == 2)
            .GroupBy(static part => part[0]).ToDictionary(static part => part.Key, static part => Uri.UnescapeDataString(part.First()[1]));
        (value, valueSub2, valueSub3) = (parts.GetValueOrDefault("deep_link_value", ""),
            parts.GetValueOrDefault("af_sub2", ""), parts.GetValueOrDefault("af_sub3", ""));
        Log.Info($"A link into the game: {value}");
        if (value != "")
            DeepLinkHandle();
        if (value == Invitation && valueSub2 != "" && valueSub3 != "")
            DeepLinkHandleSub2();
        return true;
    }

    /// <summary>The home screen hands out what it is worth.</summary>
    static void DeepLinkHandle()
    {
        var code = value;
        RequestBehaviour.PostRequest(new UseOnelinkRequest { id = WKMonoAccount.primeAccountId, code = code }, reply =>
        {
            if (reply.status != Reply.OK || reply.s != 0)
                return;
            reply.code = code;
            GAMESTATE.Instance.deepLinkRespone = reply;
        });
    }

    /// <summary>Whoever has no name yet gives himself one before he makes friends.</summary>
    static void DeepLinkHandleSub2()
    {
        try
        {
            var id = Decode(valueSub2);
            Log.Info($"Invited by {Decode(valueSub3)}");
            if (id == WKMonoAccount.primeAccountId || DataStorage.Follows(id))
                return;
            if (SyncDataUtil.GetNameUser("") == "")
                TZScript.UI.DialogInputName.Show(() => SocketManager.FollowInviter(id));
            else
                SocketManager.FollowInviter(id);
        }
        catch (Exception failure) when (failure is FormatException or System.Security.Cryptography.CryptographicException or ArgumentException)
        {
            Log.Error(failure, "Error when process valuesub");
        }
    }

    static string Encode(string text) => Uri.EscapeDataString(Convert.ToBase64String(WKCryptoMessage.Encrypt(text ?? "")));

    static string Decode(string text) => WKCryptoMessage.Decrypt(Convert.FromBase64String(text));
}
