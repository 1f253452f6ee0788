/*
 * Drives popups through a running TestGame and checks how they stack, close and answer the keys.
 * Small popups nested in the test class stand beside real ones such as DialogConfirm, and each
 * test starts from the Home scene by way of AtHome. A test shows or hides popups, feeds input,
 * lets game time pass with Step, Run or Settle, and then compares the manager's stack, read as one
 * string by Open, with the expected names. Time has to pass between an action and its check, since
 * hiding takes several frames and its callback comes only at the end. Static fields in some popups
 * record what was pressed.
 */
using Torvane.ZELPlugins;

namespace Torvane.Tests;

public class PopupTests
{
    /// <summary>
    /// Passing the popup's own type as T gives each test popup its own Instance and hasInstance.
    /// </summary>
    abstract class Plain<T> : SingletonPopup<T> where T : BasePopup, new();

    sealed class First : Plain<First>
    {
        /// <summary>
        /// The OK button sits at the centre, just where Home has its OPEN button, so a second press
        /// on the same spot would land on OK if the popup took input too early.
        /// </summary>
        protected override Element Build() => new Panel(600, 600) { new TextBox(300).At(0, 200), new MainButton("OK").At(0, 0) };
    }

    sealed class Second : Plain<Second>
    {
        protected override Element Build() => new Panel(400, 400);
    }

    sealed class Third : Plain<Third>
    {
        protected override Element Build() => new Sheet("Third");
    }

    /// <summary>
    /// The first way carries a reason why it is closed, so a key that simply took the first entry
    /// would be caught by the "closed" answer.
    /// </summary>
    sealed class Choice : Plain<Choice>
    {
        public static string taken;

        protected override Element Build() => new ChoiceFrame("Choice", Hide,
            new("crown", "Closed", "", static () => taken = "closed", why: "Later"),
            new("swords", "Open", "", static () => taken = "open"),
            new("gold", "Other", "", static () => taken = "other"));
    }

    /// <summary>
    /// Its one button wears the video icon, so Enter finds nothing here that it may press and has
    /// to leave instead.
    /// </summary>
    sealed class Offer : Plain<Offer>
    {
        public static bool isWatched;

        protected override Element Build() => new PopupFrame("Offer", 600, 600, Hide) { new MainButton("WATCH", static () => isWatched = true, icon: "video") };
    }

    sealed class Ware : Plain<Ware>
    {
        public static bool isBought;

        protected override Element Build() => new PopupFrame("Ware", 600, 600, Hide) { new PriceButton("BUY", static () => isBought = true, palette: "gold") };
    }

    /// <summary>
    /// The back button of type Home is what lets the back key ask before quitting once the stack is
    /// empty.
    /// </summary>
    [Scene("Test/Home")]
    static IEnumerable<SceneObject> Home() =>
    [
        new("Home") { new HomeController { On = false }, new EventBackButton { type = EventBackButton.Home } },
        new Canvas("Screen") { new MainButton("OPEN", static () => First.Instance.Show(), 700, 700) }.Host,
    ];

    static PopupManager Manager => PopupManager.Instance;

    /// <summary>
    /// Names run from the top of the stack to the bottom, parted by spaces: First shown over Second
    /// reads "First Second", and an empty stack reads "".
    /// </summary>
    static string Open => string.Join(' ', Manager.popupStacks.Select(popup => popup.GetType().Name));

    /// <summary>
    /// The caller owns the game and must dispose it. The single step after loading lets the scene
    /// run a frame before the test touches it.
    /// </summary>
    static TestGame AtHome()
    {
        var game = new TestGame();
        game.Load("Test/Home");
        game.Step();
        return game;
    }


    /// <summary>
    /// The case with time scale 0 proves that showing and hiding go on while game time stands
    /// still.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void A_popup_comes_and_goes_and_what_follows_runs_after_its_end(float timeScale)
    {
        using var game = AtHome();
        Time.Scale = timeScale;
        var log = new List<string>();
        var popup = First.Instance;
        popup.Show(() => log.Add("shown"));
        Assert.Same(popup, First.Instance);
        game.Settle();
        Assert.Equal(["shown"], log);

        // The callback logs the state at the moment it runs: the instance is already gone and the
        // stack is empty, hence "after False " with nothing behind the last space.
        popup.Hide(() => log.Add($"after {First.hasInstance} {Open}"));
        Assert.Same(popup, BasePopup.hidingPopup);
        Assert.Single(log);
        game.Settle();
        Assert.Equal("after False ", log[^1]);
        Assert.Null(BasePopup.hidingPopup);
        // Reading Instance after the end makes a new popup, so a reference kept from before is
        // stale.
        Assert.NotSame(popup, First.Instance);
    }

