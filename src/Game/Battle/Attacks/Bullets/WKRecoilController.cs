namespace Torvane;

/// <summary>Kicks a gun back when one of its shots goes off, and lets it ease home.</summary>
public class WKRecoilController : Component
{
    public Transform recoilContainer;             // itself, where nobody says
    public Vector2 oriPos;                        // where it rests
    public float recoilRecoverSpeed = 1;

    Vector2 recoilDir;                            // all kicks of this frame

    public void Recoil(Vector2 direction) => recoilDir += direction;

    protected override void OnWake()
    {
        recoilContainer ??= Transform;
        foreach (var shot in Host.AllInChildren<QorBaseShot>(inactive: true))
            shot.recoilCtrl ??= this;
    }

    protected override void OnLateFrame()
    {
        if (recoilDir.LengthSquared() >= 1e-10f)
        {
            recoilContainer.Position += recoilDir;
            recoilDir = default;
        }
        else if (Vector2.DistanceSquared(recoilContainer.LocalPosition, oriPos) >= 1e-10f)
            recoilContainer.LocalPosition = Vector2.Lerp(recoilContainer.LocalPosition, oriPos, Math.Min(1, Time.Delta * recoilRecoverSpeed));
    }
}
