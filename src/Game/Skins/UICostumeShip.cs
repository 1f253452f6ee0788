namespace Torvane;

/// <summary>The costumes of a ship.</summary>
[StandIn]
public partial class UICostumeShip : SingletonPopup<UICostumeShip>
{
    public static void Show(int ship) { }
}
