namespace Torvane;

/// <summary>What opens something instead of filling a purse.</summary>
static class Passes
{
    [Grants(IapStatus.SkipAds)]
    static void SkipAds(Purchase purchase) => DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);

    [Grants(IapStatus.PVPPassPremium)]
    static void DuelPass(Purchase purchase) => WKEncryptedData.SetInt("PVP_Reward_Premium_Pass", 1);

    [Grants(IapStatus.TorvanePass)]
    static void TorvanePass(Purchase purchase) => OnlineQuestManager.SetBattlePassBuyed(1);
}
