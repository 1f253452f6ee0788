namespace Torvane;

/// <summary>
/// How long the player was away from the game. A week or more stands until he is welcomed back, however often he has started the game by then. What is
/// remembered only moves on, so that no clock brings an absence twice.
/// </summary>
static class Absence
{
    const string LastPlay = "LastPlay";
    const int Long = 7;

    /// <summary>Whole days.</summary>
    static int Days => (ItemManager.Now - ItemManager.ReadTimestamp(LastPlay, ItemManager.Now)).Days;

    /// <summary>The player is here.</summary>
    public static void Note()
    {
        if (Days < Long)
            Remember();
    }

    /// <summary>Answers with its days, once.</summary>
    public static int End()
    {
        var days = Days;
        Remember();
        return days;
    }

    static void Remember()
    {
        var now = ItemManager.Now;
        if (now > ItemManager.ReadTimestamp(LastPlay, DateTime.MinValue))
            ItemManager.WriteTimestamp(LastPlay, now);
    }
}
