/*
 * Tests the multiplayer lobby: what its cards, ranks, tickets and popups show, and what changes
 * when the day turns. Enter loads the scene afresh, and a test calls it again where the lobby has
 * to take in a changed value. Other tests leave the scene open and move the now field, to see that
 * it updates by itself. Progress is written to the static stores before entering, since the lobby
 * reads it from there.
 */
using static Torvane.Localization.GameText;

namespace Torvane;

public sealed class LobbyTests : IDisposable
{
    static readonly DateTime began = new(2026, 12, 28, 12, 0, 0, DateTimeKind.Utc); // a Monday, with rooms of 100

    readonly TestGame game = new();
    DateTime now = began;

    /// <summary>
    /// The level and the played first duel open the lobby's modes; a test that needs a beginner
    /// sets them back before it enters.
    /// </summary>
    public LobbyTests()
    {
        Web.Server = LocalWorld.Answer;
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => (now - began).TotalSeconds);
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        WKEncryptedData.SetInt("PvP1Played", 1);
        WKEncryptedData.SetInt("FirstEnergyPVP", 1);
    }

    static UIMultiplayer Lobby => UIMultiplayer.instance;

    public void Dispose() => game.Dispose();

    void Enter()
    {
        game.Load(UIMultiplayer.Scene);
        game.Run(3);
    }

    static string Line(string mode) => Lobby.modes.Single(one => one.Mode.Name == mode).Card.line.Text;

    [Fact]
    public void Cards_tell_how_long_their_modes_are_open()
    {
        ReadSettingResponse schedule = null;
        PavoRequestBehaviour.RequestPvPSetting(reply => schedule = reply);
        game.Run(1);
        HomeController.TakeSchedule(schedule);
        Enter();
        // Noon UTC is 13:00 for the player, which leaves 11 hours to his midnight. One hour later
        // it is 10, and twelve hours after that his next day has begun, so the card shows its
        // usual line instead of a countdown.
        Assert.EndsWith("11:00:00", Line("btn_survival")); // the player's clock is an hour ahead
        Assert.Contains(':', Line("btn_race"));
        now = now.AddHours(1);
        game.Run(1.1);
        Assert.EndsWith("10:00:00", Line("btn_survival"));
        now = now.AddHours(12);
        game.Run(1.1);
        Assert.Equal("1 vs 30", Line("btn_survival"));
    }

    [Theory]
    [InlineData(20, false), InlineData(21, true)]
    public void It_leads_to_the_pilots_once_the_hangar_does(int level, bool leads)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        Enter();
        // The pilot picture is there at both levels; what differs is whether it sits inside a
        // button. That begins at level 21.
        Assert.Equal(leads, Scenes.FindAll<PilotPicture>().Any(static pilot => pilot.InParents<Button>() != null));
    }

    [Fact]
    public void The_place_of_the_day_is_that_on_its_board_and_gone_after_midnight_like_its_stages()
    {
        _ = Calendar.Instance;
        Enter();
        // Points counted for today appear as stages, 300 of them making 5 of 10. The lobby is
        // entered again to show them.
        MatchStake.CountForToday(300);
        Enter();
        Assert.True(Reads("5/10"));
        game.Run(31);
        var (place, mine) = (Lobby.txtDayRank.Text, UIPVPRanking.OwnerRank);
        QueryPvPLeaderboardResponse board = null;
        // The same score is sent to the board and its rank is asked for separately, so the label
        // is compared with the board's own answer and not with itself.
        RequestBehaviour.PostRequest(new UpdatePvPLeaderboardRequest { score = mine });
        RequestBehaviour.PostRequest(new QueryPvPLeaderboardRequest { badge = mine.badge }, reply => board = reply);
        game.Step(3);
        Assert.Equal("#" + board.rank, place);
        now = now.AddDays(1);
        // Within these 31 seconds the open lobby must drop yesterday's rank and set the stages
        // back to 0 of 10, without being loaded again.
        game.Run(31);
        Assert.Equal("", Lobby.txtDayRank.Text);
        Assert.True(Reads("0/10"));

        static bool Reads(string stages) => Lobby.Host.AllInChildren<Label>().Exists(label => label.Text == stages);
    }

    [Fact]
    public void Who_has_won_much_finds_all_stakes_again_at_midnight()
    {
        _ = Calendar.Instance;
        Enter();
        WKEncryptedData.SetInt("noBetPlay", 1);
        UIQuickPlay1vs1.Show(isCreate: false);
        game.Run(2);
        Assert.False(Offers("20,000"));
        now = now.AddDays(1);
        // The dialog may be closed and opened again while the day turns, so Offers first asks
        // whether there is one.
        Assert.True(game.RunUntil(static () => Offers("20,000"), 10));

        static bool Offers(string stake) => UIQuickPlay1vs1.hasInstance && UIQuickPlay1vs1.Instance.Host.AllInChildren<Label>().Exists(label => label.Text == stake);
    }

    [Fact]
    public void The_first_match_of_a_day_brings_one_ticket()
    {
        _ = Calendar.Instance;
        game.Run(12);
        // Entering before the day's first match brings nothing, so the count is still day - 1.
        // After the match the first visit adds one ticket and the second adds none: 0 to 1 on the
        // first day, 1 to 2 on the next.
        for (var day = 1; day <= 2; day++, now = now.AddDays(1))
        {
            game.Run(2);
            Enter();
            Assert.Equal(day - 1, DecodeData.Get(GAMESTATE.MATRIX_FREE_TURN));
            ItemManager.SetFirstPvPMatch(1);
            for (var visit = 0; visit < 2; visit++)
            {
                Enter();
                game.CloseAll();
                Assert.Equal(day, DecodeData.Get(GAMESTATE.MATRIX_FREE_TURN));
            }
        }
    }

    [Fact]
    public void Squads_gather_on_their_own_day_only()
    {
        _ = Calendar.Instance;
        now = began.AddDays(5); // a Saturday
        Enter();
        UISurvivalPlayCost.Show();
        game.Run(1);
        Assert.True(SurvivalSetting.IsSquad);
        // The second window is opened from the callback of the first one's closing, so the two do
        // not overlap. When Sunday comes, the squad window must give way to the cost window, now
        // without squads.
        UISurvivalPlayCost.Instance.Hide(static () => UiPlaySurvivalGame.Show(isQuickPlay: false));
        game.Run(1);
        now = now.AddDays(1);
        Assert.True(game.RunUntil(static () => UISurvivalPlayCost.hasInstance && !UiPlaySurvivalGame.hasInstance, 10));
        Assert.False(SurvivalSetting.IsSquad);
    }

    /// <summary>
    /// Without a first duel the list of modes holds two entries. The Survival card is still drawn,
    /// but pressing it must open nothing.
    /// </summary>
    [Fact]
    public void What_has_a_padlock_before_the_first_duel_stays_shut()
    {
        WKEncryptedData.SetInt("PvP1Played", 0);
        Enter();
        Assert.Equal(["btn_race", "title_tournament"], Lobby.modes.Select(static one => one.Mode.Name));
        game.Press(Scenes.FindAll<PictureCard>().Single(static card => card.name.Text == "Survival"));
        game.Run(2);
        Assert.False(UISurvivalPlayCost.hasInstance);
    }

    [Fact]
    public void A_prize_that_a_mode_holds_ready_counts_for_the_tab()
    {
        var tab = TabAttribute.Of(Place.Modes).Single(static tab => tab.Name == "tab_rivals");
        Assert.Equal(0, tab.Waiting);
        // A joined run with no hearts left is a lost one whose prize is still to be taken, and
        // that adds one to the tab's count. No scene is needed for it.
        WKEncryptedData.SetInt("JoinArena", 1);
        WKEncryptedData.SetInt("arenaHeartCount", 0);
        Assert.Equal((ArenaState.LoseFinish, 1), (PVPArenaControler.GetCurrentState(), tab.Waiting));
    }

    [Fact]
    public void What_a_popup_has_changed_shows_when_it_is_gone()
    {
        Enter();
        Lobby.ClickHelp();
        game.Settle();
        // The points change behind the open help window. The lobby is not loaded again, so closing
        // the window is what has to bring the new number.
        DecodeData.Set(GAMESTATE.PVP_POINT, 4321);
        game.PressBack();
        game.Step();
        Assert.Contains(Scenes.FindAll<Label>(), static label => label.Text == Grouped(4321));
    }

    /// <summary>
    /// The look needs 15,000 points in the last season and none in the one before: 14,999 is one
    /// short, and 100 earlier points show that it was not the player's first.
    /// </summary>
    [Theory]
    [InlineData(14_999, 0, 0), InlineData(15_000, 0, 1), InlineData(15_000, 100, 0)]
    public void Who_was_great_in_his_first_season_has_a_drone_s_look_in_the_second(int last, int before, int looks)
    {
        ItemManager.SetSeasonHistoryPoint(0, last);
        ItemManager.SetSeasonHistoryPoint(1, before);
        ItemManager.isGetSeasonHistory = true;
        Enter();
        Assert.Equal(looks, ItemManager.GetDroneSkin(9, 2));
    }

    [Fact]
    public void A_season_s_prizes_may_wait()
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, 1000);
        ItemManager.isPVPSeasonClaimable = true;
        Enter();
        Assert.True(UIPVPSeasonClaim.hasInstance);
        // The first press closes the claim window without claiming. The second must leave the
        // lobby, so an unclaimed prize does not hold the player there.
        game.PressBack();
        game.Settle();
        Assert.False(UIPVPSeasonClaim.hasInstance);
        game.PressBack();
        Assert.True(game.RunUntil(static () => Scenes.Current != UIMultiplayer.Scene, 5));
    }
}
