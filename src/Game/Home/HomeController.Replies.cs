/*
 * Brings answers of the services into static state, such as GAMESTATE and ItemManager, and shows
 * on the home screen what concerns it. The schedule of matches goes through AskSchedule, which
 * joins callers into one request, and TakeSchedule, which stores the answer. The score goes from
 * RequestScores to TakeScore and then ShowPvPPoints. Storing is static and showing belongs to the
 * instance, because an answer may arrive when the screen has gone. The present of a link is noted
 * by its code before it is paid.
 */
using Torvane.TZScript;
using Torvane.ZelClientLib;

namespace Torvane;

/// <summary>
/// What services tell the home screen: which matches are open, the player's points, and presents that came with a link. Without them it stays as it is.
/// </summary>
public partial class HomeController
{
    const int MostScoreRequests = 5;

    /// <summary>On the way to the matches, what is open today and not each day.</summary>
    public Ribbon openMatch;

    /// <summary>
    /// Those who wait for the schedule. Null means that no request is under way, which is how
    /// AskSchedule knows whether to send one.
    /// </summary>
    static Action<ReadSettingResponse> whenScheduled;

    /// <summary>
    /// The first that fits wins: a survival mode other than Survival30, for who has fought already,
    /// goes before random ships. Empty text makes ShowOpenMatch hide the ribbon.
    /// </summary>
    static string OpenMatch =>
        MatchSearch.HasFought && GAMESTATE.survivalSetting.type != PvPSurvivalType.Survival30 ? SurvivalSetting.Name
        : ItemManager.isPvPRandom ? Text("txt_random_ships")
        : "";

    void CheckPvPSchedule()
    {
        if (ItemManager.PlayerLevel < GAMESTATE.LEVEL_PVP_UNLOCK)
            return;
        AskSchedule(schedule =>
        {
            if (schedule.status == Reply.OK)
                TakeSchedule(schedule);
            // Only the ribbon needs a living screen; the schedule is stored without one. After a
            // failed request the ribbon shows the last known state.
            if (this != null)
                ShowOpenMatch();
        });
    }

    /// <summary>What is sold and lent today, and the boss of the world.</summary>
    static void AskServices()
    {
        InAppManager.Visit();
        Rentmanager.Visit();
        BossWorldHomeController.Visit();
    }

    /// <summary>Also while the game stays open. After a start home asks.</summary>
    [Each(Turn.Day, 87)]
    static void AskWhatIsOpen()
    {
        // Home has a ribbon to renew and a level to check, while the lobby needs just the stored
        // state. With neither there, nothing is asked.
        if (instanceExists)
            Instance.CheckPvPSchedule();
        else if (UIMultiplayer.instance != null) // its cards tell it, too
            AskSchedule(static schedule =>
            {
                if (schedule.status == Reply.OK)
                    TakeSchedule(schedule);
            });
    }

    void ShowOpenMatch()
    {
        openMatch.text.Text = Text(static () => OpenMatch);
        openMatch.Host.SetActive(OpenMatch != "");
    }

    /// <summary>A player may be on his way to the duels while the screen still asks for itself: one answer is for both.</summary>
    static void AskSchedule(Action<ReadSettingResponse> whenDone)
    {
        // Read before the caller is added, or the field would never be null here and no request
        // would go out.
        var isAsked = whenScheduled != null;
        whenScheduled += whenDone;
        if (!isAsked)
            PavoRequestBehaviour.RequestPvPSetting(schedule =>
            {
                var all = whenScheduled;
                // Emptied before the callers run, so that one who asks again from his callback
                // starts a new request.
                whenScheduled = null;
                all(schedule);
            });
    }

    internal static void TakeSchedule(ReadSettingResponse schedule)
    {
        if (schedule.pvpR is { } random)
            PVPRandomModeController.Init(random.ontime, random.ontime ? random.tillEndMs : random.tillNextMs);
        ItemManager.isPvPRandom = schedule.pvpR is { enable: true, ontime: true };
        // Begun afresh, so that a mode from the last schedule does not linger when this one leaves
        // it out.
        var survival = new SurvivalSetting();
        // The squad stands last and wins where both are open: its type and times replace those of
        // Survival100.
        foreach (var (type, mode) in new[] { (PvPSurvivalType.Survival100, schedule.pvpS), (PvPSurvivalType.SurvivalSquad, schedule.squad) })
            if (mode is { enable: true, ontime: true })
                (survival.type, survival.tillEndMs, survival.tillNextMs) = (type, mode.tillEndMs, mode.tillNextMs);
        if (schedule.pvpSM is { enable: true } master)
            (survival.isMasterLeague, survival.onTimeMaster, survival.tillEndMs_Master, survival.tillNextMs_Master) = (true, master.ontime, master.tillEndMs,
                master.tillNextMs);
        GAMESTATE.survivalSetting = survival;
        GAMESTATE.championRoomSetting = schedule.champ ?? new();
        PvpMultiverseManager.Init(schedule.pvpM ?? new());
    }

