/*
 * Checks small parts that screens put together: panels with motions, progress bars, double
 * presses, filters for typed text, a countdown, events and counting labels. Tests that need a part
 * on stage hand it to Screen, then move time on with Run or Step and read the state. Much hangs on
 * durations, so the seconds in a test lie just before and just after the moment at which something
 * should change.
 */
using System.Globalization;
using static Torvane.UIAnim;

namespace Torvane.Tests;

/// <summary>Panels that screens show by themselves, and what lies in them.</summary>
public class PanelTests
{
    /// <summary>
    /// The parts are built by the caller, who can so keep a variable for each one he wants to press
    /// or read.
    /// </summary>
    static SceneObject Screen(params Component[] parts)
    {
        var canvas = new Canvas("Screen");
        foreach (var part in parts)
            canvas.Add(part);
        return canvas.Host.Place();
    }

    [Fact]
    public void A_panel_is_gone_when_its_longest_motion_has_ended()
    {
        using var game = new TestGame();
        var cross = new CloseButton(null);
        // Coming takes 0.2 seconds, the longer of 0.1 and 0.2, and going takes 0.5, the longer of
        // 0.5 and 0.3. After the cross is clicked the panel is thus still there at 0.4 and gone at
        // 0.6.
        Screen(new Panel(300, 300)
        {
            new UIAlphaAnim { datas = [new(ANIM.SHOW, 0.1f), new(ANIM.HIDE, 0.5f)] },
            new UIScaleAnim { datas = [new(ANIM.SHOW, Vector2.One, 0.2f), new(ANIM.HIDE, Vector2.Zero, 0.3f)] },
            cross, new UICanvas { closeButton = cross }.Out(out UICanvas panel),
        }.Hidden());
        panel.OnInit();
        panel.Show();
        Assert.True(panel.Host.Active);

        panel.Hide(); // while it still comes, nothing can stop it
        game.Run(1);
        Assert.True(panel.Host.Active);
        // Full size shows that the early Hide was dropped and not put off until the panel had
        // come.
        Assert.Equal(Vector2.One, panel.Transform.LocalScale);

        cross.Click();
        game.Run(0.4);
        Assert.True(panel.Host.Active);
        game.Run(0.2);
        Assert.False(panel.Host.Active);
    }

    /// <summary>
    /// The chests stand at 10, 30 and 60. With 5 points the first bar is at 5 / 10; with 40 the
    /// first two are full and the third is at (40 - 30) / (60 - 30), a third. Points beyond the
    /// last chest leave it at 1.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(5, 0.5f, 0, 0)]
    [InlineData(40, 1, 1, 1 / 3f)]
    [InlineData(99, 1, 1, 1)]
    public void The_way_to_each_chest_fills_after_the_one_before(int points, float first, float second, float third)
    {
        using var game = new TestGame();
        var progress = new UIProgress(600, "star", 10, 30, 60);
        progress.SetItemQuantity(points);
        Assert.Equal([first, second, third], progress.eventProgress.Select(static bar => bar.Value));
    }

    [Theory]
    [InlineData(0.3, 1)]
    [InlineData(0.7, 0)]
    public void Only_a_quick_second_press_counts_as_a_double_one(double pause, int expected)
    {
        using var game = new TestGame();
        var (once, twice) = (0, 0);
        var button = new IconButton("star");
        button.Host.Add(new UIType4Button { indexID = 3, OnClick = index => once += index, OnDoubleClick = _ => twice++ });
        Screen(button);
        button.Click();
        game.Run(pause);
        button.Click();
        // Each click adds the index 3, so 6 means that both counted singly; the double press comes
        // on top and replaces neither.
        Assert.Equal((6, expected), (once, twice));
    }

    [Fact]
    public void A_button_has_its_size_again_however_often_the_pointer_flits_over_it()
    {
        using var game = new TestGame();
        var button = new SideButton("OK");
        Screen(button);
        // Two steps away leave little time to shrink. If the size of the moment were taken for the
        // button's own, it would grow from round to round.
        for (var i = 0; i < 5; i++)
        {
            Input.Move(Vector2.Zero);
            game.Step(4);
            Assert.True(button.Transform.LocalScale.X > 1);
            Input.Move(new(0, 500));
            game.Step(2);
        }
        game.Run(0.5);
        Assert.Equal(Vector2.One, button.Transform.LocalScale);
    }

