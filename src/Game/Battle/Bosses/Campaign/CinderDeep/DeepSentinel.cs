/*
 * Describes a boss in two phases and builds the helpers that its own attacks drive. Design's
 * Finish calls GiveGuards, which makes two guards, a bubble and a Watch that counts the calls, and
 * GiveWinter, which makes rockets, a freezing field and a storm behind one BossSnowManAnimEvent.
 * The attacks find these components through the hub when they run, so both helpers must have put
 * them on the body first. What should stay in its place while the boss moves hangs on the boss's
 * parent instead.
 */
using Torvane.YRD.Boss;

namespace Torvane;

/// <summary>
/// The boss of level 180, the last of the Cinder Deep: a diver's helmet on eight arms, with the star that it has swallowed behind its glass.
/// Nothing hurts it while its two guards live. Without its grille it calls rockets, ice and a storm. On Crazy the guards return.
/// </summary>
static class DeepSentinel
{
    /// <summary>
    /// Radius of the freezing blast. Its two pictures are sized from it, so that they keep fitting:
    /// the sign is 3.99 wide and the field 3.23, around a true width of 3.8.
    /// </summary>
    const float Reach = 1.9f;

    static readonly Color cold = Color.Hex("#B8A8F0");

    /// <summary>
    /// Star and Grille carry all the health, 0.62 + 0.38 = 1. Helmet and Lamp have no Area and
    /// serve as places to shoot from.
    /// </summary>
    [Boss(180)]
    static BossDesign Design(int difficulty) => new("DeepSentinel")
    {
        Light = "#FF9A7A",
        Speaks = (1, "sentinel-helmet"),
        Size = new(2.8f, 2.8f),
        Way = [new(0, 3.1f), new(-0.5f, 3.3f), new(0.5f, 3.3f), new(0, 2.9f)],
        Parts =
        [
            .. BodyPlans.Spinner("sentinel-arm", new(0.5f, -0.2f), [112, 78, 40, 4]),
            new("Star", "sentinel-star", 0, 0.04f, 8) { Area = new(0, 0, 0.55f), Phase = 1, Share = 0.62f, Muzzle = new(0, 0), Beat = (0.1f, 1.1f) },
            new("Helmet", "sentinel-helmet", 0, 0, 6) { Muzzle = new(0, -0.8f), Beat = (0.012f, 2.8f) },
            new("Lamp", null, 0.62f, 0.08f, 9) { Twice = true, Muzzle = new(0, 0) },
            new("Grille", "sentinel-grille", 0, 0.04f, 11) { Area = new(0, 0, 0.6f), Phase = 0, Share = 0.38f, Muzzle = new(0, 0) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Lamp"), Guards, BossAttacks.Tide("Lamp"), BossAttacks.Gate("Helmet")],
            [BossAttacks.Burst("Star", 12), Rockets, Ice, Storm.Then(BossAttacks.Aim("Lamp")), BossAttacks.Petals("Star")],
        ],
        Finish = (boss, body) =>
        {
            var whole = boss.Transform.Parent.Host;
            GiveGuards(boss, body, whole, times: difficulty == 3 ? 2 : 1);
            GiveWinter(boss, body, whole);
            // The shake ends at zero, so it leaves no offset behind, and the clip goes back to
            // P0_S0 by itself.
            boss.anim.Add(new Clip("P0_S6_Out", 0.8f).Say(0.1f, "Roar").Move("", (0, 0, 0),
                (0.1f, -0.08f, 0), (0.25f, 0.08f, 0), (0.4f, -0.05f, 0), (0.8f, 0, 0)).Next("P0_S0").Blend(0.2f));
        },
    };

    /// <summary>
    /// Watch.Call may refuse, while the bubble is up or when no calls are left. The attack then
    /// still takes its full time.
    /// </summary>
    static BossAttack Guards => BossAttacks.Do("Helmet", static hub => hub.Get<Watch>().Call()) with
    {
        Gesture = Gestures.Shiver,
        Warning = 0.7f,
        Lasts = 0.8f,
        Rest = 0.6f,
    };

    static BossAttack Rockets => BossAttacks.Do("Helmet", static hub => hub.Get<BossSnowManAnimEvent>().UsingSkill(0)) with
    {
        Gesture = Gestures.Slam,
        Warning = 0.6f,
        Lasts = 3,
        Rest = 1,
    };

    static BossAttack Ice => BossAttacks.Do("Star", static hub =>
    {
        var winter = hub.Get<BossSnowManAnimEvent>();
        // The mark is set once, before the skill starts, so the ice strikes where the ship was and
        // can be left. Without a ship the mark stays at its last place.
        if (PlayerController.Instance is { } ship)
            winter.bossP2Tf.Position = ship.Transform.Position;
        winter.UsingSkill(1);
    }) with
    { Gesture = Gestures.Swell, Warning = 0.6f, Lasts = 3.6f, Rest = 0.4f, End = static hub => hub.Get<BossSnowManAnimEvent>().DisableSkill(1) };

    /// <summary>
    /// The storm's emitter is not limited to one burst as the others are, so End has to stop it.
    /// </summary>
    static BossAttack Storm => BossAttacks.Do("Helmet", static hub => hub.Get<BossSnowManAnimEvent>().PlaySnowStorm()) with
    {
        Gesture = Gestures.Sway,
        Warning = 0.6f,
        Lasts = 3.4f,
        Rest = 0.2f,
        End = static hub => hub.Get<BossSnowManAnimEvent>().StopSnowStorm(),
    };

    static void GiveGuards(WKBossController boss, SceneObject body, SceneObject whole, int times)
    {
        // Grille is the one part of phase 0 with an Area, and so the first of that phase's
        // objects.
        var grille = boss.phase0Objs[0];
        var post = new SceneObject("Post", at: new(0, 1), active: false);
        // Must exist before Guard runs, because each guard's onKilled reports to it.
        var control = new TinySnowmanControl();
        (control.tinySnowmanLeft, control.tinySnowmanRight) = (Guard(0), Guard(1));
        // With a radius of 1 it covers the grille, whose own area has 0.6. Whether it is active
        // also tells Watch that the guards are still up.
        var bubble = new SceneObject("Bubble", Layers.Enemy, tag: "ShieldEnemy", active: false)
        {
            new CircleCollider(1),
            new Particles("enemies/shield")
            {
                Rate = 2.5f, From = Emitter.Circle(), Lifetime = 1.2f, Speed = 0, Size = 2.5f, Sizes = new() { { 0, 0.94f }, { 1, 1.04f } },
                InWorld = false, Colors = new Gradient(Color.White, Color.Hex("#FFB0A0")).Fade((0, 0), (0.4f, 0.8f), (1, 0)), Order = 14,
            },
        };
        var skill = new TinySnowmanSkill { tinySnowmanControl = control, bossAnimator = boss.anim, shield = bubble, boss = grille };
        post.Add(control);
        post.Add(control.tinySnowmanLeft.Host);
        post.Add(control.tinySnowmanRight.Host);
        whole.Add(post);
        body.Add(bubble);
        body.Add(skill);
        body.Add(new Watch { skill = skill, left = times });
        grille.invokeOnDes += () =>
        {
            // Cleared before the guards are switched off, so that nothing they do on their way out
            // can call back into a phase that has ended.
            control.onEndCallback = null;
            post.SetActive(false);
            bubble.SetActive(false);
        };

        // Makes one guard and returns it with its host already set; id 0 is the left one and 1 the
        // right, as in the control's two fields.
        TinySnowman Guard(int id)
        {
            var bar = BossKit.Bar("Bar", new(0, 0.55f));
            var shot = new QorNwayLockOnShot
            {
                _BulletPrefab = EnemyBulls.Orb, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 24, _BulletSpeed = 2.5f, shotAudioClip = "Enemy Shot 1",
            };
            var sprite = new SpriteRenderer("bosses/sentinel-guard") { Order = 13 };
            // The two guards are built once, and on Crazy the same two are called again. So a dead
            // one must be disabled and kept, not despawned.
            var enemy = new WKEnemy
            {
                enemy18 = true, isNotInWave = true, timeDelayAnim = -1, hp = 1, maxHp = 1, despawnOnDes = false,
                destOnDes = true, disableOnly = true, sprBody = sprite, healthBar = bar.Get<WKProgressBar>(),
            };
            // Each guard has 9% of the boss value for level 180, rounded: 10000 would give 900.
            // The difficulty is not passed in here.
            var guard = new TinySnowman { enemyComponent = enemy, weapon = shot, health = MathF.Round(DifficultyCurve.Of(180).Boss * 0.09f) };
            enemy.onKilled += () => control.OnTinySnowmanDead(id);
            // The new object is not kept in a variable, but building it gives guard its Host,
            // which the caller then adds to the post.
            _ = new SceneObject(id == 0 ? "GuardL" : "GuardR", Layers.Enemy, tag: "Ebull")
            {
                enemy, guard, new CircleCollider(0.34f), new SceneObject("Look") { sprite }, BossKit.Gun("Gun", shot, new(0, -0.3f)), bar,
            };
            return guard;
        }
    }

    static void GiveWinter(WKBossController boss, SceneObject body, SceneObject whole)
    {
        const float Sign = 1.4f, End = 3.4f;
        // Two launchers with two rockets each, so four in a call.
        var squad = new[] { 0, 1 }
            .Select(static _ => new QorHomingShot
            {
                _BulletPrefab = EnemyBulls.Seeker, _BulletNum = 2, _BetweenDelay = 0.4f, _HomingAngleSpeed = 36,
                _BulletSpeed = 2.4f, _AutoReleaseTime = 5, autoReleaseByScaleDur = 0.4f, shotAudioClip = "Enemy Shot 3",
            })
            .ToArray();
        var call = new Particles("effects/warning")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 1, Size = 1.2f,
            Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.1f, 1), (0.9f, 1), (1, 0)), InWorld = false, Order = 30,
        };
        var rain = new RocketRainSkill { squad = squad, callSupportParticle = call };
        var blast = new Particles("engine/smoke")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(26)], From = Emitter.Circle(0.4f), Lifetime = (0.5f, 0.9f), Speed = (1.5f, 4),
            Drag = 3, Size = (0.6f, 1.2f), Angle = (0, 360), Colors = new Gradient(Color.White, cold).Fade((0, 0.8f), (1, 0)), Order = 29,
        };
        // The sign shrinks on to its place for 1.4 seconds, then the frost explodes. The field
        // opens by 1.6, holds until 3.1 and is gone at 3.4, before the Ice attack ends at 3.6 and
        // disables the skill.
        var anim = new Animator
        {
            new Clip("Attack", End).Scale("Sign", (0, 1.4f), (Sign, 1)).Fade("Sign", (0, 0.2f), (0.3f, 0.9f))
                .Scale("Field", (0, 0), (Sign, 0), (Sign + 0.2f, 1), (End - 0.3f, 1), (End, 0))
                .At(Sign, static (WKFreezingExplosion frost) => frost.Explode()),
        };
        // The clip moves Sign and Field by these names. The object is kept when it is switched
        // off, since the same one serves each Ice attack.
        var ice = new SceneObject("Ice", active: false)
        {
            anim,
            new WKFreezingExplosion
            {
                anim = anim, fxExp = blast, radius = Reach, expTemp = -30, tempPerSec = -16, acExp = "Shield Break", despawnOnDeactivate = false,
            },
            new SceneObject("Sign") { new SpriteRenderer("engine/ring") { Size = new(Reach * 2.1f), Color = cold, Order = -10 } },
            new SceneObject("Field") { new SpriteRenderer("effects/frost") { Size = new(Reach * 1.7f), Color = cold, Order = -10 } },
            new SceneObject("Blast") { blast },
        };
        // The flakes have no speed of their own; the sideways pull carries them. Over 2.4 seconds
        // that is 2.6 * 2.4 * 2.4 / 2, about 7.5, so from -4.2 they reach about 3.3 and cross the
        // field.
        var storm = new Particles("engine/smoke")
        {
            PlayOnEnable = false, Rate = 30, From = Emitter.Box(0.4f, 7), Lifetime = 2.4f, Speed = 0,
            Gravity = new(2.6f, -0.4f), Size = (0.4f, 0.8f), Angle = (0, 360), Spin = (-80, 80),
            Colors = new Gradient(Color.White, cold).Fade((0, 0), (0.15f, 0.5f), (0.8f, 0.4f), (1, 0)), Order = 30,
        };
        // An empty mark for the ice, apart from the boss, so that Ice can move it to the ship
        // while the boss stays where it is.
        var aim = new SceneObject("Aim");
        body.Add(new BossSnowManAnimEvent { rocketRain = rain, bigIceExplosion = ice, bossP2Tf = aim.Transform, mainTf = boss.Transform, snowStorm = storm });
        whole.Add(new SceneObject("Winter")
        {
            aim, ice,
            new SceneObject("Rain") { rain, squad.Select(static shot => new SceneObject("Squad") { shot }), new SceneObject("Call", at: new(0, 5)) { call } },
            new SceneObject("Storm", at: new(-4.2f, -2.6f)) { storm, new WKElementalParticle { tempPerHit = -1.4f } },
        });
    }

    sealed class Watch : Component
    {
        public TinySnowmanSkill skill;
        public int left;

        public void Call()
        {
            // A call while the bubble is still up returns before the count is lowered, so it does
            // not waste one of the boss's calls.
            if (left == 0 || skill.shield.ActiveSelf)
                return;
            left--;
            skill.StartSkill();
        }
    }
}
