/*
 * Runs the special attacks of drones as timed routines. Make picks a trick by drone number, puts
 * it on an inactive host and lets Furnish add its parts; drone and skin have to be set before the
 * host is enabled, because OnEnabled then starts Act, which reads them. Tricks mark places through
 * Strike, and the pooled MarkedStrike counts down, blasts and calls back, so that effects come at
 * the moment of the hit. Lasers and divers set isHeld on the drone while their warning and attack
 * last.
 */
using Torvane.Torm.Utilitys;

namespace Torvane;

/// <summary>What some drones of other players do in place of plain shots, for as long as they stay.</summary>
abstract class DroneTrick : Component
{
    const int Plain = 2, Better = 4;

    public DronePVPSkill drone;
    public int skin;

    /// <summary>The newest drones bring their own skill with their first look for duels, the others with the first two.</summary>
    public static bool Has(int drone, int skin) => drone switch { 4 or 5 or 9 or 10 => skin is Plain or Better, 7 => true, >= 11 => skin == Plain, _ => false };

    /// <summary>
    /// A number without an arm of its own falls to the last one, 1 just as 15, so ask Has first.
    /// </summary>
    public static DroneTrick Make(int drone)
    {
        DroneTrick trick = drone switch
        {
            4 => new DroneLasers(),
            5 => new DroneLightning(),
            7 => new DroneShield(),
            9 => new DroneKegs(),
            10 => new DroneDive(),
            11 => new Miniship11PvpSkill(),
            12 => new Miniship12PvpSkill(),
            13 => new Miniship13PvpSkill(),
            14 => new Miniship14PvpSkill(),
            _ => new Miniship15PvpSkill(),
        };
        // Inactive, so that Furnish can finish before OnEnabled starts Act. The drone and skin
        // fields are still unset during Furnish.
        var host = new SceneObject(trick.GetType().Name, active: false) { trick };
        trick.Furnish(host);
        return trick;
    }

    protected Vector2 At => drone.Transform.Position;

    protected bool IsDouble => skin == Better;

    /// <summary>
    /// Without a ship the tricks aim at (0, -3), so their routines need no check of their own.
    /// </summary>
    protected static Vector2 Ship => Player.Instance != null ? Player.Instance.Transform.Position : new(0, -3);

    /// <summary>
    /// Each enabling starts Act from its top, which is why the tricks with lasting parts first hide
    /// or reset them.
    /// </summary>
    protected override void OnEnabled() => Run(Act());

    protected virtual void Furnish(SceneObject host) { }

    protected abstract IEnumerator<Wait> Act();

    /// <summary>Lightning that is only seen.</summary>
    protected static void Bolt(Transform from, Vector2 to, float seconds)
    {
        PoolUtils.Spawn<WKChainBullet_Hit>("ThunderHit", to).Follow(null);
        PoolUtils.Spawn<ThunderLightning>("Lightning", from.Position).Setup(from, to, 0.6f, Vector2.One, seconds);
    }

    /// <summary>A marked place on which something falls.</summary>
    /// <param name="isDeadly">Else only what it does then counts.</param>
    protected static void Strike(Vector2 at, float warning, float radius, Action<Vector2> then = null, bool isDeadly = true) =>
        PoolUtils.Spawn<MarkedStrike>("MarkedStrike", at).Begin(warning, radius, then, isDeadly);

    /// <summary>The ship, if it can be hurt and is that near.</summary>
    protected static Player Caught(Vector2 at, float radius) =>
        Player.Instance is { SafeLife: false, isDie: false } ship && Vector2.Distance(at, ship.Transform.Position) < radius ? ship : null;
}

/// <summary>Shows a spot for a while, and then lets it be hit.</summary>
sealed class MarkedStrike : Component
{
    public Transform mark;

