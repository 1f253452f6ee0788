namespace Torvane;

/// <summary>
/// What makes a ship itself beyond its pictures "ships/NUMBER/hull" and "/wing": where the wings join, where it burns and where it fires. In units of its
/// pictures, from the middle of the hull; y up.
/// </summary>
/// <param name="Wing">The root of the right wing.</param>
/// <param name="Engines">Of the right side; those off the middle have a twin.</param>
/// <param name="Muzzles">Likewise.</param>
record ShipShape(int Number, Vector2 Wing, Vector2[] Engines, Vector2[] Muzzles)
{
    public static readonly ShipShape[] All =
    [
        new(1, new(34, -50), [new(22, -128)], [new(0, 160)]),
        new(2, new(54, -30), [new(46, -118)], [new(44, 134)]),
        new(3, new(30, -20), [new(18, -122)], [new(24, 124)]),
        new(4, new(48, -30), [new(37, -122), new(0, -126)], [new(18, 134)]),
        new(7, new(20, -20), [new(0, -128)], [new(0, 174), new(37, 118)]),
    ];

    /// <summary>Both of a pair, or the one in the middle.</summary>
    public static IEnumerable<Vector2> Twins(Vector2[] places) => places.SelectMany(static at => at.X == 0 ? [at] : new[] { at with { X = -at.X }, at });
}
