namespace Torvane;

/// <summary>How much longer, or shorter, a level makes the waits of one shot controller.</summary>
public class WKBossVariant_ShotCtrlSetting
{
    public string path = "";
    public float shotDelayMultMult = -1;
}
