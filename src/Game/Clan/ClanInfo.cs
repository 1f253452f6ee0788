namespace Torvane.Clan;

/// <summary>The player's clan.</summary>
[StandIn]
public class ClanInfo
{
    public string name;
    public int avatar, avatarVip;
}
