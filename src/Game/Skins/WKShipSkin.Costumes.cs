namespace Torvane;

/// <summary>What a costume changes on the skin.</summary>
public partial class WKShipSkin
{
    public WKShipSkin costumeExtension;         // shown in the skin's place
    public Dictionary<ShipCostume, WKShipSkin> costumeExtensions = [];
    public bool isCostumeExtension, isCostume;
    public int selectedCostume;
    public List<SpriteRenderer> sprShip = [];   // the parts that a costume changes

    /// <param name="forcedCostumeIndex">-1 is the costume that the player has chosen.</param>
    /// <param name="isImg">The parts are images of the interface.</param>
    [StandIn]
    public void SetCostume(bool isUI, int forcedCostumeIndex, bool isImg) { }

    [StandIn]
    public void InitializeFragmentMapping() { }

    [StandIn]
    public void SetupGoldenShader() { }
}
