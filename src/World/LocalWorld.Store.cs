namespace Torvane;

// The store. Credit grows with the days on which the player plays, and there is no other way to it. Payment and order are saved as one, so a pack that was paid
// for can always be granted.
static partial class LocalWorld
{
    sealed class Purse
    {
        public const int First = 200, EachDay = 100, Most = 10_000;

        public int credit = First;
        public DateTime day;
        public List<Order> paid = [];
    }

    [Answers("store")]
    static StoreResponse Visit(StoreRequest request)
    {
        var purse = Keep<Purse>();
        var isLost = purse.day == default && request.credit != null;
        if (purse.day == default)
            (purse.day, purse.credit) = (Now.Date, request.credit ?? purse.credit);
        if (Now.Date > purse.day)
            purse.credit = Math.Max(purse.credit, Math.Min(Purse.Most, purse.credit + Purse.EachDay));
        purse.day = Now.Date; // also where the clock was ahead
        purse.paid.RemoveAll(order => request.granted?.Contains(order.id) == true);
        var receipt = Receipt(purse);
        receipt.isLost = isLost;
        return receipt;
    }

    [Answers("store.buy")]
    static StoreResponse Buy(BuyRequest request)
    {
        var purse = Keep<Purse>();
        if (request.order is not { id: { Length: > 0 } id } order || Game.Price(order.product) is not { } price)
            return new() { status = 400 };
        if (!purse.paid.Exists(paid => paid.id == id))
        {
            if (purse.credit < price)
                return new() { status = StoreResponse.TooDear, credit = purse.credit };
            purse.credit -= price;
            purse.paid.Add(order);
        }
        return Receipt(purse);
    }

    /// <summary>Crystals are cheaper for a week in every second month.</summary>
    static StoreResponse Receipt(Purse purse)
    {
        const int Crystals = 7;
        var sale = Round.At(Now, days: 60).Open(7);
        return new()
        {
            credit = purse.credit, paid = purse.paid,
            sale = sale.Contains(Now) ? Crystals : 0, saleEnd = new DateTimeOffset(sale.End).ToUnixTimeMilliseconds(),
        };
    }
}
