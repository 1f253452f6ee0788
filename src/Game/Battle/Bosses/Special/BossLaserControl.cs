/*
 * Repeats a laser attack for as long as its routine runs, with the first warning after
 * timeDelayStart and each round lasting 2 seconds plus timeLife plus timeNextTurn.
 */
namespace Torvane;

/// <summary>A warning, a laser, a pause, and again.</summary>
public sealed class BossLaserControl : Component
{
    const float Warning = 2;

    public SceneObject obNotiLaser, obLaser;
    public float timeDelayStart, timeNextTurn, timeLife;

    protected override void OnEnabled() => Run(Burn());

    protected override void OnDisabled()
    {
        // The routine may be cut off in the middle of a warning or a burn, so both objects are put
        // out here.
        obNotiLaser.SetActive(false);
        obLaser.SetActive(false);
    }

    IEnumerator<Wait> Burn()
    {
        yield return timeDelayStart;
        while (true)
        {
            obNotiLaser.SetActive(true);
            yield return Warning;
            obNotiLaser.SetActive(false);
            obLaser.SetActive(true);
            yield return timeLife;
            obLaser.SetActive(false);
            yield return timeNextTurn;
        }
    }
}
