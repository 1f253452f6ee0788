namespace Torvane;

/// <summary>Goes when the display says so.</summary>
public sealed class DestroySpawn : Component
{
    protected override void OnFrame()
    {
        if (UIGameplay.instance != null && UIGameplay.instance.isDestroySpawn)
            Host.Destroy();
    }
}
