/*
 * Pulls in the ship's shots and fires back once enough damage is gathered. Activate shows the pool
 * and starts Flow, which adds damage at intervals and calls Stop when the time is over. Meanwhile
 * OnFrame hands bullets within the radius to Swallow, which adds their damage to dmgTaken, and
 * lets whirpoolShooter fire when the sum reaches dmgLimit. The flag activating gates both OnFrame
 * and ShootBubble.
 */
namespace Torvane;

/// <summary>Swallows the ship's shots for a while. What it has taken in, it gives back.</summary>
public sealed class TrapWhirpool : Component
{
    const float Radius = 1.4f, dmgInterval = 0.8f, ByItself = 1250, Pull = 0.5f;
    const int MostAtOnce = 20;

    public QorLinearLockOnShot whirpoolShooter;
    public QorWavingNwayShot bubbleShooter;
    public SceneObject whirpoolVfx;
    public float dmgTaken;
    public bool activating;

    readonly List<Hit> swallowed = [];
    Routine tides;

    [Attacks(PvpAttackType.Wing, SuperWings.Tidal)]
    static PvpAttack Attack() => new("whirlpool", "txt_attack_whirpool", static _ => TrapManager.instance.Trap<TrapWhirpool>().Activate());

    public void Activate()
    {
        // Without this the earlier Flow would run out first and stop the renewed whirlpool too
        // soon.
        Halt(tides);
        whirpoolVfx.SetActive(activating = true);
        tides = Run(Flow());
    }

    public void Stop()
    {
        whirpoolVfx.SetActive(activating = false);
        dmgTaken = 0;
    }

    /// <summary>The fish of one of the other players spits into it.</summary>
    public void ShootBubble()
    {
        if (activating)
            bubbleShooter.Shot();
    }

    IEnumerator<Wait> Flow()
    {
        for (var left = PvpConfig.instance.w31Dur; left > 0; left -= dmgInterval)
        {
            // The last wait is cut to what is left: a duration of 2 gives 0.8, 0.8 and 0.4.
            yield return Math.Min(left, dmgInterval);
            dmgTaken += ByItself;
        }
        Stop();
    }

    protected override void OnFrame()
    {
        if (!activating)
            return;
        Physics.OverlapCircle(Transform.Position, Radius, Layers.Mask(Layers.PlayerBullet), swallowed, MostAtOnce);
        foreach (var hit in swallowed)
            if (hit.Object.Get<BulletController>() is { destroyOffScreen: true } bullet) // blades, shields and blasts stay with the ship
                Swallow(bullet, hit.Collider);
        if (dmgTaken < PvpConfig.instance.dmgLimit)
            return;
        // Starts again from zero; what went over the limit is not carried on.
        dmgTaken = 0;
        whirpoolVfx.Transform.PunchScale(0.3f, 0.2f);
        whirpoolShooter.Shot();
    }

    void Swallow(BulletController bullet, Collider box)
    {
        // Read before the shrinking begins, for the restoring below.
        var size = bullet.Transform.LocalScale;
        // Off at once, so the next frame's search does not find the bullet a second time while it
        // is pulled in.
        box.On = false;
        bullet.Stop();
        bullet.Get<QorBullet>()?.StopMoving();
        bullet.Transform.MoveTo(Transform.Position, Pull);
        bullet.Transform.ScaleTo(0, Pull).Then(() =>
        {
            // Size and collider are put back before Destroy2, so the bullet is not handed on
            // shrunk and without its collider. Its damage counts only now, half a second after it
            // was caught.
            bullet.Transform.LocalScale = size;
            box.On = true;
            dmgTaken += bullet.dmg;
            bullet.Destroy2(true); // also one that survives hits
        });
    }

    [Template("Traps/TrapWhirpool")]
    static SceneObject Build()
    {
        var trap = new TrapWhirpool
        {
            whirpoolShooter = new() { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 3, _BulletSpeed = 4, _InitialPooling = false },
            bubbleShooter = new()
            {
                _BulletPrefab = EnemyBulls.Numb, _BulletNum = 6, _WayNum = 2, _BetweenAngle = 30, _BulletSpeed = 3, _InitialPooling = false,
            },
            whirpoolVfx = new("Pool", active: false)
            {
                new SceneObject("Swirl") { new SpriteRenderer("traps/black-hole") { Size = new(Radius * 2.3f), Order = 29 }, new WKSpin { speed = -200 } },
                new Particles("engine/spark")
                {
                    Rate = 40, From = Emitter.Circle(Radius), Lifetime = (0.5f, 0.8f), Speed = -1.6f,
                    Size = (0.08f, 0.2f), InWorld = false, Order = 30, StartColor = Color.Hex("#FFD0F4"),
                },
                new AudioSource { Clip = "Black Hole", Loop = true, PlayOnEnabled = true, Volume = 0.5f },
            },
        };
        return new("TrapWhirpool", at: new(0, 2.4f)) { trap, trap.whirpoolShooter, trap.bubbleShooter, trap.whirpoolVfx };
    }
}
