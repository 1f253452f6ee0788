namespace Torvane;

/// <summary>
/// A bullet of the enemies: what touching it does, and where it ends. The single ones fly by themselves; those of the pattern kit
/// have speed 0, for their <see cref="QorBullet"/> moves them.
/// </summary>
public partial class EBull : Component, IDealDamageable
{
    /// <summary>Half the size of the field that bullets may fly in. It is far larger than the screen.</summary>
    public static float limitY = 14, limitX = 8;

    public float speed;
    public float damage;
    public bool canPierceShield, canIgnoreDestroyers;

    // What it does to the ship besides a hit, and for how many seconds.
    public bool isFrozenBull, isFearBull, isDisorientedBull, isJamBull, isDisruptBull, isStunBull, isPoisonBull;
    public float fearDur, disorientedDur, jamDur, disruptDur, stunDur, PoisonAmmount;

    // Gifts.
    public bool isGainShieldBull, isHeartBull, isSupHeartBull;
    public float shieldDur;

    // Its end.
    public float disableDelay;                    // lingers, and touches nobody any more
    public float floorDestroyDelay;
    public float vertDesOffset, horiDesOffset;    // how much further it may fly
    public Collider col;

    public Enemy fireEnemy;
    public QorBaseShot sourceShot;
    public Transform visualContainer;
    public Transform mTransform;

    public Enemy Source => fireEnemy;

    public Transform SourceTransform => mTransform;

    public SceneObject SourceObject => Host;

    /// <summary>Small enough for the ship to evade it.</summary>
    [StandIn]
    public static bool IsSmall(Collider collider) => true;

    [StandIn]
    public void HitFlore() => Host.Destroy();

    public void Despawn() => HitFlore();

    [StandIn]
    public void DestroyByDestroyer() { }
}
