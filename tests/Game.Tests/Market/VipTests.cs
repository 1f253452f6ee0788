/*
 * Covers the VIP level: how points turn into it, which perks it brings or takes away, and how its
 * page sells, pays out and is left. Most tests write VIP_POINT or set the level directly and let
 * ItemManager or InAppManager apply it. The page tests drive real scenes and popups through
 * TestGame, so they must let it run or settle between presses. Levels, energy and gifts live in
 * static game state, which is why a TestGame is created for each test and disposed after it.
 */
namespace Torvane;

public sealed class VipTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 0), InlineData(2, 1), InlineData(3, 2), InlineData(9999, 14), InlineData(10_000, 15)]
    public void The_level_follows_the_points(int points, int level)
    {
        DecodeData.Set(GAMESTATE.VIP_POINT, points);
        ItemManager.CheckVipForUpdateOnly();
        // The tuple is evaluated from left to right, so the level is read as CheckVipForUpdateOnly
        // left it, before ReCalcVip runs and has to return 0.
        Assert.Equal((level, 0), (DecodeData.Get(GAMESTATE.VIP), InAppManager.ReCalcVip()));
    }

    [Fact]
    public void Cards_that_a_level_brings_are_told_and_there_before_they_can_be_bought()
    {
        const int Shield = 0;
        // The perk text must equal what the talent itself tells for 3, so the promise on the page
        // can't drift from the card. One point then has to bring the card to level 1, with a price
        // in crystals.
        Assert.Contains(VipPerks.Of(1), static perk => perk.Text == TalentLook.Of(TalentID.SHIELD_TIME).Tell(3));
        DecodeData.Set(GAMESTATE.VIP_POINT, 1);
        InAppManager.ReCalcVip();
        Assert.Equal((1, "crystal"), (Cards.Level(Shield), Cards.Price(Shield).Currency));
    }

    [Fact]
    public void Energy_is_endless_as_soon_as_the_level_is_reached()
    {
        // SetPVPEnergy takes a change, not a total: 3 minus the present amount leaves exactly 3,
        // too little for the 5 asked for below.
        ItemManager.SetPVPEnergy(3 - ItemManager.GetPVPEnergy());
        // One point short of the threshold energy is still limited; on the threshold itself it
        // must be endless.
        DecodeData.Set(GAMESTATE.VIP_POINT, InAppManager.pointVipMax[13] - 1);
        InAppManager.ReCalcVip();
        Assert.False(EnergyTimeManager.CheckEnoughEnergy(5));
        DecodeData.Set(GAMESTATE.VIP_POINT, InAppManager.pointVipMax[13]);
        InAppManager.ReCalcVip();
        // Two large withdrawals show that the endless supply can't be drained. The ten added
        // afterwards must not turn the sign on the pill back into a number.
        ItemManager.SetPVPEnergy(-999);
        ItemManager.SetPVPEnergy(-999);
        Assert.True(EnergyTimeManager.CheckEnoughEnergy(5));
        ItemManager.SetPVPEnergy(10, default);
        UIRewardAll.ShowItem(TypeRewardAll.ENERGY, 10);
        game.Run(0.5);
        Assert.Equal("∞", Scenes.Find<CurrencyPill>().amount.Text);
    }

    [Fact]
    public void Nothing_of_endless_energy_is_left_to_who_loses_the_level()
    {
        ItemManager.SetVip(14, 15);
        game.Expect("VIP LEVEL DECREASED");
        ItemManager.SetVip(13, 15);
        ItemManager.SetPVPEnergy(-10);
        // Spending 10 after the fall from level 14 to 13 leaves 999 - 10 = 989, an ordinary count
        // again, with nothing waiting.
        Assert.Equal((989, 0), (ItemManager.GetPVPEnergy(), ItemManager.WaitingEnergy));
    }

    [Theory, InlineData(8), InlineData(35), InlineData(36), InlineData(120)]
    public void One_more_revive_is_told_where_there_is_one(int level)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        // The array is filled in order, so vip is left at 5 when the perks of level 5 are asked
        // for below. The revive perk must be listed exactly when level 5 gives more revives than
        // level 4 at this player level.
        int[] revives = [.. new[] { 4, 5 }.Select(static vip =>
        {
            ItemManager.vip = vip;
            return GameManager.RevivesByLevel;
        })];
        Assert.Equal(revives[1] > revives[0], VipPerks.Of(5).Any(static perk => perk.Text == LocalizationManager.GetLocalizedValue("vip_revive")));
    }

    [Fact]
    public void What_is_bought_above_the_page_shows_on_it_and_its_gifts_follow_one_another()
    {
        Web.Server = LocalWorld.Answer;
        Credit.Have(500);
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        InAppManager.Visit();
        game.Load("Vip");
        game.Step(2);
        var page = VipController.instance;
        // Before the purchase the page stands at level 1 and offers the shop instead of a claim.
        Assert.Equal((1, true, false), (page.index, page.btnShop.Host.Active, page.btnClaim.Host.Active));
        game.Press(page.btnShop);
        InAppManager.PurchaseProduct("crystal3", 110, IapStatus.BuyItem);
        game.Press(DialogConfirm.Instance.YesButton);
        game.Step(3);
        while (UIRewardAll.GoOn())
        {
        }
        game.Run(1); // the result fades
        game.Press(DialogGetVipPoint.Instance.btnDetail);
        game.Run(1);
        // The detail button must lead back to the very page that lay beneath, with the shop
        // closed, and not load a second one. The next arrow stays hidden while gifts wait:
        // claiming level 1 moves the page to 2, and claiming 2 leaves it there and shows the
        // arrow.
        Assert.Equal((page, false, false), (VipController.instance, DialogInapp.hasInstance, page.next.Host.Active));
        foreach (var level in new[] { 1, 2 })
        {
            Assert.Equal(level, page.index);
            game.Press(page.btnClaim);
            while (UIRewardAll.GoOn())
            {
            }
        }
        Assert.Equal((2, true), (page.index, page.next.Host.Active));
    }

    [Fact]
    public void Nothing_that_lay_over_a_screen_comes_along()
    {
        game.Load("Home");
        UIChestController.Show();
        DialogGetVipPoint.Show(2);
        game.Settle();
        game.Press(DialogGetVipPoint.Instance.btnDetail);
        Assert.True(game.RunUntil(static () => VipController.instance != null, 5));
        // Both popups were open when the scene changed, so the stack would still hold them if they
        // had come along.
        Assert.Empty(ZELPlugins.PopupManager.Instance.popupStacks);
    }

    [Theory, InlineData("tab_items"), InlineData("tab_packs"), InlineData("tab_wheel"), InlineData("btn_chests")]
    public void Back_leads_to_the_page_on_which_the_player_has_bought(string tab)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        game.Load("Home");
        // The tabs of the shop and of the chests are searched as one list, since the names in the
        // cases come from both places.
        TabAttribute.Of(Place.Shop).Concat(TabAttribute.Of(Place.Chests)).First(page => page.Name == tab).Press();
        game.Settle();
        DialogGetVipPoint.Show(2);
        game.Settle();
        game.Press(DialogGetVipPoint.Instance.btnDetail);
        Assert.True(game.RunUntil(static () => VipController.instance != null, 5));
        game.Settle();
        game.PressBack();
        Assert.True(game.RunUntil(static () => ZELPlugins.PopupManager.Instance.Top != null, 5));
        // Back has to reopen the popup with the same tab lit, not just return to the scene.
        Assert.Equal(tab, ZELPlugins.PopupManager.Instance.Top.Host.InChildren<FootBar>().Lit);
    }

    [Fact]
    public void Each_level_gives_its_gift_once()
    {
        DecodeData.Set(GAMESTATE.VIP_POINT, 10_000);
        game.Load("Vip");
        game.Step(2);
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        // Claiming twice at every level shows that the second click pays nothing, as the totals
        // would otherwise exceed 66,000 gold and 147 crystals. Gold is measured as a difference,
        // crystals as the whole purse.
        for (var level = 15; level >= 1; level--)
        {
            VipController.instance.index = level;
            VipController.instance.ClickClaim();
            VipController.instance.ClickClaim();
            UIRewardAll.GoOn();
            UIRewardAll.GoOn();
        }
        Assert.Equal((66_000, 147, false), (DecodeData.Get(GAMESTATE.GOLD) - gold, DecodeData.Get(GAMESTATE.CRYSTAl), VipRewards.IsWaiting));
        Assert.True(ItemManager.GetShieldUnlocked_LA() && ItemManager.GetBombUnlocked_Dragonfire() && Inventory.GetUnlockShipSkin(8, 4));
        Assert.All(Enumerable.Range(ItemManager.FirstVipEmote, ItemManager.VipEmotes), static emote => Assert.Equal(1, ItemManager.GetEmote(emote)));
    }
}
