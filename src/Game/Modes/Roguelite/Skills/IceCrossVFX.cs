/*
 * Restarts four arms from the centre each time its blast is enabled and hides them after 0.55
 * seconds. AddTo builds the arms into a blast once, and the skill that owns the blast attaches its
 * own hit handler through Collider2Ds, as no damage is dealt here.
 */
namespace Torvane;

/// <summary>Four arms of ice that spread from where a spear has burst.</summary>
public sealed class IceCrossVFX : Component
{
    const float speed = 10, lifeTime = 0.55f;

    public Collide2DModule[] collider2ds = [];

    float age;

    public IReadOnlyList<Collide2DModule> Collider2Ds => collider2ds;

    protected override void OnEnabled()
    {
        age = 0;
        foreach (var arm in collider2ds)
        {
            arm.Transform.LocalPosition = default;
            // Switching off first makes an arm that is still active go through its enabling again,
            // so it starts afresh like the others.
            arm.Host.SetActive(false);
            arm.Host.SetActive(true);
            // At speed 10 for 0.55 seconds each arm reaches about 5.5 units.
            arm.rigidBody2D.Velocity = arm.Transform.Up * speed;
        }
    }

    protected override void OnFrame()
    {
        age += Time.Delta;
        if (age < lifeTime)
            return;
        foreach (var arm in collider2ds)
            arm.Host.SetActive(false);
    }

    public static void AddTo(SceneObject blast)
    {
        var cross = new IceCrossVFX { collider2ds = new Collide2DModule[4] };
        for (var i = 0; i < cross.collider2ds.Length; i++)
        {
            var arm = SkillParts.Shot("frost", 0.6f, 0.7f, new TrailRenderer("engine/trail", 0.4f)
            {
                Lifetime = 0.4f, Color = StatusTemplates.Of(AOEDamage.EFFECT.FREEZE).Fade(0.7f), Order = BulletController.DEFAULT_SORTORDER - 1,
            });
            // Turns of 0, 90, 180 and 270 degrees; OnEnabled flies each arm along its own Up, so
            // this alone makes the cross.
            arm.Transform.LocalRotation = 90 * i;
            cross.collider2ds[i] = arm.Get<Collide2DModule>();
            blast.Add(arm);
        }
        blast.Add(cross);
    }
}
