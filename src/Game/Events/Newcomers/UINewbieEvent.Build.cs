/*
 * Lays out the newcomer's popup from top to bottom: the road with its chests, the day tabs and a
 * column of quest rows. Build makes the fixed parts and keeps them in the fields that the other
 * half of the class works with. The tabs and rows depend on the day, so they are made apart from
 * it: AddTabs makes the bar, which calls UpdateQuestGroup with the day that is picked. Both throw
 * away what they made before, so they can run again.
 */
namespace Torvane;

public partial class UINewbieEvent
{
    const float Top = 172, RoadHigh = 170, TabsHigh = 72, Gap = 10;

    protected override Element Build()
    {
        const int MostRewards = 3;
        int[] marks = [.. NewbieEventManager.ChestDatas.Select(static chest => chest.RequirementValue)];
        // Each chest is pictured by its reward of the highest tier, the first one if tiers are
        // equal. The amount is zeroed in a copy, so the chest's own data keeps its number.
        var best = NewbieEventManager.ChestDatas.Select(static chest => chest.Rewards.MaxBy(static reward => RewardLook.Of(reward.Kind).Tier) with { Amount = 0 });
        var page = new PlacePage(Place.Rewards, Name, Text(Name), new CountdownPill("", 172) { Left = static () => NewbieEventManager.TimeLeft })
        {
            new Well(704, RoadHigh) { new UIProgress(676, "sun", marks, [.. best]) { OnChestClicked = ClickChest }.Out(out uiEventProgress) }.Pin(0.5f, 1)
                .At(0, -Top),
            new Column(Gap, QuestRow.Width, 0, VerticalAlign.Top).Pin(0.5f, 1).At(0, -Top - RoadHigh - TabsHigh - 3 * Gap).Out(out uiQuests),
        }.Out(out this.page);
        page.Cover(new UIRewardInfo(MostRewards).Hidden().Out(out uiRewardPopup));
        return page;
    }

    /// <summary>A tab for each day, with today's open and a padlock on those to come.</summary>
    void AddTabs()
    {
        // A bar is left from before when the popup is shown again or the day changes. The first
        // time there is none.
        tabButtons?.Host.DestroyNow();
        today = NewbieEventManager.GetDayTime();
        string[] days = [.. Enumerable.Range(1, NewbieEventManager.Days).Select(static day => $"{day}")];
        page.Add(new TabBar(QuestRow.Width, days, UpdateQuestGroup, today, TabsHigh).Pin(0.5f, 1).At(0, -Top - RoadHigh - Gap).Out(out tabButtons));
        for (var day = today + 1; day < NewbieEventManager.Days; day++)
        {
            // The lambda needs its own copy: it runs on a later press, when the shared loop
            // variable has already reached Days.
            var number = day + 1;
            tabButtons.Lock(day, () => ToastManager.Show(Text("msg_opens_on_day", number)));
        }
    }

    /// <summary>Below today's quests stands when the next ones come.</summary>
    static bool TellsOfNext(int day) => day == NewbieEventManager.GetDayTime() && day < NewbieEventManager.Days - 1;

    /// <summary>The quests of a day: what can be claimed first, what was claimed last.</summary>
    void UpdateQuestGroup(int day)
    {
        // This relies on DestroyNow taking the row out of the list at once; otherwise the loop
        // would not end.
        while (uiQuests.Transform.Count > 0)
            uiQuests.Transform[0].Host.DestroyNow();
        // The index is noted before sorting, because claims are looked up by the quest's place in
        // the day's table.
        var quests = NewbieEventManager.QuestDatas[day]
            .Select((data, index) => (Data: data, Index: index, IsClaimed: NewbieEventManager.IsClaimed(day, index)));
        // Ready quests rank 0, unfinished ones 1 and claimed ones 2. OrderBy is stable, so equals
        // stay in table order.
        foreach (var (data, index, isClaimed) in quests.OrderBy(quest => quest.IsClaimed ? 2 : NewbieEventManager.IsReady(day, quest.Index) ? 0 : 1))
        {
            var way = QuestWay.Of(data.way);
            // A quest that names a way but gets none from QuestWay is left out. Claimed quests
            // stay, and so do those that need no way, such as the login.
            if (!isClaimed && data.way != GoSceneQuest.None && way == null)
                continue;
            var row = new QuestRow(data.icon, Text(data.questText), "sun", $"+{QuestData7DaySO.EventItem}", ClaimAll, way == null ? null : way.Press);
            row.Show(NewbieEventManager.GetProgress(data.type), data.totalProgress, isClaimed);
            row.reward.At(124, 18);
            row.Add(new PriceTag("crystal", $"+{QuestData7DaySO.CrystalItem}", 22, Ink.Ice).At(124, -18));
            uiQuests.Add(row);
        }
        if (TellsOfNext(day))
            uiQuests.Add(new Row(Gap)
            {
                new Label(Text("txt_new_quests_in"), 26, Ink.Dim, 300, 48, Align.Right),
                new CountdownPill("", 172) { Left = static () => Calendar.LeftToday },
            });
    }
}
