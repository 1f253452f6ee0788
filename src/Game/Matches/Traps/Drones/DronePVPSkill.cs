/*
 * Keeps one rival drone, built hidden and used again for each attack. Attack readies its gun and
 * picture for the skin, ends any flight still under way and starts Dive for the eighth drone or
 * Fly for the others. Fly moves and fires frame by frame, and may leave the attack to a
 * DroneTrick; Dive follows the ship, marks a spot and bursts there. Both end in Leave, which hides
 * drone and trick but keeps them for the next time.
 */
namespace Torvane;

/// <summary>Another player's drone: it comes down to the top of this field, fires at the ship for a while, and goes off.</summary>
public sealed class DronePVPSkill : Component
{
    const float Above = 8, Arrives = 0.8f, PerEvolve = 5, Cancelled = 2, Reach = 2.6f, Sways = 0.5f;
    /// <summary>
    /// Drones count from 1, so this is index 7 of guns. Its pause of 0 does no harm, as Fly gets
    /// this drone only when cancelled and then fires nothing.
    /// </summary>
    const int Diver = 8;

    /// <summary>What each fires with, from the first, and how many seconds apart. A better skin (0 to 2) fires more.</summary>
    static readonly (float Pause, Func<int, QorBaseShot> Gun)[] guns =
    [
        (1.7f, static skin => new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Needle, _BulletNum = 3 + skin, _BulletSpeed = 4.5f }),
        (1.8f, static skin => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 5 + 2 * skin, _WayNum = 5 + 2 * skin, _BetweenAngle = 14, _BulletSpeed = 3,
        }),
        (2.8f, static skin => new QorHomingShot { _BulletPrefab = EnemyBulls.Seeker, _BulletNum = 2 + skin, _BulletSpeed = 2.7f, _BetweenDelay = 0.3f }),
        (1.6f, static skin => new QorLinearShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 8 + 2 * skin, _BulletSpeed = 5.5f, _BetweenDelay = 0.06f, _Angle = 180,
        }),
        (2.3f, static skin => new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Star, _BulletNum = 3 + skin, _WayNum = 3 + skin, _BetweenAngle = 22, _BulletSpeed = 3.6f,
        }),
        (1.5f, static skin => new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Flake, _BulletNum = 3 + 2 * skin, _WayNum = 3 + 2 * skin, _BetweenAngle = 16, _BulletSpeed = 3.4f,
        }),
        (2.2f, static skin => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Swelling, _BulletNum = 3 + skin, _WayNum = 3 + skin, _BetweenAngle = 24, _BulletSpeed = 2.4f,
        }),
        (0, static skin => new QorCircleShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 10 + 3 * skin, _BulletSpeed = 2.1f, useRandomAngle = true }),
        (2.6f, static skin => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Burr, _BulletNum = 2 + skin, _WayNum = 2 + skin, _BetweenAngle = 36, _BulletSpeed = 2.6f,
        }),
        (1.8f, static skin => new QorSinWaveBulletNwayShot
        {
            _BulletPrefab = EnemyBulls.Blade, _BulletNum = 2 + skin, _WayNum = 2 + skin, _BetweenAngle = 30, _BulletSpeed = 3.2f, _WaveSpeed = 5,
        }),
        (2.2f, static skin => new QorHomingShot { _BulletPrefab = EnemyBulls.Seeker, _BulletNum = 3 + skin, _BulletSpeed = 3.2f, _BetweenDelay = 0.2f }),
        (2.2f, static skin => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 7 + 2 * skin, _WayNum = 7 + 2 * skin, _BetweenAngle = 14, _BulletSpeed = 3.8f,
        }),
        (1.6f, static skin => new QorCircleShot { _BulletPrefab = EnemyBulls.Star, _BulletNum = 10 + 2 * skin, _BulletSpeed = 2.4f, useRandomAngle = true }),
        (1.4f, static skin => new QorRandomShot
        {
            _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 3 + skin, _RandomRangeSize = 90, _RandomSpeedMin = 2, _RandomSpeedMax = 3.4f,
        }),
        (1.9f, static skin => new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Blade, _BulletNum = 3 + skin, _WayNum = 3 + skin, _BetweenAngle = 28, _BulletSpeed = 3.3f,
        }),
    ];

    /// <summary>Something keeps it where it is.</summary>
    public bool isHeld;

    SpriteRenderer look;
    DroneTrick trick;
    QorBaseShot gun;
    /// <summary>
    /// The drone's number is fixed by Make; skin is that of the last attack and tells whether the
    /// gun still fits.
    /// </summary>
    int drone, skin;
    Routine flight;

    public static int Count => guns.Length;

    public static DronePVPSkill Make(int drone, Transform parent)
    {
        var made = new DronePVPSkill { drone = drone, look = new SpriteRenderer("ships/drones/1") { Order = 32, Size = new(0.9f) } };
        new SceneObject($"Drone {drone}", active: false)
        {
            made, new SceneObject("Look", turn: 180) { made.look },
            new SceneObject("Aura") { new SpriteRenderer("engine/ring") { Size = new(1.5f), Color = Ink.Rival, Order = 31 } }, // nobody takes it for his own
        }.Place(parent);
        return made;
    }

    /// <param name="isCancelled">Something of the ship's keeps it from firing.</param>
    public void Attack(int skin, int evolveLevel, bool isCancelled)
    {
        // The number of bullets is fixed when a gun is built, so another skin needs a new one.
        // This must be compared before the field is overwritten below.
        if (gun == null || this.skin != skin)
        {
            gun?.Host.Destroy();
            // Skins 2, 4 and 6 become 0, 1 and 2, and whole division makes 3 count as 2. With skin
            // 4 the first drone fires 3 + 1 = 4 needles.
            gun = guns[drone - 1].Gun(skin / 2 - 1);
            (gun._InitialPooling, gun.shotAudioClip) = (false, $"Enemy Shot {1 + drone % 3}");
            Host.Add(new SceneObject("Gun") { gun });
        }
        this.skin = skin;
        look.Picture = MiniShipController.PictureOf(drone, skin);
        isHeld = false;
        // A trick left from an attack that was cut short must not run on into this one; Fly
        // switches it on again if it is due.
        trick?.Host.SetActive(false);
        Host.SetActive(true);
        // Two flights at once would both move the same drone.
        Halt(flight);
        // Levels 1 to 3 add 5 seconds each: drone 10 at level 2 stays 13 + 10 = 23. Other levels
        // add nothing. A cancelled attack lasts 2 seconds, and even the diver then flies instead
        // of diving.
        flight = Run(drone == Diver && !isCancelled
            ? Dive()
            : Fly(isCancelled ? Cancelled
            : Lasts + (evolveLevel is > 0 and <= 3 ? evolveLevel * PerEvolve : 0),
            !isCancelled));
    }

    float Lasts => drone switch { 15 => 14, >= 10 => 13, _ => 10 };

    IEnumerator<Wait> Fly(float seconds, bool fires)
    {
        // The first shot waits for the arrival and one pause: 0.8 + 1.7 = 2.5 seconds for the
        // first drone.
        var (start, next) = (Time.Now, Time.Now + Arrives + guns[drone - 1].Pause);
        var swayed = 0f;
        var hasTrick = fires && DroneTrick.Has(drone, skin);
        if (hasTrick)
            StartTrick();
        while (Time.Now < start + seconds)
        {
            var past = (float)(Time.Now - start);
            // Only the sway stands still while it is held, and goes on later from the same place.
            // The time of the attack and the gun run on.
            if (!isHeld)
                swayed += Time.Delta;
            // A full swing takes about 6.3 seconds. The Min keeps the height at 4.6 once the drone
            // has arrived.
            Transform.Position = new(Reach * MathF.Sin(swayed * Sways * 2), float.Lerp(Above, 4.6f, Ease.OutQuad.At(Math.Min(1, past / Arrives))));
            // A trick takes the place of the gun, except for a shield, behind which it goes on
            // firing.
            if (fires && (!hasTrick || trick is DroneShield) && Time.Now >= next)
            {
                // Counted from the time the shot was due, not from now, so that late frames don't
                // stretch the rhythm.
                next += guns[drone - 1].Pause;
                gun.Shot();
            }
            yield return Wait.Frame;
        }
        Leave();
    }

    /// <summary>The eighth waits above the ship, falls to its height, and bursts there.</summary>
    IEnumerator<Wait> Dive()
    {
        const float Height = 4, Comes = 2, Waits = 5, Follows = 1.5f, Bottom = -2.7f, Falls = 1, Fuse = 1, Radius = 0.9f;
        Transform.Position = new(0, Above);
        Transform.MoveYTo(Height, Comes).With(Ease.Linear);
        // Covers the 2 seconds of coming down as well as the 5 of waiting, so it follows the ship
        // from the start.
        for (var end = Time.Now + Comes + Waits; Time.Now < end;)
        {
            // Without a ship it drifts to the middle.
            var ship = Player.Instance != null ? Math.Clamp(Player.Instance.Transform.Position.X, -Reach, Reach) : 0;
            // Changes x alone, as the tween has charge of y. A frame of 0.02 seconds closes 3% of
            // the gap, and the Min keeps a very long one from overshooting.
            Transform.Position += new Vector2((ship - Transform.Position.X) * Math.Min(1, Time.Delta * Follows), 0);
            yield return Wait.Frame;
        }
        // Marked before the fall, with 1 + 1 = 2 seconds to go, so that the strike comes as the
        // drone bursts. From here on x must not change, or it would miss its mark.
        PoolUtils.Spawn<MarkedStrike>("MarkedStrike", new(Transform.Position.X, Bottom)).Begin(Falls + Fuse, Radius, null, isDeadly: true);
        Transform.MoveYTo(Bottom, Falls).With(Ease.Linear);
        yield return Falls;
        look.Transform.PunchScale(0.5f, Fuse);
        yield return Fuse;
        gun.Shot();
        Leave();
    }

    void Leave()
    {
        BulletController.SpawnImpact("EffHitBull10", Transform.Position, 0, ImpactType.BulletImpact, false, 1);
        trick?.Host.SetActive(false);
        Host.SetActive(false);
    }

    void StartTrick()
    {
        if (trick == null)
        {
            trick = DroneTrick.Make(drone);
            trick.drone = this;
            // Placed beside the drone, not under it, so hiding the drone doesn't hide the trick:
            // Attack and Leave must switch it off themselves.
            Transform.Parent.Host.Add(trick.Host);
        }
        // Set before the host is switched on, so that whatever starts there finds the right skin.
        trick.skin = skin;
        trick.Host.SetActive(true);
    }
}
