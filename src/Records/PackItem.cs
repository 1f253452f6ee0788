namespace Torvane;

/// <summary>One thing in a pack.</summary>
/// <param name="Amount">0 is something that is unlocked, not counted.</param>
/// <param name="Drawn">The rank of an item that chance picks; the amount counts its pieces.</param>
public readonly record struct PackItem(TypeRewardAll Kind, int Amount, MatrixRank? Drawn = null)
{
    /// <summary>It may be any of its rank, where most places only have the older ones.</summary>
    public bool IsAny { get; init; }
}
