namespace Torvane.BrisaEvent.Model;

// What a board event offers. Each row's index is its place in the list, and that of what is saved of it.

/// <summary>A gift on the way to the end of the event.</summary>
public class EventRwItemModel
{
    public int index, point;
    public RewardItemDBModel rwItem = new();

    /// <summary>Who has all pilots gets a golden ship's chest in place of another one.</summary>
    internal RewardItemDBModel Gift =>
        rwItem.index == TypeRewardAll.PILOT_RANDOM_NEW && PilotManager.HasAll ? new() { index = TypeRewardAll.ZAROZED_CHEST } : rwItem;
}

/// <summary>A quest of several steps: each wants more of the same, and pays in what the board is played with.</summary>
public class EventQuestModel
{
    public int index;
    public NewDailyQuestID type;
    public List<int> target = [], reward = [];

    public static string GetTaskTitle(NewDailyQuestID type, int target) => Text(type switch
    {
        NewDailyQuestID.LOGIN => "quest_login",
        NewDailyQuestID.PLAY_PVP => "quest_play_multiplayer",
        NewDailyQuestID.OPEN_CHEST => "quest_open_chest",
        NewDailyQuestID.WATCH_ADS => "quest_watch_ads",
        NewDailyQuestID.PLAY_EVENT => "quest_play_event_mini",
        _ => "quest_play_campaign",
    }, target);

    /// <summary>The next step can be claimed.</summary>
    public bool IsReady(EventQuestDBModel saved) => saved.claimed < target.Count && saved.counter >= target[saved.claimed];
}

/// <summary>Something that the event's own coins buy.</summary>
public class EventExItemModel
{
    public int index, limit;
    public RewardItemDBModel exItem = new(), rwItem = new();
}

/// <summary>A pack of the event's shop.</summary>
public class EventShopPackModel
{
    public int index, limit, saleValue;
    public string sku = "";
    public List<RewardItemDBModel> listRwItem = [];
}
