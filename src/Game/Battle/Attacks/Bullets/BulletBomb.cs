namespace Torvane;

/// <summary>What big enemies throw: it flies to a place and bursts into a ring of bullets, or leaves a sticky web there.</summary>
public class BulletBomb : Component
{
    const float Speed = 7;

    public QorCircleShot fire;
    public SceneObject effectExplose;

    public void Fire() => Throw(new(Rand.Range(-3.2f, 3.2f), Rand.Range(-4.2f, 2f)), Explose);

    public void FireSprider() => Throw(new(Rand.Range(-3.2f, 3.2f), Rand.Range(-6.2f, -1f)), () =>
    {
        BulletController.SpawnImpact("Bull_StickyBomb", Transform.Position, 0, ImpactType.BulletImpact, false, 1);
        FinalExplose();
    });

    public void Explose()
    {
        effectExplose.SetActive(true);
        fire.Shot();
        After(0.5f, FinalExplose);
    }

    public void FinalExplose()
    {
        effectExplose.SetActive(false);
        PoolUtils.Despawn(Transform, false);
    }

    void Throw(Vector2 target, Action then)
    {
        Tweens.Stop(Transform);
        Transform.MoveTo(target, Speed).BySpeed().Then(then);
    }
}
