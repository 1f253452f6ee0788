/*
 * Keeps the player's coins, progress and claim marks for the big event, its sub event, the PvP
 * mini event, the Halloween pass and the Easter eggs. They are values under text keys in
 * DecodeData and WKEncryptedData. A key is put together at the call, so a getter and its setter
 * meet only while both build it alike. Some setters replace the value, others add to it through
 * Stored, whose Code helpers go with DecodeData keys and Int helpers with WKEncryptedData keys. A
 * change to one of the three coin balances also goes, negated, to EventRest.Spend.
 */
namespace Torvane;

// Currencies and progress of the live events. The keys carry the event, so a new one begins with nothing.
public partial class ItemManager
{
    /// <summary>
    /// The balance, the total won and EventRest all go by this key. With version 12 it is coin12,
    /// beside coin12Won; another prefix would leave what players hold behind under the old one.
    /// </summary>
    internal static string EventCoinKey => "coin" + GAMESTATE.version;
    internal static string SubCoinKey => GAMESTATE.SUB_EVENT_COIN + GAMESTATE.version;

    // The big event

    public static int GetEventCoin() => DecodeData.Get(EventCoinKey);

    /// <summary>All that there ever were: spending them costs no place on the board.</summary>
    public static int GetEventCoinWon() => DecodeData.Get(EventCoinKey + "Won");

    /// <summary>
    /// The value is a change, not the new balance: 50 gives coins, -30 spends them, and 0 alters
    /// neither number but is still reported.
    /// </summary>
    public static void SetEventCoin(int value, EventCoinSource source, TransactionSource sourceTrans, string bindingToken)
    {
        Stored.AddCode(EventCoinKey, value);
        EventRest.Spend(EventCoinKey, -value);
        // Only gains go into the total won. After +50 and then -30 from nothing, the balance is 20
        // and the total stays 50.
        if (value > 0)
            Stored.AddCode(EventCoinKey + "Won", value);
        // The coins are already stored when the profile is told, so an exception there is logged
        // and ends here, with the new balance in place.
        try
        {
            UpdateProfileBehaviour.OnAddEventCoin(value, EventCoinKey, source, sourceTrans, bindingToken);
        }
        catch (Exception failure)
        {
            Log.Error(failure, "OnAddEventCoin EXCEPTION");
        }
    }

    /// <summary>The coins, or the preview that a screen shows before its rewards are confirmed. Asking for the coins ends the preview.</summary>
    public static int GetSubEventCoin(bool isTemp)
    {
        var coins = DecodeData.Get(SubCoinKey);
        if (isTemp)
            return DecodeData.Get("Temp" + SubCoinKey, coins);
        // With 100 coins and a preview of 120, this returns 100 and sets the preview to 100 as
        // well. The read therefore writes, and a screen that still needs its preview must ask with
        // isTemp true.
        DecodeData.Set("Temp" + SubCoinKey, coins);
        return coins;
    }

    /// <summary>
    /// Builds on the preview and not on the coins, so several rewards pile up: from 100 coins, 20
    /// and then 5 show 125, while the stored coins stay 100.
    /// </summary>
    public static void SetTempSubEventCoin(int value) => DecodeData.Set("Temp" + SubCoinKey, Stored.Sum(GetSubEventCoin(isTemp: true), value));

    public static void SetSubEventCoin(int value)
    {
        // Asking with isTemp false takes the real coins as the base; with the preview as the base,
        // a reward already previewed would be counted twice.
        DecodeData.Set(SubCoinKey, Stored.Sum(GetSubEventCoin(isTemp: false), value));
        EventRest.Spend(SubCoinKey, -value);
    }

    public static int GetSlotEventProgress(int slotId) => DecodeData.Get(SlotKey(slotId));
    public static void SetSlotEventProgress(int value, int slotId) => DecodeData.Set(SlotKey(slotId), value);
    public static void AddSlotEventProgress(int value, int slotId, TransactionSource sourceTrans, string bindingToken) =>
        Stored.AddCode(SlotKey(slotId), value);
    public static void ClearSlotEventProgress(int slotId, TransactionSource sourceTrans) => DecodeData.Set(SlotKey(slotId), 0);

