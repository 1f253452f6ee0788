namespace Torvane;

/// <summary>Warns, blasts for a moment, and goes. It starts whenever it is shown.</summary>
public class WKTimeBomb : Component
{
    const float minSize = 0.001f;

    public bool usePool = true;
    public float lifeTime = 1.5f;                 // seconds of warning
    public float expFxDur = 0.5f;                 // from the blast to the end
    public float expBlastDur = 0.2f;              // until the blast has its full size
    public Sound acWarning, acExplosion;
    public Particles psWarning, psExplosion;
    public Collider col;                          // its object is the area that hurts
    public SceneObject spriteContainer;

    Tween twnExp;

    protected override void OnEnabled() => Run(Live());

    IEnumerator<Wait> Live()
    {
        twnExp.Stop();
        var area = col.Host;
        area.SetActive(false);
        spriteContainer.SetActive(true);
        psWarning.Play();
        SoundManager.instance.PlaySoundFx(acWarning);
        yield return lifeTime;

        psWarning.Stop();
        spriteContainer.SetActive(false);
        area.SetActive(true);
        psExplosion.Play();
        SoundManager.instance.PlaySoundFx(acExplosion);
        if (UIGameplay.instance is { mCamera: { } camera })
            camera.ShakeCamera(invulnerable: false, duration: 1, strength: 0.5f, vibrato: 10, randomness: 90, snapping: false, resetOnStart: true);
        area.Transform.LocalScale = new(minSize);
        twnExp = area.Transform.ScaleTo(1, expBlastDur);
        yield return expFxDur;

        if (usePool)
            PoolUtils.Despawn(Transform, false);
        else
            Host.SetActive(false);
    }
}
