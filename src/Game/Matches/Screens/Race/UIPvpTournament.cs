/*
 * Offers the day's race in the lobby and shows it as an invitation or as a table of places,
 * depending on whether the player has joined. Opening asks the service first and shows the popup
 * only after a good answer, because Build draws from the data that PvpTournamentManager keeps.
 * Joining hides the popup and shows it again, so that the table takes the place of the invitation.
 * The race's state at the time of building is remembered, which lets the page notice that the race
 * has begun or ended since.
 */
using static Torvane.PvpTournamentManager;

namespace Torvane;

/// <summary>The day's race: who joins it sees his place among the others, and what the places are worth.</summary>
public class UIPvpTournament : SingletonPopup<UIPvpTournament>
{
    const string Tab = "btn_race";

    internal static readonly PlaceAwards Awards = new((1, "CRYSTAL 8, MYTHICAL_CHEST 1"),
        (2, "CRYSTAL 5, EPIC_CHEST 1"), (3, "CRYSTAL 3, EPIC_CHEST 1"), (10, "CRYSTAL 1, EPIC_CHEST 1"));

    public PlacePage page;
    public Column rows;
    public CountdownPill clock;
    public PushButton btnPlay;

    bool wasRunning;

    /// <summary>
    /// A page built before the start is out of date once the race runs, and one built during the
    /// race once it ends, as its texts and buttons were chosen for the earlier state.
    /// </summary>
    internal override bool IsOver => IsOfAnotherDay || Race.IsRunning != wasRunning;

    internal override Action Anew => Open;

    internal override Action Again => Open;

    static PvpTournamentData Race => pvpTournamentData;

    /// <summary>
    /// Without aEPTour6 in the configuration there is no card. The sign is -1 only while a race
    /// runs that the player has not joined; isInit is asked first, since the stored race may be
    /// older than the service's last word.
    /// </summary>
    [Card(Shelf.Rivals, 50)]
    static PlaceCard Card() => !UpdateProfileBehaviour.GetConfig().aEPTour6 ? null : new(Tab, Open)
    {
        Picture = static () => new Icon("trophy", 124), FromLevel = GAMESTATE.LEVEL_PVP_UNLOCK,
        Sign = static () => isInit && Race.season == 0 && Race.IsRunning ? -1 : 0, Line = Tell,
    };

    /// <summary>
    /// The order matters: until the service has answered, the stored times are not used. Then come
    /// the wait for the start, the end, the time left for somebody who has not joined, and last the
    /// place of one who has.
    /// </summary>
    static string Tell() =>
        !isInit
            ? Text("txt_race_line")
            : Race.UntilBegin > TimeSpan.Zero ? UntilOpen()
            : !Race.IsRunning ? Text("txt_ended")
            : Race.season == 0 ? Race.Left.ToShortText()
            : $"#{Race.rank}";

    /// <summary>There is one each day, at the same hours.</summary>
    static string UntilOpen() => Text("txt_opens_in", (Race.Left > TimeSpan.Zero ? Race.UntilBegin : Race.UntilBegin + TimeSpan.FromDays(1)).ToShortText());

    /// <summary>The service says first how the race stands.</summary>
    new static void Open()
    {
        UIWating.Show();
        // For a player who has joined, ReadData makes a second request for the table, and a
        // failure of either one ends in the message below.
        ReadData(isRead => UIWating.Hide(() =>
        {
            if (isRead)
                Instance.Show();
            else
                ToastManager.Show(Text("msg_pvp_tour_load_failed"));
        }));
    }

    public void ClickJoin()
    {
        UIWating.Show();
        JoinNewPvpTour(isJoined => UIWating.Hide(() =>
        {
            // The popup may be gone when the answer comes, and then there is nothing to show
            // again. The joined race itself has been kept by the manager before this callback
            // runs.
            if (!isJoined)
                ToastManager.Show(Text("msg_pvp_tour_join_failed"));
            else if (this != null)
                Hide(static () => Instance.Show());
        }));
    }

