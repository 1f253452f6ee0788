/*
 * Builds the daily challenge's scene and keeps its cards, star bar and chest up to date. Build
 * creates the controls and hands them to the component; OnBegin then fills them from the counters
 * in NewbieEventManager and pays the chest if it is due. A planet is known everywhere by its index
 * in ChallengePlanet.All, which also selects its card and its counters, so that order has to stay
 * the same throughout.
 */
namespace Torvane;

/// <summary>Three planets a day: each can be flown to once, and once more for a video. Six flights bring a chest.</summary>
public sealed class UIDailyChallenge : Component
{
    /// <summary>
    /// Claimed is written into the same counter as the flights, so a value of 100 or more means
    /// that the day's chest has been paid.
    /// </summary>
    const int STAR_REQUIRE = 6, Claimed = 100;
    const int maxTurn = 1, maxTurnVideo = 1;
    const float CardHeight = 250;

    /// <summary>On the planet's card: the best run, its time, and what can still be flown today.</summary>
    public PictureCard[] cards = [];
    public ProgressBar stars;
    public ItemCell chest;

    /// <summary>Hidden while the player reaches too few planets to fly so often in a day.</summary>
    public Well goal;

    /// <summary>Flights without a video that are left today, over all planets that the player has reached.</summary>
    public static int Waiting => Enumerable.Range(0, ChallengePlanet.All.Length).Count(static planet => IsReached(planet) && HasTurn(planet));

    /// <summary>
    /// With the levels 9, 17 and 25, a player at level 17 reaches planets 0 and 1.
    /// </summary>
    public static bool IsReached(int planet) => ItemManager.PlayerLevel >= ChallengePlanet.All[planet].FromLevel;

    /// <summary>
    /// The counter holds turns already used, so with a maximum of 1 only 0 leaves a turn.
    /// </summary>
    public static bool HasTurn(int planet) => NewbieEventManager.GetPlayTurnDC(planet) < maxTurn;

    public static bool HasVideoTurn(int planet) => NewbieEventManager.GetVideoTurnDC(planet) < maxTurnVideo;

    [Card(Shelf.Solo, 40), Card(Shelf.Events, 40)]
    static PlaceCard Card() => new("btn_challenge", static () => WaitScene.LoadScene("DailyChallenge"))
    {
        FromLevel = ChallengePlanet.All[0].FromLevel, Palette = "card-gold", Picture = static () => new Image(ChallengePlanet.All[1].World.Picture(150)),
        Line = static () => Text("txt_flights_left", Waiting), Sign = static () => Waiting,
    };

