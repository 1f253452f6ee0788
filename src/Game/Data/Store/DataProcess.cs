using System.Globalization;

namespace Torvane;

/// <summary>The latest values of what tells one kind of player from another, such as "lv" for levels won late in the campaign.</summary>
public static class DataProcess
{
    const int Kept = 5;

    public static void SetDataParams(string key, int value)
    {
        if (value == 0)
            return;
        WKEncryptedData.SetString(key, string.Join(',', [.. GetDataParams(key).TakeLast(Kept - 1), value]));
    }

    /// <summary>The latest last.</summary>
    public static IEnumerable<int> GetDataParams(string key) => WKEncryptedData.GetString(key).Split(',', StringSplitOptions.RemoveEmptyEntries)
        .Select(static value => int.TryParse(value, CultureInfo.InvariantCulture, out var number) ? number : 0);
}
