/*
 * Starts or stops a list of effects with one call, which comes from outside or, where the flags
 * ask for it, when the object is shown or hidden.
 */
namespace Torvane;

/// <summary>Effects that start and stop together.</summary>
public class WKParticleGroup : Component
{
    public bool playOnEnable, stopOnDisable;
    public List<Particles> pss = [];

    public void Play() => pss.ForEach(static effect => effect.Play());

    public void Stop() => pss.ForEach(static effect => effect.Stop());

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    protected override void OnDisabled()
    {
        if (stopOnDisable)
            Stop();
    }
}
