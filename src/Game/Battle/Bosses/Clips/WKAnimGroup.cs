/*
 * Starts the animations of a list in turn from one routine, waiting a set delay after each one,
 * not for its end. Play replaces the routine that is running; Stop halts it and passes the stop on
 * to the animations.
 */
namespace Torvane;

/// <summary>Animations one after the other.</summary>
public class WKAnimGroup : Component
{
    public WKAnimEvent owner;
    public List<WKAnimInfo> anims = [];
    public bool loop;
    public bool stopOnPlay;                       // a new start ends what still plays
    public float shotDelayMult = 1;               // the boss's haste

    Routine playing;

    public virtual void Play()
    {
        if (GameManager.state != GameManager.State.Playing || owner is { owner.isJumping: true })
            return;
        if (stopOnPlay)
            Stop();
        // Needed without stopOnPlay too, or two rounds would run side by side.
        Halt(playing);
        playing = Run(PlayAll());
    }

    public virtual void Stop()
    {
        Halt(playing);
        foreach (var info in anims)
            info.anim.Stop(false);
    }

    IEnumerator<Wait> PlayAll()
    {
        // The count is checked because an empty looping list would spin here without ever
        // yielding.
        do
            foreach (var info in anims)
            {
                info.anim.Play();
                yield return info.afterDelay * shotDelayMult;
            }
        while (loop && anims.Count > 0);
    }
}

public sealed class WKAnimInfo
{
    public WKAnimBase anim;
    public float afterDelay;                      // seconds until the next one
}
