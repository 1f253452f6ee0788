namespace Torvane;

/// <summary>The ship that the player has rented.</summary>
[StandIn]
public partial class Rentmanager : Component
{
    /// <summary>The live-operation offer of the day, or nothing.</summary>
    public static LiveOps currentLiveOps;

    /// <summary>A ship is rented at the moment.</summary>
    public static bool _is_count_time => false;

    /// <summary>Its number.</summary>
    public static int rentedShip => 0;

    /// <summary>How long the rent still runs.</summary>
    public static TimeSpan timeLeft => TimeSpan.Zero;
}
