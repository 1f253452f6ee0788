/*
 * Builds the cards that are paid in crystals and carries the exchange through. Gold, Boosters and
 * SkinPieces turn a table into cards by way of the two Card methods; the one that takes a kind
 * also pays out gold and boosters, while skin pieces bring their own payout. A click runs
 * ClickExchange, which asks, takes the crystals, hands the token of the payment to the payout,
 * saves and rebuilds the shop, in that order.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What crystals buy in the shop: gold, by how far the player is, ten boosters of a kind, and pieces of a skin.</summary>
static class ExchangeItemButton
{
    const int Ten = 10;

    /// <summary>Crystals, and the gold for them as so many times that of one; rounded down to full steps.</summary>
    static readonly (int Price, int Times, int Step, int Least)[] gold = [(1, 1, 100, 1000), (10, 12, 1000, 12_000), (100, 140, 10_000, 140_000)];

    static readonly (TypeRewardAll Kind, int Price)[] boosters =
        [(ITEM_POWER, 5), (ITEM_SHIELD, 5), (ITEM_BOMB, 5), (ITEM_SLOW, 5), (ITEM_LIFE, 8), (ITEM_SUPER, 8), (TICKET_MINISHIP, 20)];

    static readonly (int Price, int Pieces)[] skinPieces = [(50, 1), (140, 3), (300, 7)];

    public static IEnumerable<ShopCard> Gold() =>
        gold.Select(static (offer, i) => Card(GOLD, GoldFor(offer.Times, offer.Step, offer.Least),
            offer.Price, SpendCrystal.ExchangeGold, () => new Pile("gold", i + 1)));

    public static IEnumerable<ShopCard> Boosters() =>
        boosters.Where(static offer => !Booster.IsEndless(offer.Kind)).Select(static offer => Card(offer.Kind, Ten, offer.Price, SpendCrystal.ExchangeItem,
            () => new Icon("gift", 104) { Picture = RewardLook.Of(offer.Kind).Icon }));

    /// <summary>
    /// One crystal is worth the gold of five battles, at most 2500. The multiplication comes before
    /// the integer division, which cuts to the step. With 230 a battle, one is 1150: the offers
    /// give 1100, then 13,800 cut to 13,000, then 161,000 cut to 160,000. At the cap they give
    /// 2500, 30,000 and 350,000.
    /// </summary>
    public static int GoldFor(int times, int step, int least)
    {
        const int Most = 2500, Battles = 5;
        var one = Math.Min(Battles * new EndGameGoldManager().LevelToGoldReward(ItemManager.PlayerLevel, 0, 10), Most);
        return Math.Max(times * one / step * step, least);
    }

    /// <summary>Pieces of the skin of the week, each pack once. None when the player has it.</summary>
    public static IEnumerable<ShopCard> SkinPieces()
    {
        var sale = ItemManager.GetSkinMatrixSaling();
        var kind = ItemManager.GetMatrixSkin(sale);
        // Also ends without a card where the kind on sale is no ship skin; skin is set only past
        // this test.
        if (RewardName.Of(kind) is not { Family: RewardFamily.ShipSkin } skin || Inventory.GetUnlockShipSkin(skin.Owner, skin.Item))
            yield break;
        var (rank, item) = Inventory.FindMatrixItem(kind);
        var about = Text("txt_x_is", ShipName(skin.Owner, skin.Item),
            Text("txt_pieces_owned", MatrixPieces.Owned((MatrixRank)rank, item), MatrixPieces.Needed((MatrixRank)rank, item)));
        for (var i = 0; i < skinPieces.Length; i++)
        {
            // Packs count from 1. The payout runs after the loop has moved on, so it needs these
            // variables of its own turn rather than i.
            var (pack, (price, pieces)) = (i + 1, skinPieces[i]);
            var card = Card($"x{pieces}", price, SpendCrystal.ExchangeMatrix, Picture, token =>
            {
                if (ItemManager.GetSkinMatrixSaling() == sale) // else another week has begun while he was asked
                    ItemManager.SetSkinMatrixBuyed(pack, 1);
                // The pieces belong to the skin that was paid for, so the sale seen on the card is
                // passed even if the week has changed.
                ItemManager.ClaimMatrixReward(sale, pieces, token);
            }, about).WithTip(about);
            // A pack already bought stays in view with a tick, but can't be clicked.
            if (ItemManager.GetSkinMatrixBuyed(pack) != 0)
                card.Costs("check", Text("txt_owned")).Interactable = false;
            yield return card;
        }

        Icon Picture()
        {
            var picture = new Icon("gift", 112) { new Icon("piece", 50).Pin(1, 0).At(14, -4) };
            picture.Picture = RewardLook.Of(kind).Icon;
            return picture;
        }
    }

    static ShopCard Card(TypeRewardAll kind, int amount, int price, SpendCrystal reason, Func<Element> picture) =>
        Card(ItemRewardAll.ValueText(kind, amount), price, reason, picture, token =>
    {
        if (kind == GOLD)
            GoldInapp.UpdateGold(amount, CollectGold.ShopExchange, PVPType.PvP1vs1);
        else
            RewardAllManager.UpdateRewardData(kind, amount, token, TransactionSource.Exchange, DetailSource.NONE);
        UIRewardAll.ShowItem([(int)kind], [amount]);
    });

    /// <param name="picture">Makes it for the card, and for the question before the payment.</param>
    /// <param name="give">Hears the token of the payment.</param>
    /// <param name="about">What the question says besides.</param>
    static ShopCard Card(string amount, int price, SpendCrystal reason, Func<Element> picture, Action<string> give, string about = null)
    {
        // Whether the player can afford it is asked here for the card as built, and again on the
        // click, as the balance may have changed.
        return new ShopCard(picture(), amount, () => ClickExchange(Ware, price, reason, give)).Costs("crystal", $"{price}", GoldInapp.CheckCrystal(price));

        Column Ware() => new(12)
        {
            picture(), new Label(amount, 27) { Outline = 3 },
            about == null ? null : new Label(about, 23, Ink.Ice, 500, 60, wrap: true),
            new PriceTag("crystal", price, 46),
        };
    }

    static void ClickExchange(Func<Element> ware, int price, SpendCrystal reason, Action<string> give)
    {
        if (!GoldInapp.CheckCrystal(price))
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
        else
            DialogConfirm.Show(Text("txt_do_you_buy_item"), Pay, picture: ware);

        void Pay()
        {
            var token = WKUtils.NewId_FromRandomLong();
            // The balance may have shrunk while the question was open; a failed payment ends here,
            // before anything is given.
            if (!GoldInapp.TryPayCrystal(price, reason, token, TransactionSource.Exchange))
                return;
            UpdateProfileBehaviour.OnExchangeItem(reason switch { SpendCrystal.ExchangeGold => 0, SpendCrystal.ExchangeItem => 1, _ => 2 }, price, token);
            give(token);
            // Comes after both the payment and the goods are booked, so that one save covers the
            // two.
            WKEncryptedData.Save();
            DialogInapp.Refresh();
        }
    }
}
