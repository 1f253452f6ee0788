namespace Torvane;

/// <summary>An enemy that hangs where it has flown to, and hatches unless it is shot in time.</summary>
public sealed class Pod : Component
{
    public Enemy enemy;
    public WKEgg egg;

    protected override void OnWake()
    {
        enemy.eFly.OnEndMove += egg.Drop;
        egg.onHatched = () => Run(Leave());
    }

    /// <summary>A wave that waits for nobody is over: its young come first.</summary>
    IEnumerator<Wait> Leave()
    {
        yield return Wait.Frame;
        yield return Wait.Frame;
        if (enemy.hp > 0)
            enemy.Des();
    }
}
