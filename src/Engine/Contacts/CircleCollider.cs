/*
 * Turns a radius and offset into a world circle, worked out anew from the object's transform at
 * each read.
 */
namespace Torvane.Engine;

public sealed class CircleCollider : Collider
{
    public float Radius;

    public CircleCollider() : this(0.5f) { }

    public CircleCollider(float radius, Vector2 offset = default)
    {
        Radius = radius;
        Offset = offset;
    }

    /// <summary>A stretched circle stays one, with the larger radius.</summary>
    internal override Shape Shape
    {
        get
        {
            ref readonly var world = ref Transform.World;
            // Squared lengths of both transformed axes suffice to find the larger, leaving one
            // root to take: scales 2 and 3 give 9, so radius 0.5 becomes 1.5.
            var scale = MathF.Max(world.M11 * world.M11 + world.M12 * world.M12, world.M21 * world.M21 + world.M22 * world.M22);
            return new(Vector2.Transform(Offset, world), MathF.Abs(Radius) * MathF.Sqrt(scale));
        }
    }
}
