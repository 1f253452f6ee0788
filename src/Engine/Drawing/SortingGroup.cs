namespace Torvane.Engine;

/// <summary>Draws what is below it in the tree as one thing: nothing else comes between. Canvases are such groups.</summary>
public class SortingGroup : Drawable
{
    internal readonly DrawList members = new();

    /// <summary>What it draws in this frame, from the back to the front.</summary>
    protected internal ReadOnlySpan<Drawable> Members
    {
        get
        {
            // A list that nothing came to is still that of an earlier frame, and would keep its things from being forgotten.
            if (members.Frame != Renderer.Drawn)
                members.Clear();
            return members.Sorted;
        }
    }

    /// <summary>False for a thing below it that takes its own place among all instead.</summary>
    protected internal virtual bool Takes(Drawable drawable) => true;

    protected internal override void Draw(Batch batch) => Renderer.Draw(Members, batch);
}
