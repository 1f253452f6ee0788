namespace Torvane;

/// <summary>A survival room and the cards that are drawn in it.</summary>
[StandIn]
public partial class SurvivalManager : Component
{
    public static SurvivalManager Instance;

    public int deadReason;
    public object optTrapInfo;          // the trap that took part in the last death

    /// <summary>Takes back the skins that cards have brought.</summary>
    public static void ResetAllSkins() { }

    public static void ResetEvolveState() { }

    /// <summary>The squad flies on without this player.</summary>
    public static void SendDeathEventSquad() { }
}
