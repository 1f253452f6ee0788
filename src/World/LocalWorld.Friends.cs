namespace Torvane;

// Who the player's friends are: those whom he follows, and those who have come to follow him.
static partial class LocalWorld
{
    sealed class Friendships
    {
        /// <summary>So many follow the player, whomever he follows; nobody else comes then.</summary>
        public const int Most = 40;

        public DateTime first;

        /// <summary>By their ids.</summary>
        public List<string> follows = [], followers = [];

        /// <summary>Followers whom the player does not follow any more. They stay away until he does again.</summary>
        public List<string> left = [];

        /// <summary>What was said to the player of late: nobody says the same again within a week.</summary>
        public List<Said> said = [];

        public DateTime greeted, challenged;

        public IEnumerable<Person> All => Known(follows.Union(followers.Except(left)));
    }

    sealed record Said(string Line, string By, DateTime At);

    [Answers(ZelRequestType.QUERY_LEADERBOARD_FRIEND)]
    static QueryLeaderboardResponse ReadFriendBoard(QueryLeaderboardFriendRequest request)
    {
        var others = FriendsOfPlayer().All.Concat((request.fId ?? []).Select(People.Find).Where(static person => person != null)).Distinct()
            .Select(static person => person.Record(Now));
        var mine = Keep<Standing>().score;
        return new() { records = People.Board(others, mine, static row => row.weight, int.MaxValue, out var place), rank = Place(place), mine = mine };
    }

    /// <summary>In his first week three people of his level find the player.</summary>
    static Friendships FriendsOfPlayer()
    {
        var mine = Keep<Friendships>();
        if (mine.first == default)
            mine.first = Now;
        mine.first = Past(mine.first);
        ReadOnlySpan<int> days = [2, 4, 7];
        for (var i = 0; i < days.Length; i++)
            if (Now >= mine.first.AddDays(days[i]) && mine.followers.Count <= i)
                Befriend(mine,
                    People.All.Where(person => !mine.followers.Contains(person.Id)).MinBy(static person => Math.Abs(person.Level(Now) - Game.Player.Level)),
                    mine.first.AddDays(days[i]));
        return mine;
    }

    /// <summary>He follows the player from now on, and says so in a letter.</summary>
    static void Befriend(Friendships mine, Person person, DateTime? at = null)
    {
        const int Lines = 3;
        if (mine.followers.Contains(person.Id) || mine.followers.Except(mine.left).Count() >= Friendships.Most)
            return;
        SendLetter("follower " + person.Id, person.Id, "letter_follow_title", $"letter_follow_{mine.followers.Count % Lines + 1}", at: at);
        if (Keep<Mailbox>().letters.Find(letter => letter.id == "follower " + person.Id) is { } letter)
            letter.link = Game.InvitationOf(person.Id, person.Name);
        mine.followers.Add(person.Id);
    }

    /// <summary>One in ten comes back to whom he has met in a match.</summary>
    public static void Meet(IEnumerable<string> ids)
    {
        const float Comes = 0.1f;
        foreach (var person in (ids ?? []).Select(People.Find))
            if (person?.Luck("follows") < Comes)
                Befriend(FriendsOfPlayer(), person);
    }

    /// <summary>The player chooses as many as he likes, however many have come by themselves. False for nobody.</summary>
    public static bool Follow(string id, bool isOn)
    {
        var mine = FriendsOfPlayer();
        if (isOn)
            Keep<Mailbox>().blocked.Remove(id);
        mine.follows.Remove(id);
        mine.left.Remove(id);
        if (!isOn)
        {
            if (mine.followers.Contains(id))
                mine.left.Add(id);
            return true;
        }
        if (People.Find(id) == null)
            return false;
        mine.follows.Add(id);
        return true;
    }

    /// <summary>Who is here of them.</summary>
    public static (List<Person> Follows, List<Person> Followers) FriendsNow()
    {
        var mine = FriendsOfPlayer();
        return (Here(mine.follows), Here(mine.followers.Except(mine.left)));

        static List<Person> Here(IEnumerable<string> ids) => [.. Known(ids).Where(static person => person.IsHere(Now))];
    }

    public static HashSet<Person> FriendsAway() => [.. FriendsOfPlayer().All.Where(static person => !person.IsHere(Now))];

    /// <summary>Whom the player has blocked stays away until he is followed again.</summary>
    public static bool IsBlocked(string id) => Keep<Mailbox>().blocked.Contains(id);

    static IEnumerable<Person> Known(IEnumerable<string> ids) => ids.Select(People.Find).Where(static person => person != null && !IsBlocked(person.Id));

    public static List<Person> FriendsAmong(IEnumerable<string> ids) => [.. FriendsOfPlayer().All.Where(person => ids?.Contains(person.Id) == true)];

    /// <summary>He has said something in the last hour.</summary>
    public static bool HasTalked(string id) => Keep<Friendships>().said.Exists(said => said.By == id && Now - said.At < TimeSpan.FromHours(1));

    /// <summary>One first word a day.</summary>
    public static bool MayGreet() => IsDue(ref Keep<Friendships>().greeted, days: 1);

    /// <summary>One challenge in two days.</summary>
    public static bool MayChallenge() => IsDue(ref Keep<Friendships>().challenged, days: 2);

    static bool IsDue(ref DateTime last, int days)
    {
        var today = TimeOfPlayer.Date;
        if (today < Past(last).AddDays(days))
            return false;
        last = today;
        return true;
    }

    /// <summary>The first of some lines that nobody has said for a week, in the player's language; null when all were said.</summary>
    public static string FindLine(string speaker, string[] lines)
    {
        const int Days = 7;
        var said = Keep<Friendships>().said;
        said.RemoveAll(static past => (Now - past.At).TotalDays >= Days);
        var fresh = lines.Where(line => Text(line) != "" && !said.Exists(past => past.Line == line)).ToArray();
        if (fresh.Length == 0)
            return null;
        var line = fresh[Rand.Looks.Range(0, fresh.Length)];
        said.Add(new(line, speaker, Now));
        return Text(line);
    }
}
