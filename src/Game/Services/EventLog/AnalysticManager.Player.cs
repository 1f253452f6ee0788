/*
 * Describes the player's standing as values of a single Player event. SetProperties gathers the
 * whole picture from DecodeData and ItemManager, while the small setters can also report one value
 * when it changes. Band rounds large amounts down so that similar players share a value.
 */
namespace Torvane;

// How the player stands, in bands by which events can be sorted.
public static partial class AnalysticManager
{
    /// <summary>
    /// The day from which DayLastPlay counts; moving it would shift every later value against those
    /// already logged.
    /// </summary>
    static readonly DateTime firstDay = new(2018, 6, 1);

    public static void SetPropertieUser(string key, object value) => EventLog.Add("Player", (key, value));

    public static void SetLevelProperties()
    {
        // A level outside 0 to MAX_LEVEL is left out and not clamped.
        if (DecodeData.Get(GAMESTATE.LEVEL, 1) is >= 0 and <= SyncDataUtil.MAX_LEVEL and var level)
            SetPropertieUser("Level", level);
    }

    public static void SetVIPProperties() => SetPropertieUser("Vip", DecodeData.Get(GAMESTATE.VIP));
    public static void SetGameStateProperties(int state) => SetPropertieUser("GameState", state);
    public static void SetPridictUserProperties(bool spendUser) => SetPropertieUser("PredictUser", spendUser ? "Spend" : "NotSpend");
    public static void SetDayTotalPlayPropertie(int days) => SetPropertieUser("DayTotalPlay", days);

    /// <summary>One digit and zeros, at most 10000.</summary>
    internal static int Band(int amount)
    {
        // Keeps the first digit: 4730 raises step to 1000 and gives 4000. 25000 gives 20000, cut
        // to 10000; below 0 gives 0.
        const int Most = 10_000;
        var step = 1;
        while (amount / step >= 10)
            step *= 10;
        return Math.Clamp(amount / step * step, 0, Most);
    }

    /// <summary>All at once, at the start of a run.</summary>
    static void SetProperties()
    {
        // Returns before anything is computed or stored, including the care flags.
        if (!EventLog.IsOn)
            return;
        SetLevelProperties();
        SetPropertieUser("Crystal", Band(DecodeData.Get(GAMESTATE.CRYSTAl)));
        // Banded in thousands: 4,730,000 gold gives 4000.
        SetPropertieUser("Gold", Band(DecodeData.Get(GAMESTATE.GOLD) / 1000));
        SetPropertieUser("CP", new CombatPowerManager().CalculateTotalCP() / 1000);
        SetPropertieUser("Piece", ItemManager.GetPiece());
        SetVIPProperties();
        SetPropertieUser("DayLastPlay", (int)(TimeFromToGoogle.Now - firstDay).TotalDays);
        SetPropertieUser("SkillLevel", ItemManager.GetUserSkillLevel());
        SetPropertieUser("CareVideo", ItemManager.GetStateUserCareVideo());
        SetPropertieUser("SpaceShip", GAMESTATE.Us.listSpaceShip);
        SetEarnedToday("Gold", ItemManager.GetUserGoldEarnedToday());
        SetEarnedToday("Crystal", ItemManager.GetUserCrystalEarnedToday());
        SetEarnedToday("Stone", ItemManager.GetUserStoneEarnedToday());
    }

    /// <summary>Whoever has taken the most care of it once is known for that.</summary>
    static void SetEarnedToday(string what, string band)
    {
        // The flag is only ever set here, so a later, lower band doesn't clear it.
        if (band == "Care 2")
            WKEncryptedData.SetInt("FirstSetCare" + what, 1);
        SetPropertieUser(what + "Today", band);
    }
}
