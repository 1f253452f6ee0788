/*
 * Runs the screen of the daily challenge, with one tab for the planets and one for the hunts. Turn
 * destroys the sheet on show and builds that of the wanted tab; for the planets, ShowPlanets
 * creates the cards and the chest's goal, and SetInfoDailyChallenge fills them from the counters
 * in NewbieEventManager. The static questions about levels and turns read the player's level and
 * the same counters, and also serve the menu card, the tabs and the popup of a planet. When the
 * screen begins, unused turns are given back first, then the page is drawn, and last the chest is
 * granted if it is due.
 */
namespace Torvane;

/// <summary>
/// The daily challenge: three planets a day, of which each can be flown to once, and once more for a video; and the hunts. Six flights bring a chest.
/// </summary>
public sealed class UIDailyChallenge : Component, IFollowsPlayer
{
    const string Scene = "DailyChallenge", Planets = "tab_planets";
    /// <summary>
    /// The day's star counter also holds the mark that the chest was taken: below 6 it is not yet
    /// earned, from 6 to 99 it is due, and from 100 on it has been handed out.
    /// </summary>
    const int STAR_REQUIRE = 6, Claimed = 100;
    /// <summary>
    /// Per planet and day. Three planets with 1 + 1 flights give 6, just what STAR_REQUIRE asks, so
    /// a higher goal would need more turns here.
    /// </summary>
    const int maxTurn = 1, maxTurnVideo = 1;
    const float CardHeight = 238;

    public PlacePage page;

    /// <summary>On the planet's card: the best run, its time, and what can still be flown today.</summary>
    public PictureCard[] cards = [];
    public ProgressBar stars;
    public ItemCell chest;

    /// <summary>Hidden while the player reaches too few planets to fly so often in a day.</summary>
    public Well goal;

    /// <summary>
    /// The sheet of the lit tab, null until the first Turn. The cards, stars, chest and goal live
    /// in it and go when it is destroyed.
    /// </summary>
    Element shown;

    /// <summary>Flights to planets without a video that are left today, over all that the player has reached.</summary>
    public static int Waiting => Enumerable.Range(0, ChallengePlanet.OfDay.Length).Count(static planet => IsReached(planet) && HasTurn(planet));

    /// <summary>All flights that are left today, also those for a video, gold or crystals.</summary>
    static int Flights => Waiting + Enumerable.Range(0, ChallengePlanet.OfDay.Length).Count(static planet => IsReached(planet) && HasVideoTurn(planet))
        + (HasHunts ? DailyChallengeManager.Open.Sum(DailyChallengeManager.Turns) : 0);

    static bool HasHunts => ItemManager.PlayerLevel >= DailyChallengeManager.FromLevel;

    /// <summary>
    /// Takes the index in OfDay, not a level: planet 1 is reached from level 17.
    /// </summary>
    public static bool IsReached(int planet) => ItemManager.PlayerLevel >= ChallengePlanet.OfDay[planet].FromLevel;

    public static bool HasTurn(int planet) => NewbieEventManager.GetPlayTurnDC(planet) < maxTurn;

    public static bool HasVideoTurn(int planet) => NewbieEventManager.GetVideoTurnDC(planet) < maxTurnVideo;

    /// <summary>
    /// The line counts video flights too, but the sign does not: with only videos left the line
    /// still gives a number while the sign is 0. Math.Sign reduces any positive count to 1, so the
    /// sign is -1 or 0.
    /// </summary>
    [Card(Shelf.Solo, 40), Card(Shelf.Events, 40)]
    static PlaceCard Card() => new("btn_challenge", static () => WaitScene.LoadScene(Scene))
    {
        FromLevel = ChallengePlanet.OfDay[0].FromLevel, Palette = "card-gold", Picture = static () => new Image(ChallengePlanet.OfDay[1].World.Picture(150)),
        Line = static () => Text("txt_flights_left", Flights), Sign = static () => -Math.Sign(Waiting + (HasHunts ? DailyChallengeManager.Waiting : 0)),
        Left = static () => Calendar.LeftToday,
    };

    [Tab(Place.Challenge, 10)]
    static PlaceTab PlanetsTab() => new("planet", Planets, static () => Scenes.Find<UIDailyChallenge>().Turn(Planets))
    {
        Scene = Scene, Sign = static () => -Math.Sign(Waiting),
    };

    [Tab(Place.Challenge, 20)]
    static PlaceTab HuntsTab() => new("target", DailyChallengeManager.Tab, ShowHunts)
    {
        Scene = Scene, FromLevel = DailyChallengeManager.FromLevel, Sign = static () => -Math.Sign(DailyChallengeManager.Waiting),
    };

