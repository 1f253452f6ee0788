/*
 * Repeats one attack for as long as it is enabled: a pause, the effects, then a hole on the left
 * and one on the right half a second later.
 */
namespace Torvane;

/// <summary>Opens a black hole on each side of the ship's half of the field.</summary>
public class MiniBossMama : MiniBossBase
{
    const float HalfWidth = 3.5f, Lowest = -6.5f, Highest = -3;

    public SceneObject fxAttack1, fxAttack2;
    public float cooldownAtt = 3;
    public Animator anim;

    Vector2 posSpawn;

    protected override void OnEnabled()
    {
        Strengthen(enemy);
        Run(Attack());
    }

    IEnumerator<Wait> Attack()
    {
        yield return cooldownAtt;
        anim.Set("isAttack", true);
        yield return 0.5f;
        Show(true);
        yield return 0.5f;
        Open(-HalfWidth, 0);
        yield return 0.5f;
        Open(0, HalfWidth);
        // The next round starts before this one has ended, so its pause overlaps the rest of this
        // one. With a cooldown of 3 the effects go off after 2 seconds and come on again after
        // 3.5.
        Run(Attack());
        anim.Set("isAttack", false);
        yield return 2;
        Show(false);
    }

    void Open(float left, float right)
    {
        posSpawn = new(Rand.Range(left, right), Rand.Range(Lowest, Highest));
        PoolUtils.Spawn("BlackHole", posSpawn);
    }

    void Show(bool isShown)
    {
        fxAttack1.SetActive(isShown);
        fxAttack2.SetActive(isShown);
    }
}
