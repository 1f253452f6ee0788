namespace Torvane.BrisaEvent.Model;

public class EventRwItemDBModel
{
    public int index;
    public bool claimed;
}

public class EventQuestDBModel
{
    /// <summary>How far it is, and how many of its steps were paid.</summary>
    public int counter, claimed;

    public int index;
}

public class EventExItemDBModel
{
    public int index, count;
}

public class EventShopPackDBModel
{
    public int index, count;
}

public sealed class BoardDay
{
    /// <summary>None where they are those of the whole event.</summary>
    public List<EventQuestDBModel> quests;
    public int videos;
}

/// <summary>What every board remembers of the player.</summary>
public abstract class BoardDBModel
{
    /// <summary>The end of the event that it belongs to.</summary>
    public string endTime = "";

    /// <summary>The day of the year on which the counters of a day began.</summary>
    public int dayNow;

    public int adToday;

    /// <summary>How much of what it is played with was used: first what everybody begins with.</summary>
    public int used;

    /// <summary>The player does not want to wait for what the board shows.</summary>
    public bool skipAnim;

    /// <summary>The others of the event's days on which he was here, by their number in the year.</summary>
    public Dictionary<int, BoardDay> days = [];

    public List<EventRwItemDBModel> listRwItem = [];
    public List<EventQuestDBModel> listQuest = [];
    public List<EventExItemDBModel> listExItem = [];
    public List<EventShopPackDBModel> listShopPack = [];
}
