/*
 * Keeps a power level that is set to a given value or back to 0; reporting progress and activating
 * a ship change nothing.
 */
namespace Torvane;

/// <summary>The bar that turns a ship golden.</summary>
[StandIn]
public partial class UIHexPower : Component
{
    public SceneObject progressObj;
    public int levelPower;
    public int[] shipActivated = new int[15];

    public void SetProgress(float valueEXP) { }
    public void ActivePower(int indexShip) { }
    public void RemoveGolden() => levelPower = 0;
    public void ForceActiveGolden(int setLevel) => levelPower = setLevel;
}
