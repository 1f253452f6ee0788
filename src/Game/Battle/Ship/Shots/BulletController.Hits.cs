/*
 * Sorts out what a shot has touched and takes the shot from there back to its pool. Touches come
 * in through OnContactEnter, or through CheckHit for shots that move themselves, and both pass
 * them to OnGetHit, which parts shields from enemies. OnGetHit does not end a shot at an enemy;
 * Destroy does that for hits, OnHitShield for shields and Destroy2 for ends without a hit. All
 * three turn back at IsOver, the first two also ask Survives, and they finish in End, which calls
 * Des at once or after destroyDelay.
 */
namespace Torvane;

/// <summary>What a shot touches, how it ends, and what it leaves there.</summary>
public partial class BulletController
{
    const int FirstBursting = 1, LastBursting = 19;
    const float SparkAbove = 0.5f, ImpactScale = 1;

    /// <summary>What bursts off a ball of ship 10, outermost last: how far beside it, and the angle.</summary>
    static readonly (float Aside, float Angle)[] splitOfShip10 = [(0.6f, 15), (0.7f, 30), (0.5f, 5), (0.8f, 45), (0.8f, 60)];

    public string oneShotImpactId;              // an explosion at every hit, also at those it survives
    public Template customImpactTemplate;       // in place of the spark of its kind
    public ImpactType customImpactType;
    public bool customImpactOneShot = true, customImpactHitShield;
    public float expDmgMult = 1;
    public Template burnZoneTemplate;
    public float burnZoneDps;
    public WKBurningZone burnZone;
    public FireBallParticle fbp;
    public Vector2 bull10Easter25Offset = new(0, 0.3f), bull10Offset = new(0, 0.5f);

    /// <summary>Several may touch it in one step, but it ends only once.</summary>
    bool IsOver => isDesing || !Host.Active;

    /// <summary>Shows an impact, unless there are as many of its kind as the screen can bear. Answers nothing then.</summary>
    public static Transform SpawnImpact(string id, Vector2 position, float rotation, ImpactType type, bool oneShot, float scale)
    {
        // Asked before anything is taken from the pool. Callers must be ready for null.
        if (WKEffectManager.isMaxImpactCount(type))
            return null;
        // A one-shot explosion takes no rotation, so that argument counts only for the pooled
        // effect below.
        if (oneShot)
            return GameManager.hasInstance ? GameManager.Instance.PlayOneShotExplosion(id, position, false, scale) : null;
        return Scaled(PoolUtils.Spawn(id, position, rotation), scale);
    }

    public static Transform SpawnImpact(Template template, Vector2 position, float rotation, ImpactType type, bool oneShot, float scale)
    {
        // Goes on by name, and the other overload asks for the limit.
        if (oneShot)
            return SpawnImpact(template.Name, position, rotation, type, true, scale);
        return WKEffectManager.isMaxImpactCount(type) ? null : Scaled(PoolUtils.Spawn(template, position, rotation), scale);
    }

    public void ShowCustomImpact()
    {
        // Null when the limit for this type is reached, hence the conditional access below.
        var impact = SpawnImpact(customImpactTemplate, mTransform.Position, 0, customImpactType, customImpactOneShot, ImpactScale);
        if (impact?.Host.Get<WKOneShotExplosion>() is { } explosion)
            explosion.castExpDamage = expDmgMult * dmg;
    }

    /// <summary>The shot's side of a hit; the enemy hears of it by itself.</summary>
    public void OnGetHit(SceneObject touched, Collider collider = null)
    {
        // Tested before the game state, so shields are met even when the battle is not in play.
        if (touched.Tag == "ShieldEnemy")
        {
            MeetShield(touched);
            return;
        }
        if (GameManager.state != GameManager.State.Playing || touched.Tag != "Ebull" || touched.Layer != Layers.Enemy)
            return;
        if (typeBull is >= FirstBursting and <= LastBursting && !PlayerController.ship6_noFrags)
            Burst();
        if (BulletShip12 != null)
            BulletShip12.OnCollideWithEnemy(dmg);
        // Cleared before the call, so that the callback can set a new one for the next hit without
        // losing it.
        var callback = tempImpactCallback;
        tempImpactCallback = null;
        callback?.Invoke(this, touched);
    }

    /// <summary>A hit. The shot may survive some.</summary>
    public void Destroy()
    {
        if (IsOver)
            return;
        // This explosion and the burn zone come before Survives, so they appear at every hit, not
        // just at the last.
        if (!string.IsNullOrEmpty(oneShotImpactId) && GameManager.hasInstance)
            GameManager.Instance.PlayOneShotExplosion(oneShotImpactId, mTransform.Position);
        if (burnZoneTemplate != null)
        {
            burnZone = PoolUtils.Spawn<WKBurningZone>(burnZoneTemplate, mTransform.Position);
            burnZone.dmgPerSec = burnZoneDps;
        }
        if (Survives())
            return;
        if (customImpactTemplate != null)
            ShowCustomImpact();
        else
            ShowImpact();
        End();
    }

