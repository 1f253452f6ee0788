namespace Torvane;

public partial class Rentmanager
{
    /// <summary>How long the rent still runs.</summary>
    [StandIn]
    public static TimeSpan timeLeft => TimeSpan.Zero;
}
