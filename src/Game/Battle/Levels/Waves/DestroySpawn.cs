namespace Torvane;

/// <summary>Goes once the display's developers have cleared the field.</summary>
public sealed class DestroySpawn : Component
{
    protected override void OnFrame()
    {
        if (UIGameplay.instance is { isDestroySpawn: true })
            Host.Destroy();
    }
}
