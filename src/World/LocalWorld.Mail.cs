using Torvane.Clan;

namespace Torvane;

// The player's letters: from stars that burn again, from rankings, from people. Each comes once, and what is in it waits until he has looked.
static partial class LocalWorld
{
    const string CodeLetter = "code";

    sealed class Mailbox
    {
        public const int Most = 100, MostKnown = 500;

        public List<Letter> letters = [];

        /// <summary>The ids of the letters that came; those that somebody wanted to send last stand at the end.</summary>
        public List<string> known = [];

        public List<string> blocked = [];

        /// <summary>The player's own letters, which somebody will answer.</summary>
        public List<Written> written = [];
        public int sent;
    }

    /// <param name="To">Who answers.</param>
    sealed record Written(int Number, string To, string Title, DateTime Answered);

    sealed class Letter
    {
        public string id, from, title, text, link;
        public string[] with = [];
        public InboxItem[] gifts = [];
        public int[] amounts = [];
        public DateTime time;
        public bool isRead;
    }

    /// <summary>
    /// Puts a letter into the player's box, with gifts or without.
    /// It comes once for each id, however often it is sent: "race
    /// 1032" says all. He takes the gifts when he reads it.
    /// </summary>
    /// <param name="from">The id of one of the people, or the key of a name.</param>
    /// <param name="title">A key as well as the text, so that a letter speaks the player's language.</param>
    /// <param name="at">When it was written, where that was before anybody looked.</param>
    /// <param name="with">What the two texts take in.</param>
    public static void SendLetter(string id, string from, string title, string text, IEnumerable<PackItem> gifts = null, DateTime? at = null,
        params string[] with)
    {
        var box = Keep<Mailbox>();
        if (box.known.Remove(id))
        {
            box.known.Add(id); // what is still sent must not be forgotten
            return;
        }
        if (IsBlocked(from))
            return;
        var given = gifts?.ToArray() ?? [];
        box.letters.Insert(at == null ? box.letters.Count : box.letters.FindLastIndex(letter => letter.time <= at) + 1, new()
        {
            id = id, from = from, title = title, text = text, with = with, time = at ?? Now,
            gifts = Array.ConvertAll(given, static gift => Game.InLetter(gift.Kind)), amounts = Array.ConvertAll(given, static gift => gift.Amount),
        });
        box.known.Add(id);
        if (box.known.Count > Mailbox.MostKnown)
            box.known.RemoveAt(0);
        if (box.letters.Count > Mailbox.Most && box.letters.Find(static letter => letter.isRead) is { } old)
            box.letters.Remove(old);
    }

    /// <summary>A place in a ranking that has ended.</summary>
    /// <param name="id">Names the ranking and its round.</param>
    /// <param name="ranking">The key of its name.</param>
    public static void SendPrize(string id, string ranking, int place, IEnumerable<PackItem> gifts) =>
        SendLetter(id, "letter_prize_title", ranking, "letter_prize", gifts, with: $"{place}");

    /// <summary>Where a letter went to several people, the first who is here next writes back.</summary>
    [Answers(ClanRequestType.SEND_INBOX)]
    static SendInboxResponse TakeLetter(SendInboxRequest request)
    {
        const int MostUnanswered = 50;
        var box = Keep<Mailbox>();
        var readers = (request.data?.toUserId ?? "").Split(',').Select(People.Find).Where(static person => person != null).ToArray();
        if (readers.Length == 0 || box.written.Count >= MostUnanswered)
            return new() { status = (int)ClanStt.INVALID_PARAM };
        var first = readers.MinBy(static person => person.NextHere(Now));
        box.written.Add(new(++box.sent, first.Id, request.data.title, first.NextHere(Now)));
        return new();
    }

    [Answers(ClanRequestType.FETCH_RECEIVED_INBOX)]
    static FetchInboxResponse FetchLetters(FetchReceivedInboxRequest request) => Letters(isGlobal: false, request.skip, request.limit);

    [Answers(ClanRequestType.FETCH_GLOBAL_INBOX)]
    static FetchInboxResponse FetchGlobalLetters(FetchGlobalInboxRequest request) => Letters(isGlobal: true, request.skip, request.limit);

