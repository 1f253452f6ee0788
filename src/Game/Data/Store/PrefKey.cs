/*
 * Names stored values; changing a string here loses sight of what saves hold under the old one.
 */
namespace Torvane;

/// <summary>The keys of <see cref="DataManager"/>.</summary>
public class PrefKey
{
    public string LEVEL = "Level";
    public string STAR_LEVEL = "StarLevel";
    public string BEST_SCORE_LEVEL = "BestScoreLevel";
    public string HEART = "Heart";
    public string BOOSTER_TIME = "BoosterTime";
}
