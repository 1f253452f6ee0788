namespace Torvane;

/// <summary>A laser rocket: marks its column for a moment, then strikes down it.</summary>
public sealed class BombLaser : Component
{
    public Animator anim;
    public SceneObject ojTrail;
    public float timeDelayStart = 1;

    protected override void OnEnabled() => ojTrail.SetActive(true);

    public void StartBomb() => Run(StartAnim(timeDelayStart));

    /// <summary>The strike is over.</summary>
    public void DisableOj()
    {
        anim.On = false;
        ojTrail.SetActive(false);
        PoolUtils.Despawn(Transform, true);
    }

    IEnumerator<Wait> StartAnim(float delay)
    {
        yield return delay;
        anim.On = true;
    }
}
