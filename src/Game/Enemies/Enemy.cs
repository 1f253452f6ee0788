namespace Torvane;

/// <summary>The base of every enemy and of each part of a boss.</summary>
[StandIn]
public partial class Enemy : Component
{
    public bool boss;              // true on a boss and on each of its parts
    public float hp = 1, maxHp = 1;
    public WKProgressBar healthBar;
    public SceneObject parentDes;  // what goes in the enemy's place when it dies
    public Transform wrapper;      // carries the collider and all that is seen of it, where that is not the enemy's own object
    public bool enemyOld, isPavoTwinBoss;
    public bool isTeleporting, protectByShield;

    public float health
    {
        get => hp;
        set => hp = value;
    }

    /// <summary>True for a boss itself, not for its parts.</summary>
    public bool isBoss => boss;

    public bool isInsideScreen => GameManager.IsInsideScreen(VisualTransform.Position, default);

    public virtual bool isProtectedByThickCloud => false;

    public Transform VisualTransform => wrapper != null ? wrapper : Transform;

    /// <summary>Seconds since it was last seen; 0 for one that is dead or was never seen.</summary>
    public float InvisibleTime => 0;

    public void RemoveFromAlivePool()
    {
        GameManager.aliveEnemies.Remove(this);
        GameManager.aliveBosses.Remove(this);
    }

    /// <summary>Ends the enemy.</summary>
    public virtual void Des() => ActualDes();

    public void ActualDes() => Host.Destroy();

    public virtual void SetHp(float value) => hp = maxHp = value;

    public virtual void SetShotCtrlAfterDelayMult(float value) { }

    public virtual void SetBulletSpeedMult(float value) { }

    public virtual void SetBulletNumberMult(float value) { }

    public virtual void SetAnimSpeedMult(float value) { }

    protected override void OnEnabled()
    {
        GameManager.aliveEnemies.AddDistinct(this);
        if (isBoss)
            GameManager.aliveBosses.AddDistinct(this);
    }

    protected override void OnDisabled() => RemoveFromAlivePool();
}
