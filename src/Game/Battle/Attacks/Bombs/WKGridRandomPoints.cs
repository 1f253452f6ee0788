/*
 * Lays out the centres of a grid's cells on wake and draws random ones from them on request.
 * GetRandomPoints relies on the cells and index lists that InitGrid made, so InitGrid must run
 * again after the grid's size or centre is changed.
 */
namespace Torvane;

/// <summary>Hands out random cells of a grid over the field, by default no two in one row or column.</summary>
public class WKGridRandomPoints : Component
{
    public bool distinctPoints = true, distinctX = true, distinctY = true;
    public int numCols = 5, numRows = 11;
    public float gridWidth = 7.2f, gridHeight = 12.8f;
    public Vector2 gridCenter;
    public Vector2[,] cells = new Vector2[0, 0]; // by row, from below, and column
    public List<int> xIndexes = [], yIndexes = [];

    protected override void OnWake() => InitGrid();

    public void InitGrid()
    {
        float width = gridWidth / numCols, height = gridHeight / numRows;
        cells = new Vector2[numRows, numCols];
        // With the defaults a column is 1.44 wide, so the centres run from -2.88 to 2.88 around
        // gridCenter.
        for (var row = 0; row < numRows; row++)
            for (var column = 0; column < numCols; column++)
                cells[row, column] = gridCenter + new Vector2((column + 0.5f) * width - gridWidth / 2, (row + 0.5f) * height - gridHeight / 2);
        xIndexes = [.. Enumerable.Range(0, numCols)];
        yIndexes = [.. Enumerable.Range(0, numRows)];
    }

    /// <summary>Fewer where the grid has not so many.</summary>
    public List<Vector2> GetRandomPoints(int numPoints)
    {
        if (distinctPoints && !distinctX && !distinctY)
        {
            var all = cells.Cast<Vector2>().ToList();
            all.Shuffle();
            return all[..Math.Clamp(numPoints, 0, all.Count)];
        }
        // A shuffled index list gives out each column or row once, which also caps the count.
        // Asking for 10 points of the default grid gives 5, one in each column.
        if (distinctX)
        {
            xIndexes.Shuffle();
            numPoints = Math.Min(numPoints, numCols);
        }
        if (distinctY)
        {
            yIndexes.Shuffle();
            numPoints = Math.Min(numPoints, numRows);
        }
        return
        [
            .. Enumerable.Range(0, Math.Max(0, numPoints))
                .Select(i => cells[distinctY ? yIndexes[i] : Rand.Range(0, numRows), distinctX ? xIndexes[i] : Rand.Range(0, numCols)]),
        ];
    }
}
