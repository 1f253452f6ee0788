namespace Torvane;

/// <summary>A companion of bosses. It drifts, its object outlives it, and whoever brought it hears of its death.</summary>
public class WKEnemy : Enemy
{
    public Vector2 autoMoveSpeed;          // units a second
    public WKSpawner parentSpawner;

    protected override void OnWake()
    {
        dontDestroy = enemyOld = true;
        base.OnWake();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (autoMoveSpeed.LengthSquared() >= 1e-10f)
            Transform.Position += autoMoveSpeed * Time.Delta;
    }

    public override void Des()
    {
        base.Des();
        if (parentSpawner != null)
            parentSpawner.ApplyDeathPenalty();
    }
}
