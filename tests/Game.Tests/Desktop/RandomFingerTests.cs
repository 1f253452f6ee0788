/*
 * Plays with random presses from a given scene and seed, and fails on an error or when a battle
 * that has stopped offers no way on. Each round lets the game run for a moment, lets Press choose
 * one deed, and counts how long the place has stayed the same. The last twelve deeds are kept for
 * the message of a failure.
 */
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Somebody who presses whatever there is. No error may come of it, and no battle may be left without a way on.</summary>
public class RandomFingerTests
{
    const int Presses = 1500, Patience = 150, LastLevel = 12;

    [Theory]
    [InlineData("Level", 3, 1)]
    [InlineData("Level", 12, 2)]
    [InlineData("EndLess", 12, 3)]
    [InlineData("BossCampaign", 12, 4)]
    [InlineData("Home", 5, 5)]
    [InlineData("Home", 12, 6)]
    [Trait("Category", "Long")]
    public void Nothing_breaks_whatever_is_pressed(string scene, int reached, int seed)
    {
        using var game = new TestGame();
        var chance = new Random(seed);
        DecodeData.Set(GAMESTATE.LEVEL, reached);
        AchivermentManager.levelPassCampaignMode = reached - 1;
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        DecodeData.Set(GAMESTATE.Energy_Time, 900);
        GameManager.levelScene = scene == "BossCampaign" ? 4 : reached;
        game.Load(scene);
        var trail = new Queue<string>();
        var buttons = new List<Button>();
        var (place, stay) = ("", 0);
        for (var i = 0; i < Presses; i++)
        {
            game.Run(0.4 + chance.NextDouble());
            var did = Press();
            trail.Enqueue(did);
            if (trail.Count > 12)
                trail.Dequeue();
            // The hash tells one battle from the next, so a restarted level in the same state
            // counts as a new place.
            var now = $"{Scenes.Current} {GameManager.Instance?.GetHashCode()} {GameManager.state}";
            (place, stay) = (now, now == place && GameManager.Instance != null && !GameManager.isPlaying ? stay + 1 : 0);
            // Only rounds outside play, with a battle present and the place unchanged, add to
            // stay; anything else sets it to 0.
            Assert.True(stay < Patience, $"No way on from {place}: {string.Join(" > ", trail)}");
        }

        string Press()
        {
            // In flight 3 of 30 throws kill the player and one wins, if the level has an end and a
            // successor. All others go on to the buttons.
            if (GameManager.isPlaying && !Player.Instance.IsDeath)
                switch (chance.Next(30))
                {
                    case < 3:
                        Player.Instance.Die(true, "a test");
                        return "die";
                    case 3 when !GameManager.Instance.endless && GameManager.levelScene < LastLevel:
                        GameManager.state = GameManager.State.WaitWin;
                        return "win";
                }
            if (chance.Next(6) == 0)
            {
                game.PressBack();
                return "back";
            }
            buttons.Clear();
            Scenes.FindAll(buttons);
            buttons.RemoveAll(static button => !button.Interactable);
            if (buttons.Count == 0)
                return "wait";
            var pressed = buttons[chance.Next(buttons.Count)];
            // Read before the press, which may take the button away.
            var path = pressed.Host.Path;
            game.Press(pressed);
            return path;
        }
    }
}
