namespace Torvane;

/// <summary>An eye that opens portals for its fire, and sends out small eyes. Its clips say when.</summary>
public class HeroEnemyEyeFire : Component
{
    const int Places = 4;

    public int numDrone = 2;
    public float timeSpawnBullet = 1.5f, timeSpawnDrone = 15;
    public Vector2[] posPortal = [];       // four

    public IEnumerator<Wait> WaitSpawnBullet()
    {
        yield return timeSpawnBullet;
        var first = Rand.Range(0, Places);
        var second = (first + Rand.Range(1, Places)) % Places;
        PoolUtils.Spawn("BulletPortal", posPortal[first]);
        PoolUtils.Spawn("BulletPortal", posPortal[second]);
    }

    public IEnumerator<Wait> WaitSpawnDrone()
    {
        yield return timeSpawnDrone;
        for (var i = 0; i < numDrone; i++)
        {
            yield return timeSpawnBullet;
            PoolUtils.Spawn("HeroEnemyEyeFireMini", Transform.Position)?.SetParent(Transform.Parent);
        }
    }
}
