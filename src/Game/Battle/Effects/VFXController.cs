/*
 * Stops MainParticle either way; DISSAPEAR_ALL also clears it and leaves ObjectParticle alone,
 * while TRAIL_REMAIN lets its living particles run out and clears those of ObjectParticle.
 */
namespace Torvane.Torm.Utilitys;

/// <summary>Ends an effect at once, or lets its trail fade.</summary>
public sealed class VFXController : Component
{
    public enum STOP_TYPE { DISSAPEAR_ALL, TRAIL_REMAIN }

    public Particles MainParticle;
    public Particles[] ObjectParticle = [];

    public void Stop(STOP_TYPE type = STOP_TYPE.DISSAPEAR_ALL)
    {
        MainParticle.Stop();
        if (type == STOP_TYPE.DISSAPEAR_ALL)
        {
            MainParticle.Clear();
            return;
        }
        foreach (var part in ObjectParticle)
        {
            part.Stop();
            part.Clear();
        }
    }
}
