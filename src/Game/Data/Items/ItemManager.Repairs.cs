/*
 * Adjusts saved progress at a start and sets the clocks that begin with it. Repairs that must not
 * be repeated go through Stored.Once under a key of their own, or keep their own flag as
 * OpenLevelsAfter192 does; the others test the stored value and may run at each start.
 * TakeFromPrefs belongs before RepairOldProgress, because one of the marks it copies is the key
 * that guards the raid shop's renewal.
 */
namespace Torvane;

// What a start puts right in the progress of earlier versions, and the clocks that begin with it.
public partial class ItemManager
{
    const string FirstRaidShop = "FirstRaidLeague2";

    static void RepairOldProgress()
    {
        GiveVipPresents();
        // Lifts the card to at least 3 for owners of this pack; a higher level stays.
        if (WKEncryptedData.GetInt("PackEventeventJ12000") == 1 && DecodeData.Get(GAMESTATE.CARD_DRONE_TIME) <= 2)
            DecodeData.Set(GAMESTATE.CARD_DRONE_TIME, 3);
        Stored.Once("CheckShieldOnlyOne", () =>
        {
            if (!GetShieldUnlocked_Ice())
                WKEncryptedData.SetInt("PackEventeventJ25000", 0);
            if (!GetBombUnlocked_Thunder())
                WKEncryptedData.SetInt("PackEventeventJ35000", 0);
        });
        if (GetDayTotalPlay() > 3)
            WKEncryptedData.SetInt("Pass3Days", 1);
        OpenLevelsAfter192();
        Stored.Once("ResetSkinship10", () =>
        {
            if (!OwnsShip(10))
                LockSkin(10, 1);
        });
        // While a debug hotkey object exists the whole step is skipped, its mark included, so it
        // can still run at a later start without one.
        if (WKDebugHotkey.instance == null)
            Stored.Once(GAMESTATE.RESET_SKIN4_SHIP210, () =>
            {
                LockSkin(2, 4);
                LockSkin(10, 4);
            });
        Stored.Once(FirstRaidShop, NewbieEventManager.RenewBRShop);
    }

    /// <summary>Some marks were once kept in the preferences, where a kill could part them from what they stand for.</summary>
    internal static void TakeFromPrefs()
    {
        var gifts = Enumerable.Range(1, SyncDataUtil.MAX_LEVEL).Select(static level => GAMESTATE.FROZEN_GIFT_SHOW + level);
        // Copies only keys that exist in the preferences, so a missing one cannot replace a stored
        // number with a default.
        foreach (var key in gifts.Concat([FirstRaidShop, TopSquad, ArenaRuns, GAMESTATE.PVP_SAVE_STATE]).Where(Prefs.Has))
            WKEncryptedData.SetInt(key, Prefs.GetInt(key));
    }

    static void GiveVipPresents()
    {
        var level = DecodeData.Get(GAMESTATE.VIP);
        // "84" is ship 8, skin 4, in the ship-then-skin form that LockSkin builds. Only state 0 is
        // unlocked, so the gift is not repeated.
        if (level > 11 && DecodeData.Get(GAMESTATE.SKIN + "84") == 0)
            Inventory.SetUnlockShipSkin("84", 1, SkinUnlockType.CollectVip, RepairToken);
        GiveVipCards();
        // Adds 1 to a static array at each call, so this must run only once in a session.
        if (level > 1)
            SyncDataUtil.maxValueCr = [.. SyncDataUtil.maxValueCr.Select(crystals => crystals + 1)];
    }

    /// <summary>They come with the level itself: at the next start the player may have paid for them.</summary>
    static void GiveVipCards()
    {
        var level = DecodeData.Get(GAMESTATE.VIP);
        // The thresholds are independent: VIP 7 gets both cards, VIP 3 only the one below.
        if (level > 6)
            RaiseCard(GAMESTATE.CARD_SLOW_BULLET, 1);
        if (level > 0)
            RaiseCard(GAMESTATE.CARD_SHEILD_TIME, 1);
    }

    /// <summary>Level 192 was once the last, so whoever has passed it goes on from there.</summary>
    static void OpenLevelsAfter192()
    {
        const string Flag = "UpdateLV200NEW";
        if (WKEncryptedData.GetInt(Flag) != 0 || PlayerLevel != 192 || DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + "192") == 0)
            return;
        DecodeData.Set(GAMESTATE.LEVEL, 193);
        // The 0 is written out because CampaignStarsOf reads a missing record as 1 star.
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + "193", 0);
        WKEncryptedData.SetInt(Flag, 1);
    }

    static void LockSkin(int ship, int skin)
    {
        // Stopping here for any state but 1 also keeps the ship's active skin from being reset
        // below.
        if (DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") != 1)
            return;
        Inventory.SetUnlockShipSkin($"{ship}{skin}", 0, SkinUnlockType.Compensation, RepairToken);
        // Puts the ship back to skin 0, whichever skin it was wearing.
        SetSkinActive(ship, 0);
    }

    static void StartClocks()
    {
        // Outside Stored.Once, so each call starts the endless countdown afresh.
        WriteTimestamp(GAMESTATE.COUNT_DOWN_SPINENDLESS, Now.AddSeconds(timeCappingEndless));
        Stored.Once("FirstCheckDailySale", () =>
        {
            // Midnight at the start of tomorrow, not 24 hours from now.
            WriteTimestamp(GAMESTATE.TIME_PVP_SYSTEM, Now.Date.AddDays(1));
            SetDaySaleNew(GetDayTotalPlay());
        });
        // Repeats at each start until the first day of play is counted.
        if (GetDayTotalPlay() == 0)
            WKEncryptedData.SetInt(GAMESTATE.DAY_RECEIVE_BESTSALE, Now.DayOfYear);
        Stored.Once("FirstSetGoldOff", () => WriteTimestamp(GAMESTATE.TIME_OFFLINE_GOLD, Now));
    }

    static void RepairSkins()
    {
        const int OwnedSkinPower = 10;
        Stored.Once("FirstCheckPowerSkin", () =>
        {
            for (var ship = 1; ship <= 10; ship++)
                for (var skin = 1; skin <= 3; skin++)
                    if (DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") == 1)
                        SetPowerSkinShip(ship, skin, OwnedSkinPower);
        });
        // Not guarded by a mark, but it writes only powers above the limit, so running it again
        // changes nothing. Only skin 1 is checked: drone 3's key ends in "31".
        for (var drone = 1; drone <= TOTAL_MINISHIPS; drone++)
            if (GetDroneSkinPower(drone, 1) > SyncDataUtil.SKIN_POWER)
                DecodeData.Set($"{GAMESTATE.SKIN_DRONE_POWER}{drone}1", SyncDataUtil.SKIN_POWER);
        Stored.Once("CheckMatrix23", () =>
        {
            foreach (var item in new[] { 13, 11, 14, 12 })
                if (Inventory.CheckUnlockItem(2, item, 0))
                    Inventory.SetUnlock(2, item, 0, ItemSource.Compensation, RepairToken);
        });
    }
}
