/*
 * Shows how rewards are given, explained and sold, with the wallet's bar above most of the popups.
 * Most pages go through Page, which joins PopupPages.Page and the bar, and many of their actions
 * call Grant to pay out and then show a list of rewards. The pages that play on by themselves hang
 * a timer on the page's PopupPages.Opener. Icons, Achievements and Stages build a screen of their
 * own instead of opening a popup. The names of the rewards stand alone thanks to the static using
 * of TypeRewardAll.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The gallery's pages on rewards, energy and the popups that sell. Each opens its own at once, and again by its button.</summary>
static class RewardPages
{
    [GalleryPage("Rewards/Gold")]
    static SceneObject Gold() => Page(static () => Grant((GOLD, 12500)));

    [GalleryPage("Rewards/One of each currency")]
    static SceneObject Currencies() => Page(static () => Grant((GOLD, 3000), (CRYSTAL, 25), (ENERGY, 20)));

    [GalleryPage("Rewards/Nine and a video")]
    static SceneObject Nine() => Page(static () =>
    {
        Grant((GOLD, 800), (CRYSTAL, 5), (ITEM_BOMB, 3), (EPIC_CHEST, 1), (SKIN_SHIP_13, 0),
            (EVOLVE_STONE_4, 12), (PILOT7, 0), (SUPER_WING_5, 0), (TICKET_MATRIX, 2));
        // The video offer belongs to the reward popup, so it comes after Grant has opened that.
        // Again() only makes the iterator here; none of its body runs until the iterator is
        // stepped.
        UIRewardAll.ShowVideoX2(Again(), PlacementName.X2Reward, false);
    });

    [GalleryPage("Rewards/Every family")]
    static SceneObject Families() =>
        Page(static () => Grant((GOLD, 5000), (CRYSTAL, 12), (ENERGY, 10), (PIECE, 4), (ITEM_SUPER, 2), (ITEM_LIFE, 1), (NORMAL_CHEST, 3), (MYTHICAL_CHEST, 1),
        (ZAROZED_KEY, 1), (SPIN, 2), (COIN_EVENT, 1500), (EVOLVE_STONE_7, 8), (CARD_DAMAGE_GOLD, 1),
        (TALENT_BOMB, 1), (EXPERT_AMPLIFIER, 1), (TWIN_POWER_3, 0), (SUPER_WING_8, 0),
        (PILOT12, 0), (DRONE4_SKIN2, 0), (SHIP_9, 0), (SKIN_SHIP_25, 0),
        (SHIP_COSTUME_HALLOWEEN_4, 0), (GOLDEN_SHIP7, 0), (EMOTE_3, 0), (ZAROZED_PARTGOLDEN12, 1)));

    /// <summary>
    /// The three static values describe the pieces to the popup, so they are set before Grant shows
    /// it. A skin is no currency, so Grant pays out nothing here.
    /// </summary>
    [GalleryPage("Rewards/Pieces of a skin")]
    static SceneObject Pieces() => Page(static () =>
    {
        (UIRewardAll.isShowPiece, UIRewardAll.needMorePeace, UIRewardAll.shipPieceType) = (true, 13, 2);
        Grant((SKIN_SHIP_23, 4));
    });

    /// <summary>Claims by itself, so that the way to the wallet can be seen.</summary>
    [GalleryPage("Rewards/In a row")]
    static SceneObject InARow()
    {
        var page = Page(static () =>
        {
            // All three grants run at once when the page opens, so the wallet has its 2400 + 600 =
            // 3000 gold from the start, while the popups are gone through one at a time.
            Grant((GOLD, 2400), (CRYSTAL, 6));
            Grant((SHIP_7, 0));
            Grant((GOLD, 600), (ENERGY, 15), (ITEM_LIFE, 2));
        });
        // The timer belongs to the page's own Opener and stands in for the player's tap every 1.8
        // seconds.
        page.Get<PopupPages.Opener>().Every(1.8f, 1.8f, static () => UIRewardAll.GoOn());
        return page;
    }

    [GalleryPage("Rewards/Subscription")]
    static SceneObject Subscription() =>
        Page(static () => UIRewardAll.ShowItem([(int)GOLD, (int)ITEM_POWER, (int)ITEM_SUPER],
            [4000, 1, 1], isRewardSub: true, typeSub: 1, timeSub: "5:7:9", dayLeft: 12));

    [GalleryPage("Rewards/Notice")]
    static SceneObject Notice() => Page(static () => UIRewardAll.ShowAchivementNoti(AchivermentManager.Write(AchivermentManager.GetGoal(0))));

    [GalleryPage("Rewards/Only a flight")]
    static SceneObject Flight() => Page(static () => UIRewardAll.ShowOnlyAnimNew(SHIP_4, ITEM_BOMB, true));

    [GalleryPage("Rewards/Explained")]
    static SceneObject Explained()
    {
        TypeRewardAll[] kinds = [SKIN_SHIP_34, CRYSTAL, EVOLVE_STONE_4, TWIN_POWER_3, ITEM_BOMB_THUNDER, DRONE3_SKIN2, EXPERT_DEATH_RAY];
        var next = 0;
        var page = Page(() => UIItemInfo.Show(kinds[0]));
        // The counter is raised before it is used, so the first tick shows kinds[1], as kinds[0]
        // is already open. The remainder wraps it: with 7 kinds, the seventh tick gives 7 % 7 = 0
        // and starts again. Opening by the button shows kinds[0] but does not set the counter
        // back.
        page.Get<PopupPages.Opener>().Every(1.6f, 1.6f, () => UIItemInfo.Show(kinds[++next % kinds.Length]));
        return page;
    }

    [GalleryPage("Rewards/Icons")]
    static SceneObject Icons()
    {
        // GetValues returns the values in order of their numbers, and the range leaves out the
        // first of them.
        var kinds = Enum.GetValues<TypeRewardAll>()[1..];
        var list = new RecycledList(660, 1060, 102, static () => new ItemCell("gift", "", size: 102).Host, Fill, 8, 6) { Count = kinds.Length };
        return new Canvas("Page") { new PageBackground(), list.At(0, -30) }.Host;

        // The list uses its cells again as it scrolls, so everything that differs between rewards
        // has to be set here, or a cell would keep the look of its last one. The number shown is
        // the reward's enum value, which helps to find it in the code.
        void Fill(SceneObject row, int index)
        {
            var (cell, look) = (row.Get<ItemCell>(), RewardLook.Of(kinds[index]));
            (cell.icon.Picture, cell.Tier, cell.amount.Text) = (look.Icon, look.Tier, $"{(int)kinds[index]}");
        }
    }

    [GalleryPage("Rewards/Achievements")]
    static SceneObject Achievements()
    {
        // The counters and stored values are set before the screen is built, so that its rows find
        // them. Only the first part of what Build returns is shown.
        AchivermentManager.levelPassCampaignMode = 11;
        (AchivermentManager.timesKillboss, AchivermentManager.coutChickenKill, AchivermentManager.coutBoosterUse, AchivermentManager.playWorldBoss) = (7, 3120, 61, 1);
        WKEncryptedData.SetInt(AchivermentManager.GetId(9), 1);
        WKEncryptedData.SetInt(AchivermentManager.GetId(22), 6);
        return AchivementScreen.Build().First();
    }

    [GalleryPage("Rewards/Endless stages")]
    static SceneObject Stages() => new Canvas("Page")
    {
        new PageBackground(),
        new Row(14)
        {
            new ItemRewardEndless(1, GOLD, 2000, isClaimed: true), new ItemRewardEndless(2, EPIC_CHEST, 1), new ItemRewardEndless(3, CRYSTAL, 10, isLock: true),
            new ItemRewardEndless(4, EVOLVE_STONE_3, 20, isLock: true),
        },
    }.Host;

    [GalleryPage("Popups/Energy")]
    static SceneObject Energy() => Page(static () =>
    {
        GoldInapp.UpdateCrystal(12, CollectCrystal.GiftCode, "", true, "", TransactionSource.Cheat);
        ItemManager.SetPVPEnergy(-65);
        PopupBonusEnergy.Show();
    });

    [GalleryPage("Popups/Buy an item")]
    static SceneObject BuyItem() => Page(static () => UIDialogBuyItem.Show(3, 2, static () => ToastManager.Show("Bought"), typeBomb: 1, name: "THUNDER BOMB",
        desc: "Strikes every enemy on the screen with lightning."));

    [GalleryPage("Popups/Not enough gold")]
    static SceneObject NoGold() => Page(static () =>
    {
        GoldInapp.UpdateCrystal(12, CollectCrystal.GiftCode, "", true, "", TransactionSource.Cheat);
        // The price is counted from the gold at hand when the popup opens, so the player is 7400
        // short however much he has. NoCrystals does the same with 8 crystals.
        UIDialogBuyItem.CallShowGoldEnough(GoldInapp.gold + 7400);
    });

    [GalleryPage("Popups/Not enough crystals")]
    static SceneObject NoCrystals() => Page(static () => UIDialogBuyItem.ShowNotEnoughCrystal(GoldInapp.crystal + 8));

    [GalleryPage("Popups/Not enough pieces")]
    static SceneObject NoPieces() => Page(static () => UIDialogBuyItem.ShowNotEnoughPieces(12));

    [GalleryPage("Popups/Gold for a video")]
    static SceneObject GoldVideo() => Page(UIDialogBuyItem.ShowGoldAds);

    [GalleryPage("Popups/Crystal for a video")]
    static SceneObject CrystalVideo() => Page(UIDialogBuyItem.ShowCrystalAds);

    /// <summary>
    /// Pays out and shows the rewards. Only gold, crystals and energy are really added; other kinds
    /// are just shown, so no ship or skin is unlocked. It runs at each opening, so the button pays
    /// the currencies again.
    /// </summary>
    static void Grant(params (TypeRewardAll Kind, int Amount)[] rewards)
    {
        foreach (var (kind, amount) in rewards)
            if (kind is GOLD or CRYSTAL or ENERGY)
                RewardAllManager.UpdateRewardData(kind, amount, "", TransactionSource.Cheat, DetailSource.Event);
        UIRewardAll.ShowItem(rewards);
    }

    /// <summary>
    /// Waits a frame before it grants, so that the new popup does not open in the same step that
    /// started this. The 800 gold equal the gold among the nine.
    /// </summary>
    static IEnumerator<Wait> Again()
    {
        yield return Wait.Frame;
        Grant((GOLD, 800));
    }

    static SceneObject Page(Action open)
    {
        var page = PopupPages.Page(open);
        page.Add(GoldInapp.Bar().Host);
        return page;
    }
}