    [Answers(ClanRequestType.COUNT_UNREAD_INBOX)]
    static CountUnreadInboxResponse CountLetters(CountUnreadInboxRequest request)
    {
        BringLetters();
        var unread = Keep<Mailbox>().letters.Where(static letter => !letter.isRead).ToLookup(static letter => People.Find(letter.from) == null);
        return new() { unreadInbox = unread[false].Count(), unreadGlobal = unread[true].Count() };
    }

    [Answers(ClanRequestType.READ_INBOX)]
    static ReadInboxResponse ReadLetter(ReadInboxRequest request)
    {
        if (Keep<Mailbox>().letters.Find(letter => letter.id == request.ibId) is not { } letter)
            return new() { status = (int)ClanStt.INVALID_PARAM };
        letter.isRead = true;
        return new();
    }

    [Answers(ClanRequestType.DELETE_INBOX)]
    static DeleteInboxResponse DeleteLetter(DeleteInboxRequest request)
    {
        Keep<Mailbox>().letters.RemoveAll(letter => letter.id == request.ibId);
        return new();
    }

    [Answers(ClanRequestType.BLOCK_USER_SPAM_INBOX)]
    static FetchBlockedUserInboxResponse Block(BlockUserSpamInboxRequest request)
    {
        var blocked = Keep<Mailbox>().blocked;
        blocked.Remove(request.spamUserId);
        if (request.spam)
        {
            Follow(request.spamUserId, isOn: false);
            blocked.Add(request.spamUserId);
        }
        return new() { records = blocked, total = blocked.Count };
    }

    /// <summary>The latest are the first to be asked for.</summary>
    static FetchInboxResponse Letters(bool isGlobal, int skip, int limit)
    {
        BringLetters();
        var all = Keep<Mailbox>().letters.FindAll(letter => People.Find(letter.from) == null == isGlobal);
        return new() { records = [.. all.SkipLast(Math.Max(0, skip)).TakeLast(Math.Max(0, limit)).Select(Write)], total = all.Count };
    }

    static Inbox Write(Letter letter)
    {
        var writer = People.Find(letter.from);
        return new(letter.from, writer?.Name ?? Text(letter.from), Game.Player.Id,
            Text(letter.title, letter.with), Text(letter.text, letter.with), writer?.Avatar ?? 0)
        {
            ibId = letter.id, time = Stamp(letter.time), read = letter.isRead, global = writer == null,
            itemsType = letter.gifts, itemsAmount = letter.amounts, linkAttach = letter.id == CodeLetter ? codes[0] : letter.link,
        };
    }

    /// <summary>What has become due since somebody last looked.</summary>
    static void BringLetters()
    {
        const int FirstLevel = 5, LevelsOfRegion = 20, GoldOfStar = 1000, Answers = 3;
        SettleRace();
        SettleTournament();
        SettleClanTour();
        MyTide(EventCalendar.Tide(TimeOfPlayer));
        WelcomeToClan();
        var level = Game.Player.Level;
        if (level >= FirstLevel)
            SendLetter(CodeLetter, "letter_from_desk", "letter_code_title", "letter_code");
        for (var star = 1; star * LevelsOfRegion < level || star * LevelsOfRegion == Game.Levels && Game.Player.HasWon; star++)
            SendLetter($"star {star}", "letter_from_star", "letter_star_title", $"letter_star_{star}",
                [new(TypeRewardAll.CRYSTAL, star), new(TypeRewardAll.GOLD, star * GoldOfStar)]);
        foreach (var letter in Keep<Mailbox>().written.FindAll(static letter => letter.Answered <= Now))
        {
            SendLetter($"answer {letter.Number}", letter.To, "letter_answer_title", $"friend_else_{letter.Number % Answers + 1}", at: letter.Answered,
                with: letter.Title);
            Keep<Mailbox>().written.Remove(letter);
        }
        if (AidsOfToday().mine is { } aid && Stamp(Now) >= aid.aidedTime && People.All.FirstOrDefault(person => person.Name == aid.aidedName) is { } helper)
            SendLetter($"aid {aid.aidId}", helper.Id, "letter_aid_title", "letter_aid",
                at: DateTime.UnixEpoch.AddMilliseconds(aid.aidedTime));
    }
}