    /// <summary>
    /// Both presses hit the centre four steps apart. The first opens First, and the second arrives
    /// while it is still coming in, so it must neither press OK nor sound a second click.
    /// </summary>
    [Fact]
    public void An_impatient_finger_opens_one_popup_and_presses_nothing_in_it()
    {
        using var game = AtHome();
        var (heard, pressed) = (0, false);
        Audio.Started += (sound, _, _) => heard += sound.Name == GAMESTATE.SOUND_CLICK ? 1 : 0;
        for (var i = 0; i < 2; i++)
        {
            Input.Press(Vector2.Zero);
            Input.Release();
            game.Step(4);
            First.Instance.InChildren<MainButton>().Clicked = () => pressed = true;
        }
        game.Settle();
        Assert.Equal(("First", 1, false), (Open, heard, pressed));
        Assert.Single(Scenes.FindAll<First>());

        // Pressing the same button after the popup has settled shows that it works, so the false
        // above came from the timing and not from a dead button.
        game.Press(First.Instance.InChildren<MainButton>());
        Assert.True(pressed);
    }

    /// <summary>
    /// Second's callback opens Third, and between the two First is briefly the top popup. A tap and
    /// an Enter sent in that gap must not reach its button.
    /// </summary>
    [Fact]
    public void What_lies_below_waits_for_what_follows_a_popup()
    {
        using var game = AtHome();
        var pressed = false;
        First.Instance.Show();
        First.Instance.InChildren<MainButton>().Clicked = () => pressed = true;
        Second.Instance.Show();
        game.Settle();
        Second.Instance.Hide(() => Third.Instance.Show());
        Input.Press(Vector2.Zero);
        Input.Release();
        Input.PressKey(Key.Enter);
        game.Run(1);
        Assert.Equal(("Third First", false), (Open, pressed));
        // Once Third has gone too, First must take presses again, so the block does not outlast
        // the popups that caused it.
        Third.Instance.Hide(() => { });
        game.Settle();
        game.Press(First.Instance.InChildren<MainButton>());
        Assert.True(pressed);
    }

    /// <summary>
    /// Each back press undoes one layer: first the focus of the text box, then First, then Second.
    /// Only with nothing open, and after a short pause, does it bring up the question about
    /// quitting, which a further press closes.
    /// </summary>
    [Fact]
    public void The_back_key_closes_one_thing_at_a_time_and_asks_before_it_quits()
    {
        using var game = AtHome();
        First.Instance.Show();
        Second.Instance.Show();
        First.Instance.Show(); // comes to the top again
        game.Settle();
        Assert.Equal("First Second", Open);

        game.Press(First.Instance.InChildren<TextBox>());
        Assert.NotNull(InputField.Focused);
        game.PressBack();
        Assert.Null(InputField.Focused);
        Assert.Equal("First Second", Open);

        game.PressBack();
        Assert.Equal("Second", Open);
        // Raw key events with only three steps between them are used so that the second one falls
        // within Second's hiding. It must be swallowed and not open the question.
        for (var i = 0; i < 2; i++) // the second press comes while the popup is still going
        {
            Input.PressKey(Key.Escape);
            Input.ReleaseKey(Key.Escape);
            game.Step(3);
        }
        game.Settle();
        Assert.Equal("", Open);

        game.PressBack(); // he goes on pressing, and wanted home
        Assert.Equal("", Open);
        game.Run(0.5);
        game.PressBack();
        Assert.Equal("DialogConfirm", Open);
        game.PressBack();
        Assert.Equal("", Open);
    }

    /// <summary>
    /// While UIWating is on top, back closes neither it nor the popup beneath. Its Hide must run
    /// the callback even when nothing is showing, which is why done reaches 2; a caller that relies
    /// on the callback would otherwise stop there.
    /// </summary>
    [Fact]
    public void The_back_key_rests_while_a_service_is_asked()
    {
        using var game = AtHome();
        First.Instance.Show();
        UIWating.Show();
        game.Settle();
        game.PressBack();
        Assert.Equal("UIWating First", Open);
        var done = 0;
        UIWating.Hide(() => done++);
        game.Settle();
        UIWating.Hide(() => done++); // it has gone already
        Assert.Equal(2, done);
        game.PressBack();
        Assert.Equal("", Open);

        // Hiding in the same frame as showing must still end the waiting state and bring up the
        // message in a DialogConfirm.
        UIWating.Show();
        UIWating.Hide("No answer");
        game.Run(1);
        Assert.False(GAMESTATE.isWaitting);
        Assert.Equal("No answer", DialogConfirm.Instance.textContent.Text);
    }

