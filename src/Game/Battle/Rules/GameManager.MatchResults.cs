using System.Globalization;

namespace Torvane;

/// <summary>The results of live matches and survival rooms. What a match costs and brings has moved by then: here it is counted, told and shown.</summary>
public partial class GameManager
{
    const int Duellists = 2;

    /// <summary>What the best player of a team gets besides, in points: the weaker his mate, the more.</summary>
    public int mvpPoint;

    /// <summary>A live match is decided. Its result comes a moment later, and nothing that happens until then changes it.</summary>
    internal static bool IsMatchOver => state is State.WinMulti or State.LoseMulti or State.Win4Pvp or State.Lose4PvP;

    /// <summary>Until then the battle is on the screen, and nothing comes over it.</summary>
    internal static bool IsResultDue => IsMatchOver && hasInstance && !Instance.isGameEnded;

    static PvPGameConfig MatchConfig => PvPGameFlowHandler.Instance.Config;

    /// <param name="isDisconectOrPing">The room is lost, not the ship.</param>
    public void ShowLoseSurvival(bool isDisconectOrPing)
    {
        var isSquad = SurvivalSetting.IsSquad;
        if (state is State.WinSurvival or State.LoseSurvival || isSquad && !isDisconectOrPing && state == State.DieSurvivalSquad)
            return;
        if (isSquad && !isDisconectOrPing)
        {
            state = State.DieSurvivalSquad;
            SurvivalManager.instance.OrNull()?.SendDeathEvent();
        }
        else
            state = State.LoseSurvival;
    }

    public virtual IEnumerator<Wait> ShowVictorySurvival() => EndRoom(1);

    public virtual IEnumerator<Wait> ShowDefeatSurvival() => EndRoom(0);

    public virtual IEnumerator<Wait> ShowDieSquadSurvival()
    {
        checkGameOver = true;
        yield return Wait.Frame;
    }

    IEnumerator<Wait> EndRoom(int win)
    {
        checkGameOver = true;
        TellMatch(win, null);
        yield return Wait.Frame;
    }

    IEnumerator<Wait> ShowVictoryPVP2Player(float delay) => ShowMatch(delay, hasWon: true);

    IEnumerator<Wait> ShowDefeatPVP2Player(float delay) => ShowMatch(delay, hasWon: false);

    IEnumerator<Wait> ShowVictoryPVP4Player(float delay) => ShowMatch(delay, hasWon: true);

    IEnumerator<Wait> ShowDefeatPvP4Player(float delay) => ShowMatch(delay, hasWon: false);

    /// <summary>What the match has brought is booked at once: the program may end in the delay.</summary>
    IEnumerator<Wait> ShowMatch(float delay, bool hasWon)
    {
        checkDelay = true;
        var result = hasWon ? Display?.dialogWin : Display?.dialogLose;
        WKEncryptedData.SetInt(GAMESTATE.PVP_POINT_DISCONNECT_SYNC, 0);
        if (hasWon)
            CountMatchWon();
        if (PvPGameManager.localPlayerData is { } mine)
            mine.winPercent = ItemManager.GetPVPSeasonWinrate();
        var type = MatchConfig.maxPlayer == Duellists ? TypePvP.PVP2 : TypePvP.PVP4;
        if (hasWon)
            AnalysticManager.WinPVP(type, MatchConfig.bet);
        else
            AnalysticManager.LosePVP(type, MatchConfig.bet);
        TellMatch(hasWon ? 1 : 0, hasWon ? WKUtils.NewId_FromRandomLong() : null);
        result?.Get<MultiDialogWinLose>().Settle();
        yield return delay;
        if (IsShown(result))
            yield break;
        checkGameOver = true;
        Display?.HideUiObj();
        (this as PvPGameManager)?.display.SetActive(false);
        if (player != null)
            player.SetActive(false);
        Show(hasWon ? Display?.fxWin : Display?.fxLose);
        Show(result);
    }

    static void CountMatchWon()
    {
        if (MatchStake.PayoutType == BetType.Gold)
            DailyTaskManager.UpdateData(0, 0, 0, MatchStake.Payout);
        if (RoomManager.winPointEnd <= 0 || ItemManager.isPvP22Invite)
            return;
        DataProcess.SetDataParams("mpp", RoomManager.winPointEnd);
        ItemManager.SetWinMatchPVP(1);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.WIN_PVPPOINT, RoomManager.winPointEnd);
    }

    static void TellMatch(int win, string token) =>
        UpdateProfileBehaviour.OnPlayPvp(PvPGameFlowHandler.Instance.PVPController.privateKey.ToString(CultureInfo.InvariantCulture),
            MatchConfig?.pvpType ?? PVPType.PVPSurvival, win, token);

    /// <summary>By the waves of all four, the player's first and then his mate's.</summary>
    internal static int MvpPercent(int[] waves)
    {
        const int ThirdBonus = 5, MostOfThird = 15, LastBonus = 15, MostOfLast = 30;
        int[] sorted = [.. waves.OrderDescending()];
        if (sorted[0] != waves[0])
            return 0;
        return Array.IndexOf(sorted, waves[1]) switch
        {
            2 => Math.Min(sorted[1] - sorted[2] + ThirdBonus, MostOfThird),
            3 => Math.Min(sorted[2] - sorted[3] + LastBonus, MostOfLast),
            _ => 0,
        };
    }
}
