namespace Torvane.Engine;

/// <summary>Knows whether a sprite stands in the camera's view, with or without a window, and since when not.</summary>
public sealed class Visibility : Component
{
    /// <summary>What is watched; the first one on the object or below it where none is named.</summary>
    public SpriteRenderer Sprite;

    /// <summary>Called when it comes into view, and when it has left.</summary>
    public Action<bool> Changed;

    double seenAt = -1;

    public bool Seen { get; private set; }

    /// <summary>Scaled seconds since it was last in view; 0 while it is, and when it never was.</summary>
    public float Unseen => Seen || seenAt < 0 ? 0 : (float)(Time.Now - seenAt);

    protected internal override void OnEnabled()
    {
        Seen = false;
        seenAt = -1;
    }

    protected internal override void OnLateFrame()
    {
        if (Sprite == null && (Sprite = InChildren<SpriteRenderer>(inactive: true)) == null)
            return;
        var camera = Camera.Main;
        var middle = camera == null ? Vector2.Zero : camera.Transform.Position;
        var half = camera == null ? Renderer.View / 2 : camera.Half;
        var seen = Sprite.Running && Sprite.Bounds.Overlaps(new(middle - half, middle + half));
        if (seen)
            seenAt = Time.Now;
        if (seen == Seen)
            return;
        Seen = seen;
        Changed?.Invoke(seen);
    }
}
