using System.Text.Json;

namespace Torvane;

// The hosted database, a tree: what is switched on, what everybody gets, and what codes are worth.
static partial class LocalWorld
{
    const string Codes = "Award/GiftCode/", Endless = "LeadboardEndless_New1", WorldBoard = "NewLeaderboard_code", CountryBoard = "NewLeaderboard_CodeCountry",
        PlayerRows = "NewLeaderboard/";

    /// <summary>They stand in letters and in the news.</summary>
    static readonly string[] codes = ["QTRWPH", "BELFRY", "NINTHWAVE", "BACKWARDS", "STILLHERE"];

    static readonly ControlFirebaseDatabase control = new()
    {
        isEvent = 1, isBossMode = 1, isClan = 1, isGiveForAllUser = 1, isListGive = 1, isMessage = 1, isBestSale = 1, isGiveByCheck = 1,
    };

    [Answers("tree")]
    static TreeResponse ReadTree(TreeRequest request) => new() { value = NodeAt(request.path) is { } node ? JsonSerializer.Serialize(node, form) : null };

    /// <summary>Players write only to the boards: to the duellists' whole, and to their own row of the others.</summary>
    [Answers("tree.change")]
    static TreeResponse ChangeTree(ChangeTreeRequest request)
    {
        var now = ReadTree(new() { path = request.path });
        if (now.value != request.seen)
            return new() { status = ChangeTreeRequest.Changed };
        if (request.path == $"{Endless}/{Game.Player.Id}" && JsonSerializer.Deserialize<UserEndless>(request.value, form) is { } row)
        {
            Keep<HostedRows>().endless = row;
            return new();
        }
        if (IsOwnRow(request.path) && JsonSerializer.Deserialize<UserScore>(request.value, form) is { } mine && mine.k == Game.Player.Id)
        {
            UpdateBoard(new() { score = mine });
            return new();
        }
        if (NodeAt(request.path) is not Dictionary<string, PvPRankUser>
            || JsonSerializer.Deserialize<Dictionary<string, PvPRankUser>>(request.value, form) is not { } rows)
            return new() { status = 403 };
        Keep<HostedRows>().own[request.path] = rows.Values.FirstOrDefault(static row => People.Find(row.id) == null);
        return new();
    }

    /// <summary>The player's rows, by the board on which each stands.</summary>
    sealed class HostedRows
    {
        public Dictionary<string, PvPRankUser> own = [];
        public UserEndless endless;
    }

    static Dictionary<string, PvPRankUser> DuelBoard(string path, PvPBadge badge)
    {
        const int Rows = 50;
        var rows = People.All.Select(DuelScore).Where(row => badge == PvPBadge.None || row.badge == badge)
            .Select(static row => new PvPRankUser
            {
                id = row.id, nickname = row.nickname, userId = row.userId, pvpPoint = row.pvpPoint, badge = $"{row.badge}", stars = row.stars,
            });
        if (Keep<HostedRows>().own.GetValueOrDefault(path) is { } mine)
            rows = rows.Append(mine);
        return rows.OrderByDescending(static row => row.pvpPoint).Take(Rows).ToDictionary(static row => row.id);
    }

    /// <summary>On one of the oldest boards.</summary>
    static bool IsOwnRow(string path) =>
        path?.EndsWith("/" + Game.Player.Id, StringComparison.Ordinal) == true
            && (path.StartsWith(WorldBoard + "/", StringComparison.Ordinal) || path.StartsWith(CountryBoard + "/", StringComparison.Ordinal));

    /// <summary>The oldest boards know the same players as the newer ones.</summary>
    static List<UserScore> OldBoard(int size, string country = null) =>
        People.Board(People.All.Where(person => country == null || person.Country == country).Select(static person => person.Record(Now)),
            Keep<Standing>().score is { } mine && (country == null || mine.idCountry == country) ? mine : null, static row => row.a, size, out _);

    [Answers(ZelRequestType.GET_CONTROL_FIREBASE)]
    static GetControlFirebaseResponse ReadControl(GetControlFirebaseRequest request) => new() { data = control };

    /// <summary>Whoever asks twice hears the same: his game knows what it has given.</summary>
    [Answers(ZelRequestType.GET_GIFTCODE_AWARD)]
    static GetGiftcodeAwardResponse ReadCode(GetGiftcodeAwardRequest request) => NodeAt(Codes + request.code?.ToUpperInvariant()) is Award award
        ? new() { data = new() { code = award.Tit, enable = true, type = GiftcodeType.ONE_TIME, Tit = award.Tit, Set1 = award.Set1 } }
        : new() { status = (int)EventStt.REWARD_NOT_FOUND };

