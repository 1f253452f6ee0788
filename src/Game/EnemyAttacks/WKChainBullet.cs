namespace Torvane;

/// <summary>Lightning of the player's side that jumps from enemy to enemy.</summary>
[StandIn]
public partial class WKChainBullet : Component
{
    public int maxJumps = 7;
    public bool playShipElectFx = true;
    public WKLiteExplosion liteExplosion;
    public BulletController bulletController;

    public void Shoot(Vector2 startPos, Transform startTrans) => (bulletController ?? Get<BulletController>()).Destroy2(false);
}
