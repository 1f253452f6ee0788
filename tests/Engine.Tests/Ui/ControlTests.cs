/*
 * Drives the engine's controls with simulated input and checks what they report and where they
 * stand. Many tests open a TestGame, build controls, let Screen lay them out, and then use Click
 * or Drag to press, move and release the finger over several frames. Callbacks write into the
 * shared list heard, so the order of calls and their absence can both be compared. Input is set
 * first and then needs a Step before its result is read.
 */
namespace Torvane.Tests;

public class ControlTests
{
    readonly List<string> heard = [];

    /// <summary>
    /// Parts added later lie above earlier ones, so the order of the arguments decides which one a
    /// press meets. The step after placing lets rows, columns and texts be measured before a test
    /// aims.
    /// </summary>
    static Canvas Screen(TestGame game, params Component[] parts)
    {
        var canvas = new Canvas("Screen");
        foreach (var part in parts)
            canvas.Add(part);
        canvas.Host.Place();
        game.Step();
        return canvas;
    }

    /// <summary>
    /// A drag that ends where it began takes eight frames: one for the press, five for moves to the
    /// same spot and two after the release. Coordinates count from the control's pivot.
    /// </summary>
    static void Click(TestGame game, Component on, float x = 0, float y = 0) => Drag(game, on, new(x, y), new(x, y));

    static void Drag(TestGame game, Component on, Vector2 from, Vector2 to)
    {
        // Both ends become world places before the press, so a control that moves or scales under
        // the finger does not bend its path.
        var at = on.Transform.ToWorld(from);
        var end = on.Transform.ToWorld(to);
        Input.Press(at);
        game.Step();
        for (var i = 1; i <= 5; i++)
        {
            Input.Move(Vector2.Lerp(at, end, i / 5f));
            game.Step();
        }
        Input.Release();
        game.Step(2);
    }

    [Fact]
    public void Rectangles_follow_their_anchors_when_the_parent_grows()
    {
        using var game = new TestGame();
        var panel = new Image(default(string), 200, 100);
        var corner = new Image(default(string), 20, 20).Pin(1, 1).At(-5, -5);
        var filling = new Image(default(string), 1, 1).Fill(10, 20, 30, 40);
        panel.Add(corner);
        panel.Add(filling);
        panel.Rect.Size = new(400, 300);
        // The pivot is the middle of the 400 by 300 panel, so its upper right corner is at (200,
        // 150), and 5 less each way gives (195, 145). No frame runs in between: places must be
        // right as soon as the size is set.
        Assert.Equal(new Vector2(195, 145), corner.Transform.LocalPosition);
        // The margins go left, bottom, right, top: 400 - 10 - 30 = 360 and 300 - 20 - 40 = 240.
        Assert.Equal(new Vector2(360, 240), filling.Rect.Size);
        Assert.Equal(new Vector2(10, 20), filling.Rect.OffsetMin);
        panel.Rect.Pivot = new(0, 0);
        Assert.Equal(new Vector2(395, 295), corner.Transform.LocalPosition);
        var copy = panel.Host.Copy();
        Assert.Equal(new Vector2(360, 240), ((RectTransform)copy.Transform[1]).Size);

        // Its lower left corner is its pivot before it was ever measured.
        var bar = new Image(default(string), 60, 20) { new Image(default(string), 10, 10) }.Pin(0, 0);
        // Pinning to (0, 0) moves the pivot there too, so a child in the middle of 60 by 20 is at
        // (30, 10).
        Assert.Equal(new Vector2(30, 10), bar.Transform[0].LocalPosition);
    }

    [Fact]
    public void Rows_and_columns_grow_with_what_is_in_them()
    {
        using var game = new TestGame();
        var label = new Label("5", 30);
        var row = new Row(10) { new Image(default(string), 40, 40), label };
        var column = new Column(5, 300) { row, new Image(default(string), 100, 20) };
        column.Padding = new(10);
        Screen(game, column);
        Assert.Equal(new Vector2(300, row.Rect.Height + 5 + 20 + 20), column.Rect.Size);
        Assert.Equal(50 + label.TextWidth, row.Rect.Width, 0.1f);
        label.Text = "12,480";
        game.Step();
        Assert.Equal(50 + label.TextWidth, row.Rect.Width, 0.1f);
        Assert.Equal(0, row.Transform.LocalPosition.X, 0.1f);
        row.Host.SetActive(false);
        game.Step();
        // A hidden row takes its gap with it: the image of 20 and the padding of twice 10 remain.
        Assert.Equal(40, column.Rect.Height, 0.1f);
    }

