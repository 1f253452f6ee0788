/*
 * Launches volleys of darts and lets the PathPlayerBullet on each one steer it. Plan picks the
 * volley for the level and times it, Fire launches the darts and starts their weave, and OnHit
 * ends the weave, retires the dart and may leave a wound.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Darts that weave like fish, and leave wounds.</summary>
public sealed class BloodCannonWeapon() : WeaponSkill(4, 5, 6, 8, 10)
{
    const int BULLET = 0;
    const float Again = 0.12f, Dying = 0.1f;

    /// <summary>Place and angle.</summary>
    static readonly (float X, float Y, float Angle)[] three = [(0, 0.4f, 0), (0.2f, 0.4f, -15), (-0.2f, 0.4f, 15)],
        four = [(0.1f, 0.4f, 0), (-0.1f, 0.4f, 0), (0, 0.4f, -15), (0, 0.4f, 15)],
        five = [.. three, (0.4f, 0.2f, -30), (-0.4f, 0.2f, 30)];

    /// <summary>Half the time of a weave, by level.</summary>
    static readonly float[] steering = [0.2f, 0.2f, 0.2f, 0.25f, 0.3f, 0.45f];

    protected override void Prepare() => Listen(BULLET, OnHit);

    protected override void Plan()
    {
        // Levels 2 and 5 use four darts, level 3 five, the rest three. With the second volley,
        // level 4 comes to six darts and level 5 to eight.
        var volley = SkillLevel switch { 2 or 5 => four, 3 => five, _ => three };
        At(0, () => Fire(volley));
        if (SkillLevel >= 4)
            At(Again, () => Fire(volley));
    }

    void Fire((float X, float Y, float Angle)[] volley)
    {
        // The angle swings back to 0 and out again. A dart at -15 with a steering of 0.2 is at
        // -7.5 after 0.1 seconds, at 0 after 0.2 and at -15 again after 0.4.
        foreach (var (x, y, angle) in volley)
            Launch(BULLET, Ship + new Vector2(x, y), angle).Tf.Host.Get<PathPlayerBullet>().Fire(angle, steering[SkillLevel], SkillData.Speed);
    }

    void OnHit(Collider other, SceneObject dart, Body body)
    {
        if (other.Host.Layer != Layers.Enemy && other.Host.Tag != SkillParts.WALL_TAG)
            return;
        // Steering must stop first: while IsFire is set, each physics step gives the dart its
        // speed again, and it would fly on during the time it takes to retire.
        dart.Get<PathPlayerBullet>().IsFire = false;
        Retire(dart, Dying);
        // Parts of a whole do not bleed.
        if (Hit(other, IDamageable.HitImpactType.None) != null)
            TryEffect(other.Get<IDamageable>(), ChanceOf(0.2f), EFFECT.WOUND);
    }

    [Template("Run/BloodCannon")]
    static SceneObject Build() =>
        SkillParts.Arm(new BloodCannonWeapon { acFire = ["Run Whisper"] }, null, (SkillParts.Shot("blood", 0.2f, 0.45f, new PathPlayerBullet()), 48));
}
