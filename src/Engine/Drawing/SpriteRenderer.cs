namespace Torvane.Engine;

/// <summary>Shows a picture at its object's place.</summary>
[StandIn]
public class SpriteRenderer : Drawable
{
    public Picture Picture;
    public Color Color = Color.White;

    protected internal override void Draw(Batch batch) { }
}
