namespace Torvane;

/// <summary>The quests of the day and those of the week: two pages of one screen. What can be claimed stands on top, what was claimed at the foot.</summary>
public partial class UINewQuest : Singleton<UINewQuest>
{
    const string Scene = "DailyTask", Today = "tab_today", Week = "tab_week";
    const int FromLevel = 5;

    public PlacePage page;
    public ScrollView list;
    public UIProgress stages;

    /// <summary>By the number of the quest; none for one that this player cannot do yet.</summary>
    public QuestRow[] rows = [];

    QuestTrack track = QuestTrack.Daily;
    int day;

    [Tab(Place.Rewards, 10)]
    static PlaceTab TodayTab() => new("sun", Today, static () => Instance.ClickTab(QuestTrack.Daily))
    {
        Scene = Scene, FromLevel = FromLevel, Sign = static () => QuestTrack.Daily.Waiting + DailyTaskManager.Waiting,
    };

    [Tab(Place.Rewards, 20)]
    static PlaceTab WeekTab() => new("calendar", Week, static () => Instance.ClickTab(QuestTrack.Weekly)) { Scene = Scene, FromLevel = FromLevel, Sign = static () => QuestTrack.Weekly.Waiting };

    public void ClickTab(QuestTrack track)
    {
        if (this.track == track)
            return;
        this.track = track;
        if (list != null)
            list.Offset = Vector2.Zero;
        Fill();
    }

    protected override void OnWake() => _instance = this;

    protected override void OnBegin()
    {
        NewQuestManager.CheckPlayTime();
        Fill();
        Every(1, 1, () =>
        {
            if (day != ItemManager.GetDayTotalPlay())
                Fill();
        });
    }

    void ClaimQuest(int quest)
    {
        if (track.Claim(quest))
            SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_SUCCESS);
        Fill();
    }

    void ClaimStage(int stage)
    {
        if (track.ClaimStage(stage))
            SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_SUCCESS);
        else
            UIItemInfo.Show(track.Table.rewardStage[stage].Kind);
        Fill();
    }

    void ClaimGold(int task)
    {
        DailyTaskManager.Claim(task);
        Fill();
    }

    static TimeSpan LeftToday() => ItemManager.Now.Date.AddDays(1) - ItemManager.Now;

    /// <summary>A week begins in the night to Sunday.</summary>
    static TimeSpan LeftThisWeek() => LeftToday() + TimeSpan.FromDays(6 - (int)ItemManager.Now.DayOfWeek);
}
