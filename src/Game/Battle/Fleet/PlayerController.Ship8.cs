/*
 * Turns a fire level into a volley of slugs and, once the door guns have cooled, a pair of bolts.
 * Fire8 renews the shield, sends each shot of the level's volley through Fire8_Main and ends in
 * Fire8_Sub, which keeps the doors' pace in sideGunsReadyAt. Both kinds are pooled bullets whose
 * damage comes from ShotDamage, multiplied by EvolveDamage while the ship is evolved.
 */
namespace Torvane;

/// <summary>Ship 8: a block of slugs ahead, a bolt from each door now and then, and a shield to ram with.</summary>
public partial class PlayerController
{
    const int SlugBox = 8, Slug = 30, SkinnedSlug = 100;

    /// <summary>
    /// The time from which the doors may fire again. checkFire is true while it still lies ahead,
    /// so true means wait.
    /// </summary>
    double sideGunsReadyAt;

    /// <summary>The guns in the doors cool down.</summary>
    public bool checkFire => Time.Now < sideGunsReadyAt;

    static int Ship8Skin => ItemManager.GetSpaceshipSkinIndex(8);

    static int SlugType => Ship8Skin == 0 ? Slug : SkinnedSlug;

    public void Fire8(int level)
    {
        const float ShieldTime = 5;
        if (player != null && !(EvolveLevel >= 1 && player.shield8everActive))
            player.ActiveShield(ShieldTime, false);
        // A level beyond the table silences the doors too, since this return skips Fire8_Sub. The
        // shield has been handled by then.
        if (level >= Guardian.Volleys.Length)
            return;
        var (speed, shots) = Guardian.Volleys[level];
        var wing = level == SUPER_LEVEL_BULL ? dmgSuperWing : 1;
        foreach (var shot in shots)
            Fire8_Main(mTransform.Position + new Vector2(shot.X, shot.Y), shot.Weight * wing, speed, shot.Big ? bullScaleSuper : 1);
        Fire8_Sub(level);
    }

    public void Fire8_Main(Vector2 posFire, float dmg, float speed, float scale)
    {
        var bullet = PoolUtils.Spawn<BulletController>(Bullet, posFire);
        bullet.setBull(-1, SlugBox, ShotDamage(8, IsEvolved ? dmg * EvolveDamage(8, bull8evolve_dmgMult) : dmg), speed, type: SlugType);
        bullet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship8_bullMain_sprites, 8);
        Scale(bullet, super ? bullScaleSuper : scale);
    }

    public void Fire8_Sub(int level)
    {
        const float Speed = 30, Longest = 0.8f, ShorterByLevel = 0.05f;
        if (checkFire)
            return;
        // Level 0 weighs 0.7667, level 1 weighs 2 * 0.8833 = 1.7666 and level 2 a full 3: the two
        // lowest levels stay below one unit per level.
        var weight = (level + 1) * (level switch { 0 => 0.7667f, 1 => 0.8833f, _ => 1 }) * (super ? dmgSuperWing : 1);
        Vector2 door = new(0.38f, 0.5f);
        Fire8_Sub_SetBull(mTransform.Position + door, weight, Speed, false);
        Fire8_Sub_SetBull(mTransform.Position + door with { X = -door.X }, weight, Speed, true);
        // The pause shrinks with the level: 0.8 s at level 0, 0.8 - 4 * 0.05 = 0.6 s at level 4.
        sideGunsReadyAt = Time.Now + Longest - ShorterByLevel * level;
    }

    /// <summary>On some skins another one flies off outwards where it hits.</summary>
    public BulletController Fire8_Sub_SetBull(Vector2 posFire, float dmg, float speed, bool isLeft)
    {
        const float Ricochet = 0.8f, Aside = 0.6f, Above = 0.4f, FromBoss = 20, FromOthers = 35;
        var damage = ShotDamage(8, IsEvolved ? dmg * EvolveDamage(8, bull8evolve_dmgMult) : dmg);
        var bullet = Bolt(posFire, 0, damage, SlugType);
        if (Ship8Skin is 5 or 6)
            bullet.tempImpactCallback = (shot, touched) =>
            {
                var side = isLeft ? -1 : 1;
                var angle = touched.Get<Collider>().GetEnemy(true) is { boss: true } ? FromBoss : FromOthers;
                // Bolt itself sets no callback, so a ricochet does not spawn another. The left
                // door's has side -1: it starts 0.6 to the left and turns by +35, or +20 off a
                // boss.
                Bolt(shot.Transform.Position + new Vector2(side * Aside, Above), -side * angle, damage * Ricochet, SkinnedSlug);
            };
        return bullet;

        BulletController Bolt(Vector2 from, float angle, float strength, int type)
        {
            var bolt = PoolUtils.Spawn<BulletController>(Bullet, from, angle);
            bolt.setBull(-1, SlugBox, strength, speed, type: type, sortOrder: BulletController.DEFAULT_SORTORDER + 1);
            bolt.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship8_bullSub_sprites, 8);
            return bolt;
        }
    }
}