    public void Begin(float warning, float radius, Action<Vector2> then, bool isDeadly)
    {
        // Set on each Begin, because a pooled mark may last have shown another radius: 0.8 gives a
        // scale of 1.6.
        mark.LocalScale = new(radius * 2);
        After(warning, () =>
        {
            // A strike that is not deadly still makes its blast, but with 0 instead of 1, and
            // leaves the effect to the callback.
            AreaBlast.At(Transform.Position, isDeadly ? 1 : 0, radius, isEnemy: true);
            SoundManager.instance.PlaySoundFx("Small Explosion 2");
            // Runs before Despawn, while the mark still stands on its place. A callback that looks
            // for the ship thus finds it where it is now, not where it was when the mark appeared.
            then?.Invoke(Transform.Position);
            PoolUtils.Despawn(Transform, false);
        });
    }

    [Template("Pools/MarkedStrike")]
    static SceneObject Build()
    {
        var spot = Warnings.Spot(1);
        spot.SetActive(true);
        var size = new SceneObject("Size") { spot };
        return new("MarkedStrike") { new MarkedStrike { mark = size.Transform }, size };
    }
}

/// <summary>One beam down, or two that spread.</summary>
sealed class DroneLasers : DroneTrick
{
    const float Aims = 2.5f, Warning = 2.5f, Fires = 2.5f, Rests = 5, LASER_SKIN4_DEGREE = 15;

    SceneObject[] laserObj = [];

    protected override void Furnish(SceneObject host)
    {
        // Both beams are built whatever the skin, since it is not known yet; Show decides later
        // whether the second is seen. They get the same Warning that Act counts in its wait.
        laserObj = [Warnings.Beam(14, Warning), Warnings.Beam(14, Warning)];
        host.Add(laserObj);
    }

    protected override IEnumerator<Wait> Act()
    {
        // A round takes 2.5 + 5 + 5 = 12.5 s, and the drone is held for the middle 5.
        while (true)
        {
            Show(false);
            yield return Aims;
            // Held before At is read and let go only after the beams are hidden: they are placed
            // once and do not follow the drone.
            drone.isHeld = true;
            SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_DANGER);
            for (var i = 0; i < laserObj.Length; i++)
            {
                laserObj[i].Transform.Position = At;
                // 180 points down. A single beam keeps that; two get 195 and 165, as 1 - 2 * i
                // gives 1 and then -1.
                laserObj[i].Transform.Rotation = 180 + (IsDouble ? LASER_SKIN4_DEGREE * (1 - 2 * i) : 0);
            }
            Show(true);
            yield return Warning + Fires;
            Show(false);
            drone.isHeld = false;
            yield return Rests;
        }
    }

    void Show(bool isOn)
    {
        laserObj[0].SetActive(isOn);
        laserObj[1].SetActive(isOn && IsDouble);
    }
}

/// <summary>Lightning strikes where the ship was, or on both sides of it.</summary>
sealed class DroneLightning : DroneTrick
{
    const float Aims = 1.3f, Warning = 1.3f, Shines = 0.5f, RANDOM_DIRECTION_VALUE = 2.5f, Radius = 0.8f;
    const int Most = 10, MostDoubles = 8;

    protected override IEnumerator<Wait> Act()
    {
        // A turn takes 1.3 + 1.3 + 0.5 = 3.1 s, so ten single strikes last 31 s and eight pairs
        // 24.8 s. After that the trick is over until it is enabled again.
        for (var left = IsDouble ? MostDoubles : Most; left > 0; left--)
        {
            yield return Aims;
            SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_DANGER);
            // Drawn once for both strikes, so they lie opposite each other around the ship: with
            // the ship at (0, -3) and (1, -2) aside, they fall at (1, -5) and (-1, -1).
            var aside = IsDouble ? RANDOM_DIRECTION_VALUE * new Vector2(Rand.Range(-1f, 1), Rand.Range(-1f, 1)) : default;
            Strike(Ship + aside, Warning, Radius, Flash);
            if (IsDouble)
                Strike(Ship - aside, Warning, Radius, Flash);
            yield return Warning + Shines;
        }
    }

    /// <summary>
    /// Only the picture. The harm comes from the blast, as Strike is called with isDeadly left at
    /// true.
    /// </summary>
    void Flash(Vector2 at) => Bolt(drone.Transform, at, Shines);
}

/// <summary>Kegs that roll to where the ship was, one or two at a time. They spare nobody: what else flies there is hurt, too.</summary>
sealed class DroneKegs : DroneTrick
{
    const float Aims = 2.5f, Rolls = 0.4f, Aside = 1.6f, Radius = 1.2f, Damage = 60, Edge = 3;

