namespace Torvane;

/// <summary>A dark hollow in a panel, for what belongs together.</summary>
public class Well : Image
{
    protected Well() { }

    public Well(float width, float height) : base("ui/well", width, height) { }
}
