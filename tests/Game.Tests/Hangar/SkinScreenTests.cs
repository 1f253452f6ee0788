/*
 * Plays the hangar's skin page in a test game: skins are seen, bought, merged, worn, strengthened
 * and tried in battle. Most tests store the player's goods and call Open, which loads the hangar
 * and presses through to the skin page; Show then puts one skin on view, and the asserts compare
 * the buttons with the stored data. Hangar and Skins read live singletons, so they can be used
 * once the scene has loaded. Skins count from 1, and 0 is the ship as it was built.
 */
namespace Torvane;

/// <summary>The hangar's skins, as a player presses them.</summary>
public sealed class SkinScreenTests : IDisposable
{
    readonly TestGame game = new();

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    static SkinController Skins => UIUpgradeShip.instance.skins;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The goods are stored before the scene loads, so the page starts out with them. The caller's
    /// pairs are written last and win over the level 9 and the owned ship set here.
    /// </summary>
    void Open(int ship, params (string Key, int Value)[] player)
    {
        Videos.UseUp();
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        foreach (var (key, value) in player)
            DecodeData.Set(key, value);
        game.Load("Upgrade");
        game.Run(0.3);
        Hangar.HandClickSpaceship(ship);
        game.Press(Hangar.btnSkin);
        Assert.True(Hangar.CheckSkinShow(), $"Something else took the press: {string.Join(", ", Scenes.FindAll<ZELPlugins.BasePopup>())}");
    }

    /// <summary>The buttons take their places.</summary>
    void Show(int skin)
    {
        Skins.ShowSkin(skin);
        game.Step();
    }

    [Fact]
    public void A_skin_that_nobody_can_have_yet_is_a_dark_shape()
    {
        // In a blocked entry x is the ship and y the skin. Skins 1 and 2 of ship 2 are both
        // blocked, but skin 2 is also owned, and ownership wins.
        EventConfig.instance.blockedSkins = [new() { x = 2, y = 1 }, new() { x = 2, y = 2 }];
        Open(2, (GAMESTATE.GOLD, 50_000_000), (GAMESTATE.EVOLVE_STONE + 2, 500), (GAMESTATE.SKIN + "22", 1));
        foreach (var (skin, isSecret) in new[] { (1, true), (2, false), (0, false) })
        {
            Show(skin);
            // The buy button is hidden here, so the action is called directly. The check after the
            // loop proves that it gave nothing away despite ample gold and stones.
            Skins.Feature();
            Assert.Equal((isSecret, !isSecret, false), (Skins.stage.Skin.sprShip[0].Color == Color.Black, Skins.tryNow.Host.Active, Skins.buy.Host.Active));
        }
        Assert.False(Inventory.GetUnlockShipSkin(2, 1));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Each_skin_is_seen_and_worn_by_who_has_it(bool isOwned)
    {
        foreach (var model in ShipModel.All)
        {
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(model.Number), isOwned ? 1 : 0);
            for (var skin = 1; skin <= model.BestSkin; skin++)
                DecodeData.Set($"{GAMESTATE.SKIN}{model.Number}{skin}", isOwned ? 1 : 0);
        }
        game.Load("Upgrade");
        game.Run(0.3);
        foreach (var model in ShipModel.All)
        {
            Hangar.HandClickSpaceship(model.Number);
            game.Press(Hangar.btnSkin);
            for (var skin = 1; skin <= model.BestSkin; skin++)
            {
                // The page opens on skin 0 and a press moves on by one, so the loop counter equals
                // the skin on view. After the best skin the next press comes round to 0.
                game.Press(Skins.bench.next);
                Assert.Equal((skin, isOwned, true), (Skins.indexShow, Skins.equip.Host.Active, Skins.tryNow.Host.Active));
                Assert.DoesNotContain("Localized", Skins.bench.head.title.Text + Skins.txtAbout.Text + Skins.txtSource.Text);
                if (Hangar.btnAugment.Host.Active)
                {
                    game.Press(Hangar.btnAugment);
                    Assert.Equal(GameText.Text($"desc_s{model.Number}k{skin}_aug"), UIAugment.Instance.txtAbility.Text);
                    game.PressBack();
                }
                // Without ownership there is no equip button to press, so the action is called
                // directly and must leave the worn skin at 0.
                if (isOwned)
                    game.Press(Skins.equip);
                else
                    Skins.Feature();
                Assert.Equal(isOwned ? skin : 0, ItemManager.GetSpaceshipSkinIndex(model.Number));
            }
            game.Press(Skins.bench.next); // the ship as it was built
            if (isOwned)
                game.Press(Skins.equip);
            Assert.Equal((0, 0), (Skins.indexShow, WKEncryptedData.GetInt("SkinActive" + model.Number)));
            game.PressBack();
            Assert.True(UIUpgradeShip.instance.groupMain.Active);
        }
    }

