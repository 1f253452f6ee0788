/*
 * Fires the volley of ship 3 from a table of shots by level. Fire3 picks the row of the table,
 * lets skins 4 to 6 fire their side guns first, and sends each remaining shot through Fire3_Main.
 * Side guns use Fire3_Main too, so evolve strength, scale and picture are handled in one place.
 */
namespace Torvane;

/// <summary>Ship 3: a tight block straight ahead, faster with each level. Some skins add two side guns that aim by themselves.</summary>
public partial class PlayerController
{
    const float Ship3Nose = 0.7f;

    // By level.
    static readonly float[] ship3_bulletSpeed = Levels((14, 8), (16, 1), (18, 1), (20, 1), (22, 1), (23, 1), (24, 3), (29, 1)),
        ship3_skin4_dmg = Levels((0.384f, 1), (0.575f, 1), (0.69f, 1), (0.767f, 1), (0.821f, 1), (1.15f, 12));

    /// <summary>By row.</summary>
    static readonly float[] ship3_bullScale = [1.12f, 1.06f, 1, 0.94f];

    public void Fire3(int level)
    {
        const int FullBlock = 5, OuterPair = 2;
        // Leaves before the side guns as well, so a level outside the table fires nothing at all.
        if (level >= Needle.Volleys.Length)
            return;
        var at = mTransform.Position + new Vector2(0, Ship3Nose);
        var wing = level == SUPER_LEVEL_BULL ? dmgSuperWing : 1;
        var skin = ItemManager.GetSpaceshipSkinIndex(3);
        var hasSideGuns = skin is 4 or 5 or 6;
        var shots = Needle.Volleys[level].AsSpan();
        if (hasSideGuns)
        {
            FireSideGuns(ship3_skin4_dmg[level] * (super ? dmgSuperWing : 1), ship3_bulletSpeed[level]);
            // From level 5, skins 4 and 5 give up the last two shots of the table in return for
            // their side guns. This relies on the table listing the outer pair last.
            if (level >= FullBlock && skin != 6)
                shots = shots[..^OuterPair];
        }
        foreach (var shot in shots)
        {
            // Levels 1 to 4 of these skins take the weight of the side guns for the block too;
            // level 0 and levels from 5 keep the table's weight.
            var weight = hasSideGuns && level is > 0 and < FullBlock ? ship3_skin4_dmg[level] : shot.Weight;
            Fire3_Main(at, new(shot.X, shot.Y), weight * wing, ship3_bulletSpeed[level], 0, false, shot.Row, shot.Big ? bullScaleSuper : 1);
        }
    }

    /// <param name="isExtra">It comes from a side gun.</param>
    public void Fire3_Main(Vector2 posFire, Vector2 offset, float dmg, float speed, float angle, bool isExtra, int index, float scale)
    {
        const int Box = 1;
        if (super)
            scale = bullScaleSuper;
        // The strength of an evolve stays for the rest of the battle.
        if (player != null && player.evolve_totalActiveTime > 0)
            dmg *= EvolveDamage(3, bull3evolve_dmgMult);
        var bullet = PoolUtils.Spawn<BulletController>(Bullet, posFire + offset, angle);
        // A scale of exactly 1 means "choose by row", so index must then be 0 to 3: row 3 gives
        // 0.94. Any other scale is used as it is.
        bullet.SetScaleFade(1, scale == 1 ? ship3_bullScale[index] : scale);
        bullet.setBull(-1, Box, ShotDamage(3, dmg) * DMGMULT_3, speed, sortOrder: BulletController.DEFAULT_SORTORDER - index);
        bullet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship3_bull_sprites, 3);
        if (isExtra)
            bullet.AttachGlow(WKBulletConfig.instance.colorShip3Skin4);
    }

    void FireSideGuns(float weight, float speed)
    {
        // Without the side gun object the guns stay silent, but the block is still shortened.
        if (WKShipSkin_3Sub.instance_3sub == null)
            return;
        foreach (var muzzle in WKShipSkin_3Sub.instance_3sub.tMuzzles)
            Fire3_Main(muzzle.Position, default, weight, speed, muzzle.Angle, true, 3, 1);
    }
}
