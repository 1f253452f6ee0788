namespace Torvane;

/// <summary>A sound for clips of an animation, and for others who only know that something is to be heard.</summary>
public class WKPlayAudioRemote : Component
{
    /// <summary>Without one, the sound manager plays.</summary>
    public AudioSource asrc;

    public Sound[] ac = [];
    public bool oneshot, playOnEnabled;
    public float volume = 1;

    /// <summary>Played where there are no clips.</summary>
    public SoundEffect se;

    public void Play()
    {
        if (ac is not { Length: > 0 })
        {
            if (se is { clips.Length: > 0 } && Singleton<SoundManager>.instanceExists)
                SoundManager.instance.PlaySoundFx(se);
            return;
        }
        if (asrc == null)
        {
            if (Singleton<SoundManager>.instanceExists)
                SoundManager.instance.PlaySoundFx(ac, volume);
            return;
        }
        asrc.Clip = ac[Rand.Looks.Range(0, ac.Length)];
        if (oneshot)
            asrc.PlayOnce(asrc.Clip, volume);
        else
            asrc.Play();
    }

    protected override void OnEnabled()
    {
        if (playOnEnabled)
            Play();
    }
}
