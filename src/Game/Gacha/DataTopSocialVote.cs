namespace Torvane;

/// <summary>A finished season of the social vote.</summary>
[StandIn]
public class DataTopSocialVote
{
    public int season, startIndexAvatar;
    public string name;
    public string[] users;
}
