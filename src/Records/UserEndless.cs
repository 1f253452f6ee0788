namespace Torvane;

/// <summary>An entry of the endless leaderboard. The score is 100,000 for each wave, less the seconds, plus 10,000.</summary>
public class UserEndless
{
    public string id, name;
    public int score, hightWave, Second;
    public string idCountry;
}
