using System.Collections;

namespace Torvane.Engine;

/// <summary>
/// The ground on which interface elements lie: 720 × 1280 units that cover the view. An overlay stands still whatever the camera does;
/// otherwise the canvas is a thing in the world, where its object puts it.
/// </summary>
public class Canvas : SortingGroup, IEnumerable
{
    public Canvas() { }

    public Canvas(string name, int order = 0, int layer = 0, bool overlay = true)
    {
        _ = new SceneObject(name, transform: new RectTransform(Renderer.Screen.X, Renderer.Screen.Y), scale: 0.01f) { this };
        Order = order;
        SortingLayer = layer;
        Overlay = overlay;
    }

    public bool Overlay { get; set; } = true;

    /// <summary>A sprite below it that names another sorting layer takes its own place: a ship can stand before the panels.</summary>
    protected internal override bool Takes(Drawable drawable) =>
        drawable is Element || drawable.SortingLayer == 0 || drawable.SortingLayer == SortingLayer;

    public void Add(Component component) => Host.Add(component);

    public void Add(SceneObject child) => Host.Add(child);

    protected internal override void Draw(Batch batch)
    {
        if (Overlay)
            batch.BeginOverlay();
        base.Draw(batch);
        if (Overlay)
            batch.EndOverlay();
    }

    IEnumerator IEnumerable.GetEnumerator() => Host.Transform.GetEnumerator();
}
