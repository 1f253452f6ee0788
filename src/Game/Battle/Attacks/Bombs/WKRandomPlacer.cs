/*
 * Divides the field into cells around the origin, drops those too near the ship and gives each
 * object a random one of the rest. The result stays in cells and positions until the next call of
 * Place.
 */
namespace Torvane;

/// <summary>Scatters objects over cells of the field that are not too near the ship.</summary>
public sealed class WKRandomPlacer
{
    public List<Transform> objects = [];
    public float minDistanceToPlayer = 3;
    public Vector2 screenSize = new(6, 12);
    public float cellWidth = 3;
    public int rows, cols;
    public Dictionary<Vector2, Transform> cells = [];
    public Dictionary<Transform, Vector2> positions = [];

    /// <param name="calcOnly">Moves nothing.</param>
    public void Place(bool calcOnly)
    {
        cells.Clear();
        positions.Clear();
        (rows, cols) = ((int)MathF.Round(screenSize.Y / cellWidth), (int)MathF.Round(screenSize.X / cellWidth));
        // The defaults give 4 rows and 2 columns, with centres at x -1.5 and 1.5 and y from -4.5
        // to 4.5.
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < cols; column++)
                cells.Add(new Vector2(column + 0.5f - cols / 2f, row + 0.5f - rows / 2f) * cellWidth, null);
        // Without a ship, a point far below the field keeps the default cells all free.
        var ship = PlayerController.Instance != null ? PlayerController.Instance.Transform.Position : new(0, -100);
        var free = cells.Keys.Where(cell => Vector2.Distance(cell, ship) >= minDistanceToPlayer).ToList();
        foreach (var thing in objects)
        {
            // Objects left over stay where they are and get no entry in positions.
            if (free.Count == 0)
                return;
            var cell = free[Rand.Range(0, free.Count)];
            if (!calcOnly)
                thing.Position = cell;
            positions[thing] = cell;
            cells[cell] = thing;
            free.Remove(cell);
        }
    }
}
