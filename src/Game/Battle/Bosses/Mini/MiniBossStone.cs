/*
 * Loops for as long as the boss lives: Attack waits out the cooldown, raises isAttack for the
 * animator, and throws its stones one after the other. Each Throw picks a random place beside the
 * boss and hands it to a pooled StoneBullet, which flies there by itself.
 */
namespace Torvane;

/// <summary>Throws four stones about itself, two to each side. They hang there for a while, and then fall.</summary>
public class MiniBossStone : MiniBossBase
{
    const float HalfWidth = 3.5f, Between = 0.3f;
    const int Stones = 4;

    public Animator anim;
    public Transform posMini;
    public float cooldownAtt = 3;

    Vector2 posSpawn;

    protected override void OnBegin()
    {
        base.OnBegin();
        Strengthen(enemy);
        Run(Attack());
    }

    IEnumerator<Wait> Attack()
    {
        while (true)
        {
            anim.Set("isAttack", false);
            yield return cooldownAtt;
            anim.Set("isAttack", true);
            yield return Between;
            for (var stone = 0; stone < Stones; stone++)
            {
                if (stone > 0)
                    yield return Between;
                Throw(isLeft: stone < 2, isUp: stone % 2 == 0);
            }
        }
    }

    void Throw(bool isLeft, bool isUp)
    {
        float x = mTrans.Position.X, y = mTrans.Position.Y;
        // With the boss at x = 1, a left stone lands between -3.5 and 0 and a right one between 2
        // and 3.5. The half unit above and below keeps the boss's own height free.
        posSpawn = new(isLeft ? Rand.Range(-HalfWidth, x - 1) : Rand.Range(x + 1, HalfWidth), isUp ? Rand.Range(y + 0.5f, y + 2) : Rand.Range(y - 2, y - 0.5f));
        PoolUtils.Spawn<StoneBullet>("StoneBullet", posMini.Position)?.StartMove(posSpawn);
    }
}
