/*
 * Gives a shot the numbers and switches that go with it, such as damage, critical hits and stun,
 * and the calls made on it when it hits. Destroy removes the whole host object, and OnHitShield
 * ends the shot the same way.
 */
namespace Torvane;

public partial class BulletController
{
    public const int NIGHT_MARE = 31, BULLET_MAIN_9 = 35, BULLET_MINISHIP7 = 101, BULLET_MAIN_11 = 300, BULLET_MAIN_13_LEFT = 303,
        BULLET_MAIN_13_RIGHT = 304, BULLET_BLADE_13 = 305;

    public float dmg;
    public DamageType damageType;
    public int typeBull;
    public bool reHitSameTarget;
    public List<SceneObject> hitTargets = [];
    /// <summary>
    /// Multipliers start at 1, which changes nothing, and chances at 0.
    /// </summary>
    public float critChance, critDmgMult = 1;
    public Action onHitTarget;
    public bool bull6_injExp;
    public float bull6_injExpChance, empDur, dmgPercentagePerEnemy, dmgPercentagePerBoss, dmgPerEnemy, headShotChance;
    public float miniBossHSMult = 1, bossMult = 1, shieldPiercingChance, stunDuration;
    public bool InvisibleBullet, isSkill10;
    public TemperatureState tempState;

    /// <summary>
    /// The result is null, so callers must check before using it.
    /// </summary>
    public static Transform SpawnImpact(string name, Vector2 position, float rotation, ImpactType type, bool oneShot, float scale) => null;

    public void CalculateCardDamage(ref float damage) { }

    public void Destroy() => Host.Destroy();

    public void OnHitShield() => Destroy();

    public void ReduceDmgMain11() { }

    public void ReduceDmgMini7() { }
}
