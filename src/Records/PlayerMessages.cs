using System.Globalization;
using System.Text.Json;

namespace Torvane;

// The players: their records, their profiles, and the boards on which they stand.

public enum DeviceType { WINDOW, ANDROID, IOS, FACEBOOK, GOOGLEPLAY = 5, APPLE }

/// <summary>One player, as every leaderboard and profile shows him. The order of the fields is that of the stored text.</summary>
public class User
{
    public string nId;                 // numeric account id shown to players
    public string n;                   // display name
    public int a;                      // leaderboard score
    public int b;                      // endless points (in the old boards: the highest endless wave)
    public int c;                      // campaign level
    public int d;                      // total stars
    public int e;                      // combat power
    public int f;                      // power-up level of the player's best ship
    public int g;                      // limit-power level of the best ship
    public int h;                      // best ship number minus 1
    public float winRate;              // PvP season win rate, in percent
    public string k;                   // account key (the server's player id)
    public string idCountry;           // country code; empty when the country is not set
    public int timeSpan;               // tie-break day count: days from the moment the score was first reached to 1 January 2020
    public int pvpPoint;               // PvP rank points
    public long listSpaceShip;         // ship code of ships 1 to 10, one decimal digit per ship
    public long listCard;              // card code, one decimal digit per card
    public int listMiniShip;           // drone code of drones 1 to 10
    public int vip;                    // VIP level
    public string clanName;            // clan name
    public int clanAvatar;             // clan avatar number
    public int clanAvatarVip;          // clan VIP avatar number
    public int weight;                 // the score by which the game service ranks its boards
    public List<int> listEvolve;       // evolve levels of ships 1 to 15
    public int fvShip;                 // favourite ship
    public int fvShipSkin;             // favourite ship skin
    public int fvWings;                // wing in use
    public bool isFb;                  // the account key belongs to a social-network account
    public int offlineAvatar;          // avatar chosen without a social network
    public List<int> listDroneSkin;    // highest skin of each drone
    public List<int> listExpertItem;   // owned expert items (type + 1, 0 none)
    public int userLv;                 // profile level
    public List<int> listTalentLevel;  // talent levels
    public bool isPro;                 // carried from the game service; not set locally
    public string proTitle;            // carried from the game service; not set locally
    public int lastSeasonTitle;        // title of the last PvP season
    public int pu;                     // main pilot
    public int pl;                     // main pilot's level
    public List<int> ns;               // ship code of ships 11 to 15
    public int pu1;                    // co-pilot of slot 1
    public int pu2;                    // co-pilot of slot 2
    public List<int> co;               // costume in use of ships 1 to 15
    public int br;                     // boss-rush level
    public List<int> nd;               // ownership of drones 11 to 15 (1 owned)
    public List<string> subs;          // monthly subscriptions, one text per pack
    public bool hack;                  // flag carried from the game service; false locally
    public string m;                   // JSON text of the extra profile data

    string _lastM;
    Extra _extra;

    public User() => SetExtra(0, null);

    /// <summary>What <see cref="m"/> holds. Whoever writes that text changes it; a text that is none counts as empty.</summary>
    public Extra GetExtra()
    {
        if (_extra != null && _lastM == m)
            return _extra;
        _lastM = m;
        try
        {
            _extra = string.IsNullOrEmpty(m) ? new() : JsonSerializer.Deserialize<Extra>(m, Extra.Form) ?? new();
        }
        catch (JsonException)
        {
            _extra = new();
        }
        return _extra;
    }

    /// <param name="celestialWings">0 for none, 1 unlocked, 2 augmented.</param>
    /// <param name="customizer">The settings of the ship customizer, or null.</param>
    public void SetExtra(int celestialWings, string customizer)
    {
        _extra = new() { cbW = celestialWings, ucs = customizer };
        _lastM = m = JsonSerializer.Serialize(_extra, Extra.Form);
    }

    public class Extra
    {
        internal static readonly JsonSerializerOptions Form = new() { IncludeFields = true };

        public int cbW;
        public string ucs;
    }
}

/// <summary>The same player as he travels: with the snapshot of his state.</summary>
public class UserScore : User
{
    public UserFootprint uf;

    public UserScore() => SetExtra(-1, null);

    /// <summary>His place among all players: levels count most, then stars.</summary>
    public static int WeightOf(int level, int stars, int endless) => level * 10_000_000 + stars * 10_000 + endless;
}

/// <summary>A small picture of the player's state, sent with many requests.</summary>
public class UserFootprint
{
    public DeviceType platform;
    public string appVer;
    public int secVer, ver;
    public int[] lPow, sPow, skin, evolve; // of ships 1 to 10: second power limit and power, skin in use, evolve state
    public int[] dPow;                     // power of each drone
    public int[] card;
    public int sp, vip;                    // combat power of the first ship
    public string userId;
    public int cp;
    public string maxtrix, deviceId;
    public int dayPlay;
    public long iTime;
    public string cc, afcc, afid;
    public int gld, cry, st, tkt, pc, vipP, pvpP, lv, star, sessCnt;

    /// <summary>62.1 is 6210. After the point there is one digit.</summary>
    public static int GetIntVersion(string version)
    {
        var parts = version.Split('.');
        if (parts.Length > 1 && int.Parse(parts[1], CultureInfo.InvariantCulture) > 9)
            throw new ArgumentException("Sub version must be less than 10.");
        return (int)Math.Round(double.Parse(version, CultureInfo.InvariantCulture) * 100);
    }
}

public class GetUserScoreRequest() : BaseRequest<GetUserScoreResponse>(ZelRequestType.GET_USER_SCORE)
{
    /// <summary>Who is looked up, and who asks.</summary>
    public string id, myId;
}

public class GetUserScoreResponse : BaseResponse
{
    public UserScore user;
    public string rankGlobal, rankCountry;
}

public class QueryLeaderboardRequest() : BaseRequest<QueryLeaderboardResponse>(ZelRequestType.QUERY_LEADERBOARD)
{
    public string id;
    public bool global;
    public string idCountry;
    public int size;
}

public class QueryLeaderboardResponse : BaseResponse
{
    public List<UserScore> records;
    public string rank;
    public UserScore mine;
}

public class QueryLeaderboardFriendRequest() : BaseRequest<QueryLeaderboardResponse>(ZelRequestType.QUERY_LEADERBOARD_FRIEND)
{
    public string id;
    public List<string> fId;
}

public class ReadTopEndlessRequest() : BaseRequest<ReadTopEndlessResponse>(ZelRequestType.READ_TOP_ENDLESS)
{
    public string id;
    public int size;
}

public class ReadTopEndlessResponse : QueryLeaderboardResponse;

public class UpdateLeaderboardRequest() : BaseRequest<UpdateLeaderboardResponse>(ZelRequestType.UPDATE_LEADERBOARD)
{
    public UserScore score;
}

public class UpdateLeaderboardResponse : BaseResponse;
