namespace Torvane;

/// <summary>What the older mini-bosses share. A wave waits for each of them, and each leaves it as he came.</summary>
public abstract class MiniBossBase : Component
{
    const float HealthOfStep = 0.25f;

    public Transform mTrans;
    public Enemy enemy;

    bool isCounted;

    /// <summary>The harder difficulties of the campaign raise a mini-boss's health, but not what counts as full.</summary>
    public static void Strengthen(Enemy enemy)
    {
        if (GameManager.hasInstance && enemy != null)
            enemy.hp += GameManager.difficultLevelCampaign * HealthOfStep * enemy.hp;
    }

    protected override void OnWake() => (mTrans, enemy) = (Transform, enemy != null ? enemy : this.GetEnemy(true));

    /// <summary>A wave's records have counted whom they bring; who was placed counts himself.</summary>
    protected override void OnBegin()
    {
        isCounted = true;
        if (InParents<SpawnEnemy>() == null)
            SpawnEnemy.count++;
    }

    protected override void OnDestroyed()
    {
        if (isCounted)
            SpawnEnemy.count--;
    }
}
