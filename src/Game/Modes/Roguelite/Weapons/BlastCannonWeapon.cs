/*
 * Fires one to three shells at each activation, as the level's row of volleys says, and sets off a
 * blast where a shell meets an enemy. BULLET and EXPLOSION are indices into the parts that Build
 * hands to Arm, so their order there must match.
 */
namespace Torvane;

/// <summary>Slow round shells that burst on the first enemy they meet.</summary>
public sealed class BlastCannonWeapon() : WeaponSkill(3, 4, 6, 8, 10)
{
    const int BULLET = 0, EXPLOSION = 1;
    const float Ahead = 0.5f, Aside = 0.5f, Spread = 10;

    /// <summary>Beside the ship, and the angle, by level.</summary>
    static readonly (float X, float Angle)[][] volleys =
    [
        [], [(0, 0)], [(0, 0)], [(Aside, 0), (-Aside, 0)], [(Aside, 0), (-Aside, 0)], [(0, 0), (0, Spread), (0, -Spread)],
    ];

    public override void SkillActivation()
    {
        base.SkillActivation();
        // The level is the index, which is why row 0 is there and empty. Level 5 launches three
        // shells from the middle at 0, 10 and -10.
        foreach (var (x, angle) in volleys[SkillLevel])
            Launch(BULLET, Ship + new Vector2(x, Ahead), angle);
    }

    protected override void Prepare()
    {
        Listen(BULLET, OnHit);
        updateProperty = () => Size(EXPLOSION);
    }

    void OnHit(Collider other, SceneObject shell, Body body)
    {
        // The blast is centred on the enemy, not on the shell. A wall only removes the shell, and
        // it flies on through anything else.
        if (other.Host.Layer == Layers.Enemy)
        {
            ShowNext(EXPLOSION, other.Transform.Position);
            SoundManager.Instance.PlaySoundFx("Small Explosion 2", 0.8f, 0.05f);
        }
        else if (other.Host.Tag != SkillParts.WALL_TAG)
            return;
        shell.SetActive(false);
    }

    [Template("Run/BlastCannon")]
    static SceneObject Build() => SkillParts.Arm(new BlastCannonWeapon { acFire = ["Run Shell"] }, null,
        (SkillParts.Shot("shell", 0.45f, 0.45f), 16), (SkillParts.Blast("Blast", Color.Hex("#5FDCFF")), 12));
}
