/*
 * Rescales the timing of the effects below it when it begins, pausing its own effect meanwhile if
 * that is emitting.
 */
namespace Torvane;

/// <summary>Makes all effects below it faster or slower, once.</summary>
public class ParticleSystemSpeedScaler : Component
{
    public float speedScale = 1;

    public void ApplyScale()
    {
        var own = Get<Particles>();
        var isPlaying = own is { IsEmitting: true };
        if (isPlaying)
            own.Stop();
        foreach (var effect in Host.AllInChildren<Particles>(inactive: true))
            ScaleParticleSystem(effect, speedScale);
        if (isPlaying)
            own.Play();
    }

    public static void ScaleParticleSystem(Particles effect, float scale)
    {
        // The values are changed in place, so repeated calls multiply. A scale of 2 halves
        // lifetime and duration and doubles the rate; 0 is not allowed.
        effect.Lifetime *= 1 / scale;
        effect.Rate *= scale;
        effect.Duration /= scale;
    }

    protected override void OnBegin() => ApplyScale();
}
