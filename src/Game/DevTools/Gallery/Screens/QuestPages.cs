/*
 * Builds the developer gallery's quest, pass and gift screens with made-up progress, so that each
 * can be seen full or empty without playing for it. A page pairs a player set-up, such as BeBusy,
 * BeNew or BeOnMission, with a popup from PopupPages.Page, and hands both to ShopPages.Lent. The
 * daily and weekly quests are put together differently: Quests adds the parts of that screen one
 * by one and leaves the choice of the tab to the Turn component. The set-ups write to the stored
 * game and to the quest managers, where the screens find their numbers.
 */
namespace Torvane;

/// <summary>The gallery's pages on quests, passes and gifts: with much to claim, and with nothing.</summary>
static class QuestPages
{
    [GalleryPage("Quests/Today, much to claim")]
    static SceneObject Today() => Quests(BeBusy, QuestTrack.Daily);

    [GalleryPage("Quests/Today, nothing yet")]
    static SceneObject FirstDay() => Quests(BeNew, QuestTrack.Daily);

    [GalleryPage("Quests/Week")]
    static SceneObject Week() => Quests(BeBusy, QuestTrack.Weekly);

    [GalleryPage("Quests/Pass, much to claim")]
    static SceneObject BoughtPass() => ShopPages.Lent(static () =>
    {
        BeBusy();
        BattlePassManager.SetBattlePassBuyed(1);
    }, PopupPages.Page(UIBattlePass.Show));

    [GalleryPage("Quests/Pass, nothing yet")]
    static SceneObject NewPass() => ShopPages.Lent(BeNew, PopupPages.Page(UIBattlePass.Show));

    [GalleryPage("Quests/Buying the pass")]
    static SceneObject Offer() => ShopPages.Lent(BeNew, PopupPages.Page(UIActiveBattle.Show));

    [GalleryPage("Quests/Seven days, much to claim")]
    static SceneObject FourthDay() => ShopPages.Lent(BeBusy, PopupPages.Page(UINewbieEvent.Show));

    [GalleryPage("Quests/Seven days, nothing yet")]
    static SceneObject FirstOfSeven() => ShopPages.Lent(BeNew, PopupPages.Page(UINewbieEvent.Show));

    [GalleryPage("Quests/Daily gift")]
    static SceneObject Gift() => ShopPages.Lent(BeBusy, PopupPages.Page(UIDailyGiftNew.Show));

    [GalleryPage("Quests/Level gifts")]
    static SceneObject Levels() => ShopPages.Lent(BeBusy, PopupPages.Page(UIClearedCampaign.Show));

    [GalleryPage("Quests/Energy gifts")]
    static SceneObject Energy() => ShopPages.Lent(BeBusy, PopupPages.Page(UIConsumeEnergy.Show));

    [GalleryPage("Quests/Credit gifts")]
    static SceneObject Credit() => ShopPages.Lent(BeBusy, PopupPages.Page(UIAniversaryPurchases.Show));

    [GalleryPage("Quests/Mission, much to claim")]
    static SceneObject Mission() => ShopPages.Lent(BeOnMission, PopupPages.Page(UIOnlineQuest.Show));

    [GalleryPage("Quests/Mission, all done")]
    static SceneObject LastMission() => ShopPages.Lent(static () =>
    {
        BeOnMission();
        OnlineQuestManager.SetBattlePassBuyed(1);
        // Each step is counted far up and then claimed, in that order, so that the progress is
        // there when the claim asks for it.
        foreach (var line in OnlineQuestManager.Lines)
            for (var step = 0; step < OnlineQuestManager.Steps; step++)
            {
                OnlineQuestManager.Count(line, 1000);
                OnlineQuestManager.Claim(line, step);
            }
        // The claims can leave reward popups open, which would cover the page. The loop ends only
        // once GoOn has brought IsShowing to false.
        while (UIRewardAll.IsShowing())
            UIRewardAll.GoOn();
    }, PopupPages.Page(UIOnlineQuest.Show));

    [GalleryPage("Quests/Mission, nothing yet")]
    static SceneObject NewMission() => ShopPages.Lent(static () => DecodeData.Set(GAMESTATE.LEVEL, 30), PopupPages.Page(UIOnlineQuest.Show));

