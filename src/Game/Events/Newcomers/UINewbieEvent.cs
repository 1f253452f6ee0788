/*
 * Runs the newcomer's popup and its entries in the menus, with all progress and claims read from
 * NewbieEventManager. Show builds the tabs, refreshes and opens. Refresh is the one way to redraw:
 * it makes new tabs if the day has changed, then updates the road, the badges and the quests of
 * the selected day. A press on a quest or on a chest that is ready ends in ClaimAll, which
 * refreshes in turn.
 */
namespace Torvane;

/// <summary>The quests of the first seven days, a tab for each, and the road to eight gifts.</summary>
public partial class UINewbieEvent : SingletonPopup<UINewbieEvent>, IFollowsPlayer
{
    const string Name = "btn_seven_days";
    const int FromLevel = 5;

    public PlacePage page;
    public UIProgress uiEventProgress;
    public UIRewardInfo uiRewardPopup;
    public TabBar tabButtons;
    public Column uiQuests;

    /// <summary>
    /// Refresh compares it with the present day to learn whether the padlocks are out of date.
    /// </summary>
    int today; // as the tabs show it, from 0

    /// <summary>
    /// Null once the event has ended, so whoever asks for the tab must expect none.
    /// </summary>
    [Tab(Place.Rewards, 60)]
    static PlaceTab SevenDaysTab() => !NewbieEventManager.IsNewbieEvent() ? null : new("gift", Name, Show)
    {
        FromLevel = FromLevel, Sign = NewbieEventManager.Waiting,
    };

    /// <summary>
    /// The bar is full at the requirement of the last chest. The cast keeps the division from
    /// dropping the fraction.
    /// </summary>
    [Card(Shelf.Rewards, 30)]
    static PlaceCard SevenDaysCard() => !NewbieEventManager.IsNewbieEvent() ? null : new(Name, Show)
    {
        FromLevel = FromLevel, Icon = "gift", Palette = "rare", Sign = NewbieEventManager.Waiting, Left = static () => NewbieEventManager.TimeLeft,
        Line = static () => Text("txt_day_x", NewbieEventManager.GetDayTime() + 1),
        Progress = static () => NewbieEventManager.GetCurrentEventItem() / (float)NewbieEventManager.ChestDatas[^1].RequirementValue,
    };

    [Card(Shelf.Sky, 10)]
    static PlaceCard World() => !NewbieEventManager.IsNewbieEvent() ? null : new(Name, Show)
    {
        Icon = "planet", Left = static () => NewbieEventManager.TimeLeft, Sign = NewbieEventManager.Waiting,
    };

    [Tests("Seven days")]
    static (string, Action)[] Tests() =>
    [
        ("All quests done",
            static () =>
                Change(static () => Array.ForEach(Enum.GetValues<QuestData7DaySO.Type>(), static type => NewbieEventManager.CompleteQuest(type, 10_000)))),
        ("All anew", static () => Change(NewbieEventManager.ResetNewbieData)),
    ];

    internal override bool IsOver => !NewbieEventManager.IsNewbieEvent();

    /// <summary>
    /// It goes by way of the tab, so nothing opens when the event has ended meanwhile.
    /// </summary>
    internal override Action Again => static () => SevenDaysTab()?.Press();

    /// <summary>What waits comes first in the list.</summary>
    internal override Button EnterButton => uiQuests.Host.InChildren<QuestRow>()?.claim is { Host.Active: true } claim ? claim : null;

    /// <summary>It opens on today.</summary>
    public static void Show()
    {
        // The tabs must come first, since Refresh reads tabButtons. It would not make them itself
        // on the first day, when the present day is 0 and the field today still has its default of
        // 0.
        Instance.AddTabs();
        _instance.Refresh();
        _instance.Open();
    }

    public void UpdateUI()
    {
        uiEventProgress.SetItemQuantity(NewbieEventManager.GetCurrentEventItem());
        // The second argument of this Select is the chest's index, which is what GetChestState
        // asks for.
        uiEventProgress.SetChestState([.. NewbieEventManager.ChestDatas.Select(static (_, chest) => NewbieEventManager.GetChestState(chest))]);
        for (var day = 0; day < NewbieEventManager.Days; day++)
            tabButtons.badges[day].Count = NewbieEventManager.Waiting(day);
        page.foot.ShowSigns();
    }

    /// <summary>One press for the quests of all days and their chests.</summary>
    public void ClaimAll()
    {
        if (!NewbieEventManager.ClaimAll())
            return;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_SUCCESS);
        Refresh();
    }

    public void Refresh()
    {
        // Midnight may pass while the popup is open. The new bar is made with the new day as its
        // open tab; without a change the player's chosen tab stays.
        if (today != NewbieEventManager.GetDayTime())
            AddTabs();
        UpdateUI();
        UpdateQuestGroup(tabButtons.Selected);
    }

    void ClickChest(int chest)
    {
        // Close is the state of a chest that can be claimed, not of one still out of reach. Any
        // other state shows what is inside.
        if (NewbieEventManager.GetChestState(chest) == UIChest.State.Close)
            ClaimAll();
        else
            ShowInfoChest(chest);
    }

    static void Change(Action change)
    {
        change();
        // The data can be changed while no popup exists, and then there is nothing to redraw.
        if (hasInstance)
            _instance.Refresh();
    }

    protected override void OnFrame()
    {
        // A press anywhere puts the list of gifts away; ShowInfoChest brings it back for the chest
        // that was clicked.
        if (Input.PointerDown)
            uiRewardPopup.SetActive(false);
    }

    void ShowInfoChest(int chest)
    {
        uiRewardPopup.SetActive(true);
        uiRewardPopup.SetData([.. NewbieEventManager.ChestDatas[chest].Rewards.Select(static reward => new UIItemData(reward.Kind, reward.Amount))]);
        uiRewardPopup.SetPosition(uiEventProgress.chests[chest].Transform.Position);
    }
}
