using System.Text.Json;

namespace Torvane;

/// <summary>What a match is worth in PvP points, and which level such points make.</summary>
public partial class PVPPointCalculator
{
    const int Levels = 16, Remembered = 19;
    const string Store = "lastOpponent";

    /// <summary>The lowest points of levels 0 to 15.</summary>
    public static readonly int[] PointDatas = [0, 50, 100, 200, 400, 800, 1500, 2500, 4000, 6000, 8500, 11500, 15000, 19000, 24000, 30000];

    /// <summary>The same in the first seasons.</summary>
    public static readonly int[] PointDatasOld = [0, 50, 100, 200, 500, 1000, 2000, 4000, 7000, 10000, 15000, 20000, 30000, 50000, 70000, 100000];

    /// <summary>By the stage of power that the player chose in the lobby.</summary>
    public readonly int[] bonusPercent = [0, 0, 0, 1, 2, 3, 4, 5, 6, 7];

    /// <summary>The most points that wins in a row add at the chosen stage.</summary>
    public int MostBonus => bonusPercent[Math.Clamp(ItemManager.stagePvPCP, 0, bonusPercent.Length - 1)];

    readonly int[] baseWinPoint = [20, 24, 28, 32, 36], baseLosePoint = [15, 18, 21, 24, 27];

    readonly LastOpponentId mLastOpponentId = Stored.Read<LastOpponentId>(Store) ?? new();

    static PVPType Kind => PvPGameFlowHandler.Instance.Config?.pvpType ?? 0;

    static bool IsSuper => Kind is PVPType.PvP1vs1Super or PVPType.PvP1vs3Super or PVPType.PvP2vs2Super;

    static bool IsChampion => Kind == PVPType.PvP1vs1Champion;

    public static int GetLevelPvP(int point) => LevelIn(PointDatas, point);

    public static int GetLevelPvPOld(int point) => LevelIn(PointDatasOld, point);

    public void AddOpponents(string opponentId)
    {
        if (string.IsNullOrEmpty(opponentId))
            return;
        mLastOpponentId.opponents.Add(opponentId);
        if (mLastOpponentId.opponents.Count > Remembered)
            mLastOpponentId.opponents.RemoveAt(0);
        WKEncryptedData.SetString(Store, JsonSerializer.Serialize(mLastOpponentId, WKExtensionMethods.WithFields));
    }

    /// <summary>How often he was among the last opponents.</summary>
    public int GetPlayCountThisOpponent(string opponentId) =>
        string.IsNullOrWhiteSpace(opponentId) ? 0 : mLastOpponentId.opponents.Count(id => id == opponentId);

    // One against one

    public int GetPVP2WinPoint(int myCPRange, int myPoint, string opponentId, int opponentPoint, out int bonusPointResult)
    {
        var (mine, his) = (GetLevelPvP(myPoint), GetLevelPvP(opponentPoint));
        var met = GetPlayCountThisOpponent(opponentId);
        var points = Often(Base(baseWinPoint, mine) - mine + his, met);
        ItemManager.boosterX2 = ItemManager.PVPSaleActive(isWin: true) == 1;
        if (ItemManager.boosterX2)
            points *= 2;
        bonusPointResult = Math.Min(MostBonus, (ItemManager.GetWinStreak() + MostBonus) / 2) / (met + 1);
        return (int)(MonthlySubscriptionManager.BenefitData.PvpPointBonus * points) + bonusPointResult;
    }

    /// <summary>Below 0 where a beginner loses against one of the best in a super league; whoever takes the points takes none then.</summary>
    public int GetPVP2LosePoint(int myCPRange, int myPoint, string opponentId, int opponentPoint)
    {
        var (mine, his) = (GetLevelPvP(myPoint), GetLevelPvP(opponentPoint));
        ItemManager.boosterZero = ItemManager.PVPSaleActive(isWin: false) == 2;
        return ItemManager.boosterZero ? 0 : Often(Base(baseLosePoint, mine) + mine - his, GetPlayCountThisOpponent(opponentId));
    }

    // Two against two: each of us against each of them

    public int GetPVP2Vs2WinPoint(int myCPRange, int[] ourPoints, string[] optTeamMateId, int[] optTeammatePoint, out int bonusPointResult)
    {
        int sum = 0, bonuses = 0;
        foreach (var (own, opponent) in Pairs)
        {
            sum += GetPVP2WinPoint(myCPRange, ourPoints[own], optTeamMateId[opponent], optTeammatePoint[opponent], out var bonus);
            bonuses += bonus;
        }
        bonusPointResult = bonuses / Pairs.Length;
        return sum / Pairs.Length;
    }

    public int GetPVP2Vs2LosePoint(int myCPRange, int[] ourPoints, string[] optTeamMateId, int[] optTeammatePoint) =>
        Pairs.Sum(pair => GetPVP2LosePoint(myCPRange, ourPoints[pair.Own], optTeamMateId[pair.Opponent], optTeammatePoint[pair.Opponent])) / Pairs.Length;

    static readonly (int Own, int Opponent)[] Pairs = [(0, 0), (1, 0), (0, 1), (1, 1)];

    // Four for themselves

    public int GetPVP4WinPoint(int myCPRange, int[] optPoint, string[] optIds, out int bonusPointResult)
    {
        var mine = DecodeData.Get(GAMESTATE.PVP_POINT);
        int sum = 0, bonuses = 0;
        for (var i = 0; i < optIds.Length; i++)
        {
            sum += GetPVP2WinPoint(myCPRange, mine, optIds[i], optPoint[i], out var bonus);
            bonuses += bonus;
        }
        bonusPointResult = (int)(bonuses / optIds.Length * 1.5f);
        return (int)(sum / optIds.Length * 1.5f);
    }

    public int GetPVP4LosePoint(int myCPRange, int[] optPoint, string[] optIds)
    {
        var mine = DecodeData.Get(GAMESTATE.PVP_POINT);
        return (int)(optIds.Select((id, i) => GetPVP2LosePoint(myCPRange, mine, id, optPoint[i])).Sum() / optIds.Length / 1.5f);
    }

    static int LevelIn(int[] table, int point)
    {
        var next = Array.FindIndex(table, 1, least => point < least);
        return next < 0 ? Levels - 1 : next - 1;
    }

    static int Base(int[] byTier, int level) => (int)(byTier[Math.Min(level / 3, byTier.Length - 1)] / (IsSuper ? 1.5f : 1));

    /// <summary>The same opponent again and again is worth less and less.</summary>
    static int Often(int points, int met)
    {
        if (met > 0)
            points /= (int)((IsChampion ? 1.5f : 1f) / Math.Max(1 - 0.1f * met, 0.1f));
        return IsChampion ? points * 2 : points;
    }
}
