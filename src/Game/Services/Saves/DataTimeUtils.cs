using System.Globalization;

namespace Torvane;

/// <summary>Moments kept in the store under a name.</summary>
public static partial class DataTimeUtils
{
    const string Suffix = "date", Format = "yyyyMMddHHmmss";

    /// <summary>A moment that was never kept is now, and is kept.</summary>
    public static DateTime GetDate(string id)
    {
        if (DateTime.TryParseExact(WKEncryptedData.GetString(id + Suffix), Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date))
            return date;
        SetDate(id, ItemManager.Now);
        return ItemManager.Now;
    }

    public static void SetDate(string id, DateTime date) => WKEncryptedData.SetString(id + Suffix, date.ToString_yyyyMMddHHmmss());
}
