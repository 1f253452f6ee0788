namespace Torvane;

/// <summary>Hops from place to place, and lets a batch of flies out after each hop. They fly back to her, and do not outlive her.</summary>
public class FlyMother : Component
{
    const int Kinds = 5, PathPoints = 5, MostFlies = 4;

    public Transform posSpawn;
    public Transform[] posMove = [];
    public float timeStartMove = 1;
    public float timeMove = 1.5f;
    public float timeWaitMove = 2;
    public int timeSpawnMini = 4;          // how many batches
    public int miniEnemy = 4;              // in each
    public int miniEnemyHp = 20;
    public int countTimeSpawn;

    Vector2[] savePosMove;

    protected override void OnWake() => savePosMove = Array.ConvertAll(posMove, static place => place.Position);

    protected override void OnEnabled() => Run(Hop());

    IEnumerator<Wait> Hop()
    {
        yield return timeStartMove;
        while (true)
        {
            Transform.MoveTo(savePosMove[Rand.Range(0, savePosMove.Length)], timeMove);
            yield return timeMove + timeWaitMove;
            if (countTimeSpawn >= timeSpawnMini)
                continue;
            SpawnBatch();
            countTimeSpawn++;
        }
    }

    /// <summary>From now on there is one more in each batch, and the next one comes at once.</summary>
    public void Swarm()
    {
        miniEnemy = Math.Min(miniEnemy + 1, MostFlies);
        SpawnBatch();
    }

    void SpawnBatch()
    {
        var kind = Rand.Range(0, Kinds);
        var isOfOneKind = Rand.Range(0, 2) == 1;
        PlanFlight();
        for (var i = 0; i < miniEnemy; i++)
        {
            if (PoolUtils.Spawn<Enemy>("MiniEnemy", posSpawn.Position) is not { } fly)
                return;
            fly.SetHp(miniEnemyHp);
            SpawnEnemy.count++;
            if (fly.posReturn == null)
                fly.posReturn = new SceneObject("Return").Transform; // the last one went with another mother
            fly.posReturn.SetParent(posSpawn);
            fly.posReturn.LocalPosition = default;
            fly.posRandomFly = new Vector2[PathPoints];
            fly.typeEnemy = isOfOneKind ? kind : Rand.Range(0, Kinds);
        }
    }

    void PlanFlight()
    {
        if (EnemyAttackDesign.instance is not { } design)
            return;
        (design.countEnemy, design.maxEnemyFly, design.goGroup) = (0, miniEnemy, Rand.Range(0, 2));
        design.typeFlyPath = design.goGroup == 1 && design.path.Count > 0 ? Rand.Range(0, design.path.Count) : -1;
    }
}
