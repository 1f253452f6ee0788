/*
 * Builds the reward tracks once, when the class is initialised, and keeps the stored totals and
 * paid flags behind them. The Complete methods add to a total, and each track is handed the getter
 * that reads its total and a test of whether it is open. The purchase handlers set the flags which
 * that test reads for the paid tracks. Energy keys contain GAMESTATE.nameMiniEvent and are put
 * together at each call, so another event name means another total, claim state and paid flag; the
 * other keys carry no event name.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

// Gifts for what the player has done since he began: levels won, energy and crystals used, and credit spent.
public static partial class NewbieEventManager
{
    public const int CampaignTabs = 4;

    const string ANIVERSARY_PURCHASE_SPEND_CASH = "AniversaryPurchase_SpendCash", TRVKGIFTS_TOTAL_CRYSTAL = "TRVKGifts_TotalCrystal";

    /// <summary>
    /// Shared by the energy, crystal and credit tracks, which pick a gift by the index of the step.
    /// It has to stay above those tracks, because static fields are initialised in the order they
    /// are written.
    /// </summary>
    static readonly PackItem[] gifts =
    [
        new(NORMAL_CHEST, 1), new(TICKET_MINISHIP, 2), new(CRYSTAL, 3), new(GOLD, 5000), new(EPIC_CHEST, 1), new(CRYSTAL, 5), new(MYTHICAL_CHEST, 1),
    ];

    /// <summary>
    /// No list may be longer than gifts, or building its track fails with an index out of range.
    /// Credit is in hundredths, so the first step of 500 is 5.00.
    /// </summary>
    static readonly int[] energySteps = [25, 50, 75, 100, 200, 400, 800], crystalSteps = [100, 300, 600, 1000], creditSteps = [500, 2000, 5000, 10000];

    /// <summary>Each tab is bought by itself.</summary>
    public static readonly RewardTrack[] ClearedCampaignQuests = [.. Enumerable.Range(0, CampaignTabs).Select(CampaignTab)];

    /// <summary>While its event runs.</summary>
    public static readonly RewardTrack
        ConsumeEnergyQuest = Energy(1, 0, static () => true),
        ConsumeEnergyPaidQuest = Energy(3, 1, GetIsConsumeEnergyPaid);

    public static readonly RewardTrack SpendCrystalQuests = new(UpdateProfileMessageId.ClaimSpendCrystalQuest, static () =>
        "TRVKGift_Quest_IsClaimed", GetTotalSpendCrystal, static () => true,
        [.. crystalSteps.Select(static (need, step) => new RewardTrack.Step(need, gifts[step]))]);

    public static readonly RewardTrack AniversaryQuests = new(UpdateProfileMessageId.ClaimAniversaryPurchaseQuest, static () =>
        "AniversaryPurchase_Quest_IsClaimed", GetTotalRechargeMoney, static () => true,
        [.. creditSteps.Select(static (need, step) => new RewardTrack.Step(need, gifts[step], new(GOLD, 2000)))]);

    /// <summary>Credit, in hundredths.</summary>
    public static int GetTotalRechargeMoney() => DecodeData.Get(ANIVERSARY_PURCHASE_SPEND_CASH);
    public static void CompleteAniversaryQuest(int credit) => Stored.AddCode(ANIVERSARY_PURCHASE_SPEND_CASH, credit);

    public static int GetTotalSpendCrystal() => DecodeData.Get(TRVKGIFTS_TOTAL_CRYSTAL);
    public static void CompleteSpendCrystalQuest(int crystals) => Stored.AddCode(TRVKGIFTS_TOTAL_CRYSTAL, crystals);

    public static void CompleteConsumeEnergyQuest(int energy) => Stored.AddCode(GAMESTATE.CONSUME_ENERGY_TOTAL_ENERGY + GAMESTATE.nameMiniEvent, energy);

    public static bool GetIsConsumeEnergyPaid() => DecodeData.Get(GAMESTATE.CONSUME_ENERGY_IS_PAID + GAMESTATE.nameMiniEvent) == 1;

    /// <summary>Gives what was reached and not claimed, once the event is over. Nothing is left to be paid in gold.</summary>
    internal static int GiveRestOfEnergy(Present present)
    {
        ConsumeEnergyQuest.GiveRest(present);
        ConsumeEnergyPaidQuest.GiveRest(present);
        return 0;
    }

    public static bool GetIsClearedCampaignTabPaid(int tab) => DecodeData.Get(GAMESTATE.CLEAREDCAMPAIGN_TAB_IS_PAID + tab) == 1;

    [Grants(IapStatus.ClearedCampaign)]
    static void UnlockCampaignTab(Purchase purchase) => DecodeData.Set(GAMESTATE.CLEAREDCAMPAIGN_TAB_IS_PAID + purchase.Extra, 1);

    /// <summary>Bought when their event is over they are worth crystals. An order of an older game names no week, and is good for any that has them.</summary>
    [Grants(IapStatus.ConsumeEnergy)]
    static void UnlockEnergyGifts(Purchase purchase)
    {
        // Extra carries the version of the event the order was made for, and 0 stands for an order
        // that names none.
        var isInTime = purchase.Extra == GAMESTATE.versionMiniEvent
            || purchase.Extra == 0 && EventCalendar.MiniOf(ItemManager.Now).Contains(MiniEvent.CONSUME_ENERGY);
        if (isInTime && !MiniEvents.IsOver)
            DecodeData.Set(GAMESTATE.CONSUME_ENERGY_IS_PAID + GAMESTATE.nameMiniEvent, 1);
        else
            purchase.Give(CRYSTAL, 60);
    }

    [Tests("Gifts for levels, energy, crystals and credit")]
    static (string, Action)[] TestsOfTracks() =>
    [
        ("None claimed", static () => Array.ForEach([.. ClearedCampaignQuests, ConsumeEnergyQuest, ConsumeEnergyPaidQuest, SpendCrystalQuests, AniversaryQuests],
            static track => track.Reset())),
        ("20 energy used", static () => CompleteConsumeEnergyQuest(20)),
    ];

    /// <summary>Fifty levels, with gifts at every tenth.</summary>
    static RewardTrack CampaignTab(int tab)
    {
        // Tab 1 has its steps at 60, 70, 80, 90 and 100 levels, each with 60 crystals, 20,000 gold
        // and 3 stones. The stone's kind is counted on from EVOLVE_STONE_2, so the order of the
        // enum matters here.
        const int Levels = 50, Steps = 5;
        var rank = tab + 1;
        return new(UpdateProfileMessageId.ClaimClearedCampaignQuest, () => GAMESTATE.CLEAREDCAMPAIGN_QUEST_IS_CLAIMED + tab,
            static () => ItemManager.LevelsWon, () => GetIsClearedCampaignTabPaid(tab),
        [
            .. Enumerable.Range(1, Steps).Select(step => new RewardTrack.Step(tab * Levels + step * Levels / Steps,
                new(CRYSTAL, 30 * rank), new(GOLD, 10_000 * rank), new(EVOLVE_STONE_2 + rank, 3))),
        ]);
    }

    /// <summary>
    /// At 100 energy the free track gives 5,000 gold and the paid one 15,000. The column keeps
    /// their claims apart, while both read the same total.
    /// </summary>
    static RewardTrack Energy(int times, int column, Func<bool> isOpen) => new(UpdateProfileMessageId.ClaimConsumeEnergyQuest,
        () => GAMESTATE.CONSUME_ENERGY_QUEST_IS_CLAIMED + GAMESTATE.nameMiniEvent + column + "_",
        static () => DecodeData.Get(GAMESTATE.CONSUME_ENERGY_TOTAL_ENERGY + GAMESTATE.nameMiniEvent), isOpen,
        [.. energySteps.Select((need, step) => new RewardTrack.Step(need, gifts[step] with { Amount = times * gifts[step].Amount }))]);
}
