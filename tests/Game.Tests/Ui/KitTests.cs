/*
 * Runs the kit's pages and single buttons in a test game and checks how they are copied, how their
 * words shrink, and which quick presses, waits and pointer moves they answer. The tests of quick
 * presses go through PressTwice, which builds a game round the button it is given and calls Press
 * for each click. Their handlers change the button they belong to, so the variable starts as null
 * and is filled by the line that creates the button. A press needs game steps while it is held and
 * after it is let go, and Press takes care of both.
 */
namespace Torvane.Tests;

public class KitTests
{
    [Fact]
    public void Every_part_of_the_kit_can_be_shown_pressed_and_copied()
    {
        using var game = new TestGame();
        game.Load("Gallery");
        game.Step(); // its own first page
        var gallery = Scenes.Find<Gallery>();
        foreach (var page in Gallery.Pages.Where(name => name.StartsWith("Kit/")))
        {
            gallery.Show(page);
            game.Step(2);
            var original = Scenes.FindPath("Page");
            var copy = original.Copy();
            game.Step(2);
            Assert.Equal(original.AllInChildren<Element>().Count, copy.AllInChildren<Element>().Count);
            // Nothing is asserted about the clicks: a handler that fails in a copy shows itself by
            // throwing here or in the steps that follow.
            foreach (var button in copy.AllInChildren<Button>())
                button.Click();
            game.Step(30);
            // The next round looks for the path "Page" again, so no copy is left standing from
            // this one.
            copy.DestroyNow();
        }
    }

    [Fact]
    public void Words_of_buttons_side_by_side_are_of_one_size()
    {
        using var game = new TestGame();
        var (first, other, price) = (new SideButton("GO", null, 200, 90), new SideButton("GO", null, 200, 90), new PriceButton("GO", null, 200, 90));
        new Canvas("Test") { new Row(10) { first, other, price } }.Host.Place();
        other.Text = "GO ON THERE";
        game.Step(3);
        Assert.InRange(SizeOf(other), 0.5f, 0.95f);
        // The first button follows the longer words beside it, but not below 0.7: with 0.8 there
        // it has 0.8, with 0.6 it keeps 0.7.
        Assert.Equal(MathF.Max(SizeOf(other), 0.7f), SizeOf(first));
        Assert.Equal(1, SizeOf(price)); // set smaller anyway
        // A hidden neighbour no longer counts, so the first button is back at full size after one
        // step.
        other.Host.SetActive(false);
        game.Step();
        Assert.Equal(1, SizeOf(first));

        static float SizeOf(PushButton button) => button.row.Transform.LocalScale.X;
    }

    /// <summary>
    /// From "FIT" to "TAKE OFF" the words change, so the second press is dropped; "LEVEL 1" and
    /// "LEVEL 2" differ in the number alone, and both are heard.
    /// </summary>
    [Theory, InlineData("FIT", "TAKE OFF", 1), InlineData("LEVEL 1", "LEVEL 2", 2)]
    public void A_quick_second_press_is_not_for_a_button_that_says_something_else_by_now(string before, string after, int expected)
    {
        var heard = 0;
        MainButton button = null;
        button = new(before, () =>
        {
            heard++;
            button.Text = after;
        });
        PressTwice(button);
        Assert.Equal(expected, heard);
    }

    /// <summary>
    /// The first press raises 225 to 375. In gold the second press still counts, in crystals it
    /// does not, unless the rise is 0 and the price has stayed at 225.
    /// </summary>
    [Theory, InlineData("gold", 150, 2), InlineData("crystal", 150, 1), InlineData("crystal", 0, 2)]
    public void A_quick_second_press_pays_more_gold_but_not_more_crystals(string currency, int rise, int expected)
    {
        var heard = 0;
        PriceButton button = null;
        button = new("BUY", () => button.Set(currency, 225 + rise * ++heard, canPay: true));
        button.Set(currency, 225, canPay: true);
        PressTwice(button);
        Assert.Equal(expected, heard);
    }

    [Fact]
    public void What_is_chosen_by_a_quick_double_click_stays_chosen()
    {
        ItemCell cell = null;
        // The handler toggles, so two presses that both got through would leave the cell unchosen.
        cell = new("bomb", 3, clicked: () => cell.Chosen = !cell.Chosen);
        PressTwice(cell);
        Assert.True(cell.Chosen);
    }

    [Theory, InlineData(2, 1), InlineData(0.1, 0)]
    public void What_was_waited_for_can_be_pressed_as_soon_as_it_is_seen(double waited, int expected)
    {
        using var game = new TestGame();
        var heard = 0;
        var start = new Button(100, 100, () => heard++).Hidden();
        new Canvas("Screen") { start }.Host.Place();
        // This lands where the hidden button will be, and nothing hears it. After 2 seconds of
        // waiting the later press counts; after 0.1 it comes too soon behind this one, though the
        // button has been in sight for 0.3 both times.
        Press(game);
        game.Run(waited);
        start.Host.SetActive(true);
        game.Run(0.3);
        Press(game);
        Assert.Equal(expected, heard);
    }

    /// <summary>
    /// The game ends with this method, so callers assert on their own counters or on the button's
    /// fields.
    /// </summary>
    static void PressTwice(Button button)
    {
        using var game = new TestGame();
        new Canvas("Screen") { button }.Host.Place();
        game.Step();
        for (var press = 0; press < 2; press++)
        {
            Press(game);
            // A tenth of a second between the clicks makes the second one a quick press.
            game.Run(0.1);
        }
    }

    static void Press(TestGame game)
    {
        Input.Press(Vector2.Zero);
        game.Step(3);
        Input.Release();
        game.Step();
    }

    /// <summary>Who has bought something and leaves the mouse there reads no hint that he has not asked for.</summary>
    [Fact]
    public void A_tip_comes_only_for_who_points_at_it()
    {
        using var game = new TestGame();
        // The click leaves the pointer at the centre before the card exists, so the card appears
        // under a mouse that has not moved.
        Input.Press(default);
        Input.Release();
        game.Step(2);
        var thing = new Image("ui/card", 200, 90) { TakesPresses = true };
        var page = new Canvas("Page") { thing.WithTip("More") };
        page.Host.Place();
        game.Run(1);
        Assert.False(IsRead());
        // A small move within the card is enough to count as pointing at it.
        Input.Move(new(0.2f, 0.2f));
        game.Run(1);
        Assert.True(IsRead());
        thing.Host.SetActive(false); // it was sold, say
        game.Run(1);
        Assert.False(IsRead());

        bool IsRead() => page.Host.AllInChildren<Label>().Exists(static label => label.Text == "More");
    }
}