    [Fact]
    public void A_skin_that_comes_from_the_shop_can_be_worn_at_once()
    {
        Open(4);
        Show(7);
        Assert.False(Skins.equip.Host.Active);
        UIShopChrono.Show();
        game.Settle();
        // The key "47" is ship 4, skin 7. It is unlocked while the shop covers the page, and Show
        // is not called again, so the page must notice by itself on return.
        Inventory.SetUnlockShipSkin("47", 1, SkinUnlockType.Gold, "");
        game.PressBack();
        game.Settle();
        Assert.True(Skins.equip.Host.Active);
    }

    /// <summary>
    /// The player holds exactly the price but one stone too few, so the first press must fail and
    /// the confirmed one must leave both at 0. Ship 9 starts with 500 crystals and 19 stones, then
    /// gets the 20th stone and VIP level 1.
    /// </summary>
    [Theory]
    // Ship, skin, key of the money, price, stones, the VIP level that it wants.
    [InlineData(1, 1, GAMESTATE.GOLD, 100000, 10, 0), InlineData(1, 2, GAMESTATE.CRYSTAl, 150, 20, 0), InlineData(5, 1, GAMESTATE.CRYSTAl, 150, 20, 0), InlineData(9, 1, GAMESTATE.CRYSTAl, 500, 20, 1)]
    public void A_skin_is_bought_once_and_worn_at_once(int ship, int skin, string money, int price, int stones, int vip)
    {
        Open(ship, (money, price), (GAMESTATE.EVOLVE_STONE + ship, stones - 1));
        Show(skin);
        game.Press(Skins.buy); // a stone is missing, and maybe a VIP level
        Assert.Equal(vip > 0, DialogConfirm.hasInstance);
        if (vip > 0)
            game.PressBack();
        DecodeData.Set(GAMESTATE.EVOLVE_STONE + ship, stones);
        ItemManager.vip = vip;
        game.Press(Skins.buy);
        game.Settle();
        Assert.Equal([price, stones], DialogConfirm.Instance.Host.AllInChildren<PriceTag>().Select(static tag => int.Parse(tag.amount.Text.Replace(",", ""))));
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.Equal((true, 0, 0, skin),
            (Inventory.GetUnlockShipSkin(ship, skin), DecodeData.Get(money),
                DecodeData.Get(GAMESTATE.EVOLVE_STONE + ship), ItemManager.GetSpaceshipSkinIndex(ship)));
        Assert.False(Skins.buy.Host.Active);
        game.Restart();
        Assert.Equal((true, skin), (Inventory.GetUnlockShipSkin(ship, skin), WKEncryptedData.GetInt("SkinActive" + ship)));
    }

    [Fact]
    public void Two_skins_become_a_third()
    {
        // Skin 6 needs skins 2 and 4 together with 100 stones. With skin 2 alone, the key ending
        // in 22, no dialog may open.
        Open(2, (GAMESTATE.EVOLVE_STONE + 2, 100), ($"{GAMESTATE.SKIN}22", 1));
        Show(6);
        Skins.Feature();
        Assert.False(DialogConfirm.hasInstance);
        DecodeData.Set($"{GAMESTATE.SKIN}24", 1);
        game.Press(Skins.buy);
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.Equal((true, true, 0, 6),
            (Inventory.GetUnlockShipSkin(2, 6), Inventory.GetUnlockShipSkin(2, 2), ItemManager.GetEvolveStone(2), ItemManager.GetSpaceshipSkinIndex(2)));
    }