    /// <summary>The end without a hit: off the field, or at the end of a chain.</summary>
    public void Destroy2(bool auto)
    {
        // Survives is not asked here: the shot ends even with hits left or with destroyedOnHit
        // false. With auto true it leaves no spark.
        if (IsOver)
            return;
        if (typeBull == NIGHT_MARE)
            ReleaseFireBall();
        else if (!auto && SparkOf(typeBull) is { } spark)
            Spark(spark);
        End();
    }

    /// <summary>
    /// Ends through Destroy, so it counts as a hit: it shows the impact, and Survives can still
    /// keep the shot going.
    /// </summary>
    public void DelayDestroy(float delay) => Run(DestroyLater(delay));

    public void OnHitShield()
    {
        if (IsOver)
            return;
        SpawnImpact("EffHitShield", mTransform.Position, 0, ImpactType.BulletImpact, true, ImpactScale);
        // A shield uses up one of hitsBeforeDes just as an enemy does.
        if (Survives())
            return;
        if (customImpactHitShield && customImpactTemplate != null)
            ShowCustomImpact();
        End();
    }

    /// <summary>Back to where it came from.</summary>
    public void Des()
    {
        isDesing = false;
        if (!despawnOnDestroy)
        {
            QorObjectPool.Instance.ReleaseGameObject(Host);
            return;
        }
        PoolUtils.Despawn(mTransform, false);
        if (resetTempStateOnDes)
            tempState = TemperatureState.normal;
    }

    /// <summary>
    /// Each call takes 40 percent of what is left: 100 becomes 60, then 36.
    /// </summary>
    public void ReduceDmgMini7() => DecreaseDamageAfterHitEnemy(40);

    public void ReduceDmgMain11() => DecreaseDamageAfterHitEnemy(35);

    /// <summary>Some shots wear out on what they pass through.</summary>
    public void DecreaseDamageAfterHitEnemy(float percent)
    {
        var left = 1 - percent / 100;
        dmg *= left;
        dmgPerEnemy *= left;
        // Repeated cuts below 100 percent only shrink the damage; it is a cut of 100 or more that
        // brings it to zero and ends the shot.
        if (dmg <= 0)
            Destroy();
    }

    /// <summary>A splinter of a shot of ship 6. The talent is in the shot's damage already.</summary>
    public void FireSubBullet(Vector2 position, float rotation, float damage)
    {
        const float Lifetime = 0.35f;
        var splinter = PoolUtils.Spawn<BulletController>("BullPlayer", position, rotation);
        splinter.PlayScaleFade(1, 1, 0, 1, 0.33f);
        // Must come before the damage and the picture are set: setBull overwrites dmg, and an
        // image of -1 blanks the picture. It also leaves the type at 0, outside the bursting
        // kinds, so a splinter never bursts again.
        splinter.setBull(-1, 5, 0, 10);
        splinter.dmg = damage * PlayerController.DMGMULT_6_FRAG;
        splinter.mSpriteRenderer.Picture = OfSkin(WKBulletConfig.instance.ship6_bullExp_sprites, 6);
        var player = Player.Instance;
        var evolved = player != null && player.evolve_currentActiveTime > 0 ? player.evolveLevel : 0;
        // Lasts 0.35 seconds, 0.525 at evolve level 1 and 0.7 from level 2, but only while the
        // evolution is running.
        splinter.DelayDestroy(Lifetime * (evolved >= 2 ? 2 : evolved == 1 ? 1.5f : 1));
    }

    protected override void OnContactEnter(Collider other)
    {
        // Listeners hear of the touch before OnGetHit can end the shot at a shield. CheckHit tells
        // them last.
        _OnContact?.Invoke(other, this);
        OnGetHit(other.Host, other);
    }

    void MeetShield(SceneObject shield)
    {
        // These kinds fly on through a shield, and all but the first break it. For others a lucky
        // roll breaks it and spares the shot; otherwise OnHitShield takes a hit from it.
        switch (typeBull)
        {
            case NIGHT_MARE:
                return;
            case BULLET_MAIN_13_LEFT or BULLET_MAIN_13_RIGHT or BULLET_BLADE_13:
                Enemy.BreakShield(shield);
                return;
        }
        var breaks = GameManager.hasInstance ? GameManager.Instance.mod_ShieldBreakChance : null;
        if (breaks is { total: > 0 } && breaks.Check(1))
            Enemy.BreakShield(shield);
        else
            OnHitShield();
    }

    void Burst()
    {
        SpawnImpact("ExplosionSpecial", mTransform.Position, 0, ImpactType.BulletImpact, true, ImpactScale);
        // Whole-number division makes steps of seven kinds: 1 to 7 give 6 splinters, 8 to 14 give
        // 8, and 15 to 19 give 10.
        var splinters = (typeBull - 1) / 7 * 2 + 6;
        var damage = dmg * PlayerController.DMGMULT_6_FRAG / splinters;
        for (var i = 0; i < splinters; i++)
            FireSubBullet(mTransform.Position, i * 360f / splinters, damage);
    }

