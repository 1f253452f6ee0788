namespace Torvane;

/// <summary>Switches that outlive scenes.</summary>
public static class WKBufferLite
{
    /// <summary>Off, the player's ship dies only when it is forced to.</summary>
    public static bool canDie = true;

    public static void Set_CanDie(bool value) => canDie = value;
}
