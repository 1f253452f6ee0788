namespace Torvane;

/// <summary>Brings an enemy out of nothing: a mark shows where, and once there it leaves the ship a moment before it begins.</summary>
public sealed class HeroModeEnemyFly : Component
{
    const float Flash = 0.2f, Moment = 0.5f;

    public EnemyFly flight;
    public Vector2 startPoint;

    Transform mark;

    [Template("Pools/NotiApear")]
    static SceneObject Mark() => Warnings.Spot(1.4f, "NotiApear");

    public void StartInit() => Run(TeleHell());

    protected override void OnDisabled() => TakeMark();

    IEnumerator<Wait> TeleHell()
    {
        mark = PoolUtils.Spawn("NotiApear", startPoint);
        yield return Rand.Range(1.5f, 2);
        TakeMark();
        PoolUtils.Spawn("FxEnemyTele", startPoint);
        yield return Flash;
        Transform.LocalPosition = startPoint;
        yield return Moment;
        flight.EndMove();
    }

    void TakeMark()
    {
        if (mark != null)
            PoolUtils.Despawn(mark, false);
        mark = null;
    }
}
