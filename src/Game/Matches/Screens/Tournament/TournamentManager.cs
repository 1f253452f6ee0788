/*
 * Builds and drives the tournament scene: a row of league tiles, the ranked table of the league
 * being viewed, and a foot with the player's own place and his next step. Enter checks the
 * connection, chooses the league and loads the scene; Build lays out the page and hands its
 * content and wait sign to the component. Load empties the content, asks for the current state and
 * then either calls Fill or offers a retry. League taps, tour events and claims lead back to Load,
 * so the content is redrawn whole, never patched. Tour data such as Detail comes from the statics
 * of TournamentHandler.
 */
using static Torvane.TournamentHandler;

namespace Torvane;

/// <summary>The tournament between its runs: the leagues on top, the table with what each place is worth, and the next step.</summary>
public sealed class TournamentManager : Component
{
    internal const string Scene = "Tournament";

    const int Leagues = 5;

    public PlacePage page;
    public SceneObject content;
    public WaitSign wait;

    /// <summary>Counts down to the next tour.</summary>
    Label next;

    /// <summary>
    /// The state as Fill last read it. Foot goes by this copy, so the foot matches the table above
    /// it even if State moves on in between.
    /// </summary>
    EventState shown;

    static PlaceTab[] Tabs => [new("crown", "title_tournament", Enter) { Scene = Scene }, new("trophy", "btn_all_time", static () => TourLeaderboard.Show())];

    [Card(Shelf.Rivals, 60)]
    static PlaceCard Card() => new("title_tournament", Enter)
    {
        Picture = static () => new Icon("crown", 130), Line = static () => Text("msg_highest_wave"), FromLevel = UIChooseLevel.TournamentAfter + 1,
    };

    public static void Enter()
    {
        if (!RoomManager.CheckConnection())
            return;
        // A player with a league (1 or more) starts on his own. Otherwise activeTourCP keeps the
        // value it had.
        if (ItemManager.tournamentLeague >= 1)
            ItemManager.activeTourCP = (CPRange)ItemManager.tournamentLeague;
        WaitScene.LoadScene(Scene);
    }

