/*
 * Lays a beam between two transforms, using their positions at the moment of SetTarget, which has
 * to be called again once either has moved.
 */
namespace Torvane.TZScript;

/// <summary>A beam between two things at rest. It does not follow them.</summary>
public sealed class TZLineConnect : Component
{
    const float Width = 0.25f;

    public Transform target1, target2;
    public Transform mTrans;
    public Transform mTransBeam;                  // 1 long, and stretched
    public Particles muzzleElect;

    public void SetTarget(Transform target1, Transform target2)
    {
        (this.target1, this.target2) = (target1, target2);
        mTrans.Position = target1.Position;
        mTrans.Rotation = QorUtil.GetZangleFromTwoPosition(target1, target2);
        var length = Vector2.Distance(target1.Position, target2.Position);
        mTransBeam.LocalScale = new(1, length);
        if (muzzleElect == null)
            return;
        // The emitter sits halfway along and is as long as the beam: for targets 3 apart, its
        // centre is at 1.5 and its box is 3 long.
        muzzleElect.Transform.LocalPosition = new(0, length / 2);
        muzzleElect.From = Emitter.Box(Width, length);
    }

    protected override void OnWake() => mTrans ??= Transform;
}
