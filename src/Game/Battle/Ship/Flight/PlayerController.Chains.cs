/*
 * Fires the chain lightning of several ships and the homing missiles. The chain methods differ in
 * jumps, damage and start, and all end in ShootChain, which takes a bullet from the pool, sets it
 * up and shoots it. Missiles go through FireHomingMissile, which a barrage calls once per missile
 * from a routine. The extra shot of ship 7 picks its own target and uses neither path.
 */
namespace Torvane;

/// <summary>Lightning that jumps from enemy to enemy, and missiles that seek one.</summary>
public partial class PlayerController
{
    const string Chain = "BullPlayer_Chain";
    const int ChainBox = 8, MissileBox = 3;

    /// <summary>
    /// Levels 0 to 8 give 2, 9 to 11 give 3, and 12 or more give 4.
    /// </summary>
    int ChainLevels => Math.Max(2, Math.Min(levelBull / 3, 4));

    public void Evolve5_FireChainLaser(Vector2 posFire, float dmg) =>
        ShootChain(Chain, posFire, null, ChainLevels + (EvolveLevel > 1 ? 2 : 0), dmg + 1.5f * levelBull, 2);

    public void Evolve10_FireChainEMP(Vector2 posFire, float dmg, Transform follow, int extraJumps, string bulletId) =>
        ShootChain(bulletId, posFire, follow, extraJumps + ChainLevels + 1, dmg + 1.35f * levelBull, 1.8f);

    public void Ship10_FireChainSkin4(Transform startTrans, float dmg) =>
        ShootChain(Chain, startTrans.Position, startTrans, EvolveLevel < 3 ? 3 : 4, dmg, 1.8f, DamageType.Chain);

    /// <param name="maxJumps">0 goes on while there are targets.</param>
    public void FireChainLightning(Transform startTrans, float dmg, int maxJumps, bool shipElectFx) =>
        ShootChain(Chain, startTrans.Position, startTrans, maxJumps, dmg, 1.8f, DamageType.Chain, shipElectFx);

    /// <summary>The electric bomb's.</summary>
    public void FireChain(Vector2 posFire, float rot, float dmg) =>
        ShootChain(Chain, posFire, null, 1 + ThunderLevels, 0.8f * levelBull + dmg, 2, rot: rot);

    /// <summary>The thunder of the evolved ship 12.</summary>
    public void Fire12_Chain()
    {
        // Needs an evolve level of at least 1, as level 1 reads the first entry.
        var damage = thunderDmg12[EvolveLevel - 1] + 0.5f * levelBull;
        ShootChain(Chain, mTransform.Position, null, 3 + ThunderLevels, damage * DuelDamage12, 1);
    }

    /// <summary>The extra shot of the evolved ship 7. False where nothing high enough lives.</summary>
    public bool FireBull7Evolve()
    {
        const int Side = 21;
        const float TurnLimit = 15;
        var inReach = 0;
        foreach (var enemy in GameManager.aliveEnemies)
            inReach += enemy.Transform.Position.Y > GameManager.noFreezeBottomY ? 1 : 0;
        if (inReach == 0)
            return false;
        // Draws one enemy in reach without building a list. With three in reach and 1 drawn, the
        // first lowers it to 0 and the second is taken. Enemies too low do not count, because the
        // height is tested before the decrement; both loops need the same test, or aim could stay
        // at the origin.
        var chosen = Rand.Range(0, inReach);
        Vector2 aim = default;
        foreach (var enemy in GameManager.aliveEnemies)
            if (enemy.Transform.Position.Y > GameManager.noFreezeBottomY && chosen-- == 0)
                aim = enemy.centerPos;
        var shot = PoolUtils.Spawn<WKEvolveBull7Explosion>("BullPlayer_7Evolve", (evolve7_bullOri ?? mTransform).Position);
        shot.bulletCtrl.setBullet(0.5f * levelBull + 5, 0, null, Side, TurnLimit);
        shot.Fire(aim);
        return true;
    }

    /// <param name="target">None, and it flies straight, unless it always seeks one.</param>
    /// <param name="startPos">The origin stands for the ship.</param>
    /// <param name="impact">The explosion where it hits.</param>
    /// <param name="trail">An effect of the pool that follows it.</param>
    public BulletController FireHomingMissile(Transform target, float damage, Vector2 startPos, float startRot, float speed, Picture sprite = null,
        string impact = null, string trail = null, bool alwaysSeekTarget = false)
    {
        // Anything within 0.00001 of the origin counts as the origin, so a missile cannot be made
        // to start exactly there.
        if (startPos.LengthSquared() < 1e-10f)
            startPos = mTransform.Position;
        var missile = PoolUtils.Spawn<BulletController>(Bullet, startPos, startRot);
        missile.setBull(0, MissileBox, damage, speed, target, dmgType: DamageType.Homing, alwaysSeekTarget: alwaysSeekTarget);
        // Also written when null, since a missile from the pool may still hold an earlier one's
        // explosion.
        missile.oneShotImpactId = impact;
        if (sprite != null)
            missile.mSpriteRenderer.Picture = sprite;
        if (!string.IsNullOrEmpty(trail))
        {
            var follower = PoolUtils.Spawn<WKEffectAttacher>(trail, mTransform.Position);
            follower.target = missile.Transform;
            follower.copyRot = true;
        }
        return missile;
    }

    public void FireMissileBarrage(float damage, int count, float gap, Picture missileSprite, string impact, string trail, bool alwaysSeekTarget) =>
        Run(_FireMissileBarrage(damage, count, gap, missileSprite, impact, trail, alwaysSeekTarget));

    /// <summary>
    /// Starts lower than ChainLevels: levels 0 to 5 give 1, 6 to 8 give 2, and from 9 on both
    /// agree.
    /// </summary>
    int ThunderLevels => Math.Max(1, Math.Min(levelBull / 3, 4));

    void ShootChain(string item, Vector2 from, Transform follow, int jumps, float damage, float inFirstCampaign, DamageType kind = DamageType._NONE,
        bool shipElectFx = false, float rot = 0)
    {
        // The factor counts in trial modes alone: with 2, a damage of 10 becomes 20 there and
        // stays 10 elsewhere.
        if (BattleMode.Current.IsTrial)
            damage *= inFirstCampaign;
        var bullet = PoolUtils.Spawn<BulletController>(item, from, rot);
        var chain = bullet.chainBullet;
        chain.maxJumps = jumps;
        chain.playShipElectFx = shipElectFx;
        bullet.setBull(0, ChainBox, damage, 0, dmgType: kind);
        chain.liteExplosion = chainLightningExplosion;
        // Comes last, so that jumps, damage and explosion are in place when the chain starts.
        chain.Shoot(from, follow);
    }

    IEnumerator<Wait> _FireMissileBarrage(float damage, int count, float gap, Picture missileSprite, string impact, string trail, bool alwaysSeekTarget)
    {
        for (var i = 0; i < count; i++)
        {
            var enemies = GameManager.aliveEnemies;
            // Drawn anew for each missile from those alive at that moment, so one enemy may get
            // several. With none alive the missile still flies, without a target. Three missiles
            // with a gap of 0.2 leave at about 0, 0.2 and 0.4 s.
            var target = enemies.Count == 0 ? null : enemies[Rand.Range(0, enemies.Count)].Transform;
            FireHomingMissile(target, damage, mTransform.Position, Rand.Range(0, 360), Rand.Range(3.5f, 5f), missileSprite, impact, trail, alwaysSeekTarget);
            yield return gap;
        }
    }
}