    /// <summary>
    /// Changes the count, so ask it once per hit. With hitsBeforeDes at 3, two hits are survived (3
    /// to 2, 2 to 1) and the third ends the shot; 0 and 1 both end at the first. OnEnabled restores
    /// the count.
    /// </summary>
    bool Survives()
    {
        if (!destroyedOnHit)
            return true;
        if (hitsBeforeDes < 2)
            return false;
        hitsBeforeDes--;
        return true;
    }

    void ShowImpact()
    {
        switch (typeBull)
        {
            // Half of these leave nothing; the rest match no case and get their spark from SparkOf
            // below.
            case HeavyShip8 when Rand.Value > 0.5f:
                return;
            case 60:
                Spark("EffHitBull8");
                return;
            case 100:
                if (Rand.Value <= 0.5f)
                    SpawnImpact("EffHitBull8Skin1", mTransform.Position + new Vector2(0, SparkAbove), 0, ImpactType.BulletImpact, false, ImpactScale);
                return;
            case NIGHT_MARE:
                ReleaseFireBall();
                return;
            case >= FirstShip10Ball and <= LastShip10Ball:
                SplitBall();
                return;
        }
        if (SparkOf(typeBull) is { } spark)
            Spark(spark);
    }

    static string SparkOf(int type) => type switch
    {
        >= 20 and <= 29 => "EffHitBull7",
        HeavyShip8 => "EffHitBull8",
        _ => null,
    };

    void Spark(string id) =>
        SpawnImpact(id, mTransform.Position + new Vector2(0, SparkAbove), 0, ImpactType.BulletImpact, true, ImpactScale);

    void SplitBall()
    {
        var gun = PlayerController.Instance;
        if (gun == null)
            return;
        var at = mTransform.Position;
        // Each entry fires a mirrored pair, ten balls in all. For (0.6, 15) and a ball at x = 2,
        // one starts at 2.6 with angle -15 and the other at 1.4 with angle 15.
        foreach (var (aside, angle) in splitOfShip10)
        {
            gun.Fire10_Sub(at + new Vector2(aside, 0), -angle, getDirRight());
            gun.Fire10_Sub(at - new Vector2(aside, 0), angle, getDirLeft());
        }
        if (WKShipSkin.instance is { selectedCostume: (int)ShipCostume.EASTER25 } && Player.Instance is { } ship)
        {
            var second = ship.ship10Controller.OrNull() is { isRelife: true };
            SpawnImpact("EffHitBull10Easter25_" + (second ? 2 : 1), at + bull10Easter25Offset, 0, ImpactType.BulletImpact, false, ImpactScale);
            SoundManager.Instance.PlaySoundFx(ship.acEggSplash);
            return;
        }
        SpawnImpact("EffHitBull10", at + bull10Offset, 0, ImpactType.BulletImpact, false, ImpactScale);
        SoundManager.Instance.PlaySoundFx("Bullet10");
    }

    /// <summary>
    /// The hit box goes off first, so a shot whose trail still fades touches nothing more.
    /// OnEnabled and SetCol turn it on again.
    /// </summary>
    void End()
    {
        if (hitBox != null)
            hitBox.On = false;
        mTransform.Rotation = 0;
        if (mRigidbody2D != null)
            mRigidbody2D.Velocity = default;
        if (destroyDelay > 0)
            Run(LeaveLater());
        else
            Des();
    }

    IEnumerator<Wait> LeaveLater()
    {
        if (hideSpriteOnDes && mSpriteRenderer != null)
            mSpriteRenderer.On = false;
        if (stopMovingOnDes && qorBull != null)
            qorBull.StopMoving();
        // The host stays active during the wait, so this flag is what makes IsOver true. It also
        // halts steering and self-movement until Des clears it.
        isDesing = true;
        yield return destroyDelay;
        Des();
    }

    IEnumerator<Wait> DestroyLater(float delay)
    {
        yield return delay;
        Destroy();
    }

    void ReleaseFireBall()
    {
        if (fbp != null)
        {
            PoolUtils.Despawn(fbp.Transform, false);
            // Moved out from under the shot, so that it does not vanish when the shot is switched
            // off. Clearing fbp afterwards makes the second call, from OnDisabled, harmless.
            fbp.Transform.SetParent(mTransform.Parent);
        }
        fbp = null;
    }

    static Transform Scaled(Transform effect, float scale)
    {
        // A pooled effect may still have the scale of its last use, so even a scale of 1 has to be
        // applied. Only X is compared, as scales set here are uniform.
        if (effect != null && effect.LocalScale.X != scale)
            effect.LocalScale = new(scale);
        return effect;
    }
}
