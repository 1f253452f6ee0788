/*
 * Records purchases that unlock something by storing one flag each; the handlers read nothing from
 * the purchase, and the duel pass also notes the day it was paid.
 */
namespace Torvane;

/// <summary>What opens something instead of filling a purse.</summary>
static class Passes
{
    [Grants(IapStatus.SkipAds)]
    static void SkipAds(Purchase purchase) => DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);

    [Grants(IapStatus.PVPPassPremium)]
    static void DuelPass(Purchase purchase)
    {
        WKEncryptedData.SetInt(GAMESTATE.PVP_REWARD_PREMIUM_PASS, 1);
        Stored.NoteDay(PvPSeason.PaidDays);
    }

    [Grants(IapStatus.TorvanePass)]
    static void TorvanePass(Purchase purchase) => OnlineQuestManager.SetBattlePassBuyed(1);
}