    [Fact]
    public void Offensive_words_are_found_only_whole_and_masked_where_they_are_typed()
    {
        using var game = new TestGame();
        Assert.Equal("what the ****, **** you", WKProfanityFilter.Parse("what the hell, damn you"));
        // Check gives true for a text without such words; "Hello" and "damnation" merely contain
        // them.
        Assert.True(WKProfanityFilter.Check("Hello, damnation", true));
        // A full stop ends the word, so it is found.
        Assert.False(WKProfanityFilter.Check("hell.", false));

        var (masked, cleared) = (new TextBox(300) { new WKProfanityFilterInput() }, new TextBox(300)
        {
            new WKProfanityFilterInput { maskBadWords = false, clearBadWords = true },
        });
        Screen(masked.Get<TextBox>(), cleared.Get<TextBox>());
        foreach (var field in new[] { masked, cleared })
        {
            field.Focus();
            Input.Type("oh hell");
            game.Step();
            field.Leave();
        }
        // Masking puts one star for each letter of the word, while clearing empties the whole
        // field, the harmless "oh" included.
        Assert.Equal(("oh ****", ""), (masked.Text, cleared.Text));
    }

    /// <summary>
    /// In "a/b" the sign is no longer last when the text is looked at, so it stays.
    /// </summary>
    [Theory]
    [InlineData("a/", "a")]
    [InlineData("a/b", "a/b")]
    public void A_banned_sign_is_taken_back_when_it_comes_last(string typed, string kept)
    {
        using var game = new TestGame();
        var field = new TextBox(300) { new WKInputRestrictor() };
        Screen(field);
        field.Text = typed;
        Assert.Equal(kept, field.Text);
    }

    [Fact]
    public void A_clock_counts_down_in_real_time_and_can_be_held()
    {
        using var game = new TestGame();
        var told = new List<int>();
        var clock = CountDownNumber.CreateClockInstance(false);
        // Game time stands still, so only a clock that goes by real time can count.
        Time.Scale = 0;
        // 2 is told at once and 1 a second later. The three seconds of the pause add nothing, and
        // after it 0 is told and ends the count.
        clock.StartCount(1, 2, told.Add);
        game.Run(1.5);
        Assert.Equal([2, 1], told);
        clock.PauseCount();
        game.Run(3);
        clock.ResumeCount();
        game.Run(2);
        Assert.Equal([2, 1, 0], told);
        Assert.False(clock.IsCounting);
    }

    [Fact]
    public void Names_and_events_of_the_same_word_reach_their_own_listeners()
    {
        using var game = new TestGame();
        var heard = new List<object>();
        Action<object> listener = heard.Add;
        EventManager.AddListener(EventName.JoinArena, listener);
        // Added twice, the listener hears 7 twice; one removal takes away one of the two, so 8
        // arrives once.
        EventManager.AddListener(EventName.JoinArena, listener);
        // The same word as a string is another event, so this listener must stay silent.
        EventManager.AddListener(nameof(EventName.JoinArena), () => heard.Add("name"));
        EventManager.TriggerEvent(EventName.JoinArena, 7);
        EventManager.RemoveListener(EventName.JoinArena, listener);
        EventManager.TriggerEvent(EventName.JoinArena, 8);
        // An event without listeners is raised without an error.
        EventManager.TriggerEvent(EventName.UnfriendEvent);
        Assert.Equal([7, 7, 8], heard);
    }

    [Theory]
    [InlineData(0, 4, 0, false)]
    [InlineData(0, 4, 29, true)]
    [InlineData(0, 4, 30, false)]
    [InlineData(1, 15, 24, true)]
    [InlineData(1, 9, 5, false)]
    public void Only_who_has_begun_to_collect_an_item_is_given_stones(int rank, int item, int pieces, bool expected)
    {
        using var game = new TestGame();
        // Rank and item follow each other in the key without a sign between them: rank 1 and item
        // 15 end in "115". For rank 0 and item 4, 29 pieces are due for stones, while 0 and 30 are
        // not.
        DecodeData.Set($"{GAMESTATE.MATRIX_VALUE_ITEM}{rank}{item}", pieces);
        Assert.Equal(expected, UITransferStone.Due.Any());
    }

    [Fact]
    public void A_number_counts_on_from_where_it_stands()
    {
        using var game = new TestGame();
        var label = new Label("", 30);
        new Canvas("Page") { label }.Host.Place();
        // An empty label has no number to start from, so it shows the new one at once.
        label.CountTo(1200);
        Assert.Equal("1,200", label.Text);
        label.CountTo(1500);
        game.Run(0.5);
        // Half a second is about half the way from 1200 to 1500, near 1350.
        Assert.InRange(int.Parse(label.Text, NumberStyles.AllowThousands, CultureInfo.InvariantCulture), 1300, 1400);
        // This starts while the last count is still running, and it must turn round and end at
        // 900.
        label.CountTo(900);
        game.Run(1.1);
        Assert.Equal(("900", true), (label.Text, label.Hug));
    }
}
