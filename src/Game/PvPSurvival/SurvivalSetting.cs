namespace Torvane;

/// <summary>Which survival mode is open, and until when.</summary>
[StandIn]
public class SurvivalSetting
{
    public int type;
    public long tillEndMs, tillNextMs;
    public bool isMasterLeague, onTimeMaster;
    public long tillEndMs_Master, tillNextMs_Master;
}
