/*
 * Opens a real window on a virtual screen and works it from outside with xdotool, to check
 * pointer, keys, place and size through the real window system. VirtualScreen.Start comes before
 * Window.Open, which returns null on success, and Window.Shut stands in a finally so that a failed
 * test leaves no window open. Hand sends the input, and as it arrives some time later, ShowUntil
 * runs frames until its effect is seen.
 */
using System.Diagnostics;

namespace Torvane.Tests;

public class WindowTests
{
    [Fact]
    public void A_real_window_of_any_shape_takes_clicks_and_keys()
    {
        using var game = new TestGame();
        Assert.True(VirtualScreen.Start());
        Assert.Null(Window.Open("Torvane test"));
        try
        {
            // A wide window: the view stands in its middle, 506 pixels wide, between two bars.
            Hand("search --name 'Torvane test' windowsize --sync 1000 900 windowmove --sync 50 60 windowfocus --sync");
            Show(5);
            // The window begins at (50, 60), so this is (600, 250) inside it, 100 pixels right of
            // and 200 above its middle. 900 pixels show 12.8 units, about 70.3 each, which gives
            // 1.42 and 2.84.
            Hand("mousemove 650 310 mousedown 1");
            ShowUntil(() => Input.PointerDown);
            Assert.Equal(1.42f, Input.Pointer.X, 0.02f);
            Assert.Equal(2.84f, Input.Pointer.Y, 0.02f);
            Show(3);
            Assert.Equal((false, true), (Input.PointerDown, Input.PointerHeld));
            Hand("mouseup 1 key Escape");
            ShowUntil(() => Input.PointerUp || Input.Down(Key.Escape));
            Hand("type x");
            ShowUntil(() => Input.Typed == "x");
            Hand("key KP_Enter");
            ShowUntil(() => Input.Down(Key.Enter));
            Hand("key KP_Left");
            ShowUntil(() => Input.Down(Key.Left));
            Hand("keydown F12"); // for which the graphics library would save a picture where the player stands
            Window.Draw();
            Hand("keyup F12");
            Assert.Equal((false, 0), (Window.Closing, Directory.GetFiles(".", "screenshot*").Length));

            // Down and up again before anybody looks, also after a press while another button was down.
            Hand("mousedown 3 mousedown 1");
            ShowUntil(() => Input.PointerDown);
            Hand("mouseup 1 mouseup 3");
            ShowUntil(() => Input.PointerUp);
            Hand("click --repeat 2 1");
            // Both clicks are over before the next frame, so they are counted across 20 frames;
            // each needs a frame of its own with PointerDown.
            var clicks = 0;
            for (var i = 0; i < 20; i++)
            {
                Show(1);
                clicks += Input.PointerDown ? 1 : 0;
            }
            Assert.Equal((2, false), (clicks, Input.PointerHeld));
        }
        finally
        {
            Window.Shut();
        }
    }

    [Fact]
    public void It_comes_up_as_it_was_left_unless_that_is_on_no_screen()
    {
        using var game = new TestGame();
        var first = Open();
        Open(900); // 70 pixels too far to the right
        // At 900 the right edge would be 1350 on a screen 1280 wide, so the window is moved back
        // by 70 to 830. At 1200 only 80 of its 450 pixels would show, and it opens in its first
        // place instead.
        Assert.Equal((new(830, 200), new(1280, 1000)), Open());
        Open(1200);
        Assert.Equal(first, Open());
        Prefs.SetFloat("WindowHeight", 0); // the display would end the program
        Assert.Equal(first, Open());

        static (Vector2, Vector2) Open(int? moveTo = null)
        {
            Assert.True(VirtualScreen.Start());
            Assert.Null(Window.Open("Torvane test"));
            try
            {
                Show(5);
                if (moveTo is { } x)
                {
                    Hand($"search --name 'Torvane test' windowsize 450 800 windowmove {x} 200");
                    ShowUntil(() => Place() == (new Vector2(x, 200), new Vector2(x + 450, 1000)));
                }
                // Must come before Shut, as the next Open goes by what is remembered here.
                Window.Remember();
                return Place();
            }
            finally
            {
                Window.Shut();
            }
        }

        // Takes the corners of the view for those of the window. That holds at 450 by 800, where
        // both directions give 62.5 pixels a unit and no bars are left.
        static (Vector2, Vector2) Place() => (Window.OnScreen(new(-3.6f, 6.4f)), Window.OnScreen(new(3.6f, -6.4f)));
    }

    [Fact]
    public void It_comes_back_where_its_screen_has_gone_and_stays_where_the_player_puts_it()
    {
        using var game = new TestGame();
        Assert.True(VirtualScreen.Start());
        Assert.Null(Window.Open("Torvane test"));
        try
        {
            Show(5);
            PutAway(); // as if it had been on another screen until now
            Window.Return();
            ShowUntil(() => !IsAway());
            // The window has now been seen on the screen, so from here on Return must leave it
            // where it is put, even after a change to full screen and back.
            Window.Return();
            PutAway();
            Window.Return();
            Window.IsFull = true;
            Show(20);
            Window.Return();
            Window.IsFull = false;
            ShowUntil(IsAway);
            Window.Return();
            Show(20);
            Assert.True(IsAway());
        }
        finally
        {
            Window.Shut();
        }

        static void PutAway()
        {
            Hand("search --name 'Torvane test' windowmove --sync 1300 0 windowfocus --sync");
            Show(5);
            Assert.True(IsAway());
        }

        // The middle of the view lies beyond the right edge of the screen, which is 1280 pixels
        // wide.
        static bool IsAway() => Window.OnScreen(default).X > 1280;
    }

    static void Hand(string does)
    {
        // The shell splits the text and its quotes into arguments, and DISPLAY points xdotool at
        // the virtual screen. A wait of over 10 seconds or an exit code other than 0 fails the
        // test.
        var start = new ProcessStartInfo("sh", ["-c", "xdotool " + does]) { Environment = { ["DISPLAY"] = VirtualScreen.Display } };
        using var hand = Process.Start(start);
        Assert.True(hand.WaitForExit(10_000) && hand.ExitCode == 0, "xdotool " + does);
    }

    static void Show(int frames)
    {
        for (; frames > 0; frames--)
        {
            Window.Idle(0.005);
            Frame.Step();
            Window.Draw();
        }
    }

    static void ShowUntil(Func<bool> condition)
    {
        // Looks after each single frame, since states such as PointerDown last only one. If the
        // condition already holds, no frame is run.
        for (var i = 0; i < 500 && !condition(); i++)
            Show(1);
        Assert.True(condition());
    }
}
