namespace Torvane;

/// <summary>The latest values of what tells one kind of player from another, such as "lv" for levels won late in the campaign.</summary>
public static class DataProcess
{
    const int Kept = 5;

    public static void SetDataParams(string key, int value)
    {
        if (value == 0)
            return;
        var values = WKEncryptedData.GetString(key).Split(',', StringSplitOptions.RemoveEmptyEntries);
        WKEncryptedData.SetString(key, string.Join(',', [.. values.TakeLast(Kept - 1), $"{value}"]));
    }
}
