namespace Torvane;

/// <summary>An entry of the endless leaderboard: the waves of all stages together, and the seconds of the run that brought the last of them.</summary>
public class UserEndless
{
    public string id, name;
    public int score, hightWave, Second;
    public string idCountry;

    /// <summary>Who flies further stands higher, and of two who came as far, the faster one.</summary>
    public static int ScoreOf(int hightWave, int seconds) => hightWave * 100_000 - Math.Min(seconds, 99_999) + 10_000;
}
