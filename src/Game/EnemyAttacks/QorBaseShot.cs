namespace Torvane;

/// <summary>A shot of the pattern kit.</summary>
[StandIn]
public partial class QorBaseShot : Component
{
    public Enemy FireEnemy;
    public float _BulletSpeed = 2, speedMult = 1, betweenDelayMult = 1;

    public void SetSpeedMult(float mult) { }

    public void SetNumberMult(float mult) { }
}
