namespace Torvane;

/// <summary>Black holes that open in the player's half. They need a while to open.</summary>
public class TrapBlackHole : ArenaTrap
{
    public void Active()
    {
        for (int i = 0, count = Rand.Range(2, 5); i < count; i++)
            Run(WaitSpawn());
    }

    static IEnumerator<Wait> WaitSpawn()
    {
        var at = new Vector2(Rand.Range(-3.5f, 3.5f), Rand.Range(-6f, -2));
        yield return Rand.Range(1f, 3);
        Place("BlackHole", at);
    }
}
