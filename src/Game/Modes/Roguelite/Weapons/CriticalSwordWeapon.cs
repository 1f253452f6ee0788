/*
 * Throws hit boxes out from the ship on a timetable that fills up with the level. Plan queues the
 * swings, Slash and Finish play the sound and call Attack, and Attack shows the shield and sends
 * the box along its own up direction. Finish also counts towards the ring. Attack, OnHit and
 * SizeRing can be overridden, and the Build that takes a sword gives a derived weapon the same
 * parts.
 */
namespace Torvane;

/// <summary>A blade that is swung on a beat, to all sides. While it starts, it also strikes down shots that are close to the ship.</summary>
public class CriticalSwordWeapon() : WeaponSkill(4, 7, 10, 10, 15)
{
    protected const float ATTACK_DISTANCE = 7.5f, ATTACK_TIME = 0.36f, DISABLE_SHIELD_TIME = 0.08f;

    const float LongDistance = 10, ShortTime = 0.3f, Narrow = 0.8f, Wide = 1, BigShown = 1.2f;
    const int Special = 3;

    /// <summary>
    /// Assigned in Build after Arm has returned. Prepare reads the boxes, so it must not run before
    /// that.
    /// </summary>
    public SceneObject rightBox, leftBox, midBox, strongBox, shield, big, ring;

    /// <summary>
    /// Finishing blows since the last ring; stopping the weapon sets it back to 0.
    /// </summary>
    int slashCounter;

    protected override void Prepare()
    {
        foreach (var box in new[] { rightBox, leftBox, midBox, strongBox })
            box.Get<Collide2DModule>()._OnTriggerEnter2D = OnHit;
        updateProperty = SizeRing;
    }

    protected override void Plan()
    {
        // A box flies for 0.36 seconds, so the right one, sent at 0.01, is home by 0.37 and free
        // for its second swing at 0.65. Keep such a gap when changing the times, since a box can
        // only be in one swing.
        At(0.01f, () => Slash(rightBox, "Run Sweep 1"));
        At(0.2f, () => Slash(leftBox, "Run Sweep 2"));
        if (SkillLevel >= 2)
            At(0.4f, () => Slash(midBox, "Run Sweep 1"));
        if (SkillLevel >= 3)
            At(0.65f, () =>
            {
                Slash(rightBox, "Run Sweep 2");
                Slash(leftBox, "Run Sweep 1");
            });
        if (SkillLevel >= MAX_LEVEL)
            At(0.9f, Finish);
    }

    protected override void StopActivation()
    {
        // Clears what a swing may have left behind: the shield and the whirl are otherwise
        // switched off by timers.
        base.StopActivation();
        slashCounter = 0;
        shield.SetActive(false);
        big.SetActive(false);
    }

    protected override void OnPhysicsStep()
    {
        // Shield and whirl stay with the ship. The blades do not: their path is fixed from where
        // the ship was when they left.
        if (shield.ActiveSelf)
            shield.Transform.Position = Ship;
        if (big.ActiveSelf)
            big.Transform.Position = Ship;
    }

    protected virtual void Attack(SceneObject hitBox, float distance, float time)
    {
        shield.SetActive(true);
        var box = hitBox.Transform;
        // A tween still running on this box would go on pulling it along the old path.
        Tweens.Stop(box);
        // Passing its own rotation keeps the angle set in Blade, and that angle gives the
        // direction of flight through Up.
        box.ShowAt(Ship, box.LocalRotation);
        box.MoveTo(Ship + box.Up * distance, time).With(Ease.Linear).Then(() => hitBox.SetActive(false));
    }

    protected virtual void OnHit(Collider other, SceneObject hitBox, Body body) => Hit(other, IDamageable.HitImpactType.Penetrate);

    /// <summary>
    /// The ring's damage and its visible scale are set together, so that what is seen follows the
    /// level as well.
    /// </summary>
    protected virtual void SizeRing()
    {
        Size(ring.Get<AOEDamage>());
        ring.Transform.LocalScale = new(SkillData.AOERange);
    }

    void Slash(SceneObject hitBox, Sound sound)
    {
        SoundManager.Instance.PlaySoundFx(sound);
        Attack(hitBox, ATTACK_DISTANCE, ATTACK_TIME);
        // The shield is up for only 0.08 seconds, much less than the flight of the blade.
        Later(DISABLE_SHIELD_TIME, () => shield.SetActive(false));
    }

    /// <summary>Each third one sets off a ring around the ship.</summary>
    void Finish()
    {
        // Widened before Attack switches the shield on, and narrowed again only after it is off,
        // so ordinary slashes find it at 0.8.
        shield.Transform.LocalScale = new(Wide);
        if (++slashCounter == Special)
        {
            slashCounter = 0;
            // Shown for 1.2 seconds, which is three full turns of the 0.4 second clip.
            big.SetActive(true);
            Later(BigShown, () => big.SetActive(false));
            ring.Transform.ShowAt(Ship);
            SoundManager.Instance.PlaySoundFx("Explosion 2", 0.7f);
        }
        SoundManager.Instance.PlaySoundFx("Run Sweep 3");
        Attack(strongBox, LongDistance, ShortTime);
        Later(DISABLE_SHIELD_TIME, () =>
        {
            shield.SetActive(false);
            shield.Transform.LocalScale = new(Narrow);
        });
    }

    [Template("Run/CriticalSword")]
    static SceneObject Build() => Build(new CriticalSwordWeapon());

    /// <summary>
    /// Arm is given no bullet and no parts here; the boxes, shield, whirl and ring are added by
    /// hand and stored on the sword.
    /// </summary>
    internal static SceneObject Build(CriticalSwordWeapon sword)
    {
        var whirl = new SpriteRenderer("run/shots/sweep") { Size = new(3.2f, 1.4f), Color = Color.Hex("#BFE6FF"), Order = 10 };
        var arm = SkillParts.Arm(sword, null);
        arm.Add(
        [
            (sword.rightBox = Blade(-15, 1)), (sword.leftBox = Blade(15, 1)), (sword.midBox = Blade(0, 1)), (sword.strongBox = Blade(0, 1.5f)),
            (sword.shield = new("Shield", Layers.Breaker, scale: Narrow, tag: "shield", active: false) { new CircleCollider(1) }),
            (sword.big = new("Whirl", active: false)
            {
                new SceneObject("Blade") { new SceneObject("Edge", at: new(0, 1.3f)) { whirl } },
                new Animator { new Clip("Turn", 0.4f, loop: true).Turn("Blade", (0, 0), (0.4f, -360)).With(Ease.Linear) },
            }),
            (sword.ring = SkillParts.Blast("Ring", Color.Hex("#BFE6FF"))),
        ]);
        return arm;
    }

    /// <summary>
    /// Size scales the collider and the picture alike. At 1.5 the collider is 3.6 by 0.9 and the
    /// picture 4.05 by 1.8.
    /// </summary>
    static SceneObject Blade(float angle, float size)
    {
        var blade = SkillParts.Toucher("Blade", new BoxCollider(2.4f * size, 0.6f), new SpriteRenderer("run/shots/sweep")
        {
            Size = new Vector2(2.7f, 1.2f) * size, Order = BulletController.DEFAULT_SORTORDER,
        });
        blade.Transform.LocalRotation = angle;
        return blade;
    }
}
