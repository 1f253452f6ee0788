namespace Torvane;

/// <summary>Lets a bullet glance off reflectors. It looks ahead of itself, so that no speed carries it through.</summary>
public class WKBouncingBullet : Component
{
    public Action onBounce;
    public Sound acBounce;
    public Particles psBounce;
    public int maxBounces;                        // 0 is no limit
    public string nameFilter = "BoxReflect";      // what it glances off; none is all
    public int layer;                             // where that is looked for
    public float bounceDistance = 0.1f, rayLength = 1;
    public SceneObject ebull;                     // the bullet; gone, it bounces no more
    public float bounceCooldown = 0.1f;

    public int curBounces;
    float curBounceCooldown = -1, lastDistance;
    Vector2 lastHitPoint, lastResult;             // what it has seen, and where that will send it

    public bool IsOffscreen => MathF.Abs(Transform.LocalPosition.X) >= EBull.limitX || MathF.Abs(Transform.LocalPosition.Y) >= EBull.limitY;

    public void Init()
    {
        (lastDistance, curBounceCooldown) = (0, -1);
        lastHitPoint = lastResult = default;
    }

    protected override void OnEnabled()
    {
        curBounces = 0;
        Init();
    }

    protected override void OnFrame()
    {
        if (curBounceCooldown > 0)
            curBounceCooldown -= Time.Delta;
        CastRay();
    }

    void CastRay()
    {
        if (curBounceCooldown > 0)
            return;
        Physics.Ray(Transform.Position, Transform.Up, rayLength, layer, out var hit);
        CheckBounce(hit);
    }

    void CheckBounce(Hit hit)
    {
        if (hit.Collider != null && (string.IsNullOrEmpty(nameFilter) || hit.Object.Name == nameFilter))
        {
            Vector2 way = Transform.Up, across = hit.Object.Transform.Right;
            (lastHitPoint, lastResult) = (hit.Point, way - 2 * Vector2.Dot(way, across) * across);
        }
        if (lastHitPoint.LengthSquared() < 1e-10f)
            return;
        var distance = Vector2.Distance(Transform.Position, lastHitPoint);
        if (distance <= bounceDistance || lastDistance > 0 && distance > lastDistance)
            Bounce(lastResult);
        else
            lastDistance = distance;
    }

    void Bounce(Vector2 direction)
    {
        if (ebull is { Active: false } || maxBounces >= 1 && curBounces >= maxBounces)
            return;
        curBounces++;
        if (!IsOffscreen)
            psBounce?.Play();
        if (acBounce != null)
            SoundManager.instance.PlaySoundFx(acBounce);
        Transform.Rotation = WKUtils.Get2DRotationToward(direction, default);
        Init();
        curBounceCooldown = bounceCooldown;
        onBounce?.Invoke();
    }
}
