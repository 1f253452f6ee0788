namespace Torvane;

/// <summary>What opens something instead of filling a purse.</summary>
static class Passes
{
    const string DaysOfDuels = "DuelPassDays";

    [Grants(IapStatus.SkipAds)]
    static void SkipAds(Purchase purchase) => DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);

    /// <summary>For this day.</summary>
    [Grants(IapStatus.PVPPassPremium)]
    static void DuelPass(Purchase purchase)
    {
        Stored.NoteDay(DaysOfDuels);
        WKEncryptedData.SetInt(GAMESTATE.PVP_REWARD_PREMIUM_PASS, 1);
    }

    /// <summary>By a clock that was ahead the day was over.</summary>
    [Each(Turn.Back, 21)]
    static void GoOn()
    {
        if (Stored.IsDayNoted(DaysOfDuels))
            WKEncryptedData.SetInt(GAMESTATE.PVP_REWARD_PREMIUM_PASS, 1);
    }

    [Grants(IapStatus.TorvanePass)]
    static void TorvanePass(Purchase purchase) => OnlineQuestManager.SetBattlePassBuyed(1);
}
