/*
 * Plays the dialog that comes up when a player lacks gold, crystals or pieces: its answers, what
 * it takes from the wallet, and the offer of a video that may follow a refusal. Each test opens
 * the dialog by its static methods, presses real buttons or keys through the game, and then reads
 * the saved wallet. The test framework makes a new instance for each case, so each starts with a
 * game of its own, which Dispose ends.
 */
namespace Torvane.Tests;

public sealed class BuyDialogTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static UIDialogBuyItem Dialog => UIDialogBuyItem.Instance;

    /// <summary>
    /// Read from the save and not from the screen, so a number that still counts on a page does not
    /// matter.
    /// </summary>
    static (int Gold, int Crystals) Wallet => (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl));

    [Theory]
    [InlineData("yes", "yes"), InlineData("back", "no"), InlineData("Tab", "no"), InlineData("cross", "no")]
    public void Each_way_out_gives_its_one_answer(string way, string expected)
    {
        // The answers are strung together, so a callback that runs twice gives "yesyes" and fails,
        // as does one that never runs.
        var answer = "";
        UIDialogBuyItem.Show(3, 2, () => answer += "yes", () => answer += "no");
        game.Settle();
        switch (way)
        {
            case "yes":
                Dialog.btnBuy.Click();
                // The second click comes before any frame has passed, and must not be answered
                // again.
                Dialog.btnBuy.Click();
                game.Settle();
                break;
            case "back": game.PressBack(); break;
            case "Tab":
                Input.PressKey(Key.Tab);
                game.Run(1);
                Input.ReleaseKey(Key.Tab);
                break;
            default: game.Press(Dialog.Host.InChildren<CloseButton>()); break;
        }
        Assert.Equal((expected, false), (answer, UIDialogBuyItem.hasInstance));
    }

    /// <summary>
    /// Having just the price is enough: 600 of 600 gold, 10 of 10 crystals and 0 missing pieces
    /// open no dialog.
    /// </summary>
    [Fact]
    public void Nothing_is_sold_to_who_lacks_nothing()
    {
        DecodeData.Set(GAMESTATE.GOLD, 600);
        DecodeData.Set(GAMESTATE.CRYSTAl, 10);
        UIDialogBuyItem.CallShowGoldEnough(600);
        UIDialogBuyItem.ShowNotEnoughCrystal(10);
        UIDialogBuyItem.ShowNotEnoughPieces(0);
        Assert.False(UIDialogBuyItem.hasInstance);
        // With 600 gold the dialog does open. The gold arrives before the press, so the purchase
        // has to look at the purse again: it takes no crystal and adds no gold.
        UIDialogBuyItem.CallShowGoldEnough(8000);
        DecodeData.Set(GAMESTATE.GOLD, 8000); // it has come meanwhile
        game.Press(Dialog.btnBuy);
        Assert.Equal((8000, 10), Wallet);
    }

    [Fact]
    public void Missing_gold_costs_crystals_once()
    {
        DecodeData.Set(GAMESTATE.GOLD, 600);
        DecodeData.Set(GAMESTATE.CRYSTAl, 10);
        // He lacks 7400 gold, for which 7 of his 10 crystals go; he ends with just the 8000 that
        // he needs.
        UIDialogBuyItem.CallShowGoldEnough(8000);
        Assert.True(ItemManager.isShowNotEnough);
        game.Settle();
        // Enter must not count as a press on the buy button, so the wallet is compared before the
        // real press.
        Input.PressKey(Key.Enter); // still upgrading
        game.Step();
        Input.ReleaseKey(Key.Enter);
        game.Settle();
        Assert.Equal((600, 10), Wallet);
        game.Press(Dialog.btnBuy);
        Assert.Equal((8000, 3), Wallet);
        Assert.False(ItemManager.isShowNotEnough);
        Assert.True(UIRewardAll.IsShowing());
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();

        UIDialogBuyItem.CallShowGoldEnough(16_000);
        game.Press(Dialog.btnBuy); // 8 crystals, which the player has not
        Assert.Equal((8000, 3), Wallet);
        game.PressBack();
        Assert.False(UIDialogBuyItem.hasInstance);
    }

    [Fact]
    public void No_offer_follows_the_player_to_another_screen()
    {
        game.Load("Test/Empty");
        ItemManager.ShowAdsNotEnoughGold();
        // The scene changes 0.2 seconds after the offer was asked for. The second that follows
        // gives a late one time to show itself.
        game.Run(0.2);
        WaitScene.LoadScene("Vip");
        game.Run(1);
        Assert.Equal(("Vip", false), (Scenes.Current, UIDialogBuyItem.hasInstance));
    }

    [Fact]
    public void No_offer_follows_the_player_from_the_page_on_which_he_has_turned_one_down()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        game.Load("Home");
        MatrixController.Show();
        game.Settle();
        game.Press(MatrixController.Instance.all); // for crystals that he has not
        // The first back closes the dialog, the second the page beneath it. The offer that may
        // follow a refusal must then find no page to come up on.
        game.PressBack();
        game.PressBack();
        game.Run(1);
        Assert.Equal((false, false), (MatrixController.hasInstance, UIDialogBuyItem.hasInstance));
    }

    [Fact]
    public void Who_lacks_crystals_may_have_one_a_day_for_a_video()
    {
        Web.Server = LocalWorld.Answer;
        Refuse();
        Assert.True(UIDialogBuyItem.hasInstance);
        game.Press(Dialog.btnAds);
        game.Watch();
        game.RunUntil(UIRewardAll.IsShowing, 2);
        while (UIRewardAll.GoOn())
            game.Step();
        // The same refusal brings no offer now, for the day's crystal has been given; the wallet
        // still holds just that one.
        Refuse();
        Assert.False(UIDialogBuyItem.hasInstance);
        Assert.Equal(1, Wallet.Crystals);

        // Turns down the dialog for crystals and waits a second, in which the offer of a video can
        // come up in its place.
        void Refuse()
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(50);
            game.Settle();
            game.PressBack();
            game.Run(1);
        }
    }

    [Fact]
    public void Who_sees_no_advertisements_gets_the_gold_of_a_video_at_once_and_then_waits()
    {
        DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);
        DecodeData.Set(GAMESTATE.LEVEL, 81);
        UIDialogBuyItem.CallShowGoldEnough(500);
        game.Settle();
        game.PressBack();
        Assert.True(game.RunUntil(static () => UIDialogBuyItem.hasInstance, 1));
        // No video is watched here, unlike in the test with crystals: the press alone has to pay.
        game.Press(Dialog.btnAds);
        game.Run(1);
        var gold = Wallet.Gold;
        Assert.True(gold >= 1000 && gold % 500 == 0);
        // The next video for gold is 40 minutes away, give or take two seconds for the frames that
        // have run.
        Assert.Equal(2400, (ItemManager.ReadTimestamp(GAMESTATE.SHOP_VIDEO_GOLD_CD, default) - ItemManager.Now).TotalSeconds, 2.0);
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();

        // He lacks 500 gold again, but while that time runs a refusal leads to no offer.
        UIDialogBuyItem.CallShowGoldEnough(gold + 500);
        game.Settle();
        game.PressBack();
        game.Run(1);
        Assert.False(UIDialogBuyItem.hasInstance);
    }
}
