/*
 * Makes a bullet bounce. Launch stores the limits and sets up the bullet; from then on OnFrame
 * watches the walls and OnContactEnter the enemies. Both hand a new direction to Hop, which spends
 * one bounce or ends the bullet.
 */
namespace Torvane;

/// <summary>Hops from wall to wall and off each enemy, from which lightning may jump on.</summary>
sealed class ElectricRabbit : Component
{
    const float WallX = 3.5f, Ceiling = 6.2f;

    public BulletController bullet;

    int bounces, jumps;
    float chance, damage;

    public void Launch(float damage, float speed, int bounces, int jumps, float chance)
    {
        const float Straight = 2; // shots fly half as fast as they are told
        (this.damage, this.bounces, this.jumps, this.chance) = (damage, bounces, jumps, chance);
        bullet.setBull(-1, int.MaxValue, damage, speed * Straight);
        bullet.mSpriteRenderer.Picture = Atlas.Load("bullets/ship10-rabbit");
    }

    protected override void OnFrame()
    {
        var (at, way) = (Transform.Position, Transform.Up);
        // The sign test lets it bounce only while it still heads outwards. At X 3.6 with way.X 0.5
        // it turns to -0.5; the product is then negative, so the next frame does not flip it back.
        if (at.X * way.X > 0 && Math.Abs(at.X) > WallX)
            Hop(way with { X = -way.X });
        else if (at.Y > Ceiling && way.Y > 0)
            Hop(way with { Y = -way.Y });
    }

    protected override void OnContactEnter(Collider other)
    {
        if (other.GetEnemy(true) is not { } enemy)
            return;
        if (Rand.Value <= chance)
            PlayerController.Instance.FireChainLightning(enemy.VisualTransform, damage, jumps, false);
        var away = Transform.Position - enemy.VisualTransform.Position;
        Hop(away == default ? -Transform.Up : Vector2.Normalize(away));
    }

    void Hop(Vector2 way)
    {
        // Tested before it is lowered: with 2 bounces two hops succeed and the third ends the
        // bullet. Walls and enemies draw on the same count.
        if (bounces-- <= 0)
        {
            bullet.Destroy2(false);
            return;
        }
        Transform.Rotation = -float.RadiansToDegrees(MathF.Atan2(way.X, way.Y));
        bullet.SetVelocity();
        SoundManager.Instance.PlaySoundFx("Bounce", 0.6f);
    }
}
