namespace Torvane;

/// <summary>
/// The lobby of matches against others: the player's league and the day's stages on top,
/// duels of two large, and a card for each other mode, which the modes bring along.
/// Coming in also settles what has happened since: a season that is over, a first visit.
/// </summary>
public sealed partial class UIMultiplayer : Component, IFollowsPlayer
{
    internal const string Scene = "EndLessChose";

    const int FirstEnergy = 20;
    const float DayRankPause = 30;
    const string FirstVisit = "FirstEnergyPVP";

    public static UIMultiplayer instance;

    bool isCovered;

    /// <summary>The player has been here.</summary>
    internal static bool IsKnown => WKEncryptedData.GetInt(FirstVisit) != 0;

    protected override void OnWake() => instance = this;

    protected override void OnBegin()
    {
        // However the last match was left.
        PvPGameManager.CheckResetPVPMode();
        Sortie.Renew();
        (ItemManager.isPvP22Invite, ItemManager.isHome, ItemManager.createOrJoinRoom) = (false, false, false);
        SoundManager.instance.PlayMenuMusicBg();
        Every(0, DayRankPause, ReadDayRank);
        Every(0, DayRankPause, AskWhatTurns);
        Every(1, 1, ShowTimes);
        CheckVisit();
        CheckSeason();
        if (ItemManager.isShowSurvival)
            UISurvivalPlayCost.Show();
        if (ItemManager.fromChat) // both wanted to talk after their match
            PopupChatSocket.Show(WKEncryptedData.GetString("OptId"));
        ItemManager.isShowSurvival = ItemManager.fromChat = false;
    }

    public void ClickQuickMatch1vs1()
    {
        if (MatchSearch.CheckEnergy() && MatchSearch.CheckPlayCondition(GAMESTATE.LEVEL_PVP_UNLOCK, 0, isOfTwo: true))
            UINewPlay1vs1.Show();
    }

    public static void ClickQuickMatch1vs3()
    {
        if (MatchSearch.CheckPlayCondition(GAMESTATE.LEVEL_PVP_UNLOCK, DuelKind.Four.LeastPower, isOfTwo: false))
            UINewPlay1vs3.Show();
    }

    public static void ClickQuickMatch2vs2()
    {
        if (MatchSearch.CheckPlayCondition(GAMESTATE.LEVEL_PVP_UNLOCK, DuelKind.Teams.LeastPower, isOfTwo: false))
            UINewPlay2vs2.Show();
    }

    /// <summary>The service may keep a device out of rooms by code.</summary>
    public void ClickCreate1vs1() => AfterValidation(static () => UIPlayWithFriend.Show());

    public void ClickJoin1vs1() => AfterValidation(UIDialogJoin.Show);

    static void AfterValidation(Action go)
    {
        if (!MatchSearch.CheckEnergy() || !RoomManager.CheckConnection())
            return;
        WaitScene.ShowLoading();
        ZelClientLib.RequestMananger.ValidateBeforePlay(isAllowed =>
        {
            WaitScene.HideLoading();
            if (isAllowed)
                go();
        });
    }

    public void ClickHelp() => DialogConfirm.Show(Text("txt_duel_help"), title: Text("txt_1vs1"));

    /// <summary>Both boosts at once; while one of them runs, how long, and the other.</summary>
    public static void ClickBuyPVPX2Reward()
    {
        if (UIPVPSale.IsOffered)
            UIPVPSale.Show(null);
        else
            UIBuyPVPSale.Show();
    }

    public static void ClickPVPPoint() => DialogPVPPointJapan.Show();

    void CheckVisit()
    {
        if (WKEncryptedData.GetInt(FirstVisit) != 0)
            return;
        WKEncryptedData.SetInt(FirstVisit, 1);
        ItemManager.unlockedMode = Text("title_duels");
        var present = new Present(TransactionSource.PVPReward, DetailSource.Event);
        present.Give(TypeRewardAll.ENERGY, FirstEnergy);
        present.Show();
    }

    /// <summary>Whoever has hardly played the season that is over begins the next one without a word about prizes.</summary>
    void CheckSeason()
    {
        if (!ItemManager.isPVPSeasonClaimable)
            GiveOfFirstSeason();
        else if (DecodeData.Get(GAMESTATE.PVP_POINT) >= PVPPointCalculator.PointDatas[1] && !PvPSeason.IsPaid)
            UIPVPSeasonClaim.Show();
        else
            PvPSeason.Claim(static isClaimed =>
            {
                if (isClaimed)
                    DialogConfirm.Show(Text("msg_new_pvp_season"));
            });
    }

    /// <summary>Another race comes each day, and another season may begin while the lobby is open.</summary>
    void AskWhatTurns()
    {
        if (!PvpTournamentManager.isInit && UpdateProfileBehaviour.GetConfig().aEPTour6)
            PvpTournamentManager.ReadData(static _ => { });
        if (PvPSeason.Left > TimeSpan.Zero || !ZELPlugins.PopupManager.IsScreenFree)
            return;
        ZelClientLib.RequestMananger.ReadPvPUserScore(GAMESTATE.user_id, reply =>
        {
            HomeController.TakeScore(reply);
            if (this != null && ItemManager.isPVPSeasonClaimable)
                CheckSeason();
        });
    }

    /// <summary>Whoever was great in his first season finds a drone's look in the second one.</summary>
    static void GiveOfFirstSeason()
    {
        const int Great = 15_000;
        var isSecond = ItemManager.isGetSeasonHistory && ItemManager.GetSeasonHistoryPoint(1) == 0;
        if (!isSecond || ItemManager.GetClaimedOldSeason() != 0 || ItemManager.GetSeasonHistoryPoint(0) < Great)
            return;
        ItemManager.SetClaimedOldSeason(1);
        var present = new Present(TransactionSource.PVPSeason, DetailSource.Event);
        if (ItemManager.GetDroneSkin(9, 2) == 0)
            present.Give(TypeRewardAll.DRONE9_SKIN2, 1);
        present.Show();
    }

    /// <summary>What a popup has changed shows as soon as the last one is gone.</summary>
    protected override void OnFrame()
    {
        var wasCovered = isCovered;
        isCovered = ZELPlugins.PopupManager.Instance.popupStacks.Count > 0 || UIRewardAll.IsShowing();
        if (wasCovered && !isCovered)
            Fill();
    }

    /// <summary>The stages of the day before go with it, and so do their gifts.</summary>
    void IFollowsPlayer.Refresh() => Fill();

    /// <summary>Races and rooms open and close while the player looks on.</summary>
    void ShowTimes()
    {
        foreach (var (card, mode) in modes)
            (card.line.Text, card.badge.Count) = (mode.Line?.Invoke() ?? "", mode.Waiting);
    }

    void ReadDayRank() => ZelClientLib.RequestMananger.ReadPvPDailyRanking(rank =>
    {
        if (this == null)
            return;
        var isNew = rank != ItemManager.saveTodayRank;
        ItemManager.saveTodayRank = rank;
        ShowDayRank();
        if (isNew)
            txtDayRank.Transform.PunchScale(0.5f, 0.6f, 4);
    });

    void ShowDayRank() => txtDayRank.Text = ItemManager.saveTodayRank > 0 ? "#" + Grouped(ItemManager.saveTodayRank) : "";
}
