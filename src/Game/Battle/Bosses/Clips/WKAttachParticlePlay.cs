/*
 * Starts a list of effects when it is enabled and stops them when it is disabled; with
 * stopOnDisable off they get no stop call from here.
 */
namespace Torvane;

/// <summary>Plays effects for as long as its object is shown.</summary>
public class WKAttachParticlePlay : Component
{
    public Particles[] ps = [];
    public bool playOnEnable = true, stopOnDisable = true;

    protected override void OnEnabled()
    {
        if (!playOnEnable)
            return;
        foreach (var effect in ps)
            effect.Play();
    }

    protected override void OnDisabled()
    {
        if (!stopOnDisable)
            return;
        foreach (var effect in ps)
            effect.Stop();
    }
}
