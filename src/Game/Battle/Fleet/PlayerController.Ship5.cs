namespace Torvane;

/// <summary>Ship 5: a beam that burns the first thing ahead, and two guns at its foot that clack in threes.</summary>
public partial class PlayerController
{
    /// <summary>Where the guns at the foot stand, on the right side.</summary>
    static readonly Vector2 ship5Gun = new(0.29f, -0.2f);

    /// <summary>Ordinary enemies go on burning for a while.</summary>
    public bool laser5UseDoT = true;
    public float laser5splashDoTDur = 1, laser5splashDmgPerc = 0.6f;
    public Enemy laser5DoTTarget;

    /// <summary>The beam also hurts what stands about its end; for developers.</summary>
    public bool laser5splashDmgEnabled;
    public int ship5levelBull;
    public Vector2 ship5hitPos;

    internal ShipBeam beam5;

    static int Ship5Skin => ItemManager.GetSpaceshipSkinIndex(5);

    /// <summary>One moment of the beam. Answers where the enemy is that it burns.</summary>
    /// <param name="sp">With the super power.</param>
    public Vector2 Fire5(bool sp)
    {
        const float Reach = 13, WidthOfLevel = 0.022f, LeastWidth = 0.2f, Moments = 1.7142f;
        ship5hitPos = default;
        ship5levelBull = levelBull <= 3 && IsEvolved ? 4 : levelBull;
        // The picture is wider than what it burns, for its light fades to the sides.
        beam5?.Light(ShipModel.SkinLights[Ship5Skin].Fade(0.8f), 4 * (GetLevelBull * WidthOfLevel + LeastWidth), strands: GetLevelBull / 4);
        if (ship5levelBull > 1)
            Fire5_Subs(Ship5Muzzle(-1), Ship5Muzzle(1), ship5levelBull);

        var damage = dmgLaserShip5[sp ? SUPER_LEVEL_BULL : ship5levelBull] * bull_baseDmgMult[5] * GetSkinDamageMult(5, Ship5Skin);
        if (IsEvolved)
            damage *= EvolveDamage(5, bull5evolve_dmgMult[EvolveLevel]);
        damage = WithTalent(damage * PowerMult(5)) * (super ? dmgSuperWing : 1) / Moments;

        var hit = CastLaser5Rays(Reach, WidthOfLevel, LeastWidth);
        if (hit.Collider != null && Burn(hit, damage) && laser5splashDmgEnabled)
            SplashDamage(new(mTransform.Position.X, hit.Point.Y), damage, 0.2f + 0.05f * ship5levelBull, DamageType.Beam, hit.Collider, laser5sharedDmg);
        return ship5hitPos;
    }

    /// <summary>Three shots from each gun, one behind the other, when they are due.</summary>
    public void Fire5_Subs(Vector2 posFireMiniL, Vector2 posFireMiniR, int level)
    {
        if (secSubBulet5 <= 2 - levelBull / 10f)
            return;
        var damage = dmgSubShip5[level] * GetSkinDamageMult(5, Ship5Skin);
        var angle = Ship5Skin switch { 1 => 3, 2 => 1, _ => 5 };
        foreach (var speed in new[] { 32, 26, 20 })
            Fire5_Sub(posFireMiniL, damage, speed, angle);
        foreach (var speed in new[] { 32, 26, 20 })
            Fire5_Sub(posFireMiniR, damage, speed, -angle);
        secSubBulet5 = 0;
        if (SoundManager.instanceExists)
            SoundManager.Instance.PlaySoundFx("Horn Clack", 0.8f);
    }

    public void Fire5_Sub(Vector2 posFire, float damage, float speed, float rot)
    {
        const float Bounced = 0.75f;
        var bullet = SideShot5(posFire, damage, speed, rot);
        if (Ship5Skin is 4 or 5 or 6)
            Ship5Skin4Bounce(bullet, rot, damage * Bounced, speed, 2);
    }

    /// <summary>Where the shot hits, another one leaves to the other side.</summary>
    public void Ship5Skin4Bounce(BulletController bulletC, float rot, float damage, float speed, int loops) => bulletC.tempImpactCallback = (shot, touched) =>
    {
        const float Aside = 0.6f, Above = 0.4f, FromBoss = 25, FromOthers = 50;
        SoundManager.Instance.PlaySoundFx("Bounce", 0.6f, 0.03f, Rand.Range(0.6f, 0.8f));
        var side = rot < 0 ? -1 : 1;
        var angle = -side * (touched.Get<Collider>().GetEnemy(true) is { boss: true } ? FromBoss : FromOthers);
        var next = SideShot5(shot.Transform.Position + new Vector2(side * Aside, Above), damage, speed, angle);
        if (loops > 0)
            Ship5Skin4Bounce(next, -rot, damage, speed, loops - 1);
    };

    BulletController SideShot5(Vector2 from, float damage, float speed, float angle)
    {
        var bullet = PoolUtils.Spawn<BulletController>(Bullet, from, angle);
        bullet.setBull(-1, 0, damage, speed);
        bullet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship5_bullSub_sprites, 5);
        return bullet;
    }

    /// <summary>False where nothing takes harm.</summary>
    bool Burn(in Hit hit, float damage)
    {
        const float TicksASecond = 14.2857f;
        if (hit.Object.Tag == "ShieldEnemy")
        {
            if (Battle.mod_ShieldBreakChance is { total: > 0 } breaks && breaks.Check(1))
                Enemy.BreakShield(hit.Object);
            return false;
        }
        if (hit.Collider.GetEnemy(true) is not { } enemy)
            return Harm.Do(hit.Collider, damage, DamageType.Beam);
        ship5hitPos = enemy.Transform.Position;
        if (!laser5UseDoT || enemy.boss)
        {
            enemy.TakeDamageByLazer(damage, 0, DamageType.Beam, 1);
            return true;
        }
        enemy.TakeDamageByLazer(damage * (1 - laser5splashDmgPerc), 0, DamageType.Beam, 1);
        if (laser5DoTTarget != null && laser5DoTTarget != enemy)
            laser5DoTTarget.StopDoT();
        enemy.ApplyDoT(damage * TicksASecond * laser5splashDmgPerc * laser5splashDoTDur, laser5splashDoTDur, DamageType.Beam);
        laser5DoTTarget = enemy;
        return true;
    }

    Vector2 Ship5Muzzle(int side) => mTransform.Position + ship5Gun with { X = ship5Gun.X * side };
}
