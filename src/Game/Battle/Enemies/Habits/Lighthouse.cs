/*
 * Runs one coroutine that takes the laser wheel through charge lines, lasers and darkness, round
 * after round. Helplessness is looked at just before the lines, so it delays the next round and
 * does not break off one begun.
 */
namespace Torvane;

/// <summary>Lines, beams, darkness, and again.</summary>
public sealed class Lighthouse : Component
{
    public Enemy enemy;
    public WKLaserWheel wheel;
    public float pointing = 1.5f, burning = 1.7f, dark = 2.4f;

    protected override void OnEnabled() => Run(Live());

    protected override void OnDisabled() => wheel.HideAll();

    IEnumerator<Wait> Live()
    {
        yield return Rand.Range(0.2f, dark);
        while (true)
        {
            while (enemy.isHelpless)
                yield return Wait.Frame;
            wheel.ShowCharges();
            yield return pointing;
            wheel.ShowLasers();
            yield return burning;
            wheel.HideAll();
            yield return dark;
        }
    }
}
