namespace Torvane;

/// <summary>
/// Heats or cools the ship with each particle that reaches it, and brings what else its element does. Others hit in their own ways:
/// <see cref="WKElementalAoeHit"/>, <see cref="WKElementalHitBox"/>.
/// </summary>
public class WKElementalParticle : Component
{
    const float CorrodedTime = 300;

    public ElementType element;                   // where nobody says, fire or ice, as the hits heat or cool
    public bool isEnemy = true;                   // only then it means the ship
    public Particles ps;
    public float tempPerHit = 3;
    public float gooPerHit;                       // 0 is as much as any hit brings
    public float duration = 3.5f;                 // of what else it does
    public bool byPassFrameLimit, bypassGooLimit;
    public bool breakPvpImmune;

    // Values that take the place of those above.
    public GameplayConfigId tempPerHitRmId, gooPerHitRmId, durationRmId;

    public bool isInit;
    public int enter;                             // particles that have just reached the ship
    public float perHit;                          // what its shield leaves of a hit

    public void Init()
    {
        if (isInit)
            return;
        isInit = true;
        tempPerHit = Configured(tempPerHitRmId, tempPerHit);
        gooPerHit = Configured(gooPerHitRmId, gooPerHit);
        duration = Configured(durationRmId, duration);
        ps ??= Get<Particles>();
        if (element == ElementType.None && tempPerHit != 0)
            element = tempPerHit > 0 ? ElementType.Fire : ElementType.Ice;
    }

    public void ProcessHit(int hits)
    {
        if (hits == 0 || Player.Instance is not { } ship)
            return;
        Init();
        if (!isEnemy)
            return;
        var weapon = PlayerController.Instance;
        perHit = WKFlameCollider.Shielded(tempPerHit);
        for (var i = 0; i < hits; i++)
            if (byPassFrameLimit)
                ship.temperature += perHit;
            else
                ship.AddTempInFrame(perHit);
        switch (element)
        {
            case ElementType.Electro:
                weapon.ApplyDebuff(PlayerDebuff.Disrupted, duration, canStack: true);
                break;
            case ElementType.Void:
                weapon.ApplyDebuff(PlayerDebuff.Fear, duration, canStack: true);
                break;
            case ElementType.Acid:
                weapon.ApplyDebuff(PlayerDebuff.Corroded, CorrodedTime, canStack: true);
                ship.AddGooInFrame(gooPerHit == 0 ? Player.gooPerHit : gooPerHit, bypassGooLimit);
                break;
        }
        if (breakPvpImmune && TrapManager.instance != null)
            TrapManager.instance.BreakImmunePvpAttack();
    }

    protected override void OnBegin() => Init();

    protected override void OnFrame()
    {
        if (ps == null || !isEnemy || Player.Instance == null || Player.Instance.Get<Collider>() is not { } ship)
            return;
        enter = ps.CountEntering(ship);
        ProcessHit(enter);
    }

    static float Configured(GameplayConfigId id, float own) => id == GameplayConfigId.None ? own : GameplayConfig.Get(id);
}
