/*
 * Gives the panel a ShowText whose body is empty.
 */
namespace Torvane;

public partial class WKDebugHotkey
{
    [StandIn]
    public void ShowText(string text) { }
}
