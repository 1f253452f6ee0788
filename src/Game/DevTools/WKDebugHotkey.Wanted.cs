namespace Torvane;

public partial class WKDebugHotkey
{
    public int tasPower;             // the weapon level that the panel wants, or 0
    public bool isShooting = true;
    public string dcTestWave = "";   // plays in place of every wave of a daily challenge
}
