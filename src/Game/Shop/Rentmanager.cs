namespace Torvane;

/// <summary>A ship that is rented for a while.</summary>
[StandIn]
public static partial class Rentmanager
{
    /// <summary>A ship is rented at the moment.</summary>
    public static bool _is_count_time => false;

    /// <summary>Its number.</summary>
    public static int rentedShip => 0;
}
