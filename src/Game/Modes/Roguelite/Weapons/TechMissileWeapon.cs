/*
 * Launches missiles from alternate sides of the ship and hands them to Missiles, which steers them
 * at each physics step. Plan sets the times, Shoot launches one and passes it on after a short
 * straight stretch, and OnHit swaps it for a blast.
 */
namespace Torvane;

/// <summary>A swarm from both hips. Each missile finds a target of its own.</summary>
public sealed class TechMissileWeapon() : WeaponSkill(4, 6, 8, 10, 12)
{
    const int BULLET = 0, EXPLOSION = 1;
    const float Aside = 0.3f, Ahead = 0.5f, Angle = 60, Straight = 0.1f, AnyTurn = 1e4f;

    readonly Missiles missiles = new();

    public override void SkillActivation()
    {
        // Clears the last swarm before the base call starts a new one.
        missiles.HideAll();
        base.SkillActivation();
    }

    protected override void Prepare()
    {
        Listen(BULLET, OnHit);
        updateProperty = () => Size(EXPLOSION);
    }

    protected override void Plan()
    {
        for (var i = 0; i < (int)amplifyDamage; i++)
        {
            // Even numbers go left, odd ones right. The left one starts at -0.3 with angle 60, so
            // each leans outward.
            var side = i % 2 == 0 ? -1 : 1;
            At(i * SkillData.DamagingInterval, () => Shoot(side));
        }
    }

    protected override void OnPhysicsStep() => missiles.Step();

    void Shoot(int side)
    {
        var missile = Launch(BULLET, Ship + new Vector2(side * Aside, Ahead), -side * Angle);
        missile.RgBody.Velocity = missile.Tf.Up * SkillData.Speed;
        // The missile first flies outward for 0.1 seconds, which opens the swarm up. AnyTurn is so
        // large that the turn rate hardly limits it afterwards.
        Later(Straight, () => missiles.Steer(missile, AnyTurn));
    }

    void OnHit(Collider other, SceneObject missile, Body body)
    {
        // Only enemies set a missile off; it ignores walls and the rest.
        if (other.Host.Layer != Layers.Enemy)
            return;
        missile.SetActive(false);
        ShowNext(EXPLOSION, missile.Transform.Position);
    }

    [Template("Run/TechMissile")]
    static SceneObject Build() => SkillParts.Arm(new TechMissileWeapon { acFire = ["Run Swarm"] }, null,
        (SkillParts.Missile(0.5f), 30), (SkillParts.Blast("Blast", Color.Hex("#5FDCFF")), 24));
}
