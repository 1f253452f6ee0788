/*
 * Each gift waits its turn, warns near the top, and then appears above its mark at the same x.
 */
namespace Torvane;

/// <summary>Gifts that are bombs, one after another.</summary>
public class TrapGift : ArenaTrap
{
    const float Notice = 5.5f, Above = 8.5f;

    public void Active(int max)
    {
        nextTime = 0;
        // The upper bound is left out: a max of 4 gives one to three.
        for (int i = 0, count = Rand.Range(1, max); i < count; i++)
            Run(WaitSpawn(i));
    }

    IEnumerator<Wait> WaitSpawn(int index)
    {
        var delay = Queue(2.5f, 5.5f);
        var x = Rand.Range(-3f, 3);
        yield return delay;
        yield return Run(Warn(index, new(x, Notice), NoticeTime));
        Place("Drone1_Gift", new(x, Above));
    }
}
