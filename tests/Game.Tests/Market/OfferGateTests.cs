/*
 * Plays a number of days in a row and records each offer that opens unasked. Play restarts the
 * game for each day, moves through the screens and hands over to Close, which steps frames, notes
 * new popups in seen and shuts them as a player would. The day counter and the two collections are
 * fields because Close fills what Play checks at the end. No day may show more than one offer, and
 * an offer may not lie over another popup.
 */
using Torvane.Tests;
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>What opens by itself, day after day.</summary>
public sealed class OfferGateTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<(int Day, string Offer)> seen = [];
    /// <summary>
    /// Popups already noted. A popup stays on the stack for many frames and must count once.
    /// </summary>
    readonly HashSet<BasePopup> open = [];
    DateTime now = new(2026, 12, 28, 18, 0, 0);
    int day;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_player_who_closes_everything_meets_one_offer_a_day_at_most() => Play(12);

    [Fact, Trait("Category", "Long")]
    public void So_it_stays_for_sixty_days()
    {
        // Bounds for sixty days: offers must neither dry up nor come almost daily, and they must
        // vary between at least 4 and at most 20 kinds.
        Play(60);
        Assert.InRange(seen.Count, 12, 40);
        Assert.InRange(seen.Select(static offer => offer.Offer).Distinct().Count(), 4, 20);
    }

    /// <summary>Starts the game each day, looks at the screens, loses a battle, and closes whatever comes.</summary>
    void Play(int days)
    {
        for (day = 1; day <= days; day++)
        {
            if (day > 1)
                game.Restart();
            (MachineClock.Offset, MachineClock.UtcNow, MachineClock.Elapsed) = (static () => TimeSpan.Zero,
                () => now, () => (now - TestContent.Start).TotalSeconds + Time.Real);
            Web.Server = LocalWorld.Answer;
            // Day 1 is played at level 8, day 60 at level 185, so offers tied to a level get their
            // turn.
            DecodeData.Set(GAMESTATE.LEVEL, Math.Min(200, 5 + day * 3));
            game.Load("Test/Empty");
            new SceneObject("Items") { new ItemManager() }.Place(); // begins the day
            game.Run(12); // it waits so long for a server's time
            game.Load("Home");
            Close(2);
            foreach (var scene in new[] { "Upgrade", "Home", "Level", "Home", "Level", "Upgrade", "Level", "Home" })
            {
                // Must be set before the scene loads, as the battle reads which level to play.
                GameManager.levelScene = 1;
                game.Load(scene);
                Close(1);
                if (scene != "Level")
                    continue;
                AdmobManager.Instance.handler = new("i", -1, 0);
                UIGameplay.instance.ShowInappPopup(0);
                Close(1);
            }
            // Three days add up to 71.9 hours: from 18:00 the starts go to 18:12, 18:24 and 17:54.
            // Each falls on a new date, though sometimes less than 24 hours have passed.
            now += TimeSpan.FromHours(day % 3 == 0 ? 23.5 : 24.2); // not by the clock
        }
        // Days without an offer form no group, so this means at most one. The next check keeps it
        // from passing with nothing seen.
        Assert.All(seen.GroupBy(static offer => offer.Day), static ofDay => Assert.Single(ofDay));
        Assert.NotEmpty(seen);
    }

    void Close(double seconds)
    {
        // Counts 60 frames to a second. Closing happens on frames 39, 79 and 119, so one second
        // closes once and leaves 20 frames for whatever follows.
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Step();
            var popups = PopupManager.Instance.popupStacks;
            foreach (var popup in popups)
                if (open.Add(popup) && IsOffer(popup.GetType()))
                {
                    Assert.True(popups.Count == 1, $"{popup.GetType().Name} lies over another popup.");
                    seen.Add((day, popup.GetType().Name));
                }
            // A reward is dismissed first; a popup is closed only when GoOn finds none.
            if (frame % 40 == 39 && !UIRewardAll.GoOn())
                PopupManager.Instance.SequenceHidePopup();
        }
    }

    /// <summary>
    /// Knows two windows by name and the others by their direct base, the generic OfferPopup. A
    /// class derived more deeply would not be recognised.
    /// </summary>
    static bool IsOffer(Type popup) =>
        popup == typeof(UIFirstInappShow) || popup == typeof(UIBuyMatrix)
            || popup.BaseType is { IsGenericType: true } parent && parent.GetGenericTypeDefinition() == typeof(OfferPopup<>);
}
