/*
 * Gives the HUD white power colours, calls for damage numbers and boosters that have no effect,
 * and a booster list.
 */
namespace Torvane;

public partial class WKCanvasHUD
{
    [StandIn]
    public void ShowDamageNumber(Vector2 position, int value) { }

    public Color powerColorNormal = Color.White, powerColorNormalSolid = Color.White;
    public Color powerColorOverCharge = Color.White, powerColorOverChargeSolid = Color.White;
    /// <summary>
    /// Starts empty rather than null, so it can be added to at once.
    /// </summary>
    public List<BoosterType> resettableBoosters = [];

    [StandIn]
    public void ShowBoosters(bool shown) { }
}
