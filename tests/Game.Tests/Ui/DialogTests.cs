/*
 * Tests the dialogs and toasts: which answer a way out gives, how questions queue, how the panel
 * fits its text, and where and for how long a toast lies. Questions are opened through the static
 * Show methods and reached through the current instance. Most waits are made on purpose: Settle
 * lets a popup finish moving, while Run lets an exact time pass where the timing itself is tested.
 */
namespace Torvane.Tests;

public class DialogTests
{
    /// <summary>
    /// Looked up anew at each use, so that after one question is closed it leads to the next.
    /// </summary>
    static DialogConfirm Dialog => DialogConfirm.Instance;

    static void PressBeside(TestGame game)
    {
        // A point above the panel, where only the background can be hit.
        Input.Press(new(0, 6));
        Input.Release();
        game.Step(3);
        game.Settle();
    }

    /// <summary>
    /// Without bgCallNo, the back key and a press beside the panel still close the question, but
    /// neither action is called.
    /// </summary>
    [Theory]
    [InlineData("yes", true, "yes")]
    [InlineData("no", true, "no")]
    [InlineData("back", true, "no")]
    [InlineData("beside", true, "no")]
    [InlineData("back", false, "")]
    [InlineData("beside", false, "")]
    public void Each_way_out_of_a_question_gives_its_one_answer(string way, bool isBackNo, string expected)
    {
        using var game = new TestGame();
        var answer = "";
        // Answers are appended, so a way out that answered twice would give "nono" and fail.
        DialogConfirm.Show("Sure?", () => answer += "yes", () => answer += "no", bgCallNo: isBackNo);
        game.Settle();
        Assert.False(Dialog.OkButton.Host.Active);
        switch (way)
        {
            case "yes": game.Press(Dialog.YesButton); break;
            case "no": game.Press(Dialog.NoButton); break;
            case "back": game.PressBack(); break;
            default: PressBeside(game); break;
        }
        Assert.Equal(expected, answer);
        Assert.False(DialogConfirm.hasInstance);
    }

    [Fact]
    public void A_message_has_one_button_and_its_action_may_ask_the_next_question()
    {
        using var game = new TestGame();
        // The second question is asked while the first is still being answered, and must not be
        // lost with it.
        DialogConfirm.Show("First", null, static () => DialogConfirm.Show("Second"));
        game.Settle();
        Assert.False(Dialog.YesButton.Host.Active || Dialog.NoButton.Host.Active);
        game.Press(Dialog.OkButton);
        Assert.Equal("Second", Dialog.textContent.Text);
    }

    [Fact]
    public void Questions_wait_for_each_other_and_none_is_asked_twice()
    {
        using var game = new TestGame();
        var answers = new List<string>();
        // Four are asked, but the later One and Two have the same text as questions still open or
        // waiting and are dropped. Two presses therefore answer everything.
        foreach (var question in new[] { "One", "Two", "One", "Two" })
            DialogConfirm.Show(question, () => answers.Add(question));
        game.Settle();
        game.Press(Dialog.YesButton);
        game.Press(Dialog.YesButton);
        Assert.False(DialogConfirm.hasInstance);
        Assert.Equal(["One", "Two"], answers);
    }

    [Fact]
    public void A_quick_second_press_does_not_answer_the_next_question()
    {
        using var game = new TestGame();
        var answers = 0;
        DialogConfirm.Show("One", () => answers++);
        DialogConfirm.Show("Two", () => answers++);
        game.Settle();
        // The presses are half a second apart. The first answers One, the second comes too soon
        // after Two has appeared and is ignored, and the third answers Two.
        foreach (var expected in new[] { 1, 1, 2 })
        {
            Input.Press(Pointer.PlaceOf(Dialog.YesButton).Value);
            Input.Release();
            game.Run(0.5);
            Assert.Equal(expected, answers);
        }
    }

    [Fact]
    public void The_panel_grows_with_its_text_and_the_buttons_with_theirs()
    {
        using var game = new TestGame();
        DialogConfirm.Show("Short", static () => { }, yesWidth: 100, noWidth: 300);
        var height = Dialog.parent.Height;
        // The width asked for is not simply taken: 100 becomes 214 here and 800 becomes 500 below,
        // while 300 stays.
        Assert.Equal((214, 300), (Dialog.YesButton.Rect.Width, Dialog.NoButton.Rect.Width));
        game.Settle();
        // The first question has to go before the next is shown, as questions wait for each other.
        game.PressBack();

        var asked = true;
        DialogConfirm.Show(string.Join(' ', Enumerable.Repeat("many words", 40)), static () => { }, OnDontAskAgain: isOn => asked = !isOn, yesWidth: 800);
        Assert.Equal(500, Dialog.YesButton.Rect.Width);
        Assert.True(Dialog.parent.Height > height + 200);
        game.Press(Dialog.DontAskAgainToggle);
        Assert.False(asked);
        // Ticking the box reports the choice at once but answers nothing, so the question stays
        // open.
        Assert.True(Dialog.IsShowed);
    }

