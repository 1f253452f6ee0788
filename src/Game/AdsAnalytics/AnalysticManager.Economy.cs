/*
 * Takes reports of what players gain and spend. Only the two spending totals have an effect, each
 * passing a code and the amount to Stored; the other bodies are empty.
 */
namespace Torvane;

// What players gain and spend.
public static partial class AnalysticManager
{
    public static void CollectGold(CollectGold source, int amount, PVPType type) { }
    public static void SpendGold(SpendGold source, int amount) { }
    public static void SpendCrystal(SpendCrystal source, int amount) { }
    public static void CollectEnergy(int amount, CollectEnergy source) { }
    public static void CollectNormalChest(CollectChest source) { }
    public static void CollectEpicChest(CollectChest source) { }
    public static void CollectMythicalChest(CollectChest source) { }
    public static void CollectMilitaryChest(CollectChest source) { }
    public static void SetDayTotalPlayPropertie(int days) { }
    public static void SetPridictUserProperties(bool isSpender) { }
    /// <summary>
    /// Gold goes in under TTGS and crystals under TTCS; the codes must stay different to keep the
    /// totals apart.
    /// </summary>
    public static void SetTotalGoldSpend(int amount) => Stored.AddCode("TTGS", amount);
    public static void SetTotalCrystalSpend(int amount) => Stored.AddCode("TTCS", amount);
}
