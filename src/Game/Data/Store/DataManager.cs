/*
 * Reads and writes numbers through DecodeData, with keys taken from prefKey; for stars and best
 * scores the level number is appended, so each level has its own entry. A key never written reads
 * as 0. OnWake publishes the component as instance, which is null before that.
 */
namespace Torvane;

/// <summary>An older keeper of level progress, under keys of its own. It acts only where a scene has it.</summary>
public class DataManager : Component
{
    public static DataManager instance;

    public PrefKey prefKey = new();

    public static void WriteCode(int value, string key) => DecodeData._Set(key, value, skipSaveGap: false);

    public static int ReadCode(string key) => DecodeData._Get(key);

    public int GetLevel() => ReadCode(prefKey.LEVEL);
    public void SetLevel(int value) => WriteCode(value, prefKey.LEVEL);

    public int GetStarLevel(int level) => ReadCode(prefKey.STAR_LEVEL + level);
    public void SetStarLevel(int level, int starNumber) => WriteCode(starNumber, prefKey.STAR_LEVEL + level);

    public int GetBestScoreLevel(int level) => ReadCode(prefKey.BEST_SCORE_LEVEL + level);
    public void SetBestScoreLevel(int level, int bestScore) => WriteCode(bestScore, prefKey.BEST_SCORE_LEVEL + level);

    // These two add.
    public int GetHeart() => ReadCode(prefKey.HEART);
    /// <summary>
    /// With 3 stored, a value of 5 stores 8.
    /// </summary>
    public void SetHeart(int value) => WriteCode(GetHeart() + value, prefKey.HEART);

    public int GetBoosterTime() => ReadCode(prefKey.BOOSTER_TIME);
    public void SetBoosterTime(int value) => WriteCode(GetBoosterTime() + value, prefKey.BOOSTER_TIME);

    protected override void OnWake()
    {
        instance = this;
        Host.Keep();
    }

    /// <summary>
    /// Because the first two calls add, their effect depends on what is stored; the third
    /// overwrites. A booster time of 0 lowered by 1 still reads as 0, since DecodeData clamps
    /// negatives.
    /// </summary>
    protected override void OnBegin()
    {
        SetHeart(5);
        SetBoosterTime(-1);
        SetBestScoreLevel(10, 15000);
    }
}
