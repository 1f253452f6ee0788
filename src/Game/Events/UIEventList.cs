/*
 * Builds the page of running events and keeps a mark of what the player has already seen there.
 * List stores that mark, lays out the cards in the order in which they come, and ends with a row
 * of coming events from Next. The card named like the current mini event goes through Week and
 * becomes the large one. Sign compares the stored mark with the present one, so it goes out once
 * List has run.
 */
namespace Torvane;

/// <summary>The page of all that runs: the event of the week as a large card, the others as rows, and below them what comes next.</summary>
public static class UIEventList
{
    const string Seen = "EventsSeen";
    const float Gap = 14, WeekHigh = 290, PictureSize = 96;
    const int Coming = 4;

    /// <summary>Something has begun since the player looked.</summary>
    public static int Sign => WKEncryptedData.GetString(Seen) == Begun ? 0 : -1;

    /// <summary>
    /// The mini event's name, followed by the big event's number once that runs, or by 0 before. In
    /// week 12 with tide 7 it changes from minievent12_0 to minievent12_7 at the start, which
    /// lights the sign again; passing on to the time of awards leaves it as it is.
    /// </summary>
    static string Begun => GAMESTATE.nameMiniEvent + (TimeEvent.status >= 2 ? GAMESTATE.version : 0);

    /// <summary>From wherever the player is.</summary>
    public static void Show() => Array.Find(TabAttribute.Of(Place.Modes), static tab => tab.Cards == Shelf.Events).Press();

    internal static ScrollView List(PlaceCard[] cards, float height)
    {
        WKEncryptedData.SetString(Seen, Begun);
        // The list does not wait for the season; the page's refresh is handed over as the
        // callback.
        UIBossRush.AskForSeason(CardPage.Refresh);
        var rows = new Column(Gap, 720, 0, VerticalAlign.Top) { Padding = new(0, 16, 0, 20) };
        // Without a current mini event this is null, and each card that has a name becomes a plain
        // row.
        var week = MiniEvents.Current is { } entry ? MiniEvents.NameOf(entry.type) : null;
        foreach (var card in cards)
            rows.Add(card.Name == week ? Week(card) : new EventRow(card));
        rows.Add(new SectionHeader(Text("title_coming"), 640));
        rows.Add(Next());
        return new(720, height, layout: rows);
    }

    /// <summary>The event of the week has the page's golden button.</summary>
    static Tile Week(PlaceCard card)
    {
        var tile = new Tile(EventRow.Width, WeekHigh, card.Press);
        tile.face.Picture = Atlas.Load("ui/card", "card-purple");
        tile.Add(new Image("ui/glow", 620, 520, Color.Hex("#FF6AE0").Fade(0.4f)) { Look = new() { Additive = 1 } }.At(190, 24));
        tile.Add(card.Picture().At(204, 24));
        tile.Add(new Label(Text(card.Name), 42, width: 400, height: 58, align: Align.Left) { Outline = 3, Capitals = true }.Pin(0, 1).At(24, -18));
        tile.Add(new Label(card.Line(), 23, Ink.Ice, 360, 62, Align.Left, wrap: true) { Outline = 2 }.Pin(0, 1).At(24, -76));
        tile.Add(new CountdownPill("", 190) { Left = card.Left }.Pin(0, 1).At(22, -144));
        tile.Add(new MainButton(Text(card.IsLocked ? "txt_level_x" : "btn_play", card.FromLevel), card.Press, 300, 80).Pin(0, 0).At(22, 14));
        // The pattern tests the progress and names it in one step: at 0 there is no bar, and above
        // that the same value fills it.
        if (card.Progress() is > 0 and var done)
            tile.Add(new ProgressBar(160, done, Ink.Gold, 22).Pin(0, 1).At(226, -157));
        // A ribbon takes the place of the badge: what is waiting is shown only on a card without
        // one.
        if (card.Ribbon == null)
            return tile.WithBadge(card.Waiting);
        tile.Add(new Ribbon(card.Ribbon).Pin(1, 1).At(6, 8));
        return tile;
    }

    /// <summary>Who has missed one sees when it returns.</summary>
    static Row Next()
    {
        // One reading of the clock serves the choice, the order and the tip, while the label under
        // each picture reads it anew to count down.
        var (row, now) = (new Row(10), ItemManager.Now);
        var coming = from kind in Enum.GetValues<MiniEvent>()
                     where MiniEvents.HasWeek(kind) && EventCalendar.Mini(now) != kind
                     select (Begin: EventCalendar.Next(kind, now), Picture: MiniEvents.PictureOf(kind, PictureSize),
                         Name: MiniEvents.NameOf(kind), Tip: MiniEvents.TaskOf(kind));
        // The big event joins only while its status is 0 and its start lies ahead. The var pattern
        // matches whatever the date is and merely names it for the comparison.
        if (TimeEvent.status == 0 && EventCalendar.Tide(now).Begin is var tide && tide > now)
            coming = coming.Append((tide, EventController.Picture(PictureSize), "title_event_tide", Text("txt_event_tide")));
        // Cut to four only after the big event has joined and all are sorted. If mini events begin
        // in 1, 2, 3 and 4 weeks and the tide in 3 days, the one in 4 weeks drops out.
        foreach (var (begin, picture, name, tip) in coming.OrderBy(static next => next.Begin).Take(Coming))
            row.Add(new Tile(162, 168)
            {
                picture.At(0, 24),
                new Label(Text(name), 18, width: 150, height: 26) { Outline = 2 }.At(0, -38),
                new Label("", 20, Ink.Gold, 150, 28) { Outline = 2 }.Live(() => (begin - ItemManager.Now).ToShortText()).At(0, -64),
            }.WithTip($"{tip}\n{Text("txt_comes_again", (begin - now).ToShortText())}"));
        return row;
    }
}
