namespace Torvane;

/// <summary>The switches read from the hosted database at start. Each that is not 0 has the matching data fetched.</summary>
public class ControlFirebaseDatabase
{
    public int isEvent, isListGive, isMessage, isGiveForAllUser, isGiveByCheck, isLiveOps, isBossMode, isBestSale, isUseDataDecode;
    public int isClan = 1;
}
