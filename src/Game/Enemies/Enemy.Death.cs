namespace Torvane;

/// <summary>
/// The end of a life. A kill goes through <see cref="CheckDie"/>, <see cref="Die"/> and then <see cref="Des"/> or, for a boss,
/// <see cref="BossDes"/>; <see cref="Des"/> alone removes an enemy that nobody killed.
/// </summary>
public partial class Enemy
{
    public Action onKilled;
    public bool isReSpawn;                 // comes back once, as two

    // What becomes of its object.
    public bool despawnOnDes = true, destOnDes, disableOnly, dontDestroy;
    public EBull selfBull;                 // the bullet that it is

    // How it goes.
    public Template[] psPlayOnDesPrefabs = [];
    public Particles[] psPlayOnDes = [];
    public bool useDefaultExplosion = true;
    public Template specialExplosionPrefab;
    public Transform specialExplosionPos;
    public Sound[] specialExplosionAudio = [];
    public bool canShakeCamOnDead = true;
    public SceneObject[] stopCorOnDes = [];
    public bool stopCorOnDesWTwns;
    public WKElementalTrail elemTrail;
    public ElementType elemDBombType;

    public bool isBossDes;
    public float distanceToPlayer;

    protected Routine corDes;

    public void Kill()
    {
        health = 0;
        CheckDie();
    }

    /// <summary>Asked after everything that may have taken its last health.</summary>
    [StandIn]
    public virtual void CheckDie()
    {
        if (hp <= 0)
            Die();
    }

    [StandIn]
    public virtual void Die() => Des();

    [StandIn]
    public virtual void BossDes() { }

    [StandIn]
    public virtual void ObjBossDes(bool disableOnly, float destroyDelay) { }

    public void DebugObjBossDes() => ObjBossDes(false, 0);

    /// <summary>Removes it, killed or not.</summary>
    public virtual void Des()
    {
        StopCorOnDes();
        ActualDes();
    }

    [StandIn]
    public virtual void ActualDes() { }

    [StandIn]
    public void StopCorOnDes() { }

    [StandIn]
    public void QueueDes() { }

    [StandIn]
    public void RemoveFromAlivePool() { }

    [StandIn]
    public void InstantDestroy() { }

    [StandIn]
    public virtual void SpaceshipExplode() { }

    /// <summary>Whether the match is too young for enemies that burst into bullets.</summary>
    [StandIn]
    public bool IsExplosionDisable() => false;
}