    [Scene(Scene)]
    internal static IEnumerable<SceneObject> Build()
    {
        var ui = new TournamentManager();
        yield return new Canvas("Tournament")
        {
            ui,
            new PlacePage(Tabs, "title_tournament", Text("title_tournament"),
                new IconButton("help", static () => DialogConfirm.Show(Text("txt_tour_help")), 72))
            {
                new Sheet("Content").Out(out ui.content),
                new WaitSign().Out(out ui.wait),
            }.Out(out ui.page),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Tournament } };
    }

    /// <summary>
    /// Paired with the removal in OnDisabled. A handler left on the event would go on calling Load
    /// for a component that is switched off.
    /// </summary>
    protected override void OnEnabled() => OnTournamentEvent += Turn;

    protected override void OnDisabled() => OnTournamentEvent -= Turn;

    protected override void OnBegin()
    {
        SoundManager.instance.PlayMenuMusicBg();
        CrossAdsManager.HideFloatAds();
        Init(FiBPvPLeaderBoard.GetOrRandomUserId(), GAMESTATE.user_id, SyncDataUtil.GetNameUser("NoName"), false);
        Load();
    }

    protected override void OnFrame()
    {
        // Null unless Fill has drawn a label that waits for the next tour; a running tour has a
        // CountdownPill with its own source of time.
        if (next != null)
            next.Text = Text("txt_next_tour_in", UntilNext.ToShortText());
    }

    /// <summary>The tour has ended, or another one begins.</summary>
    void Turn(EventFireState state) => Load();

    /// <summary>
    /// Runs at the start, on each tour event, on a league tap and on a retry. The old content goes
    /// before the request, so no stale table stands under the wait sign.
    /// </summary>
    void Load()
    {
        Clear();
        wait.Host.SetActive(true);
        LoadCurrentScate(isRead =>
        {
            // The reply may come after the player has left the scene, when wait and content are
            // gone too.
            if (this == null)
                return;
            wait.Host.SetActive(false);
            // Cleared again because two loads can overlap, as with two quick league taps. Without
            // this the second reply would add its table on top of the first.
            Clear();
            if (isRead)
                Fill();
            else
            {
                content.Add(new EmptyState("world", Text("msg_check_internet")).At(0, 60));
                content.Add(new SideButton(Text("btn_try_again"), Load, 320, icon: "refresh").At(0, -120));
            }
        });
    }

    void Clear()
    {
        // Needs DestroyNow: the loop ends only because each child leaves the transform at once.
        // The label in next is among those destroyed, so the field is reset for OnFrame.
        while (content.Transform.Count > 0)
            content.Transform[0].Host.DestroyNow();
        next = null;
    }

    void Fill()
    {
        content.Add(LeagueRow().Pin(0.5f, 1).At(0, -172));
        shown = State;
        // Before and after a tour there is no table, only the crown and the countdown. The label
        // starts empty and OnFrame writes its text.
        if (shown is EventState.Coming or EventState.Ended)
        {
            content.Add(new Rays(560, Ink.Gold).At(0, 60));
            content.Add(new Icon("ui/crown", 280).At(0, 60));
            content.Add(new Label("", 32, width: 620, height: 90, wrap: true).Out(out next).At(0, -150));
            return;
        }
        // In a running tour the pill shows the time left. In any other state that gets this far, a
        // label counts down to the next tour and is kept in next for OnFrame.
        content.Add(new Row(20)
        {
            shown == EventState.OnGoing
                ? new CountdownPill("", 220) { Left = static () => Left }
                : new Label(Text("txt_next_tour_in", UntilNext.ToShortText()), 26, Ink.Ice) { Outline = 2 }.Out(out next),
            new Row(6) { new Icon("friends", 32), new Label($"{Detail?.players ?? 0}", 26, Ink.Ice) { Outline = 2 } },
        }.Pin(0.5f, 1).At(0, -296));
        const float Top = 348;
        var rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        // Records are taken in the order they come, so they must already be sorted: index 0 is
        // place 1. Without Detail the table is empty.
        foreach (var (i, record) in (Detail?.records ?? []).Index())
            rows.Add(Row(i + 1, record));
        // The list takes what remains of 1280 below Top and above the foot bar. In the player's
        // own league 140 more is kept for Foot: 1280 - 348 - 140 = 792, less FootBar.Room.
        content.Add(new ScrollView(720, 1280 - Top - FootBar.Room - (IsOwnLeague ? 140 : 0), layout: rows).Pin(0.5f, 1).At(0, -Top));
        if (IsOwnLeague)
            Foot();
    }

    /// <summary>The golden button is a run while the tour is on, and the prize after it.</summary>
    void Foot()
    {
        var place = MyTopPosition;
        // A place of 0 or less is left out, and so is the time while BestWave is 0. Place 12
        // begins the line with "#12".
        content.Add(new Label($"{(place > 0 ? $"#{place}   " : "")}{Text("txt_your_wave", BestWave)}{(BestWave > 0 ? $"   {BestTime}" : "")}",
            26, Ink.Gold, 330, 70, Align.Left, wrap: true).Pin(0, 0).At(24, FootBar.Room + 32));
        if (shown == EventState.OnGoing)
        {
            var currency = RewardBonusType == BetType.Gold ? "gold" : "crystal";
            content.Add(new PriceButton(Text("btn_play"), OnPlayNowButtonClick, 330, 112, "gold").OnEnter().Pin(1, 0).At(-20, FootBar.Room + 12)
                .Out(out PriceButton play));
            // Price and balance are compared in the same currency. This only sets how the button
            // looks; the click checks again through JoinTournament.
            play.Set(currency, Config.req, GoldInapp.Balance(currency) >= Config.req);
            play.AddEnergy(ItemManager.costEnergyEndless);
        }
        else if (IsShowClaimButton)
            content.Add(new MainButton(Text("btn_claim"), OnClaimClick, 330, 104).OnEnter().Pin(1, 0).At(-20, FootBar.Room + 16));
        else
            content.Add(new Label(Text("txt_tournament_end"), 26, Ink.Ice, 330, 70, Align.Right, wrap: true).Pin(1, 0).At(-24, FootBar.Room + 32));
    }

    /// <summary>Everybody flies in the league of his power, and may look at the others.</summary>
    Row LeagueRow()
    {
        var row = new Row(10);
        for (var league = 1; league <= Leagues; league++)
        {
            // The click needs its own copy. All closures share the loop variable, which is 6 after
            // the loop, so each tile would open league 6.
            var number = league;
            var isOwn = league == ItemManager.tournamentLeague;
            var tile = new Tile(128, 112, () => OnLeagueClick(number))
            {
                new PowerMark(league, 66).At(0, 16),
                new Label(Text("title_tour_league_" + league), 17, isOwn ? Ink.Gold : Ink.Ice, 118, 26) { Outline = 2 }.At(0, -36),
            };
            // Chosen marks the league being viewed, the gold title the player's own. They can be
            // two different tiles.
            tile.Chosen = number == (int)ItemManager.activeTourCP;
            row.Add(tile);
        }
        return row;
    }

    static PersonRow Row(int place, TournamentUserScore record)
    {
        // True for the first three places, which get larger figures and gifts.
        var isFirst = place <= 3;
        var right = new Row(8) { PersonRow.Cup(place), new Label($"{record.wave}", isFirst ? 36 : 30, Ink.Gold) { Outline = 2 } };
        foreach (var gift in RewardOf(place))
            right.Add(RewardLook.Cell(gift.Kind, gift.Amount, isFirst ? 74 : 60));
        // May find nobody; the face then falls back to the player's own avatar and country.
        var person = People.Find(record.id);
        // The own row is told by its place, not by id. It is highlighted and opens no profile.
        var isOwn = place == MyTopPosition;
        return new(new Face(person?.Avatar ?? GAMESTATE.Us.offlineAvatar, 78, person?.Country ?? GAMESTATE.Us.idCountry,
            clicked: isOwn ? null : () => ItemManager.ShowUserProfile(record.id)),
            $"{place}. {SyncDataUtil.ShownName(record.nickname)}", record.maTime, right, isOwn: isOwn);
    }

    void OnLeagueClick(int league)
    {
        ItemManager.activeTourCP = (CPRange)league;
        // viewLeague is -1 for the player's own league, otherwise the number tapped, 1 to 5.
        ItemManager.viewLeague = IsOwnLeague ? -1 : league;
        Load();
    }

    /// <summary>
    /// Energy is checked before JoinTournament is tried. When joining fails, the reason is found by
    /// elimination: if the tour is no longer on, the page reloads; otherwise the player is told
    /// that he lacks the gold or crystals of Config.req.
    /// </summary>
    public void OnPlayNowButtonClick()
    {
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyEndless))
            PopupBonusEnergy.Show(ItemManager.costEnergyEndless);
        else if (JoinTournament())
            WaitScene.LoadScene("LoadingGameTournament");
        else if (State != EventState.OnGoing)
            Load();
        else if (RewardBonusType == BetType.Gold)
            UIDialogBuyItem.CallShowGoldEnough(Config.req);
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(Config.req);
    }

    void OnClaimClick() => Claim(Load);
}
