/*
 * Drives the ship through simulated input and checks where it ends up, from flying in to leaving
 * the field. Most tests start with Fly, which loads the level and waits until countMove is 2, the
 * phase in which the ship obeys the player. Input set between two steps takes effect in the next
 * one, so a test presses or moves first and steps afterwards. A pressed finger moves the ship by
 * its own movement, a free pointer draws the ship after it, and other settings or keys change
 * that.
 */
namespace Torvane.Tests;

public class ShipFlightTests
{
    /// <summary>
    /// Input tests need the ship under control, so this fails at once if phase 2 is not reached
    /// within three seconds.
    /// </summary>
    static PlayerController Fly(TestGame game)
    {
        game.Load("Level");
        Assert.True(game.RunUntil(() => GameManager.Instance.countMove == 2, 3));
        return PlayerController.Instance;
    }

    /// <summary>One frame in which the finger moves.</summary>
    static void Drag(TestGame game, Vector2 to)
    {
        Input.Move(to);
        game.Step();
    }

    [Fact]
    public void The_ship_flies_in_fires_and_leaves()
    {
        using var game = new TestGame();
        game.Load("Level");
        // In phase 1 the ship is still flying in and must not fire; half a second later phase 2
        // has begun and there are bullets.
        game.Run(1.2);
        Assert.Equal(1, GameManager.Instance.countMove);
        Assert.Null(Scenes.Find<BulletController>());
        game.Run(0.5);
        Assert.Equal(2, GameManager.Instance.countMove);
        Assert.NotNull(Scenes.Find<BulletController>());

        // Setting phase 3 by hand starts the departure, which goes on to 4 and 5 by itself and
        // carries the ship beyond Y 7.
        GameManager.Instance.countMove = 3;
        game.Run(1.4);
        Assert.Equal(4, GameManager.Instance.countMove);
        game.Run(1.1);
        Assert.Equal(5, GameManager.Instance.countMove);
        Assert.True(PlayerController.Instance.Transform.Position.Y > 7);
    }

    [Fact]
    public void It_follows_the_finger_in_the_same_frame_wherever_that_is()
    {
        using var game = new TestGame();
        var ship = Fly(game).Transform;
        var start = ship.Position;
        // The press alone moves nothing. From (-3, 4) to (-2, 3.5) the finger goes by (1, -0.5),
        // and the ship must go by the same amount, wherever the finger is.
        Input.Press(new(-3, 4));
        game.Step();
        Assert.Equal(start, ship.Position);
        Drag(game, new(-2, 3.5f));
        Assert.True(Vector2.Distance(start + new Vector2(1, -0.5f), ship.Position) < 0.001f);
        // The finger goes 5.5 to the right, but the ship stops at the edge, X 3.6.
        Drag(game, new(3.5f, 3.5f));
        Assert.Equal(3.6f, ship.Position.X, 0.001f);

        // A finger that was lifted and comes down elsewhere does not pull it there.
        Input.Release();
        // This step lets the release be seen in a frame of its own before the next press.
        game.Step();
        Input.Press(new(0, 0));
        game.Step();
        Assert.Equal(3.6f, ship.Position.X, 0.001f);
    }

    [Fact]
    public void A_finger_that_was_down_before_the_battle_flies_it_too()
    {
        using var game = new TestGame();
        // The press happens before the level is loaded, so the ship never sees it begin. The first
        // drag must still count from where the finger was, and move the ship by (1, -0.5).
        Input.Press(new(-3, 4));
        game.Step();
        var ship = Fly(game).Transform;
        var start = ship.Position;
        Drag(game, new(-2, 3.5f));
        Assert.True(Vector2.Distance(start + new Vector2(1, -0.5f), ship.Position) < 0.001f);
    }

    [Fact]
    public void A_finger_that_is_lifted_in_a_pause_has_let_go()
    {
        using var game = new TestGame();
        var ship = Fly(game).Transform;
        var start = ship.Position;
        Input.Press(new(-3, 4));
        game.Step();
        Time.Scale = 0;
        // The finger goes up while time stands still, and that must be noticed all the same.
        Input.Release();
        game.Step();
        Time.Scale = 1;
        game.Step();
        // Both moves stay at Y 4. A finger still held would shift the ship only sideways, so a
        // rise in Y proves that it now flies towards a free pointer.
        Drag(game, new(-2.5f, 4));
        Drag(game, new(-2, 4));
        Assert.True(ship.Position.Y > start.Y); // after the pointer, no longer with it
    }

