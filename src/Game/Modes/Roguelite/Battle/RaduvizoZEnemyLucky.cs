namespace Torvane;

/// <summary>Comes out of a gate, wanders about for a while and is gone. Who shoots it in time gets what it carries: the better the higher its tier.</summary>
public class RaduvizoZEnemyLucky : Component
{
    const int AMPLIFY_HP = 5, moveNum = 3;
    const float MOVE_INTERVAL = 3, MOVE_TIME = 2, Stay = 11, Grown = 0.6f, Side = 2.8f, Height = 5.5f;

    static readonly HullPaint[] paints = [HullPaint.None, new(new() { Hue = 0.45f }), new(new() { Hue = 0.7f })];

    /// <summary>Life, attack and a card, by tier.</summary>
    static readonly List<float>[] rates = [[30, 65, 5], [40, 50, 10], [45, 35, 20]];

    static readonly string[] pickups = ["RaduvizoZHealth", "RaduvizoZAtk", "RaduvizoZSkill"];

    public Enemy enemy;
    public int tier;

    bool isHere;

    /// <summary>Begins a visit.</summary>
    public void Come(int tier)
    {
        this.tier = tier;
        isHere = true;
        var path = RaduvizoZManager.Instance.curLevelPathSO;
        enemy.maxHp = path.HPPercent * path.LevelData[Math.Min(LevelManager.GetWaveIndex(), path.LevelData.Count - 1)].WaveHP * AMPLIFY_HP;
        enemy.SetHp(enemy.maxHp);
        enemy.TakePaint(paints[tier]);
        Transform.LocalScale = new(0.1f);
        Transform.ScaleTo(Grown, 1);
        for (var i = 1; i <= moveNum; i++)
            After(i * MOVE_INTERVAL, () => Transform.MoveTo(new(Rand.Range(-Side, Side), Rand.Range(-1, Height)), MOVE_TIME));
        After(Stay, Shrink);
    }

    /// <summary>What this visit still had before it is no business of the next one.</summary>
    protected override void OnDisabled()
    {
        CancelAll();
        Tweens.Stop(Transform);
        if (!isHere)
            return;
        isHere = false;
        if (GameManager.state != GameManager.State.Playing
            || PoolUtils.Spawn<ItemRaduvizoZLucky>(pickups[Utilities.WheelRandom(rates[tier])], Transform.Position) is not { } gift)
            return;
        gift.itemTier = tier;
        gift.ChangeVFXOnTier(tier);
    }

    /// <summary>It escapes, with all that it has. Until the last moment it can still be shot.</summary>
    void Shrink() => Transform.ScaleTo(0.01f, MOVE_TIME).Then(() =>
    {
        isHere = false;
        PoolUtils.Despawn(Transform, true);
    });

    [Template("Pools/LuckyEnemyRed")]
    static SceneObject Build()
    {
        var visitor = new RaduvizoZEnemyLucky();
        var host = EnemyTemplates.Build("LuckyEnemyRed", "lucky", withBar: true, setUp: enemy => (visitor.enemy = enemy).isNotInWave = true);
        host.Add(visitor);
        return host;
    }
}
