namespace Torvane;

/// <summary>A notice of the hero modes that goes by itself.</summary>
public sealed class NAutoRelease : Component
{
    public void Release() => Host.SetActive(false);
}