    [Fact]
    public void Only_the_exact_word_deletes()
    {
        using var game = new TestGame();
        var deleted = false;
        DialogConfirmDelete.Show(OnYesAction: () => deleted = true);
        var dialog = DialogConfirmDelete.Instance;
        dialog.ifDelete.Text = "delete";
        game.Press(dialog.YesButton);
        // The wrong case brings a toast and leaves the dialog open, so the player can correct the
        // word.
        Assert.True(ToastManager.Instance.isShowing && dialog.IsShowed && !deleted);
        dialog.ifDelete.Text = "DELETE";
        game.Press(dialog.YesButton);
        Assert.True(deleted);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)] // it lies there already
    public void A_toast_covers_no_title(int secondsBefore)
    {
        using var game = new TestGame();
        game.Load("DailyChallenge");
        ToastManager.Show("One line, and one more because it is so long that it does not fit beside the first one");
        game.Run(secondsBefore);
        UIMissions.Show();
        game.Run(1);
        // Both the title of the popup and that of the page behind it must stay free.
        Assert.False(PageText.IsUnderToast(UIMissions.Instance.InChildren<PopupFrame>().title) || PageText.IsUnderToast(Scenes.Find<PlaceHead>().title));
    }

    [Fact]
    public void A_toast_that_comes_with_a_popup_leaves_the_title_behind_it_free()
    {
        using var game = new TestGame();
        game.Load("DailyChallenge");
        ToastManager.Show("One line");
        DialogConfirm.Show("A question");
        game.Run(1);
        Assert.False(PageText.IsUnderToast(Scenes.Find<PlaceHead>().title));
    }

    [Fact]
    public void A_toast_leaves_the_stars_of_a_result_free()
    {
        using var game = new TestGame();
        var result = new Canvas("Result");
        // Lays 19 lines from -600 to 480, one each 60 units, so that a toast which does not keep
        // clear of text would cover one.
        for (var y = -600; y < 500; y += 60)
            result.Add(new Label($"{y}").At(0, y));
        result.Host.Place();
        ToastManager.Show("Letters found");
        game.Run(1);
        Assert.All(result.Host.AllInChildren<Label>(), static line => Assert.False(PageText.IsUnderToast(line)));
    }

    [Theory]
    [InlineData("A text of sixty letters, which takes nearly five seconds here.", 4.5)]
    [InlineData("二十个汉字要读四秒钟才能全部看完了吧真是", 4.5)]
    public void A_toast_stays_until_it_is_read(string text, double seconds)
    {
        using var game = new TestGame();
        // The one second asked for is too short for these texts and must be stretched. Twenty
        // Chinese characters need as long as some sixty letters. After 4.5 seconds the toast is
        // still fully visible, and two seconds later it is gone.
        ToastManager.Show(text, 1);
        game.Run(seconds);
        Assert.True(ToastManager.Instance.toastObj.Get<CanvasGroup>().Alpha > 0.9f);
        game.Run(2);
        Assert.False(ToastManager.Instance.isShowing);
    }

    [Fact]
    public void A_later_toast_takes_the_place_of_the_first_where_that_is_allowed()
    {
        using var game = new TestGame();
        string Shown() => ToastManager.Instance.isShowing ? ToastManager.Instance.textToast.Text : "";
        Time.Scale = 0; // a paused battle has toasts, too
        // Even with a time below zero the first toast stays for a moment: One is still there after
        // 0.25 seconds and has given way to Two after 0.35.
        ToastManager.Show("One", -5);
        game.Run(0.1);
        ToastManager.Show("Two", 2);
        game.Run(0.15);
        Assert.Equal("One", Shown());
        game.Run(0.1);
        Assert.Equal("Two", Shown());
        game.Run(2.3);
        Assert.Equal("Two", Shown());
        game.Run(0.3);
        Assert.Equal("", Shown());

        // With this at 0 a later toast does not push out the first. One stays for its own time and
        // Two is not shown afterwards either.
        UpdateProfileBehaviour.config.toOvTi = 0;
        ToastManager.Show("One");
        game.Run(0.1);
        ToastManager.Show("Two");
        game.Run(1.3);
        Assert.Equal("One", Shown());
        game.Run(0.2);
        Assert.Equal("", Shown());
    }
}
