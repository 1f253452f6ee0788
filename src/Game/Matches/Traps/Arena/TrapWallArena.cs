namespace Torvane;

/// <summary>One or two walls of thunder from side to side.</summary>
public class TrapWallArena : ArenaTrap
{
    public void Active()
    {
        nextTime = 0;
        for (int i = 0, count = Rand.Range(1, 3), posY = Rand.Range(-1, 4); i < count; i++)
            Run(WaitSpawn(--posY));
    }

    IEnumerator<Wait> WaitSpawn(int row)
    {
        yield return Queue(1, 3);
        Place("TrapWallThunder", new(0, row));
    }
}
