namespace Torvane;

/// <summary>The gold that gathers while the game is closed, up to a day's worth.</summary>
public static class OfflineGold
{
    const int MostMinutes = 24 * 60, OfferedFrom = 6 * 60, MostBase = 12;
    const float WithPass = 1.2f;

    public static TimeSpan Away => ItemManager.TimeSince(GAMESTATE.TIME_OFFLINE_GOLD);

    public static int minOffline => (int)Math.Clamp(Away.TotalMinutes, 0, MostMinutes);

    /// <summary>The gold of each five minutes away.</summary>
    public static int goldBase => Math.Min(6 + ItemManager.PlayerLevel / 30, MostBase);

    public static int goldOff
    {
        get
        {
            var gold = minOffline * goldBase / 5;
            return BattlePassManager.GetBattlePassBuyed() == 1 ? (int)(gold * WithPass) : gold;
        }
    }

    /// <summary>Enough for a button of its own.</summary>
    public static bool IsOffered => minOffline >= OfferedFrom;

    /// <summary>From now on the gold gathers anew.</summary>
    public static void Restart() => ItemManager.WriteTimestamp(GAMESTATE.TIME_OFFLINE_GOLD, ItemManager.Now);
}
