/*
 * A turret falls down the field until the player has kept in touch with it for two seconds, then
 * moves to its post, fires for a set time and leaves. The controller's OnFrame calls Drift until
 * the gun is taken; the end of the move calls ActiveSubGun, which starts the firing loop of
 * SupportGunAttack and sets the time for InActive. InActive halts that loop and destroys the
 * object once it has risen away. The templates build the turret and its shot, and a small sender
 * puts the turret on the field.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>
/// A gun without a crew that drifts down the field. Who stays with it until its bar has run out gets help: it takes its place in a corner, and fires at the
/// enemies for a while.
/// </summary>
public sealed class SupportGunController : Component
{
    const float Charging = 2, Turning = 300, Way = 4, Leaving = 5, Above = 18, Below = -8;

    static readonly Vector2 post = new(-2.2f, -5);

    public float speedFall = 2, timeLife = 30, timeActive = Charging;
    public bool isActive, isDie;
    public Transform tranGun, loadingProcess;
    public SupportGunAttack attack;
    public SceneObject lightActive, pilot;

    Enemy targetEnemy;
    bool isTrigerWithCharacter, isTaken;

    /// <summary>
    /// The flag is only ever raised here and only lowered on exit, so contacts with anything not
    /// tagged as the player leave it as it is.
    /// </summary>
    protected override void OnContactEnter(Collider other) => isTrigerWithCharacter |= other.Host.Tag == "Player";

    protected override void OnContactExit(Collider other) => isTrigerWithCharacter &= other.Host.Tag != "Player";

    protected override void OnFrame()
    {
        // Once taken the gun no longer drifts, but isActive stays false until it reaches its post,
        // so on the way it neither looks for enemies nor fires.
        if (!isTaken)
            Drift();
        // A target is kept while its object is active; only then is another one asked for. Without
        // a player or a target the aim below falls back to 0.
        if (isActive && targetEnemy is not { Host.Active: true })
            targetEnemy = Player.Instance?.AcquireEvolve3Target();
        var aim = isActive && targetEnemy is { Host.Active: true } ? WKUtils.Get2DRotationToward(targetEnemy.Transform.Position, tranGun.Position) : 0;
        var most = Turning * Time.Delta;
        // The turn is limited to 300 a second: at 60 frames a second that is 5 a frame, so a turn
        // of 90 takes 0.3 seconds.
        tranGun.LocalRotation += Math.Clamp(WKUtils.ShortWay(aim - tranGun.LocalRotation), -most, most);
    }

    void Drift()
    {
        if (!isTrigerWithCharacter)
        {
            // Losing touch restores the full charge, so the two seconds must be unbroken.
            timeActive = Charging;
            loadingProcess.LocalScale = new(0, 1);
            Transform.Position -= new Vector2(0, speedFall * Time.Delta);
            if (Transform.Position.Y < Below)
                Host.Destroy();
            return;
        }
        timeActive -= Time.Delta;
        // With one second left the bar is half as long. The last step can take the time below
        // zero, and Math.Max keeps the bar from turning inside out.
        loadingProcess.LocalScale = new(Math.Max(0, timeActive / Charging), 1);
        if (timeActive >= 0)
            return;
        // Set before the move begins; otherwise the next frame would come through here again and
        // start another sound and another move.
        isTaken = true;
        SoundManager.Instance.PlaySoundFx("Power Up");
        Transform.MoveTo(post, Way).BySpeed().Then(ActiveSubGun);
    }

    void ActiveSubGun()
    {
        isActive = true;
        attack.StartActive();
        lightActive.SetActive(false);
        pilot.SetActive(true);
        // The time counts from the arrival. With 30 seconds and a first wait of 3, the gun fires
        // for about 27.
        After(timeLife, InActive);
    }

    void InActive()
    {
        (isActive, isDie) = (false, true);
        // The firing loop has no end of its own and would go on while the gun flies off.
        attack.HaltAll();
        Transform.MoveYTo(Above, Leaving).BySpeed().With(Ease.InBack).Then(() => Host.Destroy());
    }
}

public sealed class SupportGunAttack : Component
{
    const float First = 3;

    public QorBaseShot qorShot;
    public float fireSpeed = 0.6f;

    public void StartActive() => Run(StartShot());

    IEnumerator<Wait> StartShot()
    {
        yield return First;
        while (true)
        {
            // Outside play the shot is left out but the loop keeps its beat, so firing resumes by
            // itself.
            if (GameManager.isPlaying)
                qorShot.Shot();
            yield return fireSpeed;
        }
    }
}

[Sounds]
static class SupportGunTemplates
{
    static readonly Look light = new() { Additive = 1 };

    static Color Cyan => Color.Hex("#5FDCFF");

    /// <summary>A wave brings the gun, but the gun outlives it.</summary>
    [Template("Hazards/SupportGun")]
    static SceneObject Help() => new("Help") { new Sender() };

    [Template("Battle/SupportGun")]
    static SceneObject Build()
    {
        var shot = new QorLinearShot
        {
            _BulletPrefab = Content.Load("Pools/SupportShot"), _BulletNum = 3, _BetweenDelay = 0.08f, _BulletSpeed = 18, useLocalAngle = true, localAngleOffset = 0, _InitialPooling = false,
            canShootWhileDisabled = false, shotAudioClip = "Support Gun", damage = 14, levelBullDmgIncrMult = 0.35f,
        };
        // Fill lies 0.6 left of the middle and its box 0.6 right of Fill, so the origin is at the
        // left end of the 1.2 wide box. Scaling Fill therefore shortens the bar from the right.
        var bar = new SceneObject("Fill", at: new(-0.6f, 0)) { new SceneObject("Light", at: new(0.6f, 0)) { Box(1.2f, 0.09f, Cyan, 11) } };
        var waiting = new SceneObject("Waiting")
        {
            new Particles("engine/ring")
            {
                Rate = 1.2f, From = Emitter.Circle(), Speed = 0, Lifetime = 1.1f, Size = 2.8f, Sizes = new() { { 0, 0.4f }, { 1, 1 } }, InWorld = false, Look = light, Order = 3,
                Colors = new Gradient(Color.White, Cyan).Fade((0, 0), (0.3f, 0.8f), (1, 0)),
            },
        };
        var crew = new SceneObject("Pilot", active: false) { new SpriteRenderer("engine/glow") { Size = new(0.9f, 0.9f), Color = Cyan, Look = light, Order = 7 } };
        // The shot hangs on the muzzle inside the gun, so it turns with the barrel that the
        // controller aims.
        var gun = new SceneObject("Gun") { new SpriteRenderer("ships/turret-gun") { Order = 6 }, new SceneObject("Muzzle", at: new(0, 1.1f)) { shot } };
        var attack = new SupportGunAttack { qorShot = shot };
        return new("SupportGun", Layers.Pickup, scale: 0.8f)
        {
            new SupportGunController { tranGun = gun.Transform, loadingProcess = bar.Transform, attack = attack, lightActive = waiting, pilot = crew },
            attack, new CircleCollider(0.9f), new Body { Kinematic = true },
            new SceneObject("Base") { new SpriteRenderer("ships/turret") { Order = 5 } },
            gun, crew, waiting, new SceneObject("Bar", at: new(0, -1.2f)) { bar },
        };
    }

    [Template("Pools/SupportShot")]
    static SceneObject Shot() => new("SupportShot", Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { despawnOnDestroy = false },
        new QorBullet(),
        new SpriteRenderer("bullets/ship8") { Order = BulletController.DEFAULT_SORTORDER },
        new BoxCollider(0.2f, 0.4f),
    };

    static SpriteRenderer Box(float width, float height, Color color, int order) => new() { Picture = Picture.White, Size = new(width, height), Color = color, Order = order };

    [Sound("Support Gun", Loudness = -32, Vary = 0.04f)]
    static Synth Clack() => new()
    {
        new Tone(Timbre.Square, 260, 110) { Decay = 0.07f, Slide = 0.04f, LowPass = 1800 },
        new Noise { Level = 0.5f, Decay = 0.04f, BandPass = 2400 },
    };

    sealed class Sender : Component
    {
        /// <summary>
        /// From 7.6 down to -8 at a speed of 2, an untouched gun is on its way for about 7.8
        /// seconds.
        /// </summary>
        const float Top = 7.6f, Aside = 2;

        protected override void OnBegin() => Content.Load("Battle/SupportGun").Make(new Vector2(Rand.Range(-Aside, Aside), Top));
    }
}