    public static int GetEventPackBuyed(int pack) => DecodeData.Get($"NumEventPack{GAMESTATE.version}{pack}");
    /// <summary>Adds to it.</summary>
    public static void SetEventPackBuyed(int pack, int delta) => Stored.AddCode($"NumEventPack{GAMESTATE.version}{pack}", delta);

    public static int GetSubEvent() => DecodeData.Get(GAMESTATE.SUB_BIG_EVENT + GAMESTATE.version);
    public static void SetSubEvent(int value) => DecodeData.Set(GAMESTATE.SUB_BIG_EVENT + GAMESTATE.version, value);

    public static int GetShowSubOnetime(string type) => WKEncryptedData.GetInt(GAMESTATE.SHOW_SUB_ONETIME + type);
    public static void SetShowSubOnetime(string type, int value) => WKEncryptedData.SetInt(GAMESTATE.SHOW_SUB_ONETIME + type, value);

    /// <summary>
    /// The key names the mode but no day, so the count runs on until a 0 is passed to the setter.
    /// </summary>
    public static int GetEcoinModeToday(string mode) => DecodeData.Get("Ecoin" + mode);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetEcoinModeToday(string mode, int value) => Stored.AddOrClearCode("Ecoin" + mode, value);

    public static void SetEventBooster(string key, int amount) => WKEncryptedData.SetInt(key, Math.Clamp(amount, 0, EventConfig.instance.evbomax));
    /// <summary>
    /// Goes through SetEventBooster and so keeps its bounds: with evbomax at 5, 4 held and 3 more
    /// make 5, and 2 held less 3 make 0.
    /// </summary>
    public static void AddEventBooster(string key, int amount) => SetEventBooster(key, WKEncryptedData.GetInt(key) + amount);

    public static bool GetEventBoosterUsing(string key) => WKEncryptedData.GetBool("Using" + key);
    public static void SetEventBoosterUsing(string key, bool value) => WKEncryptedData.SetBool("Using" + key, value);

    public static int GetEventCoinFlashSale() => DecodeData.Get(GAMESTATE.SALE_PACK_EVENT_COIN_LAST_2_DAYS + GAMESTATE.version);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetEventCoinFlashSale(int value) => Stored.AddOrClearCode(GAMESTATE.SALE_PACK_EVENT_COIN_LAST_2_DAYS + GAMESTATE.version, value);

    /// <summary>
    /// Any number above 0 counts as shown. No version or day is added to the key, so the mark stays
    /// until 0 or less is written.
    /// </summary>
    public static bool GetEventCoinFlashSaleShowToday() => DecodeData.Get(GAMESTATE.SALE_PACK_EVENT_COIN_LAST_2_DAYS_SHOW_TODAY) > 0;
    public static void SetEventCoinFlashSaleShowToday(int value) => DecodeData.Set(GAMESTATE.SALE_PACK_EVENT_COIN_LAST_2_DAYS_SHOW_TODAY, value);

    // The PvP mini event

    internal static string PvPCoinKey => GAMESTATE.MINI_EVENT_PVP_COIN + GAMESTATE.nameMiniEvent;

    public static int GetEventCoinPVP() => WKEncryptedData.GetInt(PvPCoinKey);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetEventCoinPVP(int value)
    {
        Stored.AddOrClearInt(PvPCoinKey, value);
        EventRest.Spend(PvPCoinKey, -value);
    }

    public static int GetVideoEventCoinPVP() => WKEncryptedData.GetInt(GAMESTATE.MINI_EVENT_PVP_VIDEO + GAMESTATE.nameMiniEvent);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetVideoEventCoinPVP(int value) => Stored.AddOrClearInt(GAMESTATE.MINI_EVENT_PVP_VIDEO + GAMESTATE.nameMiniEvent, value);

