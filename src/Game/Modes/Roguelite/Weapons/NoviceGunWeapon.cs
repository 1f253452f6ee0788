/*
 * Fires up to three fans, 0.08 seconds apart, and the level decides how many there are and how
 * wide. Level 1 makes three shots, level 5 makes 5, 3 and 1.
 */
namespace Torvane;

/// <summary>A fan of darts, and more behind it.</summary>
public sealed class NoviceGunWeapon() : WeaponSkill(3, 4, 5, 7, 9)
{
    const float Between = 0.08f, Spread = 10, Ahead = 1;

    protected override void Plan()
    {
        At(0, () => Fan(SkillLevel < 4 ? 3 : 5));
        if (SkillLevel >= 2)
            At(Between, () => Fan(SkillLevel < 5 ? 1 : 3));
        if (SkillLevel >= 3)
            At(2 * Between, () => Fan(1));
    }

    void Fan(int shots)
    {
        // The angles go 0, 10, -10, 20, -20, so an odd number of shots is even on both sides.
        for (var i = 0; i < shots; i++)
            Shoot(Ship + new Vector2(0, Ahead), (i + 1) / 2 * (i % 2 == 0 ? -Spread : Spread));
    }

    [Template("Run/NoviceGun")]
    static SceneObject Build() => SkillParts.Arm(new NoviceGunWeapon { acFire = ["Run Darts"] }, "dart");
}
