/*
 * Fires the volley of ship 13 and the slivers that follow from it. Fire13 sends a blade from one
 * side, switches on the free blades and, from level 2, adds rockets on both sides. Fire13_Sub runs
 * later, when a blade hits, so its fan follows the level and evolve state of that moment, not
 * those of the shot. Rockets and fan both go through Sliver13, which applies their common damage
 * factors and picture.
 */
namespace Torvane;

/// <summary>
/// Ship 13: one heavy blade of light from each side in turn, which bursts sideways
/// where it hits, and rockets. The free blades beside it have a rhythm of their own.
/// </summary>
public partial class PlayerController
{
    const int Ship13Box = 8;

    public bool isLeft13;                       // where the next one leaves from
    public Transform posFireLeft13, posFireRight13;

    static int Ship13Skin => ItemManager.GetSpaceshipSkinIndex(13);

    float Evolved13 => IsEvolved ? EvolveDamage(13, bull13evolve_dmgMult) : 1;

    public void Fire13(int level)
    {
        const int WithRockets = 2;
        Fire13_Main(level);
        ActiveBlade13(true, level);
        if (level >= WithRockets)
            Fire13_Rocket();
        // Only the left blade is asked; a missing one counts as inactive.
        if (blade13Left is { Host.Active: true })
            Fire_Blade13(level);
    }

    public void Fire13_Main(int lvBull)
    {
        const float Aside = 0.1f, EvolvedSpeed = 1.3f;
        // Flipped before use: starting from false, the first blade leaves on the left. Afterwards
        // the field names the side just used.
        isLeft13 = !isLeft13;
        var damage = ShotDamage(13, bullet13MainDamage[lvBull]) * (super ? dmgSuperWing : 1);
        var place = isLeft13 ? posFireLeft13.Position - new Vector2(Aside, 0) : posFireRight13.Position + new Vector2(Aside, 0);
        var blade = PoolUtils.Spawn<BulletController>(isLeft13 ? "BulletMain13Left" : "BulletMain13Right", place);
        // Speed grows with the level: level 10 gives 40, or 52 when evolved.
        blade.setBull(-1, Ship13Box, damage, (lvBull + 30) * (IsEvolved ? EvolvedSpeed : 1),
            type: isLeft13 ? BulletController.BULLET_MAIN_13_LEFT : BulletController.BULLET_MAIN_13_RIGHT);
        blade.mSpriteRenderer.Picture = WKBulletConfig.instance.ship13_bullMain_sprites[2 * Ship13Skin];
    }

    public void Fire13_Rocket()
    {
        const float Aside = 0.5f, Stray = 0.5f, Weaker = 5;
        // Rockets per side, with whole-number division: level 12 at evolve level 2 gives 2 + 1 + 2
        // = 5. The cap keeps the index inside the angle table.
        var rockets = Math.Min(levelBull / 5 + 1 + (IsEvolved ? EvolveLevel : 0), rotRocket13.Length);
        for (var i = 0; i < rockets; i++)
        {
            Launch(-1, rotRocket13[i], getDirLeft());
            Launch(1, -rotRocket13[i], getDirRight());
        }

        void Launch(int side, float angle, Transform target) =>
            Sliver13(mTransform.Position + new Vector2(side * Aside, Rand.Range(-Stray, Stray)),
                angle, bullet13SubDamage[levelBull] / Weaker, 0.5f * levelBull + 12, target);
    }

    /// <summary>A blade of light has hit: a fan flies off to its side.</summary>
    public void Fire13_Sub(bool isLeft, Transform posFire)
    {
        const float Off = 0.2f;
        var side = isLeft ? -1 : 1;
        // Same rule as for the rockets but in steps of three levels: level 12 at evolve level 2
        // gives 4 + 1 + 2 = 7, or fewer if rotSub13 is shorter.
        var slivers = Math.Min(levelBull / 3 + 1 + (IsEvolved ? EvolveLevel : 0), rotSub13.Length);
        for (var i = 0; i < slivers; i++)
            Sliver13(posFire.Position + new Vector2(side * Off, Off), -side * rotSub13[i], bullet13SubDamage[levelBull], 0.5f * levelBull + 15, null);
    }

    void Sliver13(Vector2 place, float angle, float weight, float speed, Transform target)
    {
        var sliver = PoolUtils.Spawn<BulletController>("BulletSub13", place, angle);
        sliver.setBull(-1, Ship13Box, ShotDamage(13, weight) * (super ? dmgSuperWing : 1) * Evolved13, speed, target);
        sliver.mSpriteRenderer.Picture = WKBulletConfig.instance.ship13_bullMain_sprites[2 * Ship13Skin + 1];
    }
}
