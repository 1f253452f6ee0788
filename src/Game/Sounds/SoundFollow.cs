/*
 * Polls the music switch each frame when musicNotSound is set, and otherwise plays only at its
 * beginning or when PlaySound is called, checking the sound switch just then.
 */
namespace Torvane;

/// <summary>A sound or music of the older screens: it follows their switches.</summary>
public class SoundFollow : Component
{
    public AudioSource mAudioSource;
    public bool musicNotSound;                    // plays and rests as the music's switch says
    public bool playOnAwake, randomMusic;
    public Sound[] clips = [];

    /// <summary>
    /// Null until the first PlayMusic or PauseMusic, so either acts once; later repeats from
    /// OnFrame do nothing until the state changes.
    /// </summary>
    bool? isOn;

    public void PlaySound()
    {
        // Zero means on here, as with musicSetting.
        if (Context.soundSetting == 0)
            mAudioSource.Play();
    }

    public void PlayMusic()
    {
        if (isOn != true)
            mAudioSource.Play();
        isOn = true;
    }

    public void PauseMusic()
    {
        if (isOn != false)
            mAudioSource.Pause();
        isOn = false;
    }

    protected override void OnWake() => mAudioSource ??= Get<AudioSource>();

    protected override void OnBegin()
    {
        // Chosen before PlaySound below, so that it starts the drawn clip.
        if (randomMusic && clips.Length > 0)
            mAudioSource.Clip = clips[Rand.Looks.Range(0, clips.Length)];
        if (playOnAwake)
            PlaySound();
    }

    protected override void OnFrame()
    {
        if (!musicNotSound)
            return;
        if (Context.musicSetting == 0)
            PlayMusic();
        else
            PauseMusic();
    }
}
