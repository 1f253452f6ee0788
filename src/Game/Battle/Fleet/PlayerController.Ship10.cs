/*
 * Fires the weapons of ship 10. Fire10 sends off one ball, sized and weighted by level, and then
 * casts the six rays of the two beams, each of which goes through CheckHitRaycast10. Fire10_Sub
 * makes a single feather. The beams need the Ship10Controller that Phoenix.Mount creates: without
 * it they do nothing, and the ship counts as not reborn.
 */
namespace Torvane;

/// <summary>Ship 10: a ball that bursts into feathers where it hits, between two beams of three rays each. On some skins the beams throw chains.</summary>
public partial class PlayerController
{
    const int FireballBox = 13, FeatherBox = 1, Fireball = 50;

    /// <summary>The last ray has hurt something.</summary>
    public bool ship10_laserHasHit;

    /// <summary>
    /// Seconds between chains, and the time of the last one. All six rays share them, so a volley
    /// throws one chain at most while the gap is above zero.
    /// </summary>
    public float ship10_skin4_chainGap = 2, ship10_skin4_chainLast;

    static int Ship10Skin => ItemManager.GetSpaceshipSkinIndex(10);

    Ship10Controller Embers => player != null ? player.ship10Controller : null;

    bool IsReborn => Embers is { isRelife: true };

    public void Fire10(int lvlBull, bool sp)
    {
        Fire10_Main(lvlBull);
        Fire10_Laser(dmgLaze10, sp);
    }

    public void Fire10_Main(int level)
    {
        const float Speed = 40;
        var damage = ShotDamage(10, dmgBullet10[level] * 2 * bull10_dmgMult)
            * (IsEvolved ? EvolveDamage(10, bull10evolve_dmgMult) : 1) * (super ? dmgSuperWing : 1);
        // A place in the five sizes of typeScale: level 4 gives type 1, which is 0.82, and level 9
        // or more gives type 4, which is 1.14.
        Fire10_Main(mTransform.Position + new Vector2(0, 1), 0, level switch { < 3 => 0, < 5 => 1, < 7 => 2, < 9 => 3, _ => 4 }, damage, Speed);
    }

    /// <param name="type">A place in the list of sizes.</param>
    public void Fire10_Main(Vector2 posFire, float rot, int type, float dmg, float speed)
    {
        const float Stronger = 1.1f;
        var ball = PoolUtils.Spawn<BulletController>(Bullet, posFire, rot);
        // The extra tenth is added here, so it counts for each ball, whichever overload was
        // called.
        ball.setBull(-1, FireballBox, dmg * Stronger, speed, type: Fireball);
        var config = WKBulletConfig.instance;
        var costume = WKShipSkin.instance?.ship10ballsprites;
        // Costume pictures go before those of the skin, and both have a separate one for the
        // reborn ship.
        ball.mSpriteRenderer.Picture = costume != null ? IsReborn ? costume.mainRelife : costume.mainNormal
            : BulletController.OfSkin(IsReborn ? config.ship10_bullMain2_sprites : config.ship10_bullMain1_sprites, 10);
        ball.SetScaleFade(1, config.typeScale[Ship10].array[type]);
        if (WKShipSkin.instance is { selectedCostume: (int)ShipCostume.EASTER25 } painted)
            painted.onEaster25Fire10?.Invoke();
    }

    /// <summary>A feather of a ball that has burst.</summary>
    public void Fire10_Sub(Vector2 posFire, float rot, Transform dir)
    {
        const float Speed = 15;
        // In a mode that does not bring strength the power is 0 and a feather has a base damage of
        // 1. A power of 50 gives 50 / 10 + 1 = 6. The skin multiplies either.
        var power = BattleMode.Current.Brings(Belonging.Strength) ? GetLevelPower(10) : 0;
        var feather = PoolUtils.Spawn<BulletController>(Bullet, posFire, rot);
        feather.setBull(-1, FeatherBox, (power / 10 + 1) * GetSkinDamageMult(10, Ship10Skin), Speed, dir);
        var config = WKBulletConfig.instance;
        feather.mSpriteRenderer.Picture = BulletController.OfSkin(IsReborn ? config.ship10_bullSub2_sprites : config.ship10_bullSub1_sprites, 10);
    }

    public void Fire10_Laser(float[] dmgLaze, bool sp)
    {
        const int SuperEntry = 13;
        const float Reach = 10, Share = 0.6f, Weakest = 0.75f;
        if (Embers is not { } embers)
            return;
        player.SetLevelLaze10(false);
        // Outside sp the entry of the level counts for 60%. Level 0 is cut again below, to 0.6 *
        // 0.75 = 0.45 of its entry.
        var damage = WithTalent(ShotDamage(10, (sp ? dmgLaze[SuperEntry] : dmgLaze[levelBull] * Share) * bull10_dmgMult));
        damage *= (super ? dmgSuperWing : 1) * (IsEvolved ? EvolveDamage(10, bull10evolve_dmgMult) : 1) * (levelBull == 0 ? Weakest : 1);
        // The side rays move outward with the level: 0.1 at level 0, 0.2 at level 5.
        var apart = 0.1f + 0.02f * levelBull;
        foreach (var (start, end) in new[] { (embers.posStartLeft, embers.posEndLeft), (embers.posStartRight, embers.posEndRight) })
        {
            var way = Vector2.Normalize(end.Position - start.Position);
            // The side rays start one unit further up than the middle one. Each ray has the full
            // damage, so a target met by all three takes it three times.
            foreach (var aside in new Vector2[] { default, new(-apart, 1), new(apart, 1) })
                if (Physics.Ray(start.Position + aside, way, Reach, maskCheck, out var hit))
                    CheckHitRaycast10(hit, damage);
        }
    }

    /// <summary>One ray of a beam.</summary>
    public void CheckHitRaycast10(Hit hit, float dmg)
    {
        const int BestEvolve = 3;
        const float Sooner = 0.8f;
        // Cleared for each ray, so after a volley it tells only of the last ray that met
        // something.
        ship10_laserHasHit = false;
        if (hit.Collider == null)
            return;
        // What is neither an enemy nor a stone ends the method, without chain or impact.
        if (hit.Collider.GetEnemy(true) is { } enemy)
            enemy.TakeDamageByLazer(dmg, 0, DamageType.Beam, 1);
        else if (hit.Collider.Get<Stone>() is { } stone)
            stone.TakeDamageByLaser(dmg, DamageType.Beam);
        else
            return;
        ship10_laserHasHit = true;
        // From evolve level 3 on, the gap of 2 seconds shrinks to 1.6.
        if (Ship10Skin is 4 or 5 or 6 && Time.Now >= ship10_skin4_chainLast + ship10_skin4_chainGap * (EvolveLevel >= BestEvolve ? Sooner : 1))
        {
            Ship10_FireChainSkin4(hit.Collider.Transform, 2 * dmg);
            ship10_skin4_chainLast = (float)Time.Now;
        }
        BulletController.SpawnImpact("EffHitBull8", hit.Point, 0, ImpactType.BulletImpact, true, 1);
    }
}
