using System.Collections;

namespace Torvane.Engine;

/// <summary>
/// A part of the interface. Made with arguments it brings an object of its own, on which children can be hung in the same breath:
/// <c>new Image("ui/panel") { new Label("Hello") }</c>. Made without any it waits to be added to an object like every component.
/// </summary>
public abstract class Element : Drawable, IEnumerable
{
    CanvasGroup group;
    Canvas canvas;
    int seen = -1;

    protected Element() { }

    protected Element(string name, float width, float height) => _ = new SceneObject(name, transform: new RectTransform(width, height)) { this };

    /// <summary>Its rectangle; null for one that stands in the world on a plain object.</summary>
    public RectTransform Rect => Transform as RectTransform;

    /// <summary>Keeps presses from everything behind it.</summary>
    public bool TakesPresses { get; set; }

    /// <summary>What children are hung on.</summary>
    protected virtual SceneObject Inside => Host;

    /// <summary>A component without an object joins this one's, every other comes as a child.</summary>
    public void Add(Component component)
    {
        if (component?.Host is null)
            Host.Add(component);
        else
            Inside.Add(component);
    }

    public void Add(SceneObject child) => Inside.Add(child);

    /// <summary>It is on the screen and no group above it has faded it out.</summary>
    internal bool IsSeen => Running && GroupAlpha > 0.5f;

    /// <summary>No group above it keeps presses from it.</summary>
    public bool IsInReach => Group?.AllTakePresses ?? true;

    /// <summary>The opacity that the groups above it leave.</summary>
    protected float GroupAlpha => Group?.TotalAlpha ?? 1;

    internal CanvasGroup Group
    {
        get
        {
            LookUp();
            return group;
        }
    }

    internal bool InOverlay
    {
        get
        {
            LookUp();
            return canvas is { Overlay: true };
        }
    }

    protected internal override void Draw(Batch batch) { }

    /// <summary>Is this point of the view (or of the world, for what stands there) on it?</summary>
    protected internal virtual bool Covers(Vector2 point) => Rect?.Contains(point) ?? false;

    void LookUp()
    {
        var now = CanvasGroup.Version + Scenes.TreeVersion;
        if (seen == now)
            return;
        seen = now;
        group = InParents<CanvasGroup>();
        canvas = InParents<Canvas>();
    }

    IEnumerator IEnumerable.GetEnumerator() => Host.Transform.GetEnumerator();
}
