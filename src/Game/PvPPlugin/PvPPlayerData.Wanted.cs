namespace Torvane;

public partial class PvPPlayerData
{
    public enum CustomEventId { OnSuperExpire = 7 }

    public bool forceSkill;

    [StandIn]
    public void AddCustomEvent(CustomEventId id, string parameter) { }
}
