/*
 * Fires ship 9's weapons from one call and runs its comets beside them as a coroutine. Fire9 casts
 * the beam on each call, while rockets and ice go only when their timers have passed a threshold,
 * and then set them back to 0. Before evolution it also makes sure that the comet loop runs. That
 * loop lives as long as IsShip9Alive holds, so clearing isFireShieldStart or changing typeBull
 * ends it at its next check.
 */
namespace Torvane;

/// <summary>
/// Ship 9: a beam through everything, weaker behind each target; four rockets and a spray of ice now and then. From time to time it draws frost in, which
/// protects it, and lets a slow comet go.
/// </summary>
public partial class PlayerController
{
    const int CometBox = 9;

    public float ship9laserWidthBase = 0.3f, ship9laserWidthMult = 0.03f, ship9laserRayRadius;
    public readonly List<Hit> ship9laserHits = [];

    /// <summary>Some skins' rockets may leave burning ground.</summary>
    public Template prefabS9BurnZone;
    public float ship9skin4burnChance = 0.2f;

    public bool isFireShieldStart;              // the comets of this life have begun
    public float delayBeforeFireShield = 2;
    public Particles preparceShieldEffect;
    public CircleCollider sheildCollider;
    public Routine bull9FireShieldCoroutine;

    internal ShipBeam beam9;

    bool IsShip9Alive => isFireShieldStart && typeBull == Ship9;

    static int Ship9Skin => ItemManager.GetSpaceshipSkinIndex(9);

    public void Fire9(int level)
    {
        Fire9_Main(level);
        var nose = mTransform.Position + new Vector2(0, 0.7f);
        Fire9_Homing(nose);
        Fire9_Sub(nose, level);
        if (EvolveLevel == 0)
            Fire9_ShieldWave(false);
    }

    public void Fire9_Main(int level)
    {
        const float Reach = 14, Swept = 0.5f;
        var damage = WithTalent(ShotDamage(9, bullet9MainDamage[level], level) * DMGMULT_9_MAIN * (super ? dmgSuperWing : 1));
        // This is the radius of the cast and half the width of the unevolved beam. At level 4 the
        // default figures give 0.3 + 4 * 0.03 = 0.42.
        ship9laserRayRadius = ship9laserWidthBase + ship9laserWidthMult * level;
        if (IsEvolved)
        {
            damage *= EvolveDamage(9, bull9evolve_dmgMult[EvolveLevel]);
            if (IsEvolvedTwice)
                SetDestroyEbullByRaycast(Swept, ship9laserRayRadius + Swept);
        }
        // Evolving widens only the light by half, not the cast below: at a radius of 0.42 the beam
        // is drawn 1.26 wide instead of 0.84.
        beam9?.Light(Color.Lerp(ShipModel.SkinLights[Ship9Skin], Color.White, 0.6f), 2 * ship9laserRayRadius * (IsEvolved ? 1.5f : 1));

        Physics.CastCircle(mTransform.Position, ship9laserRayRadius, new(0, 1), Reach, maskCheck, ship9laserHits);
        foreach (var hit in ship9laserHits)
        {
            if (hit.Object.Tag == "ShieldEnemy")
            {
                // A shield that holds is skipped: it takes no damage and does not weaken the beam
                // for what comes after it. One that breaks goes on to the damage below like any
                // other hit.
                if (Battle.mod_ShieldBreakChance is not { total: > 0 } breaks || !breaks.Check(1))
                    continue;
                Enemy.BreakShield(hit.Object);
            }
            // The loss applies from the next entry of the list on, and only where Harm.Do reports
            // success. The order of the hits thus decides who gets the full damage.
            if (Harm.Do(hit.Collider, damage, DamageType.Beam, ship9dmgMultBossMain))
                damage *= ship9perHitDecrMult;
        }
    }

    public void Fire9_Homing(Vector2 posFire)
    {
        // Pace and damage follow levelBull, not the level that Fire9 was given. The timer must
        // exceed the threshold; being equal is not enough.
        if (secSubAimBulet9 <= bullet9SubArmDuration[levelBull] * acidShootDelayMult)
            return;
        var damage = ShotDamage(9, bullet9RocketDamage[levelBull]) * (super ? dmgSuperWing : 1);
        // Two pairs, mirrored left and right: one at the nose turned 30 degrees outwards, one a
        // unit lower turned 120, so it sets off backwards and has to curve round.
        foreach (var (below, angle) in new[] { (0, 30), (1, 120) })
        {
            Fire9_Homing_SetBull(posFire + new Vector2(-1, -below), damage, angle, getDirLeft());
            Fire9_Homing_SetBull(posFire + new Vector2(1, -below), damage, -angle, getDirRight());
        }
        secSubAimBulet9 = 0;
        if (SoundManager.instanceExists)
            SoundManager.Instance.PlaySoundFx("ShortMissileLaunch", 0.5f);
    }

