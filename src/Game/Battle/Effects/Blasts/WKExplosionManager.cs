namespace Torvane;

/// <summary>Named explosions that hurt one of the two sides. Made for each scene when the first one is asked for.</summary>
public class WKExplosionManager : Component
{
    static WKExplosionManager _instance;

    public int playerLayer, enemyLayer;           // where each side is looked for
    public WKLiteExplosion[] fxs = [];

    readonly Dictionary<string, WKLiteExplosion> fxDic = [];

    public static WKExplosionManager instance
    {
        get
        {
            if (_instance != null)
                return _instance;
            _instance = Content.Load("WK/ExplosionManager").Make<WKExplosionManager>();
            _instance.Host.Name = Singletons.Bracketed<WKExplosionManager>();
            return _instance;
        }
    }

    /// <param name="isEnemy">An enemy's blast kills the ship; the other kind hurts enemies.</param>
    public static void ExplodeAt(bool isEnemy, Vector2 position, int radius, string fxName, float damage)
    {
        var manager = instance;
        if (!manager.fxDic.TryGetValue(fxName, out var explosion))
        {
            Log.Error($"There is no explosion \"{fxName}\".");
            return;
        }
        explosion.isEnemy = isEnemy;
        explosion.hitMask = isEnemy ? manager.playerLayer : manager.enemyLayer;
        explosion.radius = radius;
        explosion.damage = damage;
        explosion.ExplodeAt(position);
    }

    protected override void OnWake()
    {
        foreach (var explosion in fxs)
            fxDic[explosion.Host.Name] = explosion;
    }
}
