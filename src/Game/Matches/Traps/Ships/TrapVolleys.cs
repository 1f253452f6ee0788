/*
 * Describes volley attacks by data: a class supplies ranges for shots and gaps and a MakeShot that
 * fills in a QorNwayShot, while the firing itself is left to the inherited TrapVolley. Static
 * methods marked Attacks and Template tie a class to its place among the ship attacks and build
 * its scene object under a path that ends in its name. Arm is the hook for changing a single
 * bullet by level. StrengthOf and GapOf, overridden together, make the neon guns go by the level
 * of the skin.
 */
namespace Torvane;

/// <summary>Fans of needles.</summary>
public sealed class WKTrapPvpBulletStorm : TrapVolley
{
    [Attacks(PvpAttackType.Ship, 2, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpBulletStorm>("bullet-storm", "txt_attack_pvpbulletstorm");

    [Template("Traps/WKTrapPvpBulletStorm")]
    static SceneObject Build() => new("WKTrapPvpBulletStorm")
    {
        new WKTrapPvpBulletStorm { numShots = [3, 4], numShotsChampions = [3, 5], timeGapRange = [3, 4], timeGapRangeChampions = [3, 5] },
    };

    /// <summary>How fast the template shot flies; a ship of its own has them faster.</summary>
    public float speed = 5, acceleration;

    /// <summary>
    /// Speed and acceleration are copied in here, so they must be set on the trap before this is
    /// called. 20 bullets over 5 ways make 4 rows, the last 3 x 0.16 = 0.48 s after the first, and
    /// 4 gaps of 13 degrees make a fan 52 degrees wide.
    /// </summary>
    protected override QorBaseShot MakeShot() => new QorNwayShot
    {
        _BulletPrefab = EnemyBulls.Needle, _BulletNum = 20, _WayNum = 5, _BetweenAngle = 13, _NextLineDelay = 0.16f,
        _BulletSpeed = speed, _AccelerationSpeed = acceleration, _MinimumSpeed = 3, useLocalAngle = true,
        _InitialPooling = false, shotAudioClip = "Enemy Shot 1", shotAudioVolume = 0.6f,
    };
}

/// <summary>Single arrows. Those of an evolved ship fly through a shield.</summary>
public sealed class WKTrapPvpArrow : TrapVolley
{
    [Attacks(PvpAttackType.Ship, 4, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpArrow>("arrow", "txt_attack_pvparrow");

    [Template("Traps/WKTrapPvpArrow")]
    static SceneObject Build() => new("WKTrapPvpArrow") { new WKTrapPvpArrow { numShots = [6, 8], numShotsChampions = [8, 12] } };

    /// <summary>
    /// Three bullets over three ways are a single row, 10 degrees from one to the next, so no
    /// _NextLineDelay is set.
    /// </summary>
    protected override QorBaseShot MakeShot() => new QorNwayShot
    {
        _BulletPrefab = RivalBulls.Arrow, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 10,
        _BulletSpeed = 8, useLocalAngle = true, _InitialPooling = false, shotAudioClip = "Enemy Shot 3",
    };

    protected override void Arm(QorBullet bullet, int level)
    {
        // Written at level 0 too, so a bullet armed before at a higher level loses its piercing
        // again.
        bullet.ebull.canPierceShield = level > 0;
        // Without inactive: true, particles that an earlier call switched off would not be found
        // and could not be lit again.
        bullet.Host.InChildren<Particles>(inactive: true).Host.SetActive(level > 0);
    }
}

/// <summary>The neon guns of the newest looks: more and faster shots with each level of the skin.</summary>
public abstract class WKTrapCyberpunkBase : TrapVolley, ITrapBase
{
    /// <summary>
    /// Indexed by strength, so 0 to 2 are the valid values. The last leaves about a third of the
    /// gap.
    /// </summary>
    static readonly float[] timeGapLvMult = [1, 0.66f, 0.33f];

    /// <summary>
    /// Set in the constructor, so the templates of the neon guns need no ranges of their own. Three
    /// entries match the three strengths of timeGapLvMult.
    /// </summary>
    protected WKTrapCyberpunkBase() => (numShots, numShotsChampions) = ([3, 6, 9], [4, 8, 12]);

    /// <summary>At its strongest, to be seen.</summary>
    public void Demo() => Activate(SyncDataUtil.SKIN_POWER);

    protected override int StrengthOf(int level) => TrapStrength.OfSkin(level);

    protected override float GapOf(int strength) => timeGapLvMult[strength];
}

/// <summary>Narrow fans.</summary>
public sealed class WKTrapPvpCyberpunk1 : WKTrapCyberpunkBase
{
    [Attacks(PvpAttackType.Ship, 1, Skin = 7)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpCyberpunk1>("cyberpunk-1", "txt_attack_pvpcyberpunk1");

    [Template("Traps/WKTrapPvpCyberpunk1")]
    static SceneObject Build() => new("WKTrapPvpCyberpunk1") { new WKTrapPvpCyberpunk1() };

    /// <summary>
    /// 6 bullets over 3 ways: two rows 0.2 s apart, each 24 degrees wide.
    /// </summary>
    protected override QorBaseShot MakeShot() => new QorNwayShot
    {
        _BulletPrefab = RivalBulls.Neon(1), _BulletNum = 6, _WayNum = 3, _BetweenAngle = 12, _NextLineDelay = 0.2f,
        _BulletSpeed = 5, useLocalAngle = true, _InitialPooling = false, shotAudioClip = "Enemy Shot 2",
    };
}

/// <summary>A row, one behind the other.</summary>
public sealed class WKTrapPvpCyberpunk2 : WKTrapCyberpunkBase
{
    [Attacks(PvpAttackType.Ship, 2, Skin = 7)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpCyberpunk2>("cyberpunk-2", "txt_attack_pvpcyberpunk1");

    [Template("Traps/WKTrapPvpCyberpunk2")]
    static SceneObject Build() => new("WKTrapPvpCyberpunk2") { new WKTrapPvpCyberpunk2() };

    /// <summary>
    /// With one way there is no neighbour to keep an angle to. The 7 bullets leave one by one, the
    /// last 6 x 0.1 = 0.6 s after the first.
    /// </summary>
    protected override QorBaseShot MakeShot() => new QorNwayShot
    {
        _BulletPrefab = RivalBulls.Neon(2), _BulletNum = 7, _WayNum = 1, _NextLineDelay = 0.1f,
        _BulletSpeed = 7, useLocalAngle = true, _InitialPooling = false, shotAudioClip = "Enemy Shot 1",
    };
}

/// <summary>Wide fans that fly slowly.</summary>
public sealed class WKTrapPvpCyberpunk3 : WKTrapCyberpunkBase
{
    [Attacks(PvpAttackType.Ship, 3, Skin = 7)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpCyberpunk3>("cyberpunk-3", "txt_attack_pvpcyberpunk1");

    [Template("Traps/WKTrapPvpCyberpunk3")]
    static SceneObject Build() => new("WKTrapPvpCyberpunk3") { new WKTrapPvpCyberpunk3() };

    /// <summary>
    /// 5 bullets over 5 ways: one row, 4 x 20 = 80 degrees wide.
    /// </summary>
    protected override QorBaseShot MakeShot() => new QorNwayShot
    {
        _BulletPrefab = RivalBulls.Neon(3), _BulletNum = 5, _WayNum = 5, _BetweenAngle = 20,
        _BulletSpeed = 3.4f, useLocalAngle = true, _InitialPooling = false, shotAudioClip = "Enemy Shot 3",
    };
}

/// <summary>Pairs that swing about their way.</summary>
public sealed class WKTrapPvpCyberpunk4 : WKTrapCyberpunkBase
{
    [Attacks(PvpAttackType.Ship, 4, Skin = 7)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpCyberpunk4>("cyberpunk-4", "txt_attack_pvpcyberpunk1");

    [Template("Traps/WKTrapPvpCyberpunk4")]
    static SceneObject Build() => new("WKTrapPvpCyberpunk4") { new WKTrapPvpCyberpunk4() };

    /// <summary>
    /// 8 bullets over 2 ways: four pairs, the last 0.54 s after the first. The turn range reaches
    /// to both sides of zero, so a bullet may bend either way.
    /// </summary>
    protected override QorBaseShot MakeShot() => new QorNwayShot
    {
        _BulletPrefab = RivalBulls.Neon(4), _BulletNum = 8, _WayNum = 2, _BetweenAngle = 30, _NextLineDelay = 0.18f,
        _BulletSpeed = 5, _AccelerationTurnRange = [-14, 14], useLocalAngle = true, _InitialPooling = false,
        shotAudioClip = "Enemy Shot 1",
    };
}
