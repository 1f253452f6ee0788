namespace Torvane.Engine;

/// <summary>Shows what is below it only inside its rectangle, or only where a picture laid over that is opaque.</summary>
public sealed class ClipBox : SortingGroup
{
    /// <summary>None cuts at the rectangle's edges.</summary>
    public Picture Shape { get; set; }

    RectTransform Rect => (RectTransform)Transform;

    internal bool Covers(Vector2 point) => Rect.Contains(point);

    protected internal override void Draw(Batch batch)
    {
        var (min, max) = (Rect.Min, Rect.Max);
        if (Shape != null)
            batch.PushMask(Shape, Transform.World, min, max);
        else
        {
            var (a, b) = (Transform.ToWorld(min), Transform.ToWorld(max));
            batch.PushClip(Vector2.Min(a, b), Vector2.Max(a, b));
        }
        base.Draw(batch);
        if (Shape != null)
            batch.PopMask();
        else
            batch.PopClip();
    }
}
