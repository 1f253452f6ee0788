/*
 * The webs take their turns through Queue, and each lands on the spot that its warning has marked.
 */
namespace Torvane;

/// <summary>One or two webs in the player's half.</summary>
public class TrapWebSpider : ArenaTrap
{
    public void Active()
    {
        nextTime = 0;
        // The upper bound is left out, hence 1 or 2.
        for (int i = 0, count = Rand.Range(1, 3); i < count; i++)
            Run(WaitSpawn(i));
    }

    IEnumerator<Wait> WaitSpawn(int index)
    {
        var delay = Queue(0.5f, 2);
        var at = new Vector2(Rand.Range(-3f, 3), Rand.Range(-5f, 0));
        yield return delay;
        yield return Run(Warn(index, at, NoticeTime));
        Place("Bull_StickyBomb", at);
    }
}
