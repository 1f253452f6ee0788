namespace Torvane.Engine;

/// <summary>Draws what is below it in the tree as one thing: nothing else comes between. Canvases are such groups.</summary>
public class SortingGroup : Drawable
{
    /// <summary>What it draws, from the back to the front.</summary>
    [StandIn]
    protected ReadOnlySpan<Drawable> Members => [];

    /// <summary>False for a thing below it that takes its own place among all instead.</summary>
    protected internal virtual bool Takes(Drawable drawable) => true;

    protected internal override void Draw(Batch batch)
    {
        foreach (var member in Members)
            member.Draw(batch);
    }
}
