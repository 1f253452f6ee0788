/*
 * Shows a beam ahead of the ship and, three frames later, hurts the targets inside a box of the
 * same size. SkillActivation fixes the place, Burn uses it for the check, and SetLevel sets the
 * scale and colour that both the picture and the box depend on. Build makes the beam object and
 * hands its parts to the weapon.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>A flash from the bow to the edge of the field. Whoever stands in it is hit, however many they are.</summary>
public sealed class LightGunWeapon() : WeaponSkill(6, 7, 8, 10, 12)
{
    const int Most = 50, Frames = 3;
    const float Ahead = 1, Seen = 0.3f;

    static readonly Vector2 DAMAGE_SIZE = new(0.75f, 20);
    static readonly float[] sizes = [1, 1, 1.05f, 1.1f, 1.2f, 1.3f];
    static readonly Color[] LevelColors = [Color.Hex("#BFE6FF"), Color.Hex("#A3DAFF"), Color.Hex("#86C4FF"), Color.Hex("#93A9FF"), Color.Hex("#BE93FF")];

    public SceneObject Bullet;
    public LineRenderer beam;
    public Particles Muzzle;

    /// <summary>
    /// Finds at most 50 targets in one check; targets is the list it fills again for each flash.
    /// </summary>
    readonly TargetDetection<IDamageable> targetDetection = new([ENEMY_LAYER], null, Most);
    readonly List<IDamageable> targets = [];
    /// <summary>
    /// Scales the picture through LocalScale and the hit box through DamageSize, so the two stay in
    /// step.
    /// </summary>
    float sizeRate = 1;
    Vector2 posFire;

    public Vector2 DamageSize => DAMAGE_SIZE * sizeRate;

    public override void SkillActivation()
    {
        base.SkillActivation();
        // Kept in a field because Burn runs some frames later, when the ship may have moved; the
        // damage has to fall where the beam was drawn.
        posFire = Ship + new Vector2(0, Ahead);
        Bullet.Transform.LocalScale = new(sizeRate);
        Bullet.Transform.ShowAt(posFire);
        TimerManager.inst.WaitForFrame(Frames, Burn);
    }

    protected override void SetLevel(int level)
    {
        base.SetLevel(level);
        sizeRate = sizes[level];
        // The two tables are read by different numbers: sizes has six entries and goes by level,
        // LevelColors has five and goes by SkillData.Level, which must stay within 0 to 4.
        Muzzle.StartColor = LevelColors[SkillData.Level];
        beam.Color = Muzzle.StartColor.Fade(0.8f);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        Bullet.SetActive(false);
    }

    void Burn()
    {
        // The centre lies half a length ahead, so the near edge sits at posFire. At level 5 the
        // box is 0.975 wide and 26 long, with its centre 13 ahead.
        targetDetection.CheckTargets(posFire + new Vector2(0, DamageSize.Y / 2), DamageSize, 0, targets);
        foreach (var target in targets)
        {
            Hurt(target, IDamageable.HitImpactType.Laser);
            TryEffect(target, ChanceOf(0.3f), EFFECT.BURN);
        }
    }

    [Template("Run/LightGun")]
    static SceneObject Build()
    {
        var look = new Look { Additive = 1 };
        LineRenderer beam = new("engine/beam", DAMAGE_SIZE.X)
        {
            InWorld = false, TextureLength = 4, ScrollSpeed = 8, Look = look, Order = BulletController.DEFAULT_SORTORDER, RoundEnds = false,
        },
            core = new("engine/beam", DAMAGE_SIZE.X * 0.35f)
            {
                InWorld = false, Color = Color.White, Look = look, Order = BulletController.DEFAULT_SORTORDER, RoundEnds = false,
            };
        // Both lines are local, 20 long from the origin up, so scaling the beam object lengthens
        // and widens them just as DamageSize does.
        beam.Set(default, new(0, DAMAGE_SIZE.Y));
        core.Set(default, new(0, DAMAGE_SIZE.Y));
        var flash = SkillParts.Wave("engine/flare", Color.White, 1.5f, 0.18f, 1, from: 0.5f);
        flash.PlayOnEnable = true;
        // The clip stretches only Line, and the core with it because it is a child. The flash sits
        // beside it and keeps its shape. The width opens from 0.3 to 1 in 0.05 seconds, then
        // closes to 0.
        var shown = new SceneObject("Beam", active: false)
        {
            new SceneObject("Line") { beam, new SceneObject("Core") { core } },
            new SceneObject("Flash") { flash },
            new Animator { new Clip("Shine", Seen).Stretch("Line", (0, 0.3f, 1), (0.05f, 1, 1), (Seen, 0, 1)) },
        };
        var gun = SkillParts.Arm(new LightGunWeapon { acFire = ["Run Flash"], Bullet = shown, beam = beam, Muzzle = flash }, null);
        gun.Add(shown);
        return gun;
    }
}
