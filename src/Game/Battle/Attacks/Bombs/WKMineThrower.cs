/*
 * Spawns the mines at the default position and has the placer move them to free cells; each throw
 * replaces the list, so it holds only the latest mines.
 */
namespace Torvane;

/// <summary>Scatters mines that follow the ship.</summary>
public class WKMineThrower : Component
{
    public int mineCount = 4;
    public WKRandomPlacer placer = new();
    public Template prefabMine;
    public List<WKAttractMine> mines = [];

    public void ThrowMines()
    {
        mines = [.. Enumerable.Range(0, mineCount).Select(_ => PoolUtils.Spawn<WKAttractMine>(prefabMine, default))];
        placer.objects = mines.ConvertAll(static mine => mine.Transform);
        placer.Place(false);
    }
}