    [Scene(Scene)]
    internal static IEnumerable<SceneObject> Build()
    {
        var ui = new UIDailyChallenge();
        var screen = new Canvas(Scene)
        {
            ui,
            new PlacePage(Place.Challenge, Planets, Text("title_challenge"),
                new IconButton("info", size: 72) { new WKShowDetails { key = "txt_challenge_help" } }).Out(out ui.page),
        };
        // Needs ui.page, which the initializer above has set through Out.
        ui.Turn(Planets);
        yield return screen.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.SecondaryScreen } };
    }

    protected override void OnBegin()
    {
        SoundManager.instance.PlayMenuMusicBg();
        // Turns come back before the first drawing, or the cards would show them as spent.
        UIChallengePlanet.TakeTurnBack();
        DailyChallengeManager.TakeTurnBack();
        Refresh();
        // A granted chest changes the star counter, so the page is drawn a second time to show it
        // as taken.
        if (CheckRewardStar())
            Refresh();
    }

    /// <summary>A new day brings other planets and hunts.</summary>
    void IFollowsPlayer.Refresh() => Turn(page.foot.Lit);

    /// <summary>
    /// Does nothing where the screen is not found.
    /// </summary>
    internal static void ShowHunts() => Scenes.Find<UIDailyChallenge>()?.Turn(DailyChallengeManager.Tab);

    /// <summary>Shows one of the two pages as it is now.</summary>
    public void Turn(string tab)
    {
        // The old sheet goes before its successor is built, so the two never stand on the page
        // together.
        shown?.Host.DestroyNow();
        page.foot.Lit = tab;
        page.Add(shown = new Sheet(tab)
        {
            new Label(Text(tab == Planets ? "txt_challenge_about" : "txt_hunts_about"), 23, Ink.Ice, 450, 62, Align.Left, wrap: true).At(-106, 412),
            new CountdownPill("") { Left = static () => Calendar.LeftToday }.At(240, 412),
            tab == Planets ? ShowPlanets() : new DailyChallengeManager(all: WKDebugHotkey.instance != null),
        });
        page.foot.ShowSigns();
    }

    /// <summary>
    /// Unlike the interface's Refresh, this keeps the planets' sheet and only fills it anew. On the
    /// hunts' tab the cards are gone, so the whole sheet is rebuilt instead.
    /// </summary>
    void Refresh()
    {
        if (page.foot.Lit == Planets)
            SetInfoDailyChallenge();
        else
            Turn(page.foot.Lit);
        page.foot.ShowSigns();
    }

    Sheet ShowPlanets()
    {
        var planets = new Column(16);
        // Cards keep the order of OfDay, so a card's index is also the planet's number for Show
        // and for the counters.
        cards = [.. ChallengePlanet.OfDay.Select(static (planet, number) =>
            new PictureCard(Text(planet.Name), "", new Image(planet.World.Picture(220)),
                () => UIChallengePlanet.Show(number), planet.Palette, PictureCard.Whole, CardHeight) { planet.Prizes().Pin(0, 1).At(20, -22) })];
        foreach (var card in cards)
            planets.Add(card);
        var sheet = new Sheet("Planets")
        {
            planets.At(0, -7),
            new Well(PictureCard.Whole, 104)
            {
                new Label(Text("txt_challenge_stars"), 24, Ink.Ice, 500, 34, Align.Left).At(-74, 24),
                new ProgressBar(500, 0, Ink.Gold, 34, " ").At(-74, -18).Out(out stars),
                RewardLook.Cell(TypeRewardAll.MILITARY_CHEST, 1, 88).Pin(1, 0.5f).At(-16, 0).Out(out chest),
            }.At(0, -450).Out(out goal),
        };
        // Has to come last, as it writes to the cards and to the stars, chest and goal that Out
        // has just set.
        SetInfoDailyChallenge();
        return sheet;
    }

    void SetInfoDailyChallenge()
    {
        for (var planet = 0; planet < cards.Length; planet++)
        {
            // Stage 0 stands for no flight yet. Otherwise stage 3 and wave 2 read "3-2", and a
            // wave beyond maxWavePerStage reads as the maximum.
            var (stage, wave) = (NewbieEventManager.GetBestStageDC(planet), NewbieEventManager.GetBestWaveDC(planet));
            if (!IsReached(planet))
                cards[planet].ShowLock(ChallengePlanet.OfDay[planet].FromLevel);
            else
            {
                var time = NewbieEventManager.GetBestTimeDC(planet).ToStringMMSS();
                cards[planet].line.Text = stage == 0
                    ? Text("txt_not_flown")
                    : Text(() => $"{Text("txt_best_x", ChallengePlanet.Reached(stage, wave))} · {time}");
            }
            // Only the turn without a video lights the badge; a locked planet gets 0.
            cards[planet].badge.Count = IsReached(planet) && HasTurn(planet) ? -1 : 0;
        }
        // Two reached planets allow 2 * 2 = 4 flights, which hides the goal; three allow 6, which
        // shows it.
        goal.Host.SetActive(Enumerable.Range(0, cards.Length).Count(IsReached) * (maxTurn + maxTurnVideo) >= STAR_REQUIRE);
        var flown = NewbieEventManager.GetStarDC();
        // The cast keeps the fraction: 3 flights give 0.5, where whole numbers would give 0.
        stars.Jump(flown / (float)STAR_REQUIRE);
        // Capped, because the counter stands at 100 once the chest is taken; the label then reads
        // 6/6.
        stars.text.Text = $"{Math.Min(flown, STAR_REQUIRE)}/{STAR_REQUIRE}";
        chest.Chosen = flown >= Claimed;
    }

    /// <summary>The day's chest, for whoever has flown often enough.</summary>
    internal static bool CheckRewardStar()
    {
        if (NewbieEventManager.GetStarDC() is < STAR_REQUIRE or >= Claimed)
            return false;
        // Marked before the grant, so a further call on the same counter ends at the check above
        // and gives no second chest.
        NewbieEventManager.SetStarDC(Claimed);
        ItemManager.AddMilitaryChest(1, CollectChest.DailyChallenge, WKUtils.NewId_FromRandomLong(), TransactionSource.DailyChalenge);
        UIRewardAll.ShowItem(TypeRewardAll.MILITARY_CHEST, 1);
        return true;
    }
}
