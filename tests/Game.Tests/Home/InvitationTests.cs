/*
 * Loads the home screen under a set clock and a local web server and checks what invites the
 * player there unasked: a popup that recommends a mode, or the tutorial that ItemManager flags.
 * Begin has to run before the load, since it puts level, clocks and saved flags in place. The
 * tests move time through the field now, which the clocks read at each call, so a new day needs no
 * second Begin.
 */
namespace Torvane;

/// <summary>What home invites to unasked.</summary>
public sealed class InvitationTests : IDisposable
{
    static readonly DateTime start = new(2027, 1, 13, 10, 0, 0, DateTimeKind.Utc); // the tide runs

    readonly TestGame game = new();
    DateTime now = start;

    public void Dispose() => game.Dispose();

    void Begin()
    {
        Web.Server = LocalWorld.Answer;
        MachineClock.Offset = static () => TimeSpan.Zero;
        MachineClock.UtcNow = () => now.AddSeconds(Time.Real);
        // Both clocks start from now and run on with Time.Real, so they agree: 1.5 hours after
        // start this one gives 5400 seconds plus Time.Real.
        MachineClock.Elapsed = () => (now - start).TotalSeconds + Time.Real;
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        WKEncryptedData.SetInt(TutorialMode.WayToCards, 1);
    }

    [Theory, InlineData(0, TypeRecommendPlay.Tournament), InlineData(1.5, TypeRecommendPlay.BossWorld)]
    public void The_tournament_invites_while_it_can_be_flown_and_else_the_next_mode(double hours, TypeRecommendPlay invited)
    {
        now = start.AddHours(hours);
        Begin();
        WKEncryptedData.SetInt(GAMESTATE.FIRST_PLAY_PVP, 1);
        HomeController.TakeDailyGift();
        game.Load("Home");
        game.Run(0.7);
        Input.PressKey(Key.Enter); // he wanted to play
        game.Run(2.5);
        Assert.True(UIRecommendPlay.hasInstance);
        Assert.Equal(invited, UIRecommendPlay.Instance.typeShow);
    }

    [Theory, InlineData("", true), InlineData("Night Herons", false)]
    public void Nobody_is_invited_to_the_clan_that_he_has(string clan, bool isInvited)
    {
        Begin();
        // With all four modes marked as played, the tutorial flag read below hangs on the clan
        // name alone.
        foreach (var key in new[] { GAMESTATE.FIRST_PLAY_PVP, GAMESTATE.FIRST_PLAY_TOURNAMENT, GAMESTATE.FIRST_PLAY_BOSSWORLD, GAMESTATE.FIRST_PLAY_EVENT })
            WKEncryptedData.SetInt(key, 1);
        WKEncryptedData.SetString("ClanName", clan);
        HomeController.TakeDailyGift();
        game.Load("Home");
        game.Run(1);
        Assert.Equal(isInvited, ItemManager.isTutorial);
    }

    [Fact]
    public void A_new_mode_comes_up_once_a_day_at_most()
    {
        Begin();
        var invitations = new int[4];
        for (var day = 0; day < invitations.Length; day++, now = now.AddDays(1))
            for (var visit = 0; visit < 3; visit++)
            {
                GAMESTATE.countLoading++; // he has flown
                game.Load("Home");
                game.Run(2);
                // A visit counts once even if both signs are there, so a day's sum runs from 0 to
                // 3.
                invitations[day] += UIRecommendPlay.hasInstance || ItemManager.isTutorial ? 1 : 0;
                game.CloseAll();
            }
        Assert.All(invitations, static count => Assert.InRange(count, 0, 1));
        // Four days without any invitation would pass the range check, hence this second one.
        Assert.Contains(1, invitations);
    }
}
