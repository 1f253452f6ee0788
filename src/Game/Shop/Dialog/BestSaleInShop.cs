namespace Torvane;

/// <summary>The pack that is cheaper for a few days.</summary>
static class BestSaleInShop
{
    /// <summary>By pack: its product at the full price, and at that of the sale.</summary>
    static readonly Dictionary<int, (string Normal, string Sale)> products = new()
    {
        [1] = ("crystal4999", "crystal1bestsale"), [2] = ("myth12", "myth12bestsale"), [3] = ("ticket20", "ticket20bestsale"), [5] = ("stone20", "stone20bestsale"),
        [7] = ("crystal2499", "crystal7bestsale"), [8] = ("crystal9999", "crystal9bestsale"), [9] = ("crystal7499", "crystal10bestsale"),
        [10] = ("myth20", "myth20bestsale"), [11] = ("ticket50", "ticket50bestsale"), [12] = ("stone50", "stone50bestsale"),
    };

    /// <summary>Nothing while there is none.</summary>
    public static PackCard Current
    {
        get
        {
            var pack = ItemManager.packBestSaling;
            if (!products.TryGetValue(pack, out var product))
                return null;
            var time = new CountdownPill("") { Left = static () => InAppManager.SaleLeft };
            var card = new PackCard(PackTable.Of(IapStatus.BestSale, pack), product.Sale, () => InappButton.Buy(product.Sale, pack, IapStatus.BestSale), Text("title_special_offer"), time);
            card.buy.Add(new Ribbon(InappButton.Saving(product.Sale, product.Normal)).Pin(1, 1).At(12, 14).Floating());
            return card;
        }
    }
}
