namespace Torvane;

/// <summary>Several sounds in a quick row.</summary>
public sealed partial class SoundManager
{
    Sound[] burstSfxAc;
    int burstSfxCount, burstSfxCountCurrent;
    float burstSfxGap = 0.05f;
    float[] burstSfxPitch;
    double burstSfxNextPlay;

    /// <summary>The first one at once; a new burst replaces a running one.</summary>
    /// <param name="pitch">The lowest and the highest, or none.</param>
    public void PlayBurstSfx(Sound[] ac, int count = 1, float gap = 0.05f, float[] pitch = null)
    {
        (burstSfxAc, burstSfxCount, burstSfxGap, burstSfxPitch) = (ac, count, gap, pitch);
        (burstSfxCountCurrent, burstSfxNextPlay) = (0, 0);
        StepBurst();
    }

    void StepBurst()
    {
        if (burstSfxCountCurrent >= burstSfxCount || burstSfxAc == null || Time.Now < burstSfxNextPlay)
            return;
        PlaySoundFx(burstSfxAc, 1, 0, burstSfxPitch is { Length: 2 } pitch ? Rand.Looks.Range(pitch[0], pitch[1]) : 1);
        burstSfxNextPlay = Time.Now + burstSfxGap;
        burstSfxCountCurrent++;
    }
}
