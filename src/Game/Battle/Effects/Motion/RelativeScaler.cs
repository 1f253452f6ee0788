namespace Torvane;

/// <summary>The further it moves aside, the wider another object gets.</summary>
public class RelativeScaler : Component
{
    public Transform target;
    public float localPosXRate = 1, offsetX;

    public void Apply()
    {
        if (target != null)
            target.LocalScale = target.LocalScale with { X = Transform.LocalPosition.X * localPosXRate + offsetX };
    }

    protected override void OnFrame() => Apply();
}
