/*
 * Runs a timed ball game during a match, with a keeper as the rival. Begin takes a game from the
 * pool and starts it if nothing forbids it; Enter brings the keeper down, and Leave sends him up
 * and returns the game to the pool. In between, OnFrame slides him after the ball and ends the
 * game when the match state, wave or lives change. Lose rewards a goal and sends its velocity as a
 * match event. Make builds the pooled object.
 */
using System.Globalization;
using Torvane.TZScript;
using static Torvane.PvPPlayerData;

namespace Torvane;

/// <summary>
/// The ball game of a match, against a keeper who comes for it alone. A goal goes off like a bomb, makes the ship stronger for a while, and gives the opponents
/// a ball game of their own.
/// </summary>
public sealed class MatchFootball : WKPongGame
{
    const float Longest = 20, Line = 3.7f, Above = 8, Side = 2.1f, KeeperSpeed = 1.7f, Raised = 105, Cheers = 0.3f, Cheering = 6;

    public Transform keeper;

    (int Wave, int Lives) began;

    /// <summary>A ship that still plays, or a boss that has brought a ball, gets no second one.</summary>
    static bool CanBegin => PvpMultiverseManager.IsRunning(PvpMultiverseModeType.TorvaneFootball) && IsInMatch && instance is not { Host.Active: true };

    /// <summary>
    /// The pattern takes both states before the &amp;&amp; applies, so a living ship is needed in
    /// either one.
    /// </summary>
    static bool IsInMatch => GameManager.state is GameManager.State.StartGame or GameManager.State.Playing && Player.Instance is { IsDeath: false };

    static (int Wave, int Lives) Now => (LevelManager.Instance.coutWave, PvPGameManager.localPlayerData.life);

    protected override Transform Rival => keeper;

    public static void Begin()
    {
        if (CanBegin)
            PoolUtils.Spawn<MatchFootball>("MatchFootball", default).StartGame();
    }

    protected override void Enter()
    {
        // OnFrame compares against this, so a new wave or a lost life ends the game before its 20
        // seconds are up.
        began = Now;
        // The object is reused, and the keeper would otherwise start at the side where the last
        // game left him.
        keeper.Position = new(0, Above);
        keeper.MoveYTo(Line, Ready).With(Ease.OutBack);
        GameManager.Instance.hud?.ShowDialog(Text("dialog_throw_it_back"));
        After(Longest, StopGame);
    }

    protected override void Leave()
    {
        keeper.MoveYTo(Above, Ready).With(Ease.InBack);
        // Waits as long as the keeper's way up takes, so that he is out of the field before the
        // object goes.
        PoolUtils.Despawn(Transform, Ready);
    }

    protected override void Lose()
    {
        // The ball has already been stopped, but WKPongBall.Stop leaves the velocity alone, so
        // this is still that of the goal.
        var speed = ball.rig.Velocity;
        // The invariant culture keeps the decimal point the same in every locale: (2, 9.456) is
        // written as 2 and 9.46 around the separator.
        PvPGameManager.localPlayerData.AddCustomEvent(CustomEventId.OnFootballSend,
            string.Create(CultureInfo.InvariantCulture, $"{speed.X:0.##}{CUSTOM_EVENT_SEP_1}{speed.Y:0.##}"));
        PvPGameManager.pvpInstance.CallOut(Text("txt_goal"), Ink.Gold);
        SoundManager.instance.PlaySoundFx("Big Explosion");
        PoolUtils.Spawn("BombBlast", ball.Transform.Position);
        ItemInGamePlay.Instance.DealBombDamage(1);
        TrapManager.instance.buffPvpDamageBooster.Activate("Goal", Cheers, Cheering);
    }

    protected override void OnFrame()
    {
        if (!isGameStarted)
            return;
        if (!IsInMatch || began != Now)
            StopGame();
        else if (ball.isMoving)
        {
            // He stops at 2.1 while the ball can reach the wall at 3.3. There it passes 1.2 beside
            // him, beyond the 1.05 that he reaches.
            var way = Math.Clamp(ball.Transform.Position.X, -Side, Side) - keeper.Position.X;
            // The step is a limit, not a fixed stride: at 0.02 seconds he moves at most 0.034 and
            // does not overshoot the ball.
            var step = KeeperSpeed * Time.Delta;
            keeper.Position += new Vector2(Math.Clamp(way, -step, step), 0);
        }
    }

    [Template("Pools/MatchFootball")]
    static SceneObject Make()
    {
        // The game comes first because WKPongBall.For writes the ball into it, and Rival needs its
        // keeper.
        var game = new MatchFootball();
        var keeper = new SceneObject("Keeper", scale: 0.85f)
        {
            new SpriteRenderer("bosses/sentinel-helmet") { Order = 31 },
            Arm("Left", -1),
            Arm("Right", 1),
        };
        game.keeper = keeper.Transform;
        return new("MatchFootball") { game, keeper, WKPongBall.For(game, "bullets/ship10-football", 5) };

        static SceneObject Arm(string name, int side)
        {
            var arm = new SceneObject(name, at: new(0.55f * side, -0.15f)) { new SpriteRenderer("bosses/sentinel-arm") { Order = 30 } };
            // A negative side mirrors the picture, and the rotation below changes sign with it, so
            // one sprite serves for both arms.
            arm.Transform.LocalScale = new(0.85f * side, 0.85f);
            arm.Transform.LocalRotation = Raised * side;
            return arm;
        }
    }
}
