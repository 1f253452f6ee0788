namespace Torvane;

/// <summary>Now and then sends a lucky enemy beside the waves: seven until the day's counters begin anew.</summary>
public class SpawnLucky : Component
{
    const int MAX_ITEM = 7, FirstLevel = 30, Chance = 5;

    protected override void OnBegin()
    {
        if (GameManager.Instance is { isCampaign: true } && GameManager.levelScene >= FirstLevel || GameManager.Instance is { endless: true } or { isTournament: true })
            Run(WaitSpawn());
    }

    IEnumerator<Wait> WaitSpawn()
    {
        while (ItemManager.GetCollectLucky() < MAX_ITEM)
        {
            yield return Rand.Range(50, 200);
            if (UIGameplay.instance is { dialogSaveMe.Active: true } || Rand.Range(0, 100) >= Chance)
                continue;
            PoolUtils.Spawn("EnemyLucky", Transform.Position, Transform.Rotation);
            ItemManager.SetCollectLucky(1);
        }
    }
}
