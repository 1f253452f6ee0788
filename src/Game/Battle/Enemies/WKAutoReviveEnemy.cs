namespace Torvane;

/// <summary>Brings a fallen enemy back. An animation asks for it with <see cref="QueueRevive"/>.</summary>
public sealed class WKAutoReviveEnemy : Component
{
    public int repeats = -1; // how often; below 0 without end
    public float delay = 7;
    public Enemy target;

    public void QueueRevive()
    {
        if (repeats != 0)
            Run(Revive());
    }

    IEnumerator<Wait> Revive()
    {
        yield return delay;
        if (target != null)
        {
            target.health = target.maxHp;
            if (target.healthBar != null)
                target.healthBar.Host.SetActive(true);
            (target.parentDes != null ? target.parentDes : target.Host).SetActive(true);
        }
        if (repeats > 0)
            repeats--;
    }
}
