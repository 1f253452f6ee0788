namespace Torvane;

/// <summary>Now and then sends a lucky enemy beside the waves: seven until the day's counters begin anew.</summary>
public class SpawnLucky : Component
{
    const int MAX_ITEM = 7, Chance = 5;
    const int Crossings = 4;
    const float CrossingTime = 3.2f, FarSide = 2.8f;

    protected override void OnBegin()
    {
        if (BattleMode.Current.HasLuckyEnemies)
            Run(WaitSpawn());
    }

    IEnumerator<Wait> WaitSpawn()
    {
        while (ItemManager.GetCollectLucky() < MAX_ITEM)
        {
            yield return Rand.Range(50, 200);
            if (UIGameplay.instance is { isShowSaveMe: true } || Rand.Range(0, 100) >= Chance)
                continue;
            // To and fro under the upper edge, for a little longer than it stays.
            PoolUtils.Spawn("EnemyLucky", Transform.Position, Transform.Rotation)?.MoveXTo(FarSide, CrossingTime).With(Ease.InOutSine).BackAndForth(Crossings);
            ItemManager.SetCollectLucky(1);
        }
    }
}