    public static int GetLimitExchangeEventPVP(int pack) => WKEncryptedData.GetInt(GAMESTATE.MINI_EVENT_PVP_LIMIT_EXCHANGE + GAMESTATE.nameMiniEvent + pack);

    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetLimitExchangeEventPVP(int pack, int value) =>
        Stored.AddOrClearInt(GAMESTATE.MINI_EVENT_PVP_LIMIT_EXCHANGE + GAMESTATE.nameMiniEvent + pack, value);

    public static int GetMiniEventPvPClaim(string mode, int index) =>
        WKEncryptedData.GetInt(GAMESTATE.MINI_EVENT_PVP_CLAIM + GAMESTATE.nameMiniEvent + mode + index);

    /// <summary>
    /// Replaces the stored number, unlike the PvP setters above, which add. Mode and index are part
    /// of the key, so each pair has a claim of its own.
    /// </summary>
    public static void SetMiniEventPvPClaim(string mode, int index, int value) =>
        WKEncryptedData.SetInt(GAMESTATE.MINI_EVENT_PVP_CLAIM + GAMESTATE.nameMiniEvent + mode + index, value);

    // Defeated opponents: a limit other than 0 is the new number; else the value is added, and 0 clears.
    public static int GetOPDefeatedPvP1vs1() => WKEncryptedData.GetInt(GAMESTATE.OP_DEFEATED_1VS1 + GAMESTATE.nameMiniEvent);
    public static void SetOPDefeatedPvP1vs1(int value, int limit) => SetDefeated(GAMESTATE.OP_DEFEATED_1VS1, value, limit);
    public static int GetOPDefeatedPvP1vs3() => WKEncryptedData.GetInt(GAMESTATE.OP_DEFEATED_1VS3 + GAMESTATE.nameMiniEvent);
    public static void SetOPDefeatedPvP1vs3(int value, int limit) => SetDefeated(GAMESTATE.OP_DEFEATED_1VS3, value, limit);
    public static int GetOPDefeatedPvP2vs2() => WKEncryptedData.GetInt(GAMESTATE.OP_DEFEATED_2VS2 + GAMESTATE.nameMiniEvent);
    public static void SetOPDefeatedPvP2vs2(int value, int limit) => SetDefeated(GAMESTATE.OP_DEFEATED_2VS2, value, limit);
    public static int GetOPDefeatedSurvival() => WKEncryptedData.GetInt(GAMESTATE.OP_DEFEATED_SURVIVAL + GAMESTATE.nameMiniEvent);
    public static void SetOPDefeatedSurvival(int value, int limit) => SetDefeated(GAMESTATE.OP_DEFEATED_SURVIVAL, value, limit);

    // The Halloween pass and its tasks

    public static bool GetHalloweenPremiumRewardState() => WKEncryptedData.GetInt(GAMESTATE.HALLOWEEN_PREMIUM_PASS + GAMESTATE.version) != 0;
    public static void SetHalloweenPremiumRewardState(bool state) => WKEncryptedData.SetBool(GAMESTATE.HALLOWEEN_PREMIUM_PASS + GAMESTATE.version, state);

    public static bool GetClaimHalloween(int stage) => WKEncryptedData.GetBool($"{GAMESTATE.CLAIM_HALLOWEEN}{GAMESTATE.version}{stage}");
    public static void SetClaimHalloween(int stage, bool value) => WKEncryptedData.SetBool($"{GAMESTATE.CLAIM_HALLOWEEN}{GAMESTATE.version}{stage}", value);

    public static bool GetClaimHalloweenPremium(int stage) => WKEncryptedData.GetBool($"{GAMESTATE.CLAIM_HALLOWEEN_PREMIUM}{GAMESTATE.version}{stage}");

    public static void SetClaimHalloweenPremium(int stage, bool value) =>
        WKEncryptedData.SetBool($"{GAMESTATE.CLAIM_HALLOWEEN_PREMIUM}{GAMESTATE.version}{stage}", value);

