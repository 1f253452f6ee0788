namespace Torvane;

/// <summary>Scatters anything that waits for the ship. Those of the last time stay where they are.</summary>
public class WKMineThrowerLite : Component
{
    public int mineCount = 4;
    public WKRandomPlacer placer = new();
    public Template prefabMine;
    public List<SceneObject> mines = [];

    public void ThrowMines()
    {
        mines = [.. Enumerable.Range(0, mineCount).Select(_ => PoolUtils.Spawn(prefabMine, default).Host)];
        placer.objects = mines.ConvertAll(static mine => mine.Transform);
        placer.Place(false);
    }
}
