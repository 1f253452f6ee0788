namespace Torvane;

/// <summary>What duels and survival are chosen with.</summary>
public static partial class PromiseTests
{
    static IEnumerable<Promise> Duels =>
    [
    ];
}
