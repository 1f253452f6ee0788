/*
 * Launches mirrored pairs of crescents, and higher levels add pairs further out. SkillActivation
 * reads them from one table that describes the left side only, and OnHit removes a crescent at a
 * wall or after a hit that counts.
 */
namespace Torvane;

/// <summary>Crescents in pairs, each the other's mirror image.</summary>
public sealed class SlashGunWeapon() : WeaponSkill(3, 5, 7, 9, 11)
{
    const int BULLET = 0;

    /// <summary>Place and angle of the left one, and the level that brings the pair.</summary>
    static readonly (float X, float Y, float Angle, int Level)[] pairs = [(0.25f, 0.8f, 0, 0), (0.6f, 0.3f, 0, 3), (0.8f, 0.3f, 3, 4), (1, -0.1f, 6, 5)];

    public override void SkillActivation()
    {
        base.SkillActivation();
        // Levels 1 and 2 have one pair, level 3 two, level 4 three and level 5 all four, eight
        // crescents in all.
        foreach (var (x, y, angle, level) in pairs)
            if (SkillLevel >= level)
            {
                Shoot(new(x, y), -angle, right: true);
                Shoot(new(-x, y), angle, right: false);
            }
    }

    protected override void Prepare() => Listen(BULLET, OnHit);

    /// <summary>
    /// FlipX is set for both sides, so it never depends on how the shot was used before.
    /// </summary>
    void Shoot(Vector2 offset, float angle, bool right) => Launch(BULLET, Ship + offset, angle).Tf.Host.Get<SpriteRenderer>().FlipX = right;

    void OnHit(Collider other, SceneObject slash, Body body)
    {
        // The wall is tested first, so Hit is not called for it. Where Hit returns null, the
        // crescent flies on.
        if (other.Host.Tag == SkillParts.WALL_TAG || Hit(other, IDamageable.HitImpactType.Slash) != null)
            slash.SetActive(false);
    }

    [Template("Run/SlashGun")]
    static SceneObject Build() => SkillParts.Arm(new SlashGunWeapon { acFire = ["Run Slash"] }, null, (SkillParts.Shot("slash", 0.6f, 0.45f), 48));
}
