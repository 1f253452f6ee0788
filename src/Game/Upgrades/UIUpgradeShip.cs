namespace Torvane;

/// <summary>The screen round the hangar's ship: evolving and promoting it, and the drones.</summary>
[StandIn]
public partial class UIUpgradeShip : Component
{
    public static UIUpgradeShip instance;

    /// <summary>The stones that the next upgrade of the weapon costs, by its level.</summary>
    public int[] requireStoneUpgrade = [1, 2, 3, 4, 5, 6, 7, 8];

    /// <summary>The skins of the ship, and those of the drone on view.</summary>
    public SceneObject uiMainSkin, droneSkinObj;

    /// <summary>The drone on view, from 0.</summary>
    public int currentIndexMini { get; set; }

    /// <summary>Its skin; 0 is its own look.</summary>
    public int indexSkinDrone;

    public void ClickTabMain() { }
    public void ClickTabMini() { }
    public void ClickSelectMini(int indexShip) { }
    public void UpdateStar(int ship) { }
    public void SetInfoRequireStoneUpgrade() { }
    public void SetInfoEvolveShip(int typeSpaceship) { }
    public void PromotionSuccess(int ship, int skin, string bindingToken) { }
    public void CheckShowFlashSale() { }
    public void HideUI(bool hide) { }
}