    [Fact]
    public void Only_the_topmost_control_hears_a_click()
    {
        using var game = new TestGame();
        var below = new Button(200, 200, () => heard.Add("below"));
        var cover = new Image(default(string), 300, 80) { TakesPresses = true };
        var above = new Button(100, 60, () => heard.Add("above"));
        var world = new SceneObject("Rock") { new CircleCollider(radius: 3), new PressArea { Clicked = () => heard.Add("world") } }.Place();
        Screen(game, below, cover, above);
        Click(game, above);
        // At 90 up the press is past the cover, whose half height is 40, and still inside the
        // lower button, whose half is 100. At 90 aside it ends in the cover, and at 200 up it
        // misses the controls and falls through to the rock.
        Click(game, below, y: 90);
        Click(game, below, x: 90);
        Click(game, below, y: 200);
        Assert.Equal(["above", "below", "world"], heard);

        above.Interactable = false;
        Click(game, above);
        above.Host.SetActive(false);
        cover.Host.SetActive(false);
        Drag(game, below, new(0, 0), new(0, 500));
        Assert.Equal(3, heard.Count);
        Click(game, below);
        Assert.Equal("below", heard[^1]);

        // Not yet grown, it is in nobody's way.
        above.Host.SetActive(above.Interactable = true);
        above.Transform.LocalScale = Vector2.Zero;
        Click(game, below);
        Assert.Equal(["below", "below"], heard[3..]);
    }

    [Fact]
    public void A_quick_second_press_goes_on_with_the_first_but_is_not_for_what_lay_below()
    {
        using var game = new TestGame();
        var buy = new Button(100, 100, () => heard.Add("buy"));
        Screen(game, buy, Page("first"), Page("second"));
        // The first press sets off the upper page and the second the page under it. The third
        // comes too soon for the button both had covered, which answers after a pause of 0.4.
        for (var press = 0; press < 3; press++)
            Click(game, buy);
        Assert.Equal(["second", "first"], heard);
        game.Run(0.4);
        Click(game, buy);
        Assert.Equal("buy", heard[^1]);

        Button Page(string name)
        {
            Button back = null;
            return back = new(100, 100, () =>
            {
                heard.Add(name);
                back.Host.Add(new CanvasGroup { TakesPresses = false }); // on its way out, and still seen
            });
        }
    }

    [Fact]
    public void What_was_seen_before_it_took_presses_hears_the_first_one()
    {
        using var game = new TestGame();
        var page = new CanvasGroup { TakesPresses = false };
        var offer = new Button(200, 200, () => heard.Add("offer"));
        offer.Host.Add(page);
        Screen(game, new Button(200, 200, () => offer.Host.SetActive(true)), offer);
        offer.Host.SetActive(false);
        Click(game, offer);
        // The offer is long in sight before it takes presses, so its first press counts. The next
        // test makes the same switch after shorter times and expects silence.
        game.Run(0.6);
        page.TakesPresses = true;
        game.Step();
        Click(game, offer);
        Assert.Equal(["offer"], heard);
    }

    [Fact]
    public void What_comes_up_under_a_finger_that_flies_is_not_meant_by_its_next_presses()
    {
        using var game = new TestGame();
        var page = new CanvasGroup { TakesPresses = false };
        var offer = new Button(200, 200, () => heard.Add("offer"));
        offer.Host.Add(page);
        Input.Press(new(0, -3));
        game.Step();
        Input.Move(default);
        Screen(game, offer);
        game.Run(0.2);
        Input.Release();
        game.Run(0.1);
        Click(game, offer);
        // The offer takes presses now, but it came up under a finger that has kept pressing at
        // short intervals, so this last click is not heard either.
        page.TakesPresses = true;
        game.Run(0.1);
        Click(game, offer);
        Assert.Empty(heard);
    }

    [Fact]
    public void A_button_hears_a_press_on_its_edge()
    {
        using var game = new TestGame();
        var button = new Button(200, 200, () => heard.Add("edge"));
        Screen(game, button);
        Click(game, button, 98, -98);
        Assert.Single(heard);
    }

