namespace Torvane;

/// <summary>A shield that throws back whatever has a body, and is knocked a little itself.</summary>
public class WKBounceShield : WKShield
{
    const float SpringBack = 0.3f;

    public float pierceSpeedLimit;                // how fast a body may go on up or down through it; 0 is no limit
    public string nameFilter;                     // only bodies of this name; none is all
    public int bounceLayer;
    public float shieldKnockDistance = 0.3f;
    public Sound acBounce;

    Vector2 oriShieldPos;
    Tween twnBounce;

    protected override void OnWake()
    {
        base.OnWake();
        if (psShield != null)
            oriShieldPos = psShield.Transform.LocalPosition;
    }

    protected override void OnContactEnter(Collider other)
    {
        if (other.Get<Body>() is not { } body)
            base.OnContactEnter(other);
        else if (psImpact != null && (string.IsNullOrEmpty(nameFilter) || other.Host.Name == nameFilter) && (bounceLayer & 1 << other.Host.Layer) != 0)
            Bounce(other, body);
    }

    void Bounce(Collider other, Body body)
    {
        // It goes back where it came from, across the side that it has touched.
        var across = Transform.Right;
        var aside = Vector2.Dot(other.Transform.Position - Transform.Position, across);
        var speed = Vector2.Dot(body.Velocity, across);
        if (aside * speed < 0)
            body.Velocity -= 2 * speed * across;
        if (pierceSpeedLimit > 0)
            body.Velocity.Y = Transform.Position.Y > 0 ? Math.Min(body.Velocity.Y, pierceSpeedLimit) : Math.Max(body.Velocity.Y, -pierceSpeedLimit);

        var reach = Math.Min(other.Bounds.Size.X, other.Bounds.Size.Y) / 2;
        var at = other.Bounds.Center - across * (MathF.Sign(aside) * reach);
        psImpact.Transform.Position = at;
        psImpact.Play();
        if (psShield != null)
            Knock(psShield.Transform, at);
        if (acBounce != null)
            SoundManager.instance.PlaySoundFx(acBounce);
    }

    void Knock(Transform shield, Vector2 from)
    {
        twnBounce.Stop();
        shield.LocalPosition = oriShieldPos;
        var way = shield.Position - from;
        if (way.Length() >= 1e-5f)
            shield.Position += Vector2.Normalize(way) * shieldKnockDistance;
        twnBounce = shield.LocalMoveTo(oriShieldPos, SpringBack);
    }
}
