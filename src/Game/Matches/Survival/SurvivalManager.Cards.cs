namespace Torvane;

// What pickups have changed, taken back.
public sealed partial class SurvivalManager
{
    /// <summary>Takes back the skins that cards have brought.</summary>
    public static void ResetAllSkins()
    {
        for (var ship = 1; ship <= GameManager.ShipCount; ship++)
            ItemManager.SetSpaceshipSkinIndex(ship, 0);
    }

    public static void ResetEvolveState() => Array.Clear(ItemManager.evolveLevel);

    public static void ResetAllSurvivalCards()
    {
        foreach (var card in SurvivalItemManager.Cards)
            SurvivalItemManager.SetCardDropedState(card, false);
    }
}
