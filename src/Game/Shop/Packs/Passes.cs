namespace Torvane;

/// <summary>What opens something instead of filling a purse.</summary>
static class Passes
{
    [Grants(IapStatus.SkipAds)]
    static void SkipAds(Purchase purchase) => DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);

    /// <summary>The big event's own pass, and that of the holidays.</summary>
    [Grants(IapStatus.Event)]
    static void Event(Purchase purchase)
    {
        if (purchase.Pack == 1)
            ItemManager.SetSubEvent(1);
        else
            ItemManager.SetHalloweenPremiumRewardState(true);
    }

    [Grants(IapStatus.PVPPassPremium)]
    static void DuelPass(Purchase purchase) => WKEncryptedData.SetInt("PVP_Reward_Premium_Pass", 1);

    [Grants(IapStatus.TorvanePass)]
    static void TorvanePass(Purchase purchase) => OnlineQuestManager.SetBattlePassBuyed(1);
}
