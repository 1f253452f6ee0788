namespace Torvane.Engine;

/// <summary>
/// What can be seen. Things are drawn by sorting layer, then order, then place in the tree,
/// those under a <see cref="SortingGroup"/> together at the group's place.
/// </summary>
public abstract class Drawable : Component
{
    public int SortingLayer;
    public int Order;

    protected internal abstract void Draw(Batch batch);
}
