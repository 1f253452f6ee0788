/*
 * Checks that gift codes, yearly presents and general awards reach the player's saved goods
 * exactly once. Codes go through the real dialog, awards through FirebaseManager or HandleAward,
 * and the outcome is mostly read from Purse. LocalWorld answers in place of the web, and the clock
 * is set by hand. Restart begins another run on the same saved data, after which the server, and
 * the clock where needed, are set again before play goes on.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>Codes, and what the makers give to everybody.</summary>
public sealed class AwardTests : IDisposable
{
    readonly TestGame game = new();

    public AwardTests() => Begin();

    public void Dispose() => game.Dispose();

    static (int Gold, int Crystals) Purse => (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl));

    /// <summary>
    /// The clock stands still at this moment until a test replaces it.
    /// </summary>
    static void Begin()
    {
        MachineClock.UtcNow = static () => new(2027, 1, 3, 12, 0, 0, DateTimeKind.Utc);
        Web.Server = LocalWorld.Answer;
    }

    /// <returns>Whether it was refused.</returns>
    bool Type(string code, int frames = 200)
    {
        UIDialogGiftCode.Show();
        game.Settle();
        var dialog = UIDialogGiftCode.Instance;
        dialog._InputFiled.Text = code;
        dialog.checkcode();
        // A small number of frames returns while the code may still be on its way, which the test
        // with the killed program relies on.
        game.Step(frames);
        // Refused means that the dialog is still there and shows its error text; one that has
        // closed counts as accepted.
        return dialog != null && dialog.TextEr.Host.ActiveSelf;
    }

    [Fact]
    public void A_code_counts_once_in_whatever_letters()
    {
        // Each code is worth 5000 gold and 5 crystals. Case and surrounding blanks do not matter,
        // so the same words in other letters are refused the second time, as are a path and an
        // unknown word.
        Assert.False(Type("qtrwph"));
        Assert.Equal((5000, 5), Purse);
        Assert.False(Type(" BELFRY "));
        foreach (var known in new[] { "QTRWPH", "belfry", "../Control", "NOBODY" })
            Assert.True(Type(known));
        Assert.Equal((10_000, 10), Purse);
    }

    [Fact]
    public void A_word_switches_the_count_of_frames_for_the_next_runs_too()
    {
        // The word is a toggle: the first entry turns the counter on and that outlives the
        // restart, the second turns it off.
        Type("Milquab");
        Assert.True(FpsCounter.hasInstance);
        game.Restart();
        Begin();
        game.Load("Home");
        game.Run(2);
        Assert.True(FpsCounter.hasInstance);
        Type("milquab");
        Assert.False(FpsCounter.hasInstance);
    }

    [Fact]
    public void A_code_is_given_once_wherever_the_program_is_killed()
    {
        // The kill comes at ever later frames, and Finish lets writing that has begun reach the
        // store first. However many attempts were cut short, the last full one has to end with a
        // single gift, neither lost nor doubled.
        foreach (var frames in new[] { 0, 1, 2, 4, 8, 16, 40, 90 })
        {
            Type("NINTHWAVE", frames);
            StoreFile.Finish();
            game.Restart(isKilled: true);
            Begin();
        }
        Type("NINTHWAVE");
        Assert.Equal((5000, 5), Purse);
    }

    /// <summary>
    /// Counted from 3 March 2027, 366 days lead to the same date in 2028, since a 29 February lies
    /// between; 364 is two days early and 375 nine days late. After 732 days, one day past the
    /// second anniversary, the present is 20,000 although the first was missed.
    /// </summary>
    [Theory]
    [InlineData(364, 0), InlineData(366, 10_000), InlineData(375, 0), InlineData(732, 20_000)]
    public void Each_year_together_is_worth_a_present_of_ones_own(int days, int gold)
    {
        // First the day of arrival, then the later day twice, so that a second start on that day
        // must not pay again.
        foreach (var past in new[] { 0, days, days })
        {
            MachineClock.UtcNow = () => new DateTime(2027, 3, 3, 12, 0, 0, DateTimeKind.Utc).AddDays(past);
            new SceneObject("Firebase") { new FirebaseManager() }.Place();
            game.Step(4);
            game.Restart();
            // Begin would also set the clock, which this loop sets for itself.
            Web.Server = LocalWorld.Answer;
        }
        Assert.Equal(gold, Purse.Gold);
    }

    [Fact]
    public void What_everybody_gets_comes_once_and_is_shown_later()
    {
        // The second run finds the award already taken: no title to show, and the purse unchanged.
        for (var run = 0; run < 2; run++)
        {
            new SceneObject("Firebase") { new FirebaseManager() }.Place();
            game.Step(4);
            Assert.Equal((run == 0 ? "Happy new year 2027!" : null, (2027, 7)), (FirebaseManager.award?.Title, Purse));
            game.Restart();
            Begin();
        }
    }

    [Fact]
    public void It_comes_also_while_the_game_stays_open()
    {
        // Nine hours on from 23:00 it is 8:00 on New Year's Day. Both clocks follow the same
        // variable, and the zero offset makes the local day equal to the UTC day.
        var now = new DateTime(2026, 12, 31, 23, 0, 0, DateTimeKind.Utc);
        (MachineClock.Offset, MachineClock.UtcNow, MachineClock.Elapsed) = (static () => TimeSpan.Zero, () => now, () => (now - TestContent.Start).TotalSeconds);
        _ = Calendar.Instance;
        game.Run(2);
        Assert.Equal((0, 0), Purse);
        now = now.AddHours(9);
        game.Run(2);
        Assert.Equal((2027, 7), Purse);
    }

    [Fact]
    public void An_award_takes_nothing_away_and_comes_whole_or_not_at_all()
    {
        // Level 7 must not lower the 30 already reached, while a card is added to those owned, 3
        // becoming 4.
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(GAMESTATE.CARD_DAMAGE, 3);
        HandleAward.Take(new("A", """{"level":7,"gold":500,"cryral":50,"PvPWing":1,"SkinDrone4":3,"pilot":26}""", """{"Data":[5,8]}""", """{"Data":[23]}"""),
            "way", "A");
        Assert.Equal((30, 4, (500, 50)), (ItemManager.PlayerLevel, DecodeData.Get(GAMESTATE.CARD_DAMAGE), Purse));
        Assert.Equal((1, 1, 1, 1),
            (ItemManager.GetSuperWing(6), ItemManager.GetDroneSkin(4, 3), DecodeData.Get(GAMESTATE.SKIN + "33"), PilotManager.GetPilotUnlock(26)));

        // The lone bracket is broken JSON. Nothing of B may be given then, not even its readable
        // gold, and B must stay open for a second try: 500 + 500 = 1000.
        game.Expect("reading the award B");
        Assert.Null(HandleAward.Take(new("B", """{"gold":500}""", "[", ""), "way", "B"));
        Assert.NotNull(HandleAward.Take(new("B", """{"gold":500}""", "", ""), "way", "B"));
        Assert.Equal((1000, 50), Purse);
    }
}
