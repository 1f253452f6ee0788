namespace Torvane;

/// <summary>Lets sprites on a screen fade with it.</summary>
public class SyncAlphaWithCanvasGroup : Component
{
    public CanvasGroup targetCanvasGroup;
    public List<SpriteRenderer> graphicsToSync = [];

    protected override void OnFrame()
    {
        foreach (var sprite in graphicsToSync)
            sprite.Alpha = targetCanvasGroup.Alpha;
    }
}
