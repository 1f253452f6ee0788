/*
 * Plays the ball game that a duel's rule brings between waves, against a rival whose record the
 * tests can read and write. The constructor makes this the only rule on offer, meets the rival and
 * waits until the first game is on, so every test begins with a ball in play. Play steers the ship
 * frame by frame to win or to miss, and IsOn tells when the game begins and ends.
 */
using Torvane.TZScript;
using static Torvane.PvPPlayerData;

namespace Torvane;

/// <summary>A duel whose rule is the ball game.</summary>
public sealed class FootballTests : IDisposable
{
    readonly TestGame game = new();
    readonly SteadyRival rival;

    public FootballTests()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        WKEncryptedData.SetInt("pvpMatchCount", 5);
        // Must come before the rival is met; with a single mode in the list no other rule can be
        // drawn.
        PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 1_000_000, modes = [(int)PvpMultiverseModeType.TorvaneFootball] });
        rival = SteadyRival.Meet();
        Assert.True(game.RunUntil(static () => IsOn, 40), "The first wave has brought no ball.");
        // Keeps enemies from ending a test early; a test that wants the ship to die clears this
        // first.
        Player.Instance.SetInvul(100);
    }

    /// <summary>
    /// False as well when no game exists yet, whereas Ball may be used only while there is one.
    /// </summary>
    static bool IsOn => WKPongGame.instance is { isGameStarted: true };

    static WKPongBall Ball => WKPongGame.instance.ball;

    static Transform Ship => PlayerController.Instance.Transform;

    public void Dispose() => game.Dispose();

    /// <summary>Always behind the ball, or away from it.</summary>
    bool Play(Func<bool> until, double within, bool isGood) => game.RunUntil(() =>
    {
        var at = Ball.Transform.Position.X;
        // Good play stays half a unit nearer the middle than the ball: at 2 the ship is at 1.5, at
        // -2 it is at -1.5. Bad play goes to 3 on the opposite side.
        Ship.Position = new(isGood ? at - 0.5f * MathF.Sign(at) : at > 0 ? -3 : 3, -4);
        return until();
    }, within);

    [Fact]
    public void A_good_player_beats_the_keeper_and_the_other_hears_of_it()
    {
        Assert.True(PlayerController.Instance.CheckShootBanned());
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Exists(static enemy => enemy.hp > 0), 5));
        Enemy[] seen = [];
        Assert.True(Play(() =>
        {
            // Renewed in each frame of the game, so it ends as the enemies seen just before the
            // goal.
            if (IsOn)
                seen = [.. GameManager.aliveEnemies];
            return !IsOn;
        }, 19, isGood: true));
        Assert.False(PlayerController.Instance.CheckShootBanned());
        game.Run(1.2);
        Assert.True(GameManager.Instance.mod_Damage.total > 0, "A goal has not made the ship stronger.");
        // The goal reaches the other as text in the event's slot, split at the dollar sign; the
        // second part is a speed and must be above zero.
        var speed = rival.Player.customEventsParams[(int)CustomEventId.OnFootballSend].Split('$');
        Assert.True(speed.Length == 2 && float.Parse(speed[1], System.Globalization.CultureInfo.InvariantCulture) > 0);
        Assert.InRange(seen.Count(GameManager.aliveEnemies.Contains), 0, seen.Length / 3); // some are others by now
    }

    [Fact]
    public void Missed_balls_end_it_and_a_goal_of_the_other_begins_it_again()
    {
        Assert.True(Play(static () => !IsOn, 15, isGood: false));
        game.Run(2);
        // Still empty: missed balls end the game without sending the other anything.
        Assert.Equal("", rival.Player.customEventsParams[(int)CustomEventId.OnFootballSend]);
        rival.Tell(CustomEventId.OnFootballSend, "1$5");
        Assert.True(game.RunUntil(static () => IsOn, 2));
        Assert.True(game.RunUntil(static () => Ball.isMoving, 2));
        // A ball that no longer moves can neither score nor be missed, yet the game must end
        // within twenty seconds.
        Ball.rig.Velocity = default; // it is stuck
        Assert.True(game.RunUntil(static () => !IsOn, 20));
    }

    [Fact]
    public void It_ends_with_the_ship_and_with_the_wave()
    {
        // Moves the wave counter on by hand, which must end the game almost at once. The rival's
        // goal then starts another, to be ended by the ship's death.
        LevelManager.Instance.coutWave++;
        game.Run(0.1);
        Assert.False(IsOn);
        game.Run(2);
        rival.Tell(CustomEventId.OnFootballSend, "1$5");
        Assert.True(game.RunUntil(static () => IsOn, 2));
        Player.Instance.ClearInvulStatus();
        Player.Instance.Die(true, "a test");
        game.Run(0.1);
        Assert.False(IsOn);
    }
}
