namespace Torvane;

// Players are told apart by their power: five ranges, and the super league in which all fly alike.
public partial class RoomManager
{
    /// <summary>By range, from 0.</summary>
    public static string[] LeagueName => [.. Enumerable.Range(1, 5).Select(static league => Text($"title_league_{league}")), Text("txt_super_league")];

    /// <summary>The player's range, 1 to 6.</summary>
    public static int CalcCPRange() => ItemManager.isPvpFullSkill ? (int)CPRange.Range_6 : new CombatPowerManager().GetPvPRangeByCombat(null);

    public static int CalcCPRange(int cp) => ItemManager.isPvpFullSkill ? (int)CPRange.Range_6 : new CombatPowerManager().GetPvPRangeByCombat(cp, null);

    /// <summary>The range that a ship by chance belongs to; ships count from 0.</summary>
    public static int RandomShipToCPRange(int pvpRandomShip) => pvpRandomShip switch { 0 or 1 or 2 => 1, 3 or 4 => 2, 5 or 6 => 3, 7 or 8 => 4, _ => 5 };

    /// <summary>The groups in which players of a range look for others, the nearest first.</summary>
    public static int[] CalcDevideCPRange(int range) => [.. new CombatPowerManager().GetDevideCPRange(null, range)];

    /// <summary>The skin that a ship wears; the index counts from 0.</summary>
    public static int GetShipSkinIndex(int typeBullIndex) => ItemManager.GetSpaceshipSkinIndex(typeBullIndex + 1);

    public static int[] GetUnlockedSkins() => [.. Enumerable.Range(0, CombatPowerManager.MAX_SHIP).Select(GetShipSkinIndex)];
}
