namespace Torvane;

/// <summary>A player's score, as the game's service tells it.</summary>
[StandIn]
public partial class GetUserScoreResponse
{
    public User user;
    public string rankGlobal, rankCountry;
}
