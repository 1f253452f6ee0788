/*
 * Adds a collider on contact if its layer is in targetMask, and removes it on exit.
 */
namespace Torvane;

/// <summary>Knows which colliders of some layers are inside its own.</summary>
public class WKLineOfSight : Component
{
    public int targetMask;
    public List<Collider> targets = [];

    protected override void OnContactEnter(Collider other)
    {
        if ((targetMask & Layers.Mask(other.Host.Layer)) != 0)
            targets.AddDistinct(other);
    }

    protected override void OnContactExit(Collider other) => targets.Remove(other);

    /// <summary>
    /// Sweeps out entries equal to null without waiting for an exit.
    /// </summary>
    protected override void OnPhysicsStep() => targets.RemoveAll(static one => one == null);
}
