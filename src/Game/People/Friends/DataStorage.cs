namespace Torvane;

/// <summary>What the player knows of his friends in this run: who is there, and what they have said.</summary>
public static class DataStorage
{
    const int MostStrangers = 150, MostLines = 100;
    const string Followed = "followed";

    public static List<UserDataSocket> listUserOnline = [], listOtherUserSendText = [], resultSearch = [];
    public static readonly Dictionary<string, List<ChatReceipt>> dataChatFriends = [], dataChatOther = [];

    /// <summary>Who has written, and the player has not looked yet.</summary>
    public static readonly List<string> newIDMessFr = [], newIDMessOther = [];

    public static bool IsOnline(string id) => listUserOnline.Exists(user => user.k == id);

    public static bool IsFriend(string id) => IsOnline(id) || Follows(id);

    /// <summary>Not here, as far as the player knows: he hears it of his friends, and anybody else may be here.</summary>
    public static bool IsAway(string id) => !IsOnline(id) && (Follows(id) || dataChatFriends.ContainsKey(id));

    /// <summary>The player has chosen him. Others are friends because they chose the player.</summary>
    public static bool Follows(string id) => Stored.IsNoted(Followed, id);

    public static void SetFollowed(string id, bool isFollowed)
    {
        if (isFollowed)
            Stored.Note(Followed, id);
        else
            Stored.Strike(Followed, id);
    }

    /// <summary>He is no friend any more, and what he said is gone.</summary>
    public static void Forget(string id)
    {
        SetFollowed(id, false);
        MarkRead(id);
        dataChatFriends.Remove(id);
        dataChatOther.Remove(id);
        listOtherUserSendText.RemoveAll(user => user.k == id);
    }

    /// <summary>All of whom the game knows; the world may know more.</summary>
    public static List<string> Friends =>
        [.. listUserOnline.Select(static user => user.k).Concat(WKEncryptedData.GetString(Followed).Split('\n', StringSplitOptions.RemoveEmptyEntries))
            .Distinct()];

    public static IReadOnlyList<ChatReceipt> LinesWith(string id) => dataChatFriends.GetValueOrDefault(id) ?? dataChatOther.GetValueOrDefault(id) ?? [];

    /// <summary>Keeps a line.</summary>
    /// <param name="with">Whom the player talks to.</param>
    public static void Keep(ChatReceipt line, string with)
    {
        var isFriend = dataChatFriends.ContainsKey(with) || !dataChatOther.ContainsKey(with) && IsFriend(with);
        var (talks, unread) = isFriend ? (dataChatFriends, newIDMessFr) : (dataChatOther, newIDMessOther);
        if (!talks.TryGetValue(with, out var lines))
            talks[with] = lines = [];
        lines.Add(line);
        if (lines.Count > MostLines)
            lines.RemoveAt(0);
        if (line.fK != with)
            return;
        if (!unread.Contains(with))
            unread.Add(with);
        if (isFriend || listOtherUserSendText.Exists(user => user.k == with))
            return;
        if (listOtherUserSendText.Count >= MostStrangers)
            listOtherUserSendText.RemoveAt(0);
        listOtherUserSendText.Add(new(line.fK, line.fN, line.fA));
    }

    public static void MarkRead(string id)
    {
        newIDMessFr.Remove(id);
        newIDMessOther.Remove(id);
    }
}
