/*
 * Queues pointer, key, text and wheel input by hand and steps frames, to show how events that
 * arrive between two frames are spread over the following ones so that none is lost.
 */
namespace Torvane.Tests;

public class InputTests
{
    static string Frame()
    {
        Torvane.Engine.Frame.Step();
        return $"{(Input.PointerDown ? "down " : "")}{(Input.PointerHeld ? "held " : "")}{(Input.PointerUp ? "up " : "")}{Input.Pointer.X}";
    }

    [Fact]
    public void A_press_counts_once_and_a_quick_click_loses_nothing()
    {
        using var game = new TestGame();
        Input.Press(new(1, 0));
        Input.Move(new(2, 0));
        Input.Move(new(3, 0));
        Input.Release();
        Input.Press(new(4, 0));
        // The press keeps its own place, 1, for one frame. Both moves and the release share the
        // next, and the second press waits for a third, since up and down would otherwise hide
        // each other.
        Assert.Equal(["down held 1", "up 3", "down held 4", "held 4"], [Frame(), Frame(), Frame(), Frame()]);
    }

    [Fact]
    public void A_key_is_down_once_repeats_while_held_and_comes_up_once()
    {
        using var game = new TestGame();
        Input.PressKey(Key.Backspace);
        Input.Type("añ😀");
        Input.Turn(1);
        Input.Turn(0.5f);
        var down = 0;
        var repeated = 0;
        for (var i = 0; i < 60; i++)
        {
            game.Step();
            Assert.Equal(i == 0 ? ("añ😀", 1.5f) : ("", 0), (Input.Typed, Input.Wheel));
            down += Input.Down(Key.Backspace) ? 1 : 0;
            repeated += Input.Repeated(Key.Backspace) ? 1 : 0;
        }
        Assert.Equal((1, 14, true), (down, repeated, Input.Held(Key.Backspace)));

        // Released and pressed again before a frame looks: the first frame shows only the release,
        // the second the new press.
        Input.ReleaseKey(Key.Backspace);
        Input.PressKey(Key.Backspace);
        game.Step();
        Assert.Equal((true, false), (Input.Up(Key.Backspace), Input.Held(Key.Backspace)));
        game.Step();
        Assert.Equal((false, true), (Input.Up(Key.Backspace), Input.Down(Key.Backspace)));
    }
}