    [Fact]
    public void One_that_goes_from_beneath_leaves_the_others_in_order()
    {
        using var game = AtHome();
        First.Instance.Show();
        Second.Instance.Show();
        // With lastStack the popup goes to the bottom, so Third, though shown last, stands at the
        // end of the string.
        Third.Instance.Show(lastStack: true);
        game.Settle();
        Assert.Equal("Second First Third", Open);
        First.Instance.Hide();
        game.Settle();
        Assert.Equal("Second Third", Open);
        // Destroying the host bypasses Hide, so the manager has to notice the loss by itself
        // within one step.
        Second.Instance.Host.DestroyNow(); // without a word to anybody
        game.Step();
        Assert.Equal("Third", Open);
    }

    /// <summary>
    /// Show cancels a hide that is three steps old. The hide's callback still runs, exactly once,
    /// and the same instance stays, visible and open to presses.
    /// </summary>
    [Fact]
    public void Shown_again_on_its_way_out_it_stays_and_nobody_waits_in_vain()
    {
        using var game = AtHome();
        var followed = 0;
        var popup = First.Instance;
        popup.Show();
        game.Settle();
        popup.Hide(() => followed++);
        game.Step(3);
        popup.Show();
        game.Run(1);
        Assert.Equal((1, "First"), (followed, Open));
        Assert.Same(popup, First.Instance);
        Assert.NotEqual("", PageText.Now()); // and can be seen
        game.Press(popup.InChildren<MainButton>());
    }

    /// <summary>
    /// HideAllPopup closes from the top down: after 0.2 seconds only the DialogConfirm has gone,
    /// and "next" is logged after whatever the single popups log.
    /// </summary>
    [Fact]
    public void All_go_one_after_another_before_the_next_screen()
    {
        using var game = AtHome();
        var log = new List<string>();
        First.Instance.Show(hideCompletedCallback: () => log.Add("lost"));
        Second.Instance.Show();
        DialogConfirm.Show("Sure?", () => log.Add("yes"), () => log.Add("no"));
        game.Settle();
        Manager.HideAllPopup(() => log.Add("next"));
        game.Run(0.2);
        Assert.Equal("Second First", Open);
        game.Run(1);
        Assert.Equal(("", "next"), (Open, log[^1]));

        First.Instance.Show();
        Second.Instance.Show();
        game.Settle();
        // Without overlay, Third replaces what is open, so First and Second leave the stack
        // instead of lying beneath it.
        Third.Instance.Show(overlay: false);
        game.Run(1);
        Assert.Equal("Third", Open);
    }

    [Fact]
    public void Enter_presses_the_golden_button_of_the_top_popup()
    {
        using var game = AtHome();
        var answer = "";
        DialogConfirm.Show("Sure?", () => answer = "yes", () => answer = "no");
        PressEnter(game);
        Assert.Equal(("yes", ""), (answer, Open));
    }

    [Fact]
    public void Enter_takes_the_first_open_way_of_a_choice()
    {
        using var game = AtHome();
        Choice.Instance.Show();
        PressEnter(game);
        Assert.Equal("open", Choice.taken);
    }

    [Fact]
    public void Enter_goes_on_without_a_video()
    {
        using var game = AtHome();
        Offer.Instance.Show();
        PressEnter(game);
        Assert.Equal(("", false), (Open, Offer.isWatched));
    }

    /// <summary>
    /// Each offer has to close on Enter. The key is released before the next round because
    /// PressEnter leaves it down, and a held key would give no new press.
    /// </summary>
    [Fact]
    public void Enter_goes_on_past_an_offer()
    {
        using var game = AtHome();
        foreach (var show in (Action[])
            [static () => UIStarterPack3Day.Show(null), static () => DialogSaleItem.Show((int)SalePackType.X2InappCrystal, false, null), UIFirstInappShow.Show])
        {
            show();
            Assert.NotEqual("", Open);
            PressEnter(game);
            game.Settle();
            Input.ReleaseKey(Key.Enter);
            game.Run(1);
            Assert.Equal("", Open);
        }
    }

    /// <summary>
    /// Both popups must still be open after Enter, the second on top of the first. The release
    /// between them makes the second Enter a fresh press.
    /// </summary>
    [Fact]
    public void Enter_buys_nothing_for_credit()
    {
        using var game = AtHome();
        UIActiveBattle.Show();
        PressEnter(game);
        Assert.Equal(nameof(UIActiveBattle), Open);
        Input.ReleaseKey(Key.Enter);
        UIDialogBuyItem.ShowNotEnoughCrystal(20);
        PressEnter(game);
        Assert.Equal($"{nameof(UIDialogBuyItem)} {nameof(UIActiveBattle)}", Open);
    }