    [Fact]
    public void It_flies_after_the_free_pointer_and_stays_while_the_hand_rests()
    {
        using var game = new TestGame();
        var ship = Fly(game).Transform;
        var start = ship.Position;
        game.Run(0.2);
        Assert.Equal(start, ship.Position);
        // Nothing is pressed here. The pointer goes to X 3 in steps of a quarter, and the ship
        // gets a further 0.2 seconds to catch up.
        for (var x = 0f; x <= 3; x += 0.25f)
            Drag(game, new(x, -1));
        game.Run(0.2);
        Assert.True(Vector2.Distance(new(3, -1), ship.Position) < 0.01f, $"It is at {ship.Position}");
        Assert.False(Window.ShowsPointer);

        // With the pointer at rest the ship stays where it was pushed, at X 2. Once the pointer
        // moves again the ship sets out for it, but covers less than 0.3 in that frame rather than
        // jumping.
        PlayerController.Instance.Move(new(-1, 0)); // something pushes it
        game.Run(0.2);
        Assert.Equal(2, ship.Position.X, 0.01f);
        Drag(game, new(3, -0.9f));
        Assert.True(ship.Position.X < 2.3f, "It leapt back.");

        // A key steers the ship to the left although the pointer still rests at X 3.
        Input.PressKey(Key.A);
        game.Run(0.2);
        Assert.True(ship.Position.X < 1);

        // The pointer is hidden only while the player flies; it returns as soon as the ship
        // leaves.
        GameManager.Instance.countMove = 3;
        game.Step();
        Assert.True(Window.ShowsPointer);
    }

    [Fact]
    public void A_press_on_the_display_is_not_for_the_ship()
    {
        using var game = new TestGame();
        var ship = Fly(game).Transform;
        var start = ship.Position;
        // The press lands on a placed area of the display, which keeps it, and so the drag that
        // follows must not move the ship either.
        var canvas = new Canvas("Panel") { new PressArea(720, 1280) };
        canvas.Host.Place();
        Input.Press(new(0, 0));
        game.Step();
        Drag(game, new(1, 1));
        Assert.Equal(start, ship.Position);
    }

    /// <summary>
    /// Each row holds a state to put the ship in and the share of a move that is left. An ice
    /// shield takes away half of what the cold costs, so 0.5 becomes 0.75, and a web counts with
    /// its own speedMult.
    /// </summary>
    public static TheoryData<string, Action<PlayerController>, float> Speeds => new()
    {
        { "free", _ => { }, 1 },
        { "chilled", gun => gun.player.tempState = TemperatureState.chilled, 0.5f },
        { "chilled under an ice shield", gun => (gun.player.tempState, gun.shieldType) = (TemperatureState.chilled, ShieldType.Ice), 0.75f },
        { "chilled, even when time runs back", gun => (gun.player.tempState, WKTimeBody.isPlayingRewind) = (TemperatureState.chilled, true), 0.5f },
        { "frozen", gun => gun.player.tempState = TemperatureState.frozen, 0 },
        { "in a web", gun => gun.webbers.Add(new() { speedMult = 0.25f }), 0.25f },
        { "slowed", gun => gun.isSlow = true, 0.2f },
        { "stunned", gun => gun.stunDur = 1, 0 },
    };

    [Theory, MemberData(nameof(Speeds))]
    public void How_far_it_follows(string shipIs, Action<PlayerController> state, float share)
    {
        using var game = new TestGame();
        var gun = Fly(game);
        state(gun);
        var start = gun.Transform.Position;
        // Move is called directly, without input. Of a move by (1, 1), a share of 0.25 must leave
        // the ship 0.25 further on both axes.
        gun.Move(new(1, 1));
        Assert.True(Vector2.Distance(start + new Vector2(share), gun.Transform.Position) < 0.001f, shipIs);
    }

    [Fact]
    public void Where_the_player_likes_it_better_the_ship_jumps_to_the_finger()
    {
        using var game = new TestGame();
        // With both settings on, the ship goes to the finger itself, 0.8 above it: a press at Y -3
        // puts it at -2.2, and a drag to Y 0 at 0.8.
        ItemManager.isDrag = ItemManager.isBottom = true;
        var ship = Fly(game).Transform;
        Input.Press(new(2, -3));
        game.Step();
        Assert.True(Vector2.Distance(new(2, -2.2f), ship.Position) < 0.001f);
        Drag(game, new(-1, 0));
        Assert.True(Vector2.Distance(new(-1, 0.8f), ship.Position) < 0.001f);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Shift_slows_time_down_however_the_player_steers(bool isDrag)
    {
        using var game = new TestGame();
        ItemManager.isDrag = isDrag;
        Fly(game);
        // The fuel is set before the key goes down, and a single frame must be enough for time to
        // take the slow rate, in both ways of steering.
        GameManager.Instance.timeFuel = 60;
        Input.PressKey(Key.LeftShift);
        game.Step();
        Assert.Equal(ItemManager.rate_Slow_Motion, Time.Scale);
    }
}
