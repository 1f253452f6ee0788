/*
 * Keeps the ratio of scale to trail width found at the beginning.
 */
namespace Torvane;

/// <summary>A trail grows and shrinks with what it belongs to.</summary>
public sealed class UpdateTrailSizeOnTransform : Component
{
    public Transform target;
    public TrailRenderer trail;

    float rate;

    protected override void OnBegin()
    {
        target ??= Transform;
        trail ??= Get<TrailRenderer>();
        // Scale 2 and width 0.5 give 4, so scale 3 later gives width 0.75; 0 switches the
        // following off.
        rate = trail == null || trail.Width == 0 ? 0 : target.Scale.X / trail.Width;
    }

    protected override void OnFrame()
    {
        if (rate != 0 && target != null && trail != null)
            trail.Width = target.Scale.X / rate;
    }
}