    [Theory]
    [InlineData("gold", true)]
    [InlineData("crystal", false)]
    public void Enter_pays_a_price_that_is_not_in_crystals(string currency, bool isPaid)
    {
        using var game = AtHome();
        // The field is static and outlives a theory case, so a purchase in the gold case could
        // otherwise leak into the crystal case.
        Ware.isBought = false;
        Ware.Instance.Show();
        // canPay is true in both cases, so the currency alone decides whether Enter buys.
        Ware.Instance.InChildren<PriceButton>().Set(currency, 5, canPay: true);
        PressEnter(game);
        Assert.Equal(isPaid, Ware.isBought);
    }

    /// <summary>
    /// The price is only the picture of the question, yet Enter must look at it: gold gets "yes",
    /// while crystal and credit leave the answer empty, so neither callback has run.
    /// </summary>
    [Theory]
    [InlineData("gold", "yes")]
    [InlineData("crystal", "")]
    [InlineData("credit", "")]
    public void Enter_says_yes_to_no_price_in_credit_or_crystals(string currency, string expected)
    {
        using var game = AtHome();
        var answer = "";
        DialogConfirm.Show("Buy it?", () => answer = "yes", () => answer = "no", picture: () => new PriceTag(currency, 5));
        PressEnter(game);
        Assert.Equal(expected, answer);
    }

    /// <summary>
    /// Crystals shown as a reward cell are no price tag, so the rule against paying with them must
    /// not hold Enter back.
    /// </summary>
    [Fact]
    public void Enter_says_yes_to_crystals_that_are_a_gift()
    {
        using var game = AtHome();
        var answer = "";
        DialogConfirm.Show("Ask for it?", () => answer = "yes", picture: static () => RewardLook.Cell(TypeRewardAll.CRYSTAL, 1, 150));
        PressEnter(game);
        Assert.Equal("yes", answer);
    }

    [Fact]
    public void Tab_leads_where_Enter_leads_past()
    {
        using var game = AtHome();
        UIRecommendPlay.Show(TypeRecommendPlay.Tournament);
        PressTab(game);
        Assert.Equal("Tournament", WaitScene.Instance.nameSceneNext);
    }

    /// <summary>
    /// Without a no callback Tab closes the question silently. With one, leaving would count as an
    /// answer, so the question stays open. Answer serves for both yes and no and would betray
    /// either.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Tab_leaves_only_a_question_whose_no_does_nothing(bool hasNo)
    {
        using var game = AtHome();
        var hasAnswered = false;
        DialogConfirm.Show("Buy it?", Answer, hasNo ? Answer : null);
        PressTab(game);
        Assert.Equal((hasNo ? nameof(DialogConfirm) : "", false), (Open, hasAnswered));

        void Answer() => hasAnswered = true;
    }

    [Fact]
    public void Quick_presses_of_Enter_are_only_for_what_lies_on_top()
    {
        using var game = AtHome();
        var pressed = false;
        First.Instance.Show();
        First.Instance.InChildren<MainButton>().Clicked = () => pressed = true;
        DialogConfirm.Show("Read this");
        UIItemInfo.Show(TypeRewardAll.ITEM_BOMB);
        game.Settle();
        // Each round sends two presses eight steps apart. Only the top popup may go, so the second
        // press must not reach the next one; the expected stack shrinks by one name a round.
        foreach (var left in new[] { "DialogConfirm First", "First" })
        {
            for (var press = 0; press < 2; press++)
            {
                Input.PressKey(Key.Enter);
                Input.ReleaseKey(Key.Enter);
                game.Step(8);
            }
            game.Run(1);
            Assert.Equal((left, false, false), (Open, pressed, UIItemInfo.isShow));
        }
        PressEnter(game);
        Assert.True(pressed);
    }

    static void PressEnter(TestGame game) => Press(game, Key.Enter);

    static void PressTab(TestGame game)
    {
        Press(game, Key.Tab);
        Input.ReleaseKey(Key.Tab);
    }

    /// <summary>
    /// Settling first makes sure the popup on top has come in and takes keys. The key stays down
    /// afterwards, so a test that presses again must release it, as PressTab does.
    /// </summary>
    static void Press(TestGame game, Key key)
    {
        game.Settle();
        Input.PressKey(key);
        game.Run(1);
    }
}
