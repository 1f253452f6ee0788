namespace Torvane;

/// <summary>Some faces of a disc stay closed until another one is beaten.</summary>
public class WKBoss_Disc_P0 : Component
{
    public WKBossShotSet pairedSet;
    public WKBossShotSet[] skips = [];

    /// <summary>Called at each death on the paired face.</summary>
    public void OnSetDie()
    {
        if (pairedSet.GetFirstAlive() >= 0)
            return;
        foreach (var set in skips)
            set.discSkip = false;
    }
}
