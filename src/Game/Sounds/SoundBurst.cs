namespace Torvane;

/// <summary>Several sounds in a quick row.</summary>
sealed class SoundBurst
{
    Sound[] clips;
    int count, played;
    float gap;
    float[] pitch;
    double next;

    /// <summary>A new burst replaces a running one.</summary>
    /// <param name="pitch">The lowest and the highest, or none.</param>
    public void Begin(Sound[] clips, int count, float gap, float[] pitch)
    {
        (this.clips, this.count, this.gap, this.pitch) = (clips, count, gap, pitch);
        (played, next) = (0, 0);
    }

    public void Step()
    {
        if (played >= count || clips == null || Time.Now < next)
            return;
        SoundManager.instance.PlaySoundFx(clips, 1, 0, pitch is { Length: 2 } ? Rand.Looks.Range(pitch[0], pitch[1]) : 1);
        next = Time.Now + gap;
        played++;
    }
}
