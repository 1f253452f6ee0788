namespace Torvane;

/// <summary>A plate of dark blue glass with a cyan edge.</summary>
public class Panel : Image
{
    protected Panel() { }

    public Panel(float width, float height) : base("ui/panel", width, height)
    {
        Overhang = 24;
        TakesPresses = true;
    }
}
