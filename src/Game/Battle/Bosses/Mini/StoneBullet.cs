/*
 * A pooled stone with a clock of its own. StartMove glides it to its place; after 0.8 seconds
 * OnFrame picks a landing point and shows the line to it, and from 2 seconds on the stone falls
 * there. It goes back to the pool near the bottom or on touching a border or a shield.
 */
namespace Torvane;

/// <summary>A stone that hangs in the field. A line tells where it falls, until it is gone; shots break on it.</summary>
public class StoneBullet : Component
{
    const float Hangs = 2, Warns = 1.2f, Flight = 0.5f, Bottom = -9;

    /// <summary>How much of the way that is left it goes in a second.</summary>
    const float Pull = 0.75f;

    public Transform mTrans;
    public SceneObject way;                // leads from the stone down
    public float timeWait;
    public bool isFire;
    public Vector2 target;

    public void StartMove(Vector2 position) => mTrans.MoveTo(position, Flight);

    /// <summary>
    /// Stones are used again, so what the last flight left behind is cleared here.
    /// </summary>
    protected override void OnEnabled()
    {
        (isFire, timeWait) = (false, 0);
        way.SetActive(false);
    }

    protected override void OnFrame()
    {
        timeWait += Time.Delta;
        if (!way.Active && !isFire && timeWait >= Hangs - Warns)
        {
            // Chosen once, since the line is active from then on; the fall uses the same target
            // that the line showed.
            target = new(Rand.Range(-5f, 5), Bottom);
            way.Transform.Rotation = WKUtils.Get2DRotationToward(mTrans.Position, target);
            way.SetActive(true);
        }
        if (timeWait < Hangs)
            return;
        if (!isFire)
        {
            isFire = true;
            // A glide still under way would pull against the fall.
            Tweens.Stop(mTrans);
        }
        // Covers a share of what is left, so it starts fast, slows down and never quite arrives;
        // hence the margin of 0.5 below. From y = 2 that takes about 4 seconds. The limit of 1
        // stops a very long frame from overshooting.
        mTrans.Position += (target - mTrans.Position) * Math.Min(1, Pull * Time.Delta);
        if (mTrans.Position.Y < Bottom + 0.5f)
            PoolUtils.Despawn(mTrans, false);
    }

    protected override void OnContactEnter(Collider other)
    {
        switch (other.Host.Tag)
        {
            case "flore" or "destroyall":
                PoolUtils.Despawn(mTrans, false);
                break;
            case "shield":
                PoolUtils.Despawn(mTrans, false);
                Burst("EffHitBull8");
                break;
            case "bull":
                // Only shots without a QorBullet are taken away here; the flash comes for both
                // kinds.
                if (other.Get<QorBullet>() == null)
                    PoolUtils.Despawn(other.Transform, false);
                Burst("EffBossHit");
                break;
        }
    }

    void Burst(string effect)
    {
        if (GameManager.hasInstance)
            GameManager.Instance.PlayOneShotExplosion(effect, mTrans.Position, false, 1);
    }
}
