namespace Torvane;

// The store. Credit grows with the days on which the player plays, and there is no other way to it. Payment and order are saved as one, so a pack that was paid
// for can always be granted.
static partial class LocalWorld
{
    sealed class Purse
    {
        public const int First = 200, EachDay = 100, Most = 10_000, KnownDays = 1000;

        public int credit = First;

        /// <summary>When the player came first.</summary>
        public DateTime day;

        /// <summary>Those that have brought their credit. Each does so once, wherever the clock has been in between.</summary>
        public List<DateTime> days = [];

        public List<Order> paid = [];

        /// <summary>The last sale that he has seen, and when he came to it.</summary>
        public int saleNumber;
        public DateTime saleSeen;
    }

    [Answers("store")]
    static StoreResponse Visit(StoreRequest request)
    {
        var (purse, today) = (Keep<Purse>(), TimeOfPlayer.Date);
        var isLost = purse.day == default && request.credit != null;
        if (purse.day == default)
            (purse.day, purse.credit) = (today, request.credit ?? purse.credit);
        if (!purse.days.Contains(today))
        {
            if (purse.days.Count > 0 || today > purse.day)
                purse.credit = Math.Max(purse.credit, Math.Min(Purse.Most, purse.credit + Purse.EachDay));
            purse.days.Add(today);
            if (purse.days.Count > Purse.KnownDays)
                purse.days.RemoveAt(0);
        }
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

    /// <summary>
    /// What is cheaper on each day of a sale, in two weeks by turns: crystals, chests, tickets, doubled crystals, stones, coins of the tide, pieces.
    /// </summary>
    static readonly int[][] sales = [[1, 1, 2, 2, 3, 3, 4], [5, 5, Coins, 1, 15, 15, 1]];

    const int Coins = 6;

    /// <summary>There is a sale for a week in every second month. Whoever comes late has a week of his own.</summary>
    static StoreResponse Receipt(Purse purse)
    {
        const int Doubled = 4, MonthDay = 3, Months = 17;
        var sale = RoundOf(days: 60).Open(7);
        if (sale.Contains(Now) && purse.saleNumber != sale.Number)
            (purse.saleNumber, purse.saleSeen) = (sale.Number, Now);
        if (purse.saleNumber == sale.Number)
            sale = (sale with { Begin = Past(purse.saleSeen) }).Open(7);
        var day = sale.Contains(Now) ? (Now - sale.Begin).Days : -1;
        return new()
        {
            credit = purse.credit, paid = purse.paid,
            sale = day < 0
                ? 0
                : sales[sale.Number % 2][day] is var kind && kind == Coins && !EventCalendar.Tide(TimeOfPlayer).Contains(TimeOfPlayer) ? Doubled
                : kind,
            saleMonth = day == MonthDay && sale.Number % 2 == 1 ? (Now.Year * 12 + Now.Month) % Months + 1 : 0,
            saleEnd = Stamp(sale.End),
        };
    }
}
