namespace Torvane;

// The player's clan, as the service last told.
public partial class GAMESTATE
{
    /// <summary>The clan itself.</summary>
    public static Clan.ClanInfo clanInfo = new();

    /// <summary>The player as a member.</summary>
    public static Clan.MemberInfo memberInfo = new();

    /// <summary>The clans' tournament.</summary>
    public static Clan.ReadTopClanTourResponse clanTourInfo = new();

    /// <summary>What each member has brought in the big event, and all of them together.</summary>
    public static List<Clan.ClanBigEventScore> clanEventUserInfo = [];
    public static int totalClanScore;

    /// <summary>What each deed can still add to the clan's points today.</summary>
    public static int[] contributeClanPoint = new int[16];

    /// <summary>Clans are open.</summary>
    public static bool isClan = true;

    /// <summary>The boss whom the clan fights.</summary>
    public static Clan.ClanBossInfo clanBoss;

    /// <summary>Matches against members of the own clan today.</summary>
    public static int turnPlayClanPvP
    {
        get => WKEncryptedData.GetInt("ClanDuelsToday");
        set => WKEncryptedData.SetInt("ClanDuelsToday", value);
    }

    /// <summary>The last of them.</summary>
    public static Clan.ClanPvPHistory dataEndClanPvP = new();
}
