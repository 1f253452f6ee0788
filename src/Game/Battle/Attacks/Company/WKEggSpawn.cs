namespace Torvane;

/// <summary>What hatched from an egg, and from which. It counts as long as it is there.</summary>
public class WKEggSpawn : Component
{
    public string id;

    protected override void OnEnabled()
    {
        if (!string.IsNullOrEmpty(id))
            WKEggSpawnManager.AddSpawn(this);
    }

    protected override void OnDisabled() => WKEggSpawnManager.RemoveSpawn(this);
}
