namespace Torvane;

/// <summary>A sound as a setting: one of several clips, a little higher or lower each time.</summary>
public sealed class SoundEffect
{
    public Sound[] clips = [];
    public float volume = 1;
    public FloatRange pitchRange = new(0.9f, 1.1f);

    /// <summary>Seconds within which it is not played again.</summary>
    public float dupDelay;

    public void Play() => SoundManager.instance.PlaySoundFx(this);
}
