namespace Torvane;

public static partial class PVPFeeManager
{
    /// <summary>The limits of the day start anew when it has passed.</summary>
    public static void ResetPastDay() { }
}
