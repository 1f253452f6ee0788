namespace Torvane;

/// <summary>Lets its object live on from scene to scene.</summary>
public sealed class DontDesTroyObject : Component
{
    protected override void OnBegin() => Host.Keep();
}