    readonly BombDrone9[] kegs = new BombDrone9[2];

    protected override void Furnish(SceneObject host)
    {
        for (var i = 0; i < kegs.Length; i++)
        {
            var keg = Content.Load("Pools/BombDrone9").Build();
            kegs[i] = keg.Get<BombDrone9>();
            kegs[i].isPVPSkin = true;
            kegs[i].SetInfo(Damage);
            keg.SetActive(false);
            host.Add(keg);
        }
    }

    protected override IEnumerator<Wait> Act()
    {
        while (true)
        {
            foreach (var keg in kegs)
                keg.Host.SetActive(false);
            yield return Aims;
            SoundManager.instance.PlaySoundFx("Powderkeg");
            var aside = IsDouble ? Aside : 0;
            Lay(kegs[0], Ship.X - aside);
            if (IsDouble)
                Lay(kegs[1], Ship.X + aside);
            // The strike falls after the keg's own time; the extra 0.1 s lets that happen before
            // the next round hides the keg.
            yield return kegs[0].time + 0.1f;
        }
    }

    void Lay(BombDrone9 keg, float x)
    {
        // Kept within 3 to either side. With two kegs and the ship at 2.5 the places are 0.9 and
        // 3, not 4.1.
        Vector2 place = new(Math.Clamp(x, -Edge, Edge), Ship.Y);
        keg.Transform.Position = At;
        keg.Host.SetActive(true);
        keg.Transform.MoveTo(place, Rolls).With(Ease.OutQuad);
        // Marks the place where the keg will come to rest, from the moment it starts to roll, and
        // the warning is as long as the keg's time.
        Strike(place, keg.time, Radius);
    }
}

/// <summary>Smaller drones dive down a lane that is shown before, and come back.</summary>
sealed class DroneDive : DroneTrick
{
    const float Rests = 0.6f, Warning = 0.9f, Dives = 1.5f, Returns = 1.2f, Bottom = -7, Aside = 2;

    readonly SceneObject[] divers = new SceneObject[2], lanes = new SceneObject[2];

    protected override void Furnish(SceneObject host)
    {
        for (var i = 0; i < divers.Length; i++)
        {
            host.Add(divers[i] = new("Diver", Layers.EnemyBullet, tag: "Ebull", active: false)
            {
                new CircleCollider(0.3f), new SpriteRenderer("ships/drones/10") { Size = new(0.8f), Order = 32 }, new WKSpin { speed = 500 },
            });
            host.Add(lanes[i] = Warnings.Line(1, Color.Hex("#FF3DC8"), width: 0.6f));
        }
    }

    protected override IEnumerator<Wait> Act()
    {
        // A round takes 0.6 + 0.9 + 1.5 + 1.2 = 4.2 s. The drone is free only for the first 0.6,
        // so the lanes, the dives and the way back share one starting point.
        while (true)
        {
            var count = IsDouble ? 2 : 1;
            for (var i = 0; i < divers.Length; i++)
            {
                divers[i].SetActive(false);
                lanes[i].SetActive(false);
            }
            drone.isHeld = false;
            yield return Rests;
            drone.isHeld = true;
            // Fixed before the warning, so a single diver goes where the ship was then. Two divers
            // take the lanes at -2 and 2 wherever the ship is. With one diver the second end is
            // not used.
            var ends = new[] { new Vector2(IsDouble ? -Aside : Ship.X, Bottom), new(Aside, Bottom) };
            for (var i = 0; i < count; i++)
            {
                Warnings.Span(lanes[i].Transform, At, ends[i]);
                lanes[i].SetActive(true);
            }
            yield return Warning;
            SoundManager.instance.PlaySoundFx("Dash");
            for (var i = 0; i < count; i++)
            {
                divers[i].Transform.Position = At;
                divers[i].SetActive(true);
                divers[i].Transform.MoveTo(ends[i], Dives).With(Ease.Linear);
            }
            yield return Dives;
            for (var i = 0; i < count; i++)
                divers[i].Transform.MoveTo(At, Returns).With(Ease.Linear);
            yield return Returns;
        }
    }
}
