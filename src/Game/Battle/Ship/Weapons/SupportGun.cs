/*
 * Brings help onto the field: a HelpSender makes it above the field, and a DriftingHelp sinks
 * until the player has stayed with it long enough, then calls Take once. SupportGunController
 * answers by moving to its post and running a SupportGunAttack for a time; PulseBuoy sets off its
 * pulse and goes. SupportGunTemplates builds both sides: the paths under Hazards make senders,
 * which load the matching path under Battle. Gun puts a turret together, and Drifting adds the
 * base, collider and bar shared by turrets and buoy.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Brings help from above. It outlives the wave that asked for it.</summary>
sealed class HelpSender : Component
{
    const float Top = 7.6f, Aside = 2;

    public Template help;

    /// <summary>
    /// Makes one help, at a random place up to 2 to either side of the middle.
    /// </summary>
    protected override void OnBegin() => help.Make(new Vector2(Rand.Range(-Aside, Aside), Top));
}

/// <summary>Help without a crew that drifts down the field. Who stays with it until its bar has run out gets it.</summary>
public abstract class DriftingHelp : Component
{
    /// <summary>
    /// Seconds to stay with it, and the height under which a missed one is destroyed. At its fall
    /// of 2 a second it needs about 7.8 seconds from 7.6 down to -8.
    /// </summary>
    const float Charging = 2, Below = -8;

    /// <summary>
    /// The time left to stay, which counts down and is set back to Charging whenever the player is
    /// away.
    /// </summary>
    public float speedFall = 2, timeActive = Charging;
    public Transform loadingProcess;

    /// <summary>
    /// The first follows the contacts of the player; the second is set once and ends the drifting
    /// for good.
    /// </summary>
    bool isTrigerWithCharacter, isTaken;

    /// <summary>
    /// Other colliders leave the flag as it is, so an enemy that touches the help neither starts
    /// nor breaks the loading.
    /// </summary>
    protected override void OnContactEnter(Collider other) => isTrigerWithCharacter |= other.Host.Tag == "Player";

    protected override void OnContactExit(Collider other) => isTrigerWithCharacter &= other.Host.Tag != "Player";

    /// <summary>
    /// A class that overrides this must call it, or the help neither falls nor loads.
    /// </summary>
    protected override void OnFrame()
    {
        if (!isTaken)
            Drift();
    }

    /// <summary>
    /// Called once, in the frame in which the time has run out. From then on the position belongs
    /// to the subclass, as Drift no longer runs.
    /// </summary>
    protected abstract void Take();

    void Drift()
    {
        // Leaving early loses all progress: the time is full again and the bar empty. The help
        // falls only in this branch, so it stands still while it loads.
        if (!isTrigerWithCharacter)
        {
            timeActive = Charging;
            loadingProcess.LocalScale = new(0, 1);
            Transform.Position -= new Vector2(0, speedFall * Time.Delta);
            if (Transform.Position.Y < Below)
                Host.Destroy();
            return;
        }
        timeActive -= Time.Delta;
        // The bar shows the time left: after half a second 1.5 of 2 remain, a scale of 0.75. The
        // last step can go below zero, which would turn the bar over without the Max.
        loadingProcess.LocalScale = new(Math.Max(0, timeActive / Charging), 1);
        if (timeActive >= 0)
            return;
        // Set before Take, so that the next frame cannot take it again.
        isTaken = true;
        SoundManager.Instance.PlaySoundFx("Power Up");
        Take();
    }
}

/// <summary>A gun: it takes its place in a corner, and fires at the enemies for a while.</summary>
public sealed class SupportGunController : DriftingHelp
{
    /// <summary>
    /// Turning is per second: at 60 frames a second the gun turns by 5 a frame at most. Way and
    /// Leaving are speeds, not durations, because the moves use BySpeed.
    /// </summary>
    const float Turning = 300, Way = 4, Leaving = 5, Above = 18;

    static readonly Vector2 post = new(-2.2f, -5);

    /// <summary>
    /// Counted from the arrival at the post, not from the taking.
    /// </summary>
    public float timeLife = 30;
    /// <summary>
    /// Active lasts from the arrival until the time is up; isDie is set when the gun leaves.
    /// </summary>
    public bool isActive, isDie;
    public Transform tranGun;
    public SupportGunAttack attack;
    public SceneObject lightActive, pilot;

    /// <summary>
    /// Kept until its object is no longer active, so the gun does not waver between enemies.
    /// </summary>
    Enemy targetEnemy;

    protected override void OnFrame()
    {
        base.OnFrame();
        // The pattern also holds for null, so without a target it asks anew each frame; without a
        // player it stays null.
        if (isActive && targetEnemy is not { Host.Active: true })
            targetEnemy = Player.Instance?.AcquireEvolve3Target();
        // Without a target, on the way in and on the way out, the gun turns back to 0.
        var aim = isActive && targetEnemy is { Host.Active: true } ? WKUtils.Get2DRotationToward(targetEnemy.centerPos, tranGun.Position) : 0;
        var most = Turning * Time.Delta;
        // The turn of one frame is limited both ways, so a new target 90 degrees off takes 0.3
        // seconds to reach.
        tranGun.LocalRotation += Math.Clamp(WKUtils.ShortWay(aim - tranGun.LocalRotation), -most, most);
    }

    /// <summary>
    /// The gun becomes active only when the move has ended, so it neither aims nor fires on its
    /// way.
    /// </summary>
    protected override void Take() => Transform.MoveTo(post, Way).BySpeed().Then(ActiveSubGun);

    /// <summary>
    /// Swaps the waiting rings for the glow of the pilot and starts the clock for leaving.
    /// </summary>
    void ActiveSubGun()
    {
        isActive = true;
        attack.StartActive();
        lightActive.SetActive(false);
        pilot.SetActive(true);
        After(timeLife, InActive);
    }

    void InActive()
    {
        (isActive, isDie) = (false, true);
        // Has to come before the long way up, or the gun would go on firing while it leaves.
        attack.StopActive();
        // From -5 to 18 are 23, at a speed of 5 some 4.6 seconds; the object is destroyed only
        // after that.
        Transform.MoveYTo(Above, Leaving).BySpeed().With(Ease.InBack).Then(() => Host.Destroy());
    }
}

/// <summary>
/// Fires in rounds, with a shot or a laser, whichever is set; the other stays null and is passed
/// over.
/// </summary>
public sealed class SupportGunAttack : Component
{
    const float First = 3, Burning = 1.8f;

    /// <summary>It has one of them.</summary>
    public QorBaseShot qorShot;
    public WKSimpleLaser laser;
    public float fireSpeed = 0.6f;

    public void StartActive() => Run(StartShot());

    public void StopActive()
    {
        // Halting alone could leave a laser burning, as the step that switches it off would not be
        // reached; hence the next line.
        HaltAll();
        laser?.Host.SetActive(false);
    }

    IEnumerator<Wait> StartShot()
    {
        // A number that is yielded is a wait in seconds.
        yield return First;
        while (true)
        {
            // Read anew each round. While it is false the loop keeps its waits and starts nothing,
            // so firing resumes by itself once play goes on.
            var mayFire = GameManager.isPlaying && !GameManager.IsWon;
            if (mayFire)
                qorShot?.Shot();
            // A laser burns for 1.8 and rests for 0.6, a round of 2.4; a gun has only the rest and
            // so shoots every 0.6.
            if (laser != null)
            {
                laser.Host.SetActive(mayFire);
                yield return Burning;
                laser.Host.SetActive(false);
            }
            yield return fireSpeed;
        }
    }
}

/// <summary>A buoy whose pulse silences all guns but those of bosses, and takes a tenth of the health of whoever it meets.</summary>
public sealed class PulseBuoy : DriftingHelp
{
    /// <summary>
    /// Longer than the 0.8 in which the front of the pulse spreads, so the buoy does not take it
    /// away too early.
    /// </summary>
    const float Fading = 1;

    public WKEMP pulse;

    protected override void Take()
    {
        // The pulse waits in a child that is switched off; enabling it starts the front and the
        // sound with it.
        pulse.Host.SetActive(true);
        After(Fading, () => Host.Destroy());
    }
}

static class SupportGunTemplates
{
    static readonly Look light = new() { Additive = 1 };

    static Color Cyan => Color.Hex("#5FDCFF");

    static Color Violet => Color.Hex("#9A8CFF");

    /// <summary>
    /// The sender only holds the template of the real help and makes it when it begins. The next
    /// three do the same.
    /// </summary>
    [Template("Hazards/SupportGun")]
    static SceneObject Help() => new("Help") { new HelpSender { help = Content.Load("Battle/SupportGun") } };

    [Template("Hazards/SupportFlame")]
    static SceneObject Fire() => new("Help") { new HelpSender { help = Content.Load("Battle/SupportFlame") } };

    [Template("Hazards/SupportLaser")]
    static SceneObject Light() => new("Help") { new HelpSender { help = Content.Load("Battle/SupportLaser") } };

    [Template("Hazards/PulseBuoy")]
    static SceneObject Silence() => new("Help") { new HelpSender { help = Content.Load("Battle/PulseBuoy") } };

    /// <summary>Its shots are there at once, and jump on to two more enemies.</summary>
    [Template("Battle/SupportGun")]
    static SceneObject Shooting() => Shooting("SupportGun", Shot("Pools/SupportShot", shots: 3, damage: 8));

    /// <summary>Where it hits, it burns on.</summary>
    [Template("Battle/SupportFlame")]
    static SceneObject Kindling()
    {
        // A single strong shot instead of three weak ones; the processor and the release time are
        // added to what Shot sets.
        var shot = Shot("Pools/SupportFire", shots: 1, damage: 26);
        (shot.bulletProcessor, shot._AutoReleaseTime) = (new WKBurningZoneProcessor(), 1.5f);
        return Shooting("SupportFlame", shot);
    }

    /// <summary>
    /// Settings common to both guns. Three shots, 0.08 apart, are out after 0.16, well within the
    /// 0.6 between rounds.
    /// </summary>
    static QorLinearShot Shot(string bullet, int shots, float damage) => new()
    {
        _BulletPrefab = Content.Load(bullet), _BulletNum = shots, _BetweenDelay = 0.08f, _BulletSpeed = 18,
        _InstantBulletRadius = 0.2f, seekKestrunes = true, enemyLayer = Layers.Mask(Layers.Enemy),
        useLocalAngle = true, localAngleOffset = 0, _InitialPooling = false, canShootWhileDisabled = false,
        shotAudioClip = "Support Gun", damage = damage, levelBullDmgIncrMult = 0.35f,
    };

    /// <summary>
    /// The shot sits in the muzzle, 1.1 in front of the gun's centre, and the muzzle is a child of
    /// the gun, so it turns along.
    /// </summary>
    static SceneObject Shooting(string name, QorBaseShot shot) => Gun(name, "turret-gun", new() { qorShot = shot }, new("Muzzle", at: new(0, 1.1f)) { shot });

    [Template("Battle/SupportLaser")]
    static SceneObject Burning()
    {
        var laser = new WKSimpleLaser
        {
            dps = 80, powerBonusMult = 28, width = 0.34f, order = 5,
            impact = new("engine/spark")
            {
                PlayOnEnable = false, Rate = 50, Speed = (1, 3), Lifetime = (0.15f, 0.35f), Size = (0.1f, 0.22f),
                Colors = new Gradient(Color.White, Cyan).Fade((0, 1), (1, 0)), Look = light, Order = 12,
            },
        };
        // The muzzle is the host of the laser and starts switched off. The attack switches this
        // host, so the sound and the impact come and go with the beam.
        return Gun("SupportLaser", "turret-lens", new() { laser = laser }, new("Muzzle", at: new(0, 1.1f), active: false)
        {
            laser, new SceneObject("Impact") { laser.impact },
            new AudioSource { Clip = "Beam", Loop = true, PlayOnEnabled = true, Volume = 0.35f, FadeOut = 0.2f },
        });
    }

    [Template("Battle/PulseBuoy")]
    static SceneObject Buoy()
    {
        // Shared by the controller and the hidden child, so that Take can reach that child through
        // its host.
        var pulse = new WKEMP();
        return Drifting("PulseBuoy", new PulseBuoy { pulse = pulse }, Waiting(), new SceneObject("Core")
        {
            new SpriteRenderer("engine/glow") { Size = new(1.5f), Color = Violet, Look = light, Order = 7 },
        },
            new SceneObject("Pulse", active: false)
            {
                pulse,
                new SceneObject("Front", Layers.Breaker, tag: "enemydestroyall")
                {
                    new CircleCollider(1), new Body { Kinematic = true }, new Animator { new Clip("Spread", 0.8f).Scale("", (0, 0.1f), (0.8f, 12)) },
                },
                new Particles("engine/ring")
                {
                    Loop = false, Bursts = [new(0, 1), new(0.12f, 1), new(0.24f, 1)], From = Emitter.Circle(), Speed = 0,
                    Lifetime = 0.8f, Size = 24, Sizes = new() { { 0, 0.02f }, { 1, 1 } }, Look = light, Order = 20,
                    Colors = new Gradient(Color.White, Violet).Fade((0, 0.9f), (1, 0)),
                },
                new AudioSource { Clip = "Thunder Strike", PlayOnEnabled = true, Volume = 0.7f },
            });
    }

    static SceneObject Gun(string name, string picture, SupportGunAttack attack, SceneObject muzzle)
    {
        // Hidden until the gun has reached its post.
        var crew = new SceneObject("Pilot", active: false)
        {
            new SpriteRenderer("engine/glow") { Size = new(0.9f, 0.9f), Color = Cyan, Look = light, Order = 7 },
        };
        var gun = new SceneObject("Gun") { new SpriteRenderer("ships/" + picture) { Order = 6 }, muzzle, attack };
        var waiting = Waiting();
        // The controller gets the same gun, crew and rings that are placed as parts, since it
        // turns and switches them later.
        return Drifting(name, new SupportGunController { tranGun = gun.Transform, attack = attack, lightActive = waiting, pilot = crew }, gun, crew, waiting);
    }

    static SceneObject Drifting(string name, DriftingHelp help, params SceneObject[] parts)
    {
        // The pivot lies at the left end of the bar and the light, 1.2 wide, is centred 0.6 to its
        // right. Scaling the pivot therefore shrinks the bar to the left: at half it reaches from
        // -0.6 to 0.
        var bar = new SceneObject("Fill", at: new(-0.6f, 0))
        {
            new SceneObject("Light", at: new(0.6f, 0)) { new SpriteRenderer(1.2f, 0.09f, Cyan) { Order = 11 } },
        };
        // Must be set for each help, as Drift writes to it in every frame until the help is taken.
        help.loadingProcess = bar.Transform;
        return new(name, Layers.Pickup, scale: 0.8f)
        {
            help, new CircleCollider(0.9f), new Body { Kinematic = true }, new SceneObject("Base") { new SpriteRenderer("ships/turret") { Order = 5 } },
            parts, new SceneObject("Bar", at: new(0, -1.2f)) { bar },
        };
    }

    static SceneObject Waiting() => new("Waiting")
    {
        new Particles("engine/ring")
        {
            // With 1.2 rings a second that live 1.1, there is mostly one to be seen, sometimes
            // two.
            Rate = 1.2f, From = Emitter.Circle(), Speed = 0, Lifetime = 1.1f, Size = 2.8f,
            Sizes = new() { { 0, 0.4f }, { 1, 1 } }, InWorld = false, Look = light, Order = 3,
            Colors = new Gradient(Color.White, Cyan).Fade((0, 0), (0.3f, 0.8f), (1, 0)),
        },
    };

    /// <summary>
    /// Two ricochets after the first hit make three, which is what hitsBeforeDes allows; change
    /// both together.
    /// </summary>
    [Template("Pools/SupportShot")]
    static SceneObject Shot() => new("SupportShot", Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { despawnOnDestroy = false, hitsBeforeDes = 3, reHitSameTarget = false },
        new QorBullet { ricochets = 2, ricochetAngle = 80 },
        new SpriteRenderer("bullets/ship8") { Order = BulletController.DEFAULT_SORTORDER },
        new BoxCollider(0.2f, 0.4f),
        new TrailRenderer("engine/trail", 0.1f) { Lifetime = 0.14f, Color = Cyan, Look = light, Order = BulletController.DEFAULT_SORTORDER },
    };

    [Template("Pools/SupportFire")]
    static SceneObject Fireball()
    {
        // The width of the fire: the zone takes half as its radius, 0.4, and flames and sparks
        // start within 0.32.
        const float Size = 0.8f;
        var flames = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 40, From = Emitter.Circle(Size * 0.4f), Speed = (0.1f, 0.5f), Lifetime = (0.3f, 0.6f),
            Gravity = new(0, 1.4f), Size = (0.25f, 0.5f), Colors = new Gradient(Color.White, Cyan).Fade((0, 0.9f), (1, 0)), Look = light, Order = 12,
        };
        var sparks = new Particles("engine/spark")
        {
            PlayOnEnable = false, Loop = false, Duration = 0.1f, Bursts = [new(5)],
            From = Emitter.Circle(Size * 0.4f), Speed = (1, 3.5f), Lifetime = (0.2f, 0.4f), Size = (0.12f, 0.24f),
            FaceWay = true, Colors = new Gradient(Color.White, Cyan).Fade((0, 1), (1, 0)), Look = light, Order = 13,
        };
        // It has no sprite, only trail and flames, so the controller is told not to expect one. A
        // hit does not end it.
        return new("SupportFire", Layers.PlayerBullet, tag: "bull")
        {
            new BulletController { hasSpriteRenderer = false, despawnOnDestroy = false, destroyedOnHit = false, reHitSameTarget = false },
            new QorBullet(), new CircleCollider(0.2f),
            new TrailRenderer("engine/trail", 0.16f) { Lifetime = 0.2f, Color = Cyan, Look = light, Order = 11 },
            new SceneObject("Zone")
            {
                new WKBurningZone { radius = Size / 2, lifeTime = 0, fxZone = flames, fxImpact = sparks }, flames, new SceneObject("Sparks") { sparks },
            },
        };
    }

    /// <summary>
    /// The name must match the shotAudioClip that Shot sets.
    /// </summary>
    [Sound("Support Gun", Loudness = -32, Vary = 0.04f)]
    static Synth Clack() => new()
    {
        new Tone(Timbre.Square, 260, 110) { Decay = 0.07f, Slide = 0.04f, LowPass = 1800 },
        new Noise { Level = 0.5f, Decay = 0.04f, BandPass = 2400 },
    };
}
