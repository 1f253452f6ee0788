/*
 * Fires the volley of ship 4: one main shot, then mirrored pairs from the wings, as the table says
 * for the level. Fire4_Main splits its shot in two when the ship is evolved; otherwise, with skins
 * 4 to 6, it also counts towards the next missile. LaunchMissile alternates sides and reuses the
 * damage of the shot that set it off. The counter and the side are kept between volleys.
 */
namespace Torvane;

/// <summary>Ship 4: one heavy shot ahead, and pairs from the wings that turn towards targets on their own side.</summary>
public partial class PlayerController
{
    const int FirstKind = 6, ShotsBetweenMissiles = 4;
    const float Ship4Nose = 0.7f;

    /// <summary>By kind, from 6.</summary>
    static readonly float[] ship4_bullMain_scale = [0.6060606f, 0.6666667f, 0.7407407f, 0.8333333f];

    // Where the pairs leave the wings.
    public float b4posX = 0.35f, b4posY = 0.2f;

    // The missile of some skins.
    public float ship4skin4_expDmgMult = 0.33f;
    public Picture ship4skin4_missileSprite;
    public Template ship4skin4_missileExp, ship4skin4_missileTrail;

    /// <summary>
    /// Main shots still to go before a missile; the missile leaves when the count falls below 0.
    /// </summary>
    int shotsToMissile;
    bool missileOnRight;

    public void Fire4(int level)
    {
        if (level >= ThunderBlade.Volleys.Length)
            return;
        var ship = mTransform.Position;
        var (kind, weight, pairs) = ThunderBlade.Volleys[level];
        // The super power's factor goes into the main shot's weight here, whereas Fire4_Sub
        // applies it by itself, so it must not be passed to the pairs as well.
        Fire4_Main(ship + new Vector2(0, Ship4Nose), 0, kind, weight * (level == SUPER_LEVEL_BULL ? dmgSuperWing : 1), 0, false);
        foreach (var pair in pairs)
        {
            var scale = pair.Big ? bullScaleSuper : 1;
            var wing = new Vector2(b4posX + pair.Out, Ship4Nose + b4posY);
            Fire4_Sub(ship + wing, -pair.Angle, getDirRight(), scale);
            Fire4_Sub(ship + wing with { X = -wing.X }, pair.Angle, getDirLeft(), scale);
        }
    }

    /// <param name="type">6 to 9, from the smallest to the largest.</param>
    /// <param name="speed">Not used: all are as fast.</param>
    public void Fire4_Main(Vector2 posFire, float rot, int type, float dmg, float speed, bool isSplitted)
    {
        const float Speed = 23, HalfAside = 0.25f, HalfAngle = 2;
        // Evolved, the shot becomes two halves, each with half the weight, at mirrored angles of 2
        // that replace rot. isSplitted ends the recursion after one step; without it the halves
        // would split forever.
        if (IsEvolved && !isSplitted)
        {
            Fire4_Main(posFire - new Vector2(HalfAside, 0), HalfAngle, type, dmg / 2, speed, true);
            Fire4_Main(posFire + new Vector2(HalfAside, 0), -HalfAngle, type, dmg / 2, speed, true);
            return;
        }
        var damage = ShotDamage(4, dmg) * DMGMULT_4_MAIN;
        var level = GetLevelBull;
        var bullet = PoolUtils.Spawn<BulletController>(Bullet, posFire, rot);
        // Whole-number division turns kinds 6, 7, 8 and 9 into boxes 0, 1, 1 and 2.
        bullet.setBull(-1, (type - FirstKind + 1) / 2, damage, Speed);
        bullet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship4_bullMain_sprites, 4);
        // The first two levels are drawn a little larger: times 1.05 at level 0 and 1.1 at level
        // 1.
        bullet.SetScaleFade(1, ship4_bullMain_scale[type - FirstKind] * (level < 2 ? 1 + 0.05f * (level + 1) : 1));
        // The countdown stands last, so it moves only for an unevolved ship with one of these
        // skins. From 0 the first shot launches a missile, then four shots pass without one and
        // the fifth launches again.
        if (!IsEvolved && ItemManager.GetSpaceshipSkinIndex(4) is 4 or 5 or 6 && --shotsToMissile < 0)
        {
            shotsToMissile = ShotsBetweenMissiles;
            LaunchMissile(damage);
        }
    }

    public void Fire4_Sub(Vector2 posFire, float rot, Transform dir, float scale)
    {
        const int Box = 3;
        const float Speed = 15, Weight = 0.8f;
        // The table gives pairs no weight of their own: each shot has 0.8, raised by the evolve
        // level.
        var weight = IsEvolved ? Weight * EvolveDamage(4, bull4evolve_dmgMult[EvolveLevel]) : Weight;
        var bullet = PoolUtils.Spawn<BulletController>(Bullet, posFire, rot);
        bullet.setBull(-1, Box, ShotDamage(4, weight) * DMGMULT_4_SUB * (super ? dmgSuperWing : 1), Speed, dir);
        bullet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship4_bullSub_sprites, 4);
        Scale(bullet, super ? bullScaleSuper : scale);
    }

    /// <summary>From the wings in turn; where it hits, it explodes.</summary>
    void LaunchMissile(float damage)
    {
        const int Box = 3;
        const float Aside = 0.7f, Speed = 7;
        var right = missileOnRight;
        missileOnRight = !right;
        var missile = PoolUtils.Spawn<BulletController>(Bullet, mTransform.Position + new Vector2(right ? Aside : -Aside, 0));
        missile.setBull(-1, Box, damage, Speed, right ? getDirRight() : getDirLeft());
        missile.mSpriteRenderer.Picture = ship4skin4_missileSprite;
        // When the skin carries two missiles, they show in turn, and the fired one takes the
        // picture and scale of the first. Otherwise the picture set above stays.
        if (WKShipSkin_4.ship4Instance is { missileRenderers: [var first, var second, ..] })
        {
            first.Host.SetActive(right);
            second.Host.SetActive(!right);
            missile.mSpriteRenderer.Picture = first.Picture;
            missile.mSpriteRenderer.Transform.LocalScale = first.Transform.Scale;
        }
        if (ship4skin4_missileTrail != null)
            missile.AttachObject(ship4skin4_missileTrail);
        // Damage is fixed at launch, but the multiplier is read on impact. At 0.33, a missile of
        // 100 explodes for 33.
        if (ship4skin4_missileExp != null)
            missile.tempImpactCallback = (shot, _) =>
                PoolUtils.Spawn<WKBombExplosion>(ship4skin4_missileExp, shot.Transform.Position).bulletCtrl.dmg = damage * ship4skin4_expDmgMult;
    }
}
