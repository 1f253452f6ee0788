/*
 * Two routines start whenever the bat is shown, one that drifts and one that turns it into an egg
 * after five seconds, while each frame checks whether it has died or strayed first.
 */
namespace Torvane;

/// <summary>Flutters about. Left alone, it becomes an egg again.</summary>
public class EggBat : Component
{
    const float Grows = 5, Rests = 0.5f, Drift = 0.3f, DriftTime = 2, HealthOfEgg = 10;

    static readonly Vector2 area = new(3.5f, 6);

    public Enemy enemy;
    public bool isDestroy;
    public Vector2 newPos;

    bool IsOutside => MathF.Abs(Transform.LocalPosition.X) > area.X || MathF.Abs(Transform.LocalPosition.Y) > area.Y;

    protected override void OnEnabled()
    {
        isDestroy = false;
        Run(BecomeEgg());
        Run(Flutter());
    }

    protected override void OnFrame()
    {
        // Goes on only if health is gone or the bat is outside, and only once.
        if (isDestroy || enemy.hp > 0 && !IsOutside)
            return;
        isDestroy = true;
        // Stops BecomeEgg too, or a dead bat could still leave an egg.
        HaltAll();
        BulletController.SpawnImpact("FxTrapExplose", Transform.Position, 0, ImpactType.BulletImpact, false, 1);
        Host.Destroy();
    }

    IEnumerator<Wait> Flutter()
    {
        while (true)
        {
            yield return Rests;
            newPos = Transform.Position + new Vector2(Rand.Range(-Drift, Drift), Rand.Range(-Drift, Drift));
            Transform.MoveTo(newPos, DriftTime).With(Ease.Linear);
            yield return DriftTime;
        }
    }

    IEnumerator<Wait> BecomeEgg()
    {
        yield return Grows;
        BulletController.SpawnImpact("FxEnemyTele", Transform.Position, 0, ImpactType.BulletImpact, false, 1);
        if (PoolUtils.Spawn<HeroEnemyEgg>("HeroEnemyEgg", Transform.Position) is { } egg)
        {
            egg.Transform.SetParent(Transform.Parent);
            // What was shot off the bat counts tenfold: with 3 health left, the egg gets 30.
            egg.Get<Enemy>().SetHp(enemy.hp * HealthOfEgg);
            egg.maxSpawn = 1;
        }
        Host.Destroy();
    }
}
