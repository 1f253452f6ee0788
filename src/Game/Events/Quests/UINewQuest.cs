namespace Torvane;

/// <summary>
/// The quests of the day and those of the week: two pages of one screen. What
/// can be claimed stands on top, what was claimed at the foot. The order
/// stays while a page is open, so that no row slips away under the finger.
/// </summary>
public partial class UINewQuest : Singleton<UINewQuest>
{
    const string Scene = "DailyTask", Today = "tab_today", Week = "tab_week";
    const int FromLevel = 5;

    public PlacePage page;
    public ScrollView list;
    public UIProgress stages;

    /// <summary>By the number of the quest; none for one that this player cannot do yet.</summary>
    public QuestRow[] rows = [];

    /// <summary>What each part of the page does to show how things stand now.</summary>
    readonly List<Action> refresh = [];

    QuestTrack track = QuestTrack.Daily;
    int day;

    /// <summary>The quest that opening the page completes, until it has.</summary>
    static int Visit => QuestTrack.Daily.GetProgress((int)NewDailyQuestID.LOGIN) == 0 ? 1 : 0;

    [Tab(Place.Rewards, 10)]
    static PlaceTab TodayTab() => new("sun", Today, static () => Instance.ClickTab(QuestTrack.Daily))
    {
        Scene = Scene, FromLevel = FromLevel, Sign = static () => QuestTrack.Daily.Waiting + DailyTaskManager.Waiting + Visit,
    };

    [Tab(Place.Rewards, 20)]
    static PlaceTab WeekTab() => new("calendar", Week, static () => Instance.ClickTab(QuestTrack.Weekly))
    {
        Scene = Scene, FromLevel = FromLevel, Sign = static () => QuestTrack.Weekly.Waiting + (WeekyQuestManager.IsReady ? 1 : 0),
    };

    /// <summary>For who comes back to the quests; null elsewhere.</summary>
    internal static Action Again
    {
        get
        {
            if (_instance.OrNull() is not { page: { } left })
                return null;
            var turn = WayBack.Look(left.Host);
            return () => turn(Instance.page.Host);
        }
    }

    public void ClickTab(QuestTrack track)
    {
        if (this.track == track)
            return;
        this.track = track;
        Fill();
    }

    protected override void OnWake() => _instance = this;

    protected override void OnBegin()
    {
        Fill();
        Every(1, 1, () =>
        {
            // A new day has new quests, and what a quest led to may have done it.
            if (day != ItemManager.GetDayTotalPlay())
                Fill();
            else
                Refresh();
        });
    }

    /// <summary>One press takes all that waits on the page.</summary>
    void ClaimQuests()
    {
        if (track.ClaimAll() | (track == QuestTrack.Weekly && WeekyQuestManager.Claim("quests")))
            SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_SUCCESS);
        Refresh();
    }

    void ClaimStage(int stage)
    {
        if (track.GetStageState(stage) == UIChest.State.Close)
            ClaimQuests();
        else
            UIItemInfo.Show(track.GiftOf(stage).Kind);
    }

    void Refresh()
    {
        page.foot.ShowSigns();
        foreach (var part in refresh)
            part();
    }
}
