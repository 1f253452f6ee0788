namespace Torvane.Gacha;

/// <summary>Rolls of the gacha and of the event's board.</summary>
[StandIn]
public static partial class GachaManager
{
    /// <summary>Goes on with a waiting roll; false where none waits.</summary>
    public static bool OnMaxtrixResponseRollSucess(bool isClaimed) => false;
}
