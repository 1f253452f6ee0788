using System.Text.Json;

namespace Torvane;

// The hosted database, a tree: what is switched on, what everybody gets, and what codes are worth.
static partial class LocalWorld
{
    const string Codes = "Award/GiftCode/";

    /// <summary>They stand in letters and in the news.</summary>
    static readonly string[] codes = ["QTRWPH", "BELFRY", "NINTHWAVE", "BACKWARDS", "STILLHERE"];

    static readonly ControlFirebaseDatabase control = new() { isEvent = 1, isBossMode = 1, isClan = 1, isGiveForAllUser = 1, isBestSale = 1, isGiveByCheck = 1 };

    [Answers("tree")]
    static TreeResponse ReadTree(TreeRequest request) => new() { value = NodeAt(request.path) is { } node ? JsonSerializer.Serialize(node, form) : null };

    /// <summary>Of all that stands there, players write only to the duellists' boards.</summary>
    [Answers("tree.change")]
    static TreeResponse ChangeTree(ChangeTreeRequest request)
    {
        var now = ReadTree(new() { path = request.path });
        if (now.value != request.seen)
            return new() { status = ChangeTreeRequest.Changed };
        if (NodeAt(request.path) is not Dictionary<string, PvPRankUser> || JsonSerializer.Deserialize<Dictionary<string, PvPRankUser>>(request.value, form) is not { } rows)
            return new() { status = 403 };
        Keep<HostedRows>().own[request.path] = rows.Values.FirstOrDefault(static row => People.Find(row.id) == null);
        return new();
    }

    /// <summary>The player's rows, by the board on which each stands.</summary>
    sealed class HostedRows
    {
        public Dictionary<string, PvPRankUser> own = [];
    }

    static Dictionary<string, PvPRankUser> DuelBoard(string path, PvPBadge badge)
    {
        const int Rows = 50;
        var rows = People.All.Select(DuelScore).Where(row => badge == PvPBadge.None || row.badge == badge)
            .Select(static row => new PvPRankUser { id = row.id, nickname = row.nickname, userId = row.userId, pvpPoint = row.pvpPoint, badge = $"{row.badge}", stars = row.stars });
        if (Keep<HostedRows>().own.GetValueOrDefault(path) is { } mine)
            rows = rows.Append(mine);
        return rows.OrderByDescending(static row => row.pvpPoint).Take(Rows).ToDictionary(static row => row.id);
    }

    [Answers(ZelRequestType.GET_CONTROL_FIREBASE)]
    static GetControlFirebaseResponse ReadControl(GetControlFirebaseRequest request) => new() { data = control };

    /// <summary>Whoever asks twice hears the same: his game knows what it has given.</summary>
    [Answers(ZelRequestType.GET_GIFTCODE_AWARD)]
    static GetGiftcodeAwardResponse ReadCode(GetGiftcodeAwardRequest request) => NodeAt(Codes + request.code?.ToUpperInvariant()) is Award award
        ? new() { data = new() { code = award.Tit, enable = true, type = GiftcodeType.ONE_TIME, Tit = award.Tit, Set1 = award.Set1 } }
        : new() { status = (int)EventStt.REWARD_NOT_FOUND };

    static object NodeAt(string path) => path switch
    {
        "Control" => control,
        "Award/AllUser" => NewYear(),
        "LeadboardEndless_New1" => People.All.Select(static person => (person, person.Record(Now).b)).OrderByDescending(static one => one.b).Take(30)
            .Select(static one => new UserEndless { id = one.person.Id, name = one.person.Name, idCountry = one.person.Country, score = one.b }).ToArray(),
        "PvPLeaderboard_V8/PvPGlobalLeaderboard" => DuelBoard(path, PvPBadge.None),
        "PvPLeaderboard_V8/PvPCopperLeaderboard" => DuelBoard(path, PvPBadge.Bronze),
        "PvPLeaderboard_V8/PvPSilverLeaderboard" => DuelBoard(path, PvPBadge.Silver),
        "PvPLeaderboard_V8/PvPGoldLeaderboard" => DuelBoard(path, PvPBadge.Gold),
        "PvPLeaderboard_V8/PvPPlatiumLeaderboard" => DuelBoard(path, PvPBadge.Platinum),
        "PvPLeaderboard_V8/PvPDiamondLeaderboard" => DuelBoard(path, PvPBadge.Diamond),
        "LiveOpsAndRent/LiveOps" => SkinOfWednesday(),
        _ when path?.StartsWith(Codes, StringComparison.Ordinal) == true && codes.Contains(path[Codes.Length..]) => new Award(path[Codes.Length..], """{"gold":5000,"cryral":5}""", "", ""),
        _ => null,
    };

    /// <summary>The first skin of a ship that the player has, at its usual price in crystals, but without the stones.</summary>
    static LiveOps SkinOfWednesday()
    {
        if (TimeOfPlayer is not { DayOfWeek: DayOfWeek.Wednesday } today)
            return null;
        var skins = Game.SkinsForSale.ToArray();
        return skins.Length == 0 ? null : skins[Round.At(today, 7).Number % skins.Length];
    }

    static Award NewYear()
    {
        const int Days = 7;
        return Now is { Month: 1, Day: <= Days } ? new($"{Now.Year}", $$"""{"gold":{{Now.Year}},"cryral":{{Days}}}""", "", "") : null;
    }
}
