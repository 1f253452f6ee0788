/*
 * Turns two price tables into shop cards and carries out the exchange. A click first checks the
 * crystals, then asks the player, and only a yes leads to Pay, which takes the crystals, gives the
 * goods, saves, shows the reward and refreshes the shop. Gold amounts are worked out from the
 * player's level when the cards are made, and the click pays out that same amount.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What crystals buy in the shop: gold, by how far the player is, and ten boosters of a kind.</summary>
static class ExchangeItemButton
{
    const int Ten = 10;

    /// <summary>Crystals, and the gold for them as so many times that of one; rounded down to full steps.</summary>
    static readonly (int Price, int Times, int Step, int Least)[] gold = [(1, 1, 100, 1000), (10, 12, 1000, 12_000), (100, 140, 10_000, 140_000)];

    /// <summary>
    /// The price is for all ten together, not for one.
    /// </summary>
    static readonly (TypeRewardAll Kind, int Price)[] boosters =
        [(ITEM_POWER, 5), (ITEM_SHIELD, 5), (ITEM_BOMB, 5), (ITEM_SLOW, 5), (ITEM_LIFE, 8), (ITEM_SUPER, 8), (TICKET_MINISHIP, 20)];

    public static IEnumerable<ShopCard> Gold() => gold.Select(static (offer, i) => Card(GOLD, GoldFor(offer.Times, offer.Step, offer.Least), offer.Price, SpendCrystal.ExchangeGold, new Pile("gold", i + 1)));

    public static IEnumerable<ShopCard> Boosters() =>
        boosters.Select(static offer => Card(offer.Kind, Ten, offer.Price, SpendCrystal.ExchangeItem, new Icon("gift", 104) { Picture = RewardLook.Of(offer.Kind).Icon }));

    /// <summary>
    /// The gold of one is that of five battles, at most 2500. With 230 a battle it is 1150, so 12
    /// times that is 13,800 and a step of 1000 makes it 13,000. Multiplying comes before the
    /// whole-number division, or the rounding would cut more. Low levels get the least amount
    /// instead.
    /// </summary>
    public static int GoldFor(int times, int step, int least)
    {
        const int Most = 2500, Battles = 5;
        var one = Math.Min(Battles * new EndGameGoldManager().LevelToGoldReward(ItemManager.PlayerLevel, 0, 10), Most);
        return Math.Max(times * one / step * step, least);
    }

    static ShopCard Card(TypeRewardAll kind, int amount, int price, SpendCrystal reason, Element picture) =>
        new ShopCard(picture, ItemRewardAll.ValueText(kind, amount), () => ClickExchange(kind, amount, price, reason)).Costs("crystal", $"{price}", GoldInapp.CheckCrystal(price));

    static void ClickExchange(TypeRewardAll kind, int amount, int price, SpendCrystal reason)
    {
        if (!GoldInapp.CheckCrystal(price))
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
        else
            DialogConfirm.Show(Text("txt_do_you_buy_item"), Pay, picture: () => new PriceTag("crystal", price, 52));

        void Pay()
        {
            var token = WKUtils.NewId_FromRandomLong();
            // The earlier check was made before the dialog opened, so the payment itself decides:
            // if it fails, nothing is given.
            if (!GoldInapp.TryPayCrystal(price, reason, token, TransactionSource.Exchange))
                return;
            if (kind == GOLD)
                GoldInapp.UpdateGold(amount, CollectGold.ShopExchange, PVPType.PvP1vs1);
            else
                RewardAllManager.UpdateRewardData(kind, amount, token, TransactionSource.Exchange, DetailSource.NONE);
            WKEncryptedData.Save();
            UIRewardAll.ShowItem([(int)kind], [amount]);
            DialogInapp.Refresh();
        }
    }
}