    /// <summary>
    /// The price follows ship, skin and level, and so does the currency: skin 1 of ship 12 at level
    /// 0 costs 5000 gold and one stone, its skin 3 at level 9 six pieces and five stones.
    /// </summary>
    [Theory]
    [InlineData(5, 2, 4, ResourceType.Gold, 30000, 3), InlineData(12, 3, 9, ResourceType.Piece, 6, 5), InlineData(1, 1, 0, ResourceType.Gold, 1000, 1), InlineData(12, 1, 0, ResourceType.Gold, 5000, 1)]
    public void A_stronger_skin_has_its_price(int ship, int skin, int level, ResourceType currency, int price, int stones) =>
        Assert.Equal(new ShipPrice(ship, currency, price, stones), SkinPrice.OfPower(ship, skin, level));

    [Fact]
    public void A_skin_grows_once_its_ship_is_there()
    {
        Open(8, (GAMESTATE.GOLD, 1_000_000), (GAMESTATE.EVOLVE_STONE + 8, 100), ($"{GAMESTATE.SKIN}84", 1));
        // Gold and stones suffice in both rounds, so owning the ship decides. The number serves
        // also as the level expected after the press: 0 without the ship, 1 with it.
        foreach (var isOwned in new[] { 0, 1 })
        {
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(8), isOwned);
            Show(4);
            game.Press(Skins.upgrade);
            Assert.Equal((isOwned, isOwned == 1), (ItemManager.GetPowerSkinShip(8, 4), UIUpgradeShip.CheckNotiUpgradeSkin(8)));
        }
    }

    [Fact]
    public void A_skin_grows_to_ten_and_after_its_promotion_to_thirteen()
    {
        Open(4, (GAMESTATE.GOLD, 1_000_000), (GAMESTATE.EVOLVE_STONE + 4, 100), (GAMESTATE.OVERLOAD_BALL, 15),
            ($"{GAMESTATE.SKIN}42", 1), ($"{GAMESTATE.POWER_SKIN_SHIP}42", 9));
        Assert.True(UIUpgradeShip.CheckNotiUpgradeSkin(4));
        Show(2); // it need not be worn
        game.Press(Skins.upgrade);
        game.Run(0.6);
        // The step from 9 to 10 costs 60,000 gold. The table counts from 0 with the skin first, so
        // [1][3] is skin 2 of ship 4.
        Assert.Equal((10, "10/10", 940_000, 10),
            (ItemManager.GetPowerSkinShip(4, 2), Skins.stat.value.Text, DecodeData.Get(GAMESTATE.GOLD), ItemManager.upgradeSkin[1][3]));
        Assert.False(Skins.upgrade.Host.Active);
        // At 10 the upgrade button gives way to the promotion, which takes all 15 balls and raises
        // the limit to 13 but not the level.
        game.Press(Skins.promote);
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        game.Settle();
        Assert.Equal((0, "10/13"), (NewbieEventManager.GetOverloadBall(), Skins.stat.value.Text));
        game.Press(Skins.upgrade);
        Assert.Equal((11, 1), (ItemManager.GetPowerSkinShip(4, 2), TechManager.GetTechPoint()));
    }

    [Fact]
    public void The_skin_on_trial_is_on_view_afterwards()
    {
        Open(4);
        Show(3);
        game.Press(Skins.tryNow);
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 5));
        Assert.Equal(3, PlayerController.Instance.GetCurrentShipSkin());
        GameManager.state = GameManager.State.WaitWin;
        Assert.True(game.RunUntil(static () => Scenes.Current == "Upgrade", 10));
        game.Step(2);
        // The trial skin is on view but was not put on: both the loan and the worn skin are 0.
        Assert.Equal((true, 3, 0, 0), (Hangar.CheckSkinShow(), Skins.indexShow, ItemManager.skinTryNow, ItemManager.GetSpaceshipSkinIndex(4)));
    }
}