    [Fact]
    public void A_press_leaves_the_size_and_place_of_a_button_to_tweens()
    {
        using var game = new TestGame();
        var button = new Button(200, 200).Pin(0, 0);
        button.Clicked = () => button.Transform.PunchScale(0.2f, 0.3f);
        Screen(game, button);
        button.Transform.LocalScale = new(0.5f);
        button.Transform.ScaleTo(1, 0.3f);
        button.Transform.LocalMoveTo(new(-100, -100), 0.3f);
        // The first click falls into both running tweens and adds a punch to the scale. The
        // comparison at the end has no tolerance, so anything a press left behind in scale or
        // place would fail it.
        game.Run(0.1);
        Click(game, button, 100, 100);
        game.Run(2);
        Click(game, button, 100, 100);
        game.Run(2);
        Assert.Equal((Vector2.One, new Vector2(-100)), (button.Transform.LocalScale, button.Transform.LocalPosition));
    }

    [Fact]
    public void One_toggle_of_a_group_is_on()
    {
        using var game = new TestGame();
        var one = new Toggle(50, 50, on: true, on => heard.Add("one " + on)).At(-100, 0);
        var two = new Toggle(50, 50, on: false, on => heard.Add("two " + on)).At(100, 0);
        var canvas = Screen(game);
        canvas.Host.Add(new ToggleGroup());
        canvas.Add(one);
        canvas.Add(two);
        // The group turns the other toggle off before the new one reports, hence the order. The
        // second click meets a toggle that is already on, which stays on and reports nothing.
        Click(game, two);
        Click(game, two);
        Assert.Equal(["one False", "two True"], heard);
        one.SetQuietly(true);
        Assert.False(two.IsOn);
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void A_slider_follows_the_finger_and_keeps_to_whole_numbers()
    {
        using var game = new TestGame();
        var slider = new Slider(200, 40, 0, 0, 10, value => heard.Add(value.ToString())) { Whole = true };
        Screen(game, slider);
        // The finger ends 152 along a width of 200, which is 7.6 of 10 and rounds to 8.
        Drag(game, slider, new(-100, 0), new(52, 0));
        Assert.Equal(8, slider.Value);
        Assert.Equal("8", heard[^1]);
    }

    [Fact]
    public void A_dragged_list_scrolls_and_its_button_stays_silent()
    {
        using var game = new TestGame();
        var list = new ScrollView(300, 400);
        for (var i = 0; i < 20; i++)
        {
            // Each button needs its own copy, as the callbacks would share the loop variable and
            // report 20.
            var number = i.ToString();
            list.Add(new Button(300, 90, () => heard.Add(number)));
        }
        Screen(game, list);
        // Twenty buttons of 90 with gaps of 12 take 2028, of which 400 are in view, so 1628 stay
        // hidden.
        Assert.Equal(20 * 102 - 12 - 400, list.Hidden.Y, 0.1f);
        Click(game, list, y: 150);
        Drag(game, list, new(0, -150), new(0, 50));
        Assert.InRange(list.Offset.Y, 200, 300);
        game.Step(120);
        Assert.Equal(["0"], heard);
        // This place is the end of the list, where the last button covers -200 to -110. A press at
        // -230 is below the view and must not reach anything.
        list.Place = new(0, 0);
        Click(game, list, y: -150);
        Assert.Equal(["0", "19"], heard);
        Click(game, list, y: -230);
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void A_swipe_turns_one_page()
    {
        using var game = new TestGame();
        var pages = new Pages(400, 300) { PageChanged = page => heard.Add(page.ToString()) };
        for (var i = 0; i < 4; i++)
            pages.Add(new Image(default(string), 400, 300));
        Screen(game, pages);
        Drag(game, pages, new(100, 0), new(-60, 0));
        game.Step(90);
        Assert.Equal(1, pages.Page);
        Assert.Equal(400, pages.Offset.X, 0.5f);
        pages.Page = 3;
        // Page 3 is the last of four, so Next stays there and reports nothing more.
        pages.Next();
        game.Step(60);
        Assert.Equal(["1", "3"], heard);
        Assert.Equal(3, pages.Page);
    }

    [Fact]
    public void Ten_thousand_rows_need_only_those_in_sight()
    {
        using var game = new TestGame();
        var (made, name) = (0, "Row");
        var list = new RecycledList(300, 500, 90, () => Row(), (row, index) => row.Get<Label>().Text = $"{name} {index}");
        Screen(game, list);
        list.Count = 10_000;
        list.ShowEntry(5000);
        game.Step();
        Assert.Equal("Row 5000", list.RowOf(5000).Get<Label>().Text);
        Assert.Null(list.RowOf(5020));
        list.Place = new(0, 0);
        Assert.Equal("Row 9999", list.RowOf(9999).Get<Label>().Text);
        // A view of 500 holds five or six rows of 90, so the jumps to 5000 and 9999 must fill the
        // same few rows again.
        Assert.InRange(made, 5, 8);
        list.Count = 3;
        Assert.Equal([0, 1, 2], list.Rows.Select(row => row.Index).Order());
        name = "Other";
        list.Count = 3; // as many entries, but others
        Assert.Equal("Other 0", list.RowOf(0).Get<Label>().Text);

        SceneObject Row()
        {
            made++;
            return new Label("", 20).Host;
        }
    }

    [Fact]
    public void A_field_takes_what_is_typed_selected_and_pasted()
    {
        using var game = new TestGame();
        var field = new InputField(300, 60) { Limit = 12, Submitted = text => heard.Add(text) };
        Screen(game, field);
        Assert.NotNull(Pointer.PlaceOf(field));
        Click(game, field);
        Input.Type("Aurora 1");
        game.Step();
        Keys(Key.Backspace);
        Input.Type("ünf");
        game.Step();
        Assert.Equal("Aurora ünf", field.Text);
        Keys(Key.LeftControl, Key.A);
        Keys(Key.LeftControl, Key.X);
        Assert.Equal("", field.Text);
        Keys(Key.LeftControl, Key.V);
        // The 10 characters are pasted twice, but the limit of 12 leaves room for just two more:
        // Au.
        Keys(Key.LeftControl, Key.V);
        Assert.Equal("Aurora ünfAu", field.Text);
        Keys(Key.LeftControl, Key.A);
        Input.Type("Nova");
        game.Step();
        Keys(Key.Enter);
        Assert.Equal(["Nova"], heard);
        Assert.Null(InputField.Focused);

        // The keys go down in one frame, so the modifier is held when the letter arrives. The
        // frame after the release lets the same key count as a new press in the next call.
        void Keys(params Key[] keys)
        {
            foreach (var key in keys)
                Input.PressKey(key);
            game.Step();
            foreach (var key in keys)
                Input.ReleaseKey(key);
            game.Step();
        }
    }

    [Fact]
    public void The_caret_goes_on_with_each_blank()
    {
        using var game = new TestGame();
        var field = new InputField(300, 60);
        Screen(game, field);
        Click(game, field);
        List<float> places = [0];
        foreach (var typed in new[] { " ", "a", " ", " ", "b" })
        {
            Input.Type(typed);
            game.Step();
            places.Add(field.Caret.Rect.AnchoredPosition.X);
        }
        // Sorting without duplicates gives back the same list just when each place is further
        // right than the one before, so a blank at the end must move the caret too.
        Assert.Equal(places.Distinct().Order(), places);
    }

    [Fact]
    public void A_dropdown_lists_its_options_above_everything()
    {
        using var game = new TestGame();
        var dropdown = new Dropdown(200, 60, ["Asia", "Europe", "America"], 0, choice => heard.Add(choice.ToString()));
        Screen(game, dropdown, new Button(300, 100, () => heard.Add("behind")).At(0, -90));
        Click(game, dropdown);
        // The list begins 36 below the middle, 6 under the dropdown's edge. One option of 56 and
        // half of the next lead to index 1, over the button added later.
        Click(game, dropdown, y: -36 - 56 - 28);
        Assert.Equal(["1"], heard);
        Assert.False(dropdown.IsOpen);
        dropdown.Open();
        dropdown.Host.SetActive(false);
        Assert.False(dropdown.IsOpen);
    }

    [Fact]
    public void A_screen_on_which_nothing_changes_costs_no_memory()
    {
        using var game = new TestGame();
        var column = new Column(5, 300);
        for (var i = 0; i < 10; i++)
            column.Add(new Row(5) { new Button(50, 50), new Toggle(50, 50), new Label("text", 20) });
        Screen(game, column, new ScrollView(300, 300), new Slider(200, 40), new InputField(200, 40));
        // These frames let the screen settle, so that what is allocated for its first appearance
        // stays out of the count.
        game.Step(60);
        var before = GC.GetAllocatedBytesForCurrentThread();
        game.Step(60);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
