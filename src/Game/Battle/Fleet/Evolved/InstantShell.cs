namespace Torvane;

/// <summary>A shell that needs no time for its way: it leaves a trail, and bursts at its target.</summary>
public abstract class InstantShell : Component
{
    public float lifeTime = 3;
    public float colLifeTime = 0.5f;            // seconds that the burst hurts
    public Particles[] trails = [];
    public Particles psExplosion;
    public CircleCollider col;                  // the burst; off until then
    public BulletController bulletCtrl;

    public void Fire(Vector2 target) => Run(Fly(target));

    public void Explode()
    {
        const float Grows = 0.2f;
        Tweens.Stop(col.Transform);
        col.Transform.LocalScale = new(0.01f);
        col.On = true;
        col.Transform.ScaleTo(1, Grows);
        psExplosion.Play();
    }

    /// <summary>Where a trail begins.</summary>
    protected virtual Vector2 StartOf(int trail) => Transform.Position;

    IEnumerator<Wait> Fly(Vector2 target)
    {
        for (var i = 0; i < trails.Length; i++)
        {
            trails[i].Transform.Position = StartOf(i);
            trails[i].Play();
        }
        yield return Wait.Frame;
        Transform.Position = target;
        foreach (var trail in trails)
            trail.Transform.LocalPosition = default;
        Explode();
        yield return colLifeTime;
        col.On = false;
        yield return Math.Max(0, lifeTime - colLifeTime);
        PoolUtils.Despawn(Transform, false);
    }
}

/// <summary>What the escorts fire.</summary>
public sealed class WKEvolveBull3 : InstantShell;

/// <summary>What an escort of ice fires: who is high enough on the field freezes.</summary>
public sealed class BulletEvolve11Ice : FreezingShell;

/// <summary>The extra shot of the evolved ship 7, from both its lances at once.</summary>
public sealed class WKEvolveBull7Explosion : FreezingShell
{
    const float Lance = 0.36f;

    protected override Vector2 StartOf(int trail) => Transform.Position + new Vector2(trail % 2 == 0 ? -Lance : Lance, 0);
}

public abstract class FreezingShell : InstantShell
{
    public float frozenDur = 2;

    protected override void OnWake() => (bulletCtrl.noFreezeBottom, bulletCtrl.frozenDur) = (true, frozenDur);
}
