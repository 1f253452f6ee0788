namespace Torvane;

/// <summary>Sounds whenever something touches its object.</summary>
public class WKPlaySoundOnHit : Component
{
    public Sound ac;

    /// <summary>Without one, the sound manager plays.</summary>
    public AudioSource asrc;

    public bool oneShot;
    public float gap;                             // seconds until the sound manager plays it again

    public void Play()
    {
        if (asrc == null)
            SoundManager.instance.PlaySoundFx(ac, dupDelay: gap);
        else if (oneShot)
            asrc.PlayOnce(ac);
        else
            asrc.Play();
    }

    protected override void OnContactEnter(Collider other) => Play();
}
