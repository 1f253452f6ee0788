namespace Torvane;

/// <summary>An object's own voices: a loop that swells and fades, and rapid fire in which each shot cuts the last one.</summary>
public class WKAudioHelper : Component
{
    public float[] rapidFirePitchR = [0.9f, 1.1f];

    AudioSource asLoop, asRapid;
    readonly SoundBurst burst = new();

    public void PlayLoopSfx(float fadeDur = 0.3f, params Sound[] ac)
    {
        asLoop ??= AddSource(loop: true);
        asLoop.Clip = OneOf(ac);
        asLoop.Play();
        FadeLoop(1, fadeDur);
    }

    /// <summary>A loop that comes back soon rises from where this one has sunk to.</summary>
    public void StopLoopSfx(float fadeDur = 0.3f)
    {
        if (asLoop == null)
            return;
        FadeLoop(0, fadeDur);
        asLoop.FadeOut = fadeDur;
        asLoop.Stop();
    }

    public void PlayRapidSfx(params Sound[] ac)
    {
        asRapid ??= AddSource(loop: false);
        asRapid.Pitch = Rand.Looks.Range(rapidFirePitchR[0], rapidFirePitchR[1]);
        asRapid.Clip = OneOf(ac);
        asRapid.Play();
    }

    /// <summary>Several in a quick row, from the next frame on.</summary>
    public void PlayBurstSfx(Sound[] ac, int count = 1, float gap = 0.05f, float[] pitch = null) => burst.Begin(ac, count, gap, pitch);

    protected override void OnFrame() => burst.Step();

    AudioSource AddSource(bool loop)
    {
        var source = Host.AddComponent<AudioSource>();
        source.Group = SoundManager.instance.mixerGroupSFX;
        source.Loop = loop;
        return source;
    }

    void FadeLoop(float to, float seconds)
    {
        Tweens.Stop(asLoop);
        Tweens.Drive(asLoop, asLoop.Volume, to, seconds, volume => asLoop.Volume = volume);
    }

    static Sound OneOf(Sound[] clips) => clips.Length == 0 ? null : clips[Rand.Looks.Range(0, clips.Length)];
}
