namespace Torvane;

/// <summary>Drops bombers beside the waves, without end: in missions for a skin, and in the one level that is known for it.</summary>
public class SpawnEnemyBomb : Component
{
    const float LongestPause = 9, Side = 3.2f;

    public void StartAction()
    {
        if (BattleMode.Current.HasBombers)
            Run(WaitSpawnBomb());
    }

    public void StopAction() => HaltAll();

    protected override void OnBegin() => StartAction();

    IEnumerator<Wait> WaitSpawnBomb()
    {
        while (true)
        {
            var pause = Rand.Range(0, LongestPause);
            var x = Rand.Range(-Side, Side);
            yield return pause;
            PoolUtils.Spawn("EnemyBomb", new(x, Transform.Position.Y));
        }
    }
}
