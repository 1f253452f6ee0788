using System.Globalization;

namespace Torvane;

/// <summary>What the store sells, and for how much credit. Credit is counted in hundredths.</summary>
static class Product
{
    static readonly Dictionary<string, (int Price, int Usual)> prices =
        TuningTable.ByKey("Products", static row => row[0], static row => (row.Read(1, Read), row.Read(row[2] == "" ? 1 : 2, Read)));

    /// <summary>Null for what is not sold.</summary>
    public static int? Price(string product) => product != null && prices.TryGetValue(product, out var price) ? price.Price : null;

    /// <summary>What the shop takes for as much, where an offer is cheaper; else its own price.</summary>
    public static int Usual(string product) => product != null && prices.TryGetValue(product, out var price) ? price.Usual : 0;

    /// <summary>In percent of what the shop takes for as much.</summary>
    public static int Saving(string product) => Usual(product) is > 0 and var usual ? (int)Math.Round(100 - 100.0 * (Price(product) ?? 0) / usual) : 0;

    static int Read(string price) => (int)(decimal.Parse(price, CultureInfo.InvariantCulture) * 100);

    /// <summary>"4.99".</summary>
    public static string Write(int credit) => Decimal(credit / 100.0, "0.00");
}
