namespace Torvane;

/// <summary>A row of the PvP leaderboard.</summary>
[StandIn]
public partial class PvPUserScore
{
    public string id, nickname, userId;
    public int pvpPoint, stars, rank, badge;
    public string idCountry, clanName;
    public int clanAvatar, clanAvatarVip, vip, c, avaOff, userLv, pvpD, rankD;
}
