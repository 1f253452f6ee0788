namespace Torvane;

/// <summary>Counters of how far a player has come, such as "lv" for levels won late in the campaign.</summary>
public static class DataProcess
{
    public static void SetDataParams(string key, int value)
    {
        if (value != 0)
            Stored.AddInt("Stage_" + key, value);
    }
}
