namespace Torvane;

public partial class Rentmanager
{
    /// <summary>A ship is rented at the moment.</summary>
    [StandIn]
    public static bool _is_count_time => false;

    /// <summary>Its number.</summary>
    [StandIn]
    public static int rentedShip => 0;
}
