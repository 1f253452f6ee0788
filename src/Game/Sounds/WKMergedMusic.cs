/*
 * Plays the header once and meanwhile runs a coroutine that waits the header's length, then puts
 * the body on the same source as a loop.
 */
namespace Torvane;

/// <summary>An intro, then its loop, on one source.</summary>
public class WKMergedMusic : Component
{
    public Sound acHeader, acBody;
    public AudioSource aSrc;
    public bool playOnEnabled = true;

    public void Play()
    {
        Set(acHeader, loop: false);
        Run(GoOn());
    }

    public void Stop()
    {
        // The pending wait has to end as well, or the body would start after the stop.
        HaltAll();
        aSrc.Stop();
    }

    protected override void OnEnabled()
    {
        if (playOnEnabled)
            Play();
    }

    IEnumerator<Wait> GoOn()
    {
        yield return acHeader.Seconds;
        Set(acBody, loop: true);
    }

    void Set(Sound clip, bool loop)
    {
        aSrc.Clip = clip;
        aSrc.Loop = loop;
        aSrc.Play();
    }
}
