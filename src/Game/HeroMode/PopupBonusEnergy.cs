namespace Torvane;

/// <summary>Offers more play energy.</summary>
[StandIn]
public static partial class PopupBonusEnergy
{
    public static void Show() { }
}