    [GalleryPage("Quests/Collection")]
    static SceneObject Collection() => ShopPages.Lent(BeOnMission, PopupPages.Page(UIWeeklyQuestInfo.Show));

    [GalleryPage("Quests/Collection before a level")]
    static SceneObject Preparation() => ShopPages.Lent(static () =>
    {
        BeOnMission();
        ItemManager.SetItemWeekyQuest(30);
    }, PopupPages.Page(static () =>
    {
        // Set before the popup opens, and equal to the level 44 that BeOnMission stores, so that
        // both speak of the same level.
        GameManager.levelScene = 44;
        UICustomItem.Show(false);
    }));

    /// <summary>
    /// A player in the middle of a mission. The season is brought up to date before anything is
    /// counted, so that the counts fall into the current one.
    /// </summary>
    static void BeOnMission()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 44);
        OnlineQuestManager.UpdateSeason();
        OnlineQuestManager.Count(TypeBattleQuest.CAMPAIGN_QUEST, 7);
        OnlineQuestManager.Count(TypeBattleQuest.ENDLESS_QUEST, 38);
        OnlineQuestManager.CountBoss(3);
        ItemManager.UpdateTimeWeekyQuest();
        for (var quest = 0; quest < 4; quest++)
            ItemManager.SetCurrentWeekyQuest(false);
        ItemManager.SetItemWeekyQuest(17);
    }

    /// <summary>
    /// Lent gets an empty page here, which is then filled with the parts from UINewQuest.Build.
    /// </summary>
    static SceneObject Quests(Action player, QuestTrack track)
    {
        var page = ShopPages.Lent(player, new("Page"));
        foreach (var part in UINewQuest.Build())
            page.Add(part);
        // Turn goes in last, since it needs the screen's Instance, which the parts above bring
        // along.
        page.Add(new Turn { to = track });
        return page;
    }

    static void BeNew()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 14);
        WKEncryptedData.SetInt("DayTotalPlay", 1);
    }

    static void BeBusy()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 27);
        WKEncryptedData.SetInt("DayTotalPlay", 4);
        HomeController.SetGiftDay(11); // yesterday's
        BattlePassManager.SetBattlePassEXP(13_250);
        foreach (var quest in new[]
        {
            NewDailyQuestID.PLAY_CAMPAIGN, NewDailyQuestID.PLAY_ENDLESS, NewDailyQuestID.WATCH_ADS, NewDailyQuestID.UPGRADE, NewDailyQuestID.LOGIN,
        })
            NewQuestManager.SetDailyQuestProgress(quest, 3);
        // Five quests have progress above, but only three are marked as claimed here. WATCH_ADS
        // and UPGRADE stay open, which leaves something to claim.
        foreach (var quest in new[] { NewDailyQuestID.PLAY_CAMPAIGN, NewDailyQuestID.PLAY_ENDLESS, NewDailyQuestID.LOGIN })
            DecodeData.Set(GAMESTATE.CLAIM_DAILY_QUEST + (int)quest, 1);
        DecodeData.Set(GAMESTATE.CLAIM_DAILY_QUEST_STAGE + 0, 1);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_KESTRUNE, 3120);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.EARN_GOLD, 48_300);
        DailyTaskManager.UpdateData(1000, 640, 0, 0);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Login, 4);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Campaign, 26);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Upgrade_Ship, 9);
        NewbieEventManager.CompleteConsumeEnergyQuest(240);
        NewbieEventManager.CompleteAniversaryQuest(2498);
        // Marks two quests as claimed on each of the first three days, with keys ending in 0/0 up
        // to 2/1. The day with index 3, the fourth, keeps its rewards, in step with the 4 days
        // played.
        for (var day = 0; day < 3; day++)
            for (var quest = 0; quest < 2; quest++)
                DecodeData.Set($"NewbieEvent_Quest_IsClaimed{day}/{quest}", 1);
    }

    /// <summary>
    /// Chooses the tab in OnBegin rather than while the page is built, because ClickTab acts on the
    /// running screen.
    /// </summary>
    sealed class Turn : Component
    {
        public QuestTrack to;

        protected override void OnBegin() => UINewQuest.Instance.ClickTab(to);
    }
}