    void RequestScores()
    {
        // Zero points may just mean that the score is not there yet. The count rises with each
        // request, whatever its reason, so the one sent at 5 makes it 6 and ends this exception.
        var asksOften = ItemManager.countGetPVPPoint <= MostScoreRequests && DecodeData.Get(GAMESTATE.PVP_POINT) == 0;
        if (!UpdateProfileBehaviour.config.limReaPP || !ItemManager.isGetPVPPoint || asksOften)
        {
            RequestMananger.ReadPvPUserScore(GAMESTATE.user_id, CallBackUserPVP);
            ItemManager.countGetPVPPoint++;
        }
        if (!ItemManager.isGetSeasonHistory)
            RequestMananger.ReadSeasonHistory(GAMESTATE.user_id, CallBackSeasonHistory);
    }

    internal void CallBackUserPVP(ReadPvPUserScoreResponse reply)
    {
        TakeScore(reply);
        if (this != null)
            ShowPvPPoints();
    }

    internal static void TakeScore(ReadPvPUserScoreResponse reply)
    {
        if (reply == null)
            return;
        // Taken before the new points overwrite it. A reply without the player's own entry falls
        // back on it, so the difference is 0.
        var before = DecodeData.Get(GAMESTATE.PVP_POINT);
        var points = reply.mine?.pvpPoint ?? before;
        ItemManager.isNotiPVPRanking |= Math.Abs(points - before) > PVPPointCalculator.GetLevelPvP(before * 10);
        ItemManager.isGetPVPPoint = true;
        DecodeData.Set(GAMESTATE.PVP_POINT, points);
        // The program may have ended after the service had noted a claim, and before it was paid.
        var joined = ItemManager.GetSeasonJoinPVP();
        // The player's own record goes before the service's word: joined 4 with PVP_SEASON 5 is
        // claimable whatever the reply says, joined 5 is not. Without a record the reply decides.
        ItemManager.isPVPSeasonClaimable = joined > 0 ? joined < GAMESTATE.PVP_SEASON : reply.claimable;
        ItemManager.timePVPSeason = reply.tillEndSeasonMs;
        if (joined > reply.seasonId)
            PvPSeason.GoBack(reply.seasonId);
        // An open claim keeps its old season on record, since that is what marks it: with 5
        // written over 4, the next reply would find nothing to claim.
        if (!ItemManager.isPVPSeasonClaimable && joined != GAMESTATE.PVP_SEASON)
            ItemManager.SetSeasonJoinPVP(reply.seasonId);
    }

    static void CallBackSeasonHistory(int[] points)
    {
        // The flag below stays unset, so the next RequestScores asks again.
        if (points == null)
            return;
        for (var season = 0; season < points.Length; season++)
            ItemManager.SetSeasonHistoryPoint(season, points[season]);
        ItemManager.isGetSeasonHistory = true;
    }

    void ShowPvPPoints()
    {
        var points = DecodeData.Get(GAMESTATE.PVP_POINT);
        txtPvPPoint.Text = Grouped(points);
        txtPvPPoint.Transform.Parent.Host.SetActive(points > 0);
        figures.Rebuild();
        btnAvatar.Rect.Width = Math.Max(HomeScene.PlayerWidth, HomeScene.PlayerFigures + figures.Rect.Width + 16);
    }

    /// <summary>Hands out what a link into the game has brought.</summary>
    static void GiveLinkPresent(UseOnelinkResponse present)
    {
        GAMESTATE.Instance.deepLinkRespone = null;
        if (!Stored.Note("links", present.code))
            return;
        // One token ties the claim reported to the service to the crystals and the stone paid for
        // it.
        var bindingToken = WKUtils.NewId_FromRandomLong();
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnClaimDeepLink(present.code, bindingToken);
        List<int> kinds = [], amounts = [];
        if (present.crystal > 0)
        {
            GoldInapp.UpdateCrystal(present.crystal, CollectCrystal.DeepLink, "", true, bindingToken, TransactionSource.DeepLink);
            Tell(TypeRewardAll.CRYSTAL, present.crystal);
        }
        if (present.gold > 0)
        {
            GoldInapp.UpdateGold(present.gold, CollectGold.DeepLink, PVPType.PvP1vs1);
            Tell(TypeRewardAll.GOLD, present.gold);
        }
        if (present.stone > 0)
        {
            // Drawn once and kept, so that the stone shown is the one handed out.
            var stone = ItemManager.GetTypeStoneRandom();
            ItemManager.ClaimStoneByType(stone, 1, bindingToken, TransactionSource.DeepLink);
            Tell(stone, 1);
        }
        if (kinds.Count > 0)
            UIRewardAll.ShowItem(kinds, amounts, isRewardSub: true, typeSub: -1, timeSub: Text("title_congratulation"));

        // Only notes for the popup what was paid. Both lists grow together, as an amount belongs
        // to the kind at the same index.
        void Tell(TypeRewardAll kind, int amount)
        {
            kinds.Add((int)kind);
            amounts.Add(amount);
        }
    }
}
