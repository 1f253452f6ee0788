namespace Torvane;

/// <summary>Beams in steps: those of one step charge and fire together.</summary>
public class WKLaserMatrix : Component
{
    public AudioSource asCharge, asBeam;          // of each beam that has none of its own
    public List<WKLaserMatrixSeq> sequences = [];
    public float chargeTime = 0.5f, lifeTime = 1; // of each beam
    public bool playOnAwake = true;
    public float timeMult = 1;                    // on every wait

    Routine playing;

    public void Play()
    {
        Halt(playing);
        playing = Run(PlayAll());
    }

    public void Stop()
    {
        HaltAll();
        foreach (var step in sequences)
            foreach (var beam in step.beams)
                beam.Stop();
    }

    protected override void OnWake()
    {
        foreach (var beam in Host.AllInChildren<WKLaserMatrixBeam>(inactive: true))
        {
            (beam.owner, beam.chargeTime, beam.lifeTime) = (this, chargeTime, lifeTime);
            (beam.asCharge, beam.asBeam) = (asCharge ?? beam.asCharge, asBeam ?? beam.asBeam);
        }
    }

    protected override void OnEnabled()
    {
        if (playOnAwake)
            Play();
    }

    IEnumerator<Wait> PlayAll()
    {
        foreach (var step in sequences)
        {
            foreach (var beam in step.beams)
                beam.Play();
            yield return step.delayAfter * timeMult;
        }
    }
}

/// <summary>A step: its beams, and the seconds until the next one.</summary>
public sealed class WKLaserMatrixSeq
{
    public WKLaserMatrixBeam[] beams = [];
    public float delayAfter;
}
