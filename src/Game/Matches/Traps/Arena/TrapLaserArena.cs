namespace Torvane;

/// <summary>Pairs of beams, one pair after another.</summary>
public class TrapLaserArena : ArenaTrap
{
    public TrapLaserItem[] laser = [];

    /// <param name="maxLaser">So many pairs may come. The first always does, each of the others two times out of three.</param>
    public void Active(int maxLaser)
    {
        nextTime = 0;
        for (var lane = 0; lane < Math.Min(maxLaser, laser.Length); lane++)
            if (lane == 0 || Rand.Range(0, 3) < 2)
                Run(WaitSpawn(laser[lane].Host));
    }

    IEnumerator<Wait> WaitSpawn(SceneObject pair)
    {
        yield return Queue(3.5f, 5);
        pair.SetActive(true);
    }
}
