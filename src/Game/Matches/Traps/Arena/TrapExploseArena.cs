namespace Torvane;

/// <summary>Blasts on the player's half of the field.</summary>
public class TrapExploseArena : ArenaTrap
{
    const float FuseTime = 2;

    /// <param name="isNotRandom">One blast, at once and there.</param>
    public void Active(bool isNotRandom = false, Vector2 posInit = default)
    {
        if (isNotRandom)
        {
            WaitSpawn(posInit);
            return;
        }
        for (int i = 0, count = Rand.Range(3, 6); i < count; i++)
            Run(WaitSpawn(i));
    }

    public void WaitSpawn(Vector2 at) => Place("FxTrapExplose", at);

    IEnumerator<Wait> WaitSpawn(int index)
    {
        var at = new Vector2(Rand.Range(-3f, 3), Rand.Range(-5f, 0));
        yield return Rand.Range(1f, 3);
        yield return Run(Warn(index, at, FuseTime));
        WaitSpawn(at);
    }
}
