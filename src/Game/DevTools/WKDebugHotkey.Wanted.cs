namespace Torvane;

public partial class WKDebugHotkey
{
    public int tasPower;             // the weapon level that the panel wants, or 0
    public bool isShooting = true;
}
