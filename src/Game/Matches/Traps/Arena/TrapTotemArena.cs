namespace Torvane;

/// <summary>Totems that grow out of nothing, evenly one after another.</summary>
public class TrapTotemArena : ArenaTrap
{
    public void Active(int maxNum)
    {
        var pause = Rand.Range(1f, 3);
        for (int i = 0, count = Rand.Range(1, maxNum); i < count; i++)
            Run(WaitSpawn((i + 1) * pause));
    }

    static IEnumerator<Wait> WaitSpawn(float delay)
    {
        var at = new Vector2(Rand.Range(-3f, 3), Rand.Range(-1f, 5.5f));
        yield return delay;
        Place("TrapTotem", at);
    }
}