    /// <summary>The page stays below, and is there again after the match.</summary>
    public void ClickPlay() => UIMultiplayer.instance.OrNull()?.ClickQuickMatch1vs1();

    public static void ClickInfo() => UIPvpTourInfo.Show(Text("btn_race"), Awards);

    /// <summary>
    /// Going through Open asks the service again, so the places and their arrows are renewed
    /// together with the page.
    /// </summary>
    public void ClickReload() => Hide(Open);

    protected override Element Build()
    {
        var isSpeed = Race.Type == PvpTourType.HighestScore;
        // This is the state that IsOver compares with, so it has to be taken anew with each build.
        wasRunning = Race.IsRunning;
        // Somebody who did not join sees only the general name once the race is over; otherwise
        // the title tells which kind of race it is.
        page = new PlacePage([new("trophy", Tab)], Tab, Text(Race.season == 0 && Race.Left <= TimeSpan.Zero ? Tab : isSpeed ? "title_speed_race" : "title_winstreak_race"), new IconButton("gift", ClickInfo, 72));
        page.Add(new CountdownPill("", 190) { Left = static () => Race.Left }.Pin(0.5f, 1).At(Race.season == 0 ? 0 : -30, -172).Hidden(!Race.IsRunning).Out(out clock));
        if (Race.season == 0)
            Invite(isSpeed);
        else
            Fill(isSpeed);
        return page;
    }

    /// <summary>Outside its hours the race says when it opens, and after them nothing that was only true before.</summary>
    void Invite(bool isSpeed)
    {
        page.Add(new Rays(620, Ink.Gold).At(0, 150));
        page.Add(new Image("ui/trophy", 300, 300).At(0, 160));
        page.Add(PackCard.Cells(Awards.Of(1), 400).At(0, -226));
        // The button is made in any case and only hidden outside the race's hours, so btnPlay is
        // set on this page as well. In Fill the same field holds the button that starts a match.
        page.Add(new MainButton(Text("btn_join"), ClickJoin, 420, 118).At(0, -424).Hidden(!Race.IsRunning).Out(out MainButton join));
        btnPlay = join;
        var isOver = Race.Left <= TimeSpan.Zero;
        page.Add(new Label(Text(isOver ? "msg_pvp_tour_over" : isSpeed ? "txt_join_speed_race" : "txt_join_winstreak_race"), 30, width: 600, height: 90, wrap: true).At(0, -62));
        if (!isOver)
            page.Add(new Label(Text(isSpeed ? "txt_speed_race_counts" : "txt_winstreak_race_counts"), 26, Ink.Gold, 620, 70, wrap: true).At(0, -136));
        // This takes the spot of the hidden join button. After the end UntilOpen adds a day to the
        // time since the start: eleven hours after it, -11 h becomes 13 h.
        if (!Race.IsRunning)
            page.Add(new Label("", 30, Ink.Gold, 640, 90, wrap: true).Live(UntilOpen).At(0, -424));
    }

