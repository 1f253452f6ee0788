using System.Globalization;

namespace Torvane;

/// <summary>What the store sells, and for how much credit. Credit is counted in hundredths.</summary>
static class Product
{
    static readonly Dictionary<string, int> prices =
        TuningTable.Rows("Products").ToDictionary(static row => row[0], static row => (int)(decimal.Parse(row[1], CultureInfo.InvariantCulture) * 100));

    /// <summary>Null for what is not sold.</summary>
    public static int? Price(string product) => product != null && prices.TryGetValue(product, out var price) ? price : null;

    /// <summary>"4.99".</summary>
    public static string Write(int credit) => (credit / 100m).ToString("0.00", CultureInfo.InvariantCulture);
}
