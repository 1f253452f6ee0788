namespace Torvane;

/// <summary>The screen on which the player chooses what to play: the campaign map, and a tab for each other mode.</summary>
public partial class UIChooseLevel : Component
{
    /// <summary>The tabs.</summary>
    public enum Type { None, Campaign, Endless, Boss, Hero }

    internal const int MainStageFromDay = 3;

    /// <summary>The live screen, or null outside its scene.</summary>
    public static UIChooseLevel instance;

    public IconButton btnBack;
    public SceneObject ojStar;
    public StarGate gate;

    /// <summary>What lies over the map's upper edge. It makes way for popups.</summary>
    public CanvasGroup head;
    public TutorialMode tutorialMode;

    /// <summary>Where an introduction hangs the button that it lifts out.</summary>
    public Transform canvasLevel;

    /// <summary>Points at the first level in the very first game.</summary>
    public SceneObject hand;

    /// <summary>They do nothing in the very first game.</summary>
    public List<Button> disableButtonList = [];

    /// <summary>The stars that the player had when he was here last, or -1.</summary>
    static int starsSeen = -1;

    /// <summary>The player's way through the campaign: the level to win next.</summary>
    public int passlevel;

    /// <summary>Where he goes on. After the last level: where the easiest star is left, from the last battle on, or else nearest before it.</summary>
    public int levelAhead;

    protected override void OnWake()
    {
        instance = this;
        passlevel = levelAhead = ItemManager.PlayerLevel;
        if (ItemManager.IsCampaignWon)
        {
            var last = GAMESTATE.recordlevelPlay == 0 ? passlevel : GAMESTATE.recordlevelPlay;
            levelAhead = Enumerable.Range(1, passlevel).Where(UICustomItem.HasStarToWin).DefaultIfEmpty(passlevel)
                .MinBy(level => (ItemManager.CampaignStarsOf(level), level < last, Math.Abs(level - last)));
        }
        ItemManager.isBackSelectLV &= !HasNewStars; // he has won, and goes on
        Log.Info("passlevel:" + passlevel);
        btnPilot.Host.SetActive(passlevel >= FirstPilotLevel);
    }

    protected override void OnBegin()
    {
        ShowSideButtons();
        SetInfoPilot();
        ItemManager.CheckSkinUsePvP(false);
        SoundManager.instance.PlayMenuMusicBg();
        if (GameContext.Instance.isTutorial)
        {
            ShowHandTutorial();
            return;
        }
        PlaceMap();
        CelebrateStars();
        TestQueryLeaderboard.QueryLeaderBoardFriend(static _ => ShowFriends());
        CrossAdsManager.HideFloatAds();
        WireModes();
        if (ItemManager.countGoHome == 0)
            InAppManager.Visit(); // a beginner's game starts here, and home has not asked yet
        ActiveStateMode(nameof(Type.Campaign));
        CheckShowQuest();
        OpenFirstMode();
        SyncGameManager.SyncOnReinstall();
        DelaySyncInternetTime();
    }

    public void ShowHandTutorial()
    {
        hand.SetActive(true);
        foreach (var button in disableButtonList)
            button.Clicked = null;
    }

    /// <summary>Syncs the clock, by which tournaments live.</summary>
    public void DelaySyncInternetTime()
    {
        const int TournamentLevel = 24;
        AsynDateTime.Instance.AsynInternetTime(static isSynced =>
        {
            if (isSynced && ItemManager.PlayerLevel > TournamentLevel)
                TournamentHandler.Init(FiBPvPLeaderBoard.GetOrRandomUserId(), GAMESTATE.user_id, SyncDataUtil.GetNameUser("NoName"), false);
        });
    }

    /// <summary>True once so many seconds have passed since it was true the last time.</summary>
    public static bool IsSendDurationPassed(string id, float durationInSeconds)
    {
        if ((ItemManager.Now - DataTimeUtils.GetDate(id)).TotalSeconds is var past && past >= 0 && past <= durationInSeconds)
            return false;
        DataTimeUtils.SetDate(id, ItemManager.Now);
        return true;
    }

    /// <summary>The cloud has another game than this device: the player chooses, and another game means a new start.</summary>
    public void OnCheckSyncCallback(SyncData data, bool success, Action<bool> callback)
    {
        const float Patience = 5;
        if (!success)
            return;
        SavedGamePopup.Show(data, isOther =>
        {
            callback(isOther);
            if (!isOther)
                return;
            ItemManager.UpdateData();
            DialogConfirm.Show(Text("msg_restart_game_update"), OnNoAction: Restart);
            After(Patience, Restart);
        });

        static void Restart()
        {
            SwipPrefShip.CheckSwipShip();
            SyncUtils.QuitApp(true);
        }
    }
}