    void Fill(bool isSpeed)
    {
        // This number only stands in the text beside the count of records; it does not limit the
        // rows.
        var players = isSpeed ? 100 : 30;
        rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        // The player's own row is known by his rank, not by his name. UpdateTopPvp stores rank and
        // records from one reply, so the two fit together.
        for (var i = 0; i < Race.records.Count; i++)
            rows.Add(Row(i, Race.records[i], i + 1 == Race.rank));
        const float Top = 236, Foot = 16;
        var isOver = !Race.IsRunning;
        page.Add(new Label(Text("txt_season", Race.season), 22, Ink.Ice, 200, 40, Align.Left) { Outline = 2 }.Pin(0, 1).At(28, -176));
        page.Add(new Row(10) { new Label(Text("txt_players_x", Race.records.Count, players), 22, Ink.Ice) { Outline = 2 }, isOver ? null : new IconButton("refresh", ClickReload, 50) }.Pin(1, 1).At(-20, -172));
        // The list gets what the head, the foot and the 140 for the lines below leave: 1280 - 236
        // - 16 - 140 = 888.
        page.Add(new ScrollView(720, 1280 - Top - Foot - 140, layout: rows).Pin(0.5f, 1).At(0, -Top));
        // In a race for wins, the best row confirmed by the service stands beside the present one,
        // which a loss sets back to 0.
        var score = isSpeed ? Text("txt_now_x", Grouped(Race.currentPoint)) : $"{Text("txt_max_x", Race.point)}   {Text("txt_now_x", Race.currentPoint)}";
        page.Add(new Label(isOver ? Text("txt_race_ended", Race.rank) : $"#{Race.rank}   {score}", 25, Ink.Gold, 400, 70, Align.Left, wrap: true)
            .Pin(0, 0).At(24, Foot + (isOver ? 34 : 10)));
        if (!isOver && NextPrize() is { } next)
            page.Add(next.Pin(0, 0).At(24, Foot + 74));
        page.Add(new MainButton(Text("btn_play"), ClickPlay, 260, 100).Pin(1, 0).At(-20, Foot + 20).Hidden(isOver).Out(out MainButton play));
        btnPlay = play;
    }

    /// <summary>The nearest place above that wins more, and what takes it: of equals the player is the last.</summary>
    static Row NextPrize()
    {
        // At rank 7, places 6, 5 and 4 win the same as the player's, so the search stops at 3.
        // Rank 1 starts at 0 and gives null. A rank beyond the records starts at the last record,
        // and places without gifts are passed over in the same way.
        var own = Awards.Of(Race.rank);
        var place = Math.Min(Race.rank - 1, Race.records.Count);
        while (place > 0 && Awards.Of(place).SequenceEqual(own))
            place--;
        if (place < 1)
            return null;
        // One point more than the holder is needed to pass him.
        var points = Race.records[place - 1].p + 1;
        // If the first three have 50, 40 and 40 points, place 3 asks for 41, which passes both and
        // takes place 2. The gifts shown below are therefore those of place 2.
        place = 1 + Race.records.Count(row => row.p >= points); // equals are passed together
        var row = new Row(8, align: Align.Left)
        {
            new Icon("up", 30, Ink.Green), new Label($"{Grouped(points)} → #{place}", 25, Ink.Ice) { Outline = 2 },
        };
        foreach (var gift in Awards.Of(place))
            row.Add(new Image(RewardLook.Of(gift.Kind).Icon, 38, 38));
        return row;
    }

    /// <summary>An arrow tells who has risen or fallen since the last look.</summary>
    static PersonRow Row(int index, PvPTourScore score, bool isOwn)
    {
        var right = new Row(10);
        // A negative number is a rise: from index 5 to index 3 is -2, drawn as a green arrow up
        // with a 2. Names that were not in the old list give 0 and get no arrow.
        var moved = Race.GetStateChange(index, score);
        if (moved != 0)
            right.Add(new Row(2)
            {
                new Icon(moved < 0 ? "up" : "down", 30, moved < 0 ? Ink.Green : Ink.Danger),
                new Label($"{Math.Abs(moved)}", 22, moved < 0 ? Ink.Green : Ink.Danger) { Outline = 2 },
            });
        right.Add(PersonRow.Cup(index + 1));
        right.Add(new Label(Grouped(score.p), 30, Ink.Gold) { Outline = 2 });
        // Places beyond the last award give an empty list and so no cells.
        foreach (var gift in Awards.Of(index + 1))
            right.Add(RewardLook.Cell(gift.Kind, gift.Amount, 64));
        return new(new Face(score.ava, 78, score.cc), $"{index + 1}. {score.n}", "", right, isOwn: isOwn);
    }
}
