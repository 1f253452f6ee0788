/*
 * Drives the shop dialog through its buttons and checks what the player receives and which cards
 * remain. The constructor connects the local world, sets level 30 and opens the dialog before each
 * test, so tests start with the shop on screen.
 */
namespace Torvane;

/// <summary>The shop, as a player meets it.</summary>
public sealed class ShopTests : IDisposable
{
    readonly TestGame game = new();

    public ShopTests()
    {
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        InAppManager.Visit();
        game.Step(2);
        DialogInapp.Show(3, true, null, 1);
        game.Settle();
    }

    public void Dispose() => game.Dispose();

    static DialogInapp Shop => DialogInapp.Instance;

    ShopCard Card(string price) => Shop.scrollResources.Host.AllInChildren<ShopCard>().First(card => card.price.amount.Text == price);

    [Fact]
    public void The_free_crystal_comes_once_a_day_and_the_gold_after_a_pause()
    {
        // A watched card must stop showing VIDEO, so the second pass finds the other one; together
        // they give one crystal and at least 1000 gold.
        for (var video = 0; video < 2; video++)
        {
            game.Press(Card("VIDEO"));
            game.Watch();
            game.RunUntil(UIRewardAll.IsShowing, 2);
            while (UIRewardAll.GoOn())
            {
            }
        }
        Assert.Equal((1, true), (DecodeData.Get(GAMESTATE.CRYSTAl), DecodeData.Get(GAMESTATE.GOLD) >= 1000));
        Assert.DoesNotContain(Shop.scrollResources.Host.AllInChildren<ShopCard>(), static card => card.price.amount.Text == "VIDEO");
    }

    [Fact]
    public void A_boss_pack_is_sold_once()
    {
        game.Press(Shop.page.foot.buttons[2]);
        Assert.Equal([1, 2], BossPacks.Available);
        game.Press(Shop.scrollResources.Host.InChildren<PackCard>().buy);
        game.Press(DialogConfirm.Instance.YesButton);
        game.Step(3);
        // Pack 1 has left the list, and the shop stays open after the sale.
        Assert.Equal([2], BossPacks.Available);
        Assert.True(Shop.IsShowed);
    }
}