    /// <summary>
    /// A level never stored reads as 1. The bounds apply only here: SetHalloweenLevelProgress
    /// stores what it gets, so 25 is kept as 25 and read as 20, and 0 is read as 1.
    /// </summary>
    public static int GetHalloweenLevelProgress() => Math.Clamp(DecodeData.Get("Level" + GAMESTATE.version, 1), 1, 20);
    public static void SetHalloweenLevelProgress(int value) => DecodeData.Set("Level" + GAMESTATE.version, value);

    public static bool GetClaimTaskHalloween(int stage) => WKEncryptedData.GetBool($"{GAMESTATE.CLAIM_TASK_HALLOWEEN}{GAMESTATE.version}{stage}");
    public static void SetClaimTaskHalloween(int stage, bool value) =>
        WKEncryptedData.SetBool($"{GAMESTATE.CLAIM_TASK_HALLOWEEN}{GAMESTATE.version}{stage}", value);

    public static int GetProgressTaskHalloween(int task) => WKEncryptedData.GetInt($"{GAMESTATE.HALLOWEEN_TASK}{GAMESTATE.version}{task}");
    public static void SetProgressTaskHalloween(int task, int value) => WKEncryptedData.SetInt($"{GAMESTATE.HALLOWEEN_TASK}{GAMESTATE.version}{task}", value);
    public static void AddProgressTaskHalloween(int task, int value) => SetProgressTaskHalloween(task, GetProgressTaskHalloween(task) + value);

    public static void ResetProgressTaskHalloween()
    {
        // Covers tasks 0 to 5; a task with a higher number would keep its progress unless the
        // bound is raised with it. The claim marks are under other keys and stay.
        for (var task = 0; task <= 5; task++)
            SetProgressTaskHalloween(task, 0);
    }

    // Easter eggs, by the month

    /// <summary>What was paid for in time may come when they are over, and still belongs to them.</summary>
    static string EggKey => GAMESTATE.EASTER_EGG + (Now.Month is >= 4 and < 10 ? 4 : 10);

    public static int GetTotalEasterEgg() => DecodeData.Get(EggKey);

    public static void SetTotalEasterEgg(int value, string bindingToken, TransactionSource source)
    {
        // Reported before the store changes, so the total handed over is the one before: with 12
        // eggs and a value of -5, the report gets -5 and 12, and 7 are left after. A 0, which
        // clears the eggs, is not reported.
        if (value != 0)
            UpdateProfileBehaviour.OnObtainSpendResource(TypeRewardAll.EASTER_EGG, value, GetTotalEasterEgg(), bindingToken, source);
        Stored.AddOrClearCode(EggKey, value);
    }

    /// <summary>
    /// Goes by the month itself, unlike the eggs: in May this count is apart from April's, while
    /// the eggs of April are still there.
    /// </summary>
    public static int GetEasterEggBreak() => DecodeData.Get(GAMESTATE.EASTER_EGG_BREAK + Now.Month);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetEasterEggBreak(int value) => Stored.AddOrClearCode(GAMESTATE.EASTER_EGG_BREAK + Now.Month, value);

    public static int GetEasterEggClaimed(int stage) => DecodeData.Get($"{GAMESTATE.EASTER_EGG_STAGE}{Now.Month}{stage}");
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetEasterEggClaimed(int stage, int value) => Stored.AddOrClearCode($"{GAMESTATE.EASTER_EGG_STAGE}{Now.Month}{stage}", value);

    static string SlotKey(int slot) => $"{GAMESTATE.SLOT_EVENT_PROGRESS}{GAMESTATE.version}{slot}";

    static void SetDefeated(string key, int value, int limit)
    {
        // The limit wins and the value is then ignored. From 4 defeated, value 1 with limit 0
        // gives 5, value 0 with limit 0 gives 0, and any value with limit 10 gives 10.
        if (limit != 0)
            WKEncryptedData.SetInt(key + GAMESTATE.nameMiniEvent, limit);
        else
            Stored.AddOrClearInt(key + GAMESTATE.nameMiniEvent, value);
    }
}
