/*
 * Turns a place into duel points, less a deduction that is kept under one key in encrypted
 * storage. GetRankPoint takes the base points from CalRankPoint, raises them by wave in the
 * masters' league, subtracts the deduction, doubles what is left under a booster, and has
 * SaveDelta enlarge the deduction for later results.
 */
namespace Torvane;

/// <summary>Duel points for a place in a survival match. Each result of a day makes the next ones worth less.</summary>
public sealed class SurvivalPVPPointCalculator
{
    const string Delta = "delta";
    const int MostForWaves = 50;

    static readonly int[] pvpPoints = [100, 50, 35, 20, 15, 10, 5, 2], survivalRanks_1vs30 = [1, 2, 4, 7, 11, 16, 21, 26],
        survivalRanks_1vs100 = [1, 2, 7, 15, 25, 40, 60, 85];

    float lastDelta = WKEncryptedData.GetFloat(Delta);

    public int GetRankPoint(int playerRank)
    {
        var points = CalRankPoint(playerRank);
        if (GameManager.Instance is { isMasterLeague: true })
            points = Math.Max(points, Math.Min(2 * SurvivalManager.GetMyWave, MostForWaves));
        ItemManager.boosterX2 = ItemManager.PVPSaleActive(isWin: true) == 1;
        var real = Math.Max(0, (int)(points - lastDelta)) * (ItemManager.boosterX2 ? 2 : 1);
        SaveDelta(real);
        return real;
    }

    public static int CalRankPoint(int playerRank)
    {
        var ranks = GAMESTATE.survivalSetting.type == PvPSurvivalType.Survival100 ? survivalRanks_1vs100 : survivalRanks_1vs30;
        // The last threshold not above the place picks the points: place 5 of 30 stops at
        // threshold 4, index 2, for 35 points.
        return pvpPoints[Math.Max(0, Array.FindLastIndex(ranks, from => from <= playerRank))];
    }

    public void SaveDelta(int realPoint)
    {
        lastDelta = WKEncryptedData.GetFloat(Delta);
        // A quarter of the points as paid, rounded up: 35 add 9.
        WKEncryptedData.SetFloat(Delta, MathF.Ceiling(realPoint / 4f) + lastDelta);
    }

    public static void Reset() => WKEncryptedData.SetFloat(Delta, 0);
}
