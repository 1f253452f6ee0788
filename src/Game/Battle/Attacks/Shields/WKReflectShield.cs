namespace Torvane;

/// <summary>Answers each pattern bullet that touches it with a shot at who has fired that.</summary>
public class WKReflectShield : Component
{
    public QorBaseShot reflectShot;
    public float reflectOffset;                   // degrees that it may miss by

    public void Reflect(QorBullet bullet)
    {
        var target = bullet.owner != null ? bullet.owner.Transform : bullet.Transform;
        reflectShot.Transform.Rotation = QorUtil.GetZangleFromTwoPosition(Transform, target) + Rand.Range(-reflectOffset, reflectOffset);
        reflectShot.Shot();
    }

    protected override void OnContactEnter(Collider other)
    {
        // Its own answers begin right on it.
        if (other.Get<QorBullet>() is { } bullet && bullet.owner != reflectShot)
            Reflect(bullet);
    }
}
