/*
 * Lays out the quest screen and fills its page for the chosen track, daily or weekly. Fill throws
 * the old list away and stacks a new column: shelf cards on the daily page, the stage chests, the
 * weekly drops card, then the quest rows. While they are built, the parts put closures into the
 * shared refresh list. Refresh runs these on every later update, so values change in place while
 * the rows keep their order until the next Fill.
 */
namespace Torvane;

public partial class UINewQuest
{
    const float Top = 172, Gap = 10, CardHigh = 190, Side = 24;

    [Scene(Scene)]
    internal static IEnumerable<SceneObject> Build()
    {
        var screen = new UINewQuest();
        yield return new Canvas("Quests")
        {
            new PlacePage(Place.Rewards, Today, Text("btn_rewards"), new CountdownPill("", 172)) { screen }.Out(out screen.page),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Screen } };
    }

    void Fill()
    {
        // Kept so that the check each second in OnBegin can see the day turn and fill the page
        // anew.
        day = ItemManager.GetDayTotalPlay();
        // Who sees this has come.
        if (Visit > 0)
            NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.LOGIN, 1);
        var isDaily = track == QuestTrack.Daily;
        page.foot.Lit = isDaily ? Today : Week;
        page.head.InChildren<CountdownPill>().Left = () => Calendar.Left(isDaily ? Turn.Day : Turn.Week);

        // The closures hold elements of the old list, so both go together, before any new part
        // registers itself. On the first Fill there is no list yet.
        list?.Host.DestroyNow();
        refresh.Clear();
        var column = new Column(Gap, 720, 0, VerticalAlign.Top) { Padding = new(0, 14, 0, 20) };
        if (isDaily)
            AddCards(column);
        column.Add(Stages());
        // The card's claim button runs ClaimQuests, so it also takes the finished quests of the
        // page.
        if (!isDaily && WeekyQuestManager.IsOpen)
            column.Add(new WeeklyDropsCard(ClaimQuests));
        foreach (var row in Rows())
            column.Add(row);
        page.Add(new ScrollView(720, 1280 - Top - FootBar.Room, layout: column).Pin(0.5f, 1).At(0, -Top).Out(out list));
        Refresh();
    }

    Well Stages()
    {
        stages = new(QuestRow.Width - 40, "sun", QuestTrack.pointStage, [.. QuestTrack.pointStage.Select((_, stage) => track.GiftOf(stage))])
        {
            OnChestClicked = ClaimStage,
        };
        refresh.Add(() =>
        {
            stages.SetItemQuantity(track.Points);
            stages.SetChestState([.. QuestTrack.pointStage.Select((_, stage) => track.GetStageState(stage))]);
        });
        return new(QuestRow.Width, UIProgress.High + 12) { stages };
    }

    /// <summary>The quests, and the day's gold among them.</summary>
    IEnumerable<Element> Rows()
    {
        // A quest that is neither done nor reachable leaves a null, so that the index in rows
        // stays the quest's number. The "is var" pattern holds for any value and only names the
        // quest.
        rows = [.. track.Table.listQuest.Select((_, index) => track.Asked(index).Quest is var quest
            && (track.IsDone(index) || QuestWay.IsOpen(quest.goScene)) ? Row(quest, index) : null)];
        // Ranks: 0 is done and unclaimed, 1 doubled, 2 the rest, 3 claimed. IsClaimed is asked
        // first, so a claimed quest sinks to the foot even if it also counts as done.
        var all = rows.Select((row, index) => (Row: (Element)row, Rank: track.IsClaimed(index) ? 3 : track.IsDone(index) ? 0 : track.IsDouble(index) ? 1 : 2))
            .Where(static entry => entry.Row != null);
        if (track == QuestTrack.Daily)
        {
            var gold = new DailyTaskView();
            refresh.Add(gold.Refresh);
            all = all.Append((gold, DailyTaskManager.Waiting > 0 ? 0 : 2));
        }
        // OrderBy is stable: equal ranks keep the order of the table, and the gold, appended last,
        // follows the quests of its rank.
        return all.OrderBy(static entry => entry.Rank).Select(static entry => entry.Row);
    }

    QuestRow Row(DailyQuestInfo quest, int index)
    {
        var row = new QuestRow(quest.icon, Text(quest.content, quest.target), "sun",
            $"+{track.PointsOf(index)}", ClaimQuests, QuestWay.Of(quest.goScene) is { } way ? way.Press : null);
        if (track.IsDouble(index))
            row.Add(new Ribbon("x2").Scaled(0.8f).At(134, 38));
        // Progress is looked up anew at each call through the track field. ClickTab changes that
        // field and fills at once, which drops the closures of the other track.
        refresh.Add(() => row.Show(track.Asked(index).Progress, quest.target, track.IsClaimed(index)));
        return row;
    }

    void AddCards(Column column)
    {
        var cards = CardAttribute.Of(Shelf.Rewards).Where(static card => !card.IsLocked).ToArray();
        if (cards.Length == 0)
            return;
        var row = new Row(Gap);
        // Several cards share the width of one quest row: with three, two gaps of 10 come off and
        // the rest is split in three.
        foreach (var card in cards)
            row.Add(cards.Length == 1 ? WideCard(card) : Card(card, (QuestRow.Width - Gap * (cards.Length - 1)) / cards.Length));
        column.Add(row);
    }

    Tile Card(PlaceCard card, float width) => new(width, CardHigh, card.Press)
    {
        Sign(card).Pin(0.5f, 1).At(0, -14),
        new Label(Capitals(Text(card.Name)), 24, Ink.Gold, width - 2 * Side, 32).At(0, -9),
        Bar(card, width - 2 * Side).At(0, -41),
        new Label("", 20, Ink.Dim, width - 2 * Side, 26).Live(card.LeftText).Pin(0.5f, 0).At(0, 11),
    };

    /// <summary>
    /// The bar starts at 106, beside the sign, and ends Side before the right edge.
    /// </summary>
    Tile WideCard(PlaceCard card) => new(QuestRow.Width, QuestRow.High, card.Press)
    {
        Sign(card).Pin(0, 0.5f).At(14, 0),
        new Label(Capitals(Text(card.Name)), 24, Ink.Gold, 340, 32, Align.Left).Pin(0, 0.5f).At(106, 18),
        Bar(card, QuestRow.Width - 106 - Side).Pin(0, 0.5f).At(106, -20),
        new Label("", 20, Ink.Dim, 160, 26, Align.Right).Live(card.LeftText).Pin(1, 0.5f).At(-Side, 18),
    };

    Image Sign(PlaceCard card)
    {
        var sign = new Image("ui/cell", 72, 72, palette: card.Palette) { new Icon(card.Icon, 50) }.WithBadge(card.Waiting, out var badge);
        refresh.Add(() => badge.Count = card.Waiting);
        return sign;
    }

    ProgressBar Bar(PlaceCard card, float width)
    {
        var bar = new ProgressBar(width, card.Progress(), Ink.Gold, 26, card.Line());
        refresh.Add(() => (bar.Value, bar.text.Text) = (card.Progress(), card.Line()));
        return bar;
    }
}