    /// <summary>What a link into the game is worth. Here, too, his game knows what it has given.</summary>
    [Answers(ZelRequestType.USE_ONELINK)]
    static UseOnelinkResponse UseLink(UseOnelinkRequest request) => request.code switch
    {
        "discount" => new() { gold = 1000, crystal = 5 },
        "lantern" => new() { gold = 3000, crystal = 3, stone = 1 },
        _ => new() { s = 1 },
    };

    static object NodeAt(string path) => path switch
    {
        "Control" => control,
        "Award/AllUser" => NewYear(),
        _ when path == "Award/ListUser/" + Game.Player.Id => YearsTogether(),
        Endless => People.All.Select(EndlessRow).Append(Keep<HostedRows>().endless).Where(static row => row != null).OrderByDescending(static row => row.score)
            .Take(30).ToArray(),
        _ when path == $"{Endless}/{Game.Player.Id}" => Keep<HostedRows>().endless,
        WorldBoard => OldBoard(40),
        _ when path?.StartsWith(CountryBoard + "_New1/", StringComparison.Ordinal) == true => OldBoard(int.MaxValue, path[(CountryBoard.Length + 6)..]),
        _ when IsOwnRow(path) => Keep<Standing>().score,
        _ when path?.StartsWith(PlayerRows, StringComparison.Ordinal) == true => People.Find(path[PlayerRows.Length..])?.Record(Now),
        "PvPLeaderboard_V8/PvPGlobalLeaderboard" => DuelBoard(path, PvPBadge.None),
        "PvPLeaderboard_V8/PvPCopperLeaderboard" => DuelBoard(path, PvPBadge.Bronze),
        "PvPLeaderboard_V8/PvPSilverLeaderboard" => DuelBoard(path, PvPBadge.Silver),
        "PvPLeaderboard_V8/PvPGoldLeaderboard" => DuelBoard(path, PvPBadge.Gold),
        "PvPLeaderboard_V8/PvPPlatiumLeaderboard" => DuelBoard(path, PvPBadge.Platinum),
        "PvPLeaderboard_V8/PvPDiamondLeaderboard" => DuelBoard(path, PvPBadge.Diamond),
        "LiveOpsAndRent/LiveOps" => SkinOfWednesday(),
        _ when path?.StartsWith(Codes, StringComparison.Ordinal) == true
            && codes.Contains(path[Codes.Length..]) => new Award(path[Codes.Length..], """{"gold":5000,"cryral":5}""", "", ""),
        _ => null,
    };

    static UserEndless EndlessRow(Person person)
    {
        var waves = person.Record(Now).b;
        // The last stage of them took as long as a run of so many waves does.
        var seconds = (int)((20 + waves % 80) * (12 + 8 * person.Luck("endless")));
        return new()
        {
            id = person.Id, name = person.Name, idCountry = person.Country, hightWave = waves, Second = seconds, score = UserEndless.ScoreOf(waves, seconds),
        };
    }

    /// <summary>The first skin of a ship that the player has, at its usual price in crystals, but without the stones.</summary>
    static LiveOps SkinOfWednesday() =>
        TimeOfPlayer.DayOfWeek == DayOfWeek.Wednesday ? OfWeek(Game.SkinsForSale, static skin => skin.id, ref OffersOfToday.skin) : null;

    /// <summary>There is one on a few days of the year, and none on the others.</summary>
    [Answers(ZelRequestType.GET_MESSAGE)]
    static GetMessageResponse ReadMessage(GetMessageRequest request)
    {
        string[] days = ["0412", "0720", "1004", "1224"];
        var today = $"{TimeOfPlayer:MMdd}";
        return new() { data = days.Contains(today) ? new() { Content = Text($"message_{today}") } : null };
    }

    /// <summary>For each year since the player came, in its first week.</summary>
    static Award YearsTogether()
    {
        const int Days = 7;
        var came = FriendsOfPlayer().first;
        var years = Now.Year - came.Year - (Now < came.AddYears(Now.Year - came.Year) ? 1 : 0);
        return years > 0 && Now < came.AddYears(years).AddDays(Days)
            ? new($"year {years}", $$"""{"gold":{{years * 10_000}},"cryral":{{years * 10}},"mythicalChest":1}""", "", "")
            : null;
    }

    static Award NewYear()
    {
        const int Days = 7;
        return TimeOfPlayer is { Month: 1, Day: <= Days, Year: var year } ? new($"newyear {year}", $$"""{"gold":{{year}},"cryral":{{Days}}}""", "", "") : null;
    }
}
