/*
 * Fires the volley of ship 6 and the explosions of enemies it has infected. Fire6 sends two side
 * daggers and then the main one, all through Fire6_MainSub. Side daggers store their damage as the
 * base of later explosions, while the main one carries the infection when evolved and may throw a
 * razor. Bull6_InjectedExplode reads that stored damage when an infected enemy dies, with a short
 * cooldown between explosions.
 */
namespace Torvane;

/// <summary>Ship 6: a heavy dagger that bursts where it hits, between two slim ones. Evolved, it infects, and who dies of that explodes.</summary>
public partial class PlayerController
{
    const int Ship6Main = 6, Ship6Side = 7, ShotsBetweenRazors = 8;

    /// <summary>The razor that some skins throw.</summary>
    public QorBaseShot ship6skin4_qorShot;
    public float ship6skin4_razorDmgMult = 5;
    /// <summary>
    /// Main daggers still to pass before the next razor.
    /// </summary>
    public int _ship6skin4_launchSkip;

    public float bull6_injExp_dmg, bull6_injExp_dmg_total, bull6_injExp_cooldown = 0.03f;
    public bool isBull6_injExploding;

    public void Fire6(int level)
    {
        if (level >= PhantomAssassin.Volleys.Length)
            return;
        var (side, main, type) = PhantomAssassin.Volleys[level];
        var wing = level == SUPER_LEVEL_BULL ? dmgSuperWing : 1;
        var nose = mTransform.Position + new Vector2(0, 0.7f);
        Vector2 aside = new(0.52f, 0);
        Fire6_MainSub(nose - aside, side.Weight * wing, side.Speed, ship6_bullSub_scale[side.Scale], Ship6Side, 0, false);
        Fire6_MainSub(nose + aside, side.Weight * wing, side.Speed, ship6_bullSub_scale[side.Scale], Ship6Side, 0, false);
        Fire6_MainSub(nose, main.Weight * wing, main.Speed, ship6_bullMain_scale[main.Scale], Ship6Main, type, true);
    }

    public BulletController Fire6_MainSub(Vector2 posFire, float dmg, float speed, float scale, int box, int type, bool isMain)
    {
        var damage = ShotDamage(6, dmg) * DMGMULT_6_MAIN * (IsEvolved ? EvolveDamage(6, bull6evolve_dmgMult[EvolveLevel]) : 1);
        var bullet = PoolUtils.Spawn<BulletController>(Bullet, posFire);
        // The base is the damage of the latest side dagger, so an explosion follows the newest
        // volley, not the shot that infected.
        if (box == Ship6Side)
            bull6_injExp_dmg = damage;
        else
        {
            if (IsEvolved)
                bullet.AttachInjExpBullet(EvolveLevel);
            ThrowRazor(posFire.X, damage);
        }
        bullet.setBull(-1, box, damage, speed, type: type);
        var config = WKBulletConfig.instance;
        bullet.mSpriteRenderer.Picture = BulletController.OfSkin(isMain ? config.ship6_bullMain_sprites : config.ship6_bullSub_sprites, 6);
        bullet.SetScaleFade(1, scale);
        return bullet;
    }

    /// <summary>An infected enemy has died.</summary>
    public void Bull6_InjectedExplode(Vector2 posFire, bool isMiniBoss)
    {
        const float Owned = 1.095f, Strength = 1.1f, SmallScale = 0.66f;
        // A death during the cooldown gets no explosion; it is dropped, not put off.
        if (isBull6_injExploding)
            return;
        Battle.Run(Bull6_injExp_startCooldown());
        var owned = DecodeData.Get(UpgradeWP.GetSpaceShipPrefsNew(6)) > 0 ? Owned : 1;
        bull6_injExp_dmg_total = bull6_injExp_dmg * owned * Strength * EvolveDamage(6, bull6evolve_dmgMult[EvolveLevel]);
        // With a stored damage of 100, no bonus for owning the ship and an evolve factor of 1, the
        // total is 110: an ordinary enemy explodes for 99, a mini boss for 220. Below evolve level
        // 2 the size shrinks to 0.66, or 1.32 for a mini boss.
        Battle.Bull6InjExplode(posFire, bull6_injExp_dmg_total * (isMiniBoss ? 2 : 0.9f), (isMiniBoss ? 2 : 1) * (EvolveLevel >= 2 ? 1 : SmallScale));
    }

    public IEnumerator<Wait> Bull6_injExp_startCooldown()
    {
        isBull6_injExploding = true;
        yield return bull6_injExp_cooldown;
        isBull6_injExploding = false;
    }

    void ThrowRazor(float x, float damage)
    {
        // The count drops only when there is a razor and the skin has one. From 0 the first main
        // dagger throws, then eight pass and the ninth throws again.
        if (ship6skin4_qorShot == null || ItemManager.GetSpaceshipSkinIndex(6) is not (4 or 5 or 6) || --_ship6skin4_launchSkip >= 0)
            return;
        _ship6skin4_launchSkip = ShotsBetweenRazors;
        // Only x follows the dagger; the razor's launcher keeps its own height.
        ship6skin4_qorShot.Transform.Position = ship6skin4_qorShot.Transform.Position with { X = x };
        ship6skin4_qorShot.damage = damage * ship6skin4_razorDmgMult;
        ship6skin4_qorShot.Shot();
    }
}
