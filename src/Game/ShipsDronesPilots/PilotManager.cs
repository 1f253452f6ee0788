/*
 * Reads and writes the player's pilot records as numbers in DecodeData. A key is a short prefix
 * and the number of the pilot or slot, so the energy of pilot 3 lies under "PLEY3"; reader and
 * writer must keep the same prefix. The bonuses are apart from this, in a static array that other
 * code reads by index.
 */
namespace Torvane;

/// <summary>The player's pilots.</summary>
[StandIn]
public static partial class PilotManager
{
    /// <summary>The pilots' bonuses, in percent.</summary>
    public static float[] pilotIndex = new float[15];

    public static PilotSquad GetActiveSquad() => PilotSquad.None;
    public static int GetPilotLevel(int pilot) => 1;
    public static int GetPilotUnlock(int pilot) => DecodeData.Get("PLUN" + pilot);
    public static void SetPilotUnlock(int pilot, int value, PilotSource source, string bindingToken) => DecodeData.Set("PLUN" + pilot, value);
    public static int GetPilotUsing() => DecodeData.Get("PLU");
    public static int GetCoPilotUsing(int slot) => DecodeData.Get("CPUS" + slot);
    public static int GetPilotEnergy(int pilot) => DecodeData.Get("PLEY" + pilot, SyncDataUtil.MAX_PILOT_ENERGY);

    /// <summary>
    /// The value is a change, not a new total: with 3 stored, -5 gives 0, and a gain stops at
    /// MAX_PILOT_ENERGY.
    /// </summary>
    public static void SetPilotEnergy(int pilot, int value, int reduceTime) =>
        DecodeData.Set("PLEY" + pilot, Math.Clamp(GetPilotEnergy(pilot) + value, 0, SyncDataUtil.MAX_PILOT_ENERGY));

    public static int GetItemRecharge() => DecodeData.Get("IRE");
    public static void SetItemRecharge(int value) => Stored.AddOrClearCode("IRE", value);
    public static int GetAutoRechargeEnergy() => 0;
    public static void ResetPilotIndex() { }
    public static void ApplyPilotIndex() { }

    /// <summary>Gives a pilot the energy that grew since the last time.</summary>
    public static void UpdatePilotEnergy(int pilot) { }
}
