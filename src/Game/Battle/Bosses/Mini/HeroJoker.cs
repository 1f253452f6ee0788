namespace Torvane;

/// <summary>Chooses one of its four tricks by lot, again and again.</summary>
public class HeroJoker : Component
{
    public float delayAttack = 4;
    public Animator animJoker;

    protected override void OnEnabled() => Run(Attack());

    IEnumerator<Wait> Attack()
    {
        while (true)
        {
            yield return delayAttack;
            animJoker.Pull("isAttack" + Rand.Range(1, 5));
        }
    }
}
