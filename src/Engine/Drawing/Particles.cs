namespace Torvane.Engine;

/// <summary>Sparks, smoke and the like.</summary>
[StandIn]
public class Particles : Drawable
{
    protected internal override void Draw(Batch batch) { }
}
