namespace Torvane;

/// <summary>What an enemy does again and again, once it has flown in.</summary>
public sealed class Habit : Component
{
    public Enemy enemy;
    public Action act;
    public float after = 2.5f, every = 5;

    protected override void OnWake() => enemy.eFly.OnEndMove += () => Run(Do());

    IEnumerator<Wait> Do()
    {
        yield return after;
        while (true)
        {
            if (GameManager.isPlaying && enemy.hp > 0 && !enemy.isHelpless)
                act();
            yield return every;
        }
    }
}
