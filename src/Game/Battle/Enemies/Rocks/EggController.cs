/*
 * Moves an egg along its own downward axis and removes it unhatched at the lower bound. A player's
 * bullet is used up and takes health through Hurt; the hit that empties it scores, makes a hen on
 * the spot and destroys the egg.
 */
namespace Torvane;

/// <summary>An egg that falls, and hatches when it is shot.</summary>
public class EggController : Component
{
    const float Bottom = -7;

    public Template chicken;
    public float speed, hp;
    public int point;
    public Transform mTransform;

    protected override void OnWake() => mTransform = Transform;

    protected override void OnFrame()
    {
        mTransform.Position -= mTransform.Up * (speed * Time.Delta);
        if (mTransform.Position.Y <= Bottom)
            Host.Destroy();
    }

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag != "bull" || other.Get<BulletController>() is not { } shot)
            return;
        Hurt(shot.dmg);
        PoolUtils.Despawn(other.Transform, false);
    }

    public void Hurt(float damage)
    {
        // Only the step from above zero hatches: 5 less 20 is -15 and hatches, and a further hit
        // finds -15 and does not.
        var isWhole = hp > 0;
        hp -= damage;
        if (isWhole && hp <= 0)
            Hatch();
    }

    void Hatch()
    {
        Score.Count(point);
        chicken.Make(mTransform.Position);
        Host.Destroy();
    }
}
