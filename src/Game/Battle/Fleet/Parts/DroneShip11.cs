/*
 * Sets where an escort of ship 11 hovers and what it shoots, both chosen by typeDrone; with a
 * value other than Ice or Fire it still moves, but Launch sends nothing.
 */
namespace Torvane;

/// <summary>The escorts of ship 11: one of ice flies above, one of fire below.</summary>
public sealed class DroneShip11 : WKEvolve3Drone
{
    const int Ice = 1, Fire = 2;
    const float IceY = -1;

    public int typeDrone;

    protected override int ShipNumber => 11;

    protected override void RandomizeMovePos()
    {
        if (typeDrone == Ice)
            posY = IceY;
        movePos = new(Rand.Range(-moveXmax, moveXmax), posY);
    }

    protected override void Launch(Vector2 target)
    {
        const int Side = 21;
        if (typeDrone == Fire)
            LaunchShell(target, 15);
        if (typeDrone != Ice)
            return;
        var shell = PoolUtils.Spawn<BulletEvolve11Ice>("BullPlayer_11Evolve", mainGunShotOri.Position);
        // Damage grows by half a point per weapon level: level 10 gives 0.5 * 10 + 5 = 10.
        shell.bulletCtrl.setBullet(0.5f * PlayerController.Instance.levelBull + 5, 0, type: Side);
        shell.Fire(target);
    }
}