    public void Fire9_Homing_SetBull(Vector2 posFire, float damage, float rot, Transform dir)
    {
        const float Speed = 10, TurnRate = 5;
        var rocket = PoolUtils.Spawn<BulletController>("Rocket", posFire, rot);
        rocket.SetShip9Rocket(damage, Speed, dir, Slug, TurnRate);
        // Only skins 4 to 6 get past this, and they only when the roll is at most the chance,
        // about one rocket in five by default.
        if (Ship9Skin is not (4 or 5 or 6) || Rand.Value > ship9skin4burnChance)
            return;
        rocket.burnZoneTemplate = prefabS9BurnZone;
        rocket.burnZoneDps = 2 * damage;
    }

    public void Fire9_Sub(Vector2 posFire, int level)
    {
        const int Widest = 45;
        if (secSubBulet9 <= bullet9SubDuration[level] * acidShootDelayMult)
            return;
        // Even shots take the negative half of the fan and odd ones the positive half, so chance
        // cannot put them all on one side. With five shots the split is three to two.
        for (var i = 0; i < maxSubBullet[level]; i++)
            Fire9_Sub_SetBull(posFire, i % 2 == 0 ? Rand.Range(-Widest, 0) : Rand.Range(0, Widest), 1, Rand.Range(15, 20));
        secSubBulet9 = 0;
    }

    public void Fire9_Sub_SetBull(Vector2 posFire, float rot, float dmg, float speed)
    {
        var bullet = PoolUtils.Spawn<BulletController>(Bullet, posFire, rot);
        bullet.setBull(-1, 0, ShotDamage(9, dmg) * (super ? dmgSuperWing : 1), speed);
        bullet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship9_bullSub_sprites, 9);
    }

    /// <param name="forced">Also where the comets have begun: the present one starts anew.</param>
    public void Fire9_ShieldWave(bool forced)
    {
        if (isFireShieldStart && !forced)
            return;
        // The flag has to be set before the coroutine runs, because its first wait already asks
        // IsShip9Alive. Halting the old one first keeps two loops from charging at once.
        isFireShieldStart = true;
        Halt(bull9FireShieldCoroutine);
        bull9FireShieldCoroutine = Run(IFire9_ShieldWave());
    }

    public static float GetNextFireShieldBomb() => Rand.Range(13, 22);

    public void PrepareShieldEffect() => DrawFrostIn(true);

    public void StopPrepShieldBomb() => DrawFrostIn(false);

    /// <summary>Charges, lets go, rests. It ends with the ship's life, or when another one is flown, and never leaves it protected.</summary>
    IEnumerator<Wait> IFire9_ShieldWave()
    {
        while (true)
        {
            PrepareShieldEffect();
            for (var left = delayBeforeFireShield; left > 0 && IsShip9Alive; left -= Time.Delta)
                yield return Wait.Frame;
            // This comes before the check for life, so a charge that was cut short also drops the
            // shield, the collider and the effect.
            StopPrepShieldBomb();
            if (!IsShip9Alive)
                yield break;
            var comet = ReleaseComet();
            // An evolved ship gets a single comet and the loop ends. isFireShieldStart stays set,
            // so only a forced call, or one after the flag is cleared, starts another.
            if (EvolveLevel > 0)
            {
                if (IsEvolved)
                    comet.Transform.LocalScale *= 1.5f;
                yield break;
            }
            for (var left = GetNextFireShieldBomb(); left > 0 && IsShip9Alive; left -= Time.Delta)
                yield return Wait.Frame;
            if (!IsShip9Alive)
                yield break;
        }
    }

    BulletController ReleaseComet()
    {
        const float Speed = 4, OfBoss = 3, OfWorldBoss = 1e-6f, OfEnemy = 10;
        var from = mTransform.Position + new Vector2(0, 1);
        var skin = Ship9Skin;
        // Skins 1 to 6 map to "fireball2" to "fireball7"; the rest take the plain "fireball".
        var look = PoolUtils.Spawn<FireBallParticle>(skin is >= 1 and <= 6 ? "fireball" + (skin + 1) : "fireball", from);
        var comet = PoolUtils.Spawn<BulletController>("Comet", from);
        comet.fbp = look;
        look.Transform.SetParent(comet.Transform);
        var power = BattleMode.Current.Brings(Belonging.Strength) ? GetLevelPower(9) : 0;
        // A power of 50 gives 50 * 4 * 0.5 / 100 * 0.8 + 0.5 = 1.3 before the skin's factor. Where
        // the mode does not bring strength, power is 0 and 0.5 remains.
        comet.setBull(-1, CometBox, (power * 4 * 0.5f / 100 * 0.8f + 0.5f) * GetSkinDamageMult(9, skin), Speed, type: BulletController.NIGHT_MARE, levelBullet: levelBull,
            dmgPercentagePerBoss: BattleMode.Current.SharesBoss ? OfWorldBoss : OfBoss, dmgPercentagePerEnemy: OfEnemy);
        comet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship9_bullShieldWave_sprites, 9);
        if (SoundManager.instanceExists)
            SoundManager.Instance.PlaySoundFx("Comet");
        return comet;
    }

    void DrawFrostIn(bool on)
    {
        player?.ActiveShieldBomb(on);
        sheildCollider?.On = on;
        Switch(preparceShieldEffect, on);
    }
}
