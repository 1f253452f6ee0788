namespace Torvane;

/// <summary>Bombers that fall through the field, each in a lane that blinks before.</summary>
public class TrapRocket : ArenaTrap
{
    const float Above = 8;

    /// <param name="num">0 leaves it to chance.</param>
    public void Active(int num)
    {
        var chance = Rand.Range(3, noti.Length + 1);
        for (int i = 0, maxRocket = Math.Min(num != 0 ? num : chance, noti.Length); i < maxRocket; i++)
            Run(WaitSpawn(noti[i]));
    }

    IEnumerator<Wait> WaitSpawn(SceneObject lane)
    {
        yield return Rand.Range(1.5f, 6);
        yield return Run(Warn(lane, NoticeTime));
        PoolUtils.Spawn("EnemyBomb", new(lane.Transform.Position.X, Above));
    }
}
