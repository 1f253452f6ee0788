/*
 * Fires one volley of ship 12. Fire12 asks for the shield, lets Fire12_Sub send the rivets, then
 * goes through the volley table for the bolts. The shield's state links these steps: without it no
 * rivet leaves and no bolt is electric. The level passed in picks the pattern, while damage is
 * looked up by levelBull.
 */
namespace Torvane;

/// <summary>Ship 12: a row of heavy bolts, and while its shield is up also rivets to both sides. One skin's bolts are electric then.</summary>
public partial class PlayerController
{
    const int Ship12Box = 8, RivetBox = 1, ElectricSkin = 4;

    static int Ship12Skin => ItemManager.GetSpaceshipSkinIndex(12);

    /// <summary>
    /// False as well when there is no player or no shield object, so callers need no null check of
    /// their own.
    /// </summary>
    bool IsShielded12 => player is { safeSpaceShip12: { Active: true } };

    /// <summary>In duels an evolved ship 12 is stronger with each evolve level.</summary>
    float DuelDamage12 => BattleMode.Current.SendsAttacks && player.isEvole12 ? 1 + 0.1f * EvolveLevel : 1;

    public void Fire12(int level)
    {
        const float ShieldTime = 5.5f;
        // This comes before any shot because rivets and bolts both read the shield's state. An
        // evolved ship with shield12everActive set skips the timed shield.
        if (player != null && !(EvolveLevel >= 1 && player.shield12everActive))
            player.ActiveShield12(ShieldTime, false);
        Fire12_Sub(level);
        // Checked only after the rivets, so a level past the end of the table still fires those,
        // just no bolts.
        if (level >= Tyrant.Volleys.Length)
            return;
        var (speed, pairs) = Tyrant.Volleys[level];
        foreach (var (right, left) in pairs)
        {
            Fire12_Main(false, mTransform.Position + new Vector2(right, 0), speed);
            Fire12_Main(true, mTransform.Position - new Vector2(left, 0), speed);
        }
    }

    public void Fire12_Main(bool isLeft, Vector2 posFire, float speed)
    {
        const float Electric = 1.25f;
        var isElectric = Ship12Skin == ElectricSkin && IsShielded12;
        var damage = ShotDamage(12, bullet12MainDamage[levelBull]) * (isElectric ? Electric : 1) * (super ? dmgSuperWing : 1)
            * (IsEvolved ? EvolveDamage(12, bull12evolve_dmgMult) : 1) * DuelDamage12;
        var bolt = PoolUtils.Spawn<BulletController>(isLeft ? "BulletMain12Left" : "BulletMain12Right", posFire);
        bolt.setBull(-1, Ship12Box, damage, speed);
        bolt.BulletShip12.SetElectricBullet(isElectric);
    }

    public void Fire12_Sub(int level)
    {
        if (!IsShielded12)
            return;
        Vector2 arm = new(0.65f, -0.1f), elbow = new(0.85f, -0.4f);
        // Up to level 6 the angles are 5 and 10, above it also 15, and from 13 a pair at 20 joins
        // from further out: 4, 6 or 8 rivets.
        for (var angle = 5; angle <= (level <= 6 ? 10 : 15); angle += 5)
            FirePair(arm, angle);
        if (level >= 13)
            FirePair(elbow, 20);

        void FirePair(Vector2 place, float angle)
        {
            Fire12_SubBullet(true, mTransform.Position + place with { X = -place.X }, angle);
            Fire12_SubBullet(false, mTransform.Position + place, -angle);
        }
    }

    public void Fire12_SubBullet(bool isLeft, Vector2 pos, float rot)
    {
        const float Weight = 0.8f, Speed = 30;
        var rivet = PoolUtils.Spawn<BulletController>(Bullet, pos, rot);
        rivet.setBull(-1, RivetBox, ShotDamage(12, bullet12SubDamage[levelBull] * Weight, levelBull) * (super ? dmgSuperWing : 1) * DuelDamage12, Speed);
        // Pictures lie in pairs by skin, left before right: skin 3 uses 6 and 7.
        rivet.mSpriteRenderer.Picture = WKBulletConfig.instance.ship12_bullMain_sprites[2 * Ship12Skin + (isLeft ? 0 : 1)];
    }
}
