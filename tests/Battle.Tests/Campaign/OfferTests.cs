/*
 * Loses a battle on paper and checks which offer the gameplay screen puts before the result. Lost
 * loads the level with a given progress and number of days played, and ItemManager.typeInappShow
 * holds the place in the order of offers, which CheckShowInapp moves on. Tests that need a boss
 * pack also set credit, a local server and the shop before they ask for the offer.
 */
namespace Torvane;

/// <summary>What is offered before a result. The result always follows.</summary>
public class OfferTests
{
    static UIGameplay Screen => UIGameplay.instance;

    static TestGame Lost(int level, int days = 2)
    {
        var game = new TestGame();
        GameManager.levelScene = 1;
        DecodeData.Set(GAMESTATE.LEVEL, level);
        WKEncryptedData.SetInt("DayTotalPlay", days);
        game.Load("Level");
        game.Step(2);
        AdmobManager.Instance.handler = new("i", -1, 0);
        return game;
    }

    [Theory]
    [InlineData(12, 0)]
    [InlineData(13, 1)]
    public void Offers_begin_after_the_twelfth_level(int level, int offer)
    {
        using var game = Lost(level);
        Screen.ShowInappPopup(0);
        Assert.Equal(offer, ItemManager.typeInappShow);
        // Closes the popups one after another until none is left to hide; the lose dialog has to
        // be there after the last one.
        while (ZELPlugins.PopupManager.Instance.SequenceHidePopup())
            game.Settle();
        Assert.True(Screen.dialogLose.Active);
    }

    [Fact]
    public void Each_battle_goes_one_step_on_in_the_order_of_offers()
    {
        using var game = Lost(20);
        var offers = new List<int>();
        for (var i = 0; i < 3; i++)
        {
            Screen.CheckShowInapp(0, false);
            offers.Add(ItemManager.typeInappShow);
        }
        // The place in the order is kept between the calls, and 2 is passed over for this player.
        Assert.Equal([1, 3, 4], offers);
    }

    /// <summary>The button of the offer lies where the one was with which he gave up.</summary>
    [Fact]
    public void Who_presses_twice_after_a_defeat_buys_nothing()
    {
        using var game = Lost(32, days: 4);
        Credit.Have(5000);
        Web.Server = LocalWorld.Answer;
        InAppManager.Visit();
        game.Run(0.2);
        ItemManager.typeInappShow = 3;
        Screen.CheckShowInapp(0, false);
        game.Run(0.5);
        var buy = DialogBossPack.Instance.InChildren<OfferFrame>().buy;
        // Presses the screen where the button lies, half a second after the offer was asked for.
        // The press must have no effect yet, while the same button answers 0.6 seconds later.
        Input.Press(buy.Transform.ToWorld(buy.Rect.Middle));
        game.Step(2);
        Input.Release();
        game.Step(2);
        Assert.False(DialogConfirm.hasInstance);
        game.Run(0.6);
        game.Press(buy);
        Assert.True(DialogConfirm.hasInstance);
    }

    [Theory]
    [InlineData(31, 2, 2)] // one pack for each sixteen levels
    [InlineData(32, 2, 3)]
    [InlineData(32, 2, 2, 100)] // he could not pay it
    [InlineData(200, 10, 10)]
    public void Boss_packs_come_with_the_levels(int level, int next, int nextAfterwards, int credit = 5000)
    {
        using var game = Lost(level);
        Credit.Have(credit);
        Web.Server = LocalWorld.Answer;
        InAppManager.Visit();
        game.Run(0.2);
        WKEncryptedData.SetInt("BossPackShowed2", next);
        ItemManager.typeInappShow = 3;
        Screen.CheckShowInapp(0, false);
        Assert.Equal(nextAfterwards, WKEncryptedData.GetInt("BossPackShowed2"));
    }
}
