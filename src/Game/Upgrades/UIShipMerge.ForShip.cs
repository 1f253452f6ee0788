/*
 * Gives callers a ShowUIMerge that returns at once and changes nothing.
 */
namespace Torvane;

public partial class UIShipMerge
{
    [StandIn]
    public void ShowUIMerge() { }
}
