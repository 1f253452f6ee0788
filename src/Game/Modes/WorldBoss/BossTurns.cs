namespace Torvane;

/// <summary>How often the player may fight the world boss: a few flights that come back with the time, one for a video, and more for gold.</summary>
static class BossTurns
{
    const int FirstQuickVip = 11, GoldPerMinute = 1000, Free = 0, Bought = 1;
    const string Turns = "TotalTurnPlayBossMode", Next = "IntervalTime", Flown = "TimePlayBossWorld", Video = "FreeTurnByVideo", NextVideo = "TimeAcceptActiveAds", Turn = "world-boss";

    static readonly TimeSpan longestPause = TimeSpan.FromMinutes(30);

    static DateTime Now => TimeFromToGoogle.UtcNow;

    static TimeSpan Pause => ItemManager.vip < FirstQuickVip ? longestPause : longestPause / 2;

    public static int Most => ItemManager.vip < FirstQuickVip ? 3 : 5;

    /// <summary>Those that have come back since the last question are there.</summary>
    public static int Left
    {
        get
        {
            var left = WKEncryptedData.GetInt(Turns, Most);
            var next = NextAt;
            if (left >= Most || next > Now)
                return left;
            var come = 1 + (int)((Now - next) / Pause);
            WKEncryptedData.SetInt(Turns, left = Math.Min(Most, Stored.Sum(left, come)));
            NextAt = next + come * Pause;
            return left;
        }
    }

    public static TimeSpan UntilNext => NextAt - Now is { Ticks: > 0 } left ? left : TimeSpan.Zero;

    /// <summary>For a flight at once: the longer the next one is away, the dearer.</summary>
    public static int Price => Math.Max(1, (int)UntilNext.TotalMinutes) * GoldPerMinute;

    /// <summary>The first one each time a new boss comes, and then one now and then.</summary>
    public static bool IsVideoOffered => Left == 0 && (WKEncryptedData.GetInt(Video) == 0 || Read(NextVideo) <= Now);

    static DateTime NextAt
    {
        get => Read(Next);
        set => TimeFromToGoogle.WriteTimeStamp(Next, value);
    }

    public static void Renew()
    {
        WKEncryptedData.SetInt(Turns, Most);
        WKEncryptedData.SetInt(Flown, 0);
        WKEncryptedData.SetInt(Video, 0);
    }

    /// <summary>Takes one for a battle.</summary>
    public static void Take()
    {
        AnalysticManager.LogEvent("PlayBossWorld", $"{WKEncryptedData.GetInt(Flown)}");
        var left = Left;
        if (left == Most)
            NextAt = Now + Pause;
        WKEncryptedData.SetInt(Turns, Math.Max(0, left - 1));
        CountFlight(left > Most ? Bought : Free);
    }

    /// <summary>Pays for one with gold. The next that comes by itself is as far away as ever then.</summary>
    public static bool TryBuy()
    {
        if (!GoldInapp.TryPayGold(Price, SpendGold.BossWorld))
            return false;
        AnalysticManager.LogEvent("PlayBossWorldPlayNow", $"{WKEncryptedData.GetInt(Flown)}");
        NextAt = Now + Pause;
        CountFlight(Bought);
        return true;
    }

    /// <summary>Gives the turn of a flight back that the program did not survive. One that was bought comes beside all others.</summary>
    public static void TakeBack()
    {
        foreach (var (kind, _) in BattleFare.TurnsBack(Turn))
            if (kind == Bought || Left < Most) // earlier versions wrote the same for all
                WKEncryptedData.SetInt(Turns, Left + 1);
    }

    /// <summary>A video was seen to its end.</summary>
    public static void GiveForVideo()
    {
        WKEncryptedData.SetInt(Video, 1);
        WKEncryptedData.SetInt(Turns, Math.Max(1, Left));
        TimeFromToGoogle.WriteTimeStamp(NextVideo, Now + longestPause);
    }

    /// <summary>The way to the next one only begins after the first battle, however long that took.</summary>
    public static void EndBattle(bool isWon)
    {
        if (isWon ? Left <= 2 : Left == Most - 1)
            NextAt = Now + Pause;
    }

    /// <summary>A time that is too far away was written while the clock was ahead: it has come.</summary>
    static DateTime Read(string key) => TimeFromToGoogle.ReadTimeStamp(key, Now) is var time && time > Now + longestPause ? Now : time;

    static void CountFlight(int kind)
    {
        BattleFare.TakeTurn(Turn, kind);
        AnalysticManager.PlayMode(ModePlay.BossWorld, 1);
        WKEncryptedData.SetInt(Flown, WKEncryptedData.GetInt(Flown) + 1);
    }
}
