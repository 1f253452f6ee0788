namespace Torvane;

/// <summary>Balances the players of a match by the enemies they meet: whoever wins much gets stronger ones, and fewer ships to change to.</summary>
public partial class PVPDifficultController : TSingleton<PVPDifficultController>
{
    const int MostPoint = 100, subOnLose = 10, minWinPoint = -50, minWinPointWithWonUser = -100;
    const string Rating = "impactWinPoint", Streak = "WinPVPCounter";

    // By the wins in a row before this one; the last entry holds for all further ones.
    readonly int[] addOnWinPVP2 = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], addOnWinPVP4 = [2, 4, 6, 8, 10, 12, 14, 16, 18, 20];

    int winPoint, winCountPvP2, winCountPvP4;

    /// <summary>How well the last matches went, -100 to 100. The player never sees it.</summary>
    public int WinPoint => winPoint;

    static bool HasWon(int players) => WKEncryptedData.GetInt($"WinMulti{players}") != 0;

    protected override void OnWake()
    {
        (winPoint, winCountPvP2, winCountPvP4) = (WKEncryptedData.GetInt(Rating), WKEncryptedData.GetInt(Streak + 2), WKEncryptedData.GetInt(Streak + 4));
        if (winPoint == 0 && !(HasWon(2) && HasWon(4)))
            winPoint = minWinPoint;
    }

    /// <param name="pvp2">A match of two; else one of four.</param>
    public void Win(bool pvp2)
    {
        var (added, before) = pvp2 ? (addOnWinPVP2, winCountPvP2++) : (addOnWinPVP4, winCountPvP4++);
        winPoint = Math.Clamp(winPoint + added[Math.Min(before, added.Length - 1)], 0, MostPoint);
        Save();
    }

    public void Lose(bool pvp2)
    {
        if (pvp2)
            winCountPvP2 = 0;
        else
            winCountPvP4 = 0;
        winPoint -= subOnLose;
        if (winPoint < 0)
            winPoint = HasWon(2) || HasWon(4) ? 0 : Math.Max(winPoint, minWinPointWithWonUser);
        Save();
    }

    public float GetBonusHPPercentage(params int[] opponents) => Math.Clamp(Lead(opponents) * 0.2f, 0, 20);

    public float GetBonusCooldownShipDuration(params int[] opponents) => Math.Clamp(Lead(opponents) / 50f, 0, 2);

    /// <summary>What a wave adds to its enemies' health: more with each wave, and with the strength of all who fly it.</summary>
    public static void ChangePVPConfigHPAndSpeed(int lvl, int leagueIndex, out int hpBonus, out int levelEndless)
    {
        levelEndless = lvl;
        var players = PvPGameFlowHandler.Instance.PVPController?.mCachedPlayerDatas ?? [];
        var average = players.Length == 0 ? leagueIndex
            : (int)MathF.Round(players.Sum(static player => player == null ? 0 : (int)RoomManager.CalcCPRange(player.cp) - 1) / (float)players.Length);
        var step = PvPGameFlowHandler.isChampionsLeague ? average : average - 1 > leagueIndex ? average - 1 : average + 1 < leagueIndex ? average + 1 : average;
        hpBonus = Math.Max(1, (int)MathF.Round(PvpConfig.instance.diCoHpMul * (lvl + 1) * (step + 1)));
    }

    /// <summary>By how much the player is better than all others, 0 if one of them is better.</summary>
    int Lead(int[] opponents) => opponents.Length == 0 || opponents.Max() > winPoint ? 0 : winPoint - opponents.Sum() / opponents.Length;

    void Save()
    {
        WKEncryptedData.SetInt(Streak + 2, winCountPvP2);
        WKEncryptedData.SetInt(Streak + 4, winCountPvP4);
        WKEncryptedData.SetInt(Rating, winPoint);
    }
}
