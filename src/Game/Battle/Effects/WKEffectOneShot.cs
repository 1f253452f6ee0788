namespace Torvane;

/// <summary>Plays an effect and its sound once, and goes back to the pool.</summary>
public class WKEffectOneShot : Component
{
    public Particles ps;
    public Sound ac;
    public float duration;                        // seconds until it goes; 0 leaves that to others
    public bool despawnOnFinish = true;

    public void Play() => Run(PlayOnce());

    IEnumerator<Wait> PlayOnce()
    {
        if (ps != null)
            ps.Play();
        if (ac != null)
            SoundManager.instance.PlaySoundFx(ac);
        if (duration <= 0)
            yield break;
        yield return duration;
        if (despawnOnFinish)
            PoolUtils.Despawn(Transform, false);
    }
}
