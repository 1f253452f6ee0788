namespace Torvane;

/// <summary>Moves its object straight ahead, until it leaves the field or its time is up.</summary>
public class WKSimpleBullet : Component
{
    const float Below = 1, Aside = 5;

    public float speed = 10;                      // below zero it flies tail first
    public float lifeTime = 10;
    public bool destroyOffScreen = true;
    public float topDestroyOffset;
    public bool despawnOnDestroy = true;          // to the shared pool; else to that of the shot patterns

    float timer;

    public void Des()
    {
        if (despawnOnDestroy)
            PoolUtils.Despawn(Transform, 0);
        else
            QorObjectPool.Instance.ReleaseGameObject(Host);
    }

    protected override void OnEnabled() => timer = 0;

    protected override void OnPhysicsStep()
    {
        timer += Time.PhysicsStep;
        if (timer >= lifeTime)
        {
            Des();
            return;
        }
        var (x, y) = (Transform.Position.X, Transform.Position.Y);
        if (destroyOffScreen && (y <= -Below - ItemManager.sizeYCamera || y >= ItemManager.sizeYCamera + topDestroyOffset || MathF.Abs(x) >= Aside))
            Des();
        Transform.Position += Transform.Up * (speed * Time.PhysicsStep);
    }
}
