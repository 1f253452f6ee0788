namespace Torvane;

/// <summary>How a shot finds its target, and how the kinds that lock on aim at it.</summary>
public abstract partial class QorBaseShot
{
    public Transform _TargetTransform;
    public bool _SetTargetFromTag = true;         // where no target is set, the first object with this tag is one
    public string _TargetTagName = "Player";
    public bool _Aiming;                          // what leaves later follows the target
    public bool aimOnShot;                        // each bullet is aimed anew

    /// <summary>It aims before it fires, and does not fire without a target.</summary>
    protected virtual bool LocksOn => false;

    public bool AimTarget()
    {
        if (!FindTarget())
            return false;
        AimAt(QorUtil.GetZangleFromTwoPosition(Transform, _TargetTransform));
        return true;
    }

    protected virtual void AimAt(float heading) { }

    protected bool FindTarget()
    {
        if (_TargetTransform == null && _SetTargetFromTag)
            _TargetTransform = QorUtil.GetTransformFromTagName(_TargetTagName);
        return _TargetTransform != null;
    }
}
