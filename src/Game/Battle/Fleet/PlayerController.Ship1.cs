/*
 * Fires the volleys of ship 1. Fire1 and FireRedEvolve only choose a table of barrels, FireFan
 * goes through the row of the level, and Fire1_Main takes each shot from the pool and gives it
 * damage, speed and looks. Scale is a helper that the needles of ship 11 use too.
 */
namespace Torvane;

/// <summary>Ship 1: a fan of straight shots that grows wider.</summary>
public partial class PlayerController
{
    const string Bullet = "BullPlayer";
    const float Ship1Speed = 14, Ship1SuperSpeed = 16, Ship1EvolvedSpeed = 16.8f;

    public void Fire1(int level) => FireFan(Aurora.Volleys, level);

    /// <summary>The same of the evolved ship, with wider steps.</summary>
    public void FireRedEvolve(int level) => FireFan(Aurora.Evolved, level);

    /// <summary>One shot of ship 1.</summary>
    public BulletController Fire1_Main(Vector2 posFire, float rot, float dmg, float speed, bool isEvolve, float scale)
    {
        const int Box = 8, GlowingSkin = 4;
        const float NearlyStraight = 3;
        const float Thinner = 0.03f; // many shots together are as bright as a few strong ones
        var skin = ItemManager.GetSpaceshipSkinIndex(1);
        // Judged by the angle before it is narrowed below: a shot at 4 degrees ends up at 2.8 but
        // still gets no effect.
        var hasSkinFx = skin is 4 or 5 or 6 && MathF.Abs(rot) <= NearlyStraight;
        if (skin is 4 or 5 or 6)
            rot *= 0.7f;
        var evolved = IsEvolvedTwice;
        if (evolved)
        {
            // The speed passed in is replaced, even that of a super volley. With the skin effect
            // it then becomes 16.8 * 1.025 = 17.22.
            dmg *= EvolveDamage(1, bull1evolve_dmgMult);
            speed = Ship1EvolvedSpeed;
        }
        if (hasSkinFx)
        {
            dmg *= 1.2f;
            speed *= 1.025f;
        }

        var bullet = PoolUtils.Spawn<BulletController>(Bullet, posFire, rot);
        var level = GetLevelBull;
        // Opacity first, then size. Level 10 gives an opacity of 0.7. At levels 0 and 1 the shot
        // is opaque, its size is 1.1 or 1.05, and the scale passed in is not used.
        bullet.SetScaleFade(level <= 1 ? 1 : 1 - Thinner * level, level <= 1 ? 1.1f - 0.05f * level : super ? bullScaleSuper : scale);
        bullet.setBull(-1, Box, ShotDamage(1, dmg), speed);
        bullet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship1_bull_sprites, 1);
        if (evolved)
            bullet.AttachEvolveBullet1();
        if (hasSkinFx)
            bullet.AttachShip1SkinFx(GlowingSkin);
        return bullet;
    }

    static void Scale(BulletController bullet, float scale)
    {
        // At 1 the bullet keeps both the size and the opacity it has.
        if (scale != 1)
            bullet.SetScaleFade(1, scale);
    }

    void FireFan(Barrel[][] volleys, int level)
    {
        // A level past the end of the table fires nothing, but the flash below still plays.
        if (level < volleys.Length)
        {
            var isSuper = level == SUPER_LEVEL_BULL;
            foreach (var shot in volleys[level])
            {
                // A super volley ignores the weights in the table: each shot has 2 * dmgSuperWing.
                var bullet = Fire1_Main(mTransform.Position + new Vector2(shot.X, shot.Y), shot.Angle, isSuper ? 2 * dmgSuperWing : shot.Weight,
                    isSuper ? Ship1SuperSpeed : Ship1Speed, false, shot.Big ? bullScaleSuper : 1);
                // Has to follow Fire1_Main, which has already set the usual picture.
                if (volleys[level].Length == 1) // the first weapon, too, looks like one
                    bullet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship1_lone_sprites, 1);
            }
        }
        if (ItemManager.GetSpaceshipSkinIndex(1) == 7 && currentWKShipSkin != null && currentWKShipSkin.fxMuzzleFlashes is [var flash, ..])
            flash.Play();
    }
}
