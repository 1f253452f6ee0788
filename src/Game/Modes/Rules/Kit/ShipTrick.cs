namespace Torvane;

/// <summary>What a kind of battle may forbid the ship.</summary>
enum ShipTrick
{
    /// <summary>Two of them become one.</summary>
    Merge,
    /// <summary>Another one takes its place.</summary>
    Change,
    /// <summary>Its elemental shield strikes out by itself.</summary>
    Pulse,
    /// <summary>Kills charge its golden form.</summary>
    TurnGolden,
}
