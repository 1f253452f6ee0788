/*
 * Turns a box's size, offset and turn into a world shape, worked out anew from the object's
 * transform at each read, so changed fields count at once.
 */
namespace Torvane.Engine;

public sealed class BoxCollider : Collider
{
    public Vector2 Size;

    /// <summary>Degrees to the left, on top of the object's own.</summary>
    public float Turn;

    public BoxCollider() : this(Vector2.One) { }

    public BoxCollider(Vector2 size, Vector2 offset = default, float turn = 0)
    {
        Size = size;
        Offset = offset;
        Turn = turn;
    }

    public BoxCollider(float width, float height, Vector2 offset = default, float turn = 0) : this(new(width, height), offset, turn) { }

    internal override Shape Shape
    {
        get
        {
            ref readonly var world = ref Transform.World;
            // Without a turn the sine and cosine are known, which spares computing them.
            var (sin, cos) = Turn == 0 ? (0, 1) : MathF.SinCos(Turn * (MathF.PI / 180));
            var along = Vector2.TransformNormal(new(cos, sin), world);
            var across = Vector2.TransformNormal(new(-sin, cos), world);
            var (width, height) = (along.Length(), across.Length());
            // The lengths of the transformed axes are the stretch: a size of (2, 1) at scale 3
            // gives half sizes (3, 1.5). An x axis squeezed to nothing has no direction to divide
            // out, so the world's serves.
            return new(Vector2.Transform(Offset, world), Vector2.Abs(Size) * new Vector2(width, height) / 2,
                width > 0 ? along / width : Vector2.UnitX);
        }
    }
}
