/*
 * Fires balls in mirrored pairs, one pair at level 1 and two from level 2, and turns them round at
 * the side walls. Fire hooks OnHit to each ball for the bounce and, at the highest level, OnSpread
 * for a single split.
 */
namespace Torvane;

/// <summary>Billiards with the walls. At last each ball splits at its first one.</summary>
public sealed class BouncyGunSkill : TimedSkill
{
    const float Aside = 0.5f, Wide = 35, Narrow = 30, SplitShare = 0.6f;

    public override int Id => 1;

    public override void SkillActivation()
    {
        base.SkillActivation();
        foreach (var side in new[] { -1, 1 })
        {
            Fire(side, Wide);
            if (SkillLevel >= 2)
                Fire(side, Narrow);
        }
    }

    void Fire(int side, float angle)
    {
        // The angle takes the opposite sign of the side: the right ball starts at +0.5 with -35,
        // the left at -0.5 with 35.
        var ball = Shoot(Ship + new Vector2(side * Aside, 0), -side * angle);
        ball._OnContact = OnHit;
        // Must come after OnHit, since handlers run in the order they were added and OnSpread
        // needs the heading after the bounce.
        if (SkillLevel >= MAX_LEVEL)
            ball._OnContact += OnSpread;
    }

    void OnHit(Collider other, BulletController ball)
    {
        if (other.Host.Tag != SkillParts.SIDE_TAG)
            return;
        ball.Transform.Rotation = -ball.Transform.Rotation;
        ball.SetVelocity();
        SoundManager.Instance.PlaySoundFx("Run Cushion", 0.7f, 0.05f);
    }

    /// <summary>It has turned round already.</summary>
    void OnSpread(Collider other, BulletController ball)
    {
        if (other.Host.Tag != SkillParts.SIDE_TAG)
            return;
        // The second ball leaves at 0.6 of the new heading, so 35 gives 21.
        Shoot(ball.Transform.Position, WKUtils.ShortWay(ball.Transform.Rotation) * SplitShare);
        BulletController.SpawnImpact("ExplosionSpecial", ball.Transform.Position, 0, ImpactType.BulletImpact, true, 0.6f);
        // Takes itself off, so later walls only bounce the ball.
        ball._OnContact -= OnSpread;
    }

    [Template("Run/BouncyGun")]
    static SceneObject Build() => SkillParts.Arm(new BouncyGunSkill { acFire = ["Run Cue"] }, "billiard");
}
