/*
 * Runs a timed attack in which a cannon rises from the ship, shoots fans of piercing souls and
 * sinks again. Plan lays out the sequence as timers: InitPhase shows the parts and starts the
 * rise, Volley charges and fires, Sink takes the cannon away, and the gauge lingers until
 * StopActivation hides it. The tweens only write height; OnFrame carries it to the barrel and
 * keeps cannon and gauge at the ship. While activate is set, OnEnemyDie counts kills into curSoul,
 * which is kept from one activation to the next.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>A cannon rises. Until it sinks nothing touches the ship, and who falls fills a gauge that heals.</summary>
public sealed class SoulReaperSkill : TimedSkill
{
    /// <summary>
    /// The place of the souls among the kinds that Build hands to Arm.
    /// </summary>
    const int BULLET_NORMAL = 0;
    const float GUN_ANIM_TIME = 0.5f, CHARGE_TIME = 0.5f, FAST_CHARGE_TIME = 0.3f, SHOOT_TIME = 0.4f,
        Flight = 1, Raised = 0.6f, Kick = 0.25f, Wide = 12, Narrow = 6, GaugeWidth = 1.2f, Below = -0.95f, FILL_BAR_ANIM_TIME = 0.4f, Read = 1.5f;

    /// <summary>By level: souls for a life, and attacks; from the third on each is double.</summary>
    static readonly (int Souls, int Attacks)[] rows = [(180, 3), (180, 3), (160, 4), (140, 4), (120, 5), (100, 5)];

    public SceneObject holder, gauge;
    public SpriteRenderer fillBorder, fillImage;
    public Transform gunBarrel, fill;
    public Particles energyCharge;

    float curSoul, height;
    bool activate;

    public override int Id => 1;

    bool IsDouble => SkillLevel >= 3;

    protected override void Prepare()
    {
        Listen(BULLET_NORMAL, OnHit);
        // The event is static and would go on calling a destroyed skill, so OnDestroyed must take
        // this same handler off.
        EnemyXImpact.OnEnemyDie += OnEnemyDie;
    }

    protected override void OnDestroyed() => EnemyXImpact.OnEnemyDie -= OnEnemyDie;

    protected override void Plan()
    {
        // Below level 3 a volley takes 0.5 + 0.4 seconds, from there on 0.3 + 0.1, which makes
        // room for the second volley of each attack.
        var (charging, resting) = IsDouble ? (FAST_CHARGE_TIME, SHOOT_TIME / 4) : (CHARGE_TIME, SHOOT_TIME);
        var at = GUN_ANIM_TIME;
        for (var attack = 0; attack < rows[SkillLevel].Attacks; attack++)
        {
            Volley(0, Wide, -Wide);
            if (IsDouble)
                Volley(Narrow, -Narrow);
        }
        // By now at lies one rest past the last shot, so that rest comes off again. At level 1 the
        // shots fall at 1.0, 1.9 and 2.8 and at ends as 3.2, so end is 3.2 - 0.4 + 0.5 = 3.3; the
        // cannon is gone at 3.8 and the gauge at 5.7.
        var end = at - resting + GUN_ANIM_TIME;
        At(0, () => InitPhase(end + GUN_ANIM_TIME));
        // The last kick takes 0.2 seconds and this begins 0.5 after the last shot, so the two
        // never write height together.
        At(end, () => Tweens.Drive(gunBarrel, height, 0, GUN_ANIM_TIME, value => height = value).With(Ease.InOutSine));
        At(end + GUN_ANIM_TIME, Sink);
        // The last souls are still on their way.
        At(end + GUN_ANIM_TIME + Read, () => FadeGauge(false));
        At(end + GUN_ANIM_TIME + Read + FILL_BAR_ANIM_TIME, StopActivation);

        void Volley(params float[] angles)
        {
            At(at, () => energyCharge.Restart());
            At(at + charging, () => Fire(angles));
            at += charging + resting;
        }
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        gauge.SetActive(false);
        Sink();
    }

    /// <summary>
    /// Runs at its planned time and again from StopActivation, so it has to work with the cannon
    /// already down. Clearing activate also ends the counting of kills.
    /// </summary>
    void Sink()
    {
        activate = false;
        Tweens.Stop(gunBarrel);
        holder.SetActive(false);
        HoldWeapon(false);
    }

    protected override void OnFrame()
    {
        // Asked apart from activate, because the gauge stays 1.9 seconds longer than the cannon
        // and must still follow the ship.
        if (gauge.ActiveSelf)
            gauge.Transform.Position = Ship + new Vector2(0, Below);
        if (!activate)
            return;
        holder.Transform.Position = Ship;
        gunBarrel.LocalPosition = new(0, height);
    }

    void InitPhase(float seconds)
    {
        activate = true;
        HoldWeapon(true);
        Player.Instance?.SetInvul(seconds);
        Tweens.Stop(gunBarrel);
        holder.Transform.ShowAt(Ship);
        Tweens.Drive(gunBarrel, 0, Raised, GUN_ANIM_TIME, value => height = value).With(Ease.InOutSine);
        ShowSouls();
        (fillBorder.Color, fillImage.Color) = (fillBorder.Color.Fade(0), fillImage.Color.Fade(0));
        // Both colours have just lost their alpha, so the gauge fades in from nothing, however the
        // last fade ended.
        gauge.SetActive(true);
        FadeGauge(true);
    }

    void FadeGauge(bool isShown)
    {
        fillBorder.FadeTo(isShown ? 0.8f : 0, FILL_BAR_ANIM_TIME);
        fillImage.FadeTo(isShown ? 1 : 0, FILL_BAR_ANIM_TIME);
    }

    void Fire(float[] angles)
    {
        // An older drive would write height as well, so it goes first. The kick sets the barrel to
        // 0.6 - 0.25 = 0.35 and lets it rise again before the next shot.
        Tweens.Stop(gunBarrel);
        Tweens.Drive(gunBarrel, Raised - Kick, Raised, SHOOT_TIME / 2, value => height = value);
        foreach (var angle in angles)
        {
            var soul = Launch(BULLET_NORMAL, energyCharge.Transform.Position, angle).Tf.Host;
            // OnHit does not end a soul, so this timer does. If a soul were launched again within
            // its second, the old timer would hide it too early; at most eight fly at once, 3 + 2
            // + 3 from volleys 0.4 seconds apart, and Build makes sixteen.
            Later(Flight, () => soul.SetActive(false));
        }
        SoundManager.Instance.PlaySoundFx("Run Reaper");
    }

    void OnHit(Collider other, SceneObject soul, Body body)
    {
        if (Hit(other, IDamageable.HitImpactType.Penetrate) is { } target && SkillLevel >= MAX_LEVEL)
            target.StartEffect(EFFECT.WOUND, SkillData.EffectTime, SkillData.Damage);
    }

    void OnEnemyDie(Transform at, Enemy enemy)
    {
        if (!activate || enemy.isMiniWave)
            return;
        PoolUtils.Spawn("SoulDrop", at.Position);
        var full = rows[SkillLevel].Souls;
        if (++curSoul >= full)
        {
            // Subtracting keeps the surplus when a new level has lowered the price: with 170 souls
            // saved at a price of 180, the next kill at 160 heals and leaves 11.
            curSoul -= full;
            Heal();
        }
        ShowSouls();
    }

    /// <summary>
    /// The clamp matters after such a change of level, when 170 / 160 would draw the bar too long
    /// until the next kill.
    /// </summary>
    void ShowSouls() => fill.LocalScale = new(Math.Clamp(curSoul / rows[SkillLevel].Souls, 0, 1), 1);

    [Template("Run/SoulReaper")]
    static SceneObject Build()
    {
        var violet = Color.Hex("#C08CFF");
        var charge = new Particles("engine/glow")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.3f, Rate = 40, From = Emitter.Circle(0.7f), Lifetime = 0.25f, Speed = (-3, -2),
            Size = (0.25f, 0.5f), InWorld = false, Order = 12, Look = new() { Additive = 1 }, Colors = SkillParts.Fading(violet, 0.9f),
        };
        SceneObject muzzle = new("Muzzle", at: new(0, 0.75f)) { charge }, barrel = new("Cannon")
        {
            new SpriteRenderer("ships/skills/reaper-cannon") { Size = new(0.95f, 1.13f), Order = 9 }, muzzle,
        };
        SpriteRenderer border = new(GaugeWidth + 0.05f, 0.12f, Color.Hex("#06122A")) { Order = 30 }, light = new(GaugeWidth, 0.07f, violet) { Order = 31 };
        // The light sits half a width to the right inside Fill, so scaling Fill shrinks the bar
        // towards its left end. At 0.5 it reaches from -0.6 to 0.
        var fill = new SceneObject("Fill", at: new(-GaugeWidth / 2, 0)) { new SceneObject("Light", at: new(GaugeWidth / 2, 0)) { light } };
        var gauge = new SceneObject("Souls", active: false) { border, fill };
        var holder = new SceneObject("Reaper", active: false)
        {
            barrel,
            new SceneObject("Aura")
            {
                new SpriteRenderer("engine/ring") { Size = new(2), Color = violet.Fade(0.7f), Look = new() { Additive = 1 }, Order = 11 },
            },
        };
        var shot = SkillParts.Shot("soul", 0.35f, 0.7f);
        var arm = SkillParts.Arm(new SoulReaperSkill
        {
            holder = holder, gauge = gauge, fillBorder = border, fillImage = light,
            gunBarrel = barrel.Transform, fill = fill.Transform, energyCharge = charge, acFire = ["Run Rise"],
        },
            null, (shot, 16));
        arm.Add(holder);
        arm.Add(gauge);
        return arm;
    }

    /// <summary>A soul flies home to the ship.</summary>
    [Template("Pools/SoulDrop")]
    static SceneObject Soul() => new("SoulDrop")
    {
        new FollowingSoul(), new SpriteRenderer("engine/glow") { Size = new(0.4f), Color = Color.Hex("#D9A8FF"), Look = new() { Additive = 1 }, Order = 13 },
        new TrailRenderer("engine/trail", 0.15f) { Lifetime = 0.25f, Color = Color.Hex("#C08CFF").Fade(0.7f), Order = 12 },
    };
}
