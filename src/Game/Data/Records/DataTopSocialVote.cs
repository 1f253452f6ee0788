namespace Torvane;

/// <summary>A finished season of the social vote.</summary>
public class DataTopSocialVote
{
    public int season, startIndexAvatar;
    public string name;
    public string[] users;
}
