/*
 * Holds the switch that the test "Boosters never end" flips.
 */
namespace Torvane;

public partial class WKDebugHotkey
{
    public bool infiniteBoosters;
}
