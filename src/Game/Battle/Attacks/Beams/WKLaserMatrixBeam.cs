namespace Torvane;

/// <summary>One beam of a matrix: a line that shows its way, then a ray that hurts.</summary>
public class WKLaserMatrixBeam : Component
{
    public WKLaserMatrix owner;
    public AudioSource asCharge, asBeam;
    public SceneObject muzzle, ray, laser;        // laser is the line before it
    public float chargeTime = 0.5f, lifeTime = 1;

    public void Play()
    {
        Stop();
        Run(Fire());
    }

    public void Stop()
    {
        HaltAll();
        Show(false, false);
    }

    protected override void OnDisabled() => Show(false, false);

    IEnumerator<Wait> Fire()
    {
        asCharge?.Play();
        Show(true, false);
        yield return chargeTime * owner.timeMult;
        asBeam?.Play();
        Show(false, true);
        yield return lifeTime * owner.timeMult;
        Show(false, false);
    }

    void Show(bool isCharging, bool isFiring)
    {
        laser?.SetActive(isCharging);
        ray?.SetActive(isFiring);
        muzzle?.SetActive(isFiring);
    }
}