    [Scene("DailyChallenge")]
    internal static IEnumerable<SceneObject> Build()
    {
        var ui = new UIDailyChallenge();
        var planets = new Column(24);
        // The index in the Select becomes the number that a tap passes on, so each card opens its
        // own planet.
        ui.cards = [.. ChallengePlanet.All.Select((planet, number) =>
            new PictureCard(Text(planet.Name), "", new Image(planet.World.Picture(230)), () => UiCustomDailyChallegen.Show(number), planet.Palette, PictureCard.Whole, CardHeight))];
        for (var planet = 0; planet < ui.cards.Length; planet++)
        {
            var prizes = new Row(8);
            // Collects the reward kinds of all stages and shows each one once, in a fixed order.
            foreach (var kind in ChallengePlanet.All[planet].Rules.rewards.SelectMany(static stage => stage.Keys).Distinct().Order())
                prizes.Add(Prize(UiEndGameDailyChalenge.Look(kind)));
            planets.Add(ui.cards[planet]);
            ui.cards[planet].Add(prizes.Pin(0, 1).At(20, -22));
        }
        yield return new Canvas("DailyChallenge")
        {
            ui,
            new PageBackground(),
            planets.At(0, -30),
            new Well(PictureCard.Whole, 104)
            {
                new Label(Text("txt_challenge_stars"), 24, Ink.Ice, 500, 34, Align.Left).At(-74, 24),
                new ProgressBar(500, 0, Ink.Gold, 34, " ").At(-74, -18).Out(out ui.stars),
                RewardLook.Cell(TypeRewardAll.MILITARY_CHEST, 1, 88).Pin(1, 0.5f).At(-16, 0).Out(out ui.chest),
            }.At(0, -520).Out(out ui.goal),
            new Label(Text("txt_challenge_about"), 23, Ink.Ice, 450, 62, Align.Left, wrap: true).At(-106, 412),
            new CountdownPill("") { Left = static () => ItemManager.Now.Date.AddDays(1) - ItemManager.Now }.At(240, 412),
            new PlaceHead(Text("title_challenge"), new IconButton("info", size: 72) { new WKShowDetails { key = "txt_challenge_help" } }),
            GoldInapp.Bar(),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.SecondaryScreen } };
    }

    /// <summary>Without a number.</summary>
    static ItemCell Prize(TypeRewardAll kind)
    {
        var cell = RewardLook.Cell(kind, 1, 68);
        // The kinds are gathered over several stages, so no single amount would be right.
        cell.amount.Text = "";
        return cell;
    }

    protected override void OnBegin()
    {
        SoundManager.instance.PlayMenuMusicBg();
        // Comes before the cards are filled, so that they show the turns as this call leaves them.
        UiCustomDailyChallegen.TakeTurnBack();
        SetInfoDailyChallenge();
        // Paying the chest changes the star counter, so the page is filled a second time to mark
        // the chest as taken.
        if (CheckRewardStar())
            SetInfoDailyChallenge();
    }

    public void SetInfoDailyChallenge()
    {
        for (var planet = 0; planet < cards.Length; planet++)
        {
            var (stage, wave) = (NewbieEventManager.GetBestStageDC(planet), NewbieEventManager.GetBestWaveDC(planet));
            if (!IsReached(planet))
                cards[planet].ShowLock(ChallengePlanet.All[planet].FromLevel);
            else
            {
                var time = NewbieEventManager.GetBestTimeDC(planet).ToStringMMSS();
                // A best stage of 0 means that there is no run to show yet.
                cards[planet].line.Text = stage == 0 ? Text("txt_not_flown") : Text(() => $"{Text("txt_best_x", ChallengePlanet.Reached(stage, wave))} · {time}");
            }
            // The badge stands for the free turn only; a turn that is left for a video does not
            // light it.
            cards[planet].badge.Count = IsReached(planet) && HasTurn(planet) ? 1 : 0;
        }
        // Each reached planet allows two flights a day: two planets give 4, which is too few, and
        // three give exactly the 6 required.
        goal.Host.SetActive(Enumerable.Range(0, cards.Length).Count(IsReached) * (maxTurn + maxTurnVideo) >= STAR_REQUIRE);
        var flown = NewbieEventManager.GetStarDC();
        stars.Jump(flown / (float)STAR_REQUIRE);
        // The cap keeps the text at 6/6 once the counter has been set to 100.
        stars.text.Text = $"{Math.Min(flown, STAR_REQUIRE)}/{STAR_REQUIRE}";
        chest.Chosen = flown >= Claimed;
    }

    /// <summary>The day's chest, for whoever has flown often enough.</summary>
    internal static bool CheckRewardStar()
    {
        // With 5 flights nothing happens, 6 pay the chest, and 100 means that it was paid before.
        if (NewbieEventManager.GetStarDC() is < STAR_REQUIRE or >= Claimed)
            return false;
        // Marking the chest as claimed is what makes a further call return false instead of paying
        // again.
        NewbieEventManager.SetStarDC(Claimed);
        ItemManager.AddMilitaryChest(1, CollectChest.DailyChallenge, WKUtils.NewId_FromRandomLong(), TransactionSource.DailyChalenge);
        UIRewardAll.ShowItem(TypeRewardAll.MILITARY_CHEST, 1);
        return true;
    }
}
