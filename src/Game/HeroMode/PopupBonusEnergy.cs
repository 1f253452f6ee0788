namespace Torvane;

/// <summary>Offers energy.</summary>
[StandIn]
public static partial class PopupBonusEnergy
{
    public static void Show() { }
}
